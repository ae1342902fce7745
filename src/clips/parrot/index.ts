export * from './doctor-speech'
export * from './pictures'
export * from './poses'
export * from './treatment'
