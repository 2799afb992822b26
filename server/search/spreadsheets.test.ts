/*
 * Runs one development server with two signed-in clients and compares what it gives out in
 * different forms: the answer of a search, CSV files sent back directly, CSV files delivered
 * through a chat message, and a PDF. Files are read back into rows of cells, and a column is
 * picked by its title or place. Server and data are shared, so expenses that one test adds or
 * deletes stay that way for those after it. Expected sums are in hundredths.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {WORKSPACE_ID} from '../demo/studio';
import {readCSV} from '../files/readCSV';
import {createID} from '../records/builders';
import {convert} from '../records/reports/exchangeRates';
import {formatMoney} from '../records/reports/moneyReports';
import {findExpenseChat} from '../records/reports/reportPlaces';
import {type RunningServer, readPDF, signInTo, startServer, type TestClient} from '../testing';
import {searchAll} from './testing/searchAll';

// What a report or a search comes to stands on the screen, in tables and on paper, and has to be the same everywhere.

const {EXPENSE_LEVEL_EXPORT, REPORT_LEVEL_EXPORT} = CONST.REPORT.EXPORT_OPTIONS;

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
    [maya, priya] = [await signInTo(server, 'maya@example.com'), await signInTo(server, 'priya@example.com')];
});
afterAll(() => server.close());

type Parameters = Record<string, string>;

/** The answer is the file. */
async function download(command: string, parameters: Parameters): Promise<string[][]> {
    // Later entries win, so a caller could replace the token. This goes out with plain `fetch`
    // because the answer is the file's bytes, not an object with a `jsonCode`.
    const body = new URLSearchParams({authToken: maya.authToken ?? '', ...parameters});
    const answer = await fetch(`${server.url}api/${command}?`, {method: 'POST', body});
    return readCSV(new Uint8Array(await answer.arrayBuffer()));
}

/** The assistant sends the file to its chat. */
async function orderTemplate(templateName: string, parameters: Parameters): Promise<string[][]> {
    const {store} = server.services;
    expect((await maya.send('QueueExportSearchWithTemplate', {templateName, ...parameters})).jsonCode).toBe(200);
    // The command's answer has no file in it. The way to it leads through the store: the chat kept
    // for this account, its newest comment, and the first link in that comment's HTML.
    const chatID = store.getOwn(maya.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    // The times are compared as text, and the newest ends up last, where `at(-1)` takes it. The
    // comment has to be in the store by the time the command has answered, as nothing here waits
    // for it.
    const messages = store.actions.listNamed(chatID, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT).toSorted((one, other) => one.created.localeCompare(other.created));
    // `message` may be one fragment or a list of them; wrapping and flattening gives the first
    // either way. Without a link the path is empty, and the request below goes to the server's
    // root instead of a file.
    const [, path = ''] = /href="([^"]*)"/.exec([messages.at(-1)?.message].flat()[0]?.html ?? '') ?? [];
    const answer = await fetch(new URL(`${path}?authToken=${maya.authToken}`, server.url));
    return readCSV(new Uint8Array(await answer.arrayBuffer()));
}

/** In hundredths, with the number of rows. */
function addColumn([heads = [], ...rows]: string[][], title: string): [count: number, total: number] {
    // An unknown title gives -1 and so a sum of NaN, which equals no total; only a table without
    // rows would hide it, with a sum of 0.
    const column = heads.indexOf(title);
    // Each cell is rounded before it is added, because 1.1 * 100 is 110.00000000000001 in floating
    // point.
    return [rows.length, rows.reduce((sum, row) => sum + Math.round(Number(row[column]) * 100), 0)];
}

