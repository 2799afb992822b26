import {type CommandParameters, READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate, setUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getCompanyCardFeed} from '@/libs/model/CardUtils/facts/feedKeys';
import {read, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {getApplicationID, getPlatform} from '@/platform/appInfo';
import {getBankLinkingURL} from '@/platform/bankLinking';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {setBankAccountSubStep} from './reimbursementAccount';

const {PLAID_CURRENT_EVENT, PLAID_DATA, PLAID_LINK_TOKEN, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {DEFAULT_DATA} = CONST.PLAID;

/** Forgets the sign-in to a bank, with all that it has found. */
export function clearPlaid(): void {
    Korund.update([setUpdate(PLAID_DATA, {...DEFAULT_DATA, bankAccounts: []}), setUpdate(PLAID_LINK_TOKEN, ''), setUpdate(PLAID_CURRENT_EVENT, null)]);
}

/** What a token is asked for with: Android knows the app by its name, all others by the address that a bank's own page leads back to. */
export function getPlaidLinkTokenParameters(): {androidPackage?: string; redirectURI?: string} {
    return getPlatform() === CONST.PLATFORM.ANDROID ? {androidPackage: getApplicationID()} : {redirectURI: getBankLinkingURL()};
}

const buildTokenUpdates = () => {
    const {optimisticData, failureData} = buildRequestUpdates(PLAID_DATA, 'isLoading');
    return {optimisticData, successData: [mergeUpdate(PLAID_DATA, {isLoading: false})], failureData};
};

/**
 * Asks for the token with which the sign-in to a bank opens.
 *
 * @param allowDebit whether money will be taken from the account
 * @param bankAccountID 0 for a new account
 */
export function openPlaidBankLogin(allowDebit: boolean, bankAccountID: number): void {
    clearPlaid();
    const {optimisticData, ...lists} = buildTokenUpdates();
    read(
        READ_COMMANDS.OPEN_PLAID_BANK_LOGIN,
        {...getPlaidLinkTokenParameters(), allowDebit, bankAccountID},
        {...lists, optimisticData: [...optimisticData, mergeUpdate(REIMBURSEMENT_ACCOUNT_FORM_DRAFT, {plaidAccountID: ''})]},
    );
}

/** Opens the bank's sign-in for the cards of a company. @param feedKey the feed whose connection is mended */
export function openPlaidCompanyCardLogin(country: string, domain?: string, feedKey?: string): void {
    clearPlaid();
    const feed = feedKey && getCompanyCardFeed(feedKey);
    read(
        READ_COMMANDS.OPEN_PLAID_CARDS_BANK_LOGIN,
        {...getPlaidLinkTokenParameters(), country, ...(domain && {domain}), ...(feed && {feed})},
        buildTokenUpdates(),
    );
}

type CardImport = Omit<CommandParameters[typeof WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS], 'feed'>;

/** Lets the cards that a sign-in has found come in as a feed. A page waits for them. */
export function importPlaidAccounts(
    publicToken: string,
    feedKey: string,
    feedName: string,
    country: string,
    domainName: string,
    plaidAccounts: CardImport['plaidAccounts'],
    statementPeriodEnd?: CardImport['statementPeriodEnd'],
    statementPeriodEndDay?: CardImport['statementPeriodEndDay'],
    plaidAccessToken?: string,
): void {
    const feed = getCompanyCardFeed(feedKey);
    const card = {publicToken, feed, feedName, country, domainName, plaidAccounts, statementPeriodEnd, statementPeriodEndDay, plaidAccessToken};
    write(WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS, card, buildRequestUpdates(PLAID_DATA, 'isLoading'));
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
