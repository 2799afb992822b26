import {deflateSync} from 'node:zlib';
import {createCanvas} from '@napi-rs/canvas';
import {CONST} from '@/CONST';
import type {Report, Transaction} from '@/types';
import {FESTIVAL_ID} from '../demo/festival';
import {readDemoVideo} from '../demo/files';
import {WORKSPACE_ID} from '../demo/studio';
import {writePages} from '../demo/writePages';
import {createID} from '../records/builders';
import {findExpenseChat} from '../records/reports/reportPlaces';
import {findValue, type RunningServer, startServer, TestClient} from '../testing';
import {drawPreview} from './drawPreview';
import {measurePicture} from './previews';

let server: RunningServer;
let maya: TestClient;
let leo: TestClient;
let reportID: string;

beforeAll(async () => {
    server = await startServer({isDev: true});
    [maya, leo] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await leo.signIn('leo@example.com');
    const reports = Object.values(findValue(await maya.send('OpenApp'), 'report_')) as Report[];
    reportID = reports.find(({reportName}) => reportName === '#design')?.reportID ?? '';
});
afterAll(() => server.close());

/** Gives a reader of the attributes of the message that the file has become. */
async function send(name: string, type: string, content: Uint8Array | string) {
    const reportActionID = createID();
    await maya.send('AddComment', {reportID, reportActionID, file: new File([Buffer.from(content)], name, {type})});
    const html = JSON.stringify(server.services.store.actions.get(reportActionID)?.action.message).replaceAll('\\"', '"');
    return (attribute: string) => new RegExp(`${attribute}="(.*?)"`).exec(html)?.[1] ?? '';
}

const ask = (path: string, token: string | undefined, headers = {}) => fetch(new URL(`${path}?encryptedAuthToken=${token ?? ''}`, server.url), {headers});

test('a large picture comes with its size and a preview, which only those see who may see the picture', async () => {
    const read = await send('wall.png', 'image/png', createCanvas(2048, 512).toBuffer('image/png'));
    expect([read(CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE), read(CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE)]).toEqual(['2048', '512']);

    const path = read(CONST.ATTACHMENT_PREVIEW_ATTRIBUTE);
    const preview = await ask(path, maya.authToken);
    expect(preview.headers.get('content-type')).toBe('image/jpeg');
    expect(measurePicture(new Uint8Array(await preview.arrayBuffer()))).toEqual({width: 1024, height: 256});
    const refused = await Promise.all([leo.authToken, undefined, 'expired'].map((token) => ask(path, token)));
    expect(refused.map(({status}) => status)).toEqual([404, 404, 401]);
});