// A grouped search still has a line for each expense in its files, so rows are compared with the
// count of the whole search and not with the number of groups.
test.each([
    '',
    'type:expense-report',
    'type:expense-report group-currency:JPY',
    'type:invoice',
    'type:trip group-currency:EUR',
    'group-by:from',
    'group-by:card',
    'group-by:withdrawal-id group-currency:EUR',
    'reimbursable:no currency:EUR',
    'merchant:nobody',
])('files of all that "%s" finds have as many expenses as the list, and its total', async (text) => {
    const query = readSearchQuery(text);
    const {totals, entries} = await searchAll(maya, query);
    const {count, total, currency} = totals;
    // Empty lists of IDs ask for everything the query finds; with IDs in `transactionIDList` the
    // file is about those expenses.
    const all = {jsonQuery: JSON.stringify(query), reportIDList: '', transactionIDList: ''};
    expect(addColumn(await download('ExportSearchItemsToCSV', all), `Amount (${currency})`)).toEqual([count, total]);
    expect(addColumn(await orderTemplate(EXPENSE_LEVEL_EXPORT, all), `Amount (${currency})`)).toEqual([count, total]);
    if (query.type === CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT) {
        // Only the sum is compared, as this file has a row for each report and not for each
        // expense.
        expect(addColumn(await orderTemplate(REPORT_LEVEL_EXPORT, all), `Total (${currency})`)[1]).toBe(total);
    }
    const ticked = entries(KORUNDKEYS.COLLECTION.TRANSACTION).map(([transactionID]) => transactionID);
    // An empty list would be sent as an empty text, which stands for everything rather than
    // nothing.
    if (ticked.length > 0) {
        const table = await download('ExportSearchItemsToCSV', {...all, transactionIDList: ticked.join()});
        expect(addColumn(table, `Amount (${currency})`)).toEqual([count, total]);
    }
});

/**
 * The negative amount lowers the total, and the one that isn't reimbursable counts in full like
 * the others.
 */
const SPENT = [
    {amount: 10_033, currency: 'USD'},
    {amount: -1550, currency: 'USD'},
    {amount: 123_400, currency: 'JPY'},
    {amount: 1235, currency: 'KWD', reimbursable: false},
    {amount: 6667, currency: 'GBP'},
    {amount: 8499, currency: 'EUR'},
];

test.each(['EUR', 'JPY'])('a report in %s comes to the same in the list, in tables and on paper', async (currency) => {
    const {store} = server.services;
    const [policyID, reportID] = [createID(), createID()];
    await maya.send('CreateWorkspace', {policyID, policyName: 'Abroad', currency});
    await maya.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: 'priya@example.com'}])});
    // The chat is looked up after Priya has joined the workspace. `iouReportID` stays the same for
    // the whole loop, so all the expenses land in one report, while the other IDs are new for
    // each.
    const place = {chatReportID: findExpenseChat(store, policyID, priya.accountID)?.reportID, iouReportID: reportID, created: '2026-12-01', merchant: 'Shop'};
    for (const expense of SPENT) {
        const ids = {transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID()};
        expect(await priya.send('RequestMoney', {...place, ...ids, ...expense})).toMatchObject({jsonCode: 200});
    }
    // The amounts are in different currencies, so each is converted first and only then added.
    const total = SPENT.reduce((sum, {amount, currency: paidIn}) => sum + convert(amount, paidIn, currency), 0);
    const query = readSearchQuery(`type:expense-report report-id:${reportID} group-currency:${currency}`);
    const all = {jsonQuery: JSON.stringify(query), reportIDList: '', transactionIDList: ''};
    const reports = await orderTemplate(REPORT_LEVEL_EXPORT, all);
    const {korundData = []} = await maya.send('ExportReportToPDF', {reportID});
    const paper = await fetch(new URL(`/${korundData[0]?.value}?authToken=${maya.authToken}`, server.url));
    // The store has the report's total with the opposite sign, hence the subtraction. On paper the
    // sum is the text between the first "Total " and the next, or the end. `formatMoney` may put
    // special spaces into its text, so these become plain ones before the comparison.
    expect({
        report: 0 - (store.getReport(reportID)?.total ?? 0),
        list: (await searchAll(maya, query)).totals.total,
        table: addColumn(await download('ExportReportToCSV', {reportID, transactionIDList: ''}), `Amount (${currency})`)[1],
        reports: [addColumn(reports, 'Total')[1], addColumn(reports, `Total (${currency})`)[1]],
        paper: readPDF(new Uint8Array(await paper.arrayBuffer()))
            .join(' ')
            .split('Total ')[1],
    }).toEqual({report: total, list: total, table: total, reports: [total, total], paper: formatMoney(total, currency).replace(/\s/g, ' ')});
});

