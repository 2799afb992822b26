export * from './userNames';
