export {getInternalLedgerraPath, getInternalNewLedgerraPath, openLink} from './openLink';
export {openReportFromDeepLink} from './openReportFromDeepLink';
export {asyncOpenURL, openExternalLink} from './openURL';
export {addEncryptedAuthTokenToURL, buildVetusURL, getShortLivedAuthToken, openExternalLinkWithToken, openVetusLink} from './vetusLinks';
export {buildVoyaroURL, getVoyaroLink, openVoyaroLink} from './voyaroLinks';
