export * from './facts/completion';
export * from './lists/rows';
export * from './lists/suggestions';
export * from './texts/contextual';
export * from './texts/knownValues';
export * from './texts/typedNames';
export * from './texts/unknownValues';
