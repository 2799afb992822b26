import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getCreatedDay, getCurrency, getStoredMerchant} from '@/libs/model/TransactionUtils/facts/fields';
import {isFromCreditCardImport} from '@/libs/model/TransactionUtils/facts/kinds';
import {listDuplicateIDs, withDuplicates} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Transaction} from '@/types';
import type {Records} from '../Records';
import {getStoredAmount} from './moneyReports';
import {refreshExpenseReport} from './refreshExpenseReport';

const {DUPLICATED_TRANSACTION} = CONST.VIOLATIONS;

const readName = (transaction: Transaction) =>
    getStoredMerchant(transaction)
        .toLowerCase()
        .replace(/[\s.,'&-]/g, '');

/** The same sum on the same day, at merchants of which one's name holds the other's. Parts of a split are meant to be alike, and a card books each payment once. */
function looksLikeSamePurchase(first: Transaction, second: Transaction): boolean {
    const pair = [first, second];
    return (
        getStoredAmount(first) !== 0 &&
        getStoredAmount(first) === getStoredAmount(second) &&
        getCurrency(first) === getCurrency(second) &&
        getCreatedDay(first) === getCreatedDay(second) &&
        (readName(first).includes(readName(second)) || readName(second).includes(readName(first))) &&
        !pair.some(({comment}) => comment?.originalTransactionID) &&
        !pair.every((one) => isFromCreditCardImport(one))
    );
}

/**
 * Marks an expense and those like it that the same person has claimed from the same workspace, each naming the others.
 * It is asked only when an expense arrives or its sum or day changes. What somebody has said of the earlier ones doesn't hold for a new one.
 */
export function linkDuplicates(records: Records, transactionID: string, now: string): void {
    const {store} = records;
    const findWorkspaceID = ({reportID = ''}: Transaction) => {
        const report = store.getReport(reportID);
        return report?.type === CONST.REPORT.TYPE.EXPENSE ? report.policyID : undefined;
    };
    const transaction = store.getTransaction(transactionID);
    const ownerID = store.getTransactionOwner(transactionID);
    const policyID = transaction && findWorkspaceID(transaction);
    if (!transaction || !ownerID || !policyID) {
        return;
    }
    const others = store
        .listTransactionsOfOwnerNaming(ownerID, getCreatedDay(transaction))
        .flatMap((otherID) => (otherID !== transactionID && store.getTransaction(otherID)) || [])
        .filter((other) => looksLikeSamePurchase(transaction, other) && findWorkspaceID(other) === policyID);
    if (others.length === 0) {
        return;
    }
    const mark = (marked: Transaction, duplicates: Transaction[]) => {
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, marked.transactionID);
        const violations = store.get(key) ?? [];
        const duplicateIDs = duplicates.map((duplicate) => duplicate.transactionID);
        const known = listDuplicateIDs(violations);
        if (duplicateIDs.some((duplicateID) => !known.includes(duplicateID))) {
            records.merge(key, withDuplicates(violations, duplicateIDs));
            if (marked.comment?.dismissedViolations?.[DUPLICATED_TRANSACTION]) {
                records.mergeExpense(marked.transactionID, {comment: {dismissedViolations: {[DUPLICATED_TRANSACTION]: null}}});
            }
        }
    };
    mark(transaction, others);
    for (const other of others) {
        mark(other, [transaction]);
    }
    for (const reportID of new Set([transaction, ...others].map((one) => one.reportID ?? ''))) {
        refreshExpenseReport(records, reportID, now);
    }
}
