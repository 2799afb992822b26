import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {Refusal} from '../../commands/Refusal';
import {needsSettlement} from '../cards/settlements';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {giveAccountTo} from './accountHeirs';
import {findShare, listShares} from './accountShares';
import {getOwnAccount, listWorkspacesPayingFrom, takeFromList} from './bankAccounts';
import {type BankSetUp, findSetUp, forgetSetUp, showNoSetUp} from './bankSetUps';
import {endUse, getEnding, listFundsPaidFrom, takeBack} from './sharedAccounts';
import {withdrawRequests} from './signerRequests';

/** Whether cards that still pay, or have paid, are settled from it. */
const paysForCards = ({store}: Records, bankAccountID: number): boolean =>
    listFundsPaidFrom(store, bankAccountID).some(({fundID, policyID}) => (!policyID || !!store.getPolicy(policyID)) && needsSettlement(store, Number(fundID)));

/** Whoever was asked to sign would sign for nothing. */
function withdrawAllRequests(records: Records, setUp: BankSetUp | undefined): void {
    const {corpay} = setUp?.achData ?? {};
    if (setUp) {
        withdrawRequests(records.as(CONST.ACCOUNT_ID.DOVETTA), setUp.achData, [corpay?.signerEmail, corpay?.secondSignerEmail]);
    }
}

/** Nobody else pays from it, nor does a workspace that its owner has left. */
function endSharing(records: Records, bankAccountID: number, now: string): void {
    for (const share of listShares(records.store, bankAccountID)) {
        takeBack(records, share, now);
    }
}

/** The account goes from its owner, and from everybody who was let in. */
function takeFromAll(records: Records, bankAccountID: number, ownerID: number, now: string): void {
    endSharing(records, bankAccountID, now);
    // Cards that come later need another one.
    for (const {fundID} of listFundsPaidFrom(records.store, bankAccountID)) {
        records.merge(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID), {paymentBankAccountID: null});
    }
    takeFromList(records, bankAccountID, ownerID);
}

/** Takes an account from a person's list. Their workspaces pay from it no longer, also where a bank was still looking at it. */
export function removeBankAccount(records: Records, bankAccountID: number, now: string): void {
    const {accountID, store} = records;
    getOwnAccount(records, bankAccountID);
    const share = findShare(store, bankAccountID, accountID);
    // Whoever was only let use it leaves it to its owner.
    if (share) {
        takeBack(records, share, now);
        return;
    }
    endSharing(records, bankAccountID, now);
    if (paysForCards(records, bankAccountID)) {
        throw Refusal.notAllowed(`Cards are paid from bank account ${bankAccountID}.`, CONST.REFUSAL_REASON.PAYS_FOR_CARDS);
    }
    const ending = getEnding(store, accountID, bankAccountID);
    takeFromAll(records, bankAccountID, accountID, now);
    for (const id of store.listPoliciesOf(accountID)) {
        if (store.getPolicy(id)?.invoice?.bankAccount?.transferBankAccountID === bankAccountID) {
            changeWorkspace(records, id, {invoice: {bankAccount: {transferBankAccountID: null}}}, now);
        }
    }
    for (const {id} of listWorkspacesPayingFrom(records, bankAccountID)) {
        const setUp = findSetUp(store, id);
        if (records.isAdminOf(id) || setUp?.ownerID === accountID) {
            withdrawAllRequests(records, setUp);
            forgetSetUp(store, id);
            showNoSetUp(records, id);
            changeWorkspace(records, id, {achAccount: null}, now);
        } else {
            endUse(records, bankAccountID, ending, id, now);
        }
    }
}

/** A set-up ends. Its account goes with it, unless another workspace pays from it, or cards are settled from it. Then it stays with the company. */
function dropSetUp(records: Records, policyID: string, shouldKeepOpenAccount: boolean, now: string): void {
    const {store} = records;
    const setUp = findSetUp(store, policyID);
    forgetSetUp(store, policyID);
    if (!setUp) {
        return;
    }
    withdrawAllRequests(records, setUp);
    const {bankAccountID, state} = setUp.achData;
    const {ownerAccountID} = store.getPolicy(policyID) ?? {};
    const isUsed = listWorkspacesPayingFrom(records, bankAccountID).some(({id}) => id !== policyID) || paysForCards(records, bankAccountID);
    if (!isUsed && !(shouldKeepOpenAccount && state === CONST.BANK_ACCOUNT.STATE.OPEN)) {
        takeFromAll(records, bankAccountID, setUp.ownerID, now);
    } else if (!setUp.isByOwner && ownerAccountID && ownerAccountID !== setUp.ownerID) {
        giveAccountTo(records, bankAccountID, setUp.ownerID, ownerAccountID, now);
    }
}

/** The workspace pays from nowhere, and the next set-up begins at the beginning. */
export function endSetUp(records: Records, policyID: string, now: string): void {
    dropSetUp(records, policyID, false, now);
    if (records.store.getPolicy(policyID)?.achAccount) {
        changeWorkspace(records, policyID, {achAccount: null}, now);
    }
    showNoSetUp(records, policyID);
}

/** The workspace pays from another account. What was begun for it must not take its place later. */
export const leaveSetUp = (records: Records, policyID: string, now: string): void => dropSetUp(records, policyID, true, now);
