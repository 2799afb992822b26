import {request} from 'node:http';
import {CONST} from '@/CONST';
import {writeCSV} from './files/csv';
import {createID} from './records/builders';
import {makeHTMLSafe} from './records/chats/safeHTML';
import {findValue, type RunningServer, startServer, TestClient} from './testing';

const EXPENSE = {transactionID: '1', reportActionID: '2', amount: 100, currency: 'USD', created: '2026-02-01', merchant: 'Kiosk'};

let server: RunningServer;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());

/** `fetch` would set these headers and clean these paths by itself. */
function ask(path: string, {headers = {}, method = 'GET', body}: {headers?: Record<string, string>; method?: string; body?: Uint8Array} = {}) {
    const {hostname, port} = new URL(server.url);
    return new Promise<number>((resolve, reject) => {
        const call = request({hostname, port, path, method, headers}, (response) => {
            response.resume();
            resolve(response.statusCode ?? 0);
        });
        call.on('error', reject);
        call.on('upgrade', (_response, socket) => {
            socket.destroy();
            resolve(101);
        });
        call.end(body);
    });
}

const port = () => new URL(server.url).port;

test.each([
    ['the app itself', () => ({}), 200],
    ['the development server of the app', () => ({origin: 'http://localhost:8081'}), 200],
    ['a phone in the same network', () => ({host: '192.168.1.20:8080'}), 200],
    ['a page of another site', () => ({origin: 'https://evil.example'}), 403],
    ['a page without an address', () => ({origin: 'null'}), 403],
    ["another site's name for this machine", () => ({host: `evil.example:${port()}`}), 403],
    ['a name that anybody in the network can claim', () => ({host: `evil.local:${port()}`}), 403],
    ['its page', () => ({host: `evil.example:${port()}`, origin: `http://evil.example:${port()}`}), 403],
])('codes are shown to %s or not', async (_name, buildHeaders, status) => {
    expect(await ask('/dev/inbox.json', {headers: buildHeaders()})).toBe(status);
    const upgrade = {connection: 'Upgrade', upgrade: 'websocket', 'sec-websocket-version': '13', 'sec-websocket-key': 'dGhlIHNhbXBsZSBub25jZQ=='};
    expect(await ask('/app/ledgerra-local', {headers: {...upgrade, ...buildHeaders()}})).toBe(status === 200 ? 101 : 404);
});

test('requests that make no sense are answered, and the server lives on', async () => {
    const form = {'content-type': 'application/x-www-form-urlencoded'};
    expect(await ask('//')).toBe(404);
    expect(await ask('//', {headers: {connection: 'Upgrade', upgrade: 'websocket'}})).toBe(404);
    expect(await ask('/files/..%2f..%2fserver.db')).toBe(404);
    expect(await ask('/api/OpenApp', {method: 'POST', headers: {'content-type': 'application/json'}, body: Buffer.from('{}')})).toBe(415);
    expect(await ask('/api/OpenApp', {method: 'GET'})).toBe(405);
    expect(await ask('/dev/control', {method: 'POST', body: Buffer.from('no JSON')})).toBe(400);
    expect(await ask('/api/OpenApp', {method: 'POST', headers: {...form, 'transfer-encoding': 'chunked'}, body: new Uint8Array(65 * 1024 * 1024)})).toBe(413);
    expect(await ask('/dev/identity/saml', {method: 'POST', headers: form, body: Buffer.from('accountID=101&returnTo=http://localhost//evil.example/')})).toBe(
        400,
    );
    expect(await ask('/api/Ping')).toBe(200);
});

test.each([
    // As people write in the app: unchanged
    ['a &lt; b &amp; c<br /><strong>bold</strong> <a href="https://example.com/?a=1&amp;b=2" target="_blank" rel="noreferrer noopener">link</a>', undefined],
    ['<mention-user accountID="5"></mention-user> <mention-report>#design</mention-report> <emoji>🍋</emoji>', undefined],
    ['<blockquote><h1>Old</h1></blockquote><pre>if (a &lt; b)</pre>', undefined],
    // As nobody does
    ['<script>alert(1)</script>Hi', 'Hi'],
    ['<img src="x" onerror="alert(1)">', '<img src="x" />'],
    ['<a href="javascript:alert(1)">x</a>', '<a>x</a>'],
    ['<a href="java&#115;cript:alert(1)">x</a>', '<a>x</a>'],
    ["<a href=' JavaScript:alert(1)'>x</a>", '<a>x</a>'],
    ['<svg onload=alert(1)><iframe src="https://evil.example">y</iframe>z', 'z'],
    ['<a title=\'"><script>alert(1)</script>\' href="/r/1">x</a>', '<a href="/r/1">x</a>'],
    ['a < b <unknown>c</unknown> <b>open', 'a &lt; b c <b>open</b>'],
    ['<mention-user accountID="5"><b>@Dovetta</b></mention-user>!', '<mention-user accountID="5"></mention-user>!'],
    ['<mention-here>@Maya</mention-here>', '<mention-here>@here</mention-here>'],
    ['<mention-user accountID="5>x">@leo</mention-user> <strong>Hi</strong>', '<mention-user accountID="5&gt;x"></mention-user> <strong>Hi</strong>'],
])('of %s a chat keeps what is safe', (html, safe = html) => {
    expect(makeHTMLSafe(html)).toBe(safe);
});

