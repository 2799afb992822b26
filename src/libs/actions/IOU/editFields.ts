import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {sanitizeRecentWaypoints} from '@/libs/actions/Transaction/waypoints';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getTransaction} from '@/libs/records/transactions';
import type {Attendee, Maybe, Policy, PolicyCategories, PolicyTagLists, Routes, Transaction, TransactionChanges, WaypointCollection} from '@/types';
import {type EditOptions, type EditParams, editExpense, getUpdateMoneyRequestParams} from './editExpense/buildEdit';
import {Ledger} from './editExpense/Ledger';
import {unlinkDuplicates} from './editExpense/steps';

// Each changes one field of an expense that exists, on a report or tracked. Amounts are as they are shown: below zero for a refund.

type Edit = Omit<EditOptions, 'transactionChanges' | 'shouldBuildOptimisticModifiedExpenseReportAction'>;

/** What the screen has of the workspace, and the open search. What it leaves out is looked up. */
type Context = [policy?: Maybe<Policy>, policyTagList?: Maybe<PolicyTagLists>, policyCategories?: Maybe<PolicyCategories>, hash?: number];

function build(transactionID: string, transactionThreadReportID: string | undefined, transactionChanges: TransactionChanges, context: Context) {
    const [policy, policyTagList, policyCategories, hash] = context;
    return getUpdateMoneyRequestParams({transactionID, transactionThreadReportID, transactionChanges, policy, policyTagList, policyCategories, hash});
}

/** With another amount or date an expense no longer looks like its duplicates. */
function buildDistinguishing(edit: Edit, transactionChanges: TransactionChanges) {
    const ledger = new Ledger(edit);
    unlinkDuplicates(ledger, edit.transactionID);
    const params = editExpense(ledger, {...edit, transactionChanges});
    return {params, korundData: ledger.finish()};
}

export function updateMoneyRequestAmountAndCurrency(edit: Edit & {amount: number; currency: string; taxAmount?: number; taxCode?: string}): void {
    const {amount, currency, taxAmount, taxCode} = edit;
    const {params, korundData} = buildDistinguishing(edit, {amount, currency, taxCode: taxCode || undefined, taxAmount});
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY, {...params, amount, currency}, korundData);
}

export function updateMoneyRequestDate({value: created, policyTags, ...edit}: Edit & {value: string; policyTags?: Maybe<PolicyTagLists>}): void {
    const {params, korundData} = buildDistinguishing({policyTagList: policyTags, ...edit}, {created});
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE, {...params, created}, korundData);
}

export function updateMoneyRequestCategory({category, ...edit}: Edit & {category: string}): void {
    const {params, korundData} = getUpdateMoneyRequestParams({...edit, transactionChanges: {category}});
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY, {...params, category}, korundData);
}

export function updateMoneyRequestAttendees(transactionID: string, threadID: string | undefined, attendees: Attendee[], ...context: Context): void {
    const {params, korundData} = build(transactionID, threadID, {attendees}, context);
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES, {...params, attendees: JSON.stringify(attendees)}, korundData);
}

export function updateMoneyRequestBillable(transactionID: string | undefined, threadID: string | undefined, billable: boolean, ...context: Context): void {
    if (transactionID && threadID) {
        const {params, korundData} = build(transactionID, threadID, {billable}, context);
        write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE, {...params, billable}, korundData);
    }
}

export function updateMoneyRequestReimbursable(
    transactionID: string | undefined,
    threadID: string | undefined,
    reimbursable: boolean,
    ...context: Context
): void {
    if (transactionID && threadID) {
        const {params, korundData} = build(transactionID, threadID, {reimbursable}, context);
        write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE, {...params, reimbursable}, korundData);
    }
}

/** @param text as it was typed */
export function updateMoneyRequestDescription(transactionID: string, threadID: string | undefined, text: string, ...context: Context): void {
    const comment = getParsedComment(text);
    const {params, korundData} = build(transactionID, threadID, {comment}, context);
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION, {...params, comment, description: comment}, korundData);
}

