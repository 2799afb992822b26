import {isEqual} from '@/korund';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getTransactionDetails, type TransactionDetails} from '@/libs/model/ReportUtils/relations/transactionDetails';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {canGoToWorkspace, isDistanceRequest, isExpenseSplit, isFromCreditCardImport, isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {isExpenseUnreported, isMerchantMissing} from '@/libs/model/TransactionUtils/facts/states';
import {getWaypoints} from '@/libs/model/TransactionUtils/facts/waypoints';
import type {Attendee, Maybe, MergeTransaction, Report, Transaction} from '@/types';
import {getMergeFields, isEmptyMergeValue, type MergeField} from '../facts/mergeState';
import {getReportIDForExpense} from '../relations/eligibility';

export type MergeValue = MergeTransaction[MergeField];

/** Null clears what an earlier choice has stored. */
export type MergeValues = {[Field in keyof MergeTransaction]?: MergeTransaction[Field] | null};

type Compare = (first: string, second: string) => number;

export function getMergeFieldValue(details: Maybe<TransactionDetails>, transaction: Maybe<Transaction>, field: MergeField): MergeValue {
    if (!details || !transaction || (field === 'merchant' && isMerchantMissing(transaction))) {
        return '';
    }
    return field === 'description' ? details.comment : field === 'reportID' ? transaction.reportID : details[field];
}

export function readMergeField(transaction: Maybe<Transaction>, field: MergeField): MergeValue {
    return getMergeFieldValue(getTransactionDetails(transaction), transaction, field);
}

/** What to store when a field is taken from this expense: its value, and what belongs to that. */
export function getMergeFieldUpdatedValues(transaction: Transaction, field: MergeField, value: MergeValue, reports?: readonly Report[]): MergeValues {
    const chosen = {[field]: value};
    const currency = getCurrency(transaction);
    if (field === 'amount') {
        return {...chosen, currency};
    }
    if (field === 'reportID') {
        return {...chosen, reportName: transaction.reportName || getReportName(getReportOrDraftReport(getReportIDForExpense(transaction), reports)) || null};
    }
    if (field !== 'merchant' || !isDistanceRequest(transaction)) {
        return chosen;
    }
    const {comment, iouRequestType, receipt = null, routes = null} = transaction;
    const way = {customUnit: comment?.customUnit, iouRequestType, receipt, routes, waypoints: getWaypoints(transaction) ?? null};
    return {...chosen, ...way, amount: getTransactionDetails(transaction)?.amount, currency};
}

/** Guests without an address are told apart by their names. */
function listPeople(attendees: MergeValue, compare: Compare): string[] {
    const people: Attendee[] = Array.isArray(attendees) ? attendees : [];
    return people.map(({login, email, displayName}) => login || email || displayName || '').sort(compare);
}

/** What a company has paid goes to no report of another workspace. */
function canFollow(target: Transaction, source: Transaction): boolean {
    return isExpenseUnreported(source) || canGoToWorkspace(target, getReportOrDraftReport(source.reportID)?.policyID);
}

/** The expense whose value is taken without asking. Nothing when the user has to choose. */
function decideField(field: MergeField, target: Transaction, source: Transaction, compare: Compare): Transaction | undefined {
    const [own, other] = [readMergeField(target, field), readMergeField(source, field)];
    const isFromCard = isFromCreditCardImport(target);
    const bringsAmount = field === 'amount' || (field === 'merchant' && isDistanceRequest(target));
    if ((bringsAmount && isExpenseSplit(target)) || ((field === 'amount' || field === 'reimbursable') && isFromCard)) {
        return target;
    }
    if ((field === 'created' && isManagedCardTransaction(target)) || (field === 'reportID' && !canFollow(target, source))) {
        return target;
    }
    if (field === 'amount') {
        return other === 0 || (own === other && getCurrency(target) === getCurrency(source)) ? target : own === 0 ? source : undefined;
    }
    const areSame = field === 'attendees' ? isEqual(listPeople(own, compare), listPeople(other, compare)) : own === other;
    if (areSame || field === 'reportID') {
        return areSame ? target : undefined;
    }
    return isEmptyMergeValue(other) ? target : isEmptyMergeValue(own) ? source : undefined;
}

/**
 * A merge as it comes to now. The expenses may have changed since its pages were filled in: what was chosen is which expense gives a field,
 * and everything else follows them. The open fields are those in which they have begun to differ since.
 */
export function refreshMerge(state: MergeTransaction, target: Transaction, source: Transaction, compare: Compare, reports?: readonly Report[]) {
    const {conflictFields, mergeableData} = getMergeableDataAndConflictFields(target, source, compare, reports);
    const openFields: MergeField[] = [];
    // It gets another address when it has been uploaded.
    const isSourceReceipt = !!source.receipt && (!target.receipt || state.selectedTransactionByField?.receipt === source.transactionID);
    const values: MergeValues = {...state, receipt: isSourceReceipt ? source.receipt : target.receipt, ...mergeableData};
    for (const field of conflictFields) {
        const giver = [target, source].find(({transactionID}) => transactionID === state.selectedTransactionByField?.[field]);
        if (giver) {
            Object.assign(values, getMergeFieldUpdatedValues(giver, field, readMergeField(giver, field), reports));
        } else {
            openFields.push(field);
        }
    }
    // Null only clears what is stored, and here nothing is.
    return {state: values as MergeTransaction, openFields};
}

export function getMergeableDataAndConflictFields(target: Transaction, source: Transaction, compare: Compare, reports: readonly Report[] = []) {
    const mergeableData: MergeValues = isExpenseSplit(target) ? {originalTransactionID: target.comment?.originalTransactionID} : {};
    const conflictFields: MergeField[] = [];
    for (const field of getMergeFields(target)) {
        const giver = decideField(field, target, source, compare);
        if (giver) {
            Object.assign(mergeableData, getMergeFieldUpdatedValues(giver, field, readMergeField(giver, field), reports));
        } else {
            conflictFields.push(field);
        }
    }
    return {mergeableData, conflictFields};
}
