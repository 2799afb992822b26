import type {WriteCommand} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundKey} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import {createGate} from '../../../server/records/gate';
import {describeEverything} from '../../../server/records/views';
import {loadAccountingActions} from '../office/accountingSteps';
import {loadOfficeActions} from '../office/steps';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';

export const loadActions = () => ({
    ...loadOfficeActions(),
    ...loadAccountingActions(),
    ...(require('@/libs/actions/User/profile') as typeof import('@/libs/actions/User/profile')),
    ...(require('@/libs/actions/Task') as typeof import('@/libs/actions/Task')),
    ...(require('@/libs/actions/IOU') as typeof import('@/libs/actions/IOU')),
});

type Actions = ReturnType<typeof loadActions>;
export type Device = TestDevice<Actions>;

/** What somebody has before them: the records of one device, or what the server would tell a new one. */
export type Scene = {device: Device; actions: Actions; get: <Value>(key: KorundKey<Value>) => Value | undefined};

/**
 * Two changes beside each other. `one` sends the first of the commands and `other` the last, of which there may be just one. Whoever is offline
 * meanwhile, `read` gives what is expected on both devices and on the server.
 */
export type Row = readonly [
    commands: readonly WriteCommand[],
    one: (scene: Scene) => unknown,
    other: (scene: Scene) => unknown,
    read: (scene: Scene) => unknown,
    expected: unknown,
];

export type Sitting = {
    /** Two logins, or one person with two devices. */
    people: readonly [string, string];
    prepare?: (world: TestWorld<Actions>, first: Device, second: Device) => unknown;
    rows: readonly Row[];
};

export const look = (device: Device): Scene => ({device, actions: device.actions, get: (key) => device.app.Korund.get(key)});

function lookAtServer({server}: TestWorld<Actions>, device: Device): Scene {
    const {store} = server.services;
    const told = groupByRecord(createGate(store)(device.accountID, describeEverything(store, device.accountID)));
    // The updates of a record give its value. What belongs to reports is told when they are opened.
    const get = <Value>(key: KorundKey<Value>) => (told.has(key) ? (applyToRecord(undefined, told.get(key)) as Value | undefined) : store.get(key));
    return {...look(device), get};
}

/** Who is offline, and whether the server takes what they send later. */
export type Way = 'one offline' | 'other offline' | 'every second refused';

/**
 * One device makes all of its changes offline, the other one makes its own meanwhile, and then they hear of each other.
 *
 * @returns by the commands of a row, what is there in the end, and what should be
 */
export async function playRows(world: TestWorld<Actions>, {people, prepare, rows}: Sitting, way: Way) {
    const isTurnedRound = way === 'other offline';
    const isRefused = (place: number) => way === 'every second refused' && place % 2 === 1;
    const [first, second] = [await world.signIn(people[0]), await world.signIn(people[1])];
    await prepare?.(world, first, second);
    await world.settle();
    await first.goOffline();
    for (const [place, [, one, other]] of rows.entries()) {
        const act = () => (isTurnedRound ? other : one)(look(first));
        await (isRefused(place) ? world.refuseWritesOf(first, act) : act());
    }
    const waiting = Object.values(await first.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).map(({command}) => command);
    for (const [, one, other] of rows) {
        (isTurnedRound ? one : other)(look(second));
    }
    await second.settle();
    await first.goOnline();
    await world.settle();

    const scenes = {server: lookAtServer(world, first), first: look(first), second: look(second)};
    const report = (describe: (row: Row, place: number) => unknown) => Object.fromEntries(rows.map((row, place) => [row[0].join(', '), describe(row, place)]));
    return {
        found: report(([commands, , , read]) => ({
            isSent: waiting.includes(commands.at(isTurnedRound ? -1 : 0) ?? ''),
            ...Object.fromEntries(Object.entries(scenes).map(([name, scene]) => [name, read(scene)])),
        })),
        expected: report(([, , , read, both], place) => {
            const expected = isRefused(place) ? read(scenes.server) : both;
            return {isSent: true, server: expected, first: expected, second: expected};
        }),
    };
}
