export * from './UnreportedExpensesSelectionPage';
