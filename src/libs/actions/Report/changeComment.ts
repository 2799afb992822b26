/*
 * Deletes, edits and flags comments, writing each change to the local store before the server
 * answers. The three work alike: they wait until the report's actions can be read, build
 * optimistic updates, derive from these what a refusal puts back, and send the request. Deletions
 * and edits also look at the queue, since a comment or an earlier edit may still be waiting there.
 * Refused comments take a shorter way: deletion drops them locally, and an edit adds them anew. An
 * edit that leaves no text ends as a deletion.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {clearByKey} from '@/libs/actions/CachedPDFPaths';
import {isDevelopment} from '@/libs/base/Environment';
import {
    didMessageMentionCurrentUser,
    findNewestAction,
    getLastVisibleAction,
    getReportActionHtml,
    getReportActionMessage,
    isRefusedAction,
    isThreadParentMessage,
    listActions,
    shouldReportActionBeVisible,
} from '@/libs/model/ReportActionsUtils';
import {type Ancestor, canUserPerformWriteAction, formatReportLastMessageText, getOriginalReportID, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {
    createUpdateCommentMatcher,
    resolveCommentDeletionConflicts,
    resolveDuplicationConflictAction,
    resolveEditCommentWithNewAddCommentRequest,
    write,
} from '@/libs/network/API';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getAllReportActions, getReportAction, getTextBeforeEdit} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {Parser} from '@/libs/text/Parser';
import {ROUTES} from '@/ROUTES';
import type {ApiRequest, ConflictActionData, Maybe, Message, Report, ReportAction} from '@/types';
import {countReply, mergeActionUpdate, mergeReportUpdate, optimisticReportLastData, withAllActionsOf} from './actionUpdates';
import {addComment} from './addComment';
import {deleteReportActionDraft} from './drafts';
import {handleUserDeletedLinksInHtml} from './editedLinks';
import {forgetFileOf} from './unsentFile';

const {MODERATION, RED_BRICK_ROAD_PENDING_ACTION: PENDING} = CONST;

/**
 * Shared by deletion and moderation, so it is spread into a new message and must not be changed
 * itself.
 */
const EMPTIED: Message = {translationKey: '', type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: '', text: '', isEdited: true};

/** The mark of a mention moves to the one before when its comment goes. */
function findMentionChange(reportID: string, deleted: ReportAction): {lastMentionedTime?: string | null} {
    // Only the mention that set the mark can move it. If the mark stands at 10:05 and the deleted
    // mention is from 9:40, the report's field is left alone.
    if (!didMessageMentionCurrentUser(deleted) || deleted.created !== getReport(reportID)?.lastMentionedTime) {
        return {};
    }
    const isOtherMention = (action: ReportAction) =>
        action.reportActionID !== deleted.reportActionID && didMessageMentionCurrentUser(action) && shouldReportActionBeVisible(action, action.reportActionID);
    // The comment being deleted is still in the store at this point, so it is left out by its ID.
    // Null clears the mark when no other visible mention remains.
    return {lastMentionedTime: findNewestAction(listActions(getAllReportActions(reportID)), isOtherMention)?.created ?? null};
}

/** Whoever hasn't said anything there after all takes part as little as before. */
function findFormerPart(reportID: string, {reportActionID}: ReportAction): Pick<Report, 'participants'> {
    // The former participation comes back only if the deleted comment is the single one waiting
    // for this report. With two waiting, the other still makes the user a participant, and nothing
    // is undone.
    const comments = PersistedRequests.getAll().filter(({command, data}) => command === WRITE_COMMANDS.ADD_COMMENT && data?.reportID === reportID);
    const [adding] = comments;
    if (comments.length !== 1 || adding?.data?.reportActionID !== reportActionID) {
        return {};
    }
    const former = adding.failureData?.find(({key}) => key === memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID))?.value;
    // What a refusal would have put back into this report
    return isRecord(former) && former.participants ? {participants: former.participants as Report['participants']} : {};
}

function leaveDeletedComment(reportID: string, {reportActionID, childReportID}: ReportAction): void {
    // The query is cut off, as it would spoil the exact comparisons below.
    const [path] = Navigation.getActiveRoute().split('?');
    // A link to the comment itself falls back to its report without the comment. If the comment's
    // own thread is open, the screen goes one step back.
    if (path === `/${ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID)}`) {
        Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    } else if (childReportID && path === `/${ROUTES.REPORT_WITH_ID.getRoute(childReportID)}`) {
        Navigation.goBack();
    }
}

