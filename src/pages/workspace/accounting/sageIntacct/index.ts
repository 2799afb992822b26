export * from './advancedPages';
export * from './connectPages';
export * from './dimensionPages';
export * from './exportPages';
export * from './importPages';
