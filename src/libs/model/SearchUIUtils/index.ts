export * from './facts/userNames';
