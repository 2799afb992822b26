/** @deprecated Nothing uses this. It stays because its name is agreed. */
export * from './texts/modifiedExpense';
export * from './texts/moves';
export * from './texts/wording';
