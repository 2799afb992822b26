export * from './facts/pairs';
export * from './relations/eligibility';
export * from './texts/display';
export * from './texts/values';
export * from './facts/mergeState';
