export * from './createInverseRelation';
export * from './getInitialSplitNavigatorState';
export * from './predicates';
export * from './relations';
