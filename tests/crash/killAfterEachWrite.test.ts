/*
 * Checks what an app finds after a restart when its disk stopped taking writes at a chosen point.
 * Each test gives a device a disk, sets `writesLeft` as the budget, writes messages, waits for the
 * budget to run out, and restarts the device on what was kept. Both tests share one server, and
 * what it has received is compared with what the device shows.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {type RunningServer, startServer} from '../../server/testing';
import {TestDevice} from '../network/TestDevice';
import {TestDisk} from '../network/TestDisk';
import {waitUntil} from '../network/waitUntil';

let server: RunningServer;
beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());

/** More than a device needs for two messages. */
const MOST_WRITES = 20;

/**
 * `queueCrash` kills at moments that chance finds. Here the disk keeps the first write of a new device, then the first two, and so on, while
 * the app and the server go on as far as they can. So each thing that the app stores has once been the last that reached the disk.
 */
test('whatever reaches the disk last before the app is killed, its messages arrive once, and are settled', async () => {
    let isWhole = false;
    // Ends with the first budget that is not used up, because then everything was stored. The
    // limit makes the test fail if that never comes.
    for (let writes = 0; !isWhole; writes++) {
        expect(writes).toBeLessThan(MOST_WRITES);
        const disk = new TestDisk();
        const device = new TestDevice(server, () => ({}), disk);
        await device.openSession('maya@example.com');
        await device.settle();
        const reportID = server.services.store.listReportsOf(device.accountID)[0] ?? '';
        // The server outlives the rounds, so each needs ids of its own: 1001 and 1002 with no
        // write, 1011 and 1012 with one.
        const ids = [1, 2].map((number) => String(1000 + 10 * writes + number));

        // Set after the session has settled, so that signing in does not use up the budget.
        disk.writesLeft = writes;
        for (const id of ids) {
            device.comment(reportID, id, `Message ${id}`);
        }
        const listArrived = () => {
            const {actions} = server.services.store.actions.readPage(reportID, 50);
            return ids.filter((id) => actions.some(({reportActionID}) => reportActionID === id));
        };
        const isQuiet = async () => (await device.findLeftovers()).length === 0 && !device.app.queue.isRunning();
        // A budget that is large enough never falls to zero, so quiet has to end the wait as well.
        await waitUntil('the disk takes no more or all is done', async () => disk.writesLeft === 0 || (await isQuiet()));
        isWhole = disk.writesLeft > 0;
        await waitUntil('the server has all that it can have', () => writes === 0 || listArrived().length > 0);

        await device.restart();
        await device.settle();
        const actions = (await device.read(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID))) ?? {};
        const kept = ids.filter((id) => actions[id]);
        // A message that missed the disk may be gone, but then the server must not have it either.
        // `writes` stands on both sides to name the round in a failure.
        expect({writes, arrived: listArrived()}).toEqual({writes, arrived: kept});
        expect({writes, unsettled: kept.filter((id) => actions[id]?.pendingAction || !actions[id]?.created)}).toEqual({writes, unsettled: []});
        device.stop();
    }
});

test('a message that is written while the app starts is on disk together with its request', async () => {
    const disk = new TestDisk();
    const first = new TestDevice(server, () => ({}), disk);
    await first.openSession('maya@example.com');
    await first.settle();
    first.stop();

    const device = new TestDevice(server, () => ({}), disk);
    device.accountID = first.accountID;
    const reportID = server.services.store.listReportsOf(first.accountID)[0] ?? '';
    // With room for a single write, the message can be settled after the restart only if its
    // request was not left for a second one.
    disk.writesLeft = 1;
    device.comment(reportID, '2001', 'Early');
    await waitUntil('the disk takes no more', () => disk.writesLeft === 0);
    await device.restart();
    await device.settle();
    const actions = (await device.read(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID))) ?? {};
    expect(actions['2001']).toMatchObject({created: expect.any(String)});
    expect(actions['2001']?.pendingAction).toBeUndefined();
    device.stop();
});
