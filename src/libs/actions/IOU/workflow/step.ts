import {CONST} from '@/CONST';
import type {KorundUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages/types';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getOneTransactionThreadReport, getReportActionText, isRefusedStep, listActions} from '@/libs/model/ReportActionsUtils';
import {buildOptimisticReportPreview, getReadTimeAfterStep, listCountedExpenses, type ReportPreviewAction} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport, getReportsOfChat} from '@/libs/records/reports';
import {getStoredViolations} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, Policy, Report, ReportAction, TransactionViolations} from '@/types';
import {isBlocking, predictNextStep, setNextStepUpdate, waitsForUser} from '../newExpense/verdicts';

const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The server never tells these fields of a preview, so nothing would keep them true. */
export const CONFIRMED_PREVIEW = {pendingAction: null, isOptimisticAction: null, accountID: null, reportID: null};

/** The report as it is now. What a screen hands over doesn't know of a press a moment ago; only a search's report may be missing in the store. */
export function readCurrent(report: Maybe<Report>): Report | undefined {
    return getReport(report?.reportID) ?? (report?.reportID ? report : undefined);
}

/** A report with what is to happen next, and the same in parts for its own record. */
export function withNextStep(report: Report, policy: Maybe<Policy>, violations?: readonly TransactionViolations[]): {report: Report; update: KorundUpdate} {
    const listViolations = () => violations ?? listCountedExpenses(report.reportID).map(({transactionID}) => getStoredViolations(transactionID));
    const {keyed, inParts} = predictNextStep(report, policy ?? undefined, () => listViolations().some((list) => isBlocking(list)));
    return {report: {...report, nextStep: keyed}, update: setNextStepUpdate(report.reportID, inParts)};
}

/** Whether some report of a chat waits for the user, once these have changed, come or gone. */
export function isChatAwaitingUser(chatID: string, changed: readonly Report[], goneID?: string): boolean {
    const isOther = ({reportID}: Report) => reportID !== goneID && !changed.some((report) => report.reportID === reportID);
    return changed.some(waitsForUser) || getReportsOfChat(chatID).some((report) => isOther(report) && waitsForUser(report));
}

export function describePreviewOf({stateNum, statusNum, managerID, ownerAccountID, transactionCount}: Report) {
    return {
        childStateNum: stateNum,
        childStatusNum: statusNum,
        childOwnerAccountID: ownerAccountID,
        childManagerAccountID: managerID ?? undefined,
        childMoneyRequestCount: transactionCount,
    };
}

/** What stands for a report in the chat that it begins in or moves to. */
export function buildPreviewOf(report: Report, chat: Maybe<Report>, reportActionID?: string): ReportPreviewAction {
    return {...buildOptimisticReportPreview(chat, report, '', undefined, undefined, reportActionID), ...describePreviewOf(report)};
}

/** An approver need not be in the chat of the one who has spent the money, and then has nothing of it to change. */
function buildChatUpdates(report: Report, siblings: readonly Report[]): KorundUpdate[] {
    const {chatReportID, parentReportID = '', parentReportActionID = ''} = report;
    const chat = getReport(chatReportID);
    return [
        ...(getReportAction(parentReportID, parentReportActionID) ? [mergeActionUpdate(parentReportID, parentReportActionID, describePreviewOf(report))] : []),
        ...(chat ? [mergeReportUpdate(chat.reportID, {hasOutstandingChildRequest: isChatAwaitingUser(chat.reportID, [report, ...siblings])})] : []),
    ];
}

/** An entry in a report's history. When it is refused, it stays to show the error until the next step, which then answers for itself. */
export function recordAction(reportID: string, action: ReportAction, error: PlainTranslationKey = 'iou.error.other'): UpdateLists {
    const {reportActionID} = action;
    const refused = listActions(getAllReportActions(reportID)).filter(isRefusedStep);
    return {
        optimisticData: [...refused.map((old) => mergeActionUpdate(reportID, old.reportActionID, null)), mergeActionUpdate(reportID, reportActionID, action)],
        successData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null, isOptimisticAction: null})],
        failureData: [mergeActionUpdate(reportID, reportActionID, {errors: getMicroSecondKorundErrorWithTranslationKey(error)})],
    };
}

/** A long chat is gone through only while it has something new. */
function listUnread({reportID, lastReadTime = '', lastVisibleActionCreated = ''}: Report): ReportAction[] {
    return lastVisibleActionCreated > lastReadTime ? listActions(getAllReportActions(reportID)).filter(({created}) => created > lastReadTime) : [];
}

/** Up to when the user has read a chat or report in which they do something. The thread of its only expense is read with it. */
export function findReadTime(report: Maybe<Report>, {created}: ReportAction, thread?: Report): string {
    const unread = [report, thread].flatMap((chat) => (chat ? listUnread(chat) : []));
    return getReadTimeAfterStep(report?.lastReadTime, created, getCurrentUserAccountID(), unread);
}

/** What a step does to a report, with its next step and its last message. */
export function changeReport(before: Report, change: Partial<Report>, {nextStep}: Report, action: ReportAction, isPartial = false): UpdateLists {
    const {reportID} = before;
    const update = mergeReportUpdate(reportID, {
        ...(!getReport(reportID) && before),
        ...change,
        // What the step before it had and this one hasn't must go.
        nextStep: {actorAccountID: null, eta: null, ...nextStep},
        lastMessageText: getReportActionText(action),
        lastVisibleActionCreated: action.created,
        lastActorAccountID: action.actorAccountID,
        lastReadTime: findReadTime(before, action, getOneTransactionThreadReport(before)),
        pendingFields: {nextStep: UPDATE, ...(isPartial && {partial: UPDATE})},
    });
    return takenBack([update], [mergeReportUpdate(reportID, {pendingFields: {nextStep: null, partial: null}})]);
}

export type Step = {
    report: Report;
    policy: Maybe<Policy>;
    change: Partial<Report>;
    action: ReportAction;
    error?: PlainTranslationKey;
    /** Holds count again, or still, while the server has not answered. */
    isPartial?: boolean;
    /** Reports that the step makes in the same chat. */
    siblings?: readonly Report[];
};

/** One step of a report's workflow: its state, next step, history, preview and the mark on its chat. Nothing is written. */
export function buildStep({report, policy, change, action, error, isPartial, siblings = []}: Step): UpdateLists {
    const next = withNextStep({...report, ...change}, policy);
    return joinUpdateLists(
        changeReport(report, change, next.report, action, isPartial),
        takenBack([next.update, ...buildChatUpdates(next.report, siblings)]),
        recordAction(report.reportID, action, error),
    );
}
