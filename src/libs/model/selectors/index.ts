export * from './facts/account';
export * from './facts/hybridApp';
export * from './facts/is2FARequiredBecauseOfXero';
export * from './facts/mapKorundCollectionItems';
export * from './facts/personalDetails';
export * from './facts/policies';
export * from './facts/reportAttributes';
export * from './facts/reportNameValuePairs';
