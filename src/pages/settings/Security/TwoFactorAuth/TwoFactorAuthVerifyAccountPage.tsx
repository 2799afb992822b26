/*
 * Asks for the account to be verified, and falls back to the security settings behind and the
 * two-factor root ahead when the route names neither.
 */
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';
import type {TwoFactorAuthPageProps} from './types';

export function TwoFactorAuthVerifyAccountPage({route}: TwoFactorAuthPageProps) {
    const {backTo, forwardTo} = route.params ?? {};
    return <VerifyAccountPageBase navigateBackTo={backTo ?? ROUTES.SETTINGS_SECURITY} navigateForwardTo={forwardTo ?? ROUTES.SETTINGS_2FA_ROOT.getRoute()} />;
}
