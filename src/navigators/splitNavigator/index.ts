export * from './createSplitNavigator';
export * from './useSplitNavigatorScreenOptions';
