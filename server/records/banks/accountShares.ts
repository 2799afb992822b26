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
    /** What both managed when it was shared. One that comes later doesn't count: anybody can invite the owner into a workspace of their own. */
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

export const isAdmin = (store: RecordStore, policyID: string, accountID: number) => store.getPolicyRole(policyID, accountID) === CONST.POLICY.ROLE.ADMIN;

/** Whether the owner of the account has let it serve this workspace, and still manages it. */
const isOfOwner = (store: RecordStore, {ownerID, policyIDs}: Share, policyID: string) =>
    (policyIDs.includes(policyID) || store.getPolicy(policyID)?.ownerAccountID === ownerID) && isAdmin(store, policyID, ownerID);

export const isStillDue = (store: RecordStore, share: Share): boolean =>
    store.listPoliciesOf(share.shareeID).some((policyID) => isOfOwner(store, share, policyID) && isAdmin(store, policyID, share.shareeID));

/**
 * Whether somebody may use an account of their list for a workspace, or for themselves when none is named. Whoever was let in could otherwise pay
 * themselves: by a workspace of their own, or for what only they owe.
 */
export function mayServe(store: RecordStore, bankAccountID: number, accountID: number, policyID: string | undefined): boolean {
    const share = findShare(store, bankAccountID, accountID);
    return !share || (!!policyID && isOfOwner(store, share, policyID));
}
