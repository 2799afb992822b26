import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {COMMANDS} from '../../../server/commands';
import type {ConnectionWriter} from './testConnectionWriters';
import type {Refusal} from './testRefusals';
import type {Writer} from './testWriters';

/** Write commands without a row in a table of refusals, by the reason. */
const EXCEPTIONS: Record<string, ReadonlyArray<keyof typeof WRITE_COMMANDS>> = {
    'signs in': ['SIGN_IN_USER', 'SIGN_IN_USER_WITH_LINK', 'SIGN_IN_WITH_APPLE', 'SIGN_IN_WITH_GOOGLE', 'SIGN_UP_USER'],
    "the app's own": ['OPEN_APP', 'PUSHER_PING', 'RECHECK_RECORDS', 'RECONNECT_APP'],
    'goes past the queue': [
        'ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE',
        'ADD_PAYMENT_CARD',
        'ADD_PAYMENT_CARD_SCA',
        'ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT',
        'FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING',
        'SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER',
        'SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION',
        'UPDATE_BILLING_CARD_CURRENCY',
    ],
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
    'changes nothing on the device': [
        'CANCEL_BILLING_SUBSCRIPTION',
        'IMPORT_PLAID_ACCOUNTS',
        'REQUEST_TAX_EXEMPTION',
        'REQUEST_UNLOCK_ACCOUNT',
        'SEND_SCHEDULE_CALL_NUDGE',
    ],
};

const ROOT = join(__dirname, '../../..');
const HAS_TABLE = /^\s*test(ConnectionWriters|Refusals|Requests|Writers)\(/m;

/** What the tables name: the commands, or their keys in `WRITE_COMMANDS`. */
const mockNames = new Set<string>();
const mockNote = (names: readonly string[]) => names.forEach((name) => void mockNames.add(name));

jest.mock('./testRefusals', () => ({testRefusals: (_world: unknown, rows: Refusal<unknown>[]) => mockNote(rows.map(({command}) => command))}));
jest.mock('./testWriters', () => {
    const note = (_fill: unknown, rows: readonly Writer[]) => mockNote(rows.map(([command]) => command));
    return {testWriters: note, testRequests: note};
});
jest.mock('./testConnectionWriters', () => ({
    testConnectionWriters: (_name: unknown, _connections: unknown, rows: readonly ConnectionWriter[]) => mockNote(rows.map(([name]) => name)),
}));

const findTables = (folder: string): string[] =>
    readdirSync(join(ROOT, folder), {recursive: true, encoding: 'utf8'})
        .map((path) => join(ROOT, folder, path))
        .filter((path) => path.endsWith('.test.ts') && path !== __filename && HAS_TABLE.test(readFileSync(path, 'utf8')));

/** Loads the files that hold tables, without their tests. */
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

test('every write command has a row in a table of refusals, or is named among the exceptions', () => {
    readTables();
    const withoutRow = Object.entries(WRITE_COMMANDS).flatMap(([name, command]) => (mockNames.has(name) || mockNames.has(command) ? [] : [name]));
    expect(withoutRow.sort()).toEqual(Object.values(EXCEPTIONS).flat().sort());
}, 300_000);

test('the local server knows every write command', () => {
    expect(Object.values(WRITE_COMMANDS).filter((command) => !COMMANDS.has(command))).toEqual([]);
});
