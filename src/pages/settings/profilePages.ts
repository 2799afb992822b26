// One module for all, so that the browser fetches them together.
export * from './Avatar';
export * from './CloseAccount';
export * from './ContactMethods';
export * from './ExitSurvey';
export * from './Goodspire';
export * from './Profile';
export * from './Referral';
export * from './Status';
