/*
 * Checks that what the server answers and what it pushes end in the store in the order of their
 * numbers, through gaps, overtaking, failures and a change of account. The device starts at number
 * 10. A test scripts the server's answers, often holding one back with a promise, starts writes,
 * reads or pushes, and then looks at the store. Many changes rename report 1, so the name left
 * there tells which came last. Once a gap is closed or given up, `expectRecovered` looks at the
 * stored number and for updates left waiting.
 */
import '../../../../tests/network/serverAddress';
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {readCollectionOnce} from '@/libs/records/readOnce';
import type {PusherKorundUpdates} from '@/types';
import {OPENING_APP, renaming} from '../../../../tests/network/parameters';
import {read, server, settle, setUpTestApp, signIn} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {makeRequestWithSideEffects, read as sendRead, write} from '../API';
import {resetSync} from '../index';
import {TYPE} from '../Pusher';
import {subscribeToMultiEvent} from '../Pusher/PusherUtils';
import * as PersistedRequests from '../queue/PersistedRequests';
import {isPaused, sequentialQueueRequestThrottle} from '../queue/SequentialQueue';
import {applyKorundUpdatesReliably} from './applyKorundUpdatesReliably';
import {applyPushedUpdates} from './updateOrder';

const MISSING = SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES;
const reconnectApp = jest.fn();
const reportKey = (reportID: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID);

setUpTestApp({reconnectApp});

beforeAll(() => {
    // A push names an event type, not a function. This ties the type used in `push` to the code
    // that keeps the order.
    subscribeToMultiEvent(TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE, (data) => applyPushedUpdates(data as KorundUpdate[]));
});

beforeEach(() => {
    // The mock is shared by all tests here, and a call left over from one would satisfy the next
    // one's wait for a reconnect.
    reconnectApp.mockClear();
});

/** The server's changes are told as names of one report, so that the last one applied is the one that shows. */
const named = (reportName: string) => [mergeUpdate(reportKey('1'), {reportName})];

/**
 * By default the update follows directly on the number before it. On a device at 10, `push(11,
 * ...)` fits, while `push(12, ...)` names 11 as its predecessor and so opens a gap.
 */
function push(lastUpdateID: number, korundData: KorundUpdate[], previousUpdateID = lastUpdateID - 1): Promise<void> {
    const updates: PusherKorundUpdates = {
        type: CONST.KORUND_UPDATE_TYPES.PUSHER,
        lastUpdateID,
        previousUpdateID,
        updates: [{eventType: TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE, data: korundData}],
    };
    return applyKorundUpdatesReliably(updates);
}

/**
 * Serves gaps that could not be closed too: the number given is then the one the device had
 * before. The other three places hold updates that wait, and anything left there would mean that
 * some never got their turn.
 */
async function expectRecovered(lastUpdateID: number): Promise<void> {
    await waitUntil('the gap is closed', () => !isPaused());
    await settle();
    expect(await read(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)).toBe(lastUpdateID);
    expect(await read(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER)).toBeUndefined();
    expect(await read(KORUNDKEYS.DEFERRED_KORUND_UPDATES)).toBeUndefined();
    expect(await readCollectionOnce(KORUNDKEYS.COLLECTION.HELD_BACK_KORUND_UPDATES)).toEqual({});
}

test('an update that skips a number waits for the missing one', async () => {
    server.answer(({parameters}) => {
        // Only 11 is lacking between the device's 10 and the pushed 12. The bounds travel as
        // strings.
        expect(parameters).toMatchObject({updateIDFrom: '10', updateIDTo: '11'});
        return {jsonCode: 200, lastUpdateID: 11, previousUpdateID: 10, korundData: named('eleven')};
    });
    await push(12, named('twelve'));
    await expectRecovered(12);
    expect((await read(reportKey('1')))?.reportName).toBe('twelve');
    expect(server.received(MISSING)).toHaveLength(1);
});

