export * from './accounting';
export * from './changePolicy';
export * from './createAndDelete';
export * from './exports';
export * from './moveIOUReport';
export * from './moveToWorkspace';
export * from './reportFields';
export * from './workspaceFromPayment';
