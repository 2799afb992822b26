import {Korund} from '@/korund';
import {divideEvenly} from '@/libs/model/IOURequestUtils';
import {isDistanceRequest} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {Maybe, Transaction} from '@/types';
import {draftKey} from '../drafts';

// Who pays how much of a bill, while it is a draft.

function listSharers({splitShares = {}}: Transaction): number[] {
    return Object.entries(splitShares).flatMap(([accountID, share]) => (share ? [Number(accountID)] : []));
}

/** Even shares for the user and these people. The user takes the remainder. */
export function setSplitShares(transaction: Maybe<Transaction>, amount: number, currency: string, accountIDs: readonly number[]): void {
    if (!transaction) {
        return;
    }
    const key = draftKey(transaction.transactionID);
    if (isDistanceRequest(transaction) && !amount) {
        Korund.merge(key, {splitShares: null});
        return;
    }
    const sharers = [...new Set([getCurrentUserAccountID(), ...accountIDs])];
    const amounts = divideEvenly(amount, sharers.length, currency);
    const former = Object.fromEntries(listSharers(transaction).map((accountID) => [accountID, null]));
    const shares = Object.fromEntries(sharers.map((accountID, index) => [accountID, {amount: amounts[index], isModified: false}]));
    Korund.merge(key, {splitShares: {...former, ...shares}});
}

/** Makes the shares even again, typed ones too. */
export function resetSplitShares(transaction: Maybe<Transaction>, amount?: number, currency?: string): void {
    if (transaction) {
        setSplitShares(transaction, amount ?? transaction.amount, currency ?? transaction.currency, listSharers(transaction));
    }
}
