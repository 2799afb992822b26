/*
 * Lets several devices keep books at random, as a seed decides, and returns a story with its
 * faults when something doesn't add up. Bookkeeping plays a few spells in a run: some people go
 * offline, take steps, come back, and everything settles before the next spell. For each step,
 * look collects what the device has before it, and the steps say what they would do with that. The
 * history is shared with the audits and the tally is the caller's, while the server's delayed work
 * is held back until a spell lets it go.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report} from '@/types';
import {settleTransfers} from '../../../server/outside/bank';
import {pause} from '../../setup/pause';
import {Dice} from '../chains/runChains';
import {waitUntil} from '../waitUntil';
import {auditDevice, auditServer, beginHistory, findStuckReports, type History, wasRefused} from './audit';
import {auditChats} from './auditChats';
import {auditExports} from './auditExports';
import type {Device, Scene, Step, World} from './scene';
import {LASTING_STEPS} from './steps/chats';

const {POLICY, REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {SPLIT_REPORT_ID, TYPE} = CONST.REPORT;

/** Who wins when all send at once depends on the machine. So in the daily run they come back one after another, in an order that the dice make. */
const MAY_SEND_AT_ONCE = !!process.env.BOOKS;

const SPELLS = 3;
const REFUSED_OF_TEN = 3;
/**
 * Stands behind a step's name in the story, where playSpell searches for it to learn whether
 * anything was refused on purpose.
 */
const REFUSED = '(refused)';
/** Whoever is offline doesn't hear of it, though it is their own doing. */
const FROM_OUTSIDE = 'pay with a card';
const RETURNED_PAYMENTS = 2;
/** People keep to the newest things, so that they get in each other's way. */
const NEWEST = 6;

/**
 * done counts the refused ones too: a step taken five times and refused twice has done 5 and
 * refused 2.
 */
export type Tally = Record<string, {done: number; refused: number}>;

/**
 * Draws without putting back, from a copy, so the given list keeps its order. With a, b, c and the
 * rolls 1, 1, 0 it takes b, then c from what is left, then a.
 */
function shuffle<Item>(dice: Dice, items: Item[]): Item[] {
    const left = [...items];
    return items.flatMap(() => left.splice(dice.roll(left.length), 1));
}

export function look(world: World, device: Device, devices: Device[], dice: Dice, workspaceID?: string): Scene {
    const {Korund} = device.app;
    const isThere = ({pendingAction}: {pendingAction?: unknown}) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    // A report with a preexistingReportID is about to give way to another one, so nobody should
    // start anything with it.
    const stored = Object.values(Korund.getAll(REPORT)).filter((report) => !!report.reportID && !report.preexistingReportID && isThere(report));
    const chats = stored.filter((report) => report.participants?.[device.accountID] && !wasRefused(report));
    const reports = stored.filter((report) => report.type === TYPE.EXPENSE || report.type === TYPE.IOU);
    // The last twelve are cut out before their places are looked up, so fewer may remain. An
    // expense without an action is left out, as the steps need one to work on.
    const expenses = Object.values(Korund.getAll(TRANSACTION))
        .filter((transaction) => isThere(transaction) && transaction.reportID !== SPLIT_REPORT_ID)
        .slice(-NEWEST * 2)
        .flatMap((transaction) => {
            const {action} = device.actions.findPlace(transaction);
            const report = device.actions.rules.getReport(transaction.reportID);
            return action ? {transaction, transactionID: transaction.transactionID, action, threadID: action.childReportID ?? '', report} : [];
        });
    const policy = Korund.get(memberKey(POLICY, world.findExpenseChat(device, workspaceID).policyID ?? ''));
    if (!policy) {
        throw new Error('The device has lost its workspace.');
    }
    const others = devices.filter((other) => other !== device);
    return {
        world,
        device,
        others,
        dice,
        policy,
        reports: shuffle(dice, reports.slice(-NEWEST)),
        expenses: shuffle(dice, expenses),
        chats: shuffle(dice, chats.slice(-NEWEST * 3)),
    };
}

/** What the server leaves for later, such as reading a receipt, it does when it is told to. */
function takeOverClock({server: {services}}: World): () => Promise<void> {
    // The real function has to be kept before the spy replaces it, since the held work is run
    // through it later.
    const {later} = services;
    const waiting: Parameters<typeof later>[] = [];
    jest.spyOn(services, 'later').mockImplementation((...work) => void waiting.push(work));
    return () => {
        // splice empties the list first, so work that is put off while this runs waits for the
        // next call. Delays of 500, 0 and 200 run as 0, 200, 500, but without the waiting.
        for (const [, work] of waiting.splice(0).sort(([one], [other]) => one - other)) {
            later(0, work);
        }
        // Queued after the work above with the same delay of 0, so that it resolves behind it.
        return new Promise((resolve) => later(0, () => resolve()));
    };
}

/** A member, her approver and an admin keep their books. Each run goes on with what the one before it has left. */
export class Bookkeeping {
    private readonly history: History;

    private readonly finishScans: () => Promise<void>;

    /**
     * steps come in groups, which matters for how one is picked. With refusedOfTen at 0 no step is
     * refused on purpose.
     */
    constructor(
        private readonly world: World,
        private readonly devices: Device[],
        private readonly steps: Array<Record<string, Step>>,
        private readonly tally: Tally,
        private readonly refusedOfTen = REFUSED_OF_TEN,
    ) {
        this.history = beginHistory(world, devices);
        for (const device of devices) {
            device.actions.startExpenseJudge();
        }
        // From now on what the server puts off stays undone until finishScans is called, as after
        // each spell.
        this.finishScans = takeOverClock(world);
    }