test.each(['constructor', '__proto__'])('"%s" is a name like any other', async (name) => {
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const reportID = Object.values(findValue(await maya.send('OpenApp'), 'report_') as Record<string, {reportID: string}>)[0]?.reportID;
    const answers = [
        await maya.send('AddComment', {reportID, reportActionID: createID(), file: new File(['x'], `a.${name}`)}),
        await maya.send('AddComment', {reportID, reportActionID: name, reportComment: 'Hi'}),
        await maya.send('AddComment', {reportID, reportActionID: createID(), reportComment: `${'<b>'.repeat(4000)}Hi`}),
        await maya.send('Authenticate', {partnerName: name, partnerUserID: 'a', partnerUserSecret: 'b'}),
        await maya.send('UpdateGroupChatMemberRoles', {reportID, memberRoles: `{"${name}": "admin"}`}),
    ];
    expect(answers.map(({jsonCode}) => jsonCode)).toEqual([200, 400, 200, 401, 400]);
});

test.each([
    // With one of the first two, others were told that the server had failed: when they changed a report of this person, or took their card back.
    ['a zone that nobody knows', 'There is no time zone', 'UpdateSelectedTimezone', {timezone: '{"selected": "Mars/Phobos"}'}],
    ['a language that nobody speaks', 'no setting that a person may write', 'SetNameValuePair', {name: 'nvp_preferredLocale', value: 'xx'}],
    ['the name of the system', "a name that isn't the system's own", 'UpdateDisplayName', {firstName: 'Ｄov\u200Betta', lastName: ''}],
    ['a sentence for an emoji', 'the name of an emoji', 'AddEmojiReaction', {emojiCode: 'Your account is locked', createdAt: '2026-02-01 12:00:00'}],
    ['a tone that no skin has', 'one of "-1"', 'AddEmojiReaction', {emojiCode: '+1', skinTone: 1000, createdAt: '2026-02-01 12:00:00'}],
    ['an hour that no clock shows', 'a time such as', 'AddEmojiReaction', {emojiCode: '+1', createdAt: '2026-02-01 99:00:00'}],
    ['an expense of February 30', 'a date such as', 'TrackExpense', {...EXPENSE, created: '2026-02-30'}],
    ['a shop with a name as long as a book', 'needs a text', 'TrackExpense', {...EXPENSE, merchant: 'x'.repeat(500_000)}],
    ['a colleague without an address', 'needs an e-mail address', 'ShareBankAccount', {bankAccountID: 74_821, emailList: 'nobody'}],
] as const)('%s is refused with a sentence', async (_name, sentence, command, parameters) => {
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const ids = {reportID: server.services.store.findSelfChat(maya.accountID) ?? '', reportActionID: createID()};
    expect((await maya.send('AddComment', {...ids, reportComment: 'Hi'})).jsonCode).toBe(200);
    expect((await maya.send(command, {...ids, ...parameters})).message).toContain(sentence);
});

test('a room tells nothing of people who were never in it', async () => {
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const {store} = server.services;
    const {reportID = ''} = store.listReportsFor(maya.accountID).find(({reportName}) => reportName === '#design') ?? {};
    expect((await maya.send('RemoveFromRoom', {reportID, targetAccountIDs: 'nobody,999999'})).jsonCode).toBe(200);
    expect(store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.ROOM_CHANGE_LOG.REMOVE_FROM_ROOM)).toEqual([]);
});

test.each(['=1+1', ' @SUM(A1)', '＝1+1', '＋1', '－1', '＠SUM(A1)', '\u200B=1+1', '\u2060\u00A0-1', '\u0000+1', '\t1'])(
    'a spreadsheet takes %j for text',
    (cell) => {
        expect(writeCSV([[cell, 'Kiosk - 2 + 1 = 3']], 'en')).toBe(`\uFEFF"'${cell}","Kiosk - 2 + 1 = 3"\r\n`);
    },
);

test('names are text, wherever they are told', async () => {
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const name = `<img src=x onerror=alert(1)>'; DROP TABLE accounts; --`;
    await maya.send('UpdateDisplayName', {firstName: name, lastName: ''});
    const reports = Object.values(findValue(await maya.send('OpenApp'), 'report_')) as {reportID: string; reportName?: string}[];
    const reportID = reports.find(({reportName}) => reportName === '#design')?.reportID;
    const renamed = await maya.send('UpdatePolicyRoomName', {reportID, policyRoomName: `#${name}`});
    expect(JSON.stringify(findValue(renamed, `reportActions_${reportID}`))).toContain('&#60;img');
    expect(await (await fetch(`${server.url}dev/identity/google`)).text()).toContain('&#60;img src=x');
    expect(findValue(await maya.send('OpenApp'), 'personalDetailsList')).toMatchObject({101: {displayName: name}});
});
