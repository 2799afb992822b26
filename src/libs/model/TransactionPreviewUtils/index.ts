export * from './verdicts/conditionals';
export * from './verdicts/lines';
