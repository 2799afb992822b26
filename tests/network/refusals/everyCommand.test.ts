import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {COMMANDS} from '../../../server/commands';
import type {ConnectionWriter} from './testConnectionWriters';
import type {Refusal} from './testRefusals';
import type {Writer} from './testWriters';

/** Write commands without a row in a table of refusals, by the reason. */
const EXCEPTIONS: Record<string, ReadonlyArray<keyof typeof WRITE_COMMANDS>> = {
    "the app's own": ['OPEN_APP', 'PUSHER_PING', 'RECHECK_RECORDS', 'RECONNECT_APP'],
    download: [
        'EXPORT_CATEGORIES_CSV',
        'EXPORT_MEMBERS_CSV',
        'EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV',
        'EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV',
        'EXPORT_PER_DIEM_CSV',
        'EXPORT_REPORT_TO_CSV',
        'EXPORT_REPORT_TO_PDF',
        'EXPORT_SEARCH_ITEMS_TO_CSV',
        'EXPORT_TAGS_CSV',
    ],
    'changes nothing on the device': ['CANCEL_BILLING_SUBSCRIPTION', 'REQUEST_TAX_EXEMPTION', 'REQUEST_UNLOCK_ACCOUNT', 'SEND_SCHEDULE_CALL_NUDGE'],
};

/** The same for what is sent past the queue. */
const ANSWERED_EXCEPTIONS: Record<string, ReadonlyArray<keyof typeof SIDE_EFFECT_REQUEST_COMMANDS>> = {
    "the app's own": ['AUTHENTICATE_PUSHER', 'COMPLETE_HYBRID_APP_ONBOARDING', 'GET_MISSING_KORUND_MESSAGES', 'LOG_OUT', 'RECONNECT_APP'],
    'whoever asks gets the answer, and tells it': [
        'CALCULATE_BILL_NUVO',
        'CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP',
        'CREATE_DIGITAL_WALLET',
        'GENERATE_SPOTNANA_TOKEN',
        'GET_SCIM_TOKEN',
        'OPEN_VETUS_LINK',
        'REVEAL_LEDGERRA_CARD_DETAILS',
        'SET_PERSONAL_DETAILS_AND_REVEAL_LEDGERRA_CARD',
        'VERIFY_TEST_DRIVE_RECIPIENT',
    ],
    'tested beside its action': ['CONNECT_AS_DELEGATE', 'DISCONNECT_AS_DELEGATE', 'PAY_MONEY_REQUEST_ON_SEARCH', 'SEARCH'],
};

const ROOT = join(__dirname, '../../..');
const HAS_TABLE = /^\s*test(ConnectionWriters|Refusals|Requests|Writers)\(/m;

/** What the tables name: the commands, or their keys in `WRITE_COMMANDS`. */
const mockNames = new Set<string>();
const mockNote = (names: readonly string[]) => names.forEach((name) => void mockNames.add(name));

jest.mock('./testRefusals', () => ({testRefusals: (_world: unknown, rows: Refusal<unknown>[]) => mockNote(rows.map(({command}) => command))}));
jest.mock('./testWriters', () => {
    const note = (_fill: unknown, rows: readonly Writer[]) => mockNote(rows.map(([command]) => command));
    return {testWriters: note, testRequests: note, testUnawaitedRequests: (rows: readonly Writer[]) => note(undefined, rows)};
});
jest.mock('./testConnectionWriters', () => ({
    testConnectionWriters: (_name: unknown, _connections: unknown, rows: readonly ConnectionWriter[]) => mockNote(rows.map(([name]) => name)),
}));

const findTables = (folder: string): string[] =>
    readdirSync(join(ROOT, folder), {recursive: true, encoding: 'utf8'})
        .map((path) => join(ROOT, folder, path))
        .filter((path) => path.endsWith('.test.ts') && path !== __filename && HAS_TABLE.test(readFileSync(path, 'utf8')));

/**
 * A table stands in a test file, among tests that share its records. Loading that file hands the rows to the functions above, which note them. It
 * would also declare its tests once more, so until all files are read, `test` and its kind do nothing.
 */
function readTables(): void {
    const own = {test, describe, beforeAll, beforeEach, afterAll, afterEach};
    const ignore = Object.assign(() => {}, {each: () => () => {}});
    Object.assign(globalThis, Object.fromEntries(Object.keys(own).map((name) => [name, ignore])));
    try {
        for (const path of [...findTables('src/libs'), ...findTables('tests/network')]) {
            require(path);
        }
    } finally {
        Object.assign(globalThis, own);
    }
}

test('every command that changes something or is waited for has a row in a table of refusals, or is named among the exceptions', () => {
    readTables();
    const findWithoutRow = (commands: Readonly<Record<string, string>>) =>
        Object.entries(commands).flatMap(([name, command]) => (mockNames.has(name) || mockNames.has(command) ? [] : [name]));
    expect(findWithoutRow(WRITE_COMMANDS).sort()).toEqual(Object.values(EXCEPTIONS).flat().sort());
    expect(findWithoutRow(SIDE_EFFECT_REQUEST_COMMANDS).sort()).toEqual(Object.values(ANSWERED_EXCEPTIONS).flat().sort());
}, 300_000);

test('the local server knows every write command', () => {
    expect(Object.values(WRITE_COMMANDS).filter((command) => !COMMANDS.has(command))).toEqual([]);
});
