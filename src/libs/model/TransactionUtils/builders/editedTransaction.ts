/*
 * Applies an edit to a copy of an expense and marks the edited fields as pending.
 * getUpdatedTransaction runs the steps in a fixed order: plain fields, then a new price if the
 * distance, rate or stops changed, then the tax of a new category, then the receipt state and the
 * marks. The steps build on what the previous one left, so the tax step sees the new amount.
 * Amounts in the changes carry the shown sign, and one converter chosen at the start gives them
 * the stored sign.
 */
import {CONST} from '@/CONST';
import {convertToDistanceInMeters, getDistanceInMeters, getDistanceRequestAmount, getRoundedDistance} from '@/libs/model/DistanceRequestUtils/facts/distances';
import {getRateForP2P} from '@/libs/model/DistanceRequestUtils/facts/rates';
import {getRate} from '@/libs/model/DistanceRequestUtils/relations/rate';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, Transaction, TransactionChanges, TransactionCustomUnit} from '@/types';
import {getCategory, getCurrency, getStoredAmount, negate} from '../facts/fields';
import {isCustomUnitRateIDForP2P} from '../facts/kinds';
import {isExpenseUnreported, isReceiptBeingScanned} from '../facts/states';
import {describeTaxRate, getCategoryTaxCodeAndAmount} from '../facts/taxes';
import {describeDistance} from '../relations/merchant';

export type TransactionEdit = {
    transaction: Transaction;
    transactionChanges: TransactionChanges;
    isFromExpenseReport: boolean;
    /** Whether typing in what a scan would read ends the scan. */
    shouldUpdateReceiptState?: boolean;
    policy?: Maybe<Policy>;
};

/**
 * On an expense report, or for an unreported expense, this flips the sign: a shown 1234 is stored
 * as -1234. Applying it twice gives the shown amount back, which the category tax step relies on.
 */
type ToStored = (shownAmount: number) => number;

const SCANNED_FIELDS = ['amount', 'created', 'currency', 'merchant', 'waypoints'] as const;

/** A new distance changes the quantity, the amount and the merchant with it. */
function getChangedFields(changes: object): string[] {
    return [...Object.keys(changes), ...('distance' in changes ? ['quantity', 'amount', 'merchant'] : [])];
}

/**
 * Uses the same field list as the pending marks, so each mark set by an edit has its null here: a
 * change of `distance` covers distance, quantity, amount and merchant.
 */
export function getClearedPendingFields(changes: object): Record<string, null> {
    return Object.fromEntries(getChangedFields(changes).map((field) => [field, null]));
}

function withPlainChanges(transaction: Transaction, changes: TransactionChanges, policy: Maybe<Policy>, toStored: ToStored): Transaction {
    const {amount, attendees, billable, category, comment, created, currency, merchant, receipt, reimbursable, tag, taxAmount, taxCode} = changes;
    const isTaxedAnew = taxCode !== undefined || (taxAmount !== undefined && (amount !== undefined || currency !== undefined));
    const fields: Partial<Transaction> = {
        modifiedAmount: amount === undefined ? undefined : toStored(amount),
        modifiedAttendees: attendees,
        modifiedCreated: created,
        modifiedCurrency: currency,
        modifiedMerchant: merchant,
        comment: comment === undefined ? undefined : {...transaction.comment, comment},
        taxAmount: taxAmount === undefined ? undefined : toStored(taxAmount),
        billable,
        category,
        receipt,
        reimbursable,
        tag,
        taxCode,
        ...(isTaxedAnew && describeTaxRate(policy, taxCode ?? transaction.taxCode)),
    };
    // Undefined means not edited and is left out; false, 0, null and empty text are real edits and
    // stay.
    return {...transaction, ...Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))};
}

function withCategoryTax(transaction: Transaction, policy: Maybe<Policy>, toStored: ToStored, isRefund: boolean): Transaction {
    const {categoryTaxCode, categoryTaxAmount} = getCategoryTaxCodeAndAmount(getCategory(transaction), transaction, policy);
    if (!categoryTaxCode || categoryTaxAmount === undefined) {
        return transaction;
    }
    // The tax takes the sign of the expense. On an expense report a tax of 48 is stored as -48,
    // and for a refund it is negated twice and stored as 48.
    const taxAmount = toStored(isRefund ? negate(categoryTaxAmount) : categoryTaxAmount);
    return {...transaction, taxCode: categoryTaxCode, taxAmount, ...describeTaxRate(policy, categoryTaxCode)};
}

