import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {convertToDistanceInMeters, getDistanceInMeters} from '@/libs/model/DistanceRequestUtils/facts/distances';
import {getSamePartOfTripTax, getTripTax} from '@/libs/model/DistanceRequestUtils/facts/tax';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getCreatedDay, getCurrency, getRateID, getStoredMerchant} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import {describeTaxRate, getCategoryTaxCodeAndAmount, getIncludedTax, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Attendee, OriginalMessageModifiedExpense, Policy, Report, Transaction, WaypointCollection} from '@/types';
import {scanLater} from '../../outside/receiptReader';
import {buildEvent} from '../../records/builders';
import {markAsRead} from '../../records/chats/chats';
import {linkDuplicates} from '../../records/reports/duplicates';
import {getStoredAmount, policyOf, toStoredAmount} from '../../records/reports/moneyReports';
import {type Answer, type Call, command} from '../command';
import {
    amount as amountParameter,
    anyText,
    currency as currencyParameter,
    day,
    file,
    flag,
    html,
    id,
    json,
    number,
    optional,
    percentage,
    text,
} from '../parameters';
import {Refusal} from '../Refusal';
import {requireAsPaid} from './cardExpenses';
import {answerAbout, changeExpense, type ExpenseChange, tellInThread, unlinkDuplicates} from './changeSteps';
import {buildJourney, type Way} from './distance';
import {requireConvertible, requireOwable, requirePayable} from './expenseAmounts';
import {attendeeList} from './expenseFields';
import {findExpense} from './expenseRights';
import {rememberStops, saveReceipt} from './newExpenses';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS} = CONST.REPORT;

/** The fields that people change, with amounts as they were spent. */
export type Edit = Partial<
    Pick<Transaction, 'amount' | 'billable' | 'category' | 'created' | 'currency' | 'merchant' | 'reimbursable' | 'tag' | 'taxAmount' | 'taxCode' | 'taxValue'>
> & {
    comment?: string;
    attendees?: Attendee[];
};

type EditIDs = {transactionID: string; reportActionID?: string};

const editIDs = {transactionID: id, reportActionID: optional(id)};
const taxParameters = {taxCode: optional(anyText), taxAmount: optional(amountParameter), taxValue: optional(percentage)};

/** The tax that was named, else the one that follows from a new category, rate or amount. That of a trip depends on its rate too, and is always named. */
function findTax(policy: Policy | undefined, edited: Transaction, spent: number, edit: Edit): Pick<Edit, 'taxAmount' | 'taxCode'> {
    if (edit.taxAmount !== undefined) {
        return edit;
    }
    const ofCategory = edit.category === undefined ? undefined : getCategoryTaxCodeAndAmount(edit.category, edited, policy).categoryTaxCode;
    const taxCode = edit.taxCode ?? ofCategory;
    const percentage = getTaxValue(policy, edited, taxCode ?? edited.taxCode);
    const isTouched = !isDistanceRequest(edited) && (!!taxCode || edit.amount !== undefined || !!edit.currency);
    return {taxCode, taxAmount: percentage && isTouched ? getIncludedTax(percentage, spent, getCurrency(edited)) : undefined};
}

/** Saves an edit of an expense that this person may make. With another sum or day it may be like others than before. */
export function applyEdit(call: Call, old: Transaction, report: Report | undefined, edit: Edit, more: ExpenseChange = {}): void {
    const {amount, attendees, billable, category, comment, created, currency, merchant, reimbursable, tag} = edit;
    const spent = amount ?? toStoredAmount(report, getStoredAmount(old));
    requireAsPaid(old, report, edit);
    requireConvertible(report, currency ?? getCurrency(old));
    requireOwable(report, spent);
    if (amount !== undefined || currency !== undefined) {
        requirePayable(spent, currency ?? getCurrency(old));
    }
    const policy = report && policyOf(call, report);
    const {taxAmount, taxCode} = findTax(policy, {...old, modifiedCurrency: currency ?? old.modifiedCurrency}, spent, edit);
    const isTaxedAnew = taxCode !== undefined || (taxAmount !== undefined && (amount !== undefined || currency !== undefined));
    const toStored = (shown: number | undefined) => (shown === undefined ? undefined : toStoredAmount(report, shown));
    const isTypedIn = [amount, created, currency, merchant].some((value) => value !== undefined);
    const change = {
        billable,
        category,
        reimbursable,
        tag,
        taxCode,
        modifiedAmount: toStored(amount),
        modifiedAttendees: attendees,
        modifiedCreated: created,
        modifiedCurrency: currency,
        modifiedMerchant: merchant,
        taxAmount: toStored(taxAmount),
        ...(isTaxedAnew && describeTaxRate(policy, taxCode ?? old.taxCode)),
        ...(edit.taxAmount !== undefined && edit.taxValue && {taxValue: edit.taxValue}),
        comment: comment === undefined ? undefined : {comment},
        // A scan must not overwrite what somebody has typed meanwhile.
        receipt: isTypedIn && isReceiptBeingScanned(old) ? {state: CONST.IOU.RECEIPT_STATE.OPEN} : undefined,
    };
    const isDistinguishing = [amount, created, currency].some((value) => value !== undefined);
    if (isDistinguishing) {
        unlinkDuplicates(call, old.transactionID);
    }
    call.records.mergeExpense(old.transactionID, more);
    changeExpense(call, old, Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined)));
    if (isDistinguishing) {
        linkDuplicates(call.records, old.transactionID, call.now);
        scanLater(call, call.store.getTransaction(old.transactionID) ?? old);
    }
}

