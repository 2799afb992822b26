import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund/types';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {listDuplicateIDs, withoutDuplicate} from '@/libs/model/ViolationsUtils/facts/marks';
import {withoutViolations} from '@/libs/model/ViolationsUtils/facts/tagViolations';
import type {Report, ReportAction, Transaction, TransactionViolations, ValueOf, ViolationName} from '@/types';
import {buildComment, buildEvent} from '../../records/builders';
import {getNextTime, readAlong, readOwnMessage, updateLastMessage, updateThreadParents} from '../../records/chats/chats';
import {createExpenseThread} from '../../records/reports/expenseReports';
import {getStoredAmount, toStoredAmount} from '../../records/reports/moneyReports';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {describeAncestors, describeMessages, describeReport, describeTransactions} from '../../records/views';
import {getMerchant} from '../../search/fields';
import {answerAboutTrackedExpense} from '../chat/whispers';
import type {Call, Step} from '../command';
import {id, optional, type ParametersOf} from '../parameters';

// Steps that the commands which change an expense have in common.

const {COLLECTION} = KORUNDKEYS;
const {UNREPORTED_REPORT_ID} = CONST.REPORT;

export type ExpenseChange = Partial<Record<keyof Transaction, unknown>>;

export function changeExpense(call: Call, {transactionID, reportID}: Transaction, change: ExpenseChange): void {
    // An edited amount of zero reads as none, so the first amount has to go.
    call.records.mergeExpense(transactionID, {...change, ...(change.modifiedAmount === 0 && {amount: 0})});
    if (reportID && reportID !== UNREPORTED_REPORT_ID) {
        refreshExpenseReport(call.records, reportID, call.now, [transactionID]);
    }
}

// Its thread

export function findThreadID({store}: Step, transactionID: string): string | undefined {
    const threadID = store.findActionOfExpense(transactionID)?.action.childReportID;
    return threadID && store.getReport(threadID) ? threadID : undefined;
}

export const newThreadIDs = {transactionThreadReportID: optional(id), createdReportActionIDForThread: optional(id)};

/** Makes the thread that the app has made, unless somebody else was quicker. */
export function ensureThread(call: Call, transactionID: string, sent: ParametersOf<typeof newThreadIDs>): void {
    const {transactionThreadReportID: threadID, createdReportActionIDForThread: createdActionID} = sent;
    const saved = call.store.findActionOfExpense(transactionID);
    const place = saved && call.store.getReport(saved.reportID);
    if (!place || !threadID || !createdActionID) {
        return;
    }
    const existingID = findThreadID(call, transactionID);
    if (existingID) {
        // What is waiting on the device for its own thread is sent to this one.
        call.records.tell(
            call.accountID,
            ...(existingID === threadID ? [] : [mergeUpdate(memberKey(COLLECTION.REPORT, threadID), {preexistingReportID: existingID})]),
            ...describeMessages(call.store, call.accountID, saved.reportID, [saved.action]),
            ...describeReport(call.store, call.accountID, existingID),
        );
        return;
    }
    const action = call.records.mergeAction(saved, {childReportID: threadID, childType: CONST.REPORT.TYPE.CHAT});
    createExpenseThread(call.records, place, action, threadID, createdActionID);
}

function addToThread(call: Call, transactionID: string, build: (created: string) => ReportAction, shouldNotify = false): void {
    const threadID = findThreadID(call, transactionID);
    if (!threadID) {
        return;
    }
    const action = build(getNextTime(call.records, threadID, call.now));
    call.records.addAction(threadID, action, {shouldNotify});
    updateLastMessage(call.records, threadID);
    if (action.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) {
        updateThreadParents(call.records, threadID);
    }
    call.records.mergeOwn(memberKey(COLLECTION.REPORT, threadID), {lastReadTime: action.created});
}

