/**
 * Rows are built from what a search has returned, not from the store. So that they show what is done afterwards, here or by somebody else,
 * every change to a report or an expense is copied into the results that hold it. What else matches by now only the next search tells.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, Korund, memberKey} from '@/korund';
import {Log} from '@/libs/base/Log';
import {
    getIOUActionForReportID,
    getLinkedTransactionID,
    isExportIntegrationAction,
    isIntegrationMessageAction,
    listActions,
} from '@/libs/model/ReportActionsUtils';
import {findSelfDMReportID, isReportFinished} from '@/libs/model/ReportUtils';
import {listEntries, readEntry, readReportEntry, readTransactionEntry} from '@/libs/model/SearchUIUtils';
import {getCurrency, getStoredAmount, isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions, getStoredViolations, getTransaction} from '@/libs/records/transactions';
import type {Maybe, Report, ReportAction, SearchResultsSnapshot, SearchTransaction, Transaction} from '@/types';

const {PERSONAL_DETAILS_LIST} = KORUNDKEYS;
const {POLICY, REPORT, REPORT_ACTIONS, SNAPSHOT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/** A grouped search has one more for each open group. */
const MOST_FOLLOWED = 20;

/** The newest last. */
let followedHashes: number[] = [];
let changedKeys = new Set<string>();

type Data = Record<string, unknown>;

function listFollowed(): [hash: number, snapshot: SearchResultsSnapshot][] {
    return followedHashes.flatMap((hash) => {
        const key = memberKey(SNAPSHOT, hash);
        // Results that have left memory are not shown, and are asked for again when they are.
        const snapshot = Korund.isLoaded(key) ? Korund.get(key) : undefined;
        return snapshot?.data ? [[hash, snapshot]] : [];
    });
}

/** An admin finds reports that the store doesn't have. */
export function findSearchedReport(reportID: Maybe<string>): Report | undefined {
    const found = listFollowed().flatMap(([, {data}]) => readReportEntry(data, reportID) ?? []);
    return getReport(reportID ?? undefined) ?? found.at(-1);
}

/** The latest results that hold an expense. Those of an open group are results of their own. */
export function findResultsWith(transactionID: string): SearchResultsSnapshot['data'] | undefined {
    return listFollowed().findLast(([, {data}]) => readTransactionEntry(data, transactionID))?.[1].data;
}

/** All results that hold an expense. */
export function listHashesWith(transactionID: string): number[] {
    return listFollowed().flatMap(([hash, {data}]) => (readTransactionEntry(data, transactionID) ? hash : []));
}

function putAction(data: Data, reportID: string | undefined, action: ReportAction | undefined): void {
    if (reportID && action) {
        const key = memberKey(REPORT_ACTIONS, reportID);
        data[key] = {...readEntry(data, key), [action.reportActionID]: action};
    }
}

/** Whoever has it now, such as a new approver, may be new to the results. */
function introducePeople(data: Data, {ownerAccountID, managerID}: Report): void {
    const known = readEntry(data, PERSONAL_DETAILS_LIST);
    const newcomers = [ownerAccountID, managerID].flatMap((accountID) => (known?.[accountID ?? 0] ? [] : (getPersonalDetail(accountID) ?? [])));
    if (newcomers.length > 0) {
        data[PERSONAL_DETAILS_LIST] = {...known, ...Object.fromEntries(newcomers.map((person) => [person.accountID, person]))};
    }
}

/** The action that told of the expense where it was before would be taken for its own. */
function dropActionOf(data: Data, {reportID, transactionID}: Transaction): void {
    const key = memberKey(REPORT_ACTIONS, reportID === CONST.REPORT.UNREPORTED_REPORT_ID ? (findSelfDMReportID() ?? '') : (reportID ?? ''));
    const actions = readEntry(data, key);
    if (actions) {
        data[key] = Object.fromEntries(Object.entries(actions).filter(([, action]) => getLinkedTransactionID(action) !== transactionID));
    }
}

const isExportStep = (action: ReportAction) => isExportIntegrationAction(action) || isIntegrationMessageAction(action);

/** What was worked out for the amount no longer holds when that has changed, and nobody deletes what was approved. */
function keepSearchFields(found: Maybe<SearchTransaction>, expense: Transaction, report: Maybe<Report>): Partial<SearchTransaction> {
    if (!found) {
        return {};
    }
    const {accountID, canDelete, hash, groupAmount, groupCurrency, groupExchangeRate, withdrawalID, transactionThreadReportID, transactionType} = found;
    const isSameAmount = getStoredAmount(found) === getStoredAmount(expense) && getCurrency(found) === getCurrency(expense);
    const amount = getCurrency(expense) === groupCurrency ? {groupAmount: getStoredAmount(expense), groupCurrency} : undefined;
    return {
        accountID,
        canDelete: canDelete && !isReportFinished(report),
        hash,
        withdrawalID,
        transactionThreadReportID,
        transactionType,
        ...(isSameAmount ? {groupAmount, groupCurrency, groupExchangeRate} : amount),
    };
}

