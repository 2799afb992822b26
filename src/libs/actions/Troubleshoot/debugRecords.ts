import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, memberKey, mergeUpdate} from '@/korund';
import {getStoredViolations} from '@/libs/records/transactions';
import type {ReportAction, TransactionViolation} from '@/types';

const {REPORT_ACTIONS, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/** Puts a record in the place of the stored one, on this device only. */
export function setDebugData<Value>(key: KorundKey<Value>, value: Value | null): Promise<void> {
    return Korund.multiSet({[key]: value});
}

/** The other actions of the report stay as they are. Null takes the action away. */
export function saveDebugAction(reportID: string, reportActionID: string, action: ReportAction | null): Promise<void> {
    const key = memberKey(REPORT_ACTIONS, reportID);
    // Taken away first: what the action has lost would outlive a merge. The record can't be set, as most of a closed chat lies on disk only.
    return Korund.update([mergeUpdate(key, {[reportActionID]: null}), ...(action ? [mergeUpdate(key, {[reportActionID]: action})] : [])]);
}

/** Without an old one the violation is new, without a new one it is taken away. The others stay, also those that the user isn't shown. */
export async function saveDebugViolation(
    transactionID: string,
    old: TransactionViolation | undefined,
    changed: TransactionViolation | undefined,
): Promise<void> {
    const stored = getStoredViolations(transactionID) ?? [];
    const added = changed ? [changed] : [];
    const violations = old ? stored.flatMap((violation) => (violation === old ? added : [violation])) : [...stored, ...added];
    await setDebugData(memberKey(TRANSACTION_VIOLATIONS, transactionID), violations);
}
