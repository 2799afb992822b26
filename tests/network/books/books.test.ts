import {CONST} from '@/CONST';
import {Dice} from '../chains/runChains';
import {keepFilesAsBrowsersDo} from '../keptFiles';
import {changeWorkspace} from '../money/expenseActions';
import {setUpTestWorld} from '../testWorld';
import {auditSight} from './auditSight';
import {Bookkeeping, type Tally} from './runBooks';
import {type Device, loadBookActions, type Step} from './scene';
import {cardSteps, issueCards} from './steps/cards';
import {chatSteps} from './steps/chats';
import {createSteps} from './steps/create';
import {editSteps} from './steps/edit';
import {exportSteps} from './steps/exports';
import {nameSteps} from './steps/names';
import {peopleSteps} from './steps/people';
import {priceSteps} from './steps/prices';
import {roomSteps} from './steps/rooms';
import {settingSteps} from './steps/settings';
import {splitSteps} from './steps/split';
import {workflowSteps} from './steps/workflow';

/** `BOOKS=1000` plays as many runs and prints what was done. `BOOKS_SEED=41 BOOKS=10` plays one sitting again. */
const RUNS = Number(process.env.BOOKS ?? 20);
const FIRST_SEED = Number(process.env.BOOKS_SEED ?? 1);
/** Names of steps, parted by commas, when others are not wanted. */
const ONLY_STEPS = process.env.BOOKS_STEPS?.split(',');
/** Runs on one server. */
const SITTING = 10;
/** Each ends with a look into all inboxes. */
const RUNS_BEFORE_LOOK = 4;

// Records come in the order of their IDs, so a seed tells the same story only when the IDs follow from it too.
const mockDice = {app: new Dice(1), server: new Dice(2)};
jest.mock('@/common/NumberUtils', () => ({
    ...jest.requireActual('@/common/NumberUtils'),
    rand64: () => `${1e8 + mockDice.app.roll(9e8)}${1e8 + mockDice.app.roll(9e8)}`,
}));
jest.mock('@/libs/model/ReportUtils/facts/identity', () => ({
    ...jest.requireActual('@/libs/model/ReportUtils/facts/identity'),
    generateReportID: () => `${1e6 + mockDice.app.roll(9e6)}${1e8 + mockDice.app.roll(9e8)}`,
}));
jest.mock('node:crypto', () => {
    const crypto = jest.requireActual('node:crypto');
    // Sign-in codes and the channel's own numbers stay random: how many of them are drawn depends on the timing.
    return {
        ...crypto,
        randomInt: (from: number, to?: number) => (from === 1e9 && to ? from + mockDice.server.roll(1e9) : crypto.randomInt(...(to ? [from, to] : [from]))),
    };
});

keepFilesAsBrowsersDo();
const world = setUpTestWorld(loadBookActions);
const STEPS = [cardSteps, createSteps, editSteps, workflowSteps, splitSteps, settingSteps, peopleSteps, priceSteps, chatSteps, roomSteps, exportSteps];
const tally: Tally = {};

async function signInAll(): Promise<Device[]> {
    world.giveStudioAccount();
    const devices = [await world.signIn('priya'), await world.signIn('maya'), await world.signIn('tomas')];
    // Several approvers in a row are a feature of the upper plan.
    await changeWorkspace(world, devices, {type: CONST.POLICY.TYPE.CORPORATE});
    return devices;
}

/** With all steps to choose from, hardly a report is ever approved and paid. So each sitting has only some, and each kind of them has its turn. */
function chooseSteps(seed: number): Array<Record<string, Step>> {
    const dice = new Dice(seed);
    return STEPS.map((group) =>
        Object.fromEntries(Object.entries(group).filter(([name]) => (ONLY_STEPS ? ONLY_STEPS.includes(name) : name === 'claim' || dice.roll(2)))),
    );
}

afterEach(() => jest.restoreAllMocks());

test.each(Array.from({length: Math.ceil(RUNS / SITTING)}, (_, index) => FIRST_SEED + index * SITTING))(
    'the books balance after random runs of a member, an approver and an admin (from seed %d)',
    async (firstSeed) => {
        Object.assign(mockDice, {app: new Dice(-firstSeed), server: new Dice(-firstSeed - 1)});
        const devices = await signInAll();
        if (Math.floor(firstSeed / SITTING) % 3 === 1) {
            // Only where nobody approves is a report ever closed, and can be reopened.
            await changeWorkspace(world, devices, {approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL});
        }
        if (Math.floor(firstSeed / SITTING) % 2 === 0) {
            const autoSync = {enabled: Math.floor(firstSeed / SITTING) % 4 === 0};
            await changeWorkspace(world, devices, {connections: {xero: {config: {autoSync, export: {exporter: 'maya@example.com'}}}}});
        }
        await issueCards(world, devices);
        const books = new Bookkeeping(world, devices, chooseSteps(firstSeed), tally);
        for (let seed = firstSeed; seed < Math.min(firstSeed + SITTING, FIRST_SEED + RUNS); seed++) {
            const fault = await books.run(seed);
            if (fault) {
                throw new Error(fault);
            }
        }
        expect(await books.settlePayments()).toBeUndefined();
    },
    300_000,
);

test.each(Array.from({length: Math.ceil(RUNS / SITTING / 2)}, (_, index) => FIRST_SEED + index * SITTING))(
    'a new device shows the same inbox as one that has lived through random runs (from seed %d)',
    async (firstSeed) => {
        Object.assign(mockDice, {app: new Dice(-firstSeed), server: new Dice(-firstSeed - 1)});
        const devices = await signInAll();
        const books = new Bookkeeping(world, devices, [...STEPS, nameSteps, chatSteps], tally, 0);
        for (let seed = firstSeed; seed < firstSeed + RUNS_BEFORE_LOOK; seed++) {
            expect(await books.run(seed)).toBeUndefined();
        }
        for (const device of devices) {
            expect(await auditSight(world, device)).toEqual([]);
        }
    },
    300_000,
);

afterAll(() => {
    if (process.env.BOOKS) {
        const lines = STEPS.flatMap(Object.keys).map((name) => `${name}: ${tally[name]?.done ?? 0}, refused ${tally[name]?.refused ?? 0}`);
        process.stdout.write(`${lines.join('\n')}\n`);
    }
});
