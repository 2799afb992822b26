export * from './advancedPages';
export * from './exportPages';
export * from './importPages';
