export * from './facts/account';
