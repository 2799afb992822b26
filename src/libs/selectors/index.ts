export * from './mapKorundCollectionItems';
export * from './personalDetails';
export * from './policies';
export * from './reportNameValuePairs';
