export * from './adjustLinks';
export * from './environment';
export * from './urls';
