/*
 * Starts servers on a temporary folder and checks what outlasts a restart and how the app's files
 * are served. The restart tests close the first server before they open a second on the same
 * folder, so the second has to go by what was stored there. A new folder is made for each test and
 * deleted after it.
 */
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {CONST} from '@/CONST';
import {waitUntil} from '../tests/network/waitUntil';
import {TOMAS_CARD_ID} from './demo/year';
import {control, findValue, startServer, TestClient} from './testing';

let folder: string;

beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'local-server-'));
});
afterEach(() => rmSync(folder, {recursive: true}));

test('data and sign-ins outlast a restart', async () => {
    const first = await startServer({data: folder});
    const client = new TestClient(first.url);
    await client.signIn('maya@example.com');
    await client.send('UpdateDisplayName', {firstName: 'Maja', lastName: 'Lind'});
    // Asked after the name has changed, so this number covers that update. The second server must
    // come to the same one, neither losing an update nor adding any.
    const {lastUpdateID} = await client.send('OpenApp');
    await first.close();

    const second = await startServer({data: folder});
    const later = new TestClient(second.url);
    // There is no second sign-in: the token from the first server has to work on the next.
    later.authToken = client.authToken;
    const opened = await later.send('OpenApp');
    expect(opened.lastUpdateID).toBe(lastUpdateID);
    expect(findValue(opened, 'personalDetailsList')).toMatchObject({101: {displayName: 'Maja Lind'}});
    await second.close();
});

test('a scan that was under way goes on after a restart', async () => {
    const first = await startServer({data: folder});
    const client = new TestClient(first.url);
    await client.signIn('maya@example.com');
    const receipt = new File(['x'], 'receipt.png');
    await client.send('TrackExpense', {transactionID: '77', reportActionID: '78', amount: 0, currency: 'USD', created: '2026-12-01', receipt});
    // Closed right after the command, so that reading the receipt is left to the second server.
    await first.close();

    const {services, close} = await startServer({data: folder});
    await waitUntil('the receipt is read', () => services.store.getTransaction('77')?.receipt?.state === CONST.IOU.RECEIPT_STATE.SCAN_COMPLETE);
    // The expense was sent with an amount of 0, so this one can only come from the scan. It is
    // stored as a negative number, as money spent.
    expect(services.store.getTransaction('77')?.amount).toBe(-1280);
    await close();
});

test('a charge is booked after a restart, also when its card belongs to nobody any more', async () => {
    const first = await startServer({data: folder, isDev: true});
    const client = new TestClient(first.url);
    await client.signIn('maya@example.com');
    const sent = {cardID: TOMAS_CARD_ID, amount: 100, merchant: 'Kiosk'};
    await control(first.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent});
    // The ID is made by the server, so the charge is found by its merchant while it is still
    // pending.
    const {transactionID = ''} = first.services.store.listTransactionsIn('Pending').find(({merchant}) => merchant === 'Kiosk') ?? {};
    // The card loses its owner after the charge but before the restart, so booking can't rely on
    // somebody having the card.
    await client.send('UnassignCompanyCard', {cardID: TOMAS_CARD_ID});
    await first.close();

    const {url, services, close} = await startServer({data: folder, isDev: true});
    // Three days, or 259,200,000 milliseconds, pass on the server's clock without the test waiting
    // for them.
    await control(url, {do: 'moveClock', milliseconds: 3 * 24 * 60 * 60_000});
    expect(services.store.getTransaction(transactionID)?.status).toBe('Posted');
    await close();
});

test('serves the app: packed, kept by the browser where the name has a hash, and its page for every screen', async () => {
    mkdirSync(join(folder, 'app/js'), {recursive: true});
    // Lies beside the app's folder and not in it, so no request may get it.
    writeFileSync(join(folder, 'secret.txt'), 'secret');
    writeFileSync(join(folder, 'app/index.html'), '<title>App</title>');
    writeFileSync(join(folder, 'app/js/main-0123456789abcdef.js'), 'run()');
    const server = await startServer({app: join(folder, 'app'), state: 'empty'});
    const get = (path: string) => fetch(new URL(path, server.url), {headers: {'accept-encoding': 'identity'}});

    expect(await (await get('r/123?a=1')).text()).toContain('App');
    // The dot in the address mustn't make this look like a file; it is a screen and gets the page.
    expect(await (await get('merge/somebody@example.com')).text()).toContain('App');
    // A name with a hash can be kept for good, as other content would come under another name. The
    // page itself has a fixed name, so the browser has to ask again each time.
    expect((await get('js/main-0123456789abcdef.js')).headers.get('cache-control')).toContain('immutable');
    const page = await get('index.html');
    expect([page.headers.get('cache-control'), page.headers.get('content-security-policy')]).toEqual(['no-cache', "frame-ancestors 'self'"]);
    // A missing script is a 404 and not the page, which a browser would otherwise try to run as a
    // script.
    expect((await get('js/old.js')).status).toBe(404);
    // The slash is encoded too, as `URL` would otherwise resolve the two dots before anything is
    // sent.
    expect((await get('%2e%2e%2fsecret.txt')).status).toBe(404);
    // The last escape has one digit instead of two and can't be decoded.
    expect((await get('%E0%A4%A')).status).toBe(400);
    // `fetch` unpacks by itself, and would fail on a wrong packing.
    const packed = await fetch(new URL('index.html', server.url), {headers: {'accept-encoding': 'br'}});
    expect(packed.headers.get('content-encoding')).toBe('br');
    expect(await packed.text()).toBe('<title>App</title>');
    await server.close();
});

test('leads on to the app when another server has it, so that the links in its mails work', async () => {
    const server = await startServer({app: 'http://localhost:8081/'});
    // Without `manual`, `fetch` would follow the redirect to a port where nothing needs to be
    // running, and the location couldn't be read.
    const answer = await fetch(`${server.url}v/101/123456?exitTo=home`, {redirect: 'manual'});
    await server.close();
    expect(answer.headers.get('location')).toBe('http://localhost:8081/v/101/123456?exitTo=home');
});
