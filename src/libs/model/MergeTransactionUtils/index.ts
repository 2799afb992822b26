export * from './facts/mergeState';
export * from './facts/pairs';
export * from './relations/eligibility';
export * from './texts/display';
export * from './texts/values';
