/*
 * Builds the rows of the security settings, each with a title, an icon and a press handler. Which
 * rows appear and where they lead depends on the stored account, session and subscription. Most
 * handlers check access at the moment of the press, first for the owner and then for the lock; a
 * failed first check skips the second, so a person gets at most one explanation.
 */
import {CONST} from '@/CONST';
import {useLockedAccount} from '@/hooks/account/useLockedAccount';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

const ICONS = ['Shield', 'ArrowCollapse', 'UserLock', 'ClosedSign'] as const;

/** What one can do for the safety of the account. */
export function useSecurityRows() {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {isAccountLocked} = useLockedAccount();
    const isUnlocked = useUnlockedAccess();
    const hasOwnerAccess = useOwnerAccess();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [subscription] = useKorund(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION);

    /** Copilots and locked accounts are told why nothing happens. */
    const openIfAllowed = (route: string) => () => hasOwnerAccess() && isUnlocked() && Navigation.navigate(route);

    // An invoicing subscription goes straight to the result page with the matching error, without
    // passing through the merge form.
    const mergeRoute =
        subscription?.type === CONST.SUBSCRIPTION.TYPE.INVOICING
            ? ROUTES.SETTINGS_MERGE_ACCOUNTS_RESULT.getRoute(session?.email ?? '', CONST.MERGE_ACCOUNT_RESULTS.ERR_INVOICING, ROUTES.SETTINGS_SECURITY)
            : ROUTES.SETTINGS_MERGE_ACCOUNTS.route;
    // An account that is not validated, or not loaded yet, takes the verification page first.
    const twoFactorRoute = account?.validated ? ROUTES.SETTINGS_2FA_ROOT.getRoute() : ROUTES.SETTINGS_2FA_VERIFY_ACCOUNT.getRoute();

    return [
        {key: 'twoFactorAuth', title: translate('twoFactorAuth.headerTitle'), icon: icons.Shield, onPress: openIfAllowed(twoFactorRoute)},
        {key: 'merge', title: translate('mergeAccountsPage.mergeAccount'), icon: icons.ArrowCollapse, onPress: openIfAllowed(mergeRoute)},
        isAccountLocked
            ? {
                  key: 'unlock',
                  title: translate('lockAccountPage.unlockAccount'),
                  icon: icons.UserLock,
                  // Does without openIfAllowed, because its lock check would bar locked accounts
                  // from the very row that is meant for them.
                  onPress: () => Navigation.navigate(ROUTES.SETTINGS_UNLOCK_ACCOUNT),
              }
            : {
                  key: 'lock',
                  title: translate('lockAccountPage.reportSuspiciousActivity'),
                  icon: icons.UserLock,
                  onPress: openIfAllowed(ROUTES.SETTINGS_LOCK_ACCOUNT),
              },
        {
            key: 'close',
            title: translate('closeAccountPage.closeAccount'),
            icon: icons.ClosedSign,
            onPress: openIfAllowed(ROUTES.SETTINGS_CLOSE),
        },
    ].map((row) => ({...row, shouldShowRightIcon: true}));
}
