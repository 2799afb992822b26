/*
 * Carries out what people do with messages in a chat: write, change, delete, flag and react.
 * Commands that touch an existing message look it up by its id, check it and merge their change
 * into the record. What is derived from the messages, such as the chat's last message, the marks
 * for mentions and the parents of a thread, is worked out after that, because it reads the stored
 * state. A new comment also draws people into the chat, and in a chat with the assistant it sets
 * off an answer.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getDefaultNotificationPreferenceForReport} from '@/libs/model/ReportUtils/facts/members';
import type {Message, Report, ReportAction} from '@/types';
import type {Account} from '../../accounts/Accounts';
import {buildAttachmentHTML} from '../../files/attachmentHTML';
import type {SavedAction} from '../../records/ActionStore';
import {isClosedChat} from '../../records/access';
import {buildComment} from '../../records/builders';
import {
    getMessage,
    getNextTime,
    getReadTimeOfAuthor,
    isDeleted,
    listRecentActions,
    setNotificationPreference,
    updateLastMessage,
    updateThreadParents,
} from '../../records/chats/chats';
import {toPlainText} from '../../records/chats/toPlainText';
import {describeLastMessage} from '../../records/Records';
import {type Call, command} from '../command';
import {emojiName, file, flag, html, id, oneOf, optional, text, time} from '../parameters';
import {Refusal} from '../Refusal';
import {answerAsAssistant} from './assistant';
import {askAboutMentions} from './whispers';

const {COLLECTION} = KORUNDKEYS;
const {MODERATION} = CONST;
const {NOTIFICATION_PREFERENCE} = CONST.REPORT;

/** What a person wrote. Entries about money and members are theirs too, but say what happened. */
function findOwnComment(call: Call, reportActionID: string): SavedAction {
    // Whose message it is gets settled by ownAction; checkComment looks only at its kind, its
    // deletion and its chat.
    return checkComment(call, call.records.ownAction(reportActionID));
}

/** An admin keeps the chats of their workspace in order. */
function findCommentToDelete(call: Call, reportActionID: string): SavedAction {
    const {records, store} = call;
    const saved = records.action(reportActionID);
    const policy = store.getPolicy(store.getReport(saved.reportID)?.policyID ?? '');
    // Personal workspaces and messages of the DOVETTA account are left out. For these, and for
    // people who are no admins, the rule for one's own comments applies instead.
    const isOpenToAdmins = !!policy && policy.type !== CONST.POLICY.TYPE.PERSONAL && saved.action.actorAccountID !== CONST.ACCOUNT_ID.DOVETTA;
    return isOpenToAdmins && records.isAdminOf(policy.id) ? checkComment(call, saved) : findOwnComment(call, reportActionID);
}

/**
 * Gives the saved action back unchanged or throws. A comment that is already deleted counts as not
 * found, so it can be neither edited nor deleted again.
 */
function checkComment(call: Call, saved: SavedAction): SavedAction {
    const {reportActionID} = saved.action;
    if (saved.action.actionName !== CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) {
        throw Refusal.notAllowed(`Message "${reportActionID}" is no comment that could be changed.`);
    }
    if (isDeleted(saved.action)) {
        throw Refusal.notFound('message', reportActionID);
    }
    // Where only admins post by now, what others have written there is still theirs.
    if (isClosedChat(call.store, call.records.report(saved.reportID))) {
        throw Refusal.notAllowed(`The chat of message "${reportActionID}" is closed.`);
    }
    return saved;
}

