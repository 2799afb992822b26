/*
 * Exports reports as tables, as PDFs and to an accounting connection, and checks the files and
 * records that result. Downloads are really fetched from the test server, but land in one shared
 * array instead of on a disk, and the tests take them out again with pop. A PDF takes two steps:
 * the export leaves a file name in the device's records, and the download then asks for that name.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Download} from '@/platform/downloads';
import {readPDF} from '../../../server/testing';
import {findErrors} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {spend} from './expenseActions';
import {type Device, loadWorkflowActions, prepareReport} from './workflowActions';

type Saved = {name: string; text: string};

/**
 * Jest moves its mocks above the other code and lets their factories use outer variables only if
 * the names begin with "mock". The array is shared by all tests, so whatever one leaves in it
 * would be taken for a file by the next.
 */
const mockSaved: Saved[] = [];

// Saving a file is the device's business. It is fetched as it would be.
jest.mock('@/platform/downloads', () => {
    // The real fetch and its error class are kept, so a refusal by the server takes the same path
    // as in the app.
    const {fetchFile, RefusedDownload} = jest.requireActual<typeof import('@/platform/downloads/fetchFile')>('@/platform/downloads/fetchFile');
    return {
        RefusedDownload,
        saveDownload: async (download: Download) => {
            const content = await (await fetchFile(download)).arrayBuffer();
            // Latin-1 turns each byte into one character, so even a PDF survives as a string and
            // can be turned back into the same bytes.
            mockSaved.push({name: download.fileName, text: Buffer.from(content).toString('latin1')});
            return 'handedOver';
        },
    };
});

const world = setUpTestWorld(loadWorkflowActions);

const translate = () => '';

/** Nothing when it has failed. */
async function exportCSV({actions}: Device, reportID: string, transactionIDList: string[]): Promise<string | undefined> {
    let hasFailed = false;
    const fail = () => {
        hasFailed = true;
    };
    // The export isn't awaited but ends in one of two ways: the callback is called or a file is
    // saved. The array must be empty beforehand, or the wait would end at once with an older file.
    actions.exportReportToCSV({reportID, transactionIDList}, fail, translate);
    await waitUntil('the download has ended', () => hasFailed || mockSaved.length > 0);
    return mockSaved.pop()?.text;
}

test('a table has the chosen expenses, with refunds as numbers and no text as a formula', async () => {
    const priya = await world.signIn('priya');
    const report = await prepareReport(world, priya, 'open');
    const hostile = spend(priya, report, {merchant: '=HYPERLINK("x"), Inc', amount: -305, comment: '@SUM(A1)'});
    await world.settle();
    const name = `"${report.reportName}"`;
    const text = await exportCSV(priya, report.reportID, [hostile.transactionID]);
    // The first line is the header, and the empty last entry comes from the line break at the end.
    // Texts that begin with "=" or "@" get an apostrophe, which makes a spreadsheet read them as
    // text, and quotes are doubled. The refund of -305 cents stays a bare -3.05, so it can still
    // be summed.
    expect(text?.split('\r\n').slice(1)).toEqual([
        `"2026-01-15","'=HYPERLINK(""x""), Inc",-3.05,"USD",-3.05,"Meals and Entertainment","","'@SUM(A1)","yes",${name}`,
        '',
    ]);

    const all = world.server.services.store.listTransactionsOfReport(report.reportID);
    // Each expense has two columns with an amount, so four expenses give eight matches. The order
    // is that of text, which puts 30.00 before 5.00.
    expect((await exportCSV(priya, report.reportID, all))?.match(/,-?\d+\.\d\d,"/g)?.sort()).toEqual([
        ',-3.05,"',
        ',-3.05,"',
        ',12.50,"',
        ',12.50,"',
        ',30.00,"',
        ',30.00,"',
        ',5.00,"',
        ',5.00,"',
    ]);

    // A refusal must not be saved as the file.
    expect(await exportCSV(await world.signIn('leo'), report.reportID, all)).toBeUndefined();
});

test('the papers of a debt add up, also where both have paid something', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const chat = world.findChat(maya, tomas);
    const {reportID, transactionID} = spend(maya, chat, {amount: 3000, merchant: 'Tickets'});
    await world.settle();
    const lunch = spend(tomas, chat, {merchant: 'Lunch'});
    await world.settle();
    const text = await exportCSV(maya, reportID, [transactionID, lunch.transactionID]);
    // Seen from Maya's side, what Tomas has paid counts against what he owes her, so his lunch of
    // 12.50 is negative.
    expect(text?.match(/"(Lunch|Tickets)",[^,]*/g)).toEqual(['"Lunch",-12.50', '"Tickets",30.00']);

    await maya.app.Korund.merge(KORUNDKEYS.SESSION, {encryptedAuthToken: maya.app.Korund.get(KORUNDKEYS.SESSION)?.authToken});
    maya.actions.exportReportToPDF({reportID});
    await world.settle();
    const fileName = maya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, reportID)) ?? '';
    await maya.actions.downloadReportPDF(fileName, 'Debt', translate);
    const [paper] = readPDF(Buffer.from(mockSaved.pop()?.text ?? '', 'latin1'));
    // The two expenses may come in either order. The total is 30.00 - 12.50 = 17.50.
    expect(paper).toMatch(/Tickets .*\$30\.00.*Lunch .*-\$12\.50.*Total \$17\.50$|Lunch .*-\$12\.50.*Tickets .*\$30\.00.*Total \$17\.50$/);
});