test('tables name a way with the numbers of their reader, and no merchant as long as nobody knows it', async () => {
    const {store} = server.services;
    const studio = findExpenseChat(store, WORKSPACE_ID, priya.accountID);
    const iouReportID = createID();
    // A function, so that each call makes new IDs for the expense while both expenses share one
    // report.
    const makePlace = () => ({chatReportID: studio?.reportID, iouReportID, transactionID: createID(), reportActionID: createID(), created: '2026-12-01'});
    await priya.send('RequestMoney', {...makePlace(), merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, amount: 500, currency: 'USD'});
    const [rateID] = Object.values(store.getPolicy(WORKSPACE_ID)?.customUnits ?? {}).flatMap(({rates}) => Object.keys(rates));
    // The merchant is sent as an English reader would see it. The tables must write the same way
    // with German numbers: 1,042.5 becomes 1.042,5.
    const way = {customUnitRateID: rateID, distance: 1042.5, distanceUnit: 'mi', amount: 1, currency: 'USD', merchant: '1,042.5 mi'};
    expect(await priya.send('CreateDistanceRequest', {...makePlace(), ...way})).toMatchObject({jsonCode: 200});
    await maya.send('UpdatePreferredLocale', {value: 'de'});
    const jsonQuery = JSON.stringify(readSearchQuery(`report-id:${iouReportID}`));
    const tables = [await download('ExportReportToCSV', {reportID: iouReportID, transactionIDList: ''}), await download('ExportSearchItemsToCSV', {jsonQuery})];
    // Set back before anything is checked, so that a failed check doesn't leave Maya's language
    // German for the tests that follow.
    await maya.send('UpdatePreferredLocale', {value: 'en'});
    for (const [, ...rows] of tables) {
        // The merchant is taken by its place, the second column in both tables, since the titles
        // are in German here. Sorting puts the empty name first.
        expect(rows.map((row) => row[1]).sort()).toEqual(['', expect.stringMatching(/^1\.042,5 mi @ 0,\d+\s\$ \/ mi$/)]);
    }
});

test('what either of two friends has paid went to the other', async () => {
    // Both expenses carry the same `iouReportID`, so who paid and who received has to be told for
    // each expense and not for the report.
    const spent = {amount: 900, currency: 'USD', created: '2026-12-01', merchant: 'Ice rink', iouReportID: createID()};
    for (const [friend, debtorEmail] of [[maya, 'priya@example.com'] as const, [priya, 'maya@example.com'] as const]) {
        await friend.send('RequestMoney', {...spent, transactionID: createID(), reportActionID: createID(), debtorEmail});
    }
    const readTable = async (text: string) => {
        const jsonQuery = JSON.stringify(readSearchQuery(`merchant:"Ice rink" ${text}`));
        const [heads = [], ...rows] = await orderTemplate(EXPENSE_LEVEL_EXPORT, {jsonQuery, reportIDList: '', transactionIDList: ''});
        return rows.map((row) => [row[heads.indexOf('From')], row[heads.indexOf('To')]]);
    };
    const toPriya = ['Maya Lindqvist', 'Priya Raman'];
    expect(await readTable('sort-by:to sort-order:asc')).toEqual([toPriya.toReversed(), toPriya]);
    expect(await readTable(`to:${priya.accountID}`)).toEqual([toPriya]);
});

test('a table of ticked expenses has those that are left, and is refused when none is', async () => {
    // The drafts are found as Priya, but `download` uses Maya's token.
    const {entries} = await searchAll(priya, readSearchQuery('status:drafts merchant:Paper,Coffee'));
    const [gone = '', left = ''] = entries(KORUNDKEYS.COLLECTION.TRANSACTION).map(([transactionID]) => transactionID);
    await priya.send('DeleteMoneyRequest', {transactionID: gone});
    // Two lines are the heads and the one expense that is left; the deleted one drops out without
    // an error.
    expect(await download('ExportReportToCSV', {reportID: '-1', transactionIDList: `${gone},${left}`})).toHaveLength(2);
    const refusal = {authToken: maya.authToken, reportID: '-1', transactionIDList: gone};
    // Sent through the client, because a refusal comes as an object with a `jsonCode` and not as a
    // table.
    expect(await maya.send('ExportReportToCSV', refusal)).toMatchObject({jsonCode: 404});
});
