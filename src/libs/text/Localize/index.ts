export * from './deviceLocale';
export * from './lists';
export * from './localeEventCallback';
export * from './translate';
