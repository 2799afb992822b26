import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, type KorundKey, memberKey} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createGate} from '../../../server/records/gate';
import {describeEverything} from '../../../server/records/views';
import {pause} from '../../setup/pause';
import {Dice} from '../chains/runChains';
import {fieldsOf, findDifferences, findPending} from '../compareRecords';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';

/** `OFFICE=1000` plays as many runs. `OFFICE_SEED=41 OFFICE=10` plays one sitting again. */
const RUNS = Number(process.env.OFFICE ?? 20);
const FIRST_SEED = Number(process.env.OFFICE_SEED ?? 1);
/** Runs on one server. */
const SITTING = 10;
const REFUSED_OF_TEN = 3;

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const KEYS = [memberKey(POLICY, FESTIVAL_ID), memberKey(POLICY_CATEGORIES, FESTIVAL_ID), memberKey(POLICY_TAGS, FESTIVAL_ID)] as const;

/**
 * What somebody has typed and the server has refused is put aside on their device, and may leave an empty list behind. So does a request that
 * is over.
 */
const IS_OWN_AFFAIR = /[."]refused|\[\]\}?, not undefined$|\.isLoading\w+: false, not undefined$/;

/** The first seeds of the sittings that are to be played. */
export const SITTINGS = Array.from({length: Math.ceil(RUNS / SITTING)}, (_, index) => FIRST_SEED + index * SITTING);

/** One thing that somebody does on their device, with its name. Nothing where there is nothing to do. */
export type FindStep<Actions> = (device: TestDevice<Actions>, dice: Dice) => {name: string; act: () => unknown} | undefined;

type Office<Actions> = {
    world: TestWorld<Actions>;
    findStep: FindStep<Actions>;
    /** Puts the workspace right before each run. */
    prepare?: () => void;
    /** Lets happen what the server has left for later. */
    finishWork?: () => Promise<void>;
    /** The records that all must have alike in the end, or collections of them. Those of the workspace when there are none. */
    keys?: ReadonlyArray<CollectionKey<unknown> | KorundKey<unknown>>;
    /** What is wrong on the server after a run. */
    audit?: () => string[];
};

const isRefused = (part: unknown) => Object.keys(fieldsOf(fieldsOf(part).errors)).length > 0;

/** What was refused stays with its error until somebody closes that, and so does its mark. */
function withoutRefused(value: unknown): unknown {
    const {errorFields, pendingFields} = fieldsOf(value);
    const waiting = Object.entries(fieldsOf(pendingFields)).filter(([name]) => !fieldsOf(errorFields)[name]);
    const parts = Object.entries({...fieldsOf(value), ...(pendingFields ? {pendingFields: Object.fromEntries(waiting)} : {})}).filter(
        ([, part]) => !isRefused(part),
    );
    return parts.length > 0 ? Object.fromEntries(parts.map(([name, part]) => [name, withoutRefused(part)])) : value;
}

/** The device has the workspace that a new one would be told, and nothing waits on it. */
async function findFaults<Actions>({world, keys = KEYS}: Office<Actions>, device: TestDevice<Actions>): Promise<string[]> {
    const records = await device.readRecords();
    const {store} = world.server.services;
    const told = groupByRecord(createGate(store)(device.accountID, describeEverything(store, device.accountID)));
    const all = [...new Set([...Object.keys(records), ...told.keys()])];
    const members = keys.flatMap((key) => (key.endsWith('_') ? all.filter((one) => one.startsWith(key)) : key));
    return members.flatMap((key) => [
        ...findDifferences(records[key], applyToRecord(undefined, told.get(key)), key).filter((line) => !IS_OWN_AFFAIR.test(line)),
        ...findPending(isRefused(records[key]) ? {} : {[key]: withoutRefused(records[key])}).map((place) => `${place} is pending`),
    ]);
}

async function takeStep<Actions>({world, findStep}: Office<Actions>, device: TestDevice<Actions>, dice: Dice): Promise<string> {
    const {name, act} = findStep(device, dice) ?? {name: 'nothing', act: () => {}};
    const isRefused = dice.roll(10) < REFUSED_OF_TEN;
    await (isRefused ? world.refuseWritesOf(device, act) : act());
    return isRefused ? `${name} (refused)` : name;
}

/** Some of them act offline, not knowing of each other. Then they send, and the app of one may be killed before or meanwhile. */
async function play<Actions>(office: Office<Actions>, devices: ReadonlyArray<TestDevice<Actions>>, dice: Dice): Promise<string[]> {
    const {world, prepare, finishWork} = office;
    prepare?.();
    await finishWork?.();
    await world.settle();
    const people = devices.filter(() => dice.roll(2));
    const story: string[] = [];
    for (const device of people) {
        await device.goOffline();
        for (let left = 1 + dice.roll(4); left > 0; left--) {
            story.push(`${devices.indexOf(device)}: ${await takeStep(office, device, dice)}`);
        }
    }
    const killed = dice.roll(4) === 0 ? dice.pick(people) : undefined;
    if (dice.roll(2)) {
        await Promise.all(people.map((device) => device.goOnline()));
        await pause(dice.roll(40));
        await killed?.restart();
    } else {
        await killed?.restart();
        for (const device of people) {
            await device.goOnline();
            await world.settle(device);
        }
    }
    await world.settle();
    if (finishWork) {
        await finishWork();
        await world.settle();
    }
    return [...story, killed ? `${devices.indexOf(killed)} restarts` : 'nobody restarts'];
}

/** Two admins, one with two devices, change a workspace at random. In the end all must have what a new device would be told. */
export async function runSitting<Actions>(office: Office<Actions>, firstSeed: number): Promise<void> {
    const {world} = office;
    const devices = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('maya')];
    for (let seed = firstSeed; seed < Math.min(firstSeed + SITTING, FIRST_SEED + RUNS); seed++) {
        const story = await play(office, devices, new Dice(seed));
        const found = await Promise.all(devices.map(async (device, index) => (await findFaults(office, device)).map((fault) => `${index} has ${fault}`)));
        const faults = [...found.flat(), ...(office.audit?.() ?? [])];
        if (faults.length > 0) {
            throw new Error([`Seed ${seed}:`, ...story, ...faults].join('\n    '));
        }
    }
}
