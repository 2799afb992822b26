export * from './createPlatformStackNavigator';
export * from './createPlatformStackNavigatorComponent';
export * from './screenOptions';
export * from './types';
export * from './useCardProgress';
export * from './useCoversWindow';
