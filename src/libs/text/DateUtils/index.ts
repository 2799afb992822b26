export * from './display';
export * from './localTexts';
export * from './storedTimes';
export * from './timezones';
