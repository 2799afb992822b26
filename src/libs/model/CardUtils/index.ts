export * from './facts/banks';
export * from './facts/cards';
export * from './facts/feedKeys';
export * from './lists/filterRows';
export * from './relations/lookups';
export * from './texts/feedsForDisplay';
export * from './texts/icons';
export * from './texts/names';
