export * from './accountingPlaces';
export * from './accountPlaces';
export * from './buildFieldUpdates';
export * from './buildRequestUpdates';
export * from './cardPlaces';
export * from './walletPlaces';
export * from './workspacePlaces';