test('an old update changes nothing', async () => {
    await push(11, named('eleven'));
    // 9 is below the 11 just taken on, so it is not applied. Nor is it taken for a gap, which
    // would show as a request.
    await push(9, named('nine'));
    expect((await read(reportKey('1')))?.reportName).toBe('eleven');
    expect(server.requests).toEqual([]);
});

test('writes that are answered across a gap all settle, in the order of the updates', async () => {
    // With the device at 10, the first answer lacks 11 and 12, and the second, coming after 13,
    // lacks 14. Each gap has to be closed before its answer counts.
    const nextID = [13, 15];
    server.answer(({command, parameters}) => {
        if (command === MISSING) {
            return {jsonCode: 200, lastUpdateID: Number(parameters.updateIDTo), korundData: named('missing')};
        }
        const lastUpdateID = nextID.shift() ?? 0;
        return {jsonCode: 200, lastUpdateID, previousUpdateID: lastUpdateID - 1, korundData: named(`${lastUpdateID}`)};
    });
    for (const reportID of ['2', '3']) {
        write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming(reportID), {
            optimisticData: [mergeUpdate(reportKey(reportID), {isPinned: true})],
            successData: [mergeUpdate(reportKey(reportID), {isPinned: null})],
        });
    }
    await waitUntil('both writes have been sent', () => server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME).length === 2);
    await expectRecovered(15);
    expect((await read(reportKey('1')))?.reportName).toBe('15');
    // The `null` in the success data removes `isPinned`, so an empty record shows that the write
    // was settled. Otherwise `{isPinned: true}` would be left.
    expect([await read(reportKey('2')), await read(reportKey('3'))]).toEqual([{}, {}]);
});

test('the answer to a write stays in front of what was pushed after it, also across a gap', async () => {
    let answerMissing = () => {};
    const missingAnswered = new Promise<void>((resolve) => {
        answerMissing = resolve;
    });
    server.answer(async ({command, parameters}) => {
        if (command === MISSING) {
            await missingAnswered;
            return {jsonCode: 200, lastUpdateID: Number(parameters.updateIDTo), korundData: named('missing')};
        }
        // 11 and 12 are missing before this answer on a device at 10, so it is still waiting
        // itself when 14 comes in.
        return {jsonCode: 200, lastUpdateID: 13, previousUpdateID: 12, korundData: named('thirteen')};
    });
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1'));
    await waitUntil('the missing updates have been asked for', () => server.received(MISSING).length === 1);
    // Returns while the missing updates are still held back. A push that waited for them would
    // hang here, since they are released only afterwards.
    await push(14, named('fourteen'));
    answerMissing();
    await expectRecovered(14);
    expect((await read(reportKey('1')))?.reportName).toBe('fourteen');
});

test('two answers that reach the same update both settle', async () => {
    server.answer(({command, parameters}) =>
        command === MISSING
            ? {jsonCode: 200, lastUpdateID: Number(parameters.updateIDTo), korundData: named('missing')}
            : {jsonCode: 200, lastUpdateID: 13, previousUpdateID: 12, korundData: named('thirteen')},
    );
    for (const reportID of ['2', '3']) {
        // Only the success data tell the two reads apart. The answer that comes second brings no
        // new number, and its read has to be settled all the same.
        sendRead(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID: '1'}, {successData: [mergeUpdate(reportKey(reportID), {reportName: 'settled'})]});
    }
    await waitUntil('the missing updates have been asked for', () => server.received(MISSING).length === 1);
    await expectRecovered(13);
    expect([await read(reportKey('1')), await read(reportKey('2')), await read(reportKey('3'))].map((report) => report?.reportName)).toEqual([
        'thirteen',
        'settled',
        'settled',
    ]);
});

