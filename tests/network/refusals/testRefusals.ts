import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getKeysOfWindow, KORUNDKEYS} from '@/KORUNDKEYS';
import type {ApiRequest} from '@/types';
import {findDifferences, findErrors, type Records} from '../compareRecords';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';

export type Refusal<Actions> = {
    command: Command;
    /** Tells apart several cases of one command. */
    what?: string;
    /** The demo person who acts. Maya by default. */
    by?: string;
    /** Gets everything ready, online and accepted, and gives what the person then does. */
    prepare: (device: TestDevice<Actions>) => Promise<() => unknown> | (() => unknown);
    /** Where errors show afterwards, with `#` for each number: "report_#.errorFields.reportName". None by default. */
    errors?: string[];
    /** Where the store may differ from before, in the same form. A place stands for everything below it. Say why. */
    stays?: string[];
    /** What the person has typed, and must still find on the device. */
    typed?: string;
    /** The action changes no record before the server has answered. */
    showsOnlyWaiting?: boolean;
};

const withoutIDs = (place: string) => place.replace(/(?<![0-9A-Za-z])[0-9A-F]{13,16}(?![0-9A-Za-z])/g, '#').replace(/\d+/g, '#');

/** What the device notes about its loading is not what the person has. */
async function readOwnRecords(device: TestDevice): Promise<Records> {
    const {REPORT_METADATA, REPORT_ACTIONS_PAGES, QUEUED_WRITE} = KORUNDKEYS.COLLECTION;
    const isOwn = (key: string) => ![REPORT_METADATA, REPORT_ACTIONS_PAGES, QUEUED_WRITE].some((collection) => key.startsWith(collection));
    return Object.fromEntries(Object.entries(await device.readRecords()).filter(([key]) => isOwn(key)));
}

/** What the answer to a write changes of half-written things without saying in which window. The one that hears it may have others there. */
function findWindowRecords({successData = [], failureData = [], finallyData = []}: ApiRequest): string[] {
    const keys = getKeysOfWindow();
    const isOfWindow = (key: string) => keys.some((own) => key === own || (own.endsWith('_') && key.startsWith(own)));
    // The draft of a bill that is finished now is worth nothing in any window.
    const isFinishedBill = (key: string) => key.startsWith(KORUNDKEYS.COLLECTION.SPLIT_TRANSACTION_DRAFT) && !key.endsWith(CONST.IOU.OPTIMISTIC_TRANSACTION_ID);
    return [...successData, ...failureData, ...finallyData]
        .filter(({awaitedBy}) => !awaitedBy)
        .map(({key}) => key)
        .filter((key) => isOfWindow(key) && !isFinishedBill(key));
}

/** One test for each row: the action shows at once and sends its command, the server refuses that, and the store is as before but for its errors. */
export function testRefusals<Actions>(world: TestWorld<Actions>, refusals: Refusal<Actions>[]): void {
    test.each(refusals.map((refusal) => [[refusal.command, refusal.what].filter(Boolean).join(', '), refusal] as const))(
        'refused: %s',
        async (_title, {command, by = 'maya', prepare, errors = [], stays = [], typed, showsOnlyWaiting = false}) => {
            const device = await world.signIn(by);
            const read = () => readOwnRecords(device);
            const act = await prepare(device);
            await world.settle();
            await device.goOffline();
            const before = await read();

            await act();
            const waiting = await device.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE);
            expect(Object.values(waiting).map((request) => request.command)).toContain(command);
            expect(Object.values(waiting).flatMap(findWindowRecords)).toEqual([]);
            if (!showsOnlyWaiting) {
                expect(await read()).not.toEqual(before);
            }

            await world.refuse(command);
            await device.goOnline();
            await world.settle();
            const after = await read();
            const mayDiffer = (line: string) => stays.some((place) => withoutIDs(line).startsWith(place));
            expect(findDifferences(after, before).filter((line) => !mayDiffer(line))).toEqual([]);
            expect(findErrors(after).map(withoutIDs).sort()).toEqual([...errors].sort());
            if (typed) {
                expect(JSON.stringify(before)).not.toContain(typed);
                expect(JSON.stringify(after)).toContain(typed);
            }
        },
    );
}
