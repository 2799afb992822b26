export * from './SearchScopeProvider';
