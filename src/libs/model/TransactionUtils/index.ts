export * from './categories';
export * from './lists';
export * from './violations';
