// What only the pages of the profile and their neighbours use. The first script loads the index above.
export * from './avatar';
export * from './classmend';
export * from './closeAccount';
export * from './contactMethods';
export * from './customStatus';
export * from './exitSurvey';
export * from './personalDetails';
export * from './preferences';
export * from './vacationDelegate';
