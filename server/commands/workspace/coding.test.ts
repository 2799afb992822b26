import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {IntlStore} from '@/languages';
import {escapeTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {findLocalColumnName} from '@/libs/model/SpreadsheetUtils/texts/localTitles';
import type {Locale} from '@/types';
import {ACCOUNTANT, BAKERY_ID, BUILDERS_ID} from '../../demo/areas/coding';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {readCSV} from '../../files/readCSV';
import {findValue, type RunningServer, signInTo, startServer, type TestClient} from '../../testing';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const ODD_NAMES = ['constructor', 'a/b', '50%', 'Zürich: Reise', 'Two\nlines', '=1+1', '-5', ' padded "quotes", '];

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;
let nora: TestClient;

const signIn = (login: string) => signInTo(server, login);

beforeEach(async () => {
    server = await startServer();
    [maya, priya, nora] = [await signIn('maya@example.com'), await signIn('priya@example.com'), await signIn(ACCOUNTANT)];
});
afterEach(() => server.close());

const readTags = (policyID: string) => server.services.store.get(memberKey(POLICY_TAGS, policyID)) ?? {};
const readCategories = (policyID: string) => server.services.store.get(memberKey(POLICY_CATEGORIES, policyID)) ?? {};

async function download({authToken = '', url}: TestClient, command: string, policyID: string): Promise<Uint8Array<ArrayBuffer>> {
    const answer = await fetch(`${url}api/${command}?`, {
        method: 'POST',
        body: new URLSearchParams({authToken, policyID}).toString(),
        headers: {'content-type': 'application/x-www-form-urlencoded'},
    });
    expect([answer.status, answer.headers.get('content-type')]).toEqual([200, 'text/csv; charset=utf-8']);
    return new Uint8Array(await answer.arrayBuffer());
}

/** As the import pages read a sheet whose columns are named like this. */
async function downloadRows(client: TestClient, command: string, policyID: string): Promise<string> {
    const [header, ...rows] = readCSV(await download(client, command, policyID));
    expect(header).toEqual([command === 'ExportTagsCSV' ? 'Tag' : 'Category', 'GL Code', 'Enabled']);
    return JSON.stringify(rows.map(([name, code, enabled]) => ({name, enabled: enabled === 'yes', 'GL Code': code})));
}

test.each([
    ['categories', 'ImportCategoriesSpreadsheet', 'ExportCategoriesCSV', readCategories],
    ['tags', 'ImportTagsSpreadsheet', 'ExportTagsCSV', readTags],
] as const)('an import brings %s to all devices, and a downloaded file changes nothing', async (parameter, importCommand, exportCommand, read) => {
    const sheet = JSON.stringify([...ODD_NAMES, ''].map((name, index) => ({name, enabled: index !== 1, 'GL Code': String(index)})));
    const {lastUpdateID} = await nora.send('OpenApp');
    expect((await nora.send(importCommand, {policyID: BAKERY_ID, [parameter]: sheet})).jsonCode).toBe(200);
    // Another device of hers.
    const news = await nora.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)});
    expect(JSON.stringify(news.korundData)).toContain('"constructor":{"name":"constructor"');
    const imported = read(BAKERY_ID);
    const stored = parameter === 'tags' ? ODD_NAMES.map(escapeTagName) : ODD_NAMES;
    expect(Object.keys(parameter === 'tags' ? (readTags(BAKERY_ID).Tag?.tags ?? {}) : imported)).toEqual(expect.arrayContaining(stored));

    const rows = await downloadRows(nora, exportCommand, BAKERY_ID);
    expect((await nora.send(importCommand, {policyID: BAKERY_ID, [parameter]: rows})).jsonCode).toBe(200);
    expect(withoutCodes(read(BAKERY_ID))).toEqual(withoutCodes(imported));
});

const ROLES = CONST.CSV_IMPORT_COLUMNS;