test.each([
    ['refused', () => ({jsonCode: 500})],
    ['dropped', () => 'DROP' as const],
])('when the missing updates are %s, answers are settled and the app reconnects from where it stood', async (_name, answerMissing) => {
    server.answer(({command}) =>
        command === MISSING ? answerMissing() : {jsonCode: 200, lastUpdateID: 13, previousUpdateID: 12, korundData: named('thirteen')},
    );
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming(), {successData: [mergeUpdate(reportKey('2'), {reportName: 'settled'})]});
    await waitUntil('the app has asked for a reconnect', () => reconnectApp.mock.calls.length > 0);
    await expectRecovered(10);
    // The number stays at 10 although 13 was answered, so that the reconnect covers 11 and 12 too.
    expect(reconnectApp).toHaveBeenCalledWith(10);
    expect((await read(reportKey('2')))?.reportName).toBe('settled');
    // The data of 13 are not applied without 11 and 12 before them. Only the success data of the
    // write are.
    expect(await read(reportKey('1'))).toBeUndefined();
});

test('what somebody has only asked for is shown, also when the updates before it cannot be had', async () => {
    server.answer(({command}) =>
        command === MISSING ? {jsonCode: 500} : {jsonCode: 200, lastUpdateID: 13, previousUpdateID: 12, korundData: named('thirteen')},
    );
    sendRead(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID: '1'});
    await waitUntil('the app has asked for a reconnect', () => reconnectApp.mock.calls.length > 0);
    await expectRecovered(10);
    // Unlike the answer to a write, the data of a read are stored across the open gap. The number
    // still stays at 10, so the lacking updates don't count as received.
    expect((await read(reportKey('1')))?.reportName).toBe('thirteen');
});

test('a pushed update does not land before the answer to an earlier write', async () => {
    let finishSecond = () => {};
    const second = new Promise<void>((resolve) => {
        finishSecond = resolve;
    });
    server.answer(async ({parameters}) => {
        if (parameters.reportID === '2') {
            await second;
            return {jsonCode: 200};
        }
        return {jsonCode: 200, lastUpdateID: 11, previousUpdateID: 10, korundData: named('eleven')};
    });
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1'));
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('2'));
    await waitUntil('the second write is on its way', () => server.requests.length === 2);

    // Not awaited yet: the push waits for the write on its way, and that one ends only after
    // `finishSecond`.
    const pushed = push(12, named('twelve'));
    finishSecond();
    await pushed;
    await settle();
    expect((await read(reportKey('1')))?.reportName).toBe('twelve');
});

/** Keeps the server's answer back until the returned function is called. */
function answerLate(answer: Record<string, unknown>): () => void {
    const {promise, resolve} = Promise.withResolvers<Record<string, unknown>>();
    // Every request gets the same promise, so one call of the returned function answers them all.
    server.answer(() => promise);
    return () => resolve(answer);
}

// The pushes are 11 and 12. An answer with 13 is newer than both, so they have to go in before it
// although they came while it was under way. One with 10, or without a number, may show things as
// they were before the pushes, so it goes in first and they cover it.
test.each([
    ['with a higher number lands after it', {lastUpdateID: 13, previousUpdateID: 12}, 'answered'],
    ['that shows everything as it was before lands before it', {lastUpdateID: 10}, 'twelve'],
    ['without a number lands before it', {}, 'twelve'],
])('when a push overtakes a write, an answer %s', async (_name, numbers, expected) => {
    const answer = answerLate({jsonCode: 200, korundData: named('answered'), ...numbers});
    write(WRITE_COMMANDS.OPEN_APP, OPENING_APP);
    await waitUntil('the write is on its way', () => server.requests.length === 1);
    // Both wait for the write, so awaiting them before `answer()` would block the test.
    const pushed = [push(11, named('eleven')), push(12, named('twelve'))];
    answer();
    await Promise.all(pushed);
    await settle();
    expect((await read(reportKey('1')))?.reportName).toBe(expected);
});

