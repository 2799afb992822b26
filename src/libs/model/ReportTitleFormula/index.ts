export * from './facts/syntax';
export * from './relations/dates';
export * from './texts/compute';
export * from './texts/formats';
