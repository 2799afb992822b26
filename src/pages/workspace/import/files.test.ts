/*
 * Runs whole files through the import: reading, matching columns to roles, checking and sending,
 * with a test server that records the requests. The helper importFile does these steps in the
 * order of the page and returns a message, a route or nothing, so the tables of cases can share
 * it. Cases that are refused must leave the server without requests; the others compare the
 * parameters that were sent. Further tests cover encodings, languages, and files that have been
 * through a spreadsheet program. The stored data is set before each test, whereas the language is
 * loaded once, so a test that changes it has to change it back.
 */
import '../../../../tests/network/serverAddress';
import {read, write} from '@e965/xlsx';
import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {getColumnRoles, readSheet} from '@/libs/model/SpreadsheetUtils';
import {translateLocal} from '@/libs/text/Localize';
import {createFileAddress} from '@/platform/localFiles';
import {getCurrencies} from '../../../../server/commands/currencies';
import {toNumberCell, writeCSV} from '../../../../server/files/csv';
import {findWords} from '../../../../server/words';
import {ADA, BEN} from '../../../../tests/builders/people';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {buildBomb, buildOfficeWorkbook, buildRawWorkbook, buildText, CATEGORY_CELLS, toUTF16, toWindows1252} from '../../../../tests/spreadsheets/files';
import {CATEGORIES, TAGS} from './codingKinds';
import {findSheetFault} from './findSheetFault';
import {MEMBERS} from './membersKind';
import {PER_DIEM} from './perDiemKind';
import {readImportedFile, readInEncoding, validateFile} from './readImportedFile';
import type {ImportKind} from './types';

const UNIT = 'DA15';
/**
 * Not in the employee list below, so the import meets somebody whom the workspace does not know.
 */
const NEWCOMER = 'cleo@example.com';
/**
 * The team type is the lower plan, which the cases leading to an upgrade need. Tests that need the
 * upper plan spread this object and replace the type.
 */
const workspace = aWorkspace({
    type: CONST.POLICY.TYPE.TEAM,
    employeeList: {[ADA.login]: {email: ADA.login, role: 'admin'}, [BEN.login]: {email: BEN.login, role: 'user', submitsTo: ADA.login}},
    customUnits: {[UNIT]: {customUnitID: UNIT, name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, rates: {}}},
});

/**
 * The text goes into the XML as it is, so it must not contain characters such as & or <.
 */
const writeTextCell = (text: string) => `<x:c t="inlineStr"><x:is><x:t>${text}</x:t></x:is></x:c>`;

setUpTestApp();

beforeAll(() => IntlStore.load('en'));

// The category 'constructor' shares its name with a property that objects inherit, and '-5%' is a
// name that gets a mark when downloaded. Both have a code, which shows whether the lookup finds
// the right entry.
beforeEach(() =>
    Korund.multiSet({
        [KORUNDKEYS.CURRENCY_LIST]: getCurrencies(),
        [memberKey(KORUNDKEYS.COLLECTION.POLICY, ID)]: workspace,
        [memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, ID)]: {
            constructor: {name: 'constructor', enabled: true, 'GL Code': '77'},
            '-5%': {name: '-5%', enabled: true, 'GL Code': '78'},
        },
    }),
);

/** Chooses a file and presses the import button. Gives the message that keeps it from being imported. */
async function importFile(name: string, content: Uint8Array | string, kind: ImportKind, policy = workspace): Promise<string | undefined> {
    // Workbooks get the type text/plain as well, so these cases pass only if the type alone does
    // not decide how a file is read.
    const file = new File([content as BlobPart], name, {type: 'text/plain'});
    const record = {uri: createFileAddress(file), name, size: file.size, type: file.type};
    const fault = await readImportedFile(record, {translate: translateLocal, locale: 'en', isImportingMultiLevelTags: false});
    const spreadsheet = Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET);
    if (fault || !spreadsheet) {
        return fault?.prompt;
    }
    // The roles of all options are passed here, without the selection by plan that the page makes.
    // A code column is therefore recognised for the team workspace, too.
    const roles = getColumnRoles(
        spreadsheet,
        kind.options.map(({role}) => role),
    );
    const sheet = readSheet(spreadsheet, roles);
    // Sending happens only when no fault is found. The result is then what the kind returns: a
    // route for the next step, or undefined once the rows have gone out.
    return findSheetFault(kind, sheet, roles, translateLocal)?.message ?? kind.send(sheet, policy);
}

