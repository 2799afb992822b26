export * from './facts/columns';
export * from './facts/sheet';