const toWord = (isSo: boolean, word: string) => (isSo ? word : `non-${word}`);

/** The old and the new value, from which the app writes the entry in the thread. Tax that only follows something else is not told. */
function describeEdit(policy: Policy | undefined, old: Transaction, report: Report | undefined, edit: Edit): OriginalMessageModifiedExpense {
    const {amount, attendees, billable, category, comment, created, currency, merchant, reimbursable, tag, taxAmount, taxCode} = edit;
    const [oldAmount, oldCurrency] = [toStoredAmount(report, getStoredAmount(old)), getCurrency(old)];
    const isRepriced = amount !== undefined || currency !== undefined;
    const isOnlyTax = !isRepriced && category === undefined;
    return {
        ...(isRepriced && {oldAmount, amount: amount ?? oldAmount, oldCurrency, currency: currency ?? oldCurrency}),
        ...(merchant !== undefined && {oldMerchant: getStoredMerchant(old), merchant}),
        ...(created !== undefined && {oldCreated: getCreatedDay(old), created}),
        ...(comment !== undefined && {oldComment: old.comment?.comment ?? '', newComment: comment}),
        ...(category !== undefined && {oldCategory: old.category ?? '', category}),
        ...(tag !== undefined && {oldTag: old.tag ?? '', tag}),
        ...(attendees && {oldAttendees: old.modifiedAttendees ?? old.comment?.attendees, newAttendees: attendees}),
        ...(billable !== undefined && {oldBillable: toWord(!!old.billable, 'billable'), billable: toWord(billable, 'billable')}),
        ...(reimbursable !== undefined && {
            oldReimbursable: toWord(old.reimbursable ?? true, 'reimbursable'),
            reimbursable: toWord(reimbursable, 'reimbursable'),
        }),
        ...(isOnlyTax && taxCode && {oldTaxRate: old.taxValue ?? getTaxValue(policy, old, old.taxCode), taxRate: getTaxValue(policy, old, taxCode)}),
        ...(isOnlyTax && !taxCode && taxAmount !== undefined && {oldTaxAmount: toStoredAmount(report, old.taxAmount ?? 0), taxAmount, currency: oldCurrency}),
    };
}

function editExpense(call: Call, {transactionID, reportActionID, ...edit}: EditIDs & Edit): Answer {
    const isCorrection = [edit.amount, edit.currency, edit.created, edit.merchant].some((value) => value !== undefined);
    const right = edit.reimbursable === undefined ? (isCorrection ? 'correct' : 'describe') : 'edit';
    const {transaction, report} = findExpense(call, transactionID, right);
    applyEdit(call, transaction, report, edit);
    const told = describeEdit(report && policyOf(call, report), transaction, report, edit);
    tellInThread(call, transactionID, ACTIONS.TYPE.MODIFIED_EXPENSE, 'changed the expense', reportActionID, told);
    return answerAbout(call, [transactionID]);
}

/** As a change: the stops that are no longer there have to be named. */
export function replaceStops(old: Transaction, waypoints: WaypointCollection | undefined): WaypointCollection | undefined {
    return waypoints && {...Object.fromEntries(Object.keys(old.comment?.waypoints ?? {}).map((name) => [name, null])), ...waypoints};
}

/** The workspace whose rate prices a trip: that of its report, or for a tracked one any of its owner's. None for the rate between people. */
function findPricingPolicy(call: Call, report: Report | undefined, rateID: string | undefined): Policy | undefined {
    if (!rateID || rateID === CONST.CUSTOM_UNITS.FAKE_P2P_ID) {
        return undefined;
    }
    const policyIDs = report ? [report.policyID ?? ''] : call.store.listPoliciesOf(call.accountID);
    const policy = policyIDs.map((policyID) => call.store.getPolicy(policyID)).find((one) => getDistanceRateCustomUnitRate(one, rateID));
    if (!policy) {
        throw new Refusal(`There is no rate "${rateID}" for this expense. Choose another.`, {reason: CONST.REFUSAL_REASON.RATE_GONE});
    }
    return policy;
}

