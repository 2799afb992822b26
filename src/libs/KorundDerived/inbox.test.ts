/*
 * Puts records into the store, lets an `InboxOrder` follow them, and checks which chats have a
 * row, in what order they stand and what a row says. `show` does the set-up for the tests and
 * leaves the running order in `order` and what ends it in `stop`, which the hook after each test
 * calls. The store, the derived records and the English texts are prepared once and shared by all
 * tests. The tables of rows look at the chat with the ID `it`, while those of the order use groups
 * whose ID is also their name, unless a case sets them apart.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import * as names from '@/libs/model/ReportNameUtils/texts/names';
import {getOptionData} from '@/libs/model/SidebarUtils';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';
import {
    aComment,
    aDM,
    aGroup,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
    aPreviewAction,
    aRoom,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    EARLIER,
    LATER,
    MAYA,
    NOW,
    participantsOf,
    putRecords,
    type Records,
    STATE,
    signInWith,
} from '../../../tests/builders';
import {getChatsBrickRoad, InboxOrder, initDerivedValues} from '.';

const {REPORT, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;
const {HIDDEN, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

const hidden = {participants: participantsOf([MAYA, BEN], HIDDEN)};
const muted = {participants: participantsOf([MAYA, BEN], MUTE)};
const unread = {lastReadTime: EARLIER};
/**
 * Takes in `unread`, so a chat with a mention counts as unread too.
 */
const mentioned = {...unread, lastMentionedTime: NOW};
const failed = {errorFields: {reportName: {1: 'Refused'}}};
const empty = {lastMessageText: ''};

/** A group that goes by its name, which is its ID too. */
const named = (name: string, fields?: Partial<Report>) => aGroup({reportID: name, reportName: name, ...fields});
/**
 * The store's form of a time: `at(1)` gives '2024-01-01 00:01:00.000', the ISO string with a space
 * for the T and without the Z. Minutes above 59 carry over into hours and days, so large numbers
 * work as well.
 */
const at = (minute: number) => ({lastVisibleActionCreated: new Date(Date.UTC(2024, 0, 1, 0, minute)).toISOString().replace('T', ' ').slice(0, -1)});

const localeCompare = (left: string, right: string) => left.localeCompare(right);
/**
 * A timer fires only after the promise callbacks that are already queued, so one turn lets
 * finished writes reach their subscribers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

/**
 * `drafts` and `open` hold report IDs. What remains besides `isInFocusMode` goes to `signInWith`
 * as records.
 */
type Situation = Records & {drafts?: string[]; isInFocusMode?: boolean; open?: string};

let order: InboxOrder;
/**
 * Does nothing at first, so that the hook can call it even if the first set-up fails.
 */
let stop = () => {};

/** A long run comes in slices. */
async function settleAll(): Promise<void> {
    // A fixed number of turns, not a check that the work is done: a run that needs more slices
    // than this would be read half finished.
    for (let turn = 0; turn < 20; turn++) {
        await settle();
    }
}

async function show({drafts = [], isInFocusMode, open, ...records}: Situation): Promise<readonly string[]> {
    // The workspace comes before the records, so a situation with `workspaces` of its own replaces
    // it.
    await signInWith({workspaces: [aWorkspace()], ...records});
    // Written in either case, so that the focus mode of an earlier situation doesn't carry over.
    await Korund.set(KORUNDKEYS.NVP_PRIORITY_MODE, isInFocusMode ? CONST.PRIORITY_MODE.GSD : null);
    await Promise.all(drafts.map((reportID) => Korund.set(memberKey(REPORT_DRAFT_COMMENT, reportID), 'Half a thought')));
    order = new InboxOrder(localeCompare);
    // Set ahead of `start`, so that the first placement already counts the open chat among the
    // kept ones.
    order.setCurrentReportID(open);
    stop = order.start();
    await settleAll();
    return order.getReportIDs();
}

// Not before each test, since `initDerivedValues` may run only once, and only after `init`.
beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    initDerivedValues();
    await IntlStore.load('en');
});
afterEach(() => {
    // Without this the order of a finished test would go on following the store while the next one
    // fills it.
    stop();
    jest.restoreAllMocks();
});

const expenseReport = anExpenseReport();
const expense = anExpense(expenseReport);
const expenseAction = anExpenseAction(expense, {childReportID: 'it'});
/**
 * The error would earn a chat a row by itself, so the missing row in the table comes from its
 * being the thread of the only expense. The action names `it` as its child, the ID that the table
 * looks for.
 */
const expenseThread = aThread(expenseReport, expenseAction, failed);
const aChat = (fields?: Partial<Report>) => aDM({reportID: 'it', ...fields});

