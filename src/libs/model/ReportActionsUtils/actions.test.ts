/*
 * Tests the report action helpers together with the store they read: order, visibility, reports
 * with one expense, mentions, attachments and pushes. The store is set up once with a session, a
 * known report and a self chat, and later tests rely on these. The tests of the last message and
 * of the unread marker first write their own actions under the report chat. Many checks are tables
 * whose rows come from the small builders at the top, and orders are compared as IDs joined by
 * spaces.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import type {Message, OriginalMessageIOU, Report, ReportAction, ReportActions} from '@/types';
import {aLooseAction} from '../../../../tests/builders';
import * as Actions from '.';

const {TYPE} = CONST.REPORT.ACTIONS;
const {CREATE, PAY, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {MODERATOR_DECISION_PENDING_REMOVE: REMOVE, MODERATOR_DECISION_PENDING_HIDE: HIDE} = CONST.MODERATION;
const {COLLECTION} = KORUNDKEYS;
const ME = 1;

/**
 * Padding keeps text order and time order alike: minute 9 gives 10:09 and so stands before 10:30.
 */
const at = (minute: number) => `2025-03-01 10:${String(minute).padStart(2, '0')}:00.000`;
const comment = (reportActionID: string, fields: Partial<ReportAction> = {}) => aLooseAction(TYPE.ADD_COMMENT, undefined, {reportActionID, ...fields});
const expense = (id: string, payload: Partial<OriginalMessageIOU> = {}, fields: Partial<ReportAction> = {}) =>
    aLooseAction(TYPE.IOU, {type: CREATE, IOUTransactionID: `t${id}`, ...payload}, {reportActionID: id, childReportID: `thread${id}`, ...fields});
/**
 * Only the named parts of the fragment change, so saying({html: ''}) still has the text Hi.
 */
const saying = (fragment: Message): Partial<ReportAction> => ({message: [{html: 'Hi', text: 'Hi', ...fragment}]});
const EMPTIED = saying({html: '', text: ''});
const byID = (actions: ReportAction[]): ReportActions => Object.fromEntries(actions.map((action) => [action.reportActionID, action]));
const idsOf = (actions: readonly ReportAction[]) => actions.map(({reportActionID}) => reportActionID).join(' ');
/**
 * The report ID is fixed, so each test that reads it stores its own actions first.
 */
const storeActions = (actions: ReportAction[]) => Korund.set(memberKey(COLLECTION.REPORT_ACTIONS, 'chat'), byID(actions));

Korund.init({keys: KORUNDKEYS});

beforeAll(async () => {
    // Whispers and mentions are judged for this user. The plus in the address matters to the
    // mention test below.
    await Korund.set(KORUNDKEYS.SESSION, {accountID: ME, email: 'maya+a@acme.test'});
    await Korund.set(memberKey(COLLECTION.REPORT, 'known'), {reportID: 'known'});
    await Korund.set(memberKey(COLLECTION.REPORT, 'self'), {reportID: 'self', chatType: CONST.REPORT.CHAT_TYPE.SELF_DM});
});

