export * from './defaults';
export * from './methods';
export * from './paymentCards';
export * from './transfer';
export * from './unvalidatedAccount';
