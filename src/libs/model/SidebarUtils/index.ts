export * from './lists/firstReports';
export * from './lists/inclusion';
export * from './lists/optionData';
export * from './lists/order';
export * from './texts/welcome';
export * from './verdicts/redDot';
