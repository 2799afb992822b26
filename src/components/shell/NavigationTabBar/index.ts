export {NavigationTabBar} from './NavigationTabBar';
export {TopLevelNavigationTabBar} from './TopLevelNavigationTabBar';
