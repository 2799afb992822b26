export * from './texts/modifiedExpense';
export * from './texts/moves';
export * from './texts/wording';
