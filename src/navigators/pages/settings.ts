import {InitialSettingsPage} from '@/pages/settings/InitialSettingsPage';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

const securityPages = () => import('@/pages/settings/Security');

export const SETTINGS_PAGES: PageTable = {
    [SCREENS.SETTINGS.ROOT]: now(InitialSettingsPage),
    [SCREENS.SETTINGS.ABOUT]: later(async () => (await import('@/pages/settings/AboutPage')).AboutPage),
    [SCREENS.SETTINGS.PREFERENCES.ROOT]: later(async () => (await import('@/pages/settings/Preferences')).PreferencesPage),
    [SCREENS.SETTINGS.PREFERENCES.LANGUAGE]: later(async () => (await import('@/pages/settings/Preferences')).LanguagePage),
    [SCREENS.SETTINGS.PREFERENCES.PRIORITY_MODE]: later(async () => (await import('@/pages/settings/Preferences')).PriorityModePage),
    [SCREENS.SETTINGS.PREFERENCES.THEME]: later(async () => (await import('@/pages/settings/Preferences')).ThemePage),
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
};
