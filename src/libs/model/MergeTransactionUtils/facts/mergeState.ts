import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import {isDistanceRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Maybe, MergeTransaction, SearchResultsSnapshot, Transaction} from '@/types';

const {POLICY, REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** What the expense that stays can take from either, in the order in which it is asked. */
export const MERGE_FIELDS = ['amount', 'merchant', 'created', 'category', 'tag', 'description', 'attendees', 'reimbursable', 'billable', 'reportID'] as const;

export type MergeField = (typeof MERGE_FIELDS)[number];

/** The amount of a trip comes with its way, which its merchant names. */
export function getMergeFields(target: Maybe<Transaction>): readonly MergeField[] {
    return isDistanceRequest(target) ? MERGE_FIELDS.filter((field) => field !== 'amount') : MERGE_FIELDS;
}

/** "No" and zero are values. */
export function isEmptyMergeValue(value: unknown): boolean {
    return value === undefined || value === null || value === '' || (Array.isArray(value) && value.length === 0);
}

/** The expense as the confirmation shows it. Its amount is what was spent, not as a report stores it. */
export function buildMergedTransactionData(target: Maybe<Transaction>, state: Maybe<MergeTransaction>): Transaction | null {
    if (!target || !state) {
        return null;
    }
    const {amount, attendees, billable, category, created, currency, customUnit, description, merchant, receipt, reimbursable} = state;
    const {reportID, reportName, routes, tag, waypoints} = state;
    return {
        ...target,
        billable,
        category,
        receipt,
        reimbursable,
        reportID,
        reportName,
        routes,
        tag,
        amount: amount ?? 0,
        modifiedAmount: amount,
        modifiedCurrency: currency,
        merchant: merchant ?? '',
        modifiedMerchant: merchant,
        created: created ?? '',
        modifiedCreated: created,
        // An earlier edit would hide the choice.
        modifiedAttendees: undefined,
        comment: {...target.comment, comment: description, customUnit, waypoints: waypoints ?? undefined, attendees},
    };
}

/** A candidate that the server has found need not be in the store. */
export function getTransactionFromMergeTransaction(state: Maybe<MergeTransaction>, transactionID: string | undefined): Transaction | undefined {
    return state?.eligibleTransactions?.find((candidate) => candidate.transactionID === transactionID);
}

export function getTransactionsAndReportsFromSearch({data}: SearchResultsSnapshot, transactionIDs: readonly string[]) {
    // The results hold records of the same types as the store, under the same keys.
    const find = <Value>(key: KorundKey<Value>) => (data?.[key] as Value | undefined) ?? [];
    const transactions = transactionIDs.slice(0, 2).flatMap((id) => find(memberKey<Transaction & {policyID?: string}>(TRANSACTION, id)));
    return {
        transactions,
        reports: transactions.flatMap(({reportID = ''}) => find(memberKey(REPORT, reportID))),
        policies: transactions.flatMap(({policyID = ''}) => find(memberKey(POLICY, policyID))),
    };
}
