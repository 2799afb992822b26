export * from './EReceiptPage';
export * from './TransactionReceiptModalContent';
