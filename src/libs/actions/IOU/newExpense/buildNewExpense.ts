import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getPersonalDetailsKorundDataForOptimisticUsers} from '@/libs/model/PersonalDetailsUtils';
import {getReportActionText, getReportPreviewAction, isReportPreviewAction, listActions} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticMoneyRequestEntities,
    buildOptimisticReportPreview,
    type IOUAction,
    isInvoiceReport,
    isOptimisticPersonalDetail,
    isSelfDM,
    type ReportPreviewAction,
    updateReportPreview,
} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {Parser} from '@/libs/text/Parser';
import type {Report, ReportAction, Transaction} from '@/types';
import {getFieldViolationsKorundData} from '../fieldViolations';
import {getReceiptError} from '../receiptError';
import {getSearchKorundUpdate} from '../searchUpdate';
import {findReadTime} from '../workflow/step';
import {rememberChoices} from './habits';
import {addToReport, beginReport, NO_TOTALS, withFirstApprover} from './report';
import {buildTransaction} from './transaction';
import type {Destination, NewExpense, NewExpenseOptions} from './types';
import {UpdateCollector} from './UpdateCollector';
import {findNextStep, findViolations, isUserAwaited, setNextStepUpdate} from './verdicts';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {CREATE, PAY, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

export function describeLastMessage(action: ReportAction) {
    return {lastMessageText: getReportActionText(action), lastVisibleActionCreated: action.created, lastActorAccountID: action.actorAccountID};
}

/** The first action of a report that the server may not have yet. */
function findUnconfirmedStart(report: Report | undefined): ReportAction | undefined {
    return report?.pendingFields?.createChat || report?.pendingFields?.createReport
        ? listActions(getAllReportActions(report.reportID)).find(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.CREATED)
        : undefined;
}

function findPreview({chat, report}: Destination): ReportPreviewAction | undefined {
    const parent = getReportAction(chat.reportID, report?.parentReportActionID);
    return isReportPreviewAction(parent) ? parent : report && getReportPreviewAction(chat.reportID, report.reportID);
}

function choosePreviewID({destination, optimisticReportPreviewActionID: wanted}: NewExpenseOptions): string {
    return destination.report?.parentReportActionID || (wanted && !getReportAction(destination.chat.reportID, wanted) ? wanted : rand64());
}

function buildActions(options: NewExpenseOptions, report: Report | undefined, transaction: Transaction) {
    const {destination, expense, moved, paymentType, optimisticCreatedReportActionID, shouldGenerateTransactionThreadReport} = options;
    return buildOptimisticMoneyRequestEntities({
        iouReport: report ?? {...destination.chat, policyID: undefined},
        type: paymentType ? PAY : report ? CREATE : TRACK,
        amount: expense.amount,
        currency: expense.currency,
        comment: Parser.htmlToText(transaction.comment?.comment ?? ''),
        payeeEmail: getCurrentUserEmail(),
        participants: destination.person ? [destination.person] : [],
        transactionID: transaction.transactionID,
        paymentType,
        isSendMoneyFlow: !!paymentType,
        isPersonalTrackingExpense: !report,
        existingTransactionThreadReportID: moved?.action.childReportID,
        linkedTrackedExpenseReportAction: moved && {...moved.action, errors: undefined},
        optimisticCreatedReportActionID,
        shouldGenerateTransactionThreadReport: !!moved || shouldGenerateTransactionThreadReport,
    });
}

/** Gives the ID of the action that the report begins with, for as long as the server may need it. */
export function saveReport(
    updates: UpdateCollector,
    {report, change, isNew, createdAction}: {report: Report; change: Partial<Report>; isNew: boolean; createdAction: ReportAction},
    whenRefused?: MergeInput<Report>,
): string | undefined {
    const unconfirmed = findUnconfirmedStart(getReport(report.reportID));
    if (isNew) {
        const first = unconfirmed ? {...unconfirmed, errors: null} : createdAction;
        updates.makeReport({...report, ...change}, first, whenRefused);
        return first.reportActionID;
    }
    // What the step before had and this one hasn't must go.
    const nextStep = change.nextStep && {actorAccountID: null, eta: null, ...change.nextStep};
    updates.change(mergeReportUpdate(report.reportID, {...change, nextStep}));
    if (unconfirmed) {
        updates.confirmReport(report.reportID, unconfirmed.reportActionID);
    }
    return unconfirmed?.reportActionID;
}

export function saveTransaction(updates: UpdateCollector, {expense, retry}: NewExpenseOptions, transaction: Transaction): void {
    const key = memberKey(TRANSACTION, transaction.transactionID);
    const {receipt} = expense;
    const errors = getReceiptError(receipt, receipt?.name ?? receipt?.filename, !!retry, updates.errorKey, retry?.action, retry?.params);
    const pendingFields = Object.fromEntries(Object.keys(expense.pendingFields ?? {}).map((field) => [field, null]));
    updates.make(setUpdate(key, transaction), mergeUpdate(key, {errors, pendingFields, pendingAction: transaction.pendingAction}));
    updates.onSuccess(mergeUpdate(key, {pendingAction: null, pendingFields}));
}

function buildPreview({destination}: NewExpenseOptions, report: Report, transaction: Transaction): ReportPreviewAction {
    const description = transaction.comment?.comment ?? '';
    const existing = findPreview(destination);
    return {
        ...(existing
            ? updateReportPreview(report, existing, false, description, transaction)
            : buildOptimisticReportPreview(destination.chat, report, description, transaction, undefined, report.parentReportActionID)),
        childMoneyRequestCount: report.transactionCount,
        childOwnerAccountID: report.ownerAccountID,
        childManagerAccountID: report.managerID ?? undefined,
    };
}

function savePreview(updates: UpdateCollector, {chat, report}: Destination, preview: ReportPreviewAction): void {
    if (!report) {
        updates.makeAction(chat.reportID, preview);
    } else if (getReportAction(chat.reportID, preview.reportActionID)) {
        updates.change(mergeActionUpdate(chat.reportID, preview.reportActionID, preview));
        updates.confirmAction(chat.reportID, preview.reportActionID);
    } else {
        return;
    }
    // The server never tells these, so nothing would keep them true.
    const ownFields = {accountID: null, childRecentReceiptTransactionIDs: null, originalMessage: {whisperedTo: null}};
    updates.onSuccess(mergeActionUpdate(chat.reportID, preview.reportActionID, ownFields));
}

/** Somebody who was named by their login has a made-up account here until the server tells the real one. */
export function saveStranger(updates: UpdateCollector, {person}: Pick<Destination, 'person'>, reportIDs: string[]): void {
    if (!person?.login || !isOptimisticPersonalDetail(person.accountID)) {
        return;
    }
    const {optimisticData, finallyData} = getPersonalDetailsKorundDataForOptimisticUsers([person.login], [person.accountID], formatPhoneNumber);
    for (const update of optimisticData) {
        updates.make(update);
    }
    updates.onSuccess(...finallyData, ...reportIDs.map((reportID) => mergeReportUpdate(reportID, {participants: {[person.accountID]: null}})));
}

/** The report with the expense on it: its totals, who owes, and what is to happen next. */
function settleReport(updates: UpdateCollector, options: NewExpenseOptions, before: Report, transaction: Transaction): Report {
    const {destination, paymentType} = options;
    const approved = destination.report ? before : withFirstApprover(before, destination, transaction);
    const report = addToReport(approved, transaction, paymentType ? (before.ownerAccountID ?? 0) : getCurrentUserAccountID());
    const violations = findViolations(options, transaction, report);
    const {keyed, inParts} = findNextStep(options, report, violations);
    updates.change(setNextStepUpdate(report.reportID, inParts));
    if (violations.length > 0) {
        updates.change(setUpdate(memberKey(TRANSACTION_VIOLATIONS, transaction.transactionID), violations));
    }
    if (!destination.report && destination.policy) {
        updates.change(...getFieldViolationsKorundData(report).optimisticData);
    }
    return {...report, nextStep: keyed};
}

function describeReportChange(report: Report, action: IOUAction): Partial<Report> {
    const {total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal, transactionCount, ownerAccountID, managerID, nextStep} = report;
    const totals = {total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal, transactionCount};
    return {...totals, ownerAccountID, managerID, nextStep, ...describeLastMessage(action), lastReadTime: findReadTime(report, action)};
}

function describeChatChange({chat, report: before}: Destination, report: Report | undefined, newest: ReportAction): Partial<Report> {
    // The preview of an older report keeps its place among the messages.
    const isNewest = !before || newest.created >= (chat.lastVisibleActionCreated ?? '');
    return {
        ...(isNewest && describeLastMessage(newest)),
        ...(!before && {lastReadTime: findReadTime(chat, newest)}),
        ...(report && {hasOutstandingChildRequest: isUserAwaited(chat, report, before)}),
        ...(report && !before && {iouReportID: report.reportID}),
    };
}

/**
 * Everything that a new expense brings with it, whichever way it is made: its chat, report and thread where they are new, the actions, the
 * preview, totals, violations, the next step and its row in the open search. Nothing is written. Call it right before the write.
 */
export function buildNewExpense(options: NewExpenseOptions): NewExpense {
    const {destination, moved} = options;
    const {chat, isNewChat} = destination;
    const updates = new UpdateCollector(!moved);
    const before = isSelfDM(chat) ? undefined : (destination.report ?? beginReport(options, choosePreviewID(options)));
    const transaction = buildTransaction(options, before);
    const report = before && settleReport(updates, options, before, transaction);
    const [chatStart, reportStart, iouAction, thread, threadStart] = buildActions(options, report, transaction);
    const place = report ?? chat;

    const createdIOUReportActionID =
        report &&
        saveReport(
            updates,
            {report, change: describeReportChange(report, iouAction), isNew: !destination.report, createdAction: reportStart},
            // An expense that was refused counts nowhere, and a payment has not been made.
            {...NO_TOTALS, nextStep: null, ...(options.paymentType && {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED})},
        );
    const preview = report && buildPreview(options, report, transaction);
    const createdChatReportActionID = saveReport(
        updates,
        {report: chat, change: describeChatChange(destination, report, preview ?? iouAction), isNew: isNewChat, createdAction: chatStart},
        {iouReportID: null, hasOutstandingChildRequest: null},
    );
    if (preview) {
        savePreview(updates, destination, preview);
    }
    updates.makeAction(place.reportID, iouAction);
    saveTransaction(updates, options, transaction);
    if (thread && threadStart) {
        updates.makeReport(thread, threadStart);
    } else if (thread && getReport(thread.reportID)) {
        const {parentReportID, parentReportActionID, chatReportID, policyID} = thread;
        updates.change(mergeReportUpdate(thread.reportID, {parentReportID, parentReportActionID, chatReportID, policyID}));
    }
    saveStranger(updates, destination, [chat.reportID, place.reportID]);
    updates.change(...rememberChoices(options, transaction));

    const searchRow = getSearchKorundUpdate({
        participant: destination.person ?? {accountID: CONST.DEFAULT_NUMBER_ID},
        transaction,
        iouReport: report,
        iouAction,
        policy: destination.policy,
        transactionThreadReportID: thread?.reportID,
        isFromOneTransactionReport: report?.transactionCount === 1,
        isInvoice: isInvoiceReport(report),
    });
    updates.change(...(searchRow?.optimisticData ?? []));
    updates.onSuccess(...(searchRow?.successData ?? []));

    return {
        chatReport: chat,
        iouReport: report,
        transaction,
        iouAction,
        reportPreviewAction: preview,
        iouCreatedAction: report && !destination.report ? reportStart : undefined,
        ids: {
            transactionID: transaction.transactionID,
            reportActionID: iouAction.reportActionID,
            chatReportID: chat.reportID,
            iouReportID: report?.reportID ?? '',
            reportPreviewReportActionID: preview?.reportActionID ?? '',
            createdChatReportActionID,
            createdIOUReportActionID,
            transactionThreadReportID: iouAction.childReportID,
            createdReportActionIDForThread: threadStart?.reportActionID,
        },
        korundData: updates.finish(),
    };
}
