export * from './MoneyRequestAmountForm';
export * from './MoneyRequestAmountInput';
export * from './useFocusWithScreen';
