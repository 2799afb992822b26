export * from './verdicts/reportView';
