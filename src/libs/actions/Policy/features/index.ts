export * from './openPolicyLedgerraCardsPage';
export * from './switches';
