export * from './verdicts/expenseOffers';
export * from './verdicts/menus';
