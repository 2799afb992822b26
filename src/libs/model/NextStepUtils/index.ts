export * from './builders/optimisticNextStep';
export * from './facts/alerts';
export * from './facts/nextStep';
export * from './facts/parts';
export * from './texts/message';
