export * from './textRuns';
