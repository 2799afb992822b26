export * from './ownership';
export * from './planPage';
export * from './plans';