/** Everybody in the chat reads this text, so it names only people and rooms that its author knows. */
function describeInWords({accounts, accountID, records, store}: Call, content: string): string {
    // Collects the ids in the content and maps each to a name. An id without a name that may be
    // shown becomes "Hidden": accountID="7", unknown to the author, gives {7: 'Hidden'}. The
    // patterns need their g flag, as matchAll throws without it.
    const nameAll = (ids: RegExp, getName: (id: string) => string | undefined) =>
        Object.fromEntries([...content.matchAll(ids)].map(([, found = '']) => [found, getName(found) ?? 'Hidden']));
    return toPlainText(content, {
        accountIDToName: nameAll(/accountID="(\d+)"/g, (other) =>
            store.isAcquaintance(accountID, Number(other)) ? accounts.find(Number(other))?.login : undefined,
        ),
        reportIDToName: nameAll(/reportID="(\d+)"/g, (reportID) => (records.canRead(reportID) ? store.getReport(reportID)?.reportName : undefined)),
    });
}

/**
 * A mention holds either the account's id or its login. The closing quote keeps 1 from matching
 * 12, and the "<" keeps a login from matching a longer one that begins the same. The content is
 * lowered but the login is not, so logins have to be in lower case here.
 */
function namesPerson(content: string, {accountID, login}: Account): boolean {
    return content.includes(`accountID="${accountID}"`) || content.toLowerCase().includes(`<mention-user>@${login}<`);
}

/**
 * Nobody is mentioned by their own message, not even when it addresses everyone present. A deleted
 * comment has empty html and so mentions no one.
 */
function mentions(action: ReportAction, account: Account): boolean {
    const content = getMessage(action).html ?? '';
    return action.actorAccountID !== account.accountID && (content.includes('<mention-here') || namesPerson(content, account));
}

/** Whoever writes in a chat takes part in it from then on. So does whoever is named in a thread of a chat that they are in. */
function drawIn({accountID, accounts, records, store}: Call, report: Report, content: string): void {
    // Outside a thread this list is empty and only the author can join. In a thread, a person who
    // is named but is no member of the chat above is not drawn in.
    const above = report.parentReportID ? store.listReportMembers(report.parentReportID) : [];
    for (const joining of new Set([accountID, ...above.filter((member) => namesPerson(content, accounts.get(member)))])) {
        // Only a missing or hidden preference is replaced by the default; any other choice stays
        // as it is.
        const preference = report.participants?.[joining]?.notificationPreference;
        if (!preference || preference === NOTIFICATION_PREFERENCE.HIDDEN) {
            setNotificationPreference(records, report.reportID, joining, getDefaultNotificationPreferenceForReport(report));
        }
    }
}

/** People who are mentioned see a mark beside the chat. It moves to the mention before when its message no longer mentions them. */
function markMentions({accounts, records, store}: Call, reportID: string, changed: ReportAction): void {
    const key = memberKey(COLLECTION.REPORT, reportID);
    for (const accountID of store.listReportMembers(reportID)) {
        const account = accounts.get(accountID);
        const marked = store.getOwn(accountID, key)?.lastMentionedTime ?? '';
        // Times are compared as text. Say the mark stands at 10:05. A comment of 10:07 that names
        // the person moves it to 10:07, while a change to one of 10:02 leaves it alone. If the
        // 10:07 comment is then emptied, its time equals the mark and the search below finds 10:05
        // again.
        if (mentions(changed, account) && changed.created > marked) {
            records.mergeOwn(key, {lastMentionedTime: changed.created}, accountID);
        } else if (changed.created === marked) {
            // Needs the changed message to be stored already, or the search would still find its
            // old text. When no listed action mentions the person, null takes the place of the
            // mark.
            const lastMentionedTime = listRecentActions(records, reportID).find((action) => mentions(action, account))?.created ?? null;
            records.mergeOwn(key, {lastMentionedTime}, accountID);
        }
    }
}

/** Somebody counts once for each tone. */
const skinTone = oneOf('-1', '0', '1', '2', '3', '4');

/** From mild to grave. A flag never makes an earlier decision milder. */
const DECISIONS: string[] = [MODERATION.MODERATOR_DECISION_PENDING, MODERATION.MODERATOR_DECISION_PENDING_HIDE, MODERATION.MODERATOR_DECISION_PENDING_REMOVE];

/**
 * Apart from ADD_COMMENT, these commands don't use a sent reportID: the chat is the one in which
 * the message was found.
 */
