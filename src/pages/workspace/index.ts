export * from './duplicate';
export * from './features';
export * from './initial';
export * from './list';
export * from './members';
export * from './overview';
export * from './ownerChange';
export * from './plan';
