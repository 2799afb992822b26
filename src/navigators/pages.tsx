import {type ComponentType, lazy, Suspense} from 'react';
import {ErrorBoundary} from '@/components/ErrorBoundary';
import {FullScreenLoadingIndicator} from '@/components/FullScreenLoadingIndicator';
import {BaseSidebarScreen, ReportPage} from '@/pages/home';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {InitialSettingsPage} from '@/pages/settings/InitialSettingsPage';
import {UnbuiltPage} from '@/pages/UnbuiltPage';
import {SCREENS, type ScreenName} from '@/SCREENS';

type Page = ComponentType;
/** Any page: what it reads from its route is between it and its route's builder. */
type GivenPage = ComponentType<never>;

/** A page whose code is fetched when it is first opened. */
function later(load: () => Promise<GivenPage>): () => Page {
    let page: Page | undefined;
    return () => {
        page ??= withLoading(lazy(async () => ({default: (await load()) as Page})));
        return page;
    };
}

function withLoading(LazyPage: Page): Page {
    return (props) => (
        <Suspense fallback={<FullScreenLoadingIndicator />}>
            <LazyPage {...props} />
        </Suspense>
    );
}

/** A page that is there from the start. */
const now = (page: GivenPage) => () => page as Page;

const publicSignInPages = () => import('@/pages/signin/public');

/** The page of each screen. A screen that is missing here shows that it isn't built yet. */
const PAGES: Readonly<Partial<Record<string, () => Page>>> = {
    [SCREENS.NOT_FOUND]: now(NotFoundPage),

    [SCREENS.HOME]: now(BaseSidebarScreen),
    [SCREENS.REPORT]: now(ReportPage),
    [SCREENS.SEARCH.ROOT]: later(async () => (await import('@/pages/search')).SearchPage),
    [SCREENS.WORKSPACES_LIST]: later(async () => (await import('@/pages/workspace')).WorkspacesListPage),

    [SCREENS.SETTINGS.ROOT]: now(InitialSettingsPage),
    [SCREENS.SETTINGS.PREFERENCES.ROOT]: later(async () => (await import('@/pages/settings/Preferences')).PreferencesPage),
    [SCREENS.SETTINGS.PREFERENCES.LANGUAGE]: later(async () => (await import('@/pages/settings/Preferences')).LanguagePage),
    [SCREENS.SETTINGS.PREFERENCES.THEME]: later(async () => (await import('@/pages/settings/Preferences')).ThemePage),

    [SCREENS.CONNECTION_COMPLETE]: later(async () => (await import('@/pages/ConnectionCompletePage')).ConnectionCompletePage),
    [SCREENS.BANK_CONNECTION_COMPLETE]: later(async () => (await import('@/pages/ConnectionCompletePage')).ConnectionCompletePage),

    // Links that sign somebody in
    [SCREENS.VALIDATE_LOGIN]: later(async () => (await publicSignInPages()).ValidateLoginPage),
    [SCREENS.TRANSITION_BETWEEN_APPS]: later(async () => (await publicSignInPages()).LogInWithShortLivedAuthTokenPage),
    [SCREENS.UNLINK_LOGIN]: later(async () => (await publicSignInPages()).UnlinkLoginPage),
    [SCREENS.SAML_SIGN_IN]: later(async () => (await publicSignInPages()).SAMLSignInPage),
    [SCREENS.SIGN_IN_WITH_APPLE_DESKTOP]: later(async () => (await publicSignInPages()).IdentityReturnPage),
    [SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP]: later(async () => (await publicSignInPages()).IdentityReturnPage),
} satisfies Partial<Record<ScreenName, () => Page>>;

/** The way into the app for somebody who is not signed in. */
export const getSignInPage = later(async () => (await import('@/pages/signin')).SignInPageWrapper);

const guardedPages = new Map<string, Page>();

/** A page that fails leaves the tabs and the other pages as they are. */
function guard(GuardedPage: Page): Page {
    return (props) => (
        <ErrorBoundary errorMessage="Page crash caught by error boundary">
            <GuardedPage {...props} />
        </ErrorBoundary>
    );
}

export function getPage(screenName: string): Page {
    const page = guardedPages.get(screenName) ?? guard(PAGES[screenName]?.() ?? UnbuiltPage);
    guardedPages.set(screenName, page);
    return page;
}
