export * from './facts/accounts';
export * from './facts/BankAccount';
export * from './facts/setupAbroad';
export * from './facts/setupInDollars';
export * from './facts/setupStates';