/** An entry in the thread of an expense, where it has one, under the ID that the app has shown it with. */
export function tellInThread(call: Call, transactionID: string, name: ReportAction['actionName'], words: string, actionID?: string, details?: object): void {
    addToThread(call, transactionID, (created) => buildEvent(created, call.accountID, name, words, details, actionID));
}

export function giveReason(call: Call, transactionID: string, html: string, actionID: string): void {
    addToThread(call, transactionID, (created) => buildComment(created, call.accountID, html, undefined, actionID), true);
}

/**
 * An expense is no longer on a report that somebody has submitted. The report says so, since its sum isn't the one that was handed in.
 * What is still being put together needs no such entry.
 */
function tellInSubmitted({records, accountID, now}: Step, from: Report | undefined, name: ReportAction['actionName'], words: string, details: object): void {
    if (from?.type === CONST.REPORT.TYPE.EXPENSE && from.statusNum !== CONST.REPORT.STATUS_NUM.OPEN) {
        const action = buildEvent(getNextTime(records, from.reportID, now), accountID, name, words, details);
        records.addAction(from.reportID, action);
        updateLastMessage(records, from.reportID);
        readOwnMessage(records, from.reportID, action);
    }
}

const nameExpense = (transaction: Transaction) => ({currency: getCurrency(transaction), merchant: getMerchant(transaction) ?? ''});

/** @param whisperedTo the only ones who have seen it there, if not everybody has */
export function tellOfLeaving(
    call: Step,
    from: Report | undefined,
    transaction: Transaction,
    cause: ValueOf<typeof CONST.REPORT.LEAVING_CAUSE>,
    toReportID: string,
    whisperedTo?: number[],
): void {
    const amount = toStoredAmount(from, getStoredAmount(transaction));
    const details = {cause, toReportID, amount, ...nameExpense(transaction), ...(whisperedTo && {whisperedTo})};
    tellInSubmitted(call, from, CONST.REPORT.ACTIONS.TYPE.MOVED_TRANSACTION, 'took an expense off this report', details);
}

export function tellOfDeletion(call: Step, from: Report | undefined, transaction: Transaction): void {
    const details = {amount: getStoredAmount(transaction), ...nameExpense(transaction)};
    tellInSubmitted(call, from, CONST.REPORT.ACTIONS.TYPE.DELETED_TRANSACTION, 'deleted an expense', details);
}

// Its violations

export function changeViolations(call: Step, transactionID: string, change: (violations: TransactionViolations) => TransactionViolations): void {
    const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
    const transaction = call.store.getTransaction(transactionID);
    if (transaction) {
        call.records.merge(key, change(call.store.get(key) ?? []));
        refreshExpenseReport(call.records, transaction.reportID ?? UNREPORTED_REPORT_ID, call.now);
    }
}

export function removeViolation(call: Step, transactionID: string, name: ViolationName): void {
    changeViolations(call, transactionID, (violations) => withoutViolations(violations, [name]));
}

export function findDuplicateIDs({store}: Step, transactionID: string): string[] {
    return listDuplicateIDs(store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? []);
}

/** The expense is no longer a duplicate of any other, nor they of it. */
export function unlinkDuplicates(call: Step, transactionID: string): void {
    const duplicateIDs = findDuplicateIDs(call, transactionID);
    for (const duplicateID of duplicateIDs) {
        changeViolations(call, duplicateID, (violations) => withoutDuplicate(violations, transactionID));
    }
    if (duplicateIDs.length > 0) {
        removeViolation(call, transactionID, CONST.VIOLATIONS.DUPLICATED_TRANSACTION);
    }
}

// Its end

/** A report with its messages goes, also from the device of the one who acts. */
export function removeReport({accountID, records, store}: Step, reportID: string): void {
    const people = new Set([accountID, ...store.listReportMembers(reportID)]);
    for (const action of store.actions.readPage(reportID, Number.MAX_SAFE_INTEGER).actions) {
        store.actions.remove(action.reportActionID);
    }
    const keys = [COLLECTION.NEXT_STEP, COLLECTION.REPORT].map((collection) => memberKey<unknown>(collection, reportID));
    for (const key of keys) {
        store.set(key, undefined);
    }
    for (const person of people) {
        store.setOwn(person, memberKey(COLLECTION.REPORT, reportID), undefined);
        records.tell(person, ...[...keys, memberKey<unknown>(COLLECTION.REPORT_ACTIONS, reportID)].map((key) => setUpdate(key, null)));
    }
}

