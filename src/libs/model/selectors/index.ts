export * from './account';
export * from './hybridApp';
export * from './is2FARequiredBecauseOfXero';
export * from './mapKorundCollectionItems';
export * from './personalDetails';
export * from './policies';
export * from './reportAttributes';
export * from './reportNameValuePairs';
