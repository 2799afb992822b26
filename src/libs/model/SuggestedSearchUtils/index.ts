export * from './facts/queries';
export * from './facts/visibility';
export * from './verdicts/defaultQuery';