function copyExpense(data: Data, transactionID: string, listsReports: boolean): void {
    const key = memberKey(TRANSACTION, transactionID);
    const [found, expense] = [readTransactionEntry(data, transactionID), getTransaction(transactionID)];
    if (found && found.reportID !== expense?.reportID) {
        dropActionOf(data, found);
    }
    if (!expense || (listsReports && !readReportEntry(data, expense.reportID))) {
        delete data[key];
        return;
    }
    const report = getReport(expense.reportID) ?? readReportEntry(data, expense.reportID);
    const place = {policyID: report?.policyID, managerID: report?.managerID ?? undefined, isFromOneTransactionReport: report?.transactionCount === 1};
    data[key] = {...keepSearchFields(found, expense, report), ...place, ...expense};
    data[memberKey(TRANSACTION_VIOLATIONS, transactionID)] = getStoredViolations(transactionID);
    if (report && !readReportEntry(data, report.reportID)) {
        data[memberKey(REPORT, report.reportID)] = report;
        data[memberKey(POLICY, report.policyID ?? '')] ??= getPolicy(report.policyID);
    }
    const placeID = isExpenseUnreported(expense) ? findSelfDMReportID() : expense.reportID;
    const action = getIOUActionForReportID(placeID, transactionID);
    putAction(data, placeID, action);
    putAction(data, action?.childReportID, getReportAction(action?.childReportID, expense.comment?.hold));
}

function copyInto(hash: number, snapshot: SearchResultsSnapshot, keys: readonly string[]): void {
    const listsReports = snapshot.search?.type === CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT;
    const idsOf = (collection: string) => keys.filter((key) => key.startsWith(collection)).map((key) => key.slice(collection.length));
    const reportIDs = idsOf(REPORT).filter((reportID) => readReportEntry(snapshot.data, reportID));
    const movedOn = reportIDs.flatMap(getReportTransactions).filter(({transactionID}) => readTransactionEntry(snapshot.data, transactionID)?.canDelete);
    // A report is listed with all its expenses, also with one that has just come.
    const changedIDs = [...idsOf(TRANSACTION), ...idsOf(TRANSACTION_VIOLATIONS), ...movedOn.map(({transactionID}) => transactionID)];
    const transactionIDs = [...new Set(changedIDs)].filter(
        (transactionID) =>
            readTransactionEntry(snapshot.data, transactionID) || (listsReports && readReportEntry(snapshot.data, getTransaction(transactionID)?.reportID)),
    );
    if (reportIDs.length + transactionIDs.length === 0) {
        return;
    }
    const data = {...snapshot.data};
    for (const reportID of reportIDs) {
        const report = getReport(reportID);
        // Of some reports the store has only a field or two, such as when they were last read.
        if (!report || report.type) {
            data[memberKey(REPORT, reportID)] = report;
        }
        if (report) {
            introducePeople(data, report);
        }
        // They tell whether and when the report has reached the books.
        for (const action of listActions(getAllReportActions(reportID)).filter(isExportStep)) {
            putAction(data, reportID, action);
        }
    }
    for (const transactionID of transactionIDs) {
        copyExpense(data, transactionID, listsReports);
    }
    Korund.set(memberKey(SNAPSHOT, hash), {...snapshot, data});
}

function copyChanges(): void {
    const keys = [...changedKeys];
    changedKeys = new Set();
    for (const [hash, snapshot] of listFollowed()) {
        copyInto(hash, snapshot, keys);
    }
}

function noteChange(_value: unknown, key: string): void {
    if (changedKeys.size === 0) {
        Promise.resolve().then(copyChanges);
    }
    changedKeys.add(key);
}

const isOutdated = (found: object, record: object | undefined) => !!record && !isEqual({...found, ...record}, found);

/** Results that lie on the disk may be older than the store. What only they have stays. */
async function catchUp(hash: number): Promise<void> {
    const key = memberKey(SNAPSHOT, hash);
    await Korund.load();
    await Korund.load([key]);
    const snapshot = Korund.get(key);
    if (snapshot?.data) {
        const {reports, transactions} = listEntries(snapshot.data);
        copyInto(hash, snapshot, [
            ...reports.flatMap((found) => (isOutdated(found, getReport(found.reportID)) ? memberKey(REPORT, found.reportID) : [])),
            ...transactions.flatMap((found) => (isOutdated(found, getTransaction(found.transactionID)) ? memberKey(TRANSACTION, found.transactionID) : [])),
        ]);
    }
}

/** `search` does this. A page that shows stored results without searching calls it itself. */
export function followStore(hash: number): void {
    if (followedHashes.length === 0) {
        Korund.connect({key: REPORT, initWithStoredValues: false, callback: noteChange});
        Korund.connect({key: TRANSACTION, initWithStoredValues: false, callback: noteChange});
        Korund.connect({key: TRANSACTION_VIOLATIONS, initWithStoredValues: false, callback: noteChange});
    }
    if (!followedHashes.includes(hash)) {
        catchUp(hash).catch((error: unknown) => Log.warn("Earlier results couldn't be read", {error}));
    }
    followedHashes = [...followedHashes.filter((known) => known !== hash), hash].slice(-MOST_FOLLOWED);
}