// Row numbers count the title as row 1 and include empty rows: in the blank name case rows 2 and 3
// are empty, so the message says row 4. In the case of a cell too many, the unquoted 28,50 falls
// into two cells. The 50,002 lines exceed the limit even if the first is taken for a title.
// Expectations with a path, such as upgrade/auditor, match a route and not a message.
test.each<[what: string, name: string, content: Uint8Array | string, kind: ImportKind, message: RegExp]>([
    ['a picture', 'tags.png', 'x', TAGS, /^This file type is not allowed/],
    ['a name without an extension', 'tags', 'x', TAGS, /^This file type is not allowed/],
    ['an empty file', 'tags.csv', '', TAGS, /^This file is empty/],
    ['an unreadable one', 'tags.xlsx', Uint8Array.from([0x50, 0x4b, 3, 4, 1, 2, 3]), TAGS, /^We can't read this file/],
    ['an empty sheet', 'tags.xlsx', buildOfficeWorkbook([['']]), TAGS, /^The first sheet of this file is empty/],
    ['one that unpacks to gigabytes', 'tags.xlsx', buildBomb(), TAGS, /^This file unpacks to far more/],
    ['more than 50,000 rows', 'tags.csv', 'a\n'.repeat(50_002), TAGS, /^This file has more than 50,000 rows/],
    ['only titles', 'tags.csv', 'Tag,GL Code\n', TAGS, /^There is nothing beneath the titles/],
    ['a missing column', 'c.csv', 'Code,Enabled\n4000,true\n', CATEGORIES, /required field \("Name"\)/],
    ['a column twice', 'c.csv', 'Category,Name\na,b\n', CATEGORIES, /single field \("Name"\)/],
    ['a column twice, for tags', 'c.csv', 'Tag,Name\na,b\n', TAGS, /single field \("name"\)/],
    ['a blank name beneath empty rows', 'c.csv', 'Category,GL Code\n\n,\n" ",1\n', CATEGORIES, /field "Name" is empty in row 4/],
    ['an open quotation mark', 'c.csv', 'Category,GL Code\n"Rack,1\nPipe,2\n', CATEGORIES, /^We can't read this file/],
    ['no truth', 'c.csv', 'Category,Enabled\na,Ja\nb,perhaps\n', CATEGORIES, /^Row 3 has "perhaps" where/],
    ['an amount that may be two', 'd.csv', 'Destination;Amount;Currency\nParis;12.50;EUR\nRome;1,012;EUR\n', PER_DIEM, /^Row 3 has "1,012", which can/],
    ['a thousand or three decimals', 'd.csv', 'Destination;Amount;Currency\nPrague;1.200;CZK\n', PER_DIEM, /^Row 2 has "1.200", which can/],
    ['a cell too many', 'd.csv', 'Destination,Currency,Amount\nParis,EUR,28\nBerlin,EUR,28,50\n', PER_DIEM, /^Row 3 has more cells/],
    [
        'a formula that nobody has worked out',
        'd.xlsx',
        buildRawWorkbook([
            ['Destination', 'Amount', 'Currency'].map(writeTextCell),
            [writeTextCell('Rome'), '<x:c><x:f>2*14</x:f><x:v></x:v></x:c>', writeTextCell('EUR')],
        ]),
        PER_DIEM,
        /^Row 2 has a formula/,
    ],
    ['two currencies for one place', 'd.csv', 'Destination,Amount,Currency\nRome,50,USD\nRome,50,JPY\n', PER_DIEM, /^Row 3 has JPY for "Rome"/],
    ['no login', 'm.csv', `Email,Role\n${NEWCOMER},admin\nmax@example,admin\n`, MEMBERS, /^Row 3 has "max@example"/],
    ['no login of an approver', 'm.csv', `Email,Submits To\n${BEN.login},Ada\n`, MEMBERS, /^Row 2 has "Ada"/],
    ['no number', 'd.csv', 'Destination,Amount,Currency\nParis,lots,EUR\n', PER_DIEM, /^Row 2 has "lots" for an amount/],
    ['no currency', 'd.csv', 'Destination,Amount,Currency\nParis,1,Euro\n', PER_DIEM, /^Row 2 has "Euro" for a currency/],
    ['an unknown currency', 'd.csv', 'Destination,Amount,Currency\nParis,1,XXQ\n', PER_DIEM, /^Row 2 has "XXQ" for a currency/],
    ['an unknown role', 'm.csv', `Email,Role\n${NEWCOMER},boss\n`, MEMBERS, /^Row 2 has "boss" for a role/],
    ['an auditor on the lower plan', 'm.csv', `Email,Role\n${NEWCOMER},auditor\n`, MEMBERS, /upgrade\/auditor/],
    ['a second approver there', 'm.csv', `Email,Approves To\n${BEN.login},${ADA.login}\n`, MEMBERS, /upgrade\/multi-approval-levels/],
    ['somebody without a role', 'm.csv', `Email,Role\n${NEWCOMER},\n`, MEMBERS, /imported\/confirmation/],
    ['an unknown approver', 'm.csv', `Email,Submits To\n${BEN.login},${NEWCOMER}\n`, MEMBERS, /imported\/confirmation/],
])('%s gets a message of its own, and nothing is sent', async (_what, name, content, kind, message) => {
    // A file that is accepted and sent gives undefined, which toMatch refuses, so it fails here
    // already.
    expect(await importFile(name, content, kind)).toMatch(message);
    // Waiting first makes sure that a request that starts late is still seen by the next line.
    await settle();
    expect(server.requests).toEqual([]);
});

/**
 * The workbook and both encoded texts must lead to these same rows. '0042' has to keep its zeros,
 * and 'constructor' has an empty code although 77 is stored, because this sheet has a code column.
 */
const CATEGORY_ROWS = [
    {name: 'Zürich: Reise', enabled: true, 'GL Code': '4000'},
    {name: '50% a/b', enabled: false, 'GL Code': '0042'},
    {name: 'constructor', enabled: true, 'GL Code': ''},
    {name: 'Two\nlines', enabled: true, 'GL Code': '7'},
];

// Rates are whole hundredths: 1.005 becomes 101, although 1.005 * 100 is slightly below 100.5 in
// floating point, and an empty amount becomes 0. The destination '20' comes before 'constructor'
// despite its later row, as objects list whole-number keys first. Among the amounts with decimal
// commas, '1.012' stands for a thousand and twelve and gives 101,200.
test.each<[what: string, name: string, content: Uint8Array | string, kind: ImportKind, parameter: string, rows: unknown]>([
    ['a workbook', 'C.XLSX', buildOfficeWorkbook(CATEGORY_CELLS), CATEGORIES, 'categories', CATEGORY_ROWS],
    ['Windows-1252', 'C.CSV', toWindows1252(buildText(CATEGORY_CELLS, ';')), CATEGORIES, 'categories', CATEGORY_ROWS],
    ['UTF-16', 'c.tsv', toUTF16(buildText(CATEGORY_CELLS, '\t')), TAGS, 'tags', CATEGORY_ROWS],
    [
        'names alone: the code of a known one stays',
        'c.txt',
        "Category\nconstructor\n'-5%\ntoString\n",
        CATEGORIES,
        'categories',
        [
            {name: 'constructor', enabled: true, 'GL Code': '77'},
            // As it was downloaded. The server takes the mark away.
            {name: "'-5%", enabled: true, 'GL Code': '78'},
            {name: 'toString', enabled: true, 'GL Code': ''},
        ],
    ],
    [
        'allowances: whole numbers come first',
        'd.csv',
        'Destination,Subrate,Amount,Currency\nconstructor,Day,1.005,EUR\n20,,-0.005,USD\nconstructor,Night,,EUR\n',
        PER_DIEM,
        'customUnitRates',
        [
            {
                customUnitRateID: '20',
                name: '20',
                rate: 0,
                currency: 'USD',
                enabled: true,
                attributes: [],
                subRates: [{id: expect.any(String), name: '', rate: 0}],
            },
            expect.objectContaining({
                name: 'constructor',
                currency: 'EUR',
                subRates: [expect.objectContaining({name: 'Day', rate: 101}), expect.objectContaining({name: 'Night', rate: 0})],
            }),
        ],
    ],
    [
        'truths in many languages: names keep their letters',
        'c.csv',
        'Category;Enabled\nVERO;WAHR\nJa;Nein\nc;sí\nd;1\ne;\nf;FAŁSZ\ng;はい\n',
        TAGS,
        'tags',
        Object.entries({VERO: true, Ja: false, c: true, d: true, e: false, f: false, g: true}).map(([name, enabled]) => ({name, enabled, 'GL Code': ''})),
    ],
    [
        'allowances with decimal commas',
        'd.csv',
        'Destination;Amount;Currency\nRome;28,00;EUR\nRome;1.012;EUR\nRome;1 012,5;EUR\n',
        PER_DIEM,
        'customUnitRates',
        [expect.objectContaining({name: 'Rome', subRates: [2800, 101_200, 101_250].map((rate) => expect.objectContaining({rate}))})],
    ],
    [
        'people: a known one keeps the role, also in capitals',
        'm.csv',
        `Email,Role,Submits To,Approves To\n${BEN.login.toUpperCase()},,${ADA.login},\n${NEWCOMER},Admin,${BEN.login},"'+15550100"\n'+15550100,Member,,\n`,
        MEMBERS,
        'employees',
        [
            {email: BEN.login, role: 'user', submitsTo: ADA.login, forwardsTo: ''},
            {email: NEWCOMER, role: 'admin', submitsTo: BEN.login, forwardsTo: '+15550100'},
            {email: '+15550100', role: 'user', submitsTo: '', forwardsTo: ''},
        ],
    ],
])('sends the rows of %s', async (_what, name, content, kind, parameter, rows) => {
    // On the upper plan an approver in the last column is sent at once, where the team plan leads
    // to an upgrade. Undefined means here that there was neither a fault nor a further step.
    expect(await importFile(name, content, kind, {...workspace, type: CONST.POLICY.TYPE.CORPORATE})).toBeUndefined();
    await settle();
    const [request] = server.requests;
    // The parameter holds the rows as JSON text, so it is parsed before comparing.
    expect(JSON.parse(String(request?.parameters[parameter]))).toEqual(rows);
});

// A mark between digits is read with the help of its neighbours: '1.234' beside '1.234,56' gives
// 123,400, whereas a lone '1.200' is refused in the table further up. Yen are sent in hundredths
// as well, so 15000 becomes 1,500,000.
test.each<[what: string, name: string, content: Uint8Array | string, amounts: number[]]>([
    [
        'a page of an accounting program',
        'd.xls',
        '<html><table><tr><th>Destination</th><th>Amount</th><th>Currency</th></tr><tr><td>Łódź</td><td>28,00</td><td>PLN</td></tr></table>',
        [2800],
    ],
    ['points between thousands', 'd.csv', 'Destination;Amount;Currency\na;1.234,56;EUR\na;1.234;EUR\n', [123_456, 123_400]],
    ['commas between thousands', 'd.csv', 'Destination,Amount,Currency\na,"1,234.56",USD\na,"1,234",USD\n', [123_456, 123_400]],
    ['millions', 'd.csv', 'Destination;Amount;Currency\na;1.500.000;IDR\n', [150_000_000]],
    ['yen, which have no decimals', 'd.csv', 'Destination ; Amount ; Currency\na ; 1,200 ; jpy \na ;15000;JPY\n', [120_000, 1_500_000]],
    ['Swiss thousands', 'd.csv', "Destination;Amount;Currency\na;1'234.50;CHF\n", [123_450]],
])('amounts of %s are those that were meant', async (_what, name, content, amounts) => {
    expect(await importFile(name, content, PER_DIEM)).toBeUndefined();
    await settle();
    // The rows of a case share one destination, so the first rate holds all the amounts in the
    // order of the file.
    const [rate] = JSON.parse(String(server.requests[0]?.parameters.customUnitRates));
    expect(rate.subRates.map((subRate: {rate: number}) => subRate.rate)).toEqual(amounts);
});

test('a column whose title is none of the known ones is left out, whatever it holds', async () => {
    // 'Active' is not matched to the enabled column, so the 'x' beneath it is not checked as a yes
    // or no.
    expect(await importFile('c.csv', 'Category,Active\nMeals,x\n', CATEGORIES)).toBeUndefined();
});

test('a text whose letters look wrong is read again', async () => {
    // The same bytes give '£ódŸ' at the first reading and 'Łódź' once windows-1250 is asked for.
    const content = Uint8Array.from([0xa3, 0xf3, 0x64, 0x9f, 0x3b, 0x61]);
    const file = new File([content], 'l.csv', {type: 'text/csv'});
    const uri = createFileAddress(file);
    await readImportedFile({uri, name: file.name, size: file.size}, {translate: translateLocal, locale: 'de', isImportingMultiLevelTags: true});
    expect(Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)?.data).toEqual([['£ódŸ'], ['a']]);
    // Only the address is passed, so the file is read from there again. The flag for several
    // levels is not passed either and must survive from the first reading.
    expect(await readInEncoding(uri, 'windows-1250', translateLocal)).toBeUndefined();
    expect(Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)).toMatchObject({data: [['Łódź'], ['a']], encoding: 'windows-1250', isImportingMultiLevelTags: true});
});

