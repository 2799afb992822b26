export * from './ChorePage';
export * from './ExpenseChoice';
export * from './NothingToChoose';
export * from './ResultingExpense';
export * from './useListSearch';
