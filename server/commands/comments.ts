/*
 * Lets people write, change, delete, flag and react to comments, and keeps the records around a
 * comment in step. A new comment also touches the chat's last message, the writer's read time, the
 * parent of a thread and the marks of mentioned members, and may lead to a question from the
 * assistant. Changing and deleting both begin with findOwnComment and refresh the last message
 * after the action is merged, because updateLastMessage reads the actions back from the store.
 * Flags and reactions may concern other people's messages, so they look up the action without
 * asking whose it is.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Message, ReportAction} from '@/types';
import type {SavedAction} from '../records/ActionStore';
import {getWhisperedTo} from '../records/access';
import {buildComment, escapeHTML} from '../records/builders';
import {describeLastMessage, type Records} from '../records/Records';
import {toPlainText} from '../records/toPlainText';
import {type Call, command} from './command';
import {file, flag, html, id, number, oneOf, optional, text, time, type Upload} from './parameters';
import {Refusal} from './Refusal';
import {askAboutMentions} from './whispers';

const {COLLECTION} = KORUNDKEYS;
const {MODERATION} = CONST;

/**
 * An action holds its message as a list or as a single object. Only the first entry of a list
 * counts, and a missing message becomes an empty object, so callers can read fields without a
 * check.
 */
function getMessage(action: ReportAction): Message {
    return (Array.isArray(action.message) ? action.message[0] : action.message) ?? {};
}

/**
 * Compares with the html that DELETE_COMMENT leaves behind. A message that has no html field at
 * all does not count as deleted.
 */
function isDeleted(action: ReportAction): boolean {
    return getMessage(action).html === '';
}

/** The element that shows a file in a message. Its address points to this server, where the client's own had pointed to the device. */
function buildAttachmentHTML(path: string, {name, type}: Upload): string {
    const source = `/${path}`;
    // The file name comes from the upload, so it passes through escapeHTML wherever it enters the
    // markup.
    const attributes = `${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="${source}" ${CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE}="${escapeHTML(name)}"`;
    // The start of the file's type decides: "image/png" is shown as a picture, "video/mp4" as a
    // video, and something like "application/pdf" becomes a link with the file name as its text.
    if (type.startsWith('image/')) {
        return `<img src="${source}" alt="${escapeHTML(name)}" ${attributes} />`;
    }
    return type.startsWith('video/')
        ? `<video src="${source}" ${attributes}>${escapeHTML(name)}</video>`
        : `<a href="${source}" ${attributes}>${escapeHTML(name)}</a>`;
}

/** What a person wrote. Entries about money and members are theirs too, but say what happened. */
function findOwnComment(call: Call, reportActionID: string): SavedAction {
    const saved = call.records.ownAction(reportActionID);
    if (saved.action.actionName !== CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) {
        throw Refusal.notAllowed(`Message "${reportActionID}" is no comment that could be changed.`);
    }
    // A second deletion ends here, before DELETE_COMMENT could lower the thread's count again.
    if (isDeleted(saved.action)) {
        throw Refusal.notFound('message', reportActionID);
    }
    // The report is looked up by the saved action's reportID, not by the one in the request. Its
    // result is not needed, only that the call goes through.
    call.records.reportToWriteIn(saved.reportID);
    return saved;
}

/** After a change to the end of a chat its row shows another message. All members have the same row, so never a whisper. */
function updateLastMessage(records: Records, reportID: string): void {
    // Takes the first fitting action of one page of 20. If none fits, describeLastMessage gets
    // undefined.
    const last = records.store.actions.readPage(reportID, 20).actions.find((action) => !isDeleted(action) && getWhisperedTo(action).length === 0);
    records.merge(memberKey(COLLECTION.REPORT, reportID), describeLastMessage(last));
}

