export * from './startPages';
