export * from './access';
export * from './errors';
export * from './features';
export * from './members';
export * from './plans';