test.each([
    ['the push of its own change', [11]],
    ['the pushes of that and of later changes', [11, 12]],
])('an answer that is overtaken by %s still brings what was meant for it alone', async (_name, pushedIDs) => {
    const answer = answerLate({
        jsonCode: 200,
        lastUpdateID: 11,
        previousUpdateID: 10,
        korundData: [
            mergeUpdate(KORUNDKEYS.TRAVEL_PROVISIONING, {spotnanaToken: 'token'}),
            mergeUpdate(reportKey('1'), {reportName: 'old', description: 'Only here'}),
        ],
    });
    const response = makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS, {});
    await waitUntil('the request is on its way', () => server.requests.length === 1);
    // These can be awaited before the answer, because pushes wait for the queue of writes and this
    // request doesn't go through it.
    await Promise.all(pushedIDs.map((id) => push(id, named('new'))));
    answer();
    await response;
    // No push carried the token, so it has to be taken from the answer although number 11 has
    // already been counted.
    expect(await read(KORUNDKEYS.TRAVEL_PROVISIONING)).toEqual({spotnanaToken: 'token'});
    // Decided field by field: the pushed name is newer and stays, while the description, which no
    // push told, comes from the late answer.
    expect(await read(reportKey('1'))).toEqual({reportName: 'new', description: 'Only here'});
    expect(await read(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)).toBe(pushedIDs.at(-1));
});

test('the number of an answer is never stored before its data', async () => {
    // The second write is dropped at each attempt. That keeps the queue busy, and the data of the
    // first answer held back, while the number is looked at.
    server.answer(({parameters}) =>
        parameters.reportID === '1' ? {jsonCode: 200, lastUpdateID: 11, previousUpdateID: 10, korundData: named('eleven')} : 'DROP',
    );
    const heldBackWithNumber = new Promise((resolve) => {
        // Without the stored value at the start, the first call is the one that brings the new
        // number. The callback then disconnects, so only that moment counts.
        const connection = Korund.connect({
            key: KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT,
            initWithStoredValues: false,
            callback: () => {
                Korund.disconnect(connection);
                // Read as soon as the number shows. Had the number been stored ahead of its data,
                // the collection could still be empty here.
                resolve(readCollectionOnce(KORUNDKEYS.COLLECTION.HELD_BACK_KORUND_UPDATES).then(Object.values));
            },
        });
    });
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1'));
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('2'));
    expect(await heldBackWithNumber).toEqual([named('eleven')]);
});

test('a deleted expense whose answer skips numbers shows at once, and what lies between is still fetched', async () => {
    server.answer(() => ({jsonCode: 200, lastUpdateID: 15, previousUpdateID: 14, korundData: named('deleted')}));
    write(WRITE_COMMANDS.DELETE_MONEY_REQUEST, {transactionID: '1', reportActionID: '2'});
    await settle();
    expect((await read(reportKey('1')))?.reportName).toBe('deleted');
    // The data of 15 show, but 11 to 14 have not come. The device keeps its 10 and reconnects from
    // there. With 15 stored, those four would count as old.
    expect(reconnectApp).toHaveBeenCalledWith(10);
    await expectRecovered(10);
});

test('when the app opens with lower numbers than it had, they are those of another account and count from now on', async () => {
    server.answer(() => ({jsonCode: 200, lastUpdateID: 3}));
    write(WRITE_COMMANDS.OPEN_APP, OPENING_APP);
    await settle();
    // 4 follows directly on 3. Measured against the former 10 it would count as old and be passed
    // over.
    await push(4, named('four'));
    expect((await read(reportKey('1')))?.reportName).toBe('four');
    await expectRecovered(4);
});