function sendDeletion(reportID: string, action: ReportAction, ancestors: readonly Ancestor[], canWrite: boolean, isArchived: boolean): void {
    const {reportActionID} = action;
    // Used twice: here on the present queue, to learn the outcome before the updates are built,
    // and again by `write` on the requests waiting then. Both must follow the same rules, or the
    // local data would not fit what is sent.
    const resolveConflicts = (waiting: readonly ApiRequest[]) => resolveCommentDeletionConflicts(waiting, reportActionID, reportID);
    const {conflictAction} = resolveConflicts(PersistedRequests.getAll());
    // A comment that will never be sent leaves nothing behind.
    const isUnsent = conflictAction.type === 'delete' && !conflictAction.pushNewRequest;
    // Null removes the action outright. Otherwise it stays with an emptied message until the
    // server answers, and `previousMessage` keeps the old content meanwhile.
    const change = isUnsent
        ? null
        : {
              pendingAction: PENDING.DELETE,
              previousMessage: action.message,
              message: [{...EMPTIED, isDeletedParentAction: isThreadParentMessage(action)}],
              errors: null,
              linkMetadata: [],
          };
    // The change isn't in the store yet, so it is passed along. Without it the deleted comment
    // could still count as the last message.
    const lastData = optimisticReportLastData(reportID, {[reportActionID]: change}, canWrite, isArchived);
    const optimisticData = [
        mergeActionUpdate(reportID, reportActionID, change),
        mergeReportUpdate(reportID, {...lastData, ...findMentionChange(reportID, action), ...(isUnsent && findFormerPart(reportID, action))}),
        // A comment with replies stays as a placeholder, and still counts.
        ...(action.childVisibleActionCount ? [] : countReply(ancestors, lastData.lastVisibleActionCreated, PENDING.DELETE)),
    ];
    // Success removes what was never sent, or just ends the pending state of the placeholder. A
    // refusal puts back what the optimistic updates replaced.
    write(
        WRITE_COMMANDS.DELETE_COMMENT,
        {reportID, reportActionID},
        {
            optimisticData,
            successData: [mergeActionUpdate(reportID, reportActionID, isUnsent ? null : {pendingAction: null, previousMessage: null})],
            failureData: buildFailureUpdates(optimisticData),
        },
        {checkAndFixConflictingRequest: resolveConflicts},
    );
}

/** @param reportID the report that shows the comment, which may lie in another */
export function deleteReportComment(
    reportID: string | undefined,
    reportAction: ReportAction,
    ancestors: readonly Ancestor[],
    isReportArchived = isReportIDArchived(reportID),
    isOriginalReportArchived?: boolean,
): void {
    // Two IDs are at work from here on: the draft and the screen go by the report that shows the
    // comment, the stored action and the request by the one that holds it.
    const originalReportID = getOriginalReportID(reportID, reportAction);
    const {reportActionID} = reportAction;
    if (!reportActionID || !originalReportID || !reportID) {
        return;
    }
    clearByKey(reportActionID);
    deleteReportActionDraft(reportID, reportAction);
    withAllActionsOf(originalReportID, () => {
        // Read again, because loading may have taken a while and the action handed over may be out
        // of date. That one serves only if the store has none.
        const action = getReportAction(originalReportID, reportActionID) ?? reportAction;
        // The server doesn't hold a refused comment, so it is dropped locally with its file and no
        // request is made.
        if (isRefusedAction(action)) {
            forgetFileOf(action);
            Korund.update([mergeActionUpdate(originalReportID, reportActionID, null)]);
            return;
        }
        // The first message of a thread lies in the chat above it, and is no reply of that thread.
        const above = ancestors.filter((ancestor) => ancestor.reportAction.reportActionID !== reportActionID);
        // The right to write is judged by the report on the screen, though the changes go to the
        // original one.
        const canWrite = canUserPerformWriteAction(getReport(reportID), isReportArchived);
        sendDeletion(originalReportID, action, above, canWrite, isOriginalReportArchived ?? isReportIDArchived(originalReportID));
    });
    // Stands outside the callback, so the screen is left at once even when older actions are still
    // loading. The parent of a thread leaves a placeholder, so its screen stays.
    if (!isThreadParentMessage(reportAction)) {
        leaveDeletedComment(reportID, reportAction);
    }
}

