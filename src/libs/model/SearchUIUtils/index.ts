export * from './facts/userNames';
export * from './lists/suggestedSearches';
