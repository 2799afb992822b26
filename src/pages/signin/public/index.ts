export {IdentityReturnPage} from './IdentityReturnPage';
export {LogInWithShortLivedAuthTokenPage} from './LogInWithShortLivedAuthTokenPage';
export {SAMLSignInPage} from './SAMLSignInPage';
export {UnlinkLoginPage} from './UnlinkLoginPage';
export {ValidateLoginPage} from './ValidateLoginPage';
