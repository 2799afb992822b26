/*
 * Decides which component is drawn for a screen name. PAGES maps names to functions that return a
 * page, and getPage looks a name up there, falls back to UnbuiltPage, and wraps the result in an
 * error boundary that also fills in missing route parameters. The wrapped component is kept in
 * guardedPages, so that a navigator asking again gets the very same one. The signed-out entry page
 * has a getter of its own, which goes past both the wrapper and the cache.
 */
import {DesktopAppRetiredPage, ErrorBoundary} from '@/components/kit/layout/ErrorBoundary';
import {BaseSidebarScreen, ReportPage} from '@/pages/chat';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {InitialSettingsPage} from '@/pages/settings/InitialSettingsPage';
import {UnbuiltPage} from '@/pages/UnbuiltPage';
import {SCREENS, type ScreenName} from '@/SCREENS';
import {type GivenPage, later, type Page, type PageProps} from './laterPage';

/** A page that is there from the start. */
const now = (page: GivenPage) => () => page as Page;

/**
 * Several entries below take their export from this one module. The import starts only when the
 * function is called, so building the table loads nothing from it, and repeated imports of a
 * loaded module give the same instance.
 */
const securityPages = () => import('@/pages/settings/Security');
/**
 * The account verification pages of reports, search and travel live together in this module. Those
 * of two-factor authentication and of delegates come from the security pages instead.
 */
const verifyAccountPages = () => import('@/pages/verifyAccount');
/**
 * Both desktop sign-in screens, Apple's and Google's, take the same IdentityReturnPage from here.
 */
const publicSignInPages = () => import('@/pages/signin/public');

/** The page of each screen. A screen that is missing here shows that it isn't built yet. */
const PAGES: Readonly<Partial<Record<string, () => Page>>> = {
    [SCREENS.NOT_FOUND]: now(NotFoundPage),

    [SCREENS.HOME]: now(BaseSidebarScreen),
    [SCREENS.REPORT]: now(ReportPage),
    [SCREENS.SEARCH.ROOT]: later(async () => (await import('@/pages/search')).SearchPage),
    [SCREENS.WORKSPACES_LIST]: later(async () => (await import('@/pages/workspace')).WorkspacesListPage),

    [SCREENS.SETTINGS.ROOT]: now(InitialSettingsPage),
    [SCREENS.SETTINGS.ABOUT]: later(async () => (await import('@/pages/settings/AboutPage')).AboutPage),
    [SCREENS.SETTINGS.PREFERENCES.ROOT]: later(async () => (await import('@/pages/settings/Preferences')).PreferencesPage),
    [SCREENS.SETTINGS.PREFERENCES.LANGUAGE]: later(async () => (await import('@/pages/settings/Preferences')).LanguagePage),
    [SCREENS.SETTINGS.PREFERENCES.THEME]: later(async () => (await import('@/pages/settings/Preferences')).ThemePage),

    [SCREENS.KEYBOARD_SHORTCUTS.ROOT]: later(async () => (await import('@/pages/KeyboardShortcutsPage')).KeyboardShortcutsPage),
    [SCREENS.CONNECTION_COMPLETE]: later(async () => (await import('@/pages/ConnectionCompletePage')).ConnectionCompletePage),
    [SCREENS.BANK_CONNECTION_COMPLETE]: later(async () => (await import('@/pages/ConnectionCompletePage')).ConnectionCompletePage),

    [SCREENS.SETTINGS.SECURITY]: later(async () => (await securityPages()).SecuritySettingsPage),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.ROOT]: later(async () => (await securityPages()).TwoFactorAuthPage),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.VERIFY_ACCOUNT]: later(async () => (await securityPages()).TwoFactorAuthVerifyAccountPage),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.VERIFY]: later(async () => (await securityPages()).VerifyPage),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.SUCCESS]: later(async () => (await securityPages()).SuccessPage),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.DISABLE]: later(async () => (await securityPages()).DisablePage),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.DISABLED]: later(async () => (await securityPages()).DisabledPage),
    [SCREENS.REQUIRE_TWO_FACTOR_AUTH]: later(async () => (await securityPages()).RequireTwoFactorAuthenticationPage),
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.ACCOUNT_DETAILS]: later(async () => (await securityPages()).AccountDetailsPage),
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.ACCOUNT_VALIDATE]: later(async () => (await securityPages()).AccountValidatePage),
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.MERGE_RESULT]: later(async () => (await securityPages()).MergeResultPage),
    [SCREENS.SETTINGS.LOCK.LOCK_ACCOUNT]: later(async () => (await securityPages()).LockAccountPage),
    [SCREENS.SETTINGS.LOCK.UNLOCK_ACCOUNT]: later(async () => (await securityPages()).UnlockAccountPage),
    [SCREENS.SETTINGS.LOCK.FAILED_TO_LOCK_ACCOUNT]: later(async () => (await securityPages()).FailedToLockAccountPage),
    [SCREENS.SETTINGS.DELEGATE.ADD_DELEGATE]: later(async () => (await securityPages()).AddDelegatePage),
    [SCREENS.SETTINGS.DELEGATE.VERIFY_ACCOUNT]: later(async () => (await securityPages()).DelegateVerifyAccountPage),
    [SCREENS.SETTINGS.DELEGATE.DELEGATE_ROLE]: later(async () => (await securityPages()).DelegateRolePage),
    [SCREENS.SETTINGS.DELEGATE.DELEGATE_CONFIRM]: later(async () => (await securityPages()).ConfirmDelegatePage),
    [SCREENS.SETTINGS.DELEGATE.DELEGATE_CONFIRM_MAGIC_CODE]: later(async () => (await securityPages()).ConfirmDelegateMagicCodePage),
    [SCREENS.SETTINGS.DELEGATE.UPDATE_DELEGATE_ROLE]: later(async () => (await securityPages()).UpdateDelegateRolePage),
    [SCREENS.SETTINGS.DELEGATE.UPDATE_DELEGATE_ROLE_CONFIRM_MAGIC_CODE]: later(async () => (await securityPages()).UpdateDelegateMagicCodePage),

    [SCREENS.SIGN_IN.ROOT]: later(async () => (await import('@/pages/signin')).SignInModal),

    [SCREENS.REPORT_DETAILS.VERIFY_ACCOUNT]: later(async () => (await verifyAccountPages()).ReportVerifyAccountPage),
    [SCREENS.SEARCH.REPORT_VERIFY_ACCOUNT]: later(async () => (await verifyAccountPages()).SearchReportVerifyAccountPage),
    [SCREENS.TRAVEL.VERIFY_ACCOUNT]: later(async () => (await verifyAccountPages()).TravelVerifyAccountPage),

    // Links that sign somebody in
    [SCREENS.VALIDATE_LOGIN]: later(async () => (await publicSignInPages()).ValidateLoginPage),
    [SCREENS.TRANSITION_BETWEEN_APPS]: later(async () => (await publicSignInPages()).LogInWithShortLivedAuthTokenPage),
    [SCREENS.UNLINK_LOGIN]: later(async () => (await publicSignInPages()).UnlinkLoginPage),
    [SCREENS.SAML_SIGN_IN]: later(async () => (await publicSignInPages()).SAMLSignInPage),
    [SCREENS.SIGN_IN_WITH_APPLE_DESKTOP]: later(async () => (await publicSignInPages()).IdentityReturnPage),
    [SCREENS.DESKTOP_SIGN_IN_REDIRECT]: now(DesktopAppRetiredPage),
    [SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP]: later(async () => (await publicSignInPages()).IdentityReturnPage),
} satisfies Partial<Record<ScreenName, () => Page>>;

