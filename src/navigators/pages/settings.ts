/*
 * Maps the settings screens to their pages. The initial settings page is imported statically and
 * wrapped with now, so it is ready without waiting, while about, preferences and security are
 * imported on demand. Other screens of the SETTINGS group are registered elsewhere: wallet in
 * money.ts and cards.ts, console and troubleshooting in debug.ts.
 */
import {InitialSettingsPage} from '@/pages/settings/InitialSettingsPage';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

/**
 * Serves two-factor authentication, merging accounts, locking and delegates, besides the security
 * page itself.
 */
const securityPages = () => import('@/pages/settings/Security');

/**
 * The four preferences entries repeat the same import, which costs nothing extra because a module
 * that has loaded is not loaded again. Names like VerifyPage, SuccessPage and DisablePage are the
 * two-factor steps, not general pages. REQUIRE_TWO_FACTOR_AUTH is a key outside the SETTINGS group
 * but uses the security module too. The constant is declared as PageTable, so its type does not
 * record which screens are listed.
 */
export const SETTINGS_PAGES: PageTable = {
    [SCREENS.SETTINGS.ROOT]: now(InitialSettingsPage),
    [SCREENS.SETTINGS.ABOUT]: later(() => import('@/pages/settings/AboutPage'), 'AboutPage'),
    [SCREENS.SETTINGS.PREFERENCES.ROOT]: later(() => import('@/pages/settings/Preferences'), 'PreferencesPage'),
    [SCREENS.SETTINGS.PREFERENCES.LANGUAGE]: later(() => import('@/pages/settings/Preferences'), 'LanguagePage'),
    [SCREENS.SETTINGS.PREFERENCES.PRIORITY_MODE]: later(() => import('@/pages/settings/Preferences'), 'PriorityModePage'),
    [SCREENS.SETTINGS.PREFERENCES.THEME]: later(() => import('@/pages/settings/Preferences'), 'ThemePage'),
    [SCREENS.SETTINGS.SECURITY]: later(securityPages, 'SecuritySettingsPage'),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.ROOT]: later(securityPages, 'TwoFactorAuthPage'),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.VERIFY_ACCOUNT]: later(securityPages, 'TwoFactorAuthVerifyAccountPage'),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.VERIFY]: later(securityPages, 'VerifyPage'),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.SUCCESS]: later(securityPages, 'SuccessPage'),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.DISABLE]: later(securityPages, 'DisablePage'),
    [SCREENS.SETTINGS.TWO_FACTOR_AUTH.DISABLED]: later(securityPages, 'DisabledPage'),
    [SCREENS.REQUIRE_TWO_FACTOR_AUTH]: later(securityPages, 'RequireTwoFactorAuthenticationPage'),
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.ACCOUNT_DETAILS]: later(securityPages, 'AccountDetailsPage'),
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.ACCOUNT_VALIDATE]: later(securityPages, 'AccountValidatePage'),
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.MERGE_RESULT]: later(securityPages, 'MergeResultPage'),
    [SCREENS.SETTINGS.LOCK.LOCK_ACCOUNT]: later(securityPages, 'LockAccountPage'),
    [SCREENS.SETTINGS.LOCK.UNLOCK_ACCOUNT]: later(securityPages, 'UnlockAccountPage'),
    [SCREENS.SETTINGS.LOCK.FAILED_TO_LOCK_ACCOUNT]: later(securityPages, 'FailedToLockAccountPage'),
    [SCREENS.SETTINGS.DELEGATE.ADD_DELEGATE]: later(securityPages, 'AddDelegatePage'),
    [SCREENS.SETTINGS.DELEGATE.VERIFY_ACCOUNT]: later(securityPages, 'DelegateVerifyAccountPage'),
    [SCREENS.SETTINGS.DELEGATE.DELEGATE_ROLE]: later(securityPages, 'DelegateRolePage'),
    [SCREENS.SETTINGS.DELEGATE.DELEGATE_CONFIRM]: later(securityPages, 'ConfirmDelegatePage'),
    [SCREENS.SETTINGS.DELEGATE.DELEGATE_CONFIRM_MAGIC_CODE]: later(securityPages, 'ConfirmDelegateMagicCodePage'),
    [SCREENS.SETTINGS.DELEGATE.UPDATE_DELEGATE_ROLE]: later(securityPages, 'UpdateDelegateRolePage'),
    [SCREENS.SETTINGS.DELEGATE.UPDATE_DELEGATE_ROLE_CONFIRM_MAGIC_CODE]: later(securityPages, 'UpdateDelegateMagicCodePage'),
};
