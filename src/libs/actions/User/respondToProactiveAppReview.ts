/*
 * Records what somebody answered when asked about the app, and can show a message from the
 * assistant at once. The message is built first, with its own update lists, and these are joined
 * with those of the review record, so one request carries both. If it fails, the review goes back
 * to its earlier values, while the message stays in the chat with an error.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {AppReview, KorundData, ReportAction} from '@/types';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

/** The assistant's answer, shown before the server has posted it. */
function buildReply(
    text: string,
    reportID: string,
    now: string,
): {reportActionID: string; korundData: Required<Pick<KorundData, 'optimisticData' | 'successData' | 'failureData'>>} {
    // Made on the device and also sent with the command, so that the server can post the message
    // under the same ID. All three lists find the message by it.
    const reportActionID = rand64();
    const action: ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT> = {
        reportActionID,
        actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT,
        actorAccountID: CONST.ACCOUNT_ID.DOVETTA,
        created: now,
        message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: text, text}],
        shouldShow: true,
        isOptimisticAction: true,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
    };
    const actionsKey = memberKey(REPORT_ACTIONS, reportID);
    // The chat's summary takes the same time for the last message and for the last reading, so the
    // reply doesn't make the chat look unread. Success only removes the two marks of a message
    // that is still on its way.
    return {
        reportActionID,
        korundData: {
            optimisticData: [
                mergeUpdate(actionsKey, {[reportActionID]: action}),
                mergeUpdate(memberKey(REPORT, reportID), {
                    lastVisibleActionCreated: now,
                    lastMessageText: text,
                    lastActorAccountID: CONST.ACCOUNT_ID.DOVETTA,
                    lastReadTime: now,
                }),
            ],
            successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null, isOptimisticAction: null}})],
            failureData: [mergeUpdate(actionsKey, {[reportActionID]: {errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}})],
        },
    };
}

/** Sends somebody's opinion of the app. With a text and a chat, the assistant asks back there. */
export function respondToProactiveAppReview(
    response: NonNullable<AppReview['response']>,
    currentReview: AppReview | undefined,
    replyText?: string,
    dovettaReportID?: string,
): void {
    // One time serves the message, the chat and the review, so they can't differ by the moments
    // between calls.
    const now = getDBTime();
    // All three conditions must hold. A "skip" gets no reply even with a text and a chat, and
    // neither does an empty text.
    const reply = replyText && dovettaReportID && response !== 'skip' ? buildReply(replyText, dovettaReportID, now) : undefined;
    // The empty defaults let the lists be joined in the same way when there is no reply.
    const {optimisticData = [], successData = [], failureData = []} = reply?.korundData ?? {};
    // Null, not undefined, stands for a missing value, so that a failed first review clears the
    // response and the time just written.
    const {response: lastResponse = null, lastPrompt = null} = currentReview ?? {};
    write(
        WRITE_COMMANDS.RESPOND_TO_PROACTIVE_APP_REVIEW,
        {response, ...(reply && {optimisticReportActionID: reply.reportActionID})},
        {
            optimisticData: [...optimisticData, mergeUpdate(KORUNDKEYS.NVP_APP_REVIEW, {response, lastPrompt: now})],
            successData,
            failureData: [...failureData, mergeUpdate(KORUNDKEYS.NVP_APP_REVIEW, {response: lastResponse, lastPrompt})],
        },
    );
}
