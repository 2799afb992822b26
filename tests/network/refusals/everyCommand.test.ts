/*
 * Guards the completeness of the refusal tables by reading the test sources as text. The words of
 * the files that hold a table are gathered into one set, and a command counts as covered when its
 * key or its value is among them. What is left over must match the exceptions exactly. A second
 * test compares the write commands with those that the local server knows.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {COMMANDS} from '../../../server/commands';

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
    'tested beside its action': ['CONNECT_AS_DELEGATE', 'DISCONNECT_AS_DELEGATE', 'PAY_MONEY_REQUEST_ON_SEARCH'],
};

const ROOT = join(__dirname, '../../..');
/**
 * The call has to begin a line, so a mere mention or import of such a function does not make a
 * file a table.
 */
const HAS_TABLE = /^\s*test(ConnectionWriters|Refusals|Requests|UnawaitedRequests|Writers)\(/m;

/** Every word of the test files in which a table stands, and of the files beside them that hold its rows. A row names its command, or the command's key. */
function readTables(): ReadonlySet<string> {
    const paths = ['src/libs', 'tests/network'].flatMap((folder) =>
        readdirSync(join(ROOT, folder), {recursive: true, encoding: 'utf8'}).map((path) => join(ROOT, folder, path)),
    );
    // This file names the excepted commands itself, so counting it as a table would make them look
    // covered.
    const texts = paths.filter((path) => path.endsWith('.test.ts') && path !== __filename).map((path) => ({path, text: readFileSync(path, 'utf8')}));
    return new Set(
        texts
            .filter(({text}) => HAS_TABLE.test(text))
            .flatMap(({path, text}) => {
                // Rows may stand in an imported file whose name ends in `Ways`:
                // '../money/editWays' in a test of this folder leads to
                // tests/network/money/editWays.ts. Imports of that file are not followed further.
                const neighbours = [...text.matchAll(/from '(\.[^']*Ways)'/g)].map(([, name]) => join(dirname(path), `${name}.ts`));
                // Underscores belong to a word, so `WRITE_COMMANDS.ADD_COMMENT` gives
                // WRITE_COMMANDS and ADD_COMMENT, and a longer name does not cover a shorter one
                // inside it.
                return [text, ...neighbours.map((neighbour) => readFileSync(neighbour, 'utf8'))].flatMap((part) => part.match(/\w+/g) ?? []);
            }),
    );
}

test('every command that changes something or is waited for has a row in a table of refusals, or is named among the exceptions', () => {
    const words = readTables();
    const findWithoutRow = (commands: Readonly<Record<string, string>>) =>
        Object.entries(commands).flatMap(([name, command]) => (words.has(name) || words.has(command) ? [] : [name]));
    // Equality works both ways: a new command without a row fails, and so does an exception that
    // has gained one. Sorting makes the order of the groups irrelevant.
    expect(findWithoutRow(WRITE_COMMANDS).sort()).toEqual(Object.values(EXCEPTIONS).flat().sort());
    expect(findWithoutRow(SIDE_EFFECT_REQUEST_COMMANDS).sort()).toEqual(Object.values(ANSWERED_EXCEPTIONS).flat().sort());
});

test('the local server knows every write command', () => {
    // Comparing lists rather than a yes or no makes a failure name the commands.
    expect(Object.values(WRITE_COMMANDS).filter((command) => !COMMANDS.has(command))).toEqual([]);
});
