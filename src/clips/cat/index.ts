export * from './pictures'
export * from './poses'