// The cases mostly differ from a plain, empty or hidden chat in one thing, so that a failure
// points at one rule. Where '9' is open, `it` has its row as the parent of the open chat, by way
// of `kept` in `InboxOrder`.
test.each<[string, Situation, boolean]>([
    ['a read chat', {reports: [aChat()]}, true],
    ['an empty chat', {reports: [aChat(empty)]}, false],
    ['empty, but open', {reports: [aChat(empty)], open: 'it'}, true],
    ['empty, but its thread is open', {reports: [aChat(empty), aThread(aChat(), aComment(), empty)], open: '9'}, true],
    ['hidden, though unread', {reports: [aChat({...hidden, ...unread})]}, false],
    ['hidden, but pinned', {reports: [aChat({...hidden, isPinned: true})]}, true],
    ['hidden, but with a draft', {reports: [aChat(hidden)], drafts: ['it']}, true],
    ['hidden, but open', {reports: [aChat(hidden)], open: 'it'}, true],
    ['hidden, but with a mention', {reports: [aChat({...hidden, ...mentioned})]}, true],
    ['hidden, but a message of it has failed', {reports: [aChat(hidden)], actions: {it: [aComment('Hi', {errors: {1: 'Refused'}})]}}, true],
    ["hidden, but the user's expense chat", {reports: [anExpenseChat({reportID: 'it', ...hidden})]}, true],
    ["hidden, the user's expense chat, but archived", {archived: [anExpenseChat({reportID: 'it', ...hidden})]}, false],
    ['with an error, but not found', {reports: [aChat({errorFields: {notFound: {1: 'Gone'}}})]}, false],
    ['with an error, but of an unsupported kind', {reports: [aChat({...failed, type: CONST.REPORT.UNSUPPORTED_TYPE.BILL})]}, false],
    [
        "with an error, but the thread of a report's only expense",
        {reports: [anExpenseChat(), expenseReport, expenseThread], expenses: [expense], actions: {[expenseReport.reportID]: [expenseAction]}},
        false,
    ],
    ["the user's own space", {reports: [aSelfDM({reportID: 'it'})]}, true],
    ['in focus mode, read', {reports: [aChat()], isInFocusMode: true}, false],
    ['in focus mode, unread', {reports: [aChat(unread)], isInFocusMode: true}, true],
    ['in focus mode, unread but muted', {reports: [aChat({...unread, ...muted})], isInFocusMode: true}, false],
    ['in focus mode, read but with an error', {reports: [aChat(failed)], isInFocusMode: true}, true],
    ['in focus mode, read but open', {reports: [aChat()], isInFocusMode: true, open: 'it'}, true],
])('has a row: %s', async (_title, situation, isListed) => {
    // Looks for the one ID, because other reports of the situation may have rows of their own.
    expect((await show(situation)).includes('it')).toBe(isListed);
});

// The first case gives the oldest time and the last name to the group that must lead: by time as
// well as by name alone the list would be a, b, c, d, e, the reverse of what is expected. In the
// case with equal times, x is called 'c' and y is called 'b', so y before x shows that names
// decide and not IDs.
test.each<[string, Situation, string[]]>([
    [
        'the five groups, against time and name',
        {
            reports: [named('e', {isPinned: true, ...at(1)}), named('d', {...failed, ...at(2)}), named('c', at(3)), named('b', at(4))],
            archived: [named('a', at(5))],
            drafts: ['c'],
        },
        ['e', 'd', 'c', 'b', 'a'],
    ],
    [
        'pinned and waiting chats are one group, by name, whatever else holds for them',
        {reports: [named('c', {isPinned: true, ...failed}), named('b', mentioned), named('d', {isPinned: true}), named('a', failed)], drafts: ['b']},
        ['b', 'c', 'd', 'a'],
    ],
    ['an error comes before a draft', {reports: [named('a'), named('b', failed)], drafts: ['a', 'b']}, ['b', 'a']],
    [
        "an archived chat's error doesn't count, its draft does",
        {reports: [named('c')], archived: [named('a', failed), named('b')], drafts: ['b']},
        ['b', 'c', 'a'],
    ],
    [
        'an archived expense report stands among the others',
        {reports: [named('a', at(1))], archived: [anExpenseReport({reportID: 'b', ...at(2)}), named('c', at(3))]},
        ['b', 'a', 'c'],
    ],
    [
        'the newest first, the same moment by name, no time last',
        {
            reports: [
                named('a', {lastVisibleActionCreated: undefined}),
                named('x', {reportName: 'c', ...at(1)}),
                named('y', {reportName: 'b', ...at(1)}),
                named('d', at(2)),
            ],
        },
        ['d', 'y', 'x', 'a'],
    ],
    [
        'in focus mode by name, the pinned still first',
        {reports: [named('b', {...unread, lastVisibleActionCreated: LATER}), named('a', unread), named('c', {isPinned: true})], isInFocusMode: true},
        ['c', 'a', 'b'],
    ],
])('order: %s', async (_title, situation, expected) => {
    // Compares the whole list, so a row too many fails as well as a wrong place.
    expect(await show(situation)).toEqual(expected);
});

