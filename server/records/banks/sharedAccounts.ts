import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import type {BankAccountListItem} from '@/types';
import {getWords} from '../../words';
import {escapeHTML} from '../builders';
import {findPolicyOfFeed} from '../cards/companyCards';
import {tellAsDovetta} from '../chats/assistant';
import {idAfter, type RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {takeFromList} from './bankAccounts';
import {showNoSetUp} from './bankSetUps';

// The owner of a company's account lets other admins pay from it, for as long as they manage a workspace together.

const {BANK_ACCOUNT_LIST, COLLECTION} = KORUNDKEYS;
const {PRIVATE_LEDGERRA_CARD_SETTINGS} = COLLECTION;
const KEY_START = 'shareOfBankAccount_';

export type Share = {
    bankAccountID: number;
    ownerID: number;
    shareeID: number;
    /** What both managed when it was shared. One that comes later doesn't count: anybody can invite the owner into a workspace of their own. */
    policyIDs: string[];
    /** Where the one who was let in has chosen the account, to pay from or to be paid into. */
    chosenFor: string[];
};

/** No device has a record under this key. */
const keyOf = (bankAccountID: number, shareeID: number) => `${KEY_START}${bankAccountID}_${shareeID}` as KorundKey<Share>;

export const findShare = (store: RecordStore, bankAccountID: number, shareeID: number): Share | undefined => store.get(keyOf(bankAccountID, shareeID));

export const listShares = (store: RecordStore, bankAccountID: number): Share[] =>
    store.listKeys(`${KEY_START}${bankAccountID}_`).flatMap((key) => store.get(key as KorundKey<Share>) ?? []);

/** Those that somebody has given or was given. */
export const listSharesWith = (store: RecordStore, accountID: number): Share[] =>
    Object.keys(store.getOwn(accountID, BANK_ACCOUNT_LIST) ?? {})
        .flatMap((bankAccountID) => listShares(store, Number(bankAccountID)))
        .filter(({ownerID, shareeID}) => ownerID === accountID || shareeID === accountID);

export const saveShare = (store: RecordStore, share: Share): void => store.set(keyOf(share.bankAccountID, share.shareeID), share);

export const forgetShare = (store: RecordStore, {bankAccountID, shareeID}: Share): void => store.set(keyOf(bankAccountID, shareeID), undefined);

const isAdmin = (store: RecordStore, policyID: string, accountID: number) => store.getPolicyRole(policyID, accountID) === CONST.POLICY.ROLE.ADMIN;

/** Whether the account serves this workspace with the will of its owner, and not only of the one who was let in. */
const isOfOwner = (store: RecordStore, {ownerID, policyIDs}: Share, policyID: string) =>
    policyIDs.includes(policyID) || store.getPolicy(policyID)?.ownerAccountID === ownerID;

export const isStillDue = (store: RecordStore, share: Share): boolean =>
    store
        .listPoliciesOf(share.shareeID)
        .some((policyID) => isOfOwner(store, share, policyID) && isAdmin(store, policyID, share.shareeID) && isAdmin(store, policyID, share.ownerID));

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

/** @param receiverIDs admins of workspaces that the owner manages too */
export function shareAccount(records: Records, bankAccountID: number, account: BankAccountListItem, receiverIDs: readonly number[]): void {
    const {accountID: ownerID, store} = records;
    for (const shareeID of receiverIDs) {
        const policyIDs = store.listPoliciesOf(ownerID).filter((policyID) => isAdmin(store, policyID, ownerID) && isAdmin(store, policyID, shareeID));
        const {chosenFor = []} = findShare(store, bankAccountID, shareeID) ?? {};
        saveShare(store, {bankAccountID, ownerID, shareeID, policyIDs, chosenFor});
        records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: {...account, isDefault: false}}, shareeID);
    }
    showSharees(records, bankAccountID, ownerID);
}

/** Call it wherever somebody chooses one of their accounts for a workspace. What they were only let use may be taken back. */
export function noteChoice({accountID, store}: Records, bankAccountID: number, policyID: string | undefined): void {
    const share = findShare(store, bankAccountID, accountID);
    if (share && policyID && !share.chosenFor.includes(policyID)) {
        saveShare(store, {...share, chosenFor: [...share.chosenFor, policyID]});
    }
}

/** The funds of cards that are settled from an account, with their workspaces. */
export function listFundsPaidFrom(store: RecordStore, bankAccountID: number): Array<{fundID: string; policyID: string | undefined}> {
    return store.listKeys(PRIVATE_LEDGERRA_CARD_SETTINGS).flatMap((key) => {
        const fundID = idAfter(key, PRIVATE_LEDGERRA_CARD_SETTINGS) ?? '';
        const isPaidFrom = store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID))?.paymentBankAccountID === bankAccountID;
        return isPaidFrom ? {fundID, policyID: findPolicyOfFeed(store, Number(fundID), CONST.LEDGERRA_CARD.BANK)} : [];
    });
}

/** Whether cards are settled from it only because the one who was let in has chosen it. */
export const paysForCardsOfSharee = (store: RecordStore, share: Share): boolean =>
    listFundsPaidFrom(store, share.bankAccountID).some(({policyID = ''}) => share.chosenFor.includes(policyID) && !isOfOwner(store, share, policyID));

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

/** The account stays with its owner, and with the workspaces that both have managed. */
export function takeBack(records: Records, share: Share, now: string): void {
    const {store} = records;
    const {bankAccountID, chosenFor, ownerID, shareeID} = share;
    const ending = getEnding(store, shareeID, bankAccountID);
    forgetShare(store, share);
    takeFromList(records, bankAccountID, shareeID);
    showSharees(records, bankAccountID, ownerID);
    if (shareeID !== records.accountID) {
        tellOfTakenAccount(records, shareeID, ending, now);
    }
    for (const policyID of chosenFor.filter((id) => !isOfOwner(store, share, id))) {
        endUse(records, bankAccountID, ending, policyID, now);
    }
}
