import {findErrors} from '../compareRecords';
import type {Device, World} from './scene';

/** What stands on one list only. */
const missing = (lines: readonly string[], others: readonly string[]) => lines.filter((line) => !others.includes(line));

/** A device that has lived through everything shows the same inbox as one on which the same person has just signed in. */
export async function auditSight(world: World, device: Device): Promise<string[]> {
    // An error shows only on the device on which it happened.
    if (findErrors(await device.readRecords()).length > 0) {
        return [];
    }
    const login = device.app.Korund.get(device.app.KORUNDKEYS.SESSION)?.email ?? '';
    const newDevice = await world.signIn(login.split('@')[0] ?? '');
    const [shown, expected] = [await device.actions.sight.readInbox(), await newDevice.actions.sight.readInbox()];
    world.close(newDevice);
    const differences = [
        ...missing(shown, expected).map((line) => `only on the old device: ${line}`),
        ...missing(expected, shown).map((line) => `only on a new device: ${line}`),
    ];
    // Rows of one moment may change places.
    const timeOf = (line: string) => world.server.services.store.getReport(line.split(' ')[0] ?? '')?.lastVisibleActionCreated;
    const isInOrder = differences.length > 0 || shown.map(timeOf).join() === expected.map(timeOf).join();
    return [...differences, ...(isInOrder ? [] : ['in another order', ...shown, 'and not', ...expected])].map((line) => `${login}: ${line}`);
}
