export * from './createSearchFullscreenNavigator';
