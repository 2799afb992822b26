export * from './errors';
export * from './review';
export * from './waypoints';
