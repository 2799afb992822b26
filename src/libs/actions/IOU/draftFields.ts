import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, memberKey} from '@/korund';
import {convertDistanceUnit, getDistanceInMeters, getRateByCustomUnitRateID} from '@/libs/model/DistanceRequestUtils';
import {getReportOrDraftReport, isInvoiceRoom, isMoneyRequestReport, isPolicyExpenseChat, isSelfDM} from '@/libs/model/ReportUtils';
import {getCategoryTaxCodeAndAmount} from '@/libs/model/TransactionUtils';
import {getTransaction} from '@/libs/records/transactions';
import type {Attendee, DistanceUnit, Maybe, Policy, Report, Transaction, TransactionParticipant} from '@/types';
import {draftKey, getDraftTransaction} from './drafts';

// What the steps of the flow write into the draft. With `isDraft` false they write into the saved expense.

const {TRANSACTION, TRANSACTION_DRAFT} = KORUNDKEYS.COLLECTION;

function change(transactionID: string, fields: MergeInput<Transaction>, isDraft = true): Promise<void> {
    return Korund.merge(isDraft ? draftKey(transactionID) : memberKey(TRANSACTION, transactionID), fields);
}

export function setMoneyRequestAmount(transactionID: string, amount: number, currency: string): void {
    change(transactionID, {amount, currency});
}

export function setMoneyRequestCurrency(transactionID: string, currency: string): void {
    change(transactionID, {currency});
}

export function setMoneyRequestCreated(transactionID: string, created: string, isDraft: boolean): void {
    change(transactionID, {created}, isDraft);
}

export function setMoneyRequestDescription(transactionID: string, comment: string, isDraft: boolean): void {
    change(transactionID, {comment: {comment}}, isDraft);
}

export function setMoneyRequestMerchant(transactionID: string, merchant: string, isDraft: boolean): void {
    change(transactionID, {merchant}, isDraft);
}

export function setMoneyRequestAttendees(transactionID: string, attendees: Attendee[], isDraft: boolean): void {
    change(transactionID, {comment: {attendees}}, isDraft);
}

export function setMoneyRequestTag(transactionID: string, tag: string): void {
    change(transactionID, {tag});
}

export function setMoneyRequestBillable(transactionID: string, billable: boolean): void {
    change(transactionID, {billable});
}

export function setMoneyRequestReimbursable(transactionID: string, reimbursable: boolean): void {
    change(transactionID, {reimbursable});
}

export function setMoneyRequestTaxRate(transactionID: string, taxCode: string | null): void {
    change(transactionID, {taxCode});
}

export function setMoneyRequestTaxAmount(transactionID: string, taxAmount: number | null): void {
    change(transactionID, {taxAmount});
}

export function setMoneyRequestPendingFields(transactionID: string, pendingFields: Transaction['pendingFields']): void {
    change(transactionID, {pendingFields});
}

export function setMoneyRequestReportID(transactionID: string, reportID: string): void {
    change(transactionID, {reportID});
}

export function setCustomUnitID(transactionID: string, customUnitID: string): void {
    change(transactionID, {comment: {customUnit: {customUnitID}}});
}

export function setCustomUnitRateID(transactionID: string, customUnitRateID: string | undefined): void {
    change(transactionID, {comment: {customUnit: {customUnitRateID: customUnitRateID ?? null}}});
}

export function setMoneyRequestDateAttribute(transactionID: string, start: string, end: string): void {
    change(transactionID, {comment: {customUnit: {attributes: {dates: {start, end}}}}});
}

export function setMoneyRequestReceipt(
    transactionID: string,
    source: string,
    filename: string,
    isDraft: boolean,
    type = '',
    isTestReceipt = false,
    isTestDriveReceipt = false,
): void {
    change(transactionID, {receipt: {source, filename, type, isTestReceipt: isTestReceipt || null, isTestDriveReceipt: isTestDriveReceipt || null}}, isDraft);
}

