export * from './facts/cells';
export * from './facts/columns';
export * from './facts/sheet';
export * from './texts/localTitles';
