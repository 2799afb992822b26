import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {isAmountUnknown, isPending, isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import {hasPendingRTERViolation} from '@/libs/model/TransactionUtils/facts/violationLists';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Report, Transaction, TransactionViolations} from '@/types';
import type {Records} from '../../Records';

// What keeps a report from going on by itself.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS} = CONST.REPORT;
const {AUTO_REPORTED_REJECTED_EXPENSE, DUPLICATED_TRANSACTION} = CONST.VIOLATIONS;

const readViolations = ({store}: Records, {transactionID}: Transaction): TransactionViolations =>
    store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? [];

/** The bank hasn't booked it yet, or hasn't even told of the charge that belongs to the receipt. */
export const waitsForCharge = (records: Records, expense: Transaction) => isPending(expense) || hasPendingRTERViolation(readViolations(records, expense));

/** Nobody knows yet what it will come to, and whether it is the company that has paid. */
export const isUnsettled = (records: Records, expense: Transaction) =>
    isReceiptBeingScanned(expense) || isAmountUnknown(expense) || waitsForCharge(records, expense);

export function hasProblems(records: Records, expenses: readonly Transaction[]): boolean {
    return expenses.some((expense) => readViolations(records, expense).some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION));
}

export const wasRejected = (records: Records, expense: Transaction) =>
    readViolations(records, expense).some(({name}) => name === AUTO_REPORTED_REJECTED_EXPENSE);

export function lacksFields({store}: Records, {reportID}: Report): boolean {
    return Object.values(store.get(memberKey(COLLECTION.REPORT_VIOLATIONS, reportID)) ?? {}).some((fields) => Object.keys(fields ?? {}).length > 0);
}

const isOtherThan =
    ({store}: Records, ownerAccountID: number | undefined) =>
    (login: string) =>
        ![undefined, ownerAccountID].includes(store.accounts.findByLogin(login)?.accountID);

/** A card's charge may be for the same purchase, which the company would pay twice. It may have come after the approval. */
export function isPaidByCardToo(records: Records, {ownerAccountID}: Report, expense: Transaction): boolean {
    const dismissers = Object.keys(expense.comment?.dismissedViolations?.[DUPLICATED_TRANSACTION] ?? {});
    const isCharge = (transactionID: string) => isManagedCardTransaction(records.store.getTransaction(transactionID));
    return (
        !isManagedCardTransaction(expense) &&
        !dismissers.some(isOtherThan(records, ownerAccountID)) &&
        listDuplicateIDs(readViolations(records, expense)).some(isCharge)
    );
}

/**
 * One of the expenses looks as if it was claimed twice, its receipt belonged to a card, or somebody has rejected it or put it on hold. Its owner can say
 * that the matter is settled, or take the expense to another report, but whether that will do is for a person to judge.
 */
export function isQuestioned(records: Records, {ownerAccountID}: Report, expenses: readonly Transaction[]): boolean {
    const {HOLD, REJECTEDTRANSACTION_THREAD, UNHOLD} = ACTIONS.TYPE;
    const {store} = records;
    const isOther = isOtherThan(records, ownerAccountID);
    return expenses.some((expense) => {
        const {comment, transactionID} = expense;
        const {[DUPLICATED_TRANSACTION]: keptBy = {}, ...dismissed} = comment?.dismissedViolations ?? {};
        const marks = [...Object.values(dismissed), ...(listDuplicateIDs(readViolations(records, expense)).length > 0 ? [keptBy] : [])];
        if (marks.some((dismissers) => !Object.keys(dismissers ?? {}).some(isOther))) {
            return true;
        }
        const threadID = store.findActionOfExpense(transactionID)?.action.childReportID ?? '';
        const ofOthers = store.actions
            .listNamed(threadID, HOLD, REJECTEDTRANSACTION_THREAD, UNHOLD)
            .filter(({actorAccountID}) => actorAccountID !== ownerAccountID);
        const last = ofOthers.toSorted((one, other) => one.created.localeCompare(other.created)).at(-1);
        return !!last && last.actionName !== UNHOLD;
    });
}
