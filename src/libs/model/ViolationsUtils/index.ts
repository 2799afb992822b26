export * from './builders/violationUpdates';
export * from './facts/judgeExpense';
export * from './facts/limits';
export * from './facts/marks';
export * from './facts/tagViolations';
export * from './relations/circumstances';
export * from './texts/messages';