function withCustomUnit(transaction: Transaction, change: TransactionCustomUnit): Transaction {
    return {...transaction, comment: {...transaction.comment, customUnit: {...transaction.comment?.customUnit, ...change}}};
}

/** Prices the expense anew. New stops whose route is not known yet have to wait for the server. */
function withDistanceChanges(transaction: Transaction, changes: TransactionChanges, policy: Maybe<Policy>, toStored: ToStored): Transaction {
    const {customUnitRateID, distance, routes, waypoints} = changes;
    // A new rate empties the old price and the default rate, so that neither lingers beside the
    // new ID.
    let edited = customUnitRateID ? withCustomUnit(transaction, {customUnitRateID, defaultP2PRate: null, rate: null}) : transaction;
    if (waypoints) {
        edited = {...edited, modifiedWaypoints: waypoints, routes: routes ?? null};
    }
    // The amount is left as it is here; quantity and rate are emptied, and the merchant says that
    // the value is pending.
    if (waypoints && distance === undefined && !routes?.route0?.distance) {
        return {...withCustomUnit(edited, {quantity: null, rate: null}), modifiedMerchant: translateLocal('iou.fieldPending')};
    }
    // Read from the expense before the new rate is in it, because a typed distance and a stored
    // quantity are in the unit it had.
    const oldUnit = getRate({transaction, policy}).unit;
    const meters = distance === undefined ? getDistanceInMeters(edited, oldUnit) : convertToDistanceInMeters(distance, oldUnit);
    // A typed distance of 0 goes on and is priced at 0; an unknown one leaves the price alone.
    if (!meters && distance === undefined) {
        return edited;
    }
    // The rate is for the workspace's present unit, whichever the expense was entered in.
    const rate = getRate({transaction: edited, policy, useTransactionDistanceUnit: false});
    const isPersonal = isCustomUnitRateIDForP2P(edited) && !customUnitRateID;
    const {unit, rate: price, currency} = isPersonal ? getRateForP2P(getCurrency(edited), edited) : rate;
    // Without a price the typed distance is kept but the amount does not move.
    if (!price) {
        return distance === undefined ? edited : withCustomUnit(edited, {quantity: distance});
    }
    // At 10 miles and 72.5 the shown amount is 725, stored as -725 on an expense report. Quantity
    // and unit have to be set before the merchant is described from them below.
    edited = {
        ...withCustomUnit(edited, {distanceUnit: unit, quantity: getRoundedDistance(meters, unit), ...(!isPersonal && {rate: price})}),
        // A route would win over the distance that was typed.
        ...(distance !== undefined && edited.routes && {routes: null}),
        modifiedAmount: toStored(getDistanceRequestAmount(meters, unit, price, currency)),
        modifiedCurrency: currency,
    };
    return {...edited, modifiedMerchant: describeDistance(edited, {unit, rate: price})};
}

/** A copy of an expense with an edit in it, and the edited fields marked as pending. */
export function getUpdatedTransaction(edit: TransactionEdit): Transaction {
    const {transaction, transactionChanges: changes, isFromExpenseReport, shouldUpdateReceiptState = true, policy} = edit;
    const toStored: ToStored = isFromExpenseReport || isExpenseUnreported(transaction) ? negate : (shownAmount) => shownAmount;

    let edited = withPlainChanges(transaction, changes, policy, toStored);
    if (changes.waypoints || changes.customUnitRateID || changes.distance !== undefined) {
        edited = withDistanceChanges(edited, changes, policy, toStored);
    }
    if (edited.modifiedAmount === 0) {
        // An edited amount of zero reads as none, so the first amount has to go.
        edited = {...edited, amount: 0};
    }
    // A tax code in the same edit wins over the category's.
    if (changes.category !== undefined && changes.taxCode === undefined) {
        edited = withCategoryTax(edited, policy, toStored, toStored(getStoredAmount(edited)) < 0);
    }
    if (shouldUpdateReceiptState && isReceiptBeingScanned(edited) && SCANNED_FIELDS.some((field) => field in changes)) {
        edited = {...edited, receipt: {...edited.receipt, state: CONST.IOU.RECEIPT_STATE.OPEN}};
    }
    const marks = getChangedFields(changes).map((field) => [field, CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE] as const);
    // Marks from earlier edits stay, and this edit's marks overwrite those of the same field.
    return {...edited, pendingFields: {...transaction.pendingFields, ...Object.fromEntries(marks)}};
}