test("a report's document is there for whoever may see the report, and not for whoever has made it before they left", async () => {
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const {store} = server.services;
    const owed = store.listReportsOfPolicy(FESTIVAL_ID).find(({type, transactionCount}) => type === CONST.REPORT.TYPE.EXPENSE && transactionCount);
    const {korundData = []} = await tomas.send('ExportReportToPDF', {reportID: owed?.reportID});
    const see = async () => Promise.all([tomas, maya, leo].map(async ({authToken}) => (await ask(`/${korundData[0]?.value}`, authToken)).status));
    expect(await see()).toEqual([200, 200, 404]);
    await maya.send('DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: 'tomas@example.com'});
    expect(await see()).toEqual([404, 200, 404]);
});

test('what only claims to be a picture has no preview, and a file that is called like one is itself', async () => {
    const source = (await send('a.1024.jpg', 'image/jpeg', 'no picture'))(CONST.ATTACHMENT_SOURCE_ATTRIBUTE);
    expect(await (await ask(source, maya.authToken)).text()).toBe('no picture');
    expect((await ask(`${source}.1024.jpg`, maya.authToken)).status).toBe(404);
});

test('a receipt is for whoever sees an expense that shows it, for as long as there is one', async () => {
    const {store} = server.services;
    const priya = new TestClient(server.url);
    await priya.signIn('priya@example.com');
    const [transactionID, iouReportID, ...parts] = [createID(), createID(), createID(), createID()];
    const expense = {transactionID, iouReportID, reportActionID: createID(), amount: 1000, currency: 'USD', created: '2026-12-01', merchant: 'Kiosk'};
    const chatReportID = findExpenseChat(store, WORKSPACE_ID, priya.accountID)?.reportID;
    await priya.send('RequestMoney', {...expense, chatReportID, receipt: new File(['slip'], 'a slip.txt')});
    const see = async (id: string) => {
        const source = (store.getTransaction(id) as Transaction).receipt?.source ?? '';
        return Promise.all([priya, maya, leo].map(async ({authToken}) => (await ask(source, authToken)).status));
    };
    expect(await see(transactionID)).toEqual([200, 200, 404]);

    // One part goes, and the other still has its receipt.
    const splits = parts.map((id) => ({transactionID: id, amount: 500, created: '2026-12-01', reportActionID: createID()}));
    expect((await priya.send('SplitTransaction', {transactionID, splits: JSON.stringify(splits), reportID: iouReportID})).jsonCode).toBe(200);
    const [first = '', second = ''] = parts;
    await priya.send('ChangeTransactionsReport', {transactionList: first, reportID: CONST.REPORT.UNREPORTED_REPORT_ID});
    expect(await see(second)).toEqual([200, 200, 404]);

    // What an admin has put in its place is the expense's own, wherever that goes.
    await maya.send('ReplaceReceipt', {transactionID: second, receipt: new File(['better'], 'better.txt')});
    expect(await see(second)).toEqual([200, 200, 404]);
    await priya.send('ChangeTransactionsReport', {transactionList: second, reportID: CONST.REPORT.UNREPORTED_REPORT_ID});
    expect(await see(second)).toEqual([200, 404, 404]);

    const source = store.getTransaction(second)?.receipt?.source ?? '';
    await priya.send('DeleteMoneyRequest', {transactionID: second});
    expect((await ask(source, priya.authToken)).status).toBe(404);
});

test('a PDF with a million packed steps of drawing holds nobody up, and ends', async () => {
    const steps = deflateSync('0 0 m 500 500 l S\n'.repeat(1_000_000));
    const objects = [
        '<< /Type /Catalog /Pages 2 0 R >>',
        '<< /Type /Pages /Count 1 /Kids [3 0 R] >>',
        '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R >>',
        `<< /Length ${steps.length} /Filter /FlateDecode >>\nstream\n${steps.toString('latin1')}\nendstream`,
    ];
    const body = objects.map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`).join('');
    const content = Buffer.from(`%PDF-1.4\n${body}trailer\n<< /Size 5 /Root 1 0 R >>\n%%EOF\n`, 'latin1');
    expect(content.length).toBeLessThan(100_000);

    const drawing = drawPreview({type: 'application/pdf', content}, 1000);
    expect((await maya.send('OpenReport', {reportID})).jsonCode).toBe(200);
    expect(await drawing).toBeUndefined();
    // The next one is drawn all the same.
    const programme = await drawPreview({type: 'application/pdf', content: writePages([['Hello']])});
    expect(measurePicture(programme ?? new Uint8Array())).toMatchObject({height: 1024});
});

test('a video is announced with its size and length, and one that is cut off or made up with neither', async () => {
    const describe = async (content: Uint8Array) => {
        const read = await send('film.mp4', 'video/mp4', content);
        return [CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE, CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE, CONST.ATTACHMENT_DURATION_ATTRIBUTE].map(read);
    };
    const film = readDemoVideo();
    expect(await describe(film)).toEqual(['640', '360', '12']);

    // As a phone held upright writes it
    const upright = Buffer.from(film);
    upright.writeInt32BE(0, upright.indexOf('tkhd') + 44);
    expect(await describe(upright)).toEqual(['360', '640', '12']);

    for (const damaged of [film.subarray(0, 60), Buffer.from('\0\0\0\x01moov'), Buffer.from('\0\0\0\x02moov and so on')]) {
        expect(await describe(damaged)).toEqual(['', '', '']);
    }
});

test.each([
    ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
    ['bytes=7-', 206, '789', 'bytes 7-9/10'],
    ['bytes=-2', 206, '89', 'bytes 8-9/10'],
    ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
    ['bytes=10-', 416, '', 'bytes */10'],
    ['bytes=0-1,4-5', 200, '0123456789', null],
])('the range %s', async (range, ...expected) => {
    const source = (await send('film.mp4', 'video/mp4', '0123456789'))(CONST.ATTACHMENT_SOURCE_ATTRIBUTE);
    const answer = await ask(source, maya.authToken, {range});
    expect([answer.status, await answer.text(), answer.headers.get('content-range')]).toEqual(expected);
});

test('a picture that was taken back, and a file that was edited out of its message, open for nobody', async () => {
    const {store} = server.services;
    const see = async (path = '') => (await ask(path, maya.authToken)).status;
    const sendPicture = async () => {
        await maya.send('UpdateUserAvatar', {file: new File(['x'], 'me.png', {type: 'image/png'})});
        return store.getDetails(maya.accountID).avatar;
    };
    const [first, second] = [await sendPicture(), await sendPicture()];
    expect([await see(first), await see(second)]).toEqual([404, 200]);
    await maya.send('DeleteUserAvatar');
    expect(await see(second)).toBe(404);

    const reportActionID = createID();
    await maya.send('AddComment', {reportID, reportActionID, reportComment: 'Look', file: new File(['x'], 'x.txt')});
    const html = [store.actions.get(reportActionID)?.action.message].flat()[0]?.html ?? '';
    const path = /href="(.*?)"/.exec(html)?.[1];
    await maya.send('UpdateComment', {reportID, reportActionID, reportComment: `${html} at this`});
    expect(await see(path)).toBe(200);
    await maya.send('UpdateComment', {reportID, reportActionID, reportComment: 'Nothing'});
    expect(await see(path)).toBe(404);
});
