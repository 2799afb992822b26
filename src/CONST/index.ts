import {accountingConstants} from './accounting';
import {attachmentConstants} from './attachments';
import {bankAccountConstants} from './bankAccounts';
import {cardConstants} from './cards';
import {countryConstants} from './countries';
import {currencyConstants} from './currencies';
import {dateConstants} from './dates';
import {debugConstants} from './debug';
import {generalConstants} from './general';
import {iouConstants} from './iou';
import {keyboardConstants} from './keyboard';
import {messageConstants} from './messages';
import {navigationConstants} from './navigation';
import {networkConstants} from './network';
import {onboardingConstants} from './onboarding';
import {peopleConstants} from './people';
import {policyConstants} from './policy';
import {regexConstants} from './regex';
import {reportConstants} from './report';
import {searchConstants} from './search';
import {sentryLabelConstants} from './sentryLabels';
import {sessionConstants} from './session';
import {subscriptionConstants} from './subscription';
import {telemetryConstants} from './telemetry';
import {travelConstants} from './travel';
import {uiConstants} from './ui';
import {urlConstants} from './urls';
import {violationConstants} from './violations';
import {walletConstants} from './wallet';

export {COMMON_CONST} from './common';
export {PUBLIC_DOMAINS_SET} from './publicDomains';

/** Every constant that more than one place needs. Look for it in the file of its subject, and add new ones there. */
export const CONST = {
    // Everywhere
    ...generalConstants,
    ...networkConstants,
    ...urlConstants,
    ...dateConstants,
    ...regexConstants,
    ...countryConstants,
    ...currencyConstants,

    // People
    ...sessionConstants,
    ...peopleConstants,
    ...onboardingConstants,

    // Chats and expenses
    ...reportConstants,
    ...messageConstants,
    ...attachmentConstants,
    ...iouConstants,
    ...violationConstants,
    ...searchConstants,
    ...travelConstants,

    // Workspaces and money
    ...policyConstants,
    ...accountingConstants,
    ...subscriptionConstants,
    ...cardConstants,
    ...bankAccountConstants,
    ...walletConstants,

    // The app itself
    ...uiConstants,
    ...navigationConstants,
    ...keyboardConstants,
    ...telemetryConstants,
    ...sentryLabelConstants,
    ...debugConstants,
} as const;