export function updateMoneyRequestMerchant(transactionID: string, threadID: string | undefined, merchant: string, ...context: Context): void {
    const {params, korundData} = build(transactionID, threadID, {merchant}, context);
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT, {...params, merchant}, korundData);
}

export function updateMoneyRequestTag(transactionID: string, threadID: string | undefined, tag: string, ...context: Context): void {
    const {params, korundData} = build(transactionID, threadID, {tag}, context);
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG, {...params, tag}, korundData);
}

export function updateMoneyRequestTaxAmount(transactionID: string, threadID: string | undefined, taxAmount: number, ...context: Context): void {
    const {params, korundData} = build(transactionID, threadID, {taxAmount}, context);
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT, {...params, taxAmount}, korundData);
}

type TaxRateEdit = Edit & {
    /** The ID of the expense's thread. */
    optimisticReportActionID?: string;
    taxCode: string;
    taxAmount?: number;
};

export function updateMoneyRequestTaxRate({optimisticReportActionID, taxCode, taxAmount, ...edit}: TaxRateEdit): void {
    const {params, korundData} = getUpdateMoneyRequestParams({
        transactionThreadReportID: optimisticReportActionID,
        ...edit,
        transactionChanges: {taxCode, taxAmount},
    });
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE, {...params, taxCode}, korundData);
}

/** The server works out the tax of a trip by itself. */
const withoutTax = ({transactionID, reportID, reportActionID}: EditParams) => ({transactionID, reportID, reportActionID});

export function updateMoneyRequestDistanceRate(edit: Edit & {rateID: string; updatedTaxAmount?: number; updatedTaxCode?: string}): void {
    const {rateID: customUnitRateID, updatedTaxAmount, updatedTaxCode} = edit;
    const transactionChanges = {customUnitRateID, taxAmount: updatedTaxAmount, taxCode: updatedTaxCode || undefined};
    const {params, korundData} = getUpdateMoneyRequestParams({...edit, transactionChanges});
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE, {...withoutTax(params), customUnitRateID}, korundData);
}

/** The new stops stand in the expense already when they are sent, so only the backup knows those of before. */
function restoreWay(transactionID: string, backup: Transaction, sent: WaypointCollection | undefined): KorundUpdate {
    const saved = getTransaction(transactionID);
    const restore = (before: Maybe<WaypointCollection>, ...since: Array<Maybe<WaypointCollection>>) =>
        before ? Object.fromEntries(Object.keys(Object.assign({}, before, ...since)).map((key) => [key, before[key] ?? null])) : null;
    return mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {
        comment: {
            waypoints: restore(backup.comment?.waypoints, saved?.comment?.waypoints),
            customUnit: {quantity: backup.comment?.customUnit?.quantity ?? null},
        },
        modifiedWaypoints: restore(backup.modifiedWaypoints, saved?.modifiedWaypoints, sent),
        routes: null,
    });
}

type DistanceEdit = Edit & {waypoints?: Maybe<WaypointCollection>; distance?: number; routes?: Maybe<Routes>; transactionBackup?: Maybe<Transaction>};

export function updateMoneyRequestDistance({waypoints: chosen, distance: typed, routes, transactionBackup, ...edit}: DistanceEdit): void {
    const waypoints = chosen ? sanitizeRecentWaypoints(chosen) : undefined;
    const distance = typed || undefined;
    const {params, korundData} = getUpdateMoneyRequestParams({...edit, transactionChanges: {waypoints, distance, routes: routes ?? undefined}});
    if (!distance) {
        const confirmed = Korund.get(KORUNDKEYS.NVP_RECENT_WAYPOINTS)?.filter(({pendingAction}) => !pendingAction);
        korundData.failureData.push(setUpdate(KORUNDKEYS.NVP_RECENT_WAYPOINTS, confirmed ?? null));
    }
    if (transactionBackup) {
        korundData.failureData.push(restoreWay(edit.transactionID, transactionBackup, waypoints));
    }
    const way = {waypoints: waypoints && JSON.stringify(waypoints), routes: routes ? JSON.stringify(routes) : undefined, distance};
    write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE, {...withoutTax(params), ...way}, korundData);
}