describe('order', () => {
    test('the beginning beats time, time beats a preview, and a preview beats the ID, which is text', () => {
        const actions = [
            comment('late', {created: at(9)}),
            comment('0', {actionName: TYPE.REPORT_PREVIEW}),
            comment('9'),
            comment('10'),
            comment('timeless', {created: ''}),
            comment('first', {actionName: TYPE.CREATED, created: at(30)}),
        ];
        // first leads in spite of its late time, and timeless follows because an empty time sorts
        // before any other. Then 10, 9 and 0 share a time: 10 precedes 9 as text, and 0 comes
        // after both because it is a preview, although its ID is the smallest.
        expect(idsOf(Actions.getSortedReportActions([...actions, null]))).toBe('first timeless 10 9 0 late');
        expect(idsOf(Actions.getSortedReportActions(actions, true))).toBe('late 0 9 10 timeless first');
        expect(idsOf(actions)).toBe('late 0 9 10 timeless first');
        expect(() => Actions.getSortedReportActions({} as never)).toThrow('ReportActionsUtils.getSortedReportActions requires an array, received object');
    });

    test('the remembered order is that of a fresh sort after any run of changes', () => {
        // A fixed seed makes the run the same each time, so a failure can be repeated.
        let seed = 7;
        const next = (range: number) => {
            // The product stays far below 2^53, so the remainder is exact. The first call makes 7
            // * 48271 = 337897, and next(4) then gives 1.
            seed = (seed * 48271) % 2147483647;
            return seed % range;
        };
        let actions = byID([comment('first', {actionName: TYPE.CREATED, created: at(5)})]);
        for (let round = 0; round < 300; round++) {
            // A copy, so that the object whose order was remembered in the round before stays
            // unchanged.
            actions = {...actions};
            // A draw of n makes n + 1 changes, so a round has one to four.
            for (let change = next(4); change >= 0; change--) {
                // Forty IDs recur often enough for replacements and deletions, and twelve minutes
                // give many equal times. The starting action isn't among these IDs, so it stays
                // throughout.
                const id = `a${next(40)}`;
                if (next(4) === 0) {
                    delete actions[id];
                } else {
                    actions[id] = comment(id, {created: at(next(12)), actionName: next(5) ? TYPE.ADD_COMMENT : TYPE.REPORT_PREVIEW});
                }
            }
            const sorted = Actions.getActionsNewestFirst(actions);
            expect(sorted).toEqual(Actions.getSortedReportActions(Object.values(actions), true));
            // The same object must give the very same array, not just an equal one.
            expect(Actions.getActionsNewestFirst(actions)).toBe(sorted);
            // The values come in insertion order, so the search can't rely on the first being the
            // newest.
            expect(Actions.findNewestAction(Object.values(actions), () => true)).toBe(sorted[0]);
        }
    });

    test('the list for the screen has routed steps and real links, and its rows keep their identity', () => {
        // Two placeholders, of which only the first is replaced for the screen.
        const log = aLooseAction(TYPE.POLICY_CHANGE_LOG.ADD_TAG, {}, {reportActionID: 'log', created: at(1), ...saying({html: '%baseURL/a %baseURL/b'})});
        const submitted = aLooseAction(TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED, {to: 'leo@acme.test'}, {reportActionID: 'step'});
        // gone has lost its message and old is filed under its sequence number; both are left out
        // unless the third argument is true.
        const actions = {...byID([submitted, log, comment('gone', {...EMPTIED, created: at(2)})]), 4: comment('old', {sequenceNumber: 4, created: at(3)})};
        const list = Actions.getSortedReportActionsForDisplay(actions);
        // Newest first: log at minute 1, then the routed step, which is a millisecond later than
        // the step that brought it.
        expect(idsOf(list)).toBe('log stepDEW step');
        expect(list[1]).toMatchObject({created: '2025-03-01 10:00:00.001', originalMessage: {to: 'leo@acme.test'}});
        expect(Actions.getReportActionHtml(list[0])).toBe(`${getKnownEnvironmentURL()}/a %baseURL/b`);
        // The action passed in keeps its placeholders; the replacement shows only in the list.
        expect(Actions.getReportActionHtml(log)).toBe('%baseURL/a %baseURL/b');
        // A new object with the same actions yields the identical rows, even those that differ
        // from the stored action, such as log and stepDEW.
        expect(Actions.getSortedReportActionsForDisplay({...actions}).every((action, index) => action === list[index])).toBe(true);
        expect(idsOf(Actions.getSortedReportActionsForDisplay(actions, false, true))).toBe('old gone log stepDEW step');
        expect(Object.keys(Actions.withDEWRoutedActionsObject(byID([submitted, log])) ?? {})).toEqual(['step', 'log', 'stepDEW']);
    });

    // Turns the ISO form into that of the actions: the T becomes a blank and the final Z is cut
    // off. pause(1) is 2025-03-01 10:00:00.001.
    const pause = (ms: number) => new Date(Date.parse('2025-03-01T10:00:00Z') + ms).toISOString().replace('T', ' ').slice(0, -1);
    // Account 2 is the admin who submits, and grouping goes by that account instead of the
    // author's.
    const byAdmin = {actionName: TYPE.SUBMITTED, adminAccountID: 2};

    test.each<[string, Partial<ReportAction>, Partial<ReportAction>, boolean]>([
        ['the longest pause', {}, {created: pause(CONST.REPORT.ACTIONS.MAX_GROUPING_TIME)}, true],
        ['a millisecond more', {}, {created: pause(CONST.REPORT.ACTIONS.MAX_GROUPING_TIME + 1)}, false],
        ['the beginning', {actionName: TYPE.CREATED}, {}, false],
        ['a rename', {}, {actionName: TYPE.RENAMED}, false],
        ['a delegate', {delegateAccountID: 5}, {}, false],
        ['one preview', {actionName: TYPE.REPORT_PREVIEW}, {}, false],
        ['an admin who submitted and then writes', byAdmin, {actorAccountID: 2}, true],
        ['an admin who wrote and then submits', {actorAccountID: 2}, byAdmin, true],
        ['the author for whom an admin submitted', byAdmin, {}, false],
    ])('grouping with %s', (_name, before, after, isGrouped) => {
        const [earlier, later] = [comment('1', before), comment('2', after)];
        // The two functions take opposite orders, newest first here and oldest first below; each
        // index points at the later action.
        expect(Actions.isConsecutiveActionMadeByPreviousActor([later, earlier], 0)).toBe(isGrouped);
        expect(Actions.hasNextActionMadeBySameActor([earlier, later], 1)).toBe(isGrouped);
    });
});