    /** @returns nothing when the books balance, else the run's story and what is wrong */
    async run(seed: number): Promise<string | undefined> {
        const dice = new Dice(seed);
        const story: string[] = [];
        const bounced: string[] = [];
        for (let spell = 0; spell < SPELLS; spell++) {
            // Emptied in place, because the audits hold this same history; each spell then sees
            // only its own refusals.
            this.history.refusals.length = 0;
            const {told, isUndisturbed} = await this.playSpell(dice);
            story.push(told);
            // When one person acted alone and nothing was refused on purpose, there is no conflict
            // to explain a refusal. The app then offered something that it shouldn't have.
            bounced.push(...(isUndisturbed ? this.history.refusals : []).map((line) => `the app has offered what the server refuses: ${line}`));
        }
        const faults = [...bounced, ...(await this.audit())];
        return faults.length > 0 ? [`Seed ${seed}:`, ...story, ...faults].join('\n    ') : undefined;
    }

    private async restart(device: Device): Promise<void> {
        await device.restart();
        // The restarted app is a new one, and its judge doesn't run until it is started again.
        device.actions.startExpenseJudge();
    }

    private async settle(): Promise<void> {
        await this.world.settle();
        // Judging and joining go on after the writes are through, so a settled world alone is not
        // enough for an audit.
        await waitUntil('all expenses are judged', () => this.devices.every(({app}) => isEmptyObject(app.Korund.get(KORUNDKEYS.EXPENSES_TO_JUDGE))));
        const isDouble = (report: Report | undefined) => !!report?.reportID && !!report.preexistingReportID;
        await waitUntil('debts that were begun twice are one', () => !this.devices.some(({app}) => Object.values(app.Korund.getAll(REPORT)).some(isDouble)));
    }

    /** Days later the banks are done with all payments, and have sent some of them back. */
    async settlePayments(): Promise<string | undefined> {
        const {services} = this.world.server;
        // Has to be ordered before the transfers are settled, or there would be no payment left to
        // send back.
        services.troubles.order('bank', 'returnedPayment', RETURNED_PAYMENTS);
        settleTransfers(services, Number.POSITIVE_INFINITY);
        await this.finishScans();
        await this.settle();
        const faults = await this.audit();
        return faults.length > 0 ? ['After the banks were done:', ...faults].join('\n    ') : undefined;
    }

    private async audit(): Promise<string[]> {
        const {world, devices, history} = this;
        return [
            ...auditServer(world, devices, history),
            ...findStuckReports(world, devices),
            ...auditExports(world, devices),
            ...(await Promise.all(devices.map((device) => auditDevice(world, device)))).flat(),
            ...(await Promise.all(devices.map((device) => auditChats(world, device)))).flat(),
        ];
    }

    /** One to three people act offline, not knowing of each other. Then they send, and the app of one may be killed before or meanwhile. */
    private async playSpell(dice: Dice): Promise<{told: string; isUndisturbed: boolean}> {
        const people = shuffle(dice, this.devices).slice(0, 1 + dice.roll(3));
        const story: string[] = [];
        // All of them are offline before the first one acts, so no one's step can reach another of
        // them.
        await Promise.all(people.map((device) => device.goOffline()));
        for (const device of people) {
            for (let left = 1 + dice.roll(4); left > 0; left--) {
                story.push(`${device.accountID} ${await this.takeStep(device, dice)}`);
            }
        }
        const killed = dice.roll(4) === 0 ? dice.pick(people) : undefined;
        const order = shuffle(dice, people);
        // The roll stands first so that it is used up in either mode. Where sending at once is
        // allowed, two spells in three do it.
        if (dice.roll(3) > 0 && MAY_SEND_AT_ONCE) {
            story.push('all at once');
            await Promise.all(order.map((device) => device.goOnline()));
            await pause(dice.roll(40));
            await (killed && this.restart(killed));
        } else {
            story.push(`in turn ${order.map(({accountID}) => accountID).join(' ')}`);
            // Here the app is killed before anybody is online, so the unsent writes have to
            // survive on its disk.
            await (killed && this.restart(killed));
            for (const device of order) {
                await device.goOnline();
                await this.world.settle(device);
            }
        }
        await this.world.settle();
        await this.finishScans();
        await this.settle();
        const told = [...story, ...(killed ? [`${killed.accountID} restarts`] : [])].join(', ');
        // A charge by card counts as a disturbance, because the device that is offline can't know
        // of it.
        return {told, isUndisturbed: people.length === 1 && !told.includes(REFUSED) && !told.includes(FROM_OUTSIDE)};
    }

    private async takeStep(device: Device, dice: Dice): Promise<string> {
        // Looked at anew for each step, since the one before may have changed what is there.
        const scene = look(this.world, device, this.devices, dice);
        const listPossible = (group: Record<string, Step>) =>
            Object.entries(group).flatMap(([name, step]) => {
                const act = step(scene);
                return act ? {name, act} : [];
            });
        const possible = this.steps.map(listPossible).filter((group) => group.length > 0);
        // First a group is picked, then an act in it, so that large groups don't crowd out small
        // ones: beside a group of nine, a single act still has a chance of one half.
        const {name, act} = dice.pick(dice.pick(possible) ?? []) ?? {name: 'nothing', act: () => {}};
        const isRefused = dice.roll(10) < this.refusedOfTen && !LASTING_STEPS.includes(name);
        await (isRefused ? this.world.refuseWritesOf(device, act) : act());
        const {done = 0, refused = 0} = this.tally[name] ?? {};
        this.tally[name] = {done: done + 1, refused: refused + Number(isRefused)};
        return isRefused ? `${name} ${REFUSED}` : name;
    }
}
