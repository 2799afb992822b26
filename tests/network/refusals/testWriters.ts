import type {Command} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setIsOffline} from '@/libs/network/NetworkActions';
import {findDifferences, findErrors, findPending, type Records, readRecords} from '../compareRecords';
import {read, server, settle, setUpTestApp} from '../testApp';

/** The command that is sent, what the person does, and where errors show when it is refused, such as "policy_#.errorFields.maxExpenseAge". */
export type Writer = [command: Command, act: () => unknown, ...errors: string[]];

const withoutWorkspaceID = (place: string) => place.replace(/^([a-zA-Z]+_)[0-9A-F]{16}/, '$1#');

const isPendingMark = (line: string) => /pending(Action|Fields)/.test(line);

/** The waiting write is no change that anybody sees. */
async function readShown(): Promise<Records> {
    const entries = Object.entries(await readRecords(Korund));
    return Object.fromEntries(entries.filter(([key]) => !key.startsWith(KORUNDKEYS.COLLECTION.QUEUED_WRITE)));
}

/** Runs a writer without a connection, and then has the server answer it. */
async function answer(jsonCode: number, [command, act]: Writer): Promise<Record<'after' | 'before' | 'shown', Records>> {
    server.answer(() => ({jsonCode}));
    const before = await readShown();
    setIsOffline(true);
    await act();
    const shown = await readShown();
    expect(findDifferences(shown, before)).not.toEqual([]);
    setIsOffline(false);
    // The queue hears of the connection through the store.
    await read(KORUNDKEYS.NETWORK);
    await settle();
    expect(server.received(command)).toHaveLength(1);
    return {before, shown, after: await readShown()};
}

/**
 * Two tests for each row, against a scripted server. Accepted, the change is what was shown at once, and nothing is left pending.
 * Refused, everything is as before, but for the errors that the row names.
 *
 * @param fill gives the store what the writers change
 */
export function testWriters(fill: () => unknown, writers: readonly Writer[]): void {
    setUpTestApp();
    beforeEach(async () => {
        await fill();
    });
    const rows = writers.map((writer, index) => [`${writer[0]} (${index + 1})`, writer] as const);

    test.each(rows)('accepted: %s', async (_name, writer) => {
        const {shown, after} = await answer(200, writer);
        expect(findDifferences(after, shown).filter((line) => !isPendingMark(line))).toEqual([]);
        expect(findErrors(after)).toEqual([]);
        expect(findPending(after)).toEqual([]);
    });

    test.each(rows)('refused: %s', async (_name, writer) => {
        const [, , ...errors] = writer;
        const {before, after} = await answer(403, writer);
        expect(findDifferences(after, before)).toEqual([]);
        expect(findErrors(after).map(withoutWorkspaceID).sort()).toEqual([...errors].sort());
    });
}
