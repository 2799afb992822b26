export * from './display';
export * from './localTexts';
export * from './readTypedDay';
export * from './serverClock';
export * from './storedTimes';
export * from './timezones';
