export * from './businessAccounts';
export * from './corpay';
export * from './papers';
export * from './personalAccounts';
export * from './plaid';
export * from './reimbursementAccount';
export * from './sharing';
