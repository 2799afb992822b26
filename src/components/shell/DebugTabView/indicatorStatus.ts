/*
 * Translates an indicator status into a message and, where one place can be named, the route to
 * it. A single table holds both, and the two exported lookups read it by status. Routes are
 * functions of a place, made of a policy ID and the reimbursement account, and each takes from it
 * only what it needs.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {getRouteForCurrentStep} from '@/libs/model/BankAccountUtils/facts/setupInDollars';
import {ROUTES} from '@/ROUTES';
import type {Maybe, ReimbursementAccount} from '@/types';

const {INDICATOR_STATUS} = CONST;

type Place = {policyID: string; account: Maybe<ReimbursementAccount>};
/**
 * The route is optional: a problem that can be put right in several places, such as a failed QBO
 * export, has a message alone.
 */
type Explanation = readonly [message: PlainTranslationKey, getRoute?: (place: Place) => string];

function getBankAccountRoute({account}: Place): string {
    // Without an account or its achData the policy ID stays undefined and the step falls back to
    // BANK_ACCOUNT. With achData of {policyID: 'W2'} the route therefore opens the first step for
    // W2. The ID is the account's own, not the one in the place.
    const {policyID, currentStep = CONST.BANK_ACCOUNT.STEP.BANK_ACCOUNT} = account?.achData ?? {};
    return ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, getRouteForCurrentStep(currentStep));
}

/**
 * These three ignore the place, as their pages belong to the person and not to a workspace.
 */
const toContactMethods = () => ROUTES.SETTINGS_CONTACT_METHODS.getRoute();
const toWallet = () => ROUTES.SETTINGS_WALLET;
const toSubscription = () => ROUTES.SETTINGS_SUBSCRIPTION.getRoute();

/** What each status means, and where it can be put right. */
const EXPLANATIONS: Readonly<Record<string, Explanation>> = {
    [INDICATOR_STATUS.HAS_CUSTOM_UNITS_ERROR]: [
        'debug.indicatorStatus.theresAWorkspaceWithCustomUnitsErrors',
        ({policyID}) => ROUTES.WORKSPACE_DISTANCE_RATES.getRoute(policyID),
    ],
    [INDICATOR_STATUS.HAS_EMPLOYEE_LIST_ERROR]: [
        'debug.indicatorStatus.theresAProblemWithAWorkspaceMember',
        ({policyID}) => ROUTES.WORKSPACE_MEMBERS.getRoute(policyID),
    ],
    [INDICATOR_STATUS.HAS_QBO_EXPORT_ERROR]: ['debug.indicatorStatus.theresAProblemWithAWorkspaceQBOExport'],
    [INDICATOR_STATUS.HAS_LOGIN_LIST_ERROR]: ['debug.indicatorStatus.theresAProblemWithAContactMethod', toContactMethods],
    [INDICATOR_STATUS.HAS_LOGIN_LIST_INFO]: ['debug.indicatorStatus.aContactMethodRequiresVerification', toContactMethods],
    [INDICATOR_STATUS.HAS_PAYMENT_METHOD_ERROR]: ['debug.indicatorStatus.theresAProblemWithAPaymentMethod', toWallet],
    [INDICATOR_STATUS.HAS_POLICY_ERRORS]: ['debug.indicatorStatus.theresAProblemWithAWorkspace', ({policyID}) => ROUTES.WORKSPACE_INITIAL.getRoute(policyID)],
    [INDICATOR_STATUS.HAS_REIMBURSEMENT_ACCOUNT_ERRORS]: ['debug.indicatorStatus.theresAProblemWithYourReimbursementAccount', getBankAccountRoute],
    [INDICATOR_STATUS.HAS_SUBSCRIPTION_ERRORS]: ['debug.indicatorStatus.theresABillingProblemWithYourSubscription', toSubscription],
    [INDICATOR_STATUS.HAS_SUBSCRIPTION_INFO]: ['debug.indicatorStatus.yourSubscriptionHasBeenSuccessfullyRenewed', toSubscription],
    [INDICATOR_STATUS.HAS_SYNC_ERRORS]: [
        'debug.indicatorStatus.theresWasAProblemDuringAWorkspaceConnectionSync',
        ({policyID}) => ROUTES.WORKSPACE_ACCOUNTING.getRoute(policyID),
    ],
    [INDICATOR_STATUS.HAS_USER_WALLET_ERRORS]: ['debug.indicatorStatus.theresAProblemWithYourWallet', toWallet],
    [INDICATOR_STATUS.HAS_WALLET_TERMS_ERRORS]: ['debug.indicatorStatus.theresAProblemWithYourWalletTerms', toWallet],
};

/**
 * An undefined status, like one the table doesn't list, gives undefined instead of throwing.
 */
export const getSettingsMessage = (status: string | undefined): PlainTranslationKey | undefined => EXPLANATIONS[status ?? '']?.[0];

/**
 * The chain stops at a status without an entry and at an entry without a route, so both give
 * undefined. The caller has to be ready for a message that comes without a route.
 */
export const getSettingsRoute = (status: string | undefined, account: Maybe<ReimbursementAccount>, policyID = ''): string | undefined =>
    EXPLANATIONS[status ?? '']?.[1]?.({policyID, account});
