import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate} from '@/libs/actions/Report/actionUpdates';
import {getSamePartOfTripTax, getTripTax} from '@/libs/model/DistanceRequestUtils';
import {buildOptimisticModifiedExpenseReportAction} from '@/libs/model/ReportUtils';
import {
    describeTaxRate,
    getClearedPendingFields,
    getCurrency,
    getIncludedTax,
    getStoredAmount,
    getTaxValue,
    getUpdatedTransaction,
    isDistanceRequest,
    negate,
} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {Maybe, Policy, Transaction, TransactionChanges} from '@/types';
import {rememberChoices} from '../newExpense/habits';
import type {PolicyParams} from '../newExpense/types';
import {mergeSnapshotUpdate} from '../searchUpdate';
import {Ledger} from './Ledger';
import {findPlace, isDebt} from './place';

const {SNAPSHOT, TRANSACTION} = KORUNDKEYS.COLLECTION;

export type EditOptions = PolicyParams & {
    transactionID: string;
    transactionThreadReportID?: string;
    /** Amounts as they are shown: what was spent, below zero for a refund. */
    transactionChanges: TransactionChanges;
    /** Of the search whose results show the expense. */
    hash?: number;
    shouldBuildOptimisticModifiedExpenseReportAction?: boolean;
};

/** The IDs that every edit is sent with, and the tax where the edit has changed it. */
export type EditParams = Pick<Transaction, 'taxAmount' | 'taxCode' | 'taxValue'> & {transactionID: string; reportID?: string; reportActionID?: string};

/** Another rate may have no tax. When the workspace only no longer says how much of the trip is taxed, that stays the same part. */
function withTripTax(before: Transaction, edited: Transaction, {customUnitRateID, taxCode}: TransactionChanges, policy: Maybe<Policy>): Transaction {
    const tax = getTripTax(policy, edited, customUnitRateID ? taxCode : edited.taxCode);
    if (tax) {
        return {...edited, ...describeTaxRate(policy, tax.taxCode), taxCode: tax.taxCode, taxAmount: isDebt(edited) ? tax.taxAmount : negate(tax.taxAmount)};
    }
    const lost = customUnitRateID ? {taxCode: '', taxAmount: 0} : {taxAmount: getSamePartOfTripTax(before, getStoredAmount(edited))};
    return edited.taxCode ? {...edited, ...lost} : edited;
}

/** Tax follows the amount and the rate, unless the edit says what it is. */
function withFollowingTax(before: Transaction, edited: Transaction, changes: TransactionChanges, policy: Maybe<Policy>): Transaction {
    if (changes.taxAmount !== undefined) {
        return edited;
    }
    const isTouched = changes.amount !== undefined || !!changes.currency || !!changes.taxCode;
    if (changes.customUnitRateID || changes.waypoints || changes.distance !== undefined || (isTouched && isDistanceRequest(edited))) {
        return withTripTax(before, edited, changes, policy);
    }
    const percentage = getTaxValue(policy, edited, edited.taxCode);
    if (!percentage || !isTouched) {
        return edited;
    }
    return {...edited, ...describeTaxRate(policy, edited.taxCode), taxAmount: getIncludedTax(percentage, getStoredAmount(edited), getCurrency(edited))};
}

/** The open search shows the change too. Its results are replaced by the next search, whatever the server says. */
function changeSearchRow(ledger: Ledger, hash: number | undefined, {pendingFields, errorFields, ...edited}: Transaction): void {
    const key = memberKey(TRANSACTION, edited.transactionID);
    if (hash && Korund.get(memberKey(SNAPSHOT, String(hash)))?.data?.[key]) {
        ledger.change(mergeSnapshotUpdate(hash, {[key]: edited}));
    }
}

/** Enters an edit into the ledger of a command that may do more. */
export function editExpense(ledger: Ledger, options: EditOptions): EditParams {
    const {transactionID, hash, shouldBuildOptimisticModifiedExpenseReportAction: shouldTell = true} = options;
    const before = ledger.getExpense(transactionID);
    if (!before) {
        return {transactionID};
    }
    const changes: TransactionChanges = Object.fromEntries(Object.entries(options.transactionChanges).filter(([, value]) => value !== undefined));
    const report = getReport(before.reportID);
    const policy = ledger.getPolicy(report) ?? options.policy;
    const isNegated = !isDebt(before);
    const updated = getUpdatedTransaction({transaction: before, transactionChanges: changes, isFromExpenseReport: isNegated, policy});
    const earlierErrors = Object.entries(before.errorFields ?? {}).filter(([field]) => !(field in changes));
    const edited = {...withFollowingTax(before, updated, changes, policy), errorFields: before.errorFields && Object.fromEntries(earlierErrors)};
    const key = memberKey(TRANSACTION, transactionID);
    const errors = ledger.buildErrors('iou.error.genericEditFailureMessage');

    ledger.putExpense(edited);
    const [firstField] = Object.keys(changes);
    ledger.onSuccess(
        mergeUpdate(key, {
            pendingFields: getClearedPendingFields(changes),
            // An earlier edit may have been refused while this one was waiting.
            ...(firstField && {errorFields: {[firstField]: null}}),
            // The server keeps the new stops in place of the old ones.
            ...(changes.waypoints && {modifiedWaypoints: null}),
        }),
    );
    if (shouldTell && firstField) {
        ledger.onFailure(mergeUpdate(key, {errorFields: {[firstField]: errors}}));
    }
    changeSearchRow(ledger, hash, edited);
    if (report && (changes.category || changes.tag || changes.currency)) {
        const expense = {amount: edited.amount, created: edited.created, currency: getCurrency(edited)};
        const destination = {chat: report, isNewChat: false, policy: policy ?? undefined};
        const chosen = {...expense, transactionID, merchant: '', category: changes.category, tag: changes.tag};
        ledger.change(...rememberChoices({destination, expense, policyParams: options}, chosen));
    }

    const threadID = shouldTell ? options.transactionThreadReportID || findPlace(before).action?.childReportID : undefined;
    const action = threadID ? buildOptimisticModifiedExpenseReportAction(getReport(threadID), before, changes, isNegated, policy, edited) : undefined;
    if (threadID && action) {
        ledger.addAction(threadID, action);
        // It stays to tell what was not saved.
        ledger.onFailure(mergeActionUpdate(threadID, action.reportActionID, {...action, errors}));
    }
    const {taxAmount = 0, taxCode, taxValue} = edited;
    const isTaxChanged = edited.taxAmount !== before.taxAmount || taxCode !== before.taxCode;
    return {
        transactionID,
        reportID: report?.reportID,
        reportActionID: action?.reportActionID,
        ...(isTaxChanged && {taxAmount: isNegated ? negate(taxAmount) : taxAmount, taxCode, taxValue}),
    };
}

/**
 * Everything that an edit of one expense brings with it: its fields, tax and violations, the entry in its thread, and its report's totals and
 * next step. It serves tracked expenses too. Nothing is written. Call it right before the write.
 */
export function getUpdateMoneyRequestParams(options: EditOptions): {params: EditParams; korundData: UpdateLists} {
    const ledger = new Ledger(options);
    const params = editExpense(ledger, options);
    return {params, korundData: ledger.finish()};
}