test('after any chain of changes the order is that of a list made anew', async () => {
    const reportIDs = Array.from({length: 25}, (_, index) => `chat${index}`);
    // Only seven different times for 25 chats, so that many tie and stand by name: chat0, chat7,
    // chat14 and chat21 share minute 0.
    await show({reports: reportIDs.map((id, index) => named(id, at(index % 7)))});
    let seed = 7;
    const pick = (count: number) => {
        // A fixed seed makes the same chain in each run, so a failure can be repeated. The first
        // pick turns 7 into 337,897, and of six changes that takes number 1, the pin. The product
        // stays below 2^53, so the arithmetic is exact.
        seed = (seed * 48_271) % 2_147_483_647;
        return seed % count;
    };
    // Kept beside the order, which doesn't tell its open chat, because each fresh order has to be
    // given the same one.
    let open: string | undefined;
    const changes: Array<(id: string) => unknown> = [
        (id) => Korund.merge(memberKey(REPORT, id), at(pick(9))),
        (id) => Korund.merge(memberKey(REPORT, id), {isPinned: pick(3) === 0}),
        (id) => Korund.set(memberKey(REPORT_DRAFT_COMMENT, id), pick(2) ? 'Draft' : null),
        (id) => Korund.set(memberKey(REPORT, id), [null, named(id), named(id, hidden), named(id, mentioned), named(id, failed), named(id, unread)][pick(6)]),
        () => Korund.set(KORUNDKEYS.NVP_PRIORITY_MODE, pick(3) ? CONST.PRIORITY_MODE.DEFAULT : CONST.PRIORITY_MODE.GSD),
        (id) => {
            open = id;
            order.setCurrentReportID(id);
        },
    ];
    for (let step = 0; step < 150; step++) {
        // Two changes start without a wait between them, so that they can also meet on the same
        // chat or in the same round of updates.
        await Promise.all([1, 2].map(() => changes[pick(changes.length)]?.(reportIDs[pick(reportIDs.length)] ?? '')));
        // This order has no past: it places all rows from the current records, while `order` has
        // only moved the changed ones. A difference means that a change was missed or left
        // something behind.
        const fresh = new InboxOrder(localeCompare);
        fresh.setCurrentReportID(open);
        const stopFresh = fresh.start();
        await settle();
        await settle();
        expect(order.getReportIDs()).toEqual(fresh.getReportIDs());
        // Otherwise each of the 150 steps would leave one more order following the store.
        stopFresh();
    }
});

test('the first screen of a large account is there at once, and no name is computed for chats that stand by time', async () => {
    await show({});
    // Set after `show`, so that names computed during the set-up aren't counted.
    const computeName = jest.spyOn(names, 'computeReportName');
    // Each chat has a minute of its own, so no tie calls for a name. The last one is the oldest,
    // but pinned, and pinned chats stand by name.
    const reports = Array.from({length: 400}, (_, index) => named(`chat${index}`, {...at(1000 - index), isPinned: index === 399}));
    const saved = putRecords({reports});
    // Read before the write is awaited, while nothing is published yet, so the answer comes from
    // the first rows and the kept ones.
    const first = order.getReportIDs();
    await saved;
    await settleAll();

    // The pinned chat399 and the thirty newest, chat0 to chat29. They must also lead the full
    // list, or rows would jump when the rest arrives.
    expect(first).toHaveLength(31);
    expect(order.getReportIDs()).toHaveLength(400);
    expect(order.getReportIDs().slice(0, first.length)).toEqual(first);
    expect(computeName.mock.calls.map(([report]) => report?.reportID)).toEqual(['chat399']);
});

test('an archived chat with an error has no red dot, and gives the tab none', async () => {
    // The row itself must be there, or the missing dots would prove nothing.
    expect(await show({archived: [named('a', failed)]})).toEqual(['a']);
    expect([getOptionData(getReport('a'))?.brickRoadIndicator, getChatsBrickRoad()]).toEqual([undefined, undefined]);
});

