export * from './facts/distances';
export * from './facts/rates';
export * from './relations/display';
export * from './relations/rate';
export * from './facts/price';
export * from './facts/tax';
