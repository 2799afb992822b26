export {NavigationTabBar} from './NavigationTabBar';
export {noteUnreadableQuery} from './openReportsTab';
export {TopLevelNavigationTabBar} from './TopLevelNavigationTabBar';