const fromBen = aComment('See <b>you</b>', {actorAccountID: BEN.accountID});
const byBen = {lastActorAccountID: BEN.accountID};
const newestReport = anExpenseReport({chatReportID: 'it', parentReportID: 'it', stateNum: 1, statusNum: 1});
const invoice = anInvoice({chatReportID: 'it', parentReportID: 'it'});
const single = anExpenseReport({reportID: 'it'});
const lunch = anExpense(single);
const lunchAction = anExpenseAction(lunch);
/**
 * `at(1e7)` falls in the year 2043, so by its time alone the thread would be news. Whether the
 * report is unread then depends on the text that a case gives the thread.
 */
const withThread = (thread: Partial<Report>): Situation => ({
    reports: [single, aThread(single, lunchAction, {...at(1e7), ...thread})],
    expenses: [lunch],
    actions: {it: [lunchAction]},
});

// The third column names only the fields that a case is about. In the case with two reports the
// failed one is older, yet it is told because the dot is there for it, and its total of -1200
// reads as $12.00. The pattern for the invoice uses `\s`, which also matches a no-break space.
test.each<[string, Situation, object]>([
    ['the partner is not named', {reports: [aChat(byBen)], actions: {it: [fromBen]}}, {text: 'Ben Okafor', alternateText: 'See you', isBold: false}],
    ['the user is', {reports: [aChat()], actions: {it: [aComment('Bye')]}}, {alternateText: 'You: Bye'}],
    [
        'a room names the sender',
        {reports: [aRoom({reportID: 'it', ...byBen, ...unread})], actions: {it: [fromBen]}},
        {alternateText: 'Ben: See you', isBold: true},
    ],
    [
        'a report tells who has written in the thread of its expense',
        {reports: [anExpenseReport({reportID: 'it', lastActorAccountID: 0})], actions: {it: [fromBen]}},
        {alternateText: '$25.00 • Draft • Ben: See you'},
    ],
    [
        'a report of somebody else says whose it is',
        {reports: [{...single, ...STATE.submitted, ownerAccountID: BEN.accountID}], expenses: [lunch], actions: {it: [lunchAction]}},
        {alternateText: '$25.00 • Outstanding • Ben Okafor'},
    ],
    [
        'an expense chat tells its newest report, the amount first',
        {reports: [anExpenseChat({reportID: 'it', ...byBen}), newestReport], actions: {it: [aPreviewAction(newestReport)]}},
        {alternateText: '$25.00 • Outstanding'},
    ],
    [
        'unless the dot is there for another one',
        {
            reports: [
                anExpenseChat({reportID: 'it', ...byBen}),
                newestReport,
                anExpenseReport({reportID: 'failed', chatReportID: 'it', parentReportID: 'it', total: -1200, ...failed}),
            ],
            actions: {
                it: [
                    aPreviewAction(newestReport),
                    aPreviewAction(anExpenseReport({reportID: 'failed', chatReportID: 'it'}), {reportActionID: '4', created: EARLIER, errors: {1: 'Refused'}}),
                ],
            },
        },
        {alternateText: '$12.00 • Draft', brickRoadIndicator: CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR},
    ],
    [
        'an invoice speaks for itself',
        {reports: [anInvoiceRoom({reportID: 'it', ...byBen}), invoice], actions: {it: [aPreviewAction(invoice)]}},
        {alternateText: expect.stringMatching(/^Tom\sReyes\sowes/)},
    ],
    ['an empty room tells its workspace', {reports: [aRoom({reportID: 'it', ...empty})]}, {text: '#design', alternateText: 'Studio'}],
    [
        'so does an empty report',
        {reports: [anExpenseReport({reportID: 'it', ...empty, spend: 0, transactionCount: 0})]},
        {alternateText: 'This report has no expenses yet.'},
    ],
    ['the thread that an expense gets when it is opened is no news', withThread(empty), {isUnread: false}],
    ['what is written in it is', withThread({lastMessageText: 'Who came along?'}), {isUnread: true}],
    ['a muted chat is not bold', {reports: [aChat({...unread, ...muted})]}, {isUnread: true, isBold: false}],
    ['red comes before green', {reports: [aChat({...mentioned, ...failed})]}, {brickRoadIndicator: CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}],
    ['the status of the partner', {reports: [aChat()], people: [{...BEN, status: {emojiCode: '🌴'}}]}, {status: {emojiCode: '🌴'}}],
    ['a draft that cannot be sent has no pencil', {archived: [aChat()], drafts: ['it']}, {hasDraftComment: false}],
])('a row: %s', async (_title, situation, expected) => {
    await show(situation);
    // `toMatchObject` ignores fields that aren't listed, but one listed as false must be there and
    // be false.
    expect(getOptionData(getReport('it'))).toMatchObject(expected);
});
