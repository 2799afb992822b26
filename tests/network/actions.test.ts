/*
 * Three tests follow writes through bad moments: sent offline, refused while the app ends, or
 * answered when two windows are open. Each signs devices in to a shared test world, disturbs them
 * with a restart, a closed window or a lost connection, lets things settle, and then compares the
 * records that devices hold.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {pause} from '../setup/pause';
import {findDifferences, findErrors} from './compareRecords';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';

const world = setUpTestWorld(() => {
    const {write} = require('@/libs/network/API') as typeof import('@/libs/network/API');
    const {buildFailureUpdates} = require('@/libs/records/buildFailureData') as typeof import('@/libs/records/buildFailureData');
    const issuing = require('@/libs/actions/Card/issuing') as typeof import('@/libs/actions/Card/issuing');
    return {
        ...issuing,
        // Pinning and unpinning put their error under different fields, so two refusals in a row
        // leave two errors and neither overwrites the other.
        pin(reportID: string, isPinned: boolean) {
            const key = memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID);
            const optimisticData = [mergeUpdate(key, {isPinned})];
            const failureData = [...buildFailureUpdates(optimisticData), mergeUpdate(key, {errorFields: {[isPinned ? 'pin' : 'unpin']: {1: 'Refused'}}})];
            write(WRITE_COMMANDS.TOGGLE_PINNED_CHAT, {reportID, pinnedValue: isPinned}, {optimisticData, failureData});
        },
    };
});

test('a message that is written offline arrives after a restart', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID} = world.findChat(maya, priya);
    await priya.openReport(reportID);
    await maya.goOffline();
    maya.comment(reportID, '9001', 'From the plane');
    // Still offline, so the message can arrive later only if it has outlived the restart on the
    // device.
    await maya.restart();
    await maya.goOnline();
    await world.settle();
    expect(await priya.readMessages(reportID)).toMatchObject({9001: 'From the plane'});
    expect(await priya.findDifferencesFromServer(reportID)).toEqual([]);
});

test.each(['restart', 'other window'])('of two refused writes only the errors stay, although the app ends between them (%s)', async (next) => {
    let device = await world.signIn('priya');
    const {reportID, isPinned} = world.findExpenseChat(device);
    await device.settle();
    const before = await device.readRecords();
    // Opened before the writes, so that it is already running when the first window closes and can
    // take over.
    const otherWindow = next === 'other window' ? await world.openWindow(device) : undefined;
    await world.refuse(WRITE_COMMANDS.TOGGLE_PINNED_CHAT, 2);
    let sent = 0;
    // The first write goes through to its refusal. The second gets a promise that never resolves,
    // so it is still unanswered when the app ends. Later ones count from 3 and pass again.
    world.beforeWrite = () => ++sent === 2 && new Promise(() => {});

    device.actions.pin(reportID, !isPinned);
    // The second write asks for the original state, so the two make one pin and one unpin
    // whichever way the chat began.
    device.actions.pin(reportID, !!isPinned);
    // Ending the app any earlier would miss the case: the first refusal must be stored and the
    // second write under way.
    await waitUntil('the first refusal is on disk', async () => sent === 2 && (await device.findLeftovers()).some((key) => key.startsWith('chainNote_')));
    await pause(10);
    if (otherWindow) {
        world.close(device);
        device = otherWindow;
    } else {
        await device.restart();
    }
    await device.settle();

    const after = await device.readRecords();
    expect(findDifferences(after, before)).toEqual([]);
    expect(findErrors(after).sort()).toEqual([`report_${reportID}.errorFields.pin`, `report_${reportID}.errorFields.unpin`]);
});

test('the answer reaches the window that waits for it, also when that was loaded anew, and no other', async () => {
    const maya = await world.signIn('maya');
    const other = await world.openWindow(maya);
    const key = memberKey(KORUNDKEYS.COLLECTION.ISSUE_NEW_LEDGERRA_CARD, FESTIVAL_ID);
    const policyID = FESTIVAL_ID;
    const [props, lights] = ['Props', 'Lights'].map((cardTitle) => ({cardTitle, assigneeEmail: 'priya@example.com', limit: 10_000, currency: 'USD'}));
    // Both windows use the same key for different cards, which shows later whether one has
    // overwritten the other.
    maya.actions.setIssueNewCardStepAndData({policyID, data: props});
    other.actions.setIssueNewCardStepAndData({policyID, data: lights});
    await maya.goOffline();
    other.actions.issueLedgerraCard(0, policyID, 'US', '000000', {...lights, cardType: 'virtual'} as never);
    // The window restarts between its request and the answer, which can't come before the
    // connection is back.
    await other.restart();
    await maya.goOnline();
    await world.settle();
    await waitUntil('the answer is there', async () => (await other.read(key))?.isLoading === false);
    expect(await other.read(key)).toMatchObject({data: lights, errors: expect.anything()});
    // The whole record is compared, so an error or a loading mark that strayed into this window
    // would fail the test.
    expect(await maya.read(key)).toEqual({data: props});
});
