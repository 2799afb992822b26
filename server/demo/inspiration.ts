/*
 * Fills two chat rooms of the studio, a lively one and an archived one. The messages are built
 * first and stored together by `createReport`; reactions, threads and read marks follow, since
 * they refer to actions already in the room. Messages that are needed again later are held in
 * variables. What counts as unread follows from comparing times, so the minutes given to the
 * messages matter.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Message, Policy, Report, ReportAction} from '@/types';
import {buildChat, buildComment, buildEvent} from '../records/builders';
import {getMessage, updateThreadParents} from '../records/chats/chats';
import type {Records} from '../records/Records';
import {buildRoom} from '../records/workspaces/workspace';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, TYPE} = CONST.REPORT;
const {ROOM_CHANGE_LOG} = ACTIONS.TYPE;

const DAY_MINUTES = 24 * 60;

/** Fixed, so that a journey or a person can go there by the address. */
export const INSPIRATION_ROOM_ID = '7000000000000002';
export const ARCHIVED_ROOM_ID = '7000000000000003';

type Studio = {policy: Policy; maya: number; tomas: number; priya: number; leo: number; ago: (minutes: number) => string};

/**
 * Lays the change over the action's message and returns a new action with that single message; the
 * one passed in stays as it is.
 */
const withMessage = (action: ReportAction, change: Message): ReportAction => ({...action, message: [{...getMessage(action), ...change}]});

function markRead(records: Records, reportID: string, lastReadTime: string, accountIDs: number[]): void {
    for (const accountID of accountIDs) {
        records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime}, accountID);
    }
}

function addThread(records: Records, room: Report, parent: ReportAction, replies: ReportAction[], readAt: string): void {
    // The author of the parent and those who reply, each once; an action without an actor adds
    // nobody. Under the poster that makes Priya, Maya and Tomas, though Priya wrote twice.
    const members = [...new Set([parent, ...replies].flatMap(({actorAccountID}) => actorAccountID ?? []))];
    const place = {parentReportID: room.reportID, parentReportActionID: parent.reportActionID, chatType: CHAT_TYPE.POLICY_ROOM, policyID: room.policyID};
    const thread = buildChat(parent.created, members, place);
    records.createReport(thread, replies);
    records.mergeAction({reportID: room.reportID, action: parent}, {childType: TYPE.CHAT});
    // Gets no more than the thread's ID, so the thread must be stored by now.
    updateThreadParents(records, thread.reportID);
    markRead(records, thread.reportID, readAt, members);
}

function react(records: Records, {reportActionID, created}: ReportAction, emojiName: string, accountIDs: number[]): void {
    const users = Object.fromEntries(accountIDs.map((accountID) => [accountID, {skinTones: {[CONST.EMOJI_DEFAULT_SKIN_TONE]: created}}]));
    // Merged under the name of the emoji, so that a second one joins the first: the poster ends up
    // with 'heart' and '+1'. The times are those of the message itself.
    records.merge(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, reportActionID), {[emojiName]: {createdAt: created, users}});
}

