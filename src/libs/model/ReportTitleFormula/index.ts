export * from './facts/dates';
export * from './facts/reads';
export * from './facts/syntax';
export * from './facts/titles';
export * from './relations/dates';
export * from './texts/compute';
export * from './texts/formats';