describe('visibility', () => {
    const toOthers = saying({whisperedTo: [2]});
    const toMe = saying({whisperedTo: [ME]});

    // For a writer, for a reader, and as the last message.
    test.each<[string, ReportAction, string]>([
        ['a comment', comment('1'), 'writer reader last'],
        ['a comment that failed', comment('1', {errors: {1: 'No'}}), 'writer reader'],
        ['a deleted comment', comment('1', EMPTIED), ''],
        ['one whose deletion waits', comment('1', {...EMPTIED, pendingAction: DELETE}), 'writer reader'],
        ['a deleted one with replies', comment('1', saying({html: '', isDeletedParentAction: true})), 'writer reader last'],
        ['a reversed card payment', expense('1', {}, saying({html: '', isReversedTransaction: true})), 'writer reader'],
        [
            'one that a moderator removes, though it is pending',
            comment('1', {...saying({moderationDecision: {decision: REMOVE}}), pendingAction: 'update'}),
            '',
        ],
        ['the same with replies', comment('1', {...saying({moderationDecision: {decision: REMOVE}}), childVisibleActionCount: 1}), 'writer reader last'],
        [
            'one that is emptied to be hidden',
            comment('1', {...saying({html: '', moderationDecision: {decision: HIDE}}), pendingAction: 'update'}),
            'writer reader last',
        ],
        ['a hold without a message', aLooseAction(TYPE.HOLD, undefined, {message: []}), 'writer reader last'],
        ['an unknown kind', comment('1', {actionName: 'HOLOGRAM' as never}), ''],
        ['an old kind, though it is pending', aLooseAction(TYPE.REIMBURSED, {}, {pendingAction: 'add'}), ''],
        ['the closing of a chat', aLooseAction(TYPE.CLOSED), ''],
        ['a report marked as closed', aLooseAction(TYPE.MARKED_CLOSED), 'writer reader last'],
        ['a whisper to me', comment('1', toMe), 'writer reader'],
        ['a whisper whose message and payload disagree', aLooseAction(TYPE.ADD_COMMENT, {whisperedTo: [ME]}, toOthers), ''],
        ['an expense whispered to me', expense('1', {}, toMe), 'writer reader last'],
        ['a question about a mention', aLooseAction(TYPE.ACTIONABLE_MENTION_WHISPER, {}, toMe), 'writer last'],
        ['the same, answered', aLooseAction(TYPE.ACTIONABLE_MENTION_WHISPER, {resolution: 'nothing'}, toMe), ''],
        ['an answered fraud alert', aLooseAction(TYPE.ACTIONABLE_CARD_FRAUD_ALERT, {resolution: 'fraud'}, EMPTIED), 'writer last'],
        ['a trip without a message', aLooseAction(TYPE.TRIP_PREVIEW, {}, EMPTIED), 'writer reader'],
        ['a trip whispered to others', aLooseAction(TYPE.TRIP_PREVIEW, {}, toOthers), ''],
        ['a withheld preview', aLooseAction(TYPE.REPORT_PREVIEW, {}, {shouldShow: false}), ''],
        ['a task edit, which says the same of itself', aLooseAction(TYPE.TASK_EDITED, {}, {shouldShow: false}), 'writer reader last'],
        ['a move from a known report, without a message', aLooseAction(TYPE.MOVED_TRANSACTION, {fromReportID: 'known'}, EMPTIED), 'writer reader'],
        ['a move between unknown reports', aLooseAction(TYPE.MOVED_TRANSACTION, {fromReportID: 'x', toReportID: 'y'}), ''],
        ['a move from no report', aLooseAction(TYPE.MOVED_TRANSACTION, {fromReportID: CONST.REPORT.UNREPORTED_REPORT_ID}), 'writer reader last'],
        ['an expense taken out of an unknown report', aLooseAction(TYPE.UNREPORTED_TRANSACTION, {fromReportID: 'x'}), ''],
    ])('%s', (_name, action, expected) => {
        // The places that apply are joined in a fixed order, and an empty text means that the
        // action is shown nowhere. An open question about a mention gives writer last: somebody
        // who can only read doesn't see it.
        const shown = [
            Actions.shouldReportActionBeVisible(action, '1', true) && 'writer',
            Actions.shouldReportActionBeVisible(action, '1') && 'reader',
            Actions.shouldReportActionBeVisibleAsLastAction(action, true) && 'last',
        ];
        expect(shown.filter(Boolean).join(' ')).toBe(expected);
    });

    test('the last message looks ahead at changes that are not written yet', async () => {
        const file = saying({text: CONST.ATTACHMENT_MESSAGE_TEXT, html: `<img ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="a.png" />`});
        // By time start is the newest and whisper the next, but neither may be the last message.
        // That leaves text at minute 2 and, behind it, file at minute 1.
        await storeActions([
            comment('text', {created: at(2), ...saying({text: ' Two\nlines '})}),
            comment('whisper', {created: at(3), ...toMe}),
            comment('start', {actionName: TYPE.CREATED, created: at(9)}),
            comment('file', {created: at(1), ...file}),
        ]);
        // The changes are laid over the stored actions for this one reading; the stored ones stay
        // as they are.
        const lastText = (changes?: Actions.ActionsToMerge) => Actions.getLastVisibleMessage('chat', true, changes).lastMessageText;
        expect(lastText()).toBe('Two lines');
        expect(lastText({text: EMPTIED})).toBe(CONST.ATTACHMENT_MESSAGE_TEXT);
        // null takes an action out. The start and the whisper remain, and they give no text.
        expect(lastText({text: null, file: null})).toBe('');
        expect(Actions.doesReportHaveVisibleActions('chat', true, {text: null, file: null})).toBe(false);
        expect(Actions.doesReportHaveVisibleActions('chat', true)).toBe(true);
        expect(Actions.getLastVisibleAction('nowhere', true)).toBeUndefined();
        // Blanks alone shrink to one blank rather than to nothing, and long text is cut at the
        // limit.
        expect([' \n ', '', 'x'.repeat(999)].map((text) => Actions.formatLastMessageText(text).length)).toEqual([
            1,
            0,
            CONST.REPORT.LAST_MESSAGE_TEXT_MAX_LENGTH,
        ]);
    });

    test('only the oldest unread action has the marker', async () => {
        const actions = [1, 2, 3].map((minute) => comment(`m${minute}`, {created: at(minute), childVisibleActionCount: 1}));
        await storeActions(actions);
        // m1 was made at the very moment of the last reading and counts as read. m2 and m3 are
        // both later, but m3 has an unread one before it.
        const report = {reportID: 'chat', lastReadTime: at(1)};
        expect(idsOf(actions.filter((action) => Actions.isCurrentActionUnread(report, action)))).toBe('m2');
        expect(idsOf(actions.filter((action) => Actions.isCurrentActionUnread(report, action, actions)))).toBe('m2');
    });
});