export const commentCommands = [
    command({
        name: WRITE_COMMANDS.ADD_COMMENT,
        parameters: {reportID: id, reportActionID: id, reportComment: optional(html), file: optional(file), clientCreatedTime: optional(time)},
        knownBy: 'reportActionID',
        run: (call, {reportID, reportActionID, reportComment = '', file: attachment, clientCreatedTime}) => {
            const report = call.records.reportToWriteIn(reportID);
            if (!reportComment && !attachment) {
                throw new Refusal('AddComment needs a text as "reportComment" or a file as "file", and got neither.');
            }
            // Has to come before the file is saved, so that a repeated id leaves no second file
            // behind.
            if (call.store.actions.get(reportActionID)) {
                throw Refusal.duplicateRecord();
            }
            const attachmentHTML = attachment ? buildAttachmentHTML(call.files.save(attachment, call.accountID, {reportID, reportActionID}), attachment) : '';
            // Empty parts drop out before joining, so a file without text starts with no line
            // breaks. The plain text is built the same way, with a fixed text standing for the
            // file.
            const content = [reportComment, attachmentHTML].filter(Boolean).join('<br /><br />');
            const plainText = [describeInWords(call, reportComment), attachment && CONST.ATTACHMENT_MESSAGE_TEXT].filter(Boolean).join('\n');
            const action: ReportAction = {
                ...buildComment(getNextTime(call.records, reportID, call.now), call.accountID, content, plainText, reportActionID),
                ...(attachment && {isAttachmentOnly: !reportComment, isAttachmentWithText: Boolean(reportComment)}),
            };
            // Comes before markMentions, which goes through the members of the chat.
            drawIn(call, report, content);
            call.records.addAction(reportID, action, {shouldNotify: true});
            call.records.merge(memberKey(COLLECTION.REPORT, reportID), describeLastMessage(action));
            // Without a time from the client, the author has read up to their own comment.
            const lastReadTime = clientCreatedTime ? getReadTimeOfAuthor(call.records, reportID, action, clientCreatedTime) : action.created;
            call.records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime});
            updateThreadParents(call.records, reportID);
            markMentions(call, reportID, action);
            // The time is asked for anew because the comment is now stored in the chat. The call
            // is copied with it, so call.now itself stays unchanged.
            askAboutMentions({...call, now: getNextTime(call.records, reportID, call.now)}, report, content);
            // The assistant gets the plain text because it recognises a chosen option by comparing
            // it whole with the ones it offered; markup around it would prevent the match.
            if (report.isDovettaChat) {
                answerAsAssistant(call, reportID, plainText);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_COMMENT,
        parameters: {reportID: id, reportActionID: id, reportComment: html},
        run: (call, {reportActionID, reportComment}) => {
            const saved = findOwnComment(call, reportActionID);
            // Spreading the old message keeps its other fields, such as a moderation decision,
            // through an edit.
            const message = {...getMessage(saved.action), html: reportComment, text: describeInWords(call, reportComment), isEdited: true};
            const originalMessage = {html: reportComment, lastModified: call.now};
            // The merge runs first, as an argument, and markMentions judges the action it returns.
            // An edit can thus add a mention as well as take one away.
            markMentions(call, saved.reportID, call.records.mergeAction(saved, {message: [message], lastModified: call.now, originalMessage}));
            call.files.removeFilesOf(reportActionID, reportComment);
            updateLastMessage(call.records, saved.reportID);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_COMMENT,
        parameters: {reportID: id, reportActionID: id},
        run: (call, {reportActionID}) => {
            const saved = findCommentToDelete(call, reportActionID);
            const hasReplies = (saved.action.childVisibleActionCount ?? 0) > 0;
            // Built anew, not spread from the old message as an edit does, so no text is copied
            // over. With replies below it, the message is flagged as a deleted parent.
            const message: Message = {type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: '', text: '', isEdited: true, isDeletedParentAction: hasReplies};
            const originalMessage = {html: '', deleted: call.now};
            markMentions(
                call,
                saved.reportID,
                call.records.mergeAction(saved, {message: [message], lastModified: call.now, originalMessage, linkMetadata: []}),
            );
            call.files.removeFilesOf(reportActionID);
            updateLastMessage(call.records, saved.reportID);
            // An edit can do without this step, but a deletion changes what a thread contains.
            updateThreadParents(call.records, saved.reportID);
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
        run: ({accountID, records}, {reportActionID, severity}) => {
            const saved = records.action(reportActionID);
            if (saved.action.actionName !== CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT || saved.action.actorAccountID === accountID) {
                throw Refusal.notAllowed(`Message "${reportActionID}" is no comment of somebody else.`);
            }
            // A flag can hide what is said there from everybody.
            records.reportToWriteIn(saved.reportID);
            const message = getMessage(saved.action);
            const isMild = severity === MODERATION.FLAG_SEVERITY_SPAM || severity === MODERATION.FLAG_SEVERITY_INCONSIDERATE;
            const isGrave = severity === MODERATION.FLAG_SEVERITY_HARASSMENT || severity === MODERATION.FLAG_SEVERITY_ASSAULT;
            // Gives -1 when there is no decision yet or one outside the list, so that the new
            // severity alone decides.
            const earlier = DECISIONS.indexOf(message.moderationDecision?.decision ?? '');
            // Spam and inconsiderate give 0 + 0 = 0, intimidation and bullying 1 + 0 = 1,
            // harassment and assault 1 + 1 = 2. If the message already stands at 2, a flag for
            // spam gives max(2, 0) = 2 and changes nothing.
            const decision = DECISIONS[Math.max(earlier, Number(!isMild) + Number(isGrave))];
            // The message is spread so that its text stays beside the decision.
            records.mergeAction(saved, {message: [{...message, moderationDecision: {decision}}]});
            updateLastMessage(records, saved.reportID);
        },
    }),

    command({
        name: WRITE_COMMANDS.HORAVEL_REMOVE_OOO_EVENT,
        parameters: {reportActionID: id, googleEventID: text},
        run: ({records}, {reportActionID, googleEventID}) => {
            const saved = records.action(reportActionID);
            const {originalMessage} = saved.action;
            records.reportToWriteIn(saved.reportID);
            if (typeof originalMessage !== 'object' || !('events' in originalMessage)) {
                throw new Refusal(`Message "${reportActionID}" lists no events.`);
            }
            // Writes the list of remaining events; an id that is not among them leaves it as it
            // was.
            records.mergeAction(saved, {originalMessage: {events: originalMessage.events?.filter((event) => event.id !== googleEventID)}});
        },
    }),

    command({
        name: WRITE_COMMANDS.ADD_EMOJI_REACTION,
        parameters: {reportID: id, reportActionID: id, emojiCode: emojiName, skinTone: optional(skinTone), createdAt: time},
        run: ({accountID, records}, {reportActionID, emojiCode, skinTone: tone = CONST.EMOJI_DEFAULT_SKIN_TONE, createdAt}) => {
            const {action} = records.action(reportActionID);
            // Reactions are kept by emoji, person and tone. Somebody who reacts with tone 2 and
            // then 3 has two entries; sending 2 again only renews its time.
            records.merge(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, action.reportActionID), {
                [emojiCode]: {createdAt, users: {[accountID]: {skinTones: {[tone]: createdAt}}}},
            });
        },
    }),

    command({
        name: WRITE_COMMANDS.REMOVE_EMOJI_REACTION,
        parameters: {reportID: id, reportActionID: id, emojiCode: emojiName},
        run: ({accountID, records}, {reportActionID, emojiCode}) => {
            const {action} = records.action(reportActionID);
            // The null stands for the person's whole entry under this emoji, so all their tones go
            // at once and those of others stay.
            records.merge(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, action.reportActionID), {[emojiCode]: {users: {[accountID]: null}}});
        },
    }),
];