test('a PDF is made, named after its report, and given only to those who may see that', async () => {
    const [priya, leo] = [await world.signIn('priya'), await world.signIn('leo')];
    const report = await prepareReport(world, priya, 'open');
    for (const {app} of [priya, leo]) {
        // Test devices sign in without the token for files. The server takes either.
        await app.Korund.merge(KORUNDKEYS.SESSION, {encryptedAuthToken: app.Korund.get(KORUNDKEYS.SESSION)?.authToken});
    }
    // Parentheses and backslashes delimit and escape strings inside a PDF, and the other
    // characters lie outside Latin-1, so each needs its own care in writing.
    spend(priya, report, {merchant: 'Café (\\) 東 – ź'});
    priya.actions.exportReportToPDF(report);
    await world.settle();
    const fileName = priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, report.reportID)) ?? '';

    await priya.actions.downloadReportPDF(fileName, 'Trip 1/2 & more', translate);
    const {name, text = ''} = mockSaved.pop() ?? {};
    // A slash can't be part of a file name and becomes an underscore, while the ampersand may
    // stay.
    expect(name).toBe('Trip 1_2 & more.pdf');
    const [paper] = readPDF(Buffer.from(text, 'latin1'));
    expect(paper).toContain('Café (\\) 東 – ź');
    // The prepared expenses of 12.50, 30.00 and 5.00 and the new one of 12.50 make 60.00. The 5.00
    // isn't reimbursable, which leaves 55.00.
    expect(paper).toMatch(/Reimbursable \$55\.00 Total \$60\.00$/);

    await leo.actions.downloadReportPDF(fileName, 'Stolen', translate);
    // Leo knows the right file name and has a token, and still gets nothing. Priya's file was
    // taken out above, so anything in the array would be his.
    expect(mockSaved).toEqual([]);
});

test('a PDF that is refused says so, and that is never taken for a file', async () => {
    const priya = await world.signIn('priya');
    const report = await prepareReport(world, priya, 'open');
    await world.refuse('ExportReportToPDF');
    priya.actions.exportReportToPDF(report);
    await world.settle();
    const state = priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, report.reportID)) ?? '';
    await priya.actions.downloadReportPDF(state, 'Trip', translate);
    // The word "error" is stored where a file name would be. Asking for it as a file must not save
    // anything.
    expect([state, mockSaved]).toEqual(['error', []]);
});

test('no export is noted for a workspace without that connection', async () => {
    const maya = await world.signIn('maya');
    const {reportID} = await prepareReport(world, maya, 'approved');
    maya.actions.exportToIntegration(reportID, 'xero');
    await world.settle();
    // The device is told of the refusal by exactly one error, and the server's report shows no
    // trace of an export.
    expect(findErrors(await maya.readRecords())).toHaveLength(1);
    expect(world.server.services.store.getReport(reportID)?.isExportedToIntegration).toBeUndefined();
});

test('two admins who export a report without knowing of each other bring it into the books once', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const {reportID} = await prepareReport(world, maya, 'approved', {workspace: {connections: {xero: {config: {}}}}});
    await tomas.openReport(reportID);
    const countExports = () => world.server.services.store.actions.listNamed(reportID, 'EXPORTED_TO_INTEGRATION').length;
    await tomas.goOffline();
    tomas.actions.exportToIntegration(reportID, 'xero');
    maya.actions.exportToIntegration(reportID, 'xero');
    // Waits for Maya alone, because the export of Tomas is still held back on his offline device.
    // Hers has to be in the books before his arrives.
    await world.settle(maya);
    await tomas.goOnline();
    await world.settle();
    expect(countExports()).toBe(1);
    expect(JSON.stringify(await tomas.readRecords())).toContain('refusals.reportExported');

    // By now he has been asked.
    tomas.actions.exportToIntegration(reportID, 'xero');
    await world.settle();
    // His device knows of the earlier export now, so another one counts as intended, and the count
    // goes from 1 to 2.
    expect(countExports()).toBe(2);
});
