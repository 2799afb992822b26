import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {findErrors} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {spend} from './expenseActions';
import {type Device, loadWorkflowActions, prepareReport} from './workflowActions';

type Download = {name: string; answer: Promise<Response>};

const mockDownloads: Download[] = [];

// Saving a file is the device's business. What would be saved is fetched as it would be.
jest.mock('@/libs/services/fileDownload', () => ({
    fileDownload: async (_translate: unknown, url: string, name: string, _message: string, _flag: boolean, body?: FormData, method?: string) => {
        mockDownloads.push({name, answer: fetch(url, {method, body})});
    },
}));

const world = setUpTestWorld(loadWorkflowActions);

const translate = () => '';

async function takeDownload(): Promise<{name?: string; status?: number; text: string}> {
    const {name, answer} = mockDownloads.pop() ?? {};
    const response = await answer;
    return {name, status: response?.status, text: Buffer.from((await response?.arrayBuffer()) ?? new ArrayBuffer(0)).toString('latin1')};
}

function exportCSV({actions}: Device, reportID: string, transactionIDList: string[]) {
    actions.exportReportToCSV({reportID, transactionIDList}, () => {}, translate);
    return takeDownload();
}

test('a table has the chosen expenses, with refunds as numbers and no text as a formula', async () => {
    const priya = await world.signIn('priya');
    const report = await prepareReport(world, priya, 'open');
    const hostile = spend(priya, report, {merchant: '=HYPERLINK("x"), Inc', amount: -305, comment: '@SUM(A1)'});
    await world.settle();
    const name = `"${report.reportName}"`;
    const {text} = await exportCSV(priya, report.reportID, [hostile.transactionID]);
    expect(text.split('\r\n').slice(1)).toEqual([
        `"2026-01-15","'=HYPERLINK(""x""), Inc",-3.05,"USD","Meals and Entertainment","","'@SUM(A1)","yes",${name}`,
        '',
    ]);

    const all = world.server.services.store.listTransactionsOfReport(report.reportID);
    expect((await exportCSV(priya, report.reportID, all)).text.match(/,-?\d+\.\d\d,/g)?.sort()).toEqual([',-3.05,', ',12.50,', ',30.00,', ',5.00,']);

    // A refusal must not be saved as the file.
    const refused = await exportCSV(await world.signIn('leo'), report.reportID, all);
    expect(refused.status).toBeGreaterThanOrEqual(400);
    expect(refused.text).not.toContain('Taxi');
});

test('a PDF is made, named after its report, and given only to those who may see that', async () => {
    const [priya, leo] = [await world.signIn('priya'), await world.signIn('leo')];
    const report = await prepareReport(world, priya, 'open');
    for (const {app} of [priya, leo]) {
        // Test devices sign in without the token for files. The server takes either.
        await app.Korund.merge(KORUNDKEYS.SESSION, {encryptedAuthToken: app.Korund.get(KORUNDKEYS.SESSION)?.authToken});
    }
    spend(priya, report, {merchant: 'Café (\\) 東 – ź'});
    priya.actions.exportReportToPDF(report);
    await world.settle();
    const fileName = priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, report.reportID)) ?? '';

    await priya.actions.downloadReportPDF(fileName, 'Trip & more', translate);
    const {name, text} = await takeDownload();
    expect(name).toBe('Trip & more.pdf');
    expect(text).toContain('Café \\(\\\\\\) ? \x96 z');
    expect(text).toMatch(/Total +60\.00 USD.*\n.*Reimbursable +55\.00 USD/);
    expect(text.slice(Number(/startxref\n(\d+)/.exec(text)?.[1]))).toMatch(/^xref/);

    await leo.actions.downloadReportPDF(fileName, 'Stolen', translate);
    expect((await takeDownload()).status).toBe(404);
});

test('a PDF that is refused says so, and that is never taken for a file', async () => {
    const priya = await world.signIn('priya');
    const report = await prepareReport(world, priya, 'open');
    await world.refuse('ExportReportToPDF');
    priya.actions.exportReportToPDF(report);
    await world.settle();
    const state = priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, report.reportID)) ?? '';
    await priya.actions.downloadReportPDF(state, 'Trip', translate);
    expect([state, mockDownloads]).toEqual(['error', []]);
});

test('no export is noted for a workspace without that connection', async () => {
    const maya = await world.signIn('maya');
    const {reportID} = await prepareReport(world, maya, 'approved');
    maya.actions.exportToIntegration(reportID, 'xero');
    await world.settle();
    expect(findErrors(await maya.readRecords())).toHaveLength(1);
    expect(world.server.services.store.getReport(reportID)?.isExportedToIntegration).toBeUndefined();
});