const LOCALES = ['de', 'en', 'es', 'fr', 'it', 'ja', 'nl', 'pl', 'pt-BR', 'zh-hans'] as const;

test.each(LOCALES)('tables that were downloaded in %s are read as they were written', async (locale) => {
    // The titles and the words for yes and no are written in this language, so the app has to use
    // it while reading.
    await IntlStore.load(locale);
    const {sheet: words} = findWords(locale).words;
    // These names hold what a table can spoil: separators, quotation marks, a line break, leading
    // zeros, and text that looks like a number or a formula. "'=x" starts with a mark of its own
    // and must not end up the same as '=x'.
    const names = ['Łódź; "A"', '1,5', '0070', '=x', "'=x", 'はい\nnew line', '1.234'];
    const tags = writeCSV([[words.tag, words.glCode, words.enabled], ...names.map((name, row) => [name, '0042', row % 2 ? words.yes : words.no])], locale);
    expect(await importFile('t.csv', tags, TAGS, {...workspace, type: CONST.POLICY.TYPE.CORPORATE})).toBeUndefined();
    await settle();
    const rows: Array<{name: string; enabled: boolean; 'GL Code': string}> = JSON.parse(String(server.requests[0]?.parameters.tags));
    expect(rows.map(({name, enabled, 'GL Code': code}) => [removeTextMark(name), enabled, code])).toEqual(
        names.map((name, row) => [name, row % 2 === 1, '0042']),
    );

    // Amounts in hundredths, from 5 up to millions, which must come back unchanged after being
    // written and read in the language.
    const amounts = [5, 2800, 123_400, 123_456, 150_000_000];
    const {destination, subrate, amount, currency} = words;
    const rates = writeCSV([[destination, subrate, amount, currency], ...amounts.map((one) => ['Rome', 'Day', toNumberCell(one), 'EUR'])], locale);
    expect(await importFile('d.csv', rates, PER_DIEM)).toBeUndefined();
    await settle();
    // The tags were sent as the first request of this test, so the rates are at index 1.
    const [rate] = JSON.parse(String(server.requests[1]?.parameters.customUnitRates));
    expect(rate.subRates.map((subRate: {rate: number}) => subRate.rate)).toEqual(amounts);
    await IntlStore.load('en');
});

