import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate, setUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {read} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {setBankAccountSubStep} from './reimbursementAccount';

const {PLAID_CURRENT_EVENT, PLAID_DATA, PLAID_LINK_TOKEN, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {DEFAULT_DATA} = CONST.PLAID;

/** Forgets the sign-in to a bank, with all that it has found. */
export function clearPlaid(): void {
    Korund.update([setUpdate(PLAID_DATA, {...DEFAULT_DATA, bankAccounts: []}), setUpdate(PLAID_LINK_TOKEN, ''), setUpdate(PLAID_CURRENT_EVENT, null)]);
}

type LinkTarget = {
    /** Where the bank's own page leads back to. Phones name their app instead. */
    redirectURI?: string;
    androidPackage?: string;
    /** Whether money will be taken from the account. */
    allowDebit: boolean;
    /** 0 for a new account. */
    bankAccountID: number;
};

/** Asks for the token with which the sign-in to a bank opens. */
export function openPlaidBankLogin(target: LinkTarget): void {
    clearPlaid();
    const {optimisticData, failureData} = buildRequestUpdates(PLAID_DATA, 'isLoading');
    read(READ_COMMANDS.OPEN_PLAID_BANK_LOGIN, target, {
        optimisticData: [...optimisticData, mergeUpdate(REIMBURSEMENT_ACCOUNT_FORM_DRAFT, {plaidAccountID: ''})],
        successData: [mergeUpdate(PLAID_DATA, {isLoading: false})],
        failureData,
    });
}

/** Asks which accounts the sign-in has opened. */
export function openPlaidBankAccountSelector(publicToken: string, bankName: string, allowDebit: boolean, bankAccountID: number): void {
    const {optimisticData, successData, failureData} = buildRequestUpdates(PLAID_DATA, 'isLoading');
    read(
        READ_COMMANDS.OPEN_PLAID_BANK_ACCOUNT_SELECTOR,
        {publicToken, bank: bankName, allowDebit, bankAccountID},
        {optimisticData: [...optimisticData, mergeUpdate(PLAID_DATA, {bankName})], successData, failureData},
    );
}

/** The newest thing that has happened in the sign-in. */
export function setPlaidEvent(eventName: string | null): void {
    Korund.set(PLAID_CURRENT_EVENT, eventName);
}

/** Tells the person that their bank could not be linked, and the log why. */
export function handlePlaidError(bankAccountID: number, errorCode: string, errorMessage: string, requestID: string): void {
    Log.hmmm('[Plaid] A bank could not be linked', {bankAccountID, errorCode, errorMessage, requestID});
    Korund.merge(REIMBURSEMENT_ACCOUNT, {errors: getMicroSecondKorundErrorWithTranslationKey('walletPage.addBankAccountFailure')});
}

/** Lets the set-up of a workspace's account go on with signing in to the bank. */
export function openPlaidView(): void {
    clearPlaid();
    setBankAccountSubStep(CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID);
}