/** The comment is sent with its latest text, or else only the latest edit is. That one's text is what a refusal gives back. */
function resolveEditConflicts(waiting: readonly ApiRequest[], parameters: {reportActionID: string; reportComment: string}, reopenEditor: KorundUpdate) {
    const {reportActionID, reportComment} = parameters;
    // A comment still waiting to be added comes first: then there is nothing on the server to
    // update, and the edit is settled against that request.
    const addIndex = waiting.findIndex(({command, data}) => command === WRITE_COMMANDS.ADD_COMMENT && data?.reportActionID === reportActionID);
    if (addIndex >= 0) {
        return resolveEditCommentWithNewAddCommentRequest(waiting, parameters, reportActionID, addIndex);
    }
    const resolution = resolveDuplicationConflictAction(waiting, createUpdateCommentMatcher(reportActionID));
    const {conflictAction} = resolution;
    const earlier = conflictAction.type === 'replace' ? waiting[conflictAction.index] : undefined;
    // Only an edit that replaces an earlier waiting one needs the merging below. A rollback isn't
    // merged with either.
    if (conflictAction.type !== 'replace' || !earlier || earlier.isRollback) {
        return resolution;
    }
    // The earlier request knows the text from before both edits. Say A became B, still waiting,
    // and now becomes C: data built for C would go back to B, while the earlier data go back to A.
    // Just the draft entry is exchanged, so the editor opens with C.
    const failureData = [...(earlier.failureData ?? []).filter(({key}) => key !== reopenEditor.key), reopenEditor];
    // Everything else of the earlier request stays, and only its text becomes the latest one.
    return {conflictAction: {...conflictAction, request: {...earlier, data: {...earlier.data, reportComment}, failureData}}} satisfies ConflictActionData;
}

/** The old text as it would be converted today, without making links of what the user has unlinked. */
function convertWithoutAutolinks(markdown: string): string {
    return Parser.replace(markdown, {filterRules: Parser.rules.map(({name}) => name).filter((name) => name !== 'autolink')});
}

/**
 * Replaces the text of a comment. Nothing left of it deletes the comment. When the server refuses, the editor opens again with the new text.
 * A comment that was refused itself is sent anew.
 *
 * @param report the one that holds the comment
 * @param videoAttributeCache what `cacheVideoAttributes` was told when the editor's text was made. The attachments that the comment has now need not be in it.
 */
export function editReportComment(
    report: Maybe<Report>,
    reportAction: Maybe<ReportAction>,
    ancestors: readonly Ancestor[],
    newMarkdown: string,
    isReportArchived = isReportIDArchived(report?.reportID),
    isOriginalReportArchived?: boolean,
    videoAttributeCache?: Record<string, string>,
): void {
    if (!report?.reportID || !reportAction) {
        return;
    }
    const {reportID} = report;
    const {reportActionID} = reportAction;
    // The refused action is removed before the text is added as a new comment, so the chat doesn't
    // show both. Blank text passes by and is treated further down.
    if (isRefusedAction(reportAction) && newMarkdown.trim()) {
        Korund.update([mergeActionUpdate(reportID, reportActionID, null)]);
        addComment(reportID, reportID, ancestors, newMarkdown, getCurrentUserPersonalDetails()?.timezone);
        return;
    }
    const oldHtml = getReportActionHtml(reportAction) ?? '';
    // A copy, since the conversion below writes into it and the caller's cache should stay as it
    // was. What the comment itself holds overrides a cached entry of the same source.
    const attributes = {...videoAttributeCache};
    const oldMarkdown = Parser.htmlToMarkdown(oldHtml, {cacheVideoAttributes: (source, cached) => Object.assign(attributes, {[source]: cached})}).trim();
    // Nothing is sent if the text equals the comment converted back to markdown, or the text kept
    // from before its conversion. The two can differ for the same comment.
    if (oldMarkdown === newMarkdown || getTextBeforeEdit(reportID, reportActionID)?.trim() === newMarkdown) {
        return;
    }
    const html = handleUserDeletedLinksInHtml(newMarkdown, oldMarkdown, attributes);
    // Comes after the check for unchanged text: a comment whose old text is empty too has already
    // returned and isn't deleted by saving it untouched.
    if (!html.trim()) {
        deleteReportComment(reportID, reportAction, ancestors, isReportArchived, isOriginalReportArchived);
        return;
    }
    // Different markdown can still give the same HTML. The second comparison catches old text that
    // differs only by automatic links, and the length test spares that conversion for very long
    // texts.
    if (html.trim() === oldHtml || (newMarkdown.length <= CONST.MAX_MARKUP_LENGTH && html.trim() === convertWithoutAutolinks(oldMarkdown))) {
        return;
    }
    withAllActionsOf(reportID, () => {
        const text = Parser.htmlToText(html);
        // The old message is spread first, so its other fields survive while the type, the edit
        // mark and both forms of the text are replaced.
        const change = {
            pendingAction: PENDING.UPDATE,
            message: [{...getReportActionMessage(reportAction), type: CONST.REPORT.MESSAGE.TYPE.COMMENT, isEdited: true, html, text}],
            lastModified: getDBTime(),
        };
        // The report's preview changes only if the edited comment is the last visible one. Editing
        // the third of five visible comments leaves it alone.
        const lastAction = getLastVisibleAction(reportID, canUserPerformWriteAction(report, isReportArchived), {[reportActionID]: change});
        const optimisticData = [
            mergeActionUpdate(reportID, reportActionID, change),
            ...(lastAction?.reportActionID === reportActionID ? [mergeReportUpdate(reportID, {lastMessageText: formatReportLastMessageText(text)})] : []),
        ];
        const parameters = {reportID, reportComment: html, reportActionID};
        // Holds the markdown as typed rather than the HTML, since it goes back into the editor. It
        // is used only when the server refuses.
        const reopenEditor = mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS_DRAFTS, reportID), {
            [reportActionID]: {message: newMarkdown, isTyped: true},
        });
        write(
            WRITE_COMMANDS.UPDATE_COMMENT,
            parameters,
            {
                optimisticData,
                successData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null})],
                failureData: [...buildFailureUpdates(optimisticData), reopenEditor],
            },
            {checkAndFixConflictingRequest: (waiting) => resolveEditConflicts(waiting, parameters, reopenEditor)},
        );
    });
}

