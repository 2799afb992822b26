/*
 * Pins down which entries the menu offers, and in which order, for many kinds of messages, for an
 * expense, for chats and for links. Each test signs in with a small set of records, builds the
 * subject through getMenuSubject as the real menu does, and compares the names from
 * listOfferedEntries. No component is rendered, so these tests cover the rules and not the look.
 */
import {CONST} from '@/CONST';
import type {Message, ReportAction} from '@/types';
import {
    ADA,
    aComment,
    aDM,
    anAction,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    aRoom,
    aThread,
    aWorkspace,
    BEN,
    EARLIER,
    MAYA,
    type Person,
    signInWith,
} from '../../../../tests/builders';
import {startTestApp} from '../../../../tests/setup/renderInApp';
import {getMenuSubject} from './menuSubject';
import {listOfferedEntries} from './ReportActionMenuEntries';
import type {MenuTarget} from './types';

const {TYPE} = CONST.REPORT.ACTIONS;
const {EMAIL, LINK, REPORT, REPORT_ACTION} = CONST.CONTEXT_MENU_TYPES;

const ROOM = aRoom();
const BENS = {actorAccountID: BEN.accountID};
/**
 * The id matches the target of the case that looks at a message above its own thread, which is how
 * that message is seen as the thread's parent.
 */
const REPLIES = {childReportID: '9', childVisibleActionCount: 2, childCommenterCount: 1};
/**
 * The source attribute in the html together with the attachment text makes this message a file.
 * The upload case adds the optimistic attribute, and that alone takes download away.
 */
const FILE = {html: `<img src="/1.png" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="/1.png" />`, text: CONST.ATTACHMENT_MESSAGE_TEXT};

/**
 * The given message is spread over a plain "Hi", so a case names only what differs. The other
 * fields come last and can replace anything before them.
 */
const bensWith = (message: Message, fields?: Partial<ReportAction>) => aComment('', {...BENS, message: [{html: 'Hi', text: 'Hi', ...message}], ...fields});
/**
 * Names are joined in order, so moving an entry in the list breaks these tests just as adding or
 * removing one does.
 */
const offered = (target: MenuTarget, isMini = false) => listOfferedEntries(getMenuSubject(target), isMini).join(' ');

beforeEach(startTestApp);

type Case = {action: ReportAction; user?: Person; isArchived?: boolean; target?: Partial<MenuTarget>; isMini?: boolean};

// Each row holds a name, a setup and the expected entries. The first and third rows differ in the
// author: one's own message offers edit, leaveThread and delete, while somebody else's offers
// joinThread and flag. The refused message keeps only what works without the server's copy: edit,
// copyMessage and delete.
test.each<[string, Case, string]>([
    ['my message', {action: aComment()}, 'react replyInThread markAsUnread edit leaveThread copyMessage copyLink delete'],
    ['my message, in the bar', {action: aComment(), isMini: true}, 'react replyInThread edit more'],
    ["somebody else's", {action: bensWith({})}, 'react replyInThread markAsUnread joinThread copyMessage copyLink flag'],
    ["somebody else's, for an admin", {action: bensWith({}), user: ADA}, 'react replyInThread markAsUnread joinThread copyMessage copyLink flag delete'],
    [
        "the assistant's, for an admin",
        {action: aComment('Hi', {actorAccountID: CONST.ACCOUNT_ID.DOVETTA}), user: ADA},
        'react replyInThread markAsUnread joinThread copyMessage copyLink',
    ],
    [
        'mine, which the server has refused',
        {action: aComment('Hi', {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, errors: {1: 'Sorry'}})},
        'edit copyMessage delete',
    ],
    ['mine in an archived room', {action: aComment(), isArchived: true}, 'react markAsUnread copyMessage copyLink'],
    ['with replies in an archived room', {action: bensWith({}, REPLIES), isArchived: true}, 'react replyInThread markAsUnread joinThread copyMessage copyLink'],
    ['mine, deleted, with replies', {action: aComment('', REPLIES)}, 'replyInThread markAsUnread leaveThread'],
    ['mine, above its own thread', {action: aComment('Hi', REPLIES), target: {reportID: '9'}}, 'react markAsUnread edit copyMessage copyLink delete'],
    ['a whisper', {action: bensWith({whisperedTo: [MAYA.accountID]})}, 'react markAsUnread copyMessage copyLink flag'],
    ['a picture', {action: bensWith(FILE)}, 'react replyInThread markAsUnread joinThread copyLink flag download'],
    ['a picture, pressed itself', {action: bensWith(FILE), target: {isOnImage: true}}, 'react replyInThread markAsUnread joinThread flag download'],
    [
        'a picture on its way',
        {action: bensWith({...FILE, html: FILE.html.replace('/>', `${CONST.ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE}="blob:1" />`)})},
        'react replyInThread markAsUnread joinThread copyLink flag',
    ],
    [
        'one that a moderator removes',
        {action: bensWith({moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_PENDING_REMOVE}}, REPLIES)},
        'react replyInThread markAsUnread joinThread copyLink flag',
    ],
    ['a routed report', {action: anAction(TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED, {to: BEN.login}, BENS)}, 'copyMessage'],
])('the menu of %s', async (_name, {action, user, isArchived, target, isMini}, expected) => {
    // The thread is built for each case, whether or not the message has replies; the child fields
    // on the action are what say that there are some.
    const reports = [ROOM, aThread(ROOM, action)];
    await signInWith({workspaces: [aWorkspace()], reports, archived: isArchived ? [ROOM] : [], actions: {[ROOM.reportID]: [action]}}, user);
    const {reportID} = ROOM;
    // The target of the case is spread last and wins. In the case above its own thread, reportID
    // becomes "9" while originalReportID still names the room that holds the message.
    expect(offered({type: REPORT_ACTION, reportID, originalReportID: reportID, reportActionID: action.reportActionID, ...target}, isMini)).toBe(expected);
});

test('an expense can be edited, held and deleted, and has no thread to join', async () => {
    const report = anExpenseReport();
    const expense = anExpense(report);
    const action = anExpenseAction(expense);
    await signInWith({workspaces: [aWorkspace()], reports: [anExpenseChat(), report], expenses: [expense], actions: {[report.reportID]: [action]}});
    // Money actions are excluded from following a thread, hence neither joinThread nor
    // leaveThread. The expense is not on hold, so hold appears without removeHold.
    expect(offered({type: REPORT_ACTION, reportID: report.reportID, reportActionID: action.reportActionID})).toBe(
        'react replyInThread markAsUnread edit hold copyMessage copyLink delete',
    );
});

test('a chat offers the opposite of what it is, and a link only its address', async () => {
    // The room has nothing unread and is not pinned. The direct chat is pinned, and its last
    // message, from somebody else, is newer than the last reading.
    await signInWith({reports: [ROOM, aDM({isPinned: true, lastReadTime: EARLIER, lastActorAccountID: BEN.accountID})], actions: {1: [bensWith({})]}});
    // A reportActionID is passed along here, and still no message entries may appear for a chat's
    // row.
    expect(offered({type: REPORT, reportID: ROOM.reportID, reportActionID: '-1'})).toBe('markAsUnread pin');
    expect(offered({type: REPORT, reportID: '1'})).toBe('markAsRead unpin');
    // A link needs no report at all; the type decides alone, and the hold rules have to cope with
    // a subject without an expense.
    expect(offered({type: LINK, selection: 'https://example.com'})).toBe('copyURL');
    expect(offered({type: EMAIL, selection: BEN.login})).toBe('copyEmail');
});