/** The way into the app for somebody who is not signed in. */
export const getSignInPage = later(async () => (await import('@/pages/signin')).SignInPageWrapper);

/**
 * The guarded pages by screen name, filled by getPage on first use and never emptied here. React
 * tells components apart by identity: without this map each call would make a new wrapper, and an
 * open page would be mounted afresh and lose its state.
 */
const guardedPages = new Map<string, Page>();

/** A link may lack the query of its page. Pages read what they find in the parameters, so there always are some. */
function withParams(props: PageProps): PageProps {
    // Copies instead of changing the route, which belongs to the navigator. A route without params
    // becomes the same route with params {}, while one with params, or props without any route,
    // come back as the same object, so that nothing looks changed without need.
    return props.route && !props.route.params ? {...props, route: {...props.route, params: {}}} : props;
}

/** A page that fails leaves the tabs and the other pages as they are. */
function guard(GuardedPage: Page): Page {
    // The boundary has to stand outside the page, because React boundaries catch only what is
    // thrown below them while rendering. A page whose code could not be fetched rethrows that
    // error as it renders, so it ends up here too.
    return (props: PageProps) => (
        <ErrorBoundary errorMessage="Page crash caught by error boundary">
            <GuardedPage {...withParams(props)} />
        </ErrorBoundary>
    );
}

/**
 * Takes any string, not just a ScreenName: a name without an entry gives a page as well, so
 * callers need no check for undefined.
 */
export function getPage(screenName: string): Page {
    // Tries the cache, then the table, then UnbuiltPage. The first call for SCREENS.REPORT finds
    // no cached page, calls its entry to get ReportPage and guards it; the second call returns
    // that same wrapper. A name that isn't in the table skips the call through the optional
    // chaining, and its UnbuiltPage is guarded and cached under that name.
    const page = guardedPages.get(screenName) ?? guard(PAGES[screenName]?.() ?? UnbuiltPage);
    // On a cache hit this stores the same component again, which changes nothing.
    guardedPages.set(screenName, page);
    return page;
}
