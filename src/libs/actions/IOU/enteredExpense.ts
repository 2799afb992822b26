import {CONST} from '@/CONST';
import {getDistanceMerchant, priceTrip, type Trip} from '@/libs/model/DistanceRequestUtils';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {getValidWaypoints} from '@/libs/model/TransactionUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Attendee, Maybe, Policy, ReportAction, Routes, Transaction, TransactionParticipant, WaypointCollection} from '@/types';
import type {ExpenseFields, NewExpense, ReceiptFile} from './newExpense/types';

export type GpsPoint = {lat: number; long: number};

export type ParticipantParams = {payeeEmail?: string; payeeAccountID?: number; participant: TransactionParticipant};

/** An expense as the pages hand it over. Amounts are what was spent. */
export type EnteredExpense = Pick<
    Transaction,
    'amount' | 'billable' | 'category' | 'created' | 'currency' | 'reimbursable' | 'tag' | 'taxAmount' | 'taxCode'
> & {
    merchant?: string;
    /** The description as it was typed. */
    comment?: string;
    attendees?: Attendee[];
    receipt?: ReceiptFile;
    /** Typed in, in the unit of the rate. */
    distance?: number;
    waypoints?: Maybe<WaypointCollection>;
    validWaypoints?: Maybe<WaypointCollection>;
    customUnitRateID?: string;
    gpsPoint?: GpsPoint;
    isTestDrive?: boolean;
    originalTransactionID?: string | null;
    source?: string;
    // The tracked expense that is being moved
    actionableWhisperReportActionID?: string;
    linkedTrackedExpenseReportAction?: Maybe<ReportAction>;
    linkedTrackedExpenseReportID?: string;
    isLinkedTrackedExpenseReportArchived?: boolean;
};

function getStops({waypoints, validWaypoints}: EnteredExpense): WaypointCollection | undefined {
    const stops = Object.entries(getValidWaypoints(validWaypoints ?? waypoints, true));
    return stops.length ? Object.fromEntries(stops.map(([key, {name, address, lat, lng}]) => [key, {name, address, lat, lng}])) : undefined;
}

export function isTrip(entered: EnteredExpense): boolean {
    return entered.distance !== undefined || !!getStops(entered);
}

export function isScan({receipt, amount}: EnteredExpense): boolean {
    return !!receipt && !amount;
}

/** An expense with the price, the unit and the text that follow from a trip. */
export function withPrice(fields: ExpenseFields, policy: Maybe<Policy>, trip: Omit<Trip, 'currency'>): ExpenseFields {
    const {amount, currency, rate, meters, customUnit} = priceTrip(policy, {...trip, currency: fields.currency});
    const isKnown = trip.quantity !== undefined || !!trip.meters;
    return {
        ...fields,
        currency,
        ...(isKnown && {amount, merchant: getDistanceMerchant(true, meters, customUnit.distanceUnit, rate, currency, translateLocal)}),
        comment: {...fields.comment, type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit: isKnown ? customUnit : {...customUnit, quantity: undefined}},
    };
}

/** What was entered, without the trip. */
export function toPlainFields(entered: EnteredExpense): ExpenseFields {
    const {amount, billable, category, created, currency, merchant, receipt, reimbursable, tag, taxAmount, taxCode} = entered;
    const {attendees, originalTransactionID, source} = entered;
    return {
        amount,
        billable,
        category,
        created,
        currency,
        merchant,
        receipt,
        reimbursable,
        tag,
        taxAmount,
        taxCode,
        comment: {
            comment: getParsedComment(entered.comment?.trim() ?? ''),
            ...(attendees?.length && {attendees}),
            ...(originalTransactionID && {originalTransactionID}),
            ...(source && {source}),
        },
    };
}

/**
 * What was entered, as the builder takes it. A trip is priced here as the server will price it.
 *
 * @param routes what the draft knows of the way between its waypoints
 */
export function toExpenseFields(entered: EnteredExpense, policy: Maybe<Policy>, routes?: Maybe<Routes>): ExpenseFields {
    const fields = toPlainFields(entered);
    if (!isTrip(entered)) {
        return fields;
    }
    const {customUnitRateID, distance} = entered;
    const waypoints = getStops(entered);
    if (!waypoints) {
        return withPrice(fields, policy, {customUnitRateID, quantity: distance});
    }
    const route = {routes, comment: {...fields.comment, waypoints}, pendingFields: {waypoints: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}};
    return withPrice({...fields, ...route}, policy, {customUnitRateID, quantity: distance, meters: routes?.route0?.distance ?? undefined});
}

/** The parameters that all commands about a new expense share. */
export function toExpenseParameters(fields: ExpenseFields, {transaction}: Pick<NewExpense, 'transaction'>) {
    const {billable, category, comment, created, currency, merchant, reimbursable, tag, taxCode, taxValue} = transaction;
    return {
        billable,
        category,
        created,
        currency,
        merchant,
        reimbursable,
        tag,
        taxCode,
        taxValue,
        amount: fields.amount,
        taxAmount: fields.taxAmount,
        comment: comment?.comment ?? '',
        attendees: comment?.attendees?.length ? JSON.stringify(comment.attendees) : undefined,
    };
}

export function toTripParameters({distance}: EnteredExpense, {comment}: ExpenseFields) {
    const {customUnitRateID, distanceUnit} = comment?.customUnit ?? {};
    return {
        // The workspace may count in another unit by the time that this arrives.
        ...(distance !== undefined && {distance, distanceUnit: distanceUnit ?? undefined}),
        waypoints: comment?.waypoints && JSON.stringify(comment.waypoints),
        customUnitRateID,
    };
}

export function toReceiptParameters({receipt}: EnteredExpense, {transaction}: NewExpense, gpsPoint: GpsPoint | undefined) {
    return {receipt, receiptState: transaction.receipt?.state, receiptGpsPoints: gpsPoint && JSON.stringify(gpsPoint)};
}
