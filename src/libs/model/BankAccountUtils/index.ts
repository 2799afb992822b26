export * from './facts/accounts';
export * from './facts/BankAccount';
export * from './facts/setupStates';
