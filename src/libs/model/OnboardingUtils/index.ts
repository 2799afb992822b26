export * from './builders/guidedSetup';
export * from './builders/guidedTasks';
export * from './texts/onboardingMessages';
