import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundKey} from '@/korund/types';
import type {RecordStore} from '../RecordStore';

// Who may use the account of somebody else, and for what.

const {BANK_ACCOUNT_LIST} = KORUNDKEYS;
const KEY_START = 'shareOfBankAccount_';

export type Share = {
    bankAccountID: number;
    ownerID: number;
    shareeID: number;
    /** What it served when it was shared. One that comes later doesn't count. */
    policyIDs: string[];
};

/** No device has a record under this key. */
const keyOf = (bankAccountID: number, shareeID: number) => `${KEY_START}${bankAccountID}_${shareeID}` as KorundKey<Share>;

export const findShare = (store: RecordStore, bankAccountID: number, shareeID: number): Share | undefined => store.get(keyOf(bankAccountID, shareeID));

export const listShares = (store: RecordStore, bankAccountID: number): Share[] =>
    store.listKeys(`${KEY_START}${bankAccountID}_`).flatMap((key) => store.get(key as KorundKey<Share>) ?? []);

/** Shares that somebody has given or was given. */
export const listSharesWith = (store: RecordStore, accountID: number): Share[] =>
    Object.keys(store.getOwn(accountID, BANK_ACCOUNT_LIST) ?? {})
        .flatMap((bankAccountID) => listShares(store, Number(bankAccountID)))
        .filter(({ownerID, shareeID}) => ownerID === accountID || shareeID === accountID);

export const saveShare = (store: RecordStore, share: Share): void => store.set(keyOf(share.bankAccountID, share.shareeID), share);

export const forgetShare = (store: RecordStore, {bankAccountID, shareeID}: Share): void => store.set(keyOf(bankAccountID, shareeID), undefined);

const isAdmin = (store: RecordStore, policyID: string, accountID: number) => store.getPolicyRole(policyID, accountID) === CONST.POLICY.ROLE.ADMIN;

/**
 * For which workspaces somebody can let another admin pay from an account: their own, and those that pay from it already. Anybody can make them an admin
 * of a workspace, without asking.
 */
export const listServed = (store: RecordStore, bankAccountID: number, ownerID: number, adminID: number): string[] =>
    store.listPoliciesOf(ownerID).filter((policyID) => {
        const {achAccount, ownerAccountID} = store.getPolicy(policyID) ?? {};
        const isMeant = ownerAccountID === ownerID || achAccount?.bankAccountID === bankAccountID;
        return isMeant && isAdmin(store, policyID, ownerID) && isAdmin(store, policyID, adminID);
    });

/** Never its owner, who would have none after that. */
export const listPossibleSharees = (store: RecordStore, bankAccountID: number, ownerID: number): number[] =>
    [...new Set(store.listPoliciesOf(ownerID).flatMap((policyID) => store.listPolicyAdmins(policyID)))].filter(
        (adminID) => adminID !== ownerID && listServed(store, bankAccountID, ownerID, adminID).length > 0,
    );

export const isStillDue = (store: RecordStore, {policyIDs, shareeID}: Share): boolean => policyIDs.some((policyID) => isAdmin(store, policyID, shareeID));

/**
 * Whether somebody may use an account of their list for a workspace, or for themselves when none is named. Whoever was let in could otherwise pay
 * themselves: by a workspace of their own, or for what only they owe.
 */
export function mayServe(store: RecordStore, bankAccountID: number, accountID: number, policyID: string | undefined): boolean {
    const share = findShare(store, bankAccountID, accountID);
    return !share || (!!policyID && share.policyIDs.includes(policyID));
}

/** Whether a workspace may go on using an account: one of its admins has it, or was let use it there. Its owner may have left. */
export const isServed = (store: RecordStore, bankAccountID: number, policyID: string): boolean =>
    store
        .listPolicyAdmins(policyID)
        .some((adminID) => !!store.getOwn(adminID, BANK_ACCOUNT_LIST)?.[bankAccountID] && mayServe(store, bankAccountID, adminID, policyID));
