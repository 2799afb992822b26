export * from './builders/optimisticUsers';
export * from './facts/names';
export * from './facts/privateDetails';
export * from './relations/displayName';
export * from './relations/lookups';
