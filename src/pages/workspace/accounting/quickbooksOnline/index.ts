export * from './advancedPages';
export * from './companyCardPages';
export * from './exportPages';
export * from './importPages';
export * from './outOfPocketPages';