describe('a report with one expense', () => {
    const deleting = {...EMPTIED, pendingAction: DELETE};

    test.each<[string, ReportAction[], boolean, string[] | undefined, string | undefined]>([
        ['one expense', [comment('1'), expense('2')], false, undefined, 'thread2'],
        ['two expenses', [expense('1'), expense('2')], false, undefined, undefined],
        ['a second one that is being deleted', [expense('1'), expense('2', {}, deleting)], false, undefined, 'thread1'],
        ['the same while offline', [expense('1'), expense('2', {}, deleting)], true, undefined, undefined],
        ['only that one while offline', [expense('2', {}, deleting)], true, undefined, undefined],
        ['a deleted expense', [expense('1', {deleted: at(0)})], false, undefined, undefined],
        ['an expense and its payment', [expense('1'), expense('2', {type: PAY})], false, undefined, 'thread1'],
        ['an expense of another report', [expense('1'), expense('2')], false, ['t2'], 'thread2'],
        ['more expenses than actions', [expense('1')], false, ['t1', 't2'], undefined],
    ])('%s', async (_name, actions, isOffline, transactionIDs, threadID) => {
        // The first call passes no offline state, so this stored one decides there; the second
        // passes it outright.
        await Korund.merge(KORUNDKEYS.NETWORK, {isOffline});
        expect(Actions.getOneTransactionThreadReportID({type: 'expense'}, undefined, actions, undefined, transactionIDs)).toBe(threadID);
        expect(Actions.getOneTransactionThreadReportID({type: 'chat'}, undefined, actions, isOffline, transactionIDs)).toBeUndefined();
    });

    test('money sent between two people stands for its report', () => {
        const chat: Report = {reportID: '1', type: 'chat'};
        const find = (chatReport: Report) => Actions.getOneTransactionThreadReportID({type: 'iou'}, chatReport, [expense('1', {type: PAY})]);
        expect(find(chat)).toBe('thread1');
        expect(find({...chat, chatType: CONST.REPORT.CHAT_TYPE.GROUP})).toBeUndefined();
    });

    test('its list is joined with that of the thread, with one beginning and without the expense', () => {
        const start = (id: string, minute: number) => comment(id, {actionName: TYPE.CREATED, created: at(minute)});
        const ofReport = [start('report', 1), expense('made'), expense('tracked', {type: TRACK}, {created: at(3)}), comment('a', {created: at(5)})];
        const combine = (threadStart: number, reportID: string) =>
            idsOf(Actions.getCombinedReportActions(ofReport, 'thread', [start('thread', threadStart), comment('b', {created: at(4)})], reportID));
        // The thread began later, at minute 2, so the report's beginning stays. Both expenses are
        // left out, and a at minute 5 precedes b at minute 4.
        expect(combine(2, 'known')).toBe('a b report');
        // Both began at minute 1, and here the thread's beginning stays. In the self chat the
        // tracked expense stays as well, while made is left out.
        expect(combine(1, 'self')).toBe('a b tracked thread');
        const sent = [expense('1', {type: PAY, IOUDetails: {amount: 1, currency: 'USD', comment: ''}})];
        // For money that was sent nothing is joined: the very same array comes back.
        expect(Actions.getCombinedReportActions(sent, 'thread', ofReport, 'known')).toBe(sent);
        // paid is newer but no request, so tracked at minute 3 is the answer.
        expect(Actions.getMostRecentIOURequestActionID([...ofReport, expense('paid', {type: PAY}, {created: at(9)})])).toBe('tracked');
    });
});

