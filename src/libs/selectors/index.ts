export * from './mapKorundCollectionItems';
export * from './personalDetails';
export * from './policies';
export * from './reportAttributes';
export * from './reportNameValuePairs';