test.each<Locale>(['de', 'es', 'fr', 'it', 'ja', 'nl', 'pl', 'pt-BR', 'zh-hans'])(
    'lists that were downloaded in "%s" come back into their columns',
    async (locale) => {
        await IntlStore.load(locale);
        await nora.send('UpdatePreferredLocale', {value: locale});
        const readRoles = async (command: string) => readCSV(await download(nora, command, BAKERY_ID))[0]?.map(findLocalColumnName);
        expect(await readRoles('ExportCategoriesCSV')).toEqual([ROLES.NAME, ROLES.GL_CODE, ROLES.ENABLED]);
        expect(await readRoles('ExportTagsCSV')).toEqual([ROLES.NAME, ROLES.GL_CODE, ROLES.ENABLED]);
        expect((await readRoles('ExportMembersCSV'))?.slice(0, 4)).toEqual([ROLES.EMAIL, ROLES.ROLE, ROLES.SUBMIT_TO, ROLES.APPROVE_TO]);
        expect(await readRoles('ExportPerDiemCSV')).toEqual([ROLES.DESTINATION, ROLES.SUBRATE, ROLES.AMOUNT, ROLES.CURRENCY]);
    },
);

/** The festival keeps its books elsewhere, and may change nothing of what comes from there. */
const disconnectFestival = () => maya.send('RemovePolicyConnection', {policyID: FESTIVAL_ID, connectionName: 'xero'});

/** A code that was never there and an empty one are the same. */
const withoutCodes = (value: unknown): unknown =>
    JSON.parse(JSON.stringify(value, (key, inner: unknown) => (key === 'GL Code' && inner === '' ? undefined : inner)));

test.each([
    ['independent', BUILDERS_ID, 'ExportMultiLevelIndependentTagsCSV', () => nora],
    ['dependent', FESTIVAL_ID, 'ExportMultiLevelDependentTagsCSV', () => maya],
] as const)('a downloaded file of %s levels imports again', async (kind, policyID, command, getAdmin) => {
    const admin = getAdmin();
    await disconnectFestival();
    const listName = Object.keys(readTags(policyID))[0] ?? '';
    const [tagName = ''] = Object.keys(readTags(policyID)[listName]?.tags ?? {});
    await admin.send('UpdatePolicyTagGLCode', {policyID, tagName, tagListIndex: 0, glCode: '0042'});
    const [before, file] = [readTags(policyID), await download(admin, command, policyID)];
    const upload = new File([file], 'MultiLevelTags.csv', {type: 'text/csv'});
    const settings = {isFirstLineHeader: true, isIndependent: kind === 'independent', isGLAdjacent: true, file: upload};
    expect((await admin.send('ImportMultiLevelTags', {policyID, ...settings})).jsonCode).toBe(200);
    const after = readTags(policyID);
    const outline = (lists: typeof before) =>
        Object.values(lists).map(({name, orderWeight, required, tags}) => [name, orderWeight, required, Object.keys(tags).sort()]);
    expect(outline(after)).toEqual(outline(before));
    expect(after[listName]?.tags[tagName]?.['GL Code']).toBe('0042');
    // The filters may be written in another way, and let the same tags through.
    expect(await download(admin, command, policyID)).toEqual(file);
    for (const content of ['', 'PK\u0003\u0004\0\0,\0']) {
        expect((await admin.send('ImportMultiLevelTags', {policyID, ...settings, file: new File([content], 'x.csv')})).jsonCode).toBe(400);
    }
    expect(readTags(policyID)).toEqual(after);
});

test('a tag has a code of its own under each parent, and empty columns are no levels', async () => {
    const read = async (content: string) => {
        const file = new File([content], 'tags.csv', {type: 'text/csv'});
        const layout = {isFirstLineHeader: true, isIndependent: false, isGLAdjacent: true, file};
        expect((await nora.send('ImportMultiLevelTags', {policyID: BUILDERS_ID, ...layout})).jsonCode).toBe(200);
        return new TextDecoder().decode(await download(nora, 'ExportMultiLevelDependentTagsCSV', BUILDERS_ID));
    };
    const lines = ['Region,GL Code,City,GL Code', 'East,1,Portland,100', 'West,2,Portland,200', 'North,3,Portland,100'];
    const file = await read(lines.map((line) => `${line},,`).join('\n'));
    expect(Object.keys(readTags(BUILDERS_ID))).toEqual(['Region', 'City']);
    expect(Object.values(readTags(BUILDERS_ID).City?.tags ?? {}).map((tag) => [tag.name, tag['GL Code']])).toEqual([
        ['Portland', '100'],
        ['Portland', '200'],
    ]);
    expect(file.replaceAll('"', '').trim().split(/\r?\n/)).toEqual(lines);
    expect(await read(file)).toBe(file);
});

