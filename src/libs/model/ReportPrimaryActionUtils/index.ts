export * from './verdicts/offers';
export * from './verdicts/primaryAction';
export * from './verdicts/situation';
