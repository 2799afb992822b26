import {isSecretPath} from '@/common/maskSecrets';
import {Navigation} from '@/libs/Navigation';
import {isLoggingInAsNewUser} from '@/libs/records/SessionUtils';
import {getCurrentUrl} from '@/platform/launchURL';
import {ROUTES} from '@/ROUTES';
import type {IntroSelected, Session} from '@/types';

const LEADING_SLASH = /^\//;

/**
 * Goes on to the page that a link from the classic app leads to, once its sign-in is done. The link of another user leads nowhere, and none leads on
 * to a page that signs somebody else in. A link to the new workspace makes one, as the classic app has described it.
 */
export async function setUpPoliciesAndNavigate(session: Session | undefined, introSelected?: IntroSelected): Promise<void> {
    const currentUrl = getCurrentUrl();
    if (!session || !currentUrl.includes('exitTo')) {
        return;
    }
    const {pathname, searchParams} = new URL(currentUrl);
    const isHandOver = pathname.replace(LEADING_SLASH, '').startsWith(ROUTES.TRANSITION_BETWEEN_APPS);
    const exitTo = searchParams.get('exitTo');
    if (!exitTo || isSecretPath(exitTo) || (session.email && isLoggingInAsNewUser(currentUrl, session.email))) {
        return;
    }
    await Navigation.waitForProtectedRoutes();
    if (isHandOver && exitTo.replace(LEADING_SLASH, '') === ROUTES.WORKSPACE_NEW) {
        const {createWorkspaceWithPolicyDraftAndNavigateToIt} = await import('./workspaceHandOver');
        await createWorkspaceWithPolicyDraftAndNavigateToIt({
            introSelected,
            policyOwnerEmail: searchParams.get('ownerEmail') ?? '',
            policyName: searchParams.get('policyName') ?? '',
            makeMeAdmin: !!searchParams.get('makeMeAdmin'),
            transitionFromVetus: true,
        });
        return;
    }
    Navigation.navigate(exitTo);
}

/** Signing in with an outside account ended on the address of that sign-in, which a signed-in person has no use for. */
export async function redirectThirdPartyDesktopSignIn(): Promise<void> {
    const currentUrl = getCurrentUrl();
    const path = currentUrl && new URL(currentUrl).pathname.slice(1);
    if (path !== ROUTES.GOOGLE_SIGN_IN && path !== ROUTES.APPLE_SIGN_IN) {
        return;
    }
    await Navigation.isNavigationReady();
    Navigation.goBack();
    Navigation.navigate(ROUTES.DESKTOP_SIGN_IN_REDIRECT);
}
