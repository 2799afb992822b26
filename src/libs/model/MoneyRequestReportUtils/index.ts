export * from './facts/groups';
export * from './lists/table';
export * from './verdicts/reportView';
export * from './verdicts/selection';