// Account 12 begins with 1 and must not match. An address counts only inside a mention tag, and
// its plus must be taken literally.
test.each([
    ['<mention-user accountID="1"/>', true],
    ['<mention-user accountID="12"/>', false],
    ['<mention-user>@maya+a@acme.test</mention-user>', true],
    ['<mention-here>@here</mention-here>', true],
    ['maya+a@acme.test', false],
])('%s mentions me: %s', (html, isMentioned) => {
    expect(Actions.didMessageMentionCurrentUser(comment('1', saying({html})))).toBe(isMentioned);
});

test('each attachment gets an ID of its own, and a plain link gets none', () => {
    const file = `<a href="f" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="f"`;
    const id = (count: number) => `${CONST.ATTACHMENT_ID_ATTRIBUTE}="7_${count}"`;
    // The angle bracket inside the alt text must not be taken for the end of the tag. The plain
    // link uses up no number, so the file link gets 7_2.
    expect(Actions.getHtmlWithAttachmentID(`<img alt="a>b" /><a href="x">x</a>${file}>f</a>`, '7')).toBe(
        `<img alt="a>b" ${id(1)} /><a href="x">x</a>${file} ${id(2)}>f</a>`,
    );
});

test('a push is about its newest whole action', () => {
    // changed carries only a count and gone is null, so neither is a whole action; new is later
    // than old.
    const value = {...byID([comment('new', {created: at(2)}), comment('old')]), changed: {childVisibleActionCount: 1}, gone: null};
    const updates = [
        {key: memberKey(COLLECTION.REPORT, '1'), value: {}},
        {key: memberKey(COLLECTION.REPORT_ACTIONS, '1'), value},
    ];
    expect(Actions.getLatestReportActionFromKorundData(updates)?.reportActionID).toBe('new');
    expect(Actions.getLatestReportActionFromKorundData(null)).toBeUndefined();
});
