export * from './facts/accounts';
