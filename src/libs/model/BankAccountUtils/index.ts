export * from './facts/accounts';
export * from './facts/BankAccount';
export * from './facts/providerFields';
export * from './facts/setupAbroad';
export * from './facts/setupInDollars';
export * from './facts/setupStates';
export * from './texts/providerFields';
