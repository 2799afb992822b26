export * from './facts/approvalMode';
export * from './facts/approverRemoval';
export * from './facts/departures';
export * from './facts/fromEmployees';
export * from './facts/toEmployees';
