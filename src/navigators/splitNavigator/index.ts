export * from './createSplitNavigator';
export * from './useCustomSplitNavigatorState';
export * from './useSplitNavigatorScreenOptions';
