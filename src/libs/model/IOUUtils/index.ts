export * from './requestTypes';
