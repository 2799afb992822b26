export * from './facts/operation';
export * from './facts/perDiemRows';
export * from './relations/completeDraft';
export * from './relations/movingPolicy';
export * from './relations/place';
export * from './relations/reportChoices';
export * from './verdicts/checks';
export * from './verdicts/form';
