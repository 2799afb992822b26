export * from './facts/currencies';
export * from './facts/prices';
export * from './relations/billingStatus';
export * from './texts/billingStatus';
export * from './texts/dates';
export * from './texts/planInfo';