/** An expense has left a report, or the chat with oneself, where the assistant may still be asking about it. */
export function tidyPlace(call: Step, transactionID: string, report: Report | undefined): void {
    if (report) {
        updateLastMessage(call.records, report.reportID);
    } else {
        answerAboutTrackedExpense(call, transactionID, CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION.NOTHING);
    }
}

/** Takes an expense off its report for good, with its thread. The caller has checked the right. */
export function removeExpense(call: Step, transactionID: string, report: Report | undefined): void {
    const saved = call.store.findActionOfExpense(transactionID);
    const threadID = findThreadID(call, transactionID);
    unlinkDuplicates(call, transactionID);
    call.records.remove(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID));
    call.records.remove(memberKey(COLLECTION.TRANSACTION, transactionID));
    if (threadID) {
        // They may have opened it without joining it.
        for (const accountID of call.store.listReportMembers(report?.reportID ?? '')) {
            call.records.tell(accountID, setUpdate(memberKey(COLLECTION.REPORT, threadID), null));
        }
        removeReport(call, threadID);
    }
    if (saved) {
        call.records.removeAction(saved);
    }
    tidyPlace(call, transactionID, report);
    if (report) {
        refreshExpenseReport(call.records, report.reportID, call.now);
    }
}

// The answer

/** A report, as far as the app has guessed at it. An admin who is not among its members hears of no change, and gets all of it. */
function describeGuessed({accountID, records, store}: Call, reportID: string): KorundUpdate[] {
    if (!records.canRead(reportID)) {
        return [];
    }
    const report = records.report(reportID);
    const guessed = mergeUpdate(memberKey(COLLECTION.REPORT, reportID), {
        ...report,
        ...(report.nextStep && {nextStep: {actorAccountID: null, eta: null, ...report.nextStep}}),
    });
    if (!store.isReportMember(reportID, accountID)) {
        readAlong(records, reportID);
        return [guessed, ...describeReport(store, accountID, reportID), ...describeAncestors(store, accountID, reportID)];
    }
    const chatKey = memberKey(COLLECTION.REPORT, report.chatReportID ?? '');
    const isInChat = !!report.nextStep && store.isReportMember(report.chatReportID ?? '', accountID);
    const hasOutstandingChildRequest = !!store.getOwn(accountID, chatKey)?.hasOutstandingChildRequest;
    return isInChat ? [guessed, mergeUpdate(chatKey, {hasOutstandingChildRequest})] : [guessed];
}

/**
 * These expenses with their reports and threads as they are now. What the app has shown at once may rest on writes that were refused,
 * or on what somebody else has changed since, and a change tells only what was different here.
 */
export function answerAbout(call: Call, transactionIDs: readonly string[], ...otherReportIDs: Array<string | undefined>): {korundData: KorundUpdate[]} {
    const {accountID, records, store} = call;
    const seen = transactionIDs
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .filter(({transactionID, reportID = ''}) => store.getTransactionOwner(transactionID) === accountID || records.canRead(reportID));
    const reportIDs = [...seen.flatMap(({transactionID, reportID}) => [reportID, findThreadID(call, transactionID)]), ...otherReportIDs];
    return {
        korundData: [
            ...seen.map(({transactionID}) => setUpdate(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID), null)),
            ...describeTransactions(
                store,
                accountID,
                seen.map(({transactionID}) => transactionID),
            ),
            ...[...new Set(reportIDs)].flatMap((reportID) => (reportID ? describeGuessed(call, reportID) : [])),
        ],
    };
}
