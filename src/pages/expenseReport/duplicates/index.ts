export * from './fieldPages';
export * from './TransactionDuplicateConfirmationPage';
export * from './TransactionDuplicateReview';
