export * from './grill'
export * from './pictures'
export * from './poses'