test.each([
    ['works out', false],
    ['leaves alone', true],
])('codes survive a spreadsheet program that %s what looks like a formula or a number', async (_what, raw) => {
    // A spreadsheet program that works values out would turn '0070' into 70 and '1E5' into 100000,
    // and the long code has more digits than a double can hold exactly. The codes must come back
    // letter by letter.
    const codes = ['0070', '6000.10', '7-11', '1E5', '453936184195370735', '42', '+49 170', '-5'];
    const text = writeCSV([['Name', 'GL Code', 'Enabled'], ...codes.map((code) => [`Tag ${code}`, code, 'yes'])], 'en');
    // The byte order mark is removed because the library gets a string here. With raw set, it
    // keeps the cells as text; otherwise it interprets them as numbers, dates and the like.
    const saved = write(read(text.replace('\uFEFF', ''), {type: 'string', raw}), {bookType: 'xlsx', type: 'array'});
    expect(await importFile('t.xlsx', new Uint8Array(saved), TAGS, {...workspace, type: CONST.POLICY.TYPE.CORPORATE})).toBeUndefined();
    await settle();
    const rows: Array<{'GL Code': string}> = JSON.parse(String(server.requests[0]?.parameters.tags));
    expect(rows.map((row) => removeTextMark(row['GL Code']))).toEqual(codes);
});

