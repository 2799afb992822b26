/*
 * Builds the actions for comments, for the beginning of a report, for expenses that were moved and
 * for events of a task. Each spreads `buildActionFrame` first and then overrides what differs, so
 * the order inside the objects matters. The comment that announces a task is an ordinary comment
 * with the task's fields laid over it. Nothing is stored here, though names, addresses and the
 * delegate are looked up in the current records.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getCurrentUserAccountID, getCurrentUserEmail, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getReportURLForCurrentContext} from '@/libs/records/place';
import {getReport} from '@/libs/records/reports';
import {getDBTimeWithSkew} from '@/libs/text/DateUtils';
import {Parser} from '@/libs/text/Parser';
import type {FileObject, Message, ReportAction} from '@/types';
import {findSelfDMReportID} from '../relations/lookups';
import {getDelegateAccountID} from '../relations/people';
import {getUploadingAttachmentHtml} from '../texts/attachmentHtml';
import {getParsedComment} from '../texts/commentHtml';
import {buildActionFrame, buildPerson} from './actionFrame';

const {ACTIONS, MESSAGE, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/**
 * Makes `message` required, so that the task comment below can map over it without a check.
 */
type CommentAction = ReportAction<typeof ACTIONS.TYPE.ADD_COMMENT> & {message: Message[]};

export type OptimisticComment = {
    /** The text as HTML, without the file. */
    commentText: string;
    /**
     * Not stored yet; the caller has to put it into the records.
     */
    reportAction: CommentAction;
};

/** @param createdOffset milliseconds, to keep comments that are made together in their order */
export function buildOptimisticAddCommentReportAction(
    text?: string,
    file?: FileObject,
    actorAccountID: number = getCurrentUserAccountID(),
    createdOffset = 0,
    _shouldEscapeText?: boolean,
    reportID?: string,
    reportActionID?: string,
): OptimisticComment {
    // The report ID goes along because mentions of rooms depend on the report in which the text is
    // written.
    const commentText = getParsedComment(text ?? '', {reportID});
    // Dropping the empty part keeps the line breaks from standing alone: a text without a file
    // gives just the text, and both together give text, two breaks and file.
    const html = [commentText, getUploadingAttachmentHtml(file)].filter(Boolean).join('<br /><br />');
    // Stays undefined, not false, when there is no file. An empty text with a file counts as a
    // file alone.
    const isAttachmentOnly = file && !text;
    const author = getPersonalDetail(actorAccountID);
    // The frame describes the current user. The author fields after it replace that, since
    // `actorAccountID` may be somebody else; without a display name the current user's email is
    // shown.
    return {
        commentText,
        reportAction: {
            ...buildActionFrame(getDBTimeWithSkew(Date.now() + createdOffset), reportActionID),
            actionName: ACTIONS.TYPE.ADD_COMMENT,
            reportID,
            actorAccountID,
            person: buildPerson(author?.displayName || getCurrentUserEmail()),
            avatar: author?.avatar,
            delegateAccountID: getDelegateAccountID(),
            message: [
                {translationKey: isAttachmentOnly ? CONST.TRANSLATION_KEYS.ATTACHMENT : '', type: MESSAGE.TYPE.COMMENT, html, text: Parser.htmlToText(html)},
            ],
            originalMessage: {html, whisperedTo: []},
            automatic: false,
            isFirstItem: false,
            isAttachmentOnly,
            isAttachmentWithText: !!text && !!file,
            isOptimisticAction: true,
        },
    };
}

/** The comment that announces a task in the chat where it was made. */
export function buildOptimisticTaskCommentReportAction(
    taskReportID: string,
    taskTitle: string,
    assigneeAccountID: number,
    text: string,
    parentReportID: string | undefined,
    actorAccountID?: number,
    createdOffset = 0,
): OptimisticComment {
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(text, undefined, undefined, createdOffset, undefined, taskReportID);
    // The child fields make this comment the one from which the task's report hangs, with the task
    // open at first. `commentText` goes into `originalMessage` in place of the comment's HTML. An
    // `actorAccountID` of 0 or undefined keeps the author that the comment already has.
    return {
        commentText,
        reportAction: {
            ...reportAction,
            actorAccountID: actorAccountID || reportAction.actorAccountID,
            message: reportAction.message.map((fragment) => ({...fragment, taskReportID})),
            originalMessage: {html: commentText, taskReportID, whisperedTo: []},
            parentReportID,
            childReportID: taskReportID,
            childType: CONST.REPORT.TYPE.TASK,
            childReportName: taskTitle,
            childManagerAccountID: assigneeAccountID,
            childStateNum: STATE_NUM.OPEN,
            childStatusNum: STATUS_NUM.OPEN,
        },
    };
}

