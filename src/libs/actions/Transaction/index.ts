export * from './browsing';
export * from './errors';
export * from './review';
export * from './routeBackup';
export * from './unreported';
export * from './waypoints';