test('who signs out while a write waits for its next attempt leaves no push and no read behind, and blocks none', async () => {
    server.answer(() => 'DROP');
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming());
    // A wait this long leaves time to sign out between two attempts.
    await waitUntil('the write waits', () => sequentialQueueRequestThrottle.getLastRequestWaitTime() >= 100);
    // Neither this read nor the two pushes after it are awaited, so that the sign-out can come
    // while they are under way.
    sendRead(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID: '1'}, {finallyData: named("Anna's")});
    applyKorundUpdatesReliably({
        type: CONST.KORUND_UPDATE_TYPES.AIRSHIP,
        lastUpdateID: 11,
        previousUpdateID: 10,
        updates: [{eventType: '', data: named("Anna's")}],
    });
    push(12, named("Anna's"));

    await Korund.clear();
    resetSync();
    await signIn({accountID: 2, email: 'ben@example.com', authToken: 'token-ben'});
    server.reset();

    // The next account counts from 0, so 1 follows directly. Against the 11 or 12 of the former
    // one it would be passed over as old.
    await push(1, [mergeUpdate(reportKey('2'), {reportName: "Ben's"})]);
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming());
    await settle();
    expect((await read(reportKey('2')))?.reportName).toBe("Ben's");
    expect(await read(reportKey('1'))).toBeUndefined();
    // The read stood behind the former account's write and has to vanish with it, not go out under
    // the next login.
    expect(server.received(READ_COMMANDS.OPEN_WORKSPACE_VIEW)).toEqual([]);
});

test('what others do shows while a write keeps failing', async () => {
    server.answer(() => 'DROP');
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('2'));
    // Can be awaited although the write never succeeds, because the pause between two attempts
    // lets the push through. The length of 1 below shows that the write is still queued and not
    // given up.
    await push(11, named('eleven'));
    expect([(await read(reportKey('1')))?.reportName, PersistedRequests.getLength()]).toEqual(['eleven', 1]);
    server.reset();
    await settle();
    expect(server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME)).toHaveLength(1);
});

test('a read waits for the writes before it', async () => {
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1'));
    sendRead(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID: '1'});
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('2'));
    await waitUntil('all have been sent', () => server.requests.length === 3);
    // The read was asked for second but is sent last: even the write made after it goes first.
    expect(server.requests.map(({command}) => command)).toEqual([
        WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME,
        WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME,
        READ_COMMANDS.OPEN_WORKSPACE_VIEW,
    ]);
});

test('who signs out in the middle of a gap leaves nothing to the next person', async () => {
    let answerMissing = () => {};
    const missingAnswered = new Promise<void>((resolve) => {
        answerMissing = resolve;
    });
    server.answer(async ({command}) => {
        if (command === MISSING) {
            await missingAnswered;
            return {jsonCode: 200, lastUpdateID: 12, previousUpdateID: 10, korundData: named("Anna's")};
        }
        return {jsonCode: 200};
    });
    // With 12 as its predecessor, this push lacks 11 and 12. The write below stays unsent while
    // that gap is open.
    await push(13, named("Anna's"));
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1', "Anna's"), {successData: named("Anna's")});
    await waitUntil('the missing updates have been asked for', () => server.received(MISSING).length === 1);

    await Korund.clear();
    resetSync();
    await signIn({accountID: 2, email: 'ben@example.com', authToken: 'token-ben'});
    // Released only now, so that data of the former account arrive in the session of the next one,
    // where they must be dropped.
    answerMissing();

    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1', "Ben's"), {successData: [mergeUpdate(reportKey('2'), {reportName: "Ben's"})]});
    await settle();

    const names = server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME).map(({parameters}) => [parameters.policyRoomName, parameters.authToken]);
    // A single entry proves that the former account's write was never sent, neither with its own
    // token nor with the new one.
    expect(names).toEqual([["Ben's", 'token-ben']]);
    expect(await read(reportKey('1'))).toBeUndefined();
    expect((await read(reportKey('2')))?.reportName).toBe("Ben's");
    // A pause that outlived the account it was made for would hold up the writes of the next one.
    expect(isPaused()).toBe(false);
});

const actionsKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, '1');
const CREATED = '2026-01-02 03:04:05.678';

