import {accountSafetyCommands} from './accountSafety';
import {appCommands} from './app';
import {contactMethodCommands} from './contactMethods';
import {delegateCommands} from './delegates';
import {onboardingCommands} from './onboarding';
import {preferenceCommands} from './preferences';
import {profileCommands} from './profile';
import {signInCommands} from './signIn';
import {twoFactorCommands} from './twoFactor';

export const ACCOUNT_COMMANDS = [
    ...signInCommands,
    ...twoFactorCommands,
    ...delegateCommands,
    ...accountSafetyCommands,
    ...contactMethodCommands,
    ...appCommands,
    ...preferenceCommands,
    ...profileCommands,
    ...onboardingCommands,
];