/** Counts the answers in a thread at the message that it hangs on. */
function updateThreadParent(call: Call, reportID: string, change: 1 | -1): void {
    // A chat that hangs on no message, or whose parent is not stored, has nothing to count, and
    // the function ends quietly.
    const parentID = call.store.getReport(reportID)?.parentReportActionID;
    const parent = parentID ? call.store.actions.get(parentID) : undefined;
    if (!parent) {
        return;
    }
    // With "5,8" stored and account 9 writing, this gives 5, 8 and 9, so three commenters. If 8
    // writes again, the set keeps the list as it was. filter drops the blank entry that splitting
    // an empty text yields.
    const commenters = [...new Set([...(parent.action.childOldestFourAccountIDs?.split(',') ?? []), String(call.accountID)])].filter(Boolean);
    // The count never falls below zero, even if the parent had none stored. Only a new answer
    // touches the commenters; after a deletion they stay, as the person may have other answers in
    // the thread.
    call.records.mergeAction(parent, {
        childReportID: reportID,
        childVisibleActionCount: Math.max(0, (parent.action.childVisibleActionCount ?? 0) + change),
        childLastVisibleActionCreated: call.now,
        ...(change === 1 && {childCommenterCount: commenters.length, childOldestFourAccountIDs: commenters.slice(0, 4).join(',')}),
    });
}

/** People who are mentioned see a mark beside the chat. */
function markMentions(call: Call, reportID: string, html: string): void {
    for (const accountID of call.store.listReportMembers(reportID)) {
        const {login} = call.accounts.get(accountID);
        // A mention of everybody here counts for each member. The quotes around the number and the
        // signs around the login mark its ends, so account 12 is not taken for mentioned when the
        // text names 123.
        const isMentioned = html.includes('<mention-here') || html.includes(`accountID="${accountID}"`) || html.includes(`>@${login}<`);
        if (isMentioned && accountID !== call.accountID) {
            // The last argument directs the change to the mentioned member's own record instead of
            // the writer's.
            call.records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastMentionedTime: call.now}, accountID);
        }
    }
}

