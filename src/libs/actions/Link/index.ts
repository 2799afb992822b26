export {openLink} from './openLink';
export {openReportFromDeepLink} from './openReportFromDeepLink';
export {asyncOpenURL, openExternalLink} from './openURL';
export {addEncryptedAuthTokenToURL, buildVetusURL, getShortLivedAuthToken, openVetusLink} from './vetusLinks';
export {buildVoyaroURL, openVoyaroLink} from './voyaroLinks';
