export * from './alone'
export * from './pictures'
