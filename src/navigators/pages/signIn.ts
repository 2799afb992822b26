import {DesktopAppRetiredPage} from '@/components/kit/layout/ErrorBoundary';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

const publicSignInPages = () => import('@/pages/signin/public');
const verifyAccountPages = () => import('@/pages/verifyAccount');

export const SIGN_IN_PAGES: PageTable = {
    [SCREENS.SIGN_IN.ROOT]: later(async () => (await import('@/pages/signin')).SignInModal),
    [SCREENS.REPORT_DETAILS.VERIFY_ACCOUNT]: later(async () => (await verifyAccountPages()).ReportVerifyAccountPage),
    [SCREENS.SEARCH.REPORT_VERIFY_ACCOUNT]: later(async () => (await verifyAccountPages()).SearchReportVerifyAccountPage),
    [SCREENS.TRAVEL.VERIFY_ACCOUNT]: later(async () => (await verifyAccountPages()).TravelVerifyAccountPage),
    [SCREENS.VALIDATE_LOGIN]: later(async () => (await publicSignInPages()).ValidateLoginPage),
    [SCREENS.TRANSITION_BETWEEN_APPS]: later(async () => (await publicSignInPages()).LogInWithShortLivedAuthTokenPage),
    [SCREENS.UNLINK_LOGIN]: later(async () => (await publicSignInPages()).UnlinkLoginPage),
    [SCREENS.SAML_SIGN_IN]: later(async () => (await publicSignInPages()).SAMLSignInPage),
    [SCREENS.SIGN_IN_WITH_APPLE_DESKTOP]: later(async () => (await publicSignInPages()).IdentityReturnPage),
    [SCREENS.DESKTOP_SIGN_IN_REDIRECT]: now(DesktopAppRetiredPage),
    [SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP]: later(async () => (await publicSignInPages()).IdentityReturnPage),
};
