export * from './texts/names';