function editDistance(call: Call, {transactionID, reportActionID, waypoints, distance, ...sent}: EditIDs & Way): Answer {
    const {transaction: old, report} = findExpense(call, transactionID, 'correct');
    if (!isDistanceRequest(old)) {
        throw new Refusal(`Expense "${transactionID}" is no trip.`);
    }
    const customUnitRateID = sent.customUnitRateID ?? getRateID(old);
    const policy = findPricingPolicy(call, report, customUnitRateID);
    const unit = old.comment?.customUnit?.distanceUnit ?? CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES;
    // A typed distance is in the expense's own unit, and holds until another way is chosen.
    const meters = distance !== undefined ? convertToDistanceInMeters(distance, unit) : waypoints === undefined ? getDistanceInMeters(old, unit) : undefined;
    const journey = buildJourney(policy, {customUnitRateID, waypoints, meters, currency: getCurrency(old), before: old});
    const {amount, currency, customUnit, merchant, problem} = journey;
    if (problem) {
        throw new Refusal(problem);
    }
    const routes = distance === undefined ? (journey.routes ?? old.routes) : null;
    const tax = getTripTax(
        policy,
        {...old, routes, amount, modifiedAmount: undefined, modifiedCurrency: currency, comment: {...old.comment, customUnit}},
        sent.customUnitRateID ? undefined : old.taxCode,
    );
    const way = {
        comment: {customUnit: {defaultP2PRate: null, rate: null, ...customUnit}, waypoints: replaceStops(old, journey.waypoints)},
        routes,
        errorFields: {route: null},
    };
    const taxLeft = sent.customUnitRateID ? {taxCode: '', taxAmount: 0} : {taxAmount: getSamePartOfTripTax(old, amount), taxValue: old.taxValue};
    const edit = {amount, currency, merchant, ...(tax ?? (old.taxCode ? taxLeft : {}))};
    applyEdit(call, old, report, edit, way);
    rememberStops(call, journey.waypoints);
    tellInThread(call, transactionID, ACTIONS.TYPE.MODIFIED_EXPENSE, 'changed the expense', reportActionID, describeEdit(policy, old, report, edit));
    return answerAbout(call, [transactionID]);
}

export const expenseEditCommands = [
    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY,
        parameters: {...editIDs, ...taxParameters, amount: optional(amountParameter), currency: optional(currencyParameter)},
        run: editExpense,
    }),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT, parameters: {...editIDs, merchant: anyText}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE, parameters: {...editIDs, created: day}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION, parameters: {...editIDs, comment: html}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY, parameters: {...editIDs, category: anyText}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG, parameters: {...editIDs, tag: anyText}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE, parameters: {...editIDs, billable: flag}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE, parameters: {...editIDs, reimbursable: flag}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES, parameters: {...editIDs, attendees: attendeeList}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT, parameters: {...editIDs, taxAmount: amountParameter}, run: editExpense}),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE, parameters: {...editIDs, ...taxParameters, taxCode: text}, run: editExpense}),

    command({
        name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE,
        parameters: {...editIDs, waypoints: optional(json), distance: optional(number)},
        run: editDistance,
    }),
    command({name: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE, parameters: {...editIDs, customUnitRateID: id}, run: editDistance}),

    // Receipts

    command({
        name: WRITE_COMMANDS.REPLACE_RECEIPT,
        parameters: {transactionID: id, receipt: file},
        run: (call, {transactionID, receipt}) => {
            const {transaction} = findExpense(call, transactionID, 'correct');
            const saved = saveReceipt(call, receipt, CONST.IOU.RECEIPT_STATE.OPEN);
            changeExpense(call, transaction, {receipt: saved, filename: receipt.name});
        },
    }),

    command({
        name: WRITE_COMMANDS.DETACH_RECEIPT,
        parameters: {transactionID: id, reportActionID: id},
        run: (call, {transactionID, reportActionID}) => {
            const {transaction, report} = findExpense(call, transactionID, 'correct');
            if (call.store.getTransactionOwner(transactionID) !== call.accountID) {
                throw Refusal.notAllowed(`The receipt of expense "${transactionID}" is somebody else's to remove.`);
            }
            const {merchant} = transaction;
            changeExpense(call, transaction, {receipt: null, filename: null});
            if (report) {
                const words = `detached a receipt from expense '${merchant}'`;
                const action = buildEvent(call.now, call.accountID, ACTIONS.TYPE.MANAGER_DETACH_RECEIPT, words, {transactionID, merchant}, reportActionID);
                call.records.addAction(report.reportID, action);
                call.records.merge(memberKey(COLLECTION.REPORT, report.reportID), {lastVisibleActionCreated: call.now});
                markAsRead(call, report.reportID);
            }
        },
    }),
];
