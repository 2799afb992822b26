/*
 * Builds a new expense, marked as pending to be added unless the caller says otherwise.
 * buildOptimisticTransaction assembles it and leaves the comment, with its distance or rate data,
 * and the receipt to helpers. An existing expense passes on its card fields and e-receipt flag and
 * helps to pick the distance unit; its ID is reused just when the caller names it separately.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {isEmptyObject} from '@/common/isEmptyObject';
import {rand64} from '@/common/NumberUtils';
import {getUpdatedDistanceUnit} from '@/libs/model/DistanceRequestUtils/facts/rates';
import type {Maybe, Policy, Receipt, Transaction, TransactionComment, TransactionCustomUnit} from '@/types';
import {isManualDistanceRequest} from '../facts/kinds';

export type TransactionParams = Pick<Transaction, 'amount' | 'currency' | 'reportID'> &
    Partial<
        Pick<Transaction, 'billable' | 'category' | 'created' | 'filename' | 'merchant' | 'modifiedAmount' | 'participants' | 'pendingAction' | 'pendingFields'>
    > &
    Pick<Transaction, 'reimbursable' | 'tag' | 'taxAmount' | 'taxCode'> &
    Pick<
        TransactionComment,
        'attendees' | 'comment' | 'customUnit' | 'source' | 'splitExpenses' | 'splitExpensesTotal' | 'splitsEndDate' | 'splitsStartDate'
    > & {
        /** In the unit of the expense's rate. */
        distance?: number;
        /** A picked file has a `name`. */
        receipt?: Receipt & {name?: string};
    };

export type NewTransaction = {
    originalTransactionID?: string;
    existingTransactionID?: string;
    /** The draft, or the tracked expense that is being moved. */
    existingTransaction?: Maybe<Transaction>;
    policy?: Maybe<Policy>;
    transactionParams: TransactionParams;
    isDemoTransactionParam?: boolean;
};

function buildCustomUnit({existingTransaction, policy, transactionParams}: NewTransaction): TransactionCustomUnit | undefined {
    const {customUnit, distance, pendingFields} = transactionParams;
    // With pending sub-rates the given custom unit is passed on untouched. Otherwise a unit is
    // built for expenses with pending stops or a manual distance, and others get none.
    if (pendingFields?.subRates) {
        return customUnit;
    }
    if (!pendingFields?.waypoints && !isManualDistanceRequest(existingTransaction)) {
        return undefined;
    }
    return {distanceUnit: getUpdatedDistanceUnit({transaction: existingTransaction, policy}), quantity: distance};
}

function buildComment(input: NewTransaction): TransactionComment {
    const {originalTransactionID, isDemoTransactionParam} = input;
    const {comment = '', attendees = [], source, splitExpenses, splitsStartDate, splitsEndDate, splitExpensesTotal} = input.transactionParams;
    const customUnit = buildCustomUnit(input);
    // Optional entries are spread in when they hold something, so an empty split list or a total
    // of 0 leaves no key at all.
    return {
        comment,
        attendees,
        ...(isDemoTransactionParam && {isDemoTransaction: true}),
        ...(source && {source}),
        ...(originalTransactionID && {originalTransactionID}),
        ...(splitExpenses?.length && {splitExpenses}),
        ...(splitsStartDate && {splitsStartDate}),
        ...(splitsEndDate && {splitsEndDate}),
        ...(splitExpensesTotal && {splitExpensesTotal}),
        ...(customUnit && {customUnit}),
    };
}

function buildReceipt({receipt, filename = ''}: TransactionParams): Receipt | undefined {
    // A receipt without a source counts as none, even if a file name is given.
    if (!receipt?.source) {
        return undefined;
    }
    const {source, name, state = CONST.IOU.RECEIPT_STATE.SCAN_READY, isTestDriveReceipt} = receipt;
    // The picked file's own name wins over the `filename` parameter, which itself falls back to
    // empty text.
    return {source, filename: name ?? filename, state, isTestDriveReceipt};
}

/** The amount is stored as it is given: the caller gives it the sign of its report. */
export function buildOptimisticTransaction(input: NewTransaction): Transaction {
    const {existingTransaction: existing, transactionParams: given} = input;
    // Read once so that `created` and `inserted` are equal when no date is given.
    const now = getDBTime();
    // Null and undefined differ for `pendingAction`: undefined becomes an add, while null is kept
    // and means nothing is pending. An empty merchant becomes the partial placeholder, which the
    // preview card hides.
    return {
        ...(!isEmptyObject(given.pendingFields) && {pendingFields: given.pendingFields}),
        transactionID: input.existingTransactionID ?? rand64(),
        amount: given.amount,
        currency: given.currency,
        reportID: given.reportID,
        comment: buildComment(input),
        merchant: given.merchant || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        created: given.created || now,
        pendingAction: given.pendingAction === undefined ? CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD : given.pendingAction,
        receipt: buildReceipt(given),
        hasEReceipt: existing?.hasEReceipt,
        category: given.category ?? '',
        tag: given.tag ?? '',
        taxCode: given.taxCode ?? '',
        taxAmount: given.taxAmount ?? 0,
        modifiedAmount: given.modifiedAmount,
        billable: given.billable ?? false,
        reimbursable: given.reimbursable ?? true,
        inserted: now,
        participants: given.participants,
        cardID: existing?.cardID,
        cardName: existing?.cardName,
        cardNumber: existing?.cardNumber,
    };
}
