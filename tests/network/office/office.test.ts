import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {describeEverything} from '../../../server/records/views';
import {pause} from '../../setup/pause';
import {Dice} from '../chains/runChains';
import {fieldsOf, findDifferences, findPending} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {type Device, loadOfficeActions, OFFICE_STEPS} from './steps';

/** `OFFICE=1000` plays as many runs. `OFFICE_SEED=41 OFFICE=10` plays one sitting again. */
const RUNS = Number(process.env.OFFICE ?? 20);
const FIRST_SEED = Number(process.env.OFFICE_SEED ?? 1);
/** Runs on one server. */
const SITTING = 10;
const REFUSED_OF_TEN = 3;

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const KEYS = [memberKey(POLICY, FESTIVAL_ID), memberKey(POLICY_CATEGORIES, FESTIVAL_ID), memberKey(POLICY_TAGS, FESTIVAL_ID)] as const;

const world = setUpTestWorld(loadOfficeActions);

/** What was refused stays with its error until somebody closes that, and so does its mark. */
function withoutRefused(value: unknown): unknown {
    const isRefused = (part: unknown) => Object.keys(fieldsOf(fieldsOf(part).errors)).length > 0;
    const parts = Object.entries(fieldsOf(value)).filter(([, part]) => !isRefused(part));
    return parts.length > 0 ? Object.fromEntries(parts.map(([name, part]) => [name, withoutRefused(part)])) : value;
}

/** The device has the workspace that a new one would be told, and nothing waits on it. */
async function findFaults(device: Device): Promise<string[]> {
    const records = await device.readRecords();
    const told = groupByRecord(describeEverything(world.server.services.store, device.accountID));
    return KEYS.flatMap((key) => [
        ...findDifferences(records[key], applyToRecord(undefined, told.get(key)), key),
        ...findPending({[key]: withoutRefused(records[key])}).map((place) => `${place} is pending`),
    ]);
}

async function takeStep(device: Device, dice: Dice): Promise<string> {
    const [policy, categories = {}, tags = {}] = [device.app.Korund.get(KEYS[0]), device.app.Korund.get(KEYS[1]), device.app.Korund.get(KEYS[2])];
    const [name, step] = dice.pick(Object.entries(OFFICE_STEPS)) ?? [];
    if (!policy || !step) {
        throw new Error('The device has lost its workspace.');
    }
    const act = () => step({id: FESTIVAL_ID, actions: device.actions, dice, policy, categories, tags});
    const isRefused = dice.roll(10) < REFUSED_OF_TEN;
    await (isRefused ? world.refuseWritesOf(device, act) : act());
    return isRefused ? `${name} (refused)` : String(name);
}

/** Some of them act offline, not knowing of each other. Then they send, and the app of one may be killed before or meanwhile. */
async function play(devices: readonly Device[], dice: Dice): Promise<string[]> {
    const people = devices.filter(() => dice.roll(2));
    const story: string[] = [];
    for (const device of people) {
        await device.goOffline();
        for (let left = 1 + dice.roll(4); left > 0; left--) {
            story.push(`${devices.indexOf(device)}: ${await takeStep(device, dice)}`);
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
    return [...story, killed ? `${devices.indexOf(killed)} restarts` : 'nobody restarts'];
}

test.each(Array.from({length: Math.ceil(RUNS / SITTING)}, (_, index) => FIRST_SEED + index * SITTING))(
    'two admins, one with two devices, change a workspace at random, and all have the same in the end (from seed %d)',
    async (firstSeed) => {
        const {store} = world.server.services;
        const festival = store.getPolicy(FESTIVAL_ID);
        // What an accounting system brings can't be changed here.
        store.set(KEYS[0], festival && {...festival, connections: undefined});
        const devices = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('maya')];
        for (let seed = firstSeed; seed < Math.min(firstSeed + SITTING, FIRST_SEED + RUNS); seed++) {
            const story = await play(devices, new Dice(seed));
            const faults = await Promise.all(devices.map(async (device, index) => (await findFaults(device)).map((fault) => `${index} has ${fault}`)));
            if (faults.flat().length > 0) {
                throw new Error([`Seed ${seed}:`, ...story, ...faults.flat()].join('\n    '));
            }
        }
    },
    300_000,
);
