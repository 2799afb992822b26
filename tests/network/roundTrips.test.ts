/*
 * Fills a workspace with awkward names, codes and logins, downloads them as a table and imports
 * that one file twice. Each entry of KINDS brings its own fill, download and read, and one test
 * takes them through the same steps: fill the first workspace, remember what read gives, download,
 * then import into the first and the second. The device does the downloading and importing, while
 * the comparison rests on the server's store. Files pass from the mocked saveDownload to the
 * download helper through mockSaved, which has to be empty when a download begins.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {escapeTagName} from '@/libs/model/PolicyUtils/facts/tagNames';
import type {Download} from '@/platform/downloads';
import type {ApprovalMode, Locale, Policy, PolicyEmployee} from '@/types';
import {ACCOUNTANT} from '../../server/demo/areas/coding';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';

// Whatever can be downloaded as a table can be imported again: into the workspace that it came from, where it changes nothing, and into an empty one,
// where the same stands afterwards.

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

/**
 * Jest lifts jest.mock above the declarations, and its factory may name this outer variable
 * because the name begins with mock. It is first touched when a file is saved.
 */
const mockSaved: File[] = [];

// Saving a file is the device's business. It is fetched as it would be.
jest.mock('@/platform/downloads', () => {
    const {fetchFile, RefusedDownload} = jest.requireActual<typeof import('@/platform/downloads/fetchFile')>('@/platform/downloads/fetchFile');
    return {
        RefusedDownload,
        saveDownload: async (download: Download) => {
            // The content is carried over as bytes and not as text, since decoding could drop a
            // byte order mark before the import sees it.
            mockSaved.push(new File([await (await fetchFile(download)).arrayBuffer()], download.fileName, {type: 'text/csv'}));
            return 'handedOver';
        },
    };
});

