export {setLocale} from '../Locale';
export * from './flags';
export {handleRestrictedEvent} from './handleRestrictedEvent';
export * from './lastVisitedPath';
export {confirmReadyToOpenApp, openApp, reconnectApp} from './openApp';
export {clearKorundAndResetApp} from './reset';
export {redirectThirdPartyDesktopSignIn, setUpPoliciesAndNavigate} from './transition';