/** What becomes of a flagged message until a moderator has looked at it. */
function moderate(message: Message, severity: string): {flagged: Message; isEmptied: boolean} {
    const isAmong = (...severities: string[]) => severities.includes(severity);
    // Mild flags leave the text readable, and a decision already made isn't overwritten by a
    // pending one.
    if (isAmong(MODERATION.FLAG_SEVERITY_SPAM, MODERATION.FLAG_SEVERITY_INCONSIDERATE)) {
        return {flagged: {...message, moderationDecision: message.moderationDecision ?? {decision: MODERATION.MODERATOR_DECISION_PENDING}}, isEmptied: false};
    }
    const isGrave = isAmong(MODERATION.FLAG_SEVERITY_ASSAULT, MODERATION.FLAG_SEVERITY_HARASSMENT);
    // Assault and harassment empty the message and await removal, intimidation and bullying empty
    // it and await hiding. Any other severity reaching this line keeps its text but is marked for
    // hiding as well.
    const isEmptied = isGrave || isAmong(MODERATION.FLAG_SEVERITY_INTIMIDATION, MODERATION.FLAG_SEVERITY_BULLYING);
    const decision = isGrave ? MODERATION.MODERATOR_DECISION_PENDING_REMOVE : MODERATION.MODERATOR_DECISION_PENDING_HIDE;
    // The order matters: the emptied fields must follow the message to cover its text, and the
    // decision comes last to replace an older one.
    return {flagged: {...message, ...(isEmptied && EMPTIED), moderationDecision: {decision}}, isEmptied};
}

/** @param report the one that holds the comment */
export function flagComment(
    reportAction: Maybe<ReportAction>,
    severity: string,
    report: Maybe<Report>,
    isReportArchived = isReportIDArchived(report?.reportID),
): void {
    const message = getReportActionMessage(reportAction);
    if (!reportAction || !message || !report) {
        return;
    }
    const {reportID} = report;
    const {reportActionID} = reportAction;
    withAllActionsOf(reportID, () => {
        const {flagged, isEmptied} = moderate(message, severity);
        const change = {pendingAction: PENDING.UPDATE, message: [flagged]};
        const canWrite = canUserPerformWriteAction(getReport(reportID), isReportArchived);
        // The report's last message is worked out anew only when the text was emptied. A mild flag
        // changes nothing that the preview shows.
        const optimisticData = [
            mergeActionUpdate(reportID, reportActionID, change),
            ...(isEmptied ? [mergeReportUpdate(reportID, optimisticReportLastData(reportID, {[reportActionID]: change}, canWrite, isReportArchived))] : []),
        ];
        write(
            WRITE_COMMANDS.FLAG_COMMENT,
            {severity, reportActionID, isDevRequest: isDevelopment()},
            {
                optimisticData,
                successData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null})],
                failureData: buildFailureUpdates(optimisticData),
            },
        );
    });
}