export const commentCommands = [
    command({
        name: WRITE_COMMANDS.ADD_COMMENT,
        parameters: {reportID: id, reportActionID: id, reportComment: optional(html), file: optional(file)},
        knownBy: 'reportActionID',
        // All refusals written out here come before the file is saved, so a request refused by
        // them leaves no file behind.
        run: (call, {reportID, reportActionID, reportComment = '', file: attachment}) => {
            const report = call.records.reportToWriteIn(reportID);
            if (!reportComment && !attachment) {
                throw new Refusal('AddComment needs a text as "reportComment" or a file as "file", and got neither.');
            }
            if (call.store.actions.get(reportActionID)) {
                throw Refusal.duplicateRecord();
            }
            // The file is stored with the reportActionID, the same ID by which DELETE_COMMENT
            // later removes it.
            const attachmentHTML = attachment ? buildAttachmentHTML(call.files.save(attachment, call.accountID, {reportID, reportActionID}), attachment) : '';
            const content = [reportComment, attachmentHTML].filter(Boolean).join('<br /><br />');
            // The plain text has a fixed wording in place of the file. A comment with text and
            // file gets both on separate lines; with a file alone only that wording remains.
            const plainText = [toPlainText(reportComment), attachment && CONST.ATTACHMENT_MESSAGE_TEXT].filter(Boolean).join('\n');
            const action: ReportAction = {
                ...buildComment(call.now, call.accountID, content, plainText, reportActionID),
                ...(attachment && {isAttachmentOnly: !reportComment, isAttachmentWithText: Boolean(reportComment)}),
            };
            call.records.addAction(reportID, action, {shouldNotify: true});
            // The new comment is described directly, without the search through the page that
            // updateLastMessage does.
            call.records.merge(memberKey(COLLECTION.REPORT, reportID), describeLastMessage(action));
            // Whoever writes has read the chat up to this moment, so the own comment does not make
            // it unread for them.
            call.records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime: call.now});
            updateThreadParent(call, reportID, 1);
            // The two calls share out the mentioned people: members get their mark here, and
            // askAboutMentions asks the writer about those who are not in the chat.
            markMentions(call, reportID, content);
            askAboutMentions(call, report, content);
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_COMMENT,
        parameters: {reportID: id, reportActionID: id, reportComment: html},
        run: (call, {reportActionID, reportComment}) => {
            const saved = findOwnComment(call, reportActionID);
            // The old message is spread first, so fields such as a moderationDecision outlast the
            // edit.
            const message = {...getMessage(saved.action), html: reportComment, text: toPlainText(reportComment), isEdited: true};
            call.records.mergeAction(saved, {message: [message], lastModified: call.now, originalMessage: {html: reportComment, lastModified: call.now}});
            updateLastMessage(call.records, saved.reportID);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_COMMENT,
        parameters: {reportID: id, reportActionID: id},
        // findOwnComment also supplies the reportID that the later steps use; the one in the
        // request is not read.
        run: (call, {reportActionID}) => {
            const saved = findOwnComment(call, reportActionID);
            const hasReplies = (saved.action.childVisibleActionCount ?? 0) > 0;
            // Built anew instead of from the old message, so no earlier text is carried over. With
            // replies present, isDeletedParentAction marks the message as one that a thread still
            // hangs on.
            const message: Message = {type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: '', text: '', isEdited: true, isDeletedParentAction: hasReplies};
            call.records.mergeAction(saved, {message: [message], lastModified: call.now, originalMessage: {html: '', deleted: call.now}, linkMetadata: []});
            call.files.removeFilesOf(reportActionID);
            // Has to follow mergeAction, or the deleted comment could still be found as the last
            // message.
            updateLastMessage(call.records, saved.reportID);
            updateThreadParent(call, saved.reportID, -1);
        },
    }),

    command({
        name: WRITE_COMMANDS.FLAG_COMMENT,
        parameters: {
            reportActionID: id,
            severity: oneOf(
                MODERATION.FLAG_SEVERITY_SPAM,
                MODERATION.FLAG_SEVERITY_INCONSIDERATE,
                MODERATION.FLAG_SEVERITY_INTIMIDATION,
                MODERATION.FLAG_SEVERITY_BULLYING,
                MODERATION.FLAG_SEVERITY_HARASSMENT,
                MODERATION.FLAG_SEVERITY_ASSAULT,
            ),
            isDevRequest: optional(flag),
        },
        run: ({records}, {reportActionID, severity}) => {
            const saved = records.action(reportActionID);
            // Three degrees follow from the severity. Spam is mild and only marked pending;
            // assault is grave and becomes pending removal; intimidation and bullying are neither,
            // and become pending hide.
            const isMild = severity === MODERATION.FLAG_SEVERITY_SPAM || severity === MODERATION.FLAG_SEVERITY_INCONSIDERATE;
            const isGrave = severity === MODERATION.FLAG_SEVERITY_HARASSMENT || severity === MODERATION.FLAG_SEVERITY_ASSAULT;
            const hidden = isGrave ? MODERATION.MODERATOR_DECISION_PENDING_REMOVE : MODERATION.MODERATOR_DECISION_PENDING_HIDE;
            records.mergeAction(saved, {
                message: [{...getMessage(saved.action), moderationDecision: {decision: isMild ? MODERATION.MODERATOR_DECISION_PENDING : hidden}}],
            });
        },
    }),

    command({
        name: WRITE_COMMANDS.ADD_EMOJI_REACTION,
        parameters: {reportID: id, reportActionID: id, emojiCode: text, skinTone: optional(number), createdAt: time},
        // The record nests emoji, account and skin tone, so one person can hold several tones of
        // the same emoji. Each merge names only the caller's own branch, and other people's
        // reactions are not mentioned in it.
        run: ({accountID, records}, {reportActionID, emojiCode, skinTone = CONST.EMOJI_DEFAULT_SKIN_TONE, createdAt}) => {
            const {action} = records.action(reportActionID);
            records.merge(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, action.reportActionID), {
                [emojiCode]: {createdAt, users: {[accountID]: {skinTones: {[skinTone]: createdAt}}}},
            });
        },
    }),

    command({
        name: WRITE_COMMANDS.REMOVE_EMOJI_REACTION,
        parameters: {reportID: id, reportActionID: id, emojiCode: text},
        // The null stands for the caller's whole entry under this emoji, so all their skin tones
        // go at once, whichever was chosen.
        run: ({accountID, records}, {reportActionID, emojiCode}) => {
            const {action} = records.action(reportActionID);
            records.merge(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, action.reportActionID), {[emojiCode]: {users: {[accountID]: null}}});
        },
    }),
];
