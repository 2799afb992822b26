export {clearPreservedSearchNavigatorStates} from './helpers/preservedNavigatorStates';
export {getRouteFromLink, parseReportRouteParams} from './helpers/reportLinks';
export {resetNavigationState} from './helpers/resetNavigationState';
export {linkingConfig} from './linkingConfig';
export {Navigation} from './Navigation';
export {navigationRef} from './navigationRef';
export {registerNavigationServices} from './services';
export type {NavigationPartialState, RootState, ScreenRoute} from './types';
