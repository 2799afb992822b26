import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ROUTES} from '@/ROUTES';

/** The pages of the set-up itself. */
const ALLOWED_PATHS: ReadonlySet<string> = new Set([
    ROUTES.REQUIRE_TWO_FACTOR_AUTH,
    ROUTES.SETTINGS_2FA_ROOT.route,
    ROUTES.SETTINGS_2FA_VERIFY_ACCOUNT.route,
    ROUTES.SETTINGS_2FA_VERIFY.route,
    ROUTES.SETTINGS_2FA_SUCCESS.route,
    ROUTES.SETTINGS_2FA_DISABLED,
    ROUTES.SETTINGS_2FA_DISABLE,
]);

/** Whether a route stays closed until the account has the two-factor authentication that it must have. */
export function isBlockedByTwoFactorSetup(route: string): boolean {
    const account = Korund.get(KORUNDKEYS.ACCOUNT);
    const isSetupRequired = !!account?.needsTwoFactorAuthSetup && (!account.requiresTwoFactorAuth || !!account.twoFactorAuthSetupInProgress);
    return isSetupRequired && !ALLOWED_PATHS.has(route.replace(/^\//, '').replace(/\?.*$/, ''));
}
