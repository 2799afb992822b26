export * from './deviceLocale';
export * from './inSentence';
export * from './lists';
export * from './localeEventCallback';
export * from './translate';
