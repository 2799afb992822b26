/*
 * Checks that `buildFailureUpdates` can undo lists of optimistic updates in the shared store, also
 * when others write in between or a chat is only on disk. `tryAndFail` is the path most tests
 * take: compute the way back, write the change, let others write, then apply the way back.
 * `beforeAll` fills the storage through a second store, so that the shared one starts with chats
 * it has not read.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorund, Korund, type KorundUpdate, memberKey, mergeCollectionUpdate, mergeUpdate, setUpdate} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {Log} from '@/libs/base/Log';
import type {ReportAction} from '@/types';
import {buildFailureUpdates, loadRecordsOf} from './buildFailureData';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;
/**
 * `absent` has a key but no record, for the rows that create one.
 */
const [one, two, absent] = [memberKey(REPORT, '1'), memberKey(REPORT, '2'), memberKey(REPORT, '3')];

const comment = (reportActionID: string, html = 'Hello'): ReportAction => ({
    reportActionID,
    actionName: 'ADD_COMMENT',
    created: '2026-01-01 10:00:00.000',
    message: [{type: 'COMMENT', html, text: html}],
});

/** Each test that needs a chat on disk has its own. */
const closedChat = (number: number) => memberKey(REPORT_ACTIONS, `closed${number}`);

beforeAll(async () => {
    const storage = createMemoryStorage();
    const lastRun = createKorund();
    lastRun.init({keys: KORUNDKEYS, storage});
    await lastRun.update([0, 1, 2, 3].map((number) => setUpdate(closedChat(number), {1: comment('1')})));
    // Report actions are evictable, and the tests on closed chats need them to be still unread
    // after the `load` below: they expect `isLoaded` to be false.
    Korund.init({keys: KORUNDKEYS, storage, evictableKeys: [REPORT_ACTIONS]});
    await Korund.load();
});

// Both records are set and not merged, so fields and marks that a test has left on them are gone
// before the next.
beforeEach(() =>
    Korund.update([
        setUpdate(one, {
            reportID: '1',
            reportName: 'One',
            total: 5,
            permissions: ['read'],
            participants: {7: {role: 'admin', notificationPreference: 'always'}},
        }),
        setUpdate(two, {reportID: '2'}),
    ]),
);

/**
 * The JSON round trip drops fields that are undefined, so the way back has to say null wherever a
 * field must go.
 */
async function tryAndFail(optimisticData: KorundUpdate[], meanwhile: KorundUpdate[] = []): Promise<void> {
    // Once a merge is written, the stored record already has its values, and the way back would
    // come out as nothing.
    const failureData = buildFailureUpdates(optimisticData);
    await Korund.update(optimisticData);
    await Korund.update(meanwhile);
    // As they come back from the disk.
    await Korund.update(JSON.parse(JSON.stringify(failureData)));
}

// In the first row the way back is `total: 5`, `reportName: 'One'`, `permissions: ['read']` and
// `isPinned: null`, with participant 7 whole and participant 8 as null.
test.each<[string, KorundUpdate[]]>([
    [
        'a merge at several depths',
        [mergeUpdate(one, {total: 0, isPinned: true, reportName: null, permissions: [], participants: {7: null, 8: {role: 'member'}}})],
    ],
    ['a record that is set', [setUpdate(one, {reportID: '1', isPinned: true})]],
    ['records that are removed', [setUpdate(one, null), mergeUpdate(two, null)]],
    ['a record that is new', [mergeUpdate(absent, {reportID: '3'})]],
    ['a merge of a collection', [mergeCollectionUpdate(REPORT, {[one]: {total: 1}, [two]: null, [absent]: {reportID: '3'}})]],
    ['several changes of one record', [mergeUpdate(one, {total: 1}), setUpdate(one, null), mergeCollectionUpdate(REPORT, {[one]: {isPinned: true}})]],
])('takes back %s', async (_name, optimisticData) => {
    const before = Korund.getAll(REPORT);
    await tryAndFail(optimisticData);
    // The whole collection is compared, so a leftover of `absent` would show too.
    expect(Korund.getAll(REPORT)).toEqual(before);
});

test('leaves what others have changed meanwhile, and does not bring back the marks of earlier writes', async () => {
    await Korund.merge(one, {pendingAction: 'add'});
    // `reportName` is written with the value it had, so it stays out of the way back, which is
    // `{total: 5, pendingAction: null, pendingFields: {total: null}}`. The earlier mark 'add'
    // doesn't return, and the name and mark of the other write remain.
    await tryAndFail(
        [mergeUpdate(one, {total: 6, reportName: 'One', pendingAction: 'delete', pendingFields: {total: 'update'}})],
        [mergeUpdate(one, {reportName: 'Renamed', pendingFields: {reportName: 'update'}})],
    );
    expect(Korund.get(one)).toMatchObject({total: 5, reportName: 'Renamed'});
    // `toMatchObject` lets additional fields pass, so the marks are compared on their own.
    expect([Korund.get(one)?.pendingAction, Korund.get(one)?.pendingFields]).toEqual([undefined, {reportName: 'update'}]);
});

test('a message whose deletion has been accepted does not get its former text back beside the new one', async () => {
    const key = closedChat(9);
    // As long as the deletion is pending, `previousMessage` counts as a detail of that mark. The
    // way back therefore merges null for it, not the text 'Hello'.
    await Korund.set(key, {1: {...comment('1', ''), pendingAction: 'delete', previousMessage: comment('1').message}});
    await tryAndFail([mergeUpdate(key, {1: {previousMessage: comment('1', '').message}})], [mergeUpdate(key, {1: {pendingAction: null}})]);
    expect(Korund.get(key)).toEqual({1: comment('1', '')});
});

describe('in a chat whose messages are only on disk', () => {
    const edit = {1: {...comment('1', 'Edited'), pendingAction: 'update' as const}};

    test.each<[string, number, Parameters<typeof mergeUpdate<Record<string, ReportAction>>>[1], boolean]>([
        ['a new message is taken back alone', 0, {2: {...comment('2'), pendingAction: 'add'}}, false],
        ['an edit is taken back once the chat has been loaded', 1, edit, true],
        ['so is the removal of all', 2, null, true],
    ])('%s', async (_name, number, change, shouldLoad) => {
        const optimisticData = [mergeUpdate(closedChat(number), change)];
        // Guards the premise: with the chat in memory the row would prove nothing about the disk.
        expect(Korund.isLoaded(closedChat(number))).toBe(false);
        await (shouldLoad && loadRecordsOf(optimisticData));
        await tryAndFail(optimisticData);
        await Korund.load([closedChat(number)]);
        expect(Korund.get(closedChat(number))).toEqual({1: comment('1')});
    });

    // Nothing is known of message 1, so a plain comparison would take it for new and merge null.
    // Instead only its mark is cleared with `{1: {pendingAction: null}}`, and the text 'Edited'
    // stays.
    test('an edit without loading is reported, and the message is not erased', async () => {
        const alert = jest.spyOn(Log, 'alert').mockImplementation(() => {});
        await tryAndFail([mergeUpdate(closedChat(3), edit)]);
        await Korund.load([closedChat(3)]);
        expect(Korund.get(closedChat(3))).toEqual({1: comment('1', 'Edited')});
        expect(alert).toHaveBeenCalledTimes(1);
    });
});
