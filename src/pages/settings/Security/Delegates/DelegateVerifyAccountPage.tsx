/*
 * Fills the shared verify-account page with its two ways out: security settings or adding a
 * copilot.
 */
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';

export function DelegateVerifyAccountPage() {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SETTINGS_SECURITY} navigateForwardTo={ROUTES.SETTINGS_ADD_DELEGATE} />;
}
