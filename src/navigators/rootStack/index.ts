export * from './createRootStackNavigator';
export * from './useModalCardStyleInterpolator';
export * from './useRootNavigatorScreenOptions';
