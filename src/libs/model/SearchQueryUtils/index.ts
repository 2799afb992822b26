export * from './relations/currentQuery';
