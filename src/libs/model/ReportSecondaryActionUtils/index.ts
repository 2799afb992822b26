export * from './verdicts/expenseOffers';
export * from './verdicts/menus';
export * from './verdicts/exportConnection';
export * from './verdicts/workflowOffers';
