/*
 * Lists requests that are sent directly, each as a row with the command, a call that leads to it
 * and the paths in the store that belong to its failure. The rows go to testRequests together with
 * fill, which signs a user in and lays down the records that some calls need. The paths are mostly
 * fields for errors, since a form that waits for the answer has to show them. The bare import
 * stands first because modules are evaluated in the order of their imports, so it takes effect
 * before the actions are loaded.
 */
import '../serverAddress';
import {READ_COMMANDS as R, SIDE_EFFECT_REQUEST_COMMANDS as S, WRITE_COMMANDS as W} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import * as bank from '@/libs/actions/BankAccounts';
import {activatePhysicalLedgerraCard} from '@/libs/actions/Card/ownCards';
import * as domains from '@/libs/actions/Domain';
import {getGuideCallAvailabilitySchedule} from '@/libs/actions/OnboardingFlow/guideCall';
import * as cards from '@/libs/actions/PaymentMethods';
import {addBillingCardAndRequestPolicyOwnerChange} from '@/libs/actions/Policy/plan/ownership';
import * as session from '@/libs/actions/Session';
import {acceptSpotnanaTerms} from '@/libs/actions/Travel';
import {lockAccount} from '@/libs/actions/User';
import {setVacationDelegate} from '@/libs/actions/User/profile';
import {openOnfidoFlow} from '@/libs/actions/Wallet';
import {ADA, aWorkspace, BEN, WORKSPACE_ID as ID, signInWith} from '../../builders';
import {testRequests} from './testWriters';

// What doesn't lie in the queue: sign-ins, questions, and whatever must not lie on the disk. Forms wait for these too.

const LOGIN = ADA.login ?? '';
/**
 * Serves wherever a call wants a code: signing in, by link or not, the second factor and merging
 * accounts.
 */
const CODE = '123456';
/**
 * Has no currency, because each row adds its own and it decides the command: USD leads to
 * ADD_PAYMENT_CARD, GBP to ADD_PAYMENT_CARD_SCA.
 */
const card = {cardNumber: '4111111111111111', cardYear: '2031', cardMonth: '01', cardCVV: '123', addressName: 'Ada Hall', addressZip: '04101'};

async function fill(): Promise<void> {
    await signInWith({workspaces: [aWorkspace()]}, ADA);
    // Records that rows refer to by ID: card 8 is the one that gets activated, and report 7 holds
    // the schedule of the guide. A change of these numbers has to be made in the calls and in
    // their paths as well.
    await Korund.multiSet({
        [KORUNDKEYS.ACCOUNT]: {primaryLogin: LOGIN, validated: true},
        [KORUNDKEYS.CARD_LIST]: {8: {cardID: 8, bank: CONST.LEDGERRA_CARD.BANK}},
        [memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, '7')]: {calendlySchedule: {guides: []}},
    });
}

/**
 * A path starts with the key of the record and goes on with the fields inside it, parted by dots.
 */
const ACCOUNT = 'account.errors';
const REIMBURSEMENT = 'reimbursementAccount.errors';