test('columns go by their titles in the language of the app, too', async () => {
    await IntlStore.load('de');
    await importFile('d.csv', 'Reiseziel;Teilpauschale;Betrag;Währung;Sonst\nRom;Tag;28,00;EUR;x\n', PER_DIEM);
    await IntlStore.load('en');
    // The columns were matched while the file was read, so going back to English first does not
    // change them. 'Sonst' is no known title and gets the empty role.
    expect(Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)).toMatchObject({
        columns: {0: 'destination', 1: 'subRate', 2: 'amount', 3: 'currency', 4: ''},
        containsHeader: true,
    });
});

test('levels of tags come from texts only: the server reads them itself', () => {
    // A size of 1 keeps the file from counting as empty, so only the extension decides. Capitals
    // in it make no difference.
    const check = (name: string) => validateFile({name, size: 1}, translateLocal, true)?.prompt;
    expect([check('levels.TSV'), check('levels.xlsx')]).toEqual([undefined, expect.stringMatching(/save your spreadsheet as CSV/)]);
});

test('a new file takes the place of all that belonged to the one before', async () => {
    await importFile('c.csv', 'Category,GL Code,Enabled\na,b,true\n', CATEGORIES);
    await settle();
    // Makes sure that the first import has left something behind which the second file has to
    // remove.
    expect(Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)?.shouldFinalModalBeOpened).toBe(true);
    await importFile('n.csv', 'x\n', CATEGORIES);
    // toEqual fails on an extra property that has a value, so a leftover of the first import, such
    // as the flag for the final dialog, would show. The lone 'x' is no known title, hence the
    // empty role and no header.
    expect(Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)).toEqual({
        data: [['x']],
        columns: {0: ''},
        containsHeader: false,
        fileName: 'n.csv',
        fileType: 'text/plain',
        isImportingMultiLevelTags: false,
        encoding: 'utf-8',
        fileURI: expect.any(String),
        importID: expect.any(String),
    });
});
