import {accountSafetyCommands} from './accountSafety';
import {appCommands} from './app';
import {classmendCommands} from './classmend';
import {contactMethodCommands} from './contactMethods';
import {delegateCommands} from './delegates';
import {guideCallCommands} from './guideCalls';
import {onboardingCommands} from './onboarding';
import {preferenceCommands} from './preferences';
import {profileCommands} from './profile';
import {signInCommands} from './signIn';
import {subscriptionCommands} from './subscription';
import {twoFactorCommands} from './twoFactor';
import {vacationCommands} from './vacation';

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
    ...guideCallCommands,
    ...vacationCommands,
    ...classmendCommands,
    ...subscriptionCommands,
];