// A row may end in more than one path, as the link sign-in does with its state beside the error.
// The same command may stand twice when there are two ways to it: SIGN_IN_USER is called with the
// code as the first argument and again with it as the third. Commands from the set of writes
// belong here too, as long as they are sent at once; the set alone doesn't tell how a command
// travels.
testRequests(fill, [
    // Signing in
    [R.BEGIN_SIGNIN, () => session.beginSignIn(LOGIN), ACCOUNT],
    [W.SIGN_IN_USER, () => session.signIn(CODE, 'en'), ACCOUNT],
    [W.SIGN_IN_USER, () => session.signIn('', 'en', CODE), ACCOUNT],
    [W.SIGN_IN_USER_WITH_LINK, () => session.signInWithValidateCode(1, CODE, 'en'), ACCOUNT, 'session.autoAuthState'],
    [W.SIGN_IN_WITH_APPLE, () => session.beginAppleSignIn('token', 'en'), ACCOUNT],
    [W.SIGN_IN_WITH_GOOGLE, () => session.beginGoogleSignIn('token', 'en'), ACCOUNT],
    [W.SIGN_UP_USER, () => session.signUpUser('en'), ACCOUNT],
    [S.TWO_FACTOR_AUTH_VALIDATE, () => session.validateTwoFactorAuth(CODE, false), ACCOUNT],
    [S.MERGE_INTO_ACCOUNT_AND_LOGIN, () => session.MergeIntoAccountAndLogin('ada@work.example', CODE, 1), 'onboardingErrorMessageTranslationKey'],
    [S.LOCK_ACCOUNT, () => lockAccount(), ACCOUNT],
    [S.SET_VACATION_DELEGATE, () => setVacationDelegate(LOGIN, BEN.login), 'nvp_private_vacationDelegate.errors'],

    // Cards and papers
    [W.ADD_PAYMENT_CARD, () => cards.addSubscriptionPaymentCard(1, {...card, currency: 'USD'}), 'addPaymentCardForm.errors'],
    [W.ADD_PAYMENT_CARD_SCA, () => cards.addSubscriptionPaymentCard(1, {...card, currency: 'GBP'}), 'addPaymentCardForm.errors'],
    [W.UPDATE_BILLING_CARD_CURRENCY, () => cards.updateBillingCurrency('EUR', '123'), 'changeBillingCurrencyForm.errors'],
    [
        W.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE,
        () => addBillingCardAndRequestPolicyOwnerChange(ID, {...card, currency: 'USD'}),
        'policy_#.isChangeOwnerFailed',
    ],
    [W.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER, () => bank.saveCorpayOnboardingBeneficialOwners({inputs: '{}', bankAccountID: 7}), REIMBURSEMENT],
    [
        W.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION,
        () => bank.saveCorpayOnboardingDirectorInformation({inputs: '{}', bankAccountID: 7}),
        REIMBURSEMENT,
        'enterSingerInfoForm.errors',
    ],
    [W.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING, () => bank.finishCorpayBankAccountOnboarding({inputs: '{}', bankAccountID: 7}), REIMBURSEMENT],
    [
        W.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT,
        () => bank.enableGlobalReimbursementsForUSDBankAccount({inputs: '{}', bankAccountID: 7}),
        'enableGlobalReimbursementsForm.errors',
    ],
    // An earlier attempt, whose answer was lost, may have activated it.
    [S.ACTIVATE_PHYSICAL_LEDGERRA_CARD, () => activatePhysicalLedgerraCard('1234', 8), 'cardList.8.errors', 'cardList.8.hasUnseenPIN'],
    [S.ACCEPT_SPOTNANA_TERMS, () => acceptSpotnanaTerms('tidewater.example', ID), 'travelProvisioning.errors'],

    // Questions
    [R.OPEN_ONFIDO_FLOW, () => openOnfidoFlow(), 'walletOnfido.errors'],
    [R.OPEN_PLAID_BANK_LOGIN, () => bank.openPlaidBankLogin(true, 0), 'plaidData.errors'],
    [W.IMPORT_PLAID_ACCOUNTS, () => bank.importPlaidAccounts('token', 'plaid.ins_1', 'Harbour Bank', 'US', 'tidewater.example', '[]'), 'plaidData.errors'],
    [R.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE, () => getGuideCallAvailabilitySchedule('7'), 'reportNameValuePairs_7.calendlySchedule.errors'],
    [R.GET_DOMAIN_VALIDATE_CODE, () => domains.getDomainValidationCode(5, 'tidewater.example'), 'domain_5.validateCodeError'],
    [R.GET_SAML_SETTINGS, () => domains.getSamlSettings(5, 'tidewater.example'), 'samlMetadata_5.errors'],
]);
