export * from './ownership';
export * from './plans';
