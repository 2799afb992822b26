import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate, setUpdate} from '@/korund';
import {getPersonalPolicy} from '@/libs/model/PolicyUtils/relations/lookups';
import {getBankAccountRoute} from '@/libs/model/ReportUtils/relations/routes';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {ROUTES} from '@/ROUTES';
import type {BankAccountListItem, Maybe, PlaidBankAccount, Report} from '@/types';
import type {PersonalBankAccountForm} from '@/types/form';
import {buildRemovalUpdates} from '../settings/buildFieldUpdates';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {inBankAccount} from '../settings/walletPlaces';
import {buildForgottenMethods} from './lastPaymentMethods';
import {clearPlaid} from './plaid';

const {BANK_ACCOUNT_LIST, NVP_LAST_PAYMENT_METHOD, PERSONAL_BANK_ACCOUNT, USER_WALLET} = KORUNDKEYS;
const {INTERNATIONAL_BANK_ACCOUNT_FORM, INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, PERSONAL_BANK_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {PLAID} = CONST.BANK_ACCOUNT.SETUP_TYPE;

/** Friends are paid from the new account from now on. */
function buildWalletHabit() {
    const policyID = getPersonalPolicy()?.id;
    const name = CONST.IOU.PAYMENT_TYPE.LEDGERRA;
    const habits = policyID ? [mergeUpdate(NVP_LAST_PAYMENT_METHOD, {[policyID]: {iou: {name}, lastUsed: {name}}})] : [];
    return takenBack(habits, habits);
}

/**
 * Adds an account of the person's own that was found by signing in to the bank.
 *
 * @param policyID the workspace for which it is added
 * @param source from where
 * @param shouldSkipLastPaymentMethod leaves alone how friends are paid
 */
export function addPersonalBankAccount(account: PlaidBankAccount, policyID?: string, source?: string, shouldSkipLastPaymentMethod = false): void {
    const {addressName = '', routingNumber = '', accountNumber = '', isSavings = false, bankName: bank, plaidAccountID, plaidAccessToken = ''} = account;
    const request = buildRequestUpdates(PERSONAL_BANK_ACCOUNT, 'isLoading', {
        done: {shouldShowSuccess: true},
        error: 'walletPage.addBankAccountFailure',
    });
    write(
        WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT,
        {
            addressName,
            routingNumber,
            accountNumber,
            isSavings,
            setupType: PLAID,
            bank,
            plaidAccountID,
            plaidAccessToken,
            ...(policyID && {policyID}),
            ...(source && {source}),
        },
        joinUpdateLists(
            request,
            {
                optimisticData: [mergeUpdate(PERSONAL_BANK_ACCOUNT, {plaidAccountID})],
                successData: [mergeUpdate(USER_WALLET, {currentStep: CONST.WALLET.STEP.ADDITIONAL_DETAILS})],
            },
            shouldSkipLastPaymentMethod ? undefined : buildWalletHabit(),
        ),
    );
}

type SetUpStart = {
    /** Opens when the flow ends. */
    exitReportID?: string;
    policyID?: string;
    source?: string;
    shouldSetUpUSBankAccount?: boolean;
    isUserValidated?: boolean;
};

/** Begins to add an account of the person's own. Nothing of an earlier attempt is left. */
export function openPersonalBankAccountSetupView({
    exitReportID,
    policyID,
    source,
    shouldSetUpUSBankAccount = false,
    isUserValidated = true,
}: SetUpStart = {}): void {
    clearInternationalBankAccount();
    Korund.set(PERSONAL_BANK_ACCOUNT, {...(exitReportID && {exitReportID}), ...(policyID && {policyID}), ...(source && {source})});
    const backTo = Navigation.getActiveRoute();
    if (!isUserValidated) {
        Navigation.navigate(ROUTES.SETTINGS_ADD_BANK_ACCOUNT_VERIFY_ACCOUNT.getRoute({backTo}));
    } else {
        Navigation.navigate(shouldSetUpUSBankAccount ? ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT : ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute(backTo));
    }
}

/** Begins to add the account that a chat needs: that of its workspace, or one of the person's own. */
export function openBankAccountSetup(chat: Maybe<Report>, route = getBankAccountRoute(chat)): void {
    if (route === ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute()) {
        openPersonalBankAccountSetupView();
    } else {
        Navigation.navigate(route);
    }
}

/**
 * Gets ready for signing in to a bank.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function openPersonalBankAccountSetupWithPlaid(exitReportID?: string): void {
    clearPlaid();
    if (exitReportID) {
        Korund.merge(PERSONAL_BANK_ACCOUNT, {exitReportID});
    }
    Korund.merge(PERSONAL_BANK_ACCOUNT_FORM_DRAFT, {setupType: PLAID});
}

/** For when the flow has ended or is left. What was typed and found goes too. */
export function clearPersonalBankAccount(): void {
    clearPlaid();
    Korund.update([setUpdate(PERSONAL_BANK_ACCOUNT, null), setUpdate(PERSONAL_BANK_ACCOUNT_FORM_DRAFT, null)]);
}

/** What was typed about an account abroad, its fields, and how an earlier attempt has ended. */
export function clearInternationalBankAccount(): void {
    Korund.update([
        setUpdate(KORUNDKEYS.CORPAY_FIELDS, null),
        setUpdate(INTERNATIONAL_BANK_ACCOUNT_FORM, null),
        setUpdate(INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, null),
        mergeUpdate(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {isSuccess: null, isCreateCorpayBankAccount: null, errors: null}),
    ]);
}

export function updateAddPersonalBankAccountDraft(values: Partial<PersonalBankAccountForm>): void {
    Korund.merge(PERSONAL_BANK_ACCOUNT_FORM_DRAFT, values);
}

/** Where a payment goes on that waits for the account. Only the wall knows of one, and says it when it has opened the set-up. */
export function setPersonalBankAccountContinueKYCOnSuccess(onSuccessFallbackRoute: string): void {
    Korund.merge(PERSONAL_BANK_ACCOUNT, {onSuccessFallbackRoute});
}

export function getBankAccountFromID(bankAccountID: number): BankAccountListItem | undefined {
    return Korund.getField(BANK_ACCOUNT_LIST, String(bankAccountID));
}

/** Deletes a bank account, also a business one. What was paid from it is paid in another way from then on. */
export function deletePaymentBankAccount(bankAccountID: number): void {
    const removal = buildRemovalUpdates(inBankAccount(bankAccountID), {error: 'bankAccount.error.deletePaymentBankAccount'});
    write(WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT, {bankAccountID}, joinUpdateLists(removal, {successData: buildForgottenMethods()}));
}
