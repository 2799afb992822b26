export * from './facts/distances';
export * from './facts/price';
export * from './facts/rates';
export * from './facts/tax';
export * from './relations/display';
export * from './relations/rate';
