import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {pause} from '../../setup/pause';
import {Dice} from '../chains/runChains';
import {auditDevice, auditServer, beginHistory, type History} from './audit';
import type {Device, Scene, Step, World} from './scene';

const {POLICY, REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {SPLIT_REPORT_ID, TYPE} = CONST.REPORT;

/** Who wins a race depends on the machine. So in the daily run one person acts at a time, and only runs on request let several race. */
const IS_RACING = !!process.env.BOOKS;

const SPELLS = IS_RACING ? 3 : 6;
const REFUSED_OF_TEN = 3;
/** People keep to the newest things, so that they get in each other's way. */
const NEWEST = 6;

export type Tally = Record<string, {done: number; refused: number}>;

function shuffle<Item>(dice: Dice, items: Item[]): Item[] {
    const left = [...items];
    return items.flatMap(() => left.splice(dice.roll(left.length), 1));
}

function look(world: World, device: Device, devices: Device[], dice: Dice): Scene {
    const {Korund} = device.app;
    const isThere = ({pendingAction}: {pendingAction?: unknown}) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    const reports = Object.values(Korund.getAll(REPORT)).filter((report) => isThere(report) && (report.type === TYPE.EXPENSE || report.type === TYPE.IOU));
    const expenses = Object.values(Korund.getAll(TRANSACTION))
        .filter((transaction) => isThere(transaction) && transaction.reportID !== SPLIT_REPORT_ID)
        .slice(-NEWEST * 2)
        .flatMap((transaction) => {
            const {action} = device.actions.findPlace(transaction);
            const report = device.actions.rules.getReport(transaction.reportID);
            return action ? {transaction, transactionID: transaction.transactionID, action, threadID: action.childReportID ?? '', report} : [];
        });
    const policy = Korund.get(memberKey(POLICY, world.findExpenseChat(device).policyID ?? ''));
    if (!policy) {
        throw new Error('The device has lost its workspace.');
    }
    const others = devices.filter((other) => other !== device);
    return {world, device, others, dice, policy, reports: shuffle(dice, reports.slice(-NEWEST)), expenses: shuffle(dice, expenses)};
}

/** A member, her approver and an admin keep their books. Each run goes on with what the one before it has left. */
export class Bookkeeping {
    private readonly history: History;

    constructor(
        private readonly world: World,
        private readonly devices: Device[],
        private readonly steps: Record<string, Step>,
        private readonly tally: Tally,
    ) {
        this.history = beginHistory(world, devices);
    }

    /** @returns nothing when the books balance, else the run's story and what is wrong */
    async run(seed: number): Promise<string | undefined> {
        const dice = new Dice(seed);
        const story: string[] = [];
        for (let spell = 0; spell < SPELLS; spell++) {
            story.push(await this.playSpell(dice));
        }
        const {world, devices, history} = this;
        const faults = [...auditServer(world, devices, history), ...(await Promise.all(devices.map((device) => auditDevice(world, device)))).flat()];
        return faults.length > 0 ? [`Seed ${seed}:`, ...story, ...faults].join('\n    ') : undefined;
    }

    /** One to three people act offline, not knowing of each other. Then all send at once, and the app of one may be killed meanwhile. */
    private async playSpell(dice: Dice): Promise<string> {
        const people = shuffle(dice, this.devices).slice(0, IS_RACING ? 1 + dice.roll(3) : 1);
        const story: string[] = [];
        await Promise.all(people.map((device) => device.goOffline()));
        for (const device of people) {
            for (let left = 1 + dice.roll(4); left > 0; left--) {
                story.push(`${device.accountID} ${await this.takeStep(device, dice)}`);
            }
        }
        const chosen = dice.roll(8) === 0 ? dice.pick(people) : undefined;
        const waiting = Object.values((await chosen?.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE)) ?? {});
        // Only a browser keeps a picked file over a restart.
        const killed = waiting.some(({data}) => data?.receipt) ? undefined : chosen;
        await Promise.all(people.map((device) => device.goOnline()));
        if (killed) {
            await (IS_RACING ? pause(dice.roll(30)) : this.world.settle());
            await killed.restart();
            story.push(`${killed.accountID} restarts`);
        }
        await this.world.settle();
        return story.join(', ');
    }

    private async takeStep(device: Device, dice: Dice): Promise<string> {
        const scene = look(this.world, device, this.devices, dice);
        const possible = Object.entries(this.steps).flatMap(([name, step]) => {
            const act = step(scene);
            return act ? {name, act} : [];
        });
        const {name, act} = dice.pick(possible) ?? {name: 'nothing', act: () => {}};
        const isRefused = dice.roll(10) < REFUSED_OF_TEN;
        await (isRefused ? this.world.refuseWritesOf(device, act) : act());
        this.noteTouchedSplits(scene, name);
        const {done = 0, refused = 0} = this.tally[name] ?? {};
        this.tally[name] = {done: done + 1, refused: refused + Number(isRefused)};
        return isRefused ? `${name} (refused)` : name;
    }

    private noteTouchedSplits({device, expenses}: Scene, name: string): void {
        for (const {transaction: before} of name.includes('split') ? [] : expenses) {
            const after = device.app.Korund.get(memberKey(TRANSACTION, before.transactionID));
            const isSame = after?.pendingAction !== 'delete' && after?.modifiedAmount === before.modifiedAmount && after?.amount === before.amount;
            if (!isSame) {
                // Somebody else may be splitting it meanwhile, by the amount that it had.
                this.history.touchedIDs.add(before.comment?.originalTransactionID ?? before.transactionID);
            }
        }
    }
}
