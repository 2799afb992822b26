export * from './NavigationActionHandlers';
export * from './RootStackRouter';
export * from './renderedState';
export * from './routeKeys';
export * from './tabBar';
export type * from './types';