/** Writes a message whose time only the server's answer tells, and gives what is left of both. */
async function say(answer: {lastUpdateID: number; previousUpdateID: number}, missing: Record<string, unknown>) {
    // The answer mixes a time that nothing else tells with a report name that is out of date. The
    // first has to get through, and the second must not.
    server.answer(({command}) =>
        command === MISSING
            ? {jsonCode: 200, ...missing}
            : {jsonCode: 200, ...answer, korundData: [mergeUpdate(actionsKey, {5: {created: CREATED}}), ...named('old')]},
    );
    write(
        WRITE_COMMANDS.ADD_COMMENT,
        {reportID: '1', reportActionID: '5', reportComment: 'Hello'},
        {
            optimisticData: [mergeUpdate(actionsKey, {5: {reportActionID: '5', pendingAction: 'add'}})],
            successData: [mergeUpdate(actionsKey, {5: {pendingAction: null}})],
        },
    );
    // The first pass may end with the queue paused by a gap. What goes on after that needs a
    // second one.
    await settle();
    await waitUntil('the queue goes on', () => !isPaused());
    await settle();
    return {message: (await read(actionsKey))?.[5], reportName: (await read(reportKey('1')))?.reportName};
}

// The device at 0 is sent everything up to 13, the one at 20 is already past 12, and the one at 10
// lacks 11 and 12 but gets an empty reply. In none of the cases does the answer simply follow on
// the stored number.
test.each([
    // Who gets everything gets only the last message of each chat, and somebody else's may be that by now.
    ['everything anew, to a device without a number', 0, {lastUpdateID: 12, previousUpdateID: 11}, {lastUpdateID: 13, korundData: named('new')}],
    ['news that came on another way', 20, {lastUpdateID: 12, previousUpdateID: 11}, {}],
    ['nothing, since what is missing before it can not be had', 10, {lastUpdateID: 13, previousUpdateID: 12}, {}],
])('a message gets its time from an answer that is overtaken by %s', async (_case, lastID, answer, missing) => {
    // A device without a number has no stored value at all, so 0 is turned into `null`, which
    // removes it.
    await Korund.set(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, lastID || null);
    await Korund.set(reportKey('1'), {reportID: '1', reportName: 'new'});
    expect(await say(answer, missing)).toEqual({message: {reportActionID: '5', created: CREATED}, reportName: 'new'});
});

test.each([
    ['by this person', async () => void (await write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('1'), {optimisticData: named('new')}))],
    ['by somebody else', () => push(11, named('new'))],
])('what is changed %s while a page asks for its data stays changed', async (_who, change) => {
    const first = Promise.withResolvers<void>();
    let reads = 0;
    server.answer(async ({command}) => {
        if (command !== READ_COMMANDS.OPEN_WORKSPACE_VIEW) {
            return {jsonCode: 200};
        }
        const isFirst = ++reads === 1;
        // Holds back the first read alone. `await false` goes on at once, so the repeated read is
        // answered without delay.
        await (isFirst && first.promise);
        return {jsonCode: 200, korundData: [...named(isFirst ? 'old' : 'new'), mergeUpdate(reportKey('2'), {reportName: 'other'})]};
    });
    sendRead(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID: '1'});
    await waitUntil('the page asks', () => reads === 1);
    await change();
    const names: unknown[] = [];
    // Connected after the change, so the list starts with the new name and catches even a short
    // return of the old one.
    const connection = Korund.connect({key: reportKey('1'), callback: (report) => names.push(report?.reportName)});
    first.resolve();
    // The change leaves report 2 alone, so its name tells that the page's data are in the store.
    await waitUntil('the page has its data', async () => (await read(reportKey('2')))?.reportName === 'other');
    await settle();
    Korund.disconnect(connection);
    expect([...new Set(names)]).toEqual(['new']);
    // Data that crossed a change are asked for once more. The second answer was made after the
    // change and can be shown as it is.
    expect(reads).toBe(2);
});