/** A room with a message of every kind. Tomas has not read its end, where he is mentioned. */
export function addInspirationRoom(records: Records, {policy, maya, tomas, priya, leo, ago}: Studio): void {
    // Minutes count forward from two days ago: `at(90)` is `ago(2790)`, so a larger number means a
    // later message.
    const at = (minute: number) => ago(2 * DAY_MINUTES - minute);
    const say = (minute: number, author: number, html: string, text?: string) => buildComment(at(minute), author, html, text);
    const description = 'Things we saw and liked.';
    const room = buildRoom(policy, '#inspiration', [maya, tomas, priya], at(0), {reportID: INSPIRATION_ROOM_ID, description});
    const logEntry = (minute: number, actionName: ReportAction['actionName'], words: string, details: object) =>
        buildEvent(at(minute), maya, actionName, words, {reportID: room.reportID, roomName: room.reportName, ...details});

    const poster = say(20, priya, 'The poster show at the harbour is <strong>wonderful</strong>. Who comes along on Thursday?');
    // Deleted, yet kept as the parent of a thread: its text is empty, and `isDeletedParentAction`
    // tells why it is still there. The reply is added further down.
    const withdrawn = withMessage(say(40, tomas, ''), {isEdited: true, isDeletedParentAction: true});
    const article = 'https://example.com/journal/letterpress';
    const link: ReportAction = {
        ...say(50, priya, `Worth ten minutes: <a href="${article}" target="_blank" rel="noreferrer noopener">${article}</a>`),
        linkMetadata: [
            {
                url: article,
                publisher: 'The Print Journal',
                title: 'Why letterpress came back',
                description: 'Three workshops tell what ink and pressure can do.',
            },
        ],
    };
    // Held in a variable because its time becomes Tomas's `lastMentionedTime`. The plain text is
    // given separately, as the HTML names him only by his account ID.
    const mention = say(
        90,
        maya,
        `<mention-user accountID="${tomas}"></mention-user> can we afford a small press?`,
        '@tomas@example.com can we afford a small press?',
    );
    // Oldest first, from minute 1 to minute 90. A new message belongs at its place in time, and
    // Tomas's read mark at minute 75 decides whether he has seen it.
    records.createReport(room, [
        logEntry(1, ROOM_CHANGE_LOG.INVITE_TO_ROOM, 'invited tomas@example.com, priya@example.com', {targetAccountIDs: [tomas, priya]}),
        logEntry(2, ACTIONS.TYPE.RENAMED, 'renamed this room to "#inspiration"', {oldName: '#ideas', newName: '#inspiration'}),
        logEntry(3, ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION, 'changed the description', {description}),
        say(5, maya, '<h1>How we use this room</h1>Post what is <strong>bold</strong>, what is <em>quiet</em>, and <del>nothing about invoices</del>.'),
        say(
            6,
            maya,
            '<blockquote>Good design is as little design as possible.</blockquote>Our green is <code>#2F6B4F</code>, and the grid:<pre>columns: 12<br />gutter: 24px</pre>',
        ),
        poster,
        say(30, tomas, '🎉🎨'),
        withMessage(say(35, maya, 'The paper samples arrive on Wednesday.'), {isEdited: true}),
        withdrawn,
        link,
        withMessage(say(60, tomas, 'Whoever chose that typeface should be ashamed.'), {
            moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_PENDING_HIDE},
        }),
        say(70, maya, '<mention-user>@leo@example.com</mention-user> would love this. More in <mention-report>#design</mention-report>.'),
        buildEvent(at(71), CONST.ACCOUNT_ID.DOVETTA, ACTIONS.TYPE.ACTIONABLE_MENTION_WHISPER, 'leo@example.com cannot read this chat.', {
            inviteeAccountIDs: [leo],
            inviteeEmails: ['leo@example.com'],
            whisperedTo: [maya],
        }),
        say(80, priya, '<mention-here>@here</mention-here> the proofs are on the big table.'),
        mention,
    ]);
    react(records, poster, 'heart', [maya, tomas]);
    react(records, poster, '+1', [tomas]);
    react(records, link, 'eyes', [maya]);
    addThread(
        records,
        room,
        poster,
        [say(22, maya, 'Me! After five?'), say(24, tomas, 'I can drive.'), say(26, priya, 'Half past five at the door, then.')],
        ago(0),
    );
    addThread(records, room, withdrawn, [say(42, priya, 'Wrong room, but good to know 🙂')], ago(0));
    markRead(records, room.reportID, ago(0), [maya, priya]);
    // Minute 75 lies after the whisper at 71 and before the messages at 80 and 90, so those last
    // two are unread for him. That is why `markRead` above leaves him out.
    records.mergeOwn(memberKey(COLLECTION.REPORT, room.reportID), {lastReadTime: at(75), lastMentionedTime: mention.created}, tomas);
}

/** A room that can be read and no longer written in. */
export function addArchivedRoom(records: Records, {policy, maya, tomas, priya, ago}: Studio): void {
    // The room opens 45 days ago, its messages follow 44 and 35 days ago, and it closes after
    // them. The closing action and the archive mark share this one time.
    const closedAt = ago(33 * DAY_MINUTES);
    const members = [maya, tomas, priya];
    const room = buildRoom(policy, '#summer-party', members, ago(45 * DAY_MINUTES), {reportID: ARCHIVED_ROOM_ID});
    records.createReport(room, [
        buildComment(ago(44 * DAY_MINUTES), tomas, 'The roof terrace is booked.'),
        buildComment(ago(35 * DAY_MINUTES), priya, 'What an evening. Thank you all!'),
    ]);
    const details = {reason: CONST.REPORT.ARCHIVE_REASON.DEFAULT, policyName: policy.name};
    records.addAction(room.reportID, buildEvent(closedAt, maya, ACTIONS.TYPE.CLOSED, 'closed this room', details));
    // The action above only tells of the closing in the chat. The mark that the room is archived
    // is kept apart from the report, in its name-value pairs.
    records.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, room.reportID), {private_isArchived: closedAt});
    markRead(records, room.reportID, ago(0), members);
}
