/*
 * Maps the sign-in, account verification and app hand-over screens to the pages that show them.
 * Most entries pair a loader with a page name, and the loaders shared below let several screens
 * draw on one module.
 */
import {DesktopAppRetiredPage} from '@/components/kit/layout/ErrorBoundary';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

/**
 * The arrow matters: `import()` starts when the function is called, not when this module is
 * evaluated.
 */
const publicSignInPages = () => import('@/pages/signin/public');
const verifyAccountPages = () => import('@/pages/verifyAccount');

/**
 * `now` takes a component that is imported statically above, so that one page arrives together
 * with this table. Apple and Google both end at `IdentityReturnPage`.
 */
export const SIGN_IN_PAGES = {
    [SCREENS.SIGN_IN.ROOT]: later(() => import('@/pages/signin'), 'SignInModal'),
    [SCREENS.REPORT_DETAILS.VERIFY_ACCOUNT]: later(verifyAccountPages, 'ReportVerifyAccountPage'),
    [SCREENS.SEARCH.REPORT_VERIFY_ACCOUNT]: later(verifyAccountPages, 'SearchReportVerifyAccountPage'),
    [SCREENS.SEARCH.ROOT_VERIFY_ACCOUNT]: later(verifyAccountPages, 'SearchRootVerifyAccountPage'),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_VERIFY_ACCOUNT]: later(verifyAccountPages, 'SearchMoneyRequestReportVerifyAccountPage'),
    [SCREENS.TRAVEL.VERIFY_ACCOUNT]: later(verifyAccountPages, 'TravelVerifyAccountPage'),
    [SCREENS.VALIDATE_LOGIN]: later(publicSignInPages, 'ValidateLoginPage'),
    [SCREENS.TRANSITION_BETWEEN_APPS]: later(publicSignInPages, 'LogInWithShortLivedAuthTokenPage'),
    [SCREENS.UNLINK_LOGIN]: later(publicSignInPages, 'UnlinkLoginPage'),
    [SCREENS.SAML_SIGN_IN]: later(publicSignInPages, 'SAMLSignInPage'),
    [SCREENS.SIGN_IN_WITH_APPLE_DESKTOP]: later(publicSignInPages, 'IdentityReturnPage'),
    [SCREENS.DESKTOP_SIGN_IN_REDIRECT]: now(DesktopAppRetiredPage),
    [SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP]: later(publicSignInPages, 'IdentityReturnPage'),
} satisfies PageTable;
