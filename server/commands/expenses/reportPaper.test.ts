import {FESTIVAL_ID} from '../../demo/festival';
import {createID} from '../../records/builders';
import {type RunningServer, readPDF, startServer, TestClient} from '../../testing';

let server: RunningServer;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());

test('an invoice names its sender, its customer, its tax and what is still to be paid, in the language of each reader', async () => {
    const [maya, leo] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await leo.signIn('leo@example.com');
    const invoiceReportID = createID();
    const steps = [
        ['UpdateInvoiceCompanyName', {policyID: FESTIVAL_ID, companyName: 'Piekarnia Łódź'}],
        ['UpdateInvoiceCompanyWebsite', {policyID: FESTIVAL_ID, companyWebsite: 'https://cake.example'}],
        [
            'SendInvoice',
            {
                ...{senderWorkspaceID: FESTIVAL_ID, invoiceReportID, receiverEmail: 'leo@example.com', date: '2026-12-01'},
                ...{amount: 12_050, currency: 'USD', merchant: '東京駅 Cake', taxAmount: 893, taxCode: 'id_SALES', comment: 'For the whole office'},
                ...{transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID()},
            },
        ],
    ] as const;
    for (const [command, parameters] of steps) {
        expect([command, await maya.send(command, parameters)]).toEqual([command, expect.objectContaining({jsonCode: 200})]);
    }
    const read = async (client: TestClient) => {
        const {korundData = []} = await client.send('ExportReportToPDF', {reportID: invoiceReportID});
        const file = await fetch(new URL(`/${korundData[0]?.value}?authToken=${client.authToken}`, server.url));
        return readPDF(new Uint8Array(await file.arrayBuffer())).join(' ');
    };
    expect(await read(maya)).toMatch(
        /^Invoice Piekarnia Łódź https:\/\/cake\.example Billed to Leo.* leo@example\.com .*東京駅 Cake \$8\.93 \$120\.50 .*Sales tax · 8%.*Paid \$0\.00 Amount due \$120\.50$/,
    );
    await leo.send('UpdatePreferredLocale', {value: 'pl'});
    expect(await read(leo)).toMatch(/^Faktura Piekarnia Łódź .*Nabywca Leo.*Zawarty podatek 8,93 USD .*Do zapłaty 120,50 USD$/);
});
