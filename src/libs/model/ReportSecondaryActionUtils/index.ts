export * from './verdicts/expenseOffers';
export * from './verdicts/exportConnection';
export * from './verdicts/menus';
export * from './verdicts/workflowOffers';
