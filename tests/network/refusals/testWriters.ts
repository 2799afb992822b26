import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, Korund} from '@/korund';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import type {RefusalReason} from '@/types';
import {pause} from '../../setup/pause';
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
        const {before, shown, after} = await answer(200, writer);
        expect(findDifferences(shown, before)).not.toEqual([]);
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

/** A flag that is off says no more than an absent one. */
function withoutFlagsThatAreOff(value: unknown): unknown {
    if (Array.isArray(value)) {
        return value.map(withoutFlagsThatAreOff);
    }
    const fields = isRecord(value) && Object.entries(value).flatMap(([field, part]) => (part === false ? [] : [[field, withoutFlagsThatAreOff(part)]]));
    return fields ? Object.fromEntries(fields) : value;
}

const readForms = (): Records => Object.fromEntries(Object.values(KORUNDKEYS.FORMS).map((key) => [key, Korund.get<unknown>(key)]));

/** As a `Writer`. Whoever waits for an answer is told of a refusal: at errors, or by whatever else the page looks at. */
export type AwaitedRequest = [command: Command, act: () => unknown, told: string, ...alsoTold: string[]];

/** How often an answer is looked for. */
const PATIENCE = 500;
/** An error lies under the time of its making. */
const ERROR_KEY = /^\d{10,}$/;

const listErrorTexts = (value: unknown): string[] =>
    Object.entries(isRecord(value) ? value : {}).flatMap(([field, inner]) =>
        typeof inner === 'string' && ERROR_KEY.test(field) ? inner : listErrorTexts(inner),
    );

/** Where the records have changed, but for flags that are off again. */
async function findTold(before: Records): Promise<{places: string[]; texts: string[]}> {
    const records = {...(await readShown()), ...readForms()};
    const changed = findDifferences(withoutFlagsThatAreOff(records), withoutFlagsThatAreOff(before));
    const places = [...findErrors(records), ...changed.map((line) => line.replace(/: .*/, ''))];
    return {places: places.map(withoutWorkspaceID).sort(), texts: listErrorTexts(records)};
}

async function expectRefusal([command, act, ...told]: Writer, reason?: RefusalReason): Promise<void> {
    const expected = [...told].sort();
    const before = {...(await readShown()), ...readForms()};
    server.answer(() => ({jsonCode: 403, reason}));
    await act();
    await settle();
    let found = await findTold(before);
    // Questions are answered some time after the writes.
    for (let tries = 0; tries < PATIENCE && !isEqual(found.places, expected); tries++) {
        await pause(1);
        found = await findTold(before);
    }
    expect(server.received(command)).toHaveLength(1);
    expect(found.places).toEqual(expected);
    if (reason) {
        expect(found.texts.filter((text) => text !== `refusals.${reason}`)).toEqual([]);
    }
}

/**
 * Two tests for each request on which a page waits: refused with and without a reason, nothing waits any longer, and all is as before but for
 * what the row names. That are errors, and whatever else tells the page.
 */
export function testRequests(fill: () => unknown, requests: readonly AwaitedRequest[]): void {
    setUpTestApp();
    beforeEach(async () => {
        await fill();
    });
    const rows = requests.map((request, index) => [`${request[0]} (${index + 1})`, request] as const);
    test.each(rows)('refused: %s', (_name, request) => expectRefusal(request));
    test.each(rows)('refused with a reason: %s', (_name, request) => expectRefusal(request, CONST.REFUSAL_REASON.ACCOUNT_LOCKED));
}

/** For requests whose answer nobody waits for, such as a vote: refused, they may leave everything as before. */
export function testUnawaitedRequests(requests: readonly Writer[]): void {
    test.each(requests.map((request) => [request[0], request] as const))('refused, and nobody has waited: %s', (_name, request) => expectRefusal(request));
}
