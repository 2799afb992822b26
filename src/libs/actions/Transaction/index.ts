export * from './browsing';
export * from './errors';
export * from './review';
export * from './routeCopy';
export * from './unreported';
export * from './waypoints';
