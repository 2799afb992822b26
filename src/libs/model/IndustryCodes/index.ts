export * from './facts/industryCodes';