test('whatever names a category or tag hears of its new name, and nobody else', async () => {
    const {store} = server.services;
    const listNamed = (policyID: string, category: string) =>
        store
            .listReportsOfPolicy(policyID)
            .flatMap(({reportID}) => store.listTransactionsOfReport(reportID))
            .filter((transactionID) => store.getTransaction(transactionID)?.category === category);
    const [ofStudio, ofBakery] = [listNamed(WORKSPACE_ID, 'Travel'), listNamed(BAKERY_ID, 'Materials')];
    expect(ofStudio.length * ofBakery.length).toBeGreaterThan(0);
    await maya.send('SetPolicyCategoryApprover', {policyID: WORKSPACE_ID, categoryName: 'Travel', approver: 'tomas@example.com'});
    const {lastUpdateID} = await priya.send('OpenApp');
    expect((await maya.send('RenameWorkspaceCategory', {policyID: WORKSPACE_ID, categories: '{"Travel": "constructor"}'})).jsonCode).toBe(200);
    expect(listNamed(WORKSPACE_ID, 'constructor')).toEqual(ofStudio);
    expect(listNamed(BAKERY_ID, 'Materials')).toEqual(ofBakery);
    const news = await priya.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)});
    expect(findValue(news, memberKey(POLICY_CATEGORIES, WORKSPACE_ID))).toMatchObject({Travel: null, constructor: {name: 'constructor', enabled: true}});
    expect(store.get(memberKey(POLICY, WORKSPACE_ID))?.rules?.approvalRules).toEqual([
        {id: expect.any(String), approver: 'tomas@example.com', applyWhen: [{condition: 'matches', field: 'category', value: 'constructor'}]},
    ]);

    await nora.send('RenamePolicyTag', {policyID: BUILDERS_ID, oldName: 'Carpentry', newName: 'Wood\\: fine', tagListIndex: 1});
    const tags = store
        .listReportsOfPolicy(BUILDERS_ID)
        .flatMap(({reportID}) => store.listTransactionsOfReport(reportID).map((id) => store.getTransaction(id)?.tag));
    expect(new Set(tags)).toEqual(new Set(['Harbour:Wood\\: fine:Shell', 'School:Wood\\: fine:Interior']));
});

test('expenses, distance rates and defaults have the new code of a tax rate', async () => {
    const readPolicy = () => server.services.store.getPolicy(FESTIVAL_ID);
    await disconnectFestival();
    expect((await maya.send('UpdatePolicyTaxCode', {policyID: FESTIVAL_ID, oldTaxCode: 'id_SALES', newTaxCode: 'S'})).jsonCode).toBe(200);
    const {taxRates, customUnits} = readPolicy() ?? {};
    expect([taxRates?.defaultExternalID, taxRates?.taxes.S, taxRates?.taxes.id_SALES]).toEqual([
        'S',
        expect.objectContaining({name: 'Sales tax', code: 'S'}),
        undefined,
    ]);
    expect(JSON.stringify(customUnits)).not.toContain('id_SALES');
    expect((await maya.send('UpdatePolicyTaxCode', {policyID: FESTIVAL_ID, oldTaxCode: 'S', newTaxCode: 'id_VAT'})).jsonCode).toBe(400);
});

const SHEET = 'Büro;Ort\r\n"a;b";Köln\r\n;\r\n';
const ROWS = [
    ['Büro', 'Ort'],
    ['a;b', 'Köln'],
];

test.each([
    ['UTF-8', Buffer.from(SHEET)],
    ['UTF-16', Buffer.from(`\uFEFF${SHEET}`, 'utf16le')],
    ['Windows-1252', Buffer.from(SHEET, 'latin1')],
    ['tabs', Buffer.from('Büro\tOrt\na;b\tKöln')],
])('a file in %s is read', (_name, content) => {
    expect(readCSV(content)).toEqual(ROWS);
});
