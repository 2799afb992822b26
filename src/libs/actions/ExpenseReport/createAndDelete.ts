import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {NO_TOTALS} from '@/libs/actions/IOU/newExpense/report';
import {buildPreviewOf, CONFIRMED_PREVIEW, findReadTime, isChatAwaitingUser, withNextStep} from '@/libs/actions/IOU/workflow/step';
import {mergeActionUpdate, mergeReportUpdate, optimisticReportLastData} from '@/libs/actions/Report/actionUpdates';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {getReportActionText} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticEmptyReport,
    generateReportID,
    getCreationReportErrors,
    getPolicyExpenseChat,
} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getReportAction} from '@/libs/records/reportActions';
import {getChildReports, getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PersonalDetails, Policy, Report, ReportAction} from '@/types';

const {NEXT_STEP, REPORT, REPORT_ACTIONS, REPORT_METADATA, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

export function buildNewReportOptimisticData(policy: Policy, reportID: string, createdActionID: string, creator: PersonalDetails, previewID: string) {
    const chat = getPolicyExpenseChat(creator.accountID, policy.id);
    const created = getDBTime();
    const empty = buildOptimisticEmptyReport(reportID, creator.accountID, chat, previewID, policy, created);
    const {report, update: nextStepUpdate} = withNextStep({...empty, ...NO_TOTALS}, policy);
    const start = buildOptimisticCreatedReportAction(creator.login ?? '', created, createdActionID);
    const preview = buildPreviewOf(report, chat, previewID);
    const errors = getMicroSecondKorundErrorWithTranslationKey('reportChores.createFailed');
    const markOptimistic = (isOptimisticReport: boolean) => mergeUpdate(memberKey(REPORT_METADATA, reportID), {isOptimisticReport});
    // A refused report stays until its error is closed: it may be open on the screen.
    const itself = {
        optimisticData: [
            setUpdate(memberKey(REPORT, reportID), report),
            setUpdate(memberKey(REPORT_ACTIONS, reportID), {[createdActionID]: start}),
            markOptimistic(true),
        ],
        successData: [
            mergeReportUpdate(reportID, {pendingFields: {createReport: null}}),
            mergeActionUpdate(reportID, createdActionID, {pendingAction: null}),
            markOptimistic(false),
        ],
        failureData: [
            mergeReportUpdate(reportID, {
                errorFields: {createReport: errors},
                pendingFields: {createReport: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD},
                nextStep: null,
            }),
            mergeActionUpdate(reportID, createdActionID, {errors}),
        ],
    };
    return {
        optimisticReportName: report.reportName ?? '',
        parentReportID: chat?.reportID,
        reportPreviewAction: preview,
        optimisticReportData: report,
        ...joinUpdateLists(itself, takenBack([nextStepUpdate]), chat && addPreview(chat, report, preview), {
            failureData: chat ? [mergeActionUpdate(chat.reportID, previewID, {...preview, errors})] : [],
        }),
    };
}

/** A report comes to stand in a chat, as the one that takes new expenses there. */
export function addPreview({reportID: chatID}: Pick<Report, 'reportID'>, report: Report, preview: ReportAction) {
    const change = {
        iouReportID: report.reportID,
        lastMessageText: getReportActionText(preview),
        lastVisibleActionCreated: preview.created,
        lastActorAccountID: preview.actorAccountID,
        lastReadTime: findReadTime(getReport(chatID), preview),
        hasOutstandingChildRequest: isChatAwaitingUser(chatID, [report]),
    };
    return takenBack(
        [mergeActionUpdate(chatID, preview.reportActionID, preview), mergeReportUpdate(chatID, change)],
        [mergeActionUpdate(chatID, preview.reportActionID, CONFIRMED_PREVIEW)],
    );
}

/** A report leaves its chat, as far as this device has that chat. */
export function removePreview({reportID, chatReportID = '', parentReportActionID = ''}: Report): KorundUpdate[] {
    const chat = getReport(chatReportID);
    const hasPreview = !!getReportAction(chatReportID, parentReportActionID);
    const change = {
        ...(hasPreview && optimisticReportLastData(chatReportID, {[parentReportActionID]: null})),
        ...(chat?.iouReportID === reportID && {iouReportID: null}),
        hasOutstandingChildRequest: isChatAwaitingUser(chatReportID, [], reportID),
    };
    return [...(hasPreview ? [mergeActionUpdate(chatReportID, parentReportActionID, null)] : []), ...(chat ? [mergeReportUpdate(chatReportID, change)] : [])];
}

/** Begins an expense report without expenses, and gives it. */
export function createNewReport(
    creator: PersonalDetails,
    policy: Policy,
    shouldNotifyNewAction = false,
    shouldDismissEmptyReportsConfirmation = false,
): Report {
    const [reportID, reportActionID, reportPreviewReportActionID] = [generateReportID(), rand64(), rand64()];
    const {optimisticReportName, parentReportID, reportPreviewAction, optimisticReportData, ...lists} = buildNewReportOptimisticData(
        policy,
        reportID,
        reportActionID,
        creator,
        reportPreviewReportActionID,
    );
    if (shouldDismissEmptyReportsConfirmation) {
        Korund.merge(KORUNDKEYS.NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED, true);
    }
    write(
        WRITE_COMMANDS.CREATE_APP_REPORT,
        {
            reportName: optimisticReportName,
            type: CONST.REPORT.TYPE.EXPENSE,
            policyID: policy.id,
            reportID,
            reportActionID,
            reportPreviewReportActionID,
            ...(shouldDismissEmptyReportsConfirmation && {shouldDismissEmptyReportsConfirmation}),
        },
        lists,
    );
    if (shouldNotifyNewAction) {
        notifyNewAction(parentReportID, creator.accountID, reportPreviewAction);
    }
    return optimisticReportData;
}

/** The threads below a report, and those below them. */
export function listThreadsBelow(reportID: string, seen = new Set([reportID])): Report[] {
    return getChildReports(reportID).flatMap((child) =>
        seen.has(child.reportID) ? [] : [child, ...listThreadsBelow(child.reportID, seen.add(child.reportID))],
    );
}

/** Deletes a report with its expenses and their threads. */
export function deleteAppReport(reportID: string | undefined): void {
    const report = getReport(reportID);
    if (!report) {
        return;
    }
    const gone = [report, ...listThreadsBelow(report.reportID)];
    const optimisticData = [
        ...removePreview(report),
        ...gone.map((each) => setUpdate(memberKey(REPORT, each.reportID), null)),
        setUpdate(memberKey(NEXT_STEP, report.reportID), null),
        ...getReportTransactions(reportID).flatMap(({transactionID}) => [
            setUpdate(memberKey(TRANSACTION, transactionID), null),
            setUpdate(memberKey(TRANSACTION_VIOLATIONS, transactionID), null),
        ]),
    ];
    // Messages may lie only on disk, from where a refusal could not bring them back.
    const successData = gone.map((each) => setUpdate(memberKey(REPORT_ACTIONS, each.reportID), null));
    if (getCreationReportErrors(report)) {
        // The server has never had it.
        Korund.update([...optimisticData, ...successData]);
        return;
    }
    const {chatReportID = '', parentReportActionID = ''} = report;
    const errors = getMicroSecondKorundErrorWithTranslationKey('iou.error.other');
    // The answer that has confirmed it may have come before the refusal that brings it back.
    const failureData = getReportAction(chatReportID, parentReportActionID)
        ? [mergeActionUpdate(chatReportID, parentReportActionID, {...CONFIRMED_PREVIEW, errors})]
        : [];
    write(WRITE_COMMANDS.DELETE_APP_REPORT, {reportID: report.reportID}, joinUpdateLists(takenBack(optimisticData, successData), {failureData}));
}
