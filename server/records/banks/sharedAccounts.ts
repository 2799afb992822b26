import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {BankAccountListItem} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {getWords} from '../../words';
import {escapeHTML} from '../builders';
import {findPolicyOfFeed} from '../cards/companyCards';
import {tellAsDovetta} from '../chats/assistant';
import {idAfter, type RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {forgetShare, isServed, listServed, listShares, mayServe, type Share, saveShare} from './accountShares';
import {takeFromList} from './bankAccounts';
import {showNoSetUp} from './bankSetUps';

// The owner of a company's account lets other admins pay from it, for as long as these manage the workspace. Who leaves it can end that.

const {BANK_ACCOUNT_LIST, COLLECTION} = KORUNDKEYS;
const {PRIVATE_LEDGERRA_CARD_SETTINGS} = COLLECTION;

/** Call it wherever somebody chooses one of their accounts for a workspace. */
export function requireOwnersWill({accountID, store}: Records, bankAccountID: number, policyID: string | undefined): void {
    if (!mayServe(store, bankAccountID, accountID, policyID)) {
        throw Refusal.notAllowed(`Bank account ${bankAccountID} was shared for other workspaces.`, CONST.REFUSAL_REASON.SHARED_ACCOUNT);
    }
}

/** Everybody who has the account sees with whom it is shared. */
export function showSharees(records: Records, bankAccountID: number, ownerID: number): void {
    const {store} = records;
    const shareeIDs = listShares(store, bankAccountID).map(({shareeID}) => shareeID);
    const sharees = shareeIDs.map((shareeID) => store.accounts.get(shareeID).login);
    for (const accountID of [ownerID, ...shareeIDs]) {
        if (store.getOwn(accountID, BANK_ACCOUNT_LIST)?.[bankAccountID]) {
            records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: {accountData: {sharees}}}, accountID);
        }
    }
}

/** @param receiverIDs admins of workspaces that it can serve */
export function shareAccount(records: Records, bankAccountID: number, account: BankAccountListItem, receiverIDs: readonly number[]): void {
    const {accountID: ownerID, store} = records;
    for (const shareeID of receiverIDs) {
        saveShare(store, {bankAccountID, ownerID, shareeID, policyIDs: listServed(store, bankAccountID, ownerID, shareeID)});
        records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: {...account, isDefault: false}}, shareeID);
    }
    showSharees(records, bankAccountID, ownerID);
}

/** The funds of cards that are settled from an account, with their workspaces. */
export function listFundsPaidFrom(store: RecordStore, bankAccountID: number): Array<{fundID: string; policyID: string | undefined}> {
    return store.listKeys(PRIVATE_LEDGERRA_CARD_SETTINGS).flatMap((key) => {
        const fundID = idAfter(key, PRIVATE_LEDGERRA_CARD_SETTINGS) ?? '';
        const isPaidFrom = store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID))?.paymentBankAccountID === bankAccountID;
        return isPaidFrom ? {fundID, policyID: findPolicyOfFeed(store, Number(fundID), CONST.LEDGERRA_CARD.BANK)} : [];
    });
}

export const getEnding = (store: RecordStore, accountID: number, bankAccountID: number): string =>
    store.getOwn(accountID, BANK_ACCOUNT_LIST)?.[bankAccountID]?.accountData?.accountNumber?.slice(-4) ?? '';

/** A workspace that uses the account has to choose another one, and its owner is told. @param ending of the account's number */
export function endUse(records: Records, bankAccountID: number, ending: string, policyID: string, now: string): void {
    const {store} = records;
    const policy = store.getPolicy(policyID);
    if (!policy) {
        return;
    }
    const isPaidInto = policy.invoice?.bankAccount?.transferBankAccountID === bankAccountID;
    const isPayer = policy.achAccount?.bankAccountID === bankAccountID;
    const funds = listFundsPaidFrom(store, bankAccountID).filter((fund) => fund.policyID === policyID);
    if (isPaidInto) {
        changeWorkspace(records, policyID, {invoice: {bankAccount: {transferBankAccountID: null}}}, now);
    }
    if (isPayer) {
        changeWorkspace(records, policyID, {achAccount: null}, now);
        showNoSetUp(records, policyID);
    }
    for (const {fundID} of funds) {
        records.merge(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID), {paymentBankAccountID: null});
    }
    if (isPaidInto || isPayer || funds.length > 0) {
        const {ownerAccountID = 0} = policy;
        const words = getWords(store, ownerAccountID);
        const sentence = words.payerGone(escapeHTML(policy.name), ending);
        const html = funds.length > 0 ? `${sentence} ${words.cardsWait}` : sentence;
        tellAsDovetta(records.as(CONST.ACCOUNT_ID.DOVETTA), ownerAccountID, html, now);
    }
}

export const tellOfTakenAccount = (records: Records, accountID: number, ending: string, now: string): void =>
    tellAsDovetta(records.as(CONST.ACCOUNT_ID.DOVETTA), accountID, getWords(records.store, accountID).accountGone(ending), now);

/** The account stays with its owner, and with the workspaces that they manage. */
export function takeBack(records: Records, share: Share, now: string): void {
    const {store} = records;
    const {bankAccountID, ownerID, policyIDs, shareeID} = share;
    const ending = getEnding(store, shareeID, bankAccountID);
    forgetShare(store, share);
    takeFromList(records, bankAccountID, shareeID);
    showSharees(records, bankAccountID, ownerID);
    for (const policyID of policyIDs.filter((id) => !isServed(store, bankAccountID, id))) {
        endUse(records, bankAccountID, ending, policyID, now);
    }
    if (shareeID !== records.accountID) {
        tellOfTakenAccount(records, shareeID, ending, now);
    }
}
