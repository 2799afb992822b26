import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {Refusal} from '../../commands/Refusal';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {getOwnAccount, listWorkspacesPayingFrom} from './bankAccounts';
import {findSetUp, forgetSetUp} from './bankSetUps';

const {BANK_ACCOUNT_LIST, COLLECTION, REIMBURSEMENT_ACCOUNT, USER_WALLET} = KORUNDKEYS;

/** Whether the cards of some workspace are settled from it. */
function paysForCards({store}: Records, bankAccountID: number): boolean {
    return store.listKeys(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS).some((key) => {
        const fundID = key.slice(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS.length);
        const {paymentBankAccountID, preferredPolicy} = store.get(memberKey(COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID)) ?? {};
        return paymentBankAccountID === bankAccountID && (!preferredPolicy || !!store.getPolicy(preferredPolicy));
    });
}

function takeFromList(records: Records, bankAccountID: number, accountID: number): void {
    records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: null}, accountID);
    if (records.store.getOwn(accountID, USER_WALLET)?.walletLinkedAccountID === bankAccountID) {
        records.mergeOwn(USER_WALLET, {walletLinkedAccountID: null, walletLinkedAccountType: null}, accountID);
    }
}

/** Whoever is at the set-up sees that it is over. */
function showNoSetUp(records: Records, policyID: string): void {
    const {accountID, store} = records;
    for (const adminID of new Set([accountID, ...store.listPolicyAdmins(policyID)])) {
        if (store.getOwn(adminID, REIMBURSEMENT_ACCOUNT)?.achData?.policyID === policyID) {
            records.setOwn(REIMBURSEMENT_ACCOUNT, {achData: {policyID}}, adminID);
        }
    }
}

/** Takes an account from a person's list. Their workspaces pay from it no longer, also where a bank was still looking at it. */
export function removeBankAccount(records: Records, bankAccountID: number, now: string): void {
    const {accountID, store} = records;
    const {accountData} = getOwnAccount(records, bankAccountID);
    // Whoever was only let use it leaves it to its owner.
    if (accountData?.sharees?.includes(store.accounts.get(accountID).login)) {
        takeFromList(records, bankAccountID, accountID);
        return;
    }
    if (paysForCards(records, bankAccountID)) {
        throw Refusal.notAllowed(`Cards are paid from bank account ${bankAccountID}.`, CONST.REFUSAL_REASON.PAYS_FOR_CARDS);
    }
    takeFromList(records, bankAccountID, accountID);
    for (const id of store.listPoliciesOf(accountID)) {
        if (store.getPolicy(id)?.invoice?.bankAccount?.transferBankAccountID === bankAccountID) {
            changeWorkspace(records, id, {invoice: {bankAccount: {transferBankAccountID: null}}}, now);
        }
    }
    for (const {id} of listWorkspacesPayingFrom(records, bankAccountID)) {
        const setUp = findSetUp(store, id);
        if (records.isAdminOf(id) || setUp?.ownerID === accountID) {
            forgetSetUp(store, id);
            showNoSetUp(records, id);
            changeWorkspace(records, id, {achAccount: null}, now);
        }
    }
}

/** A set-up ends. Its account goes with it, unless another workspace pays from it, or cards are settled from it. */
function dropSetUp(records: Records, policyID: string, shouldKeepOpenAccount: boolean): void {
    const {store} = records;
    const setUp = findSetUp(store, policyID);
    forgetSetUp(store, policyID);
    if (!setUp) {
        return;
    }
    const {bankAccountID, state} = setUp.achData;
    const isUsed = listWorkspacesPayingFrom(records, bankAccountID).some(({id}) => id !== policyID) || paysForCards(records, bankAccountID);
    if (!isUsed && !(shouldKeepOpenAccount && state === CONST.BANK_ACCOUNT.STATE.OPEN)) {
        takeFromList(records, bankAccountID, setUp.ownerID);
    }
}

/** The workspace pays from nowhere, and the next set-up begins at the beginning. */
export function endSetUp(records: Records, policyID: string, now: string): void {
    dropSetUp(records, policyID, false);
    if (records.store.getPolicy(policyID)?.achAccount) {
        changeWorkspace(records, policyID, {achAccount: null}, now);
    }
    showNoSetUp(records, policyID);
}

/** The workspace pays from another account. What was begun for it must not take its place later. */
export const leaveSetUp = (records: Records, policyID: string): void => dropSetUp(records, policyID, true);
