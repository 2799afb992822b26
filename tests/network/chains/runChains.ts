import {pause} from '../../setup/pause';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';

/** The same seed gives the same chain. */
export class Dice {
    constructor(private state: number) {}

    /** From 0 to `count` - 1. */
    roll(count: number): number {
        this.state = (this.state + 0x6d2b79f5) | 0;
        let mixed = Math.imul(this.state ^ (this.state >>> 15), this.state | 1);
        mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
        return ((mixed ^ (mixed >>> 14)) >>> 0) % count;
    }

    pick<Item>(items: readonly Item[]): Item | undefined {
        return items[this.roll(items.length || 1)];
    }
}

/** What a chain plays on. */
export type Scene<Actions> = {device: TestDevice<Actions>; reportID: string; dice: Dice};

/** Something that the person may do. It gives nothing when the device, as it is now, wouldn't offer that. */
export type Step<Actions> = (scene: Scene<Actions>) => (() => unknown) | undefined;

export type Play<Actions> = {
    /** Makes a new report on the server and gives its ID. */
    prepare: (device: TestDevice<Actions>, dice: Dice) => Promise<string>;
    steps: Record<string, Step<Actions>>;
    /** Differences that the app accepts. */
    mayDiffer?: (line: string) => boolean;
    /** What somebody else does meanwhile. The server may refuse it. */
    meanwhile: Record<string, (reportID: string, dice: Dice) => Promise<unknown>>;
};

/** What happens to the app while it sends a chain. */
export type Mishap = 'none' | 'killed' | 'window closed';

const REFUSED_OF_TEN = 3;

async function writeOffline<Actions>(world: TestWorld<Actions>, scene: Scene<Actions>, steps: Play<Actions>['steps']): Promise<string[]> {
    const {device, dice} = scene;
    const story: string[] = [];
    await device.goOffline();
    for (let left = 2 + dice.roll(5); left > 0; left--) {
        const possible = Object.entries(steps).flatMap(([name, step]) => {
            const act = step(scene);
            return act ? {name, act} : [];
        });
        const {name, act} = dice.pick(possible) ?? {name: 'nothing', act: () => {}};
        const isRefused = dice.roll(10) < REFUSED_OF_TEN;
        await (isRefused ? world.refuseWritesOf(device, act) : act());
        story.push(isRefused ? `${name} (refused)` : name);
    }
    return story;
}

/**
 * Somebody makes two to six writes offline, three in ten of which will be refused, and a colleague acts before or while they are sent.
 *
 * @returns the chains after which the device differs from the server, each with its seed, its story and the differences
 */
export async function runChains<Actions>(
    world: TestWorld<Actions>,
    firstDevice: TestDevice<Actions>,
    play: Play<Actions>,
    {count, mishap = 'none'}: {count: number; mishap?: Mishap},
): Promise<string[]> {
    const firstSeed = Number(process.env.CHAIN_SEED ?? 1);
    const faults: string[] = [];
    let device = firstDevice;
    for (let seed = firstSeed; seed < firstSeed + count; seed++) {
        const dice = new Dice(seed);
        const reportID = await play.prepare(device, dice);
        await device.openReport(reportID);
        const story = await writeOffline(world, {device, reportID, dice}, play.steps);
        const nextWindow = mishap === 'window closed' ? await world.openWindow(device) : undefined;

        const [colleagueAt, mishapAt] = [dice.roll(story.length), 1 + dice.roll(story.length - 1)];
        const [otherName, other] = dice.pick(Object.entries(play.meanwhile)) ?? [];
        let sent = 0;
        let isStruck = false;
        world.beforeWrite = async () => {
            const index = sent++;
            if (index === colleagueAt) {
                await other?.(reportID, dice);
            }
            if (index === mishapAt && mishap !== 'none') {
                isStruck = true;
                // The answer never comes.
                await new Promise(() => {});
            }
        };
        await device.goOnline();
        if (mishap !== 'none') {
            const struck = device;
            await waitUntil('the chain is under way', async () => isStruck || (await struck.findLeftovers()).length === 0);
            // What has been answered reaches the disk a moment late, so some chains end before that and some after.
            await pause(dice.roll(2) * 80);
            if (nextWindow) {
                world.close(device);
                device = nextWindow;
            } else {
                await device.restart();
            }
        }
        await device.settle();
        world.beforeWrite = () => {};

        const differences = (await device.findDifferencesFromServer(reportID)).filter((line) => !play.mayDiffer?.(line));
        if (differences.length) {
            faults.push([`Seed ${seed}: ${story.join(', ')}. Before write ${colleagueAt + 1} a colleague: ${otherName}.`, ...differences].join('\n    '));
        }
    }
    return faults;
}
