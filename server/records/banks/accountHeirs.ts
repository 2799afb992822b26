import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Records} from '../Records';
import {forgetShare, listServed, listShares, saveShare} from './accountShares';
import {listWorkspacesPayingFrom, takeFromList} from './bankAccounts';
import {endUse, getEnding, listFundsPaidFrom, showSharees, takeBack, tellOfTakenAccount} from './sharedAccounts';

const {BANK_ACCOUNT_LIST} = KORUNDKEYS;

/** Whatever an account pays for, or is paid into, with the workspaces of somebody who has had it. */
function listUsers(records: Records, bankAccountID: number, formerID: number): Set<string> {
    const {store} = records;
    return new Set([
        ...listWorkspacesPayingFrom(records, bankAccountID).map(({id}) => id),
        ...listFundsPaidFrom(store, bankAccountID).flatMap(({policyID}) => policyID ?? []),
        ...store.listPoliciesOf(formerID),
    ]);
}

/**
 * The account of a company goes from the one who has set it up to the company's owner. It pays for nobody else's workspace from then on: the former
 * holder may have lent it to friends, and invited the new one among them.
 */
export function giveAccountTo(records: Records, bankAccountID: number, formerID: number, heirID: number, now: string): void {
    const {store} = records;
    const account = store.getOwn(formerID, BANK_ACCOUNT_LIST)?.[bankAccountID];
    const ending = getEnding(store, formerID, bankAccountID);
    for (const policyID of listUsers(records, bankAccountID, formerID)) {
        if (store.getPolicy(policyID)?.ownerAccountID !== heirID) {
            endUse(records, bankAccountID, ending, policyID, now);
        }
    }
    if (account) {
        records.mergeOwn(BANK_ACCOUNT_LIST, {[bankAccountID]: account}, heirID);
    }
    for (const share of listShares(store, bankAccountID)) {
        const policyIDs = listServed(store, bankAccountID, heirID, share.shareeID);
        if (share.shareeID === heirID) {
            forgetShare(store, share);
        } else if (policyIDs.length > 0) {
            saveShare(store, {...share, ownerID: heirID, policyIDs});
        } else {
            takeBack(records, share, now);
        }
    }
    if (account) {
        takeFromList(records, bankAccountID, formerID);
        showSharees(records, bankAccountID, heirID);
        tellOfTakenAccount(records, formerID, ending, now);
    }
}
