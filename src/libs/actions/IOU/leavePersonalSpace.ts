import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate, optimisticReportLastData} from '@/libs/actions/Report/actionUpdates';
import {getReportActionMessage, getTrackExpenseActionableWhisper} from '@/libs/model/ReportActionsUtils';
import {buildOptimisticMovedTransactionAction} from '@/libs/model/ReportUtils';
import {getReportAction} from '@/libs/records/reportActions';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ReportAction} from '@/types';
import type {IOUFlowAction} from './navigate';

const {TRANSACTION} = KORUNDKEYS.COLLECTION;
const {NOTHING} = CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION;

export type TrackedExpense = {
    chatReportID: string;
    transactionID: string;
    reportAction: ReportAction;
    /** Looked up when it isn't given. */
    actionableWhisperReportActionID?: string;
    resolution?: IOUFlowAction | typeof NOTHING;
    isChatReportArchived?: boolean;
};

/** Takes the action of a tracked expense out of its chat, and answers the assistant's question. What becomes of the expense is the caller's business. */
export function getDeleteTrackExpenseInformation(expense: TrackedExpense): UpdateLists & {parameters: {transactionID: string; reportActionID: string}} {
    const {chatReportID, transactionID, reportAction, actionableWhisperReportActionID, resolution = NOTHING, isChatReportArchived} = expense;
    const {reportActionID} = reportAction;
    const whisper = getReportAction(chatReportID, actionableWhisperReportActionID) ?? getTrackExpenseActionableWhisper(transactionID, chatReportID);
    const answer = {message: [{...getReportActionMessage(whisper), resolution}], originalMessage: {resolution}};
    const gone = {[reportActionID]: null, ...(whisper && {[whisper.reportActionID]: null})};
    const inChat: KorundUpdate[] = [
        ...(whisper ? [mergeActionUpdate(chatReportID, whisper.reportActionID, answer)] : []),
        mergeReportUpdate(chatReportID, optimisticReportLastData(chatReportID, gone, true, isChatReportArchived)),
    ];
    // Once more on success: the answer to the write that made the action may have brought it back.
    const withoutAction = [mergeActionUpdate(chatReportID, reportActionID, null)];
    return {
        parameters: {transactionID, reportActionID},
        ...joinUpdateLists(takenBack(withoutAction, withoutAction), takenBack(inChat)),
    };
}

/** What a tracked expense leaves behind when it goes to a report, and the line in its thread that says so. */
export function getConvertTrackedExpenseInformation(expense: TrackedExpense, threadReportID: string): UpdateLists & {modifiedExpenseReportActionID: string} {
    const moved = buildOptimisticMovedTransactionAction(threadReportID, expense.chatReportID || CONST.REPORT.UNREPORTED_REPORT_ID);
    const errors = getMicroSecondKorundErrorWithTranslationKey('iou.error.genericEditFailureMessage');
    const change = (fields: Parameters<typeof mergeActionUpdate>[2]) => mergeActionUpdate(threadReportID, moved.reportActionID, fields);
    // A thread that was made for the move goes with it, so the error needs another place.
    const hadThread = !!expense.reportAction.childReportID;
    return {
        modifiedExpenseReportActionID: moved.reportActionID,
        ...joinUpdateLists(getDeleteTrackExpenseInformation(expense), {
            optimisticData: hadThread ? [change(moved)] : [],
            successData: [change({pendingAction: null})],
            failureData: [hadThread ? change({...moved, errors}) : mergeUpdate(memberKey(TRANSACTION, expense.transactionID), {errors})],
        }),
    };
}
