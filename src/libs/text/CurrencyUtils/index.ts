export * from './amounts';
export * from './currencyList';
export * from './display';
export * from './localizeMoney';
