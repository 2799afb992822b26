import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund, type KorundUpdate} from '@/korund';
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils';
import {type Ancestor, getReportLastMessage} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, OOOEvent, ReportAction, Timezone, ValueOf} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';
import {addComment} from './addComment';

// The user's answers to what the assistant and other helpers offer in a chat.

type MentionResolution = ValueOf<typeof CONST.REPORT.ACTIONABLE_MENTION_WHISPER_RESOLUTION>;
type ReportMentionResolution = ValueOf<typeof CONST.REPORT.ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION>;

/** An answered question is no longer shown, so it can't be the chat's last message. */
function updateLastMessage(
    reportID: string,
    reportActionID: string,
    resolution: MentionResolution | ReportMentionResolution,
    isReportArchived: boolean | undefined,
): KorundUpdate {
    return mergeReportUpdate(reportID, getReportLastMessage(reportID, isReportArchived, {[reportActionID]: {originalMessage: {resolution}}}));
}

/** Answers whether to invite people who were mentioned and can't read the chat. */
export function resolveActionableMentionWhisper(
    reportID: string | undefined,
    action: Maybe<ReportAction>,
    resolution: MentionResolution,
    isReportArchived?: boolean,
): void {
    const message = getReportActionMessage(action);
    if (!reportID || !action || !message) {
        return;
    }
    const {reportActionID} = action;
    write(
        WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER,
        {reportActionID, resolution},
        takenBack([
            mergeActionUpdate(reportID, reportActionID, {message: [{...message, resolution}], originalMessage: {resolution}}),
            updateLastMessage(reportID, reportActionID, resolution, isReportArchived),
        ]),
    );
}

/** Answers whether to make a room that was mentioned and isn't there. */
export function resolveActionableReportMentionWhisper(
    reportID: string | undefined,
    action: Maybe<ReportAction>,
    resolution: ReportMentionResolution,
    isReportArchived?: boolean,
): void {
    if (!reportID || !action) {
        return;
    }
    const {reportActionID} = action;
    const lists = takenBack([
        mergeActionUpdate(reportID, reportActionID, {originalMessage: {resolution}, errors: null}),
        updateLastMessage(reportID, reportActionID, resolution, isReportArchived),
    ]);
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    write(
        WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER,
        {reportActionID, resolution},
        {...lists, failureData: [...lists.failureData, mergeActionUpdate(reportID, reportActionID, {errors})]},
    );
}

/** Answers that a tracked expense stays where it is. */
export function dismissTrackExpenseActionableWhisper(reportID: string | undefined, action: Maybe<ReportAction>): void {
    const message = getReportActionMessage(action);
    if (!reportID || !action || !message) {
        return;
    }
    const {reportActionID} = action;
    const resolution = CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION.NOTHING;
    const resolved = {...message, resolution};
    const change = {message: Array.isArray(action.message) ? [resolved] : resolved, originalMessage: {resolution}};
    write(WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER, {reportActionID}, takenBack([mergeActionUpdate(reportID, reportActionID, change)]));
}

/** The choice among the assistant's options goes to it as a comment. The list only notes it, to show it. */
export function resolveDovettaOptions(
    reportID: string | undefined,
    notifyReportID: string | undefined,
    reportActionID: string | undefined,
    value: string,
    timezone: Timezone | undefined,
    field: 'selectedCategory' | 'selectedDescription',
    ancestors: readonly Ancestor[] = [],
): void {
    if (!reportID || !reportActionID) {
        return;
    }
    addComment(reportID, notifyReportID ?? reportID, ancestors, value, timezone);
    Korund.update([mergeActionUpdate(reportID, reportActionID, {originalMessage: {[field]: value}})]);
}

/** Takes an event off the calendar bot's list of days out of office. */
export function removeEvent(reportID: string | undefined, reportActionID: string, googleEventID: string, events: readonly OOOEvent[]): void {
    if (!reportID) {
        return;
    }
    const remaining = events.filter(({id}) => id !== googleEventID);
    const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
    write(
        WRITE_COMMANDS.HORAVEL_REMOVE_OOO_EVENT,
        {googleEventID, reportActionID},
        {
            optimisticData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: UPDATE, originalMessage: {events: remaining}})],
            successData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null})],
            failureData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null, originalMessage: {events: [...events]}})],
        },
    );
}
