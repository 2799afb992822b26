export * from './initial';
export * from './list';
export * from './overview';
