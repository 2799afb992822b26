export * from './data';
export * from './emojiTries';
export * from './pickerList';
export * from './reactions';
export * from './skinTones';
export * from './textRuns';
export * from './types';
export * from './typing';
