export * from './facts/approverRemoval';
export * from './facts/fromEmployees';
export * from './facts/toEmployees';
