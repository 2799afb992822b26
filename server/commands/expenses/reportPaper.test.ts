/*
 * Tests the PDFs of reports and invoices from end to end: clients sign in to a running server,
 * send commands and export, and the text of the file is compared with a pattern. The tests share
 * one server and its demo accounts, so a language or company name set in one is still there in the
 * next. New reports and workspaces get fresh IDs, which keeps them apart.
 */
import {FESTIVAL_ID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {type RunningServer, readPDF, startServer, TestClient} from '../../testing';

let server: RunningServer;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());

/**
 * Exports anew at each call, so the paper is in the language that the client has at that moment.
 * The file is fetched with the reader's own token. Its pieces of text are joined by spaces, which
 * lets a pattern run across cells and lines.
 */
async function read(client: TestClient, reportID: string): Promise<string> {
    const {korundData = []} = await client.send('ExportReportToPDF', {reportID});
    const file = await fetch(new URL(`/${korundData[0]?.value}?authToken=${client.authToken}`, server.url));
    return readPDF(new Uint8Array(await file.arrayBuffer())).join(' ');
}

test('an invoice names its sender, its customer, its tax and what is still to be paid, in the language of each reader', async () => {
    const [maya, leo] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await leo.signIn('leo@example.com');
    const invoiceReportID = createID();
    // The order counts: the company is named before the invoice is sent, as an invoice keeps the
    // names of that moment.
    const steps = [
        ['UpdateInvoiceCompanyName', {policyID: FESTIVAL_ID, companyName: 'Piekarnia Łódź'}],
        ['UpdateInvoiceCompanyWebsite', {policyID: FESTIVAL_ID, companyWebsite: 'https://cake.example'}],
        [
            'SendInvoice',
            {
                senderWorkspaceID: FESTIVAL_ID,
                invoiceReportID,
                receiverEmail: 'leo@example.com',
                date: '2026-12-01',
                amount: 12_050,
                currency: 'USD',
                merchant: '東京駅 Cake',
                taxAmount: 893,
                taxCode: 'id_SALES',
                comment: 'For the whole office',
                transactionID: createID(),
                reportActionID: createID(),
                reportPreviewReportActionID: createID(),
            },
        ],
    ] as const;
    for (const [command, parameters] of steps) {
        // The command stands on both sides of the comparison, so that a failure tells which step
        // it was.
        expect([command, await maya.send(command, parameters)]).toEqual([command, expect.objectContaining({jsonCode: 200})]);
    }
    // Amounts are sent in hundredths: 12_050 is read as $120.50 and the tax of 893 as $8.93.
    // Nothing is paid yet, so the whole amount is still due.
    expect(await read(maya, invoiceReportID)).toMatch(
        /^Invoice Piekarnia Łódź https:\/\/cake\.example Billed to Leo.* leo@example\.com .*東京駅 Cake \$8\.93 \$120\.50 .*Sales tax · 8%.*Paid \$0\.00 Amount due \$120\.50$/,
    );
    await leo.send('UpdatePreferredLocale', {value: 'pl'});
    // The same invoice, now for a reader in Polish: the words and the form of the amounts change,
    // the sender's name does not.
    expect(await read(leo, invoiceReportID)).toMatch(/^Faktura Piekarnia Łódź .*Nabywca Leo.*Zawarty podatek 8,93 USD .*Do zapłaty 120,50 USD$/);
});

test('an invoice goes on naming both sides as they were called when it was sent, and its customer as they were when it was paid', async () => {
    const [maya, leo] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await leo.signIn('leo@example.com');
    // The test before this one has left Leo with Polish, and both readers are held to the same
    // English pattern below.
    await leo.send('UpdatePreferredLocale', {value: 'en'});
    // A workspace of its own, so that renaming it doesn't touch the festival's, which other tests
    // use.
    const [senderWorkspaceID, policyID] = [createID(), createID()];
    // Sends an invoice and gives back its ID. Without a merchant, the description has to take that
    // place on the paper, and without a tax the amount follows it directly.
    const bill = async () => {
        const ids = {invoiceReportID: createID(), transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID()};
        const invoice = {amount: 5000, currency: 'USD', date: '2026-12-01', merchant: '(no merchant)', comment: 'A cake', receiverEmail: 'leo@example.com'};
        await maya.send('SendInvoice', {...ids, ...invoice, senderWorkspaceID});
        return ids.invoiceReportID;
    };
    // The customer pays as a person unless more is given, as for the business below.
    const pay = (reportID: string, more = {}) =>
        leo.send('PayInvoice', {reportID, reportActionID: createID(), paymentMethodType: 'elsewhere', amount: 5000, ...more});
    await maya.send('CreateWorkspace', {policyID: senderWorkspaceID, policyName: 'Reef Tours'});
    await maya.send('EnablePolicyInvoicing', {policyID: senderWorkspaceID, enabled: true});
    // Both invoices are sent under the first name of the workspace, one after the other.
    const [own, ofBusiness] = [await bill(), await bill()];
    await pay(own);
    await pay(ofBusiness, {payAsBusiness: true, policyID, policyName: 'Leo Ltd'});
    // Sender and customer change after the payments: one is renamed, the other's workspace is
    // deleted. Names read from the present records would fail the patterns below.
    await maya.send('UpdateWorkspaceGeneralSettings', {policyID: senderWorkspaceID, workspaceName: 'Blue Tours', currency: 'USD'});
    expect((await leo.send('DeleteWorkspace', {policyID})).jsonCode).toBe(200);
    for (const reader of [maya, leo]) {
        expect(await read(reader, own)).toMatch(/^Invoice Reef Tours Billed to Leo Marchetti leo@example\.com .* A cake \$50\.00 /);
        expect(await read(reader, ofBusiness)).toMatch(/^Invoice Reef Tours Billed to Leo Ltd leo@example\.com /);
    }
});

