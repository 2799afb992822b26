export * from './facts/paymentTypes';
export * from './relations/readiness';
export * from './texts/methods';
