export * from './alone'