const loadActions = () => ({
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding')),
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
    ...(require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules')),
    ...(require('@/libs/model/SpreadsheetUtils') as typeof import('@/libs/model/SpreadsheetUtils')),
    ...(require('@/libs/text/Localize') as typeof import('@/libs/text/Localize')),
    ...(require('@/pages/workspace/import/codingKinds') as typeof import('@/pages/workspace/import/codingKinds')),
    ...(require('@/pages/workspace/import/findSheetFault') as typeof import('@/pages/workspace/import/findSheetFault')),
    ...(require('@/pages/workspace/import/membersKind') as typeof import('@/pages/workspace/import/membersKind')),
    ...(require('@/pages/workspace/import/perDiemKind') as typeof import('@/pages/workspace/import/perDiemKind')),
    ...(require('@/pages/workspace/import/readImportedFile') as typeof import('@/pages/workspace/import/readImportedFile')),
    ...(require('@/platform/localFiles') as typeof import('@/platform/localFiles')),
});
type Actions = ReturnType<typeof loadActions>;
type Device = TestDevice<Actions>;

const world = setUpTestWorld(loadActions);

/** What a spreadsheet or a careless reader takes for something else. */
const NAMES = [
    ...['=1+1', '-5', '+49 170 1234567', '@x', "'=x", "''=x", "'quoted'", '＝1', '="0070"', '0070', '12', '7', '1.5', '1,5', '3-4', '2026-01-02', '1e5'],
    ...['Büro, "Nord"', 'Ost;West', 'a\tb', 'Two\nlines', '"', ' blank', 'blank ', 'a|b', 'Travel: air', 'a\\b', 'a\\:b', 'a &amp; b', '<b>x</b>'],
    ...['משרד', 'مكتب 12', '\u200Fעברית', 'Łódź', '経費', '🧾', 'Rent', 'rent', 'true', 'Name', 'Category', 'GL Code', 'constructor', 'x'.repeat(250)],
];
const CODES = ['0070', '', '=1', '-5', 'a,b;c', '1.50', "'7"];
/**
 * Within 21 names each code is met both switched on and switched off. '0070' at index 9 is off
 * with the code '=1'; '12' at index 10 is on with '-5'.
 */
const ENTRIES = NAMES.map((name, index) => ({name, enabled: index % 3 > 0, 'GL Code': CODES[index % CODES.length]}));

/** Columns of levels that depend on each other, each with its codes. */
const LEVELS = [
    ['=Region', 'North, "1"', 'North, "1"', 'משרד', '@x', 'a.b', 'axb', 'alone'],
    ['GL Code', '0070', '0070', '', '=1', '-5', '', '1,5'],
    ['City; town', '0070', 'a:b', 'a:b', "'quoted'", 'Two\nlines', 'GL Code', ''],
    ['GL Code', '', '0042', '0043', "'7", '', 'x', ''],
];

type Kind = {
    locale: Locale;
    fill: (device: Device, policyID: string) => unknown;
    download: (actions: Actions, policyID: string, onFailed: () => void) => void;
    /** Of the import page. Levels of tags have one of their own. */
    page?: 'CATEGORIES' | 'MEMBERS' | 'PER_DIEM' | 'TAGS';
    read: (policyID: string) => unknown;
};

const getPolicy = (policyID: string): Policy => world.server.services.store.getPolicy(policyID) as Policy;
/**
 * The change is laid over the server's record at the top level alone, so a nested object such as
 * customUnits or employeeList replaces the former one whole.
 */
const changePolicy = (policyID: string, change: Partial<Policy>) =>
    world.server.services.store.set(memberKey(POLICY, policyID), {...getPolicy(policyID), ...change});

function fillMembers(policyID: string, approvalMode: ApprovalMode): void {
    const logins = [ACCOUNTANT, "o'neil@example.com", '-x@example.com', '=a@example.com', '+491701234567@sms.ledgerra.com'];
    const describe = (email: string, index: number): PolicyEmployee => ({
        email,
        role: index > 1 ? 'user' : 'admin',
        submitsTo: logins[(index + 1) % logins.length],
        ...(index > 3 && {forwardsTo: logins[2]}),
    });
    for (const login of logins) {
        world.server.services.accounts.ensure(login);
    }
    changePolicy(policyID, {approvalMode, employeeList: Object.fromEntries(logins.map((email, index) => [email, describe(email, index)]))});
}

/**
 * Used for filling and for importing again, so both readings treat the columns alike: headings in
 * the first row, and the codes of a level in the column right after it.
 */
const LEVEL_SETTINGS = {columns: {}, containsHeader: true, isGLAdjacent: true, isImportingIndependentMultiLevelTags: false};

const KINDS: Record<string, Kind> = {
    categories: {
        locale: 'de',
        fill: (_device, policyID) =>
            world.server.services.store.set(memberKey(POLICY_CATEGORIES, policyID), Object.fromEntries(ENTRIES.map((entry) => [entry.name, entry]))),
        download: (actions, policyID, onFailed) => actions.downloadCategoriesCSV(policyID, onFailed, actions.translateLocal),
        page: 'CATEGORIES',
        read: (policyID) => listEntries(world.server.services.store.get(memberKey(POLICY_CATEGORIES, policyID))),
    },
    tags: {
        locale: 'en',
        fill: (_device, policyID) => {
            // The escaping goes onto the key and the name alike, or the two would disagree for a
            // name that it changes.
            const tags = Object.fromEntries(ENTRIES.map((entry) => [escapeTagName(entry.name), {...entry, name: escapeTagName(entry.name)}]));
            world.server.services.store.set(memberKey(POLICY_TAGS, policyID), {Tag: {name: 'Tag', orderWeight: 0, required: false, tags}});
        },
        download: (actions, policyID, onFailed) => actions.downloadTagsCSV(policyID, onFailed, actions.translateLocal),
        page: 'TAGS',
        read: (policyID) => listEntries(world.server.services.store.get(memberKey(POLICY_TAGS, policyID))?.Tag?.tags),
    },
    'levels of tags': {
        locale: 'ja',
        // Filled through the device's own import, so the expectation is what that import makes of
        // LEVELS. The tag 'a:b' stands below two regions, with the code 0042 in one and 0043 in
        // the other. A search that takes the dot for any character would confuse 'a.b' with 'axb'.
        fill: ({actions}, policyID) => actions.importMultiLevelTags(policyID, {...LEVEL_SETTINGS, data: LEVELS}),
        download: (actions, policyID, onFailed) => actions.downloadMultiLevelTagsCSV(policyID, onFailed, true, actions.translateLocal),
        read: (policyID) => world.server.services.store.get(memberKey(POLICY_TAGS, policyID)),
    },
    'daily allowances': {
        locale: 'de',
        fill: (_device, policyID) => {
            const currencies = ['EUR', 'JPY', 'KWD'];
            // The name of a part comes from its size: 1234 % 40 is 34, which gives '経費'. The four
            // remainders 1, 34, 0 and 20 differ, so no rate has two parts of one name. Amounts are
            // in hundredths, and yen has no smaller coin, so its amounts are multiplied by 100.
            const rates = NAMES.map((name, index) => ({
                customUnitRateID: String(index),
                name,
                rate: 0,
                enabled: true,
                currency: currencies[index % 3],
                subRates: [1, 1234, 150_000, 123_456_700].map((part) => ({
                    id: `${index}-${part}`,
                    name: NAMES[part % 40] ?? '',
                    rate: part * (index % 3 === 1 ? 100 : 1),
                })),
            }));
            const [unit] = Object.values(getPolicy(policyID).customUnits ?? {}).filter(({name}) => name === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
            changePolicy(policyID, {
                customUnits: unit && {[unit.customUnitID]: {...unit, rates: Object.fromEntries(rates.map((rate) => [rate.customUnitRateID, rate]))}},
            });
        },
        download: (actions, policyID, onFailed) => actions.downloadPerDiemCSV(policyID, onFailed, actions.translateLocal),
        page: 'PER_DIEM',
        // IDs are left out and the lines sorted, so rates may return under other IDs and in
        // another order. The first rate begins '=1+1,EUR,-5,1,経費,1234'. Rates without parts are
        // skipped.
        read: (policyID) =>
            Object.values(getPolicy(policyID).customUnits ?? {})
                .flatMap(({rates}) => Object.values(rates))
                .filter(({subRates}) => subRates)
                .map(({name, currency, subRates = []}) => [name, currency, ...subRates.map((part) => [part.name, part.rate])].join())
                .sort(),
    },
    members: {
        locale: 'en',
        fill: (_device, policyID) => fillMembers(policyID, CONST.POLICY.APPROVAL_MODE.ADVANCED),
        download: (actions, policyID, onFailed) => actions.downloadMembersCSV(policyID, onFailed, actions.translateLocal),
        page: 'MEMBERS',
        read: (policyID) => [getPolicy(policyID).approvalMode, getPolicy(policyID).employeeList],
    },
    /** Whom they named before counts for nothing, and mustn't come back with the file. */
    'members with one approver for all': {
        locale: 'en',
        fill: (_device, policyID) => fillMembers(policyID, CONST.POLICY.APPROVAL_MODE.BASIC),
        download: (actions, policyID, onFailed) => actions.downloadMembersCSV(policyID, onFailed, actions.translateLocal),
        page: 'MEMBERS',
        // Who submits to whom is left out, since the first workspace was filled with the ring from
        // fillMembers and the second isn't expected to get it.
        read: (policyID) => [getPolicy(policyID).approvalMode, getPolicy(policyID).approver, Object.keys(getPolicy(policyID).employeeList ?? {}).sort()],
    },
};

/** A code that was never there and an empty one are the same. */
const listEntries = (entries: Readonly<Record<string, {name: string; enabled: boolean; 'GL Code'?: number | string}>> = {}) =>
    Object.fromEntries(Object.values(entries).map(({name, enabled, 'GL Code': code = ''}) => [name, [enabled, code]]));

/**
 * The workspace must have reached the server before changePolicy can spread its record. The type
 * is set on the server and on the device, since each works from its own copy. The last settle lets
 * the unit for daily allowances arrive, which fill looks for on the server.
 */
async function openWorkspace({actions, app}: Device): Promise<string> {
    const {policyID} = actions.createWorkspace({policyName: 'Annex'});
    await world.settle();
    changePolicy(policyID, {type: CONST.POLICY.TYPE.CORPORATE});
    world.server.services.store.set(memberKey(POLICY_CATEGORIES, policyID), {});
    await app.Korund.merge(memberKey(POLICY, policyID), {type: CONST.POLICY.TYPE.CORPORATE});
    actions.enablePerDiem(policyID, true);
    await world.settle();
    return policyID;
}

/** Chooses the file and presses the button. Gives what the person is told, but for success. */
async function importFile({actions, app: {Korund}}: Device, file: File, policyID: string, {locale, page}: Kind): Promise<string | undefined> {
    const {name, size, type} = file;
    const options = {translate: actions.translateLocal, locale, isImportingMultiLevelTags: !page};
    // The reader gives back a fault or leaves the table in Korund, from where it is picked up
    // afterwards.
    const fault = await actions.readImportedFile({uri: actions.createFileAddress(file), name, size, type}, options);
    const [spreadsheet, policy] = [Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET), Korund.get(memberKey(POLICY, policyID))];
    if (fault || !spreadsheet || !policy) {
        return fault?.prompt ?? 'There is nothing to import.';
    }
    if (page) {
        const kind = actions[page];
        const roles = actions.getColumnRoles(
            spreadsheet,
            kind.options.map(({role}) => role),
        );
        const sheet = actions.readSheet(spreadsheet, roles);
        // The sheet is sent only if no fault was found, since send stands behind the ??. A message
        // that send returns counts as an obstacle as well.
        const obstacle = actions.findSheetFault(kind, sheet, roles, actions.translateLocal)?.message ?? kind.send(sheet, policy);
        if (obstacle) {
            return obstacle;
        }
    } else {
        await actions.importMultiLevelTags(policyID, {...spreadsheet, ...LEVEL_SETTINGS});
    }
    await world.settle();
    // The title of success becomes undefined, which is what the test expects. Another title is
    // returned as it is and shows in the failed comparison.
    const result = Korund.get(KORUNDKEYS.IMPORTED_SPREADSHEET)?.importFinalModal?.titleKey;
    return result === 'spreadsheet.importSuccessfulTitle' ? undefined : result;
}

async function download({actions}: Device, policyID: string, kind: Kind): Promise<File> {
    let hasFailed = false;
    kind.download(actions, policyID, () => {
        hasFailed = true;
    });
    await waitUntil('the download has ended', () => hasFailed || mockSaved.length > 0);
    // Taking the file out empties the list again. The next case would otherwise see it and stop
    // waiting too early.
    return mockSaved.pop() as File;
}

test.each(Object.entries(KINDS))('%s that were downloaded stand there again', async (_name, kind) => {
    const nora = await world.signIn(ACCOUNTANT.replace('@example.com', ''));
    await nora.app.IntlStore.load(kind.locale);
    nora.app.api.write('UpdatePreferredLocale', {value: kind.locale});
    const [first, second] = [await openWorkspace(nora), await openWorkspace(nora)];
    await kind.fill(nora, first);
    // Five of the six kinds are filled straight in the server's store, so the device has to fetch
    // the result before it can download it.
    await nora.loadData();
    await world.settle();
    // A copy, since read may hand out the store's own objects, and an import that changed them in
    // place would change the expectation too.
    const before = structuredClone(kind.read(first));
    const file = await download(nora, first, kind);
    for (const policyID of [first, second]) {
        // The import is awaited before read is called, as an array is built from left to right.
        // With the message beside the data, a failure tells what the person would have been told.
        expect([await importFile(nora, file, policyID, kind), kind.read(policyID)]).toEqual([undefined, before]);
    }
});
