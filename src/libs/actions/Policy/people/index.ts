export * from './drafts';
export * from './invite';
export * from './joining';
export * from './remove';
export * from './roles';
export * from './spreadsheets';