/** A category may bring its own tax. Outside a workspace there is none. */
export function setMoneyRequestCategory(transactionID: string, category: string, policy?: Maybe<Policy>): void {
    if (!policy) {
        change(transactionID, {category, taxCode: '', taxAmount: null});
        return;
    }
    const {categoryTaxCode: taxCode, categoryTaxAmount: taxAmount} = getCategoryTaxCodeAndAmount(category, getDraftTransaction(transactionID), policy);
    change(transactionID, {category, ...(!!taxCode && taxAmount !== undefined && {taxCode, taxAmount})});
}

/** A distance that was typed in. */
export function setMoneyRequestDistance(transactionID: string, quantity: number, distanceUnit: DistanceUnit): void {
    change(transactionID, {comment: {customUnit: {name: CONST.CUSTOM_UNITS.NAME_DISTANCE, quantity, distanceUnit}}});
}

/** The next trip in this workspace begins with it. */
export function rememberDistanceRate(policy: Maybe<Policy>, customUnitRateID: string): void {
    if (policy) {
        Korund.merge(KORUNDKEYS.NVP_LAST_SELECTED_DISTANCE_RATES, {[policy.id]: customUnitRateID});
    }
}

/** The distance stays the same length when the new rate counts in another unit. */
export function setMoneyRequestDistanceRate(transactionID: string, customUnitRateID: string, policy: Maybe<Policy>, isDraft: boolean): void {
    rememberDistanceRate(policy, customUnitRateID);
    const unit = getRateByCustomUnitRateID({policy, customUnitRateID})?.unit;
    const transaction = isDraft ? getDraftTransaction(transactionID) : getTransaction(transactionID);
    const oldUnit = transaction?.comment?.customUnit?.distanceUnit;
    const quantity = unit && unit !== oldUnit ? convertDistanceUnit(getDistanceInMeters(transaction, oldUnit), unit) : 0;
    const customUnit = {customUnitRateID, ...(policy && {defaultP2PRate: null}), ...(unit && {distanceUnit: unit}), ...(!!quantity && {quantity})};
    change(transactionID, {comment: {customUnit}}, isDraft);
}

/** With whom an expense is shared that was begun in this chat or report. */
export function getMoneyRequestParticipantsFromReport(report: Maybe<Report>, leftOutAccountID?: number): TransactionParticipant[] {
    const chat = isMoneyRequestReport(report) ? getReportOrDraftReport(report?.chatReportID) : report;
    if (isPolicyExpenseChat(chat) || isSelfDM(chat)) {
        return [{accountID: 0, reportID: chat?.reportID, isPolicyExpenseChat: isPolicyExpenseChat(chat), selected: true}];
    }
    if (isInvoiceRoom(chat)) {
        return [
            {reportID: chat?.reportID, selected: true},
            {policyID: chat?.policyID, isSender: true, selected: false},
        ];
    }
    return Object.keys(chat?.participants ?? {})
        .map(Number)
        .filter((accountID) => accountID !== leftOutAccountID)
        .map((accountID) => ({accountID, selected: true}));
}

export function setMoneyRequestParticipants(transactionID: string, participants: TransactionParticipant[]): Promise<void> {
    return change(transactionID, {participants});
}

export function setMultipleMoneyRequestParticipantsFromReport(transactionIDs: readonly string[], report: Maybe<Report>, accountID?: number): Promise<void> {
    const assigned = {participants: getMoneyRequestParticipantsFromReport(report, accountID), participantsAutoAssigned: true};
    return Korund.mergeCollection(TRANSACTION_DRAFT, Object.fromEntries(transactionIDs.map((transactionID) => [draftKey(transactionID), assigned])));
}

export function setMoneyRequestParticipantsFromReport(transactionID: string, report: Maybe<Report>, accountID?: number): Promise<void> {
    return setMultipleMoneyRequestParticipantsFromReport([transactionID], report, accountID);
}
