export * from './setUp';