/** The first action of every report. */
export function buildOptimisticCreatedReportAction(creator: string, created?: string, reportActionID?: string): ReportAction<typeof ACTIONS.TYPE.CREATED> {
    // An undefined time or ID falls through to the defaults of the frame: the present time and a
    // random ID.
    return {
        ...buildActionFrame(created, reportActionID),
        actionName: ACTIONS.TYPE.CREATED,
        message: [
            {type: MESSAGE.TYPE.TEXT, style: 'strong', text: creator},
            {type: MESSAGE.TYPE.TEXT, style: 'normal', text: ' created this report'},
        ],
        automatic: false,
    };
}

type MoveActionName = typeof ACTIONS.TYPE.MOVED_TRANSACTION | typeof ACTIONS.TYPE.UNREPORTED_TRANSACTION;

/** Tells in an expense's thread where the expense came from. */
export function buildOptimisticTransactionAction(actionName: MoveActionName, reportID: string | undefined, fromReportID: string): ReportAction<MoveActionName> {
    // Expenses in no report carry this fixed ID instead of a real one, so no report can be looked
    // up by it.
    const isFromPersonalSpace = fromReportID === CONST.REPORT.UNREPORTED_REPORT_ID;
    const source = isFromPersonalSpace ? 'your personal space' : (getReport(fromReportID)?.reportName ?? '');
    // The personal space is shown in the chat with oneself, so the link leads there.
    const url = getReportURLForCurrentContext(isFromPersonalSpace ? findSelfDMReportID() : fromReportID);
    // Report names may hold quotes or angle brackets. Unencoded, they would end the attribute or
    // open a tag; the plain `text` below takes the name as it is.
    const link = `<a href='${Str.htmlEncode(url)}' target='_blank' rel='noreferrer noopener'>${Str.htmlEncode(source)}</a>`;
    return {
        ...buildActionFrame(),
        actionName,
        reportID,
        originalMessage: {fromReportID},
        message: [{type: MESSAGE.TYPE.TEXT, html: `moved this expense from ${link}`, text: `moved this expense from ${source}`}],
    };
}

/**
 * The other action name, UNREPORTED_TRANSACTION, has to be passed to the general function
 * directly.
 */
export function buildOptimisticMovedTransactionAction(threadReportID: string | undefined, fromReportID: string): ReportAction<MoveActionName> {
    return buildOptimisticTransactionAction(ACTIONS.TYPE.MOVED_TRANSACTION, threadReportID, fromReportID);
}

type TaskActionName = (typeof ACTIONS.TYPE)['TASK_CANCELLED' | 'TASK_COMPLETED' | 'TASK_EDITED' | 'TASK_REOPENED'];

/**
 * `createdOffset` is in milliseconds and keeps actions made together in order: with 1 for the
 * second of two, it sorts after the first even if both are built in the same millisecond.
 */
export function buildOptimisticTaskReportAction(
    taskReportID: string,
    actionName: TaskActionName,
    text = '',
    actorAccountID: number = getCurrentUserAccountID(),
    createdOffset = 0,
): ReportAction<TaskActionName> {
    // The text is kept raw in `text` and in the message, and encoded in `html`. The fallback to
    // the account ID applies when there is no display name at all, not when it is empty.
    return {
        ...buildActionFrame(getDBTimeWithSkew(Date.now() + createdOffset)),
        actionName,
        actorAccountID,
        person: buildPerson(getCurrentUserPersonalDetails()?.displayName ?? String(getCurrentUserAccountID())),
        delegateAccountID: getDelegateAccountID(),
        originalMessage: {taskReportID, type: actionName, text, html: Str.htmlEncode(text), whisperedTo: []},
        message: [{text, taskReportID, type: MESSAGE.TYPE.TEXT}],
        automatic: false,
        isAttachmentOnly: false,
        isFirstItem: false,
    };
}