test('a customer with a telephone number alone is named by it, once', async () => {
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const ids = {invoiceReportID: createID(), transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID()};
    // The number goes in where an email address would stand.
    const invoice = {amount: 5000, currency: 'USD', date: '2026-12-01', merchant: 'Cake', comment: '', receiverEmail: '+491701234567'};
    await maya.send('SendInvoice', {...ids, ...invoice, senderWorkspaceID: FESTIVAL_ID});
    // The next fact has to follow the number at once, so a second mention of the number as a note
    // would fail.
    expect(await read(maya, ids.invoiceReportID)).toContain('Billed to +491701234567 Invoice number');
});

test('a report keeps a date on one line, and tells a way with the numbers of its reader', async () => {
    const priya = new TestClient(server.url);
    await priya.signIn('priya@example.com');
    const {store} = server.services;
    // The expense needs the chat that Priya owns in the workspace, and its ID is taken straight
    // from the server's store.
    const chat = store.listReportsOfPolicy(FESTIVAL_ID).find((report) => report.chatType === 'policyExpenseChat' && report.ownerAccountID === priya.accountID);
    const iouReportID = createID();
    // 1042.5 miles at $0.70 make $729.75, hence 72_975. The merchant is written the English way,
    // and the paper is expected to turn it into the German one.
    const way = {
        customUnitRateID: 'F0E1D2C3B4A50011',
        distance: 1042.5,
        distanceUnit: 'mi',
        amount: 72_975,
        currency: 'USD',
        merchant: '1,042.5 mi @ $0.70 / mi',
    };
    const ids = {transactionID: createID(), reportActionID: createID(), chatReportID: chat?.reportID, iouReportID};
    expect(await priya.send('CreateDistanceRequest', {...ids, ...way, created: '2026-12-01', comment: ''})).toMatchObject({jsonCode: 200});
    // If the date were broken at a hyphen, the joined pieces would have a space in it and the
    // pattern would fail.
    await priya.send('SetReportName', {reportID: iouReportID, reportName: 'Fahrten nach Łódź 2026-12-28'});
    await priya.send('UpdatePreferredLocale', {value: 'de'});
    expect(await read(priya, iouReportID)).toMatch(/^Fahrten nach Łódź 2026-12-28 .*1\.042,5 mi @ 0,70 \$ \/ mi/);
});

test('an invoice is dated as its sender would, whatever day it is at the server', async () => {
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const now = new Date(server.services.clock.now());
    // The first zone to begin a day, or the last to end it.
    const timeZone = now.getUTCHours() >= 10 ? 'Pacific/Kiritimati' : 'Pacific/Niue';
    // This makes the sender's day differ from the UTC one at whatever hour the test runs. At 10:00
    // UTC it is midnight of the next day in Kiritimati, 14 hours ahead; at 9:59 UTC it is 22:59 of
    // the day before in Niue, 11 hours behind.
    await maya.send('UpdateSelectedTimezone', {timezone: JSON.stringify({selected: timeZone})});
    const ids = {invoiceReportID: createID(), transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID()};
    const invoice = {amount: 5000, currency: 'USD', date: '2026-12-01', merchant: 'Cake', receiverEmail: 'leo@example.com'};
    await maya.send('SendInvoice', {...ids, ...invoice, senderWorkspaceID: FESTIVAL_ID});
    // Uses the moment taken above and the sender's zone, in the form of an English date.
    const today = new Intl.DateTimeFormat('en', {dateStyle: 'medium', timeZone}).format(now);
    expect(await read(maya, ids.invoiceReportID)).toContain(`Date ${today}`);
});
