export * from './ConfirmationPage';
export * from './DetailsReviewPage';
export * from './MergeTransactionsListPage';
export * from './ReceiptReviewPage';
