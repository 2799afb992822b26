/*
 * Checks how changes reach people: as numbered updates in answers, as missed updates asked for
 * later, and as events pushed over a WebSocket. One server on demo data serves the whole run, and
 * Maya and Priya stay signed in to it, so what one test writes is still there for the next. Tests
 * therefore read the current update number first and expect numbers relative to it. Mostly Maya
 * acts through the web API while Priya asks for updates or listens with the real Pusher client.
 * Where a test must show that nothing arrives, it waits for a later event on the same connection
 * instead of for a span of time.
 */
import Pusher from 'pusher-js';
import {WebSocket} from 'ws';
import {CONFIG} from '@/CONFIG';
import type {ApiResponse} from '@/types';
import {getUserChannelName} from './channel/names';
import {FESTIVAL_ID} from './demo/festival';
import {createID} from './records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from './testing';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';

/**
 * The numbers that go with a pushed event. A receiver whose own last number differs from
 * previousUpdateID has missed something in between.
 */
type Message = {lastUpdateID: number; previousUpdateID: number; updates: {eventType: string; data: {key: string; value: unknown; shouldNotify?: boolean}[]}[]};

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;
/**
 * Set once in beforeAll and read inside `comment` at each call, so `comment` must not be called
 * while the tests are still being declared.
 */
let reportID: string;

/** The chat of Maya and Priya, which has several pages. */
function findSharedChat(answer: ApiResponse): string {
    // Records without participants count as having none and drop out. Keys that are whole numbers
    // come in ascending order in JavaScript, so the joined text is "101,103" in whatever order the
    // server wrote them. A chatType marks another kind of chat, even one with the same two people.
    // If nothing fits, the result is an empty string.
    const reports = Object.values(findValue(answer, 'report_')) as {reportID: string; type?: string; chatType?: string; participants?: object}[];
    const chat = reports.find(({participants = {}, chatType, type}) => type === 'chat' && !chatType && Object.keys(participants).join() === '101,103');
    return chat?.reportID ?? '';
}

beforeAll(async () => {
    // The control orders that tests send to this server, such as the skipped number below, go over
    // /dev/control, which isDev opens.
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
    priya = new TestClient(server.url);
    await maya.signIn(MAYA);
    await priya.signIn(PRIYA);
    // The chat is looked up in Maya's own answer, so both must be signed in and the demo data in
    // place before a test runs.
    reportID = findSharedChat(await maya.send('OpenApp'));
});
afterAll(() => server.close());
afterEach(() => control(server.url, {do: 'clear'}));

/**
 * Every call makes a new message ID, so two calls are two messages. To repeat a request, a test
 * has to send the same object again.
 */
const comment = (text: string) => ({reportID, reportActionID: createID(), reportComment: text});

describe('numbering', () => {
    test('every change has the number after the one before', async () => {
        const {lastUpdateID: start = 0} = await maya.send('OpenApp');
        const first = await maya.send('AddComment', comment('One'));
        const second = await maya.send('AddComment', comment('Two'));
        // With a start of 40, the first comment answers with 40 as previous and 41 as last, the
        // second with 41 and 42. The end of one answer is the beginning of the next, which is how
        // a client sees that nothing lies between them.
        expect(first).toMatchObject({previousUpdateID: start, lastUpdateID: Number(start) + 1});
        expect(second).toMatchObject({previousUpdateID: Number(start) + 1, lastUpdateID: Number(start) + 2});
    });

    test('what was missed can be asked for, whole or in part', async () => {
        const start = Number((await priya.send('OpenApp')).lastUpdateID);
        await maya.send('AddComment', comment('Missed one'));
        await maya.send('AddComment', comment('Missed two'));
        // The lower bound is what the client already has and is left out, the upper one is
        // included. From 40 to 42 brings updates 41 and 42, while from 40 to 41 below brings the
        // first alone.
        const all = await priya.send('GetMissingKorundMessages', {updateIDFrom: start, updateIDTo: start + 2});
        expect(all.lastUpdateID).toBe(start + 2);
        expect(JSON.stringify(all.korundData)).toMatch(/Missed one.*Missed two/s);
        const part = await priya.send('GetMissingKorundMessages', {updateIDFrom: start, updateIDTo: start + 1});
        expect(JSON.stringify(part.korundData)).not.toContain('Missed two');
        // The lookahead is tied to the start of the text, so it rules out the first message
        // anywhere in the answer, while the rest demands the second.
        expect(JSON.stringify((await priya.send('ReconnectApp', {updateIDFrom: start + 1})).korundData)).toMatch(/^(?!.*Missed one).*Missed two/s);
    });

    test('what somebody was told as an admin cannot be asked for once they are none', async () => {
        // This number stays the same through the whole test. Each later question covers the same
        // stretch of updates, so a different answer can come only from what she may see at that
        // moment.
        const updateIDFrom = Number((await priya.send('OpenApp')).lastUpdateID);
        // The pattern wants an object under the account's number. An entry that says the account
        // is gone has null there and does not match.
        const hears = async () => JSON.stringify(await priya.send('GetMissingKorundMessages', {updateIDFrom})).includes('"74821":{');
        const makeHer = (role: string) => maya.send('UpdateWorkspaceMembersRole', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: PRIYA, role}])});
        await makeHer('admin');
        await maya.send('ShareBankAccount', {bankAccountID: 74_821, emailList: PRIYA});
        expect(await hears()).toBe(true);
        const {reportID: groupID = ''} = server.services.store.listReportsFor(priya.accountID).find(({reportName}) => reportName === 'Studio lunch') ?? {};
        // Done while she is an admin, and so within the stretch that she asks for at the end.
        // Person 102 was in the group when that stretch began.
        await priya.send('RemoveFromGroupChat', {reportID: groupID, accountIDList: '102'});
        await makeHer('user');
        expect(await hears()).toBe(false);
        await priya.send('InviteToGroupChat', {reportID: groupID, inviteeEmails: 'leo@example.com'});
        // Person 104 comes and goes within the stretch, so a device that was off all the time has
        // never heard of them.
        await priya.send('RemoveFromGroupChat', {reportID: groupID, accountIDList: '104'});
        // Another device of hers gets everything anew, which says nothing of what it has and the server no longer.
        const {korundData} = await priya.send('ReconnectApp', {updateIDFrom});
        // Null in a merge takes an entry away. Both people are named, although this device can
        // have only one of them: taking away an entry that is not there does no harm, while
        // leaving one out would keep somebody who has gone.
        expect(korundData).toContainEqual({korundMethod: 'merge', key: `report_${groupID}`, value: {participants: {102: null, 104: null}}});
    });

    test('whoever comes back after a very long time hears what has gone meanwhile', async () => {
        const updateIDFrom = Number((await priya.send('OpenApp')).lastUpdateID);
        await maya.send('DeleteWorkspaceCategories', {policyID: FESTIVAL_ID, categories: JSON.stringify(['Production'])});
        // Puts 2000 empty updates between the deletion and the newest number. The outer
        // transaction makes them one commit, since a transaction inside another just runs its
        // work.
        server.services.database.transaction(() => {
            for (let count = 0; count < 2000; count++) {
                server.services.updateLog.add(priya.accountID, []);
            }
        });
        const {korundData} = await priya.send('ReconnectApp', {updateIDFrom});
        // The category has to be named with null. A full set of the present records would not
        // mention it, and merging that into what the device holds would leave it there.
        expect(korundData).toContainEqual({korundMethod: 'merge', key: `policyCategories_${FESTIVAL_ID}`, value: {Production: null}});
    });

    test('a skipped number leaves a gap before the next change', async () => {
        const start = Number((await maya.send('OpenApp')).lastUpdateID);
        await control(server.url, {do: 'skipUpdateNumber', login: MAYA});
        // With a start of 10, number 11 is used up without a change, so the comment names 11 as
        // the one before it. A client that is still at 10 can tell from this that it lacks
        // something.
        expect((await maya.send('AddComment', comment('After the gap'))).previousUpdateID).toBe(start + 1);
    });
});

// Each case makes two requests from one set of parameters. The first has no write ID, so the
// message ID alone shows the repeat. The second adds a write ID that both requests share.
test.each([
    ['the same message ID', (parameters: ReturnType<typeof comment>) => [parameters, parameters]],
    [
        'the same write ID',
        (parameters: ReturnType<typeof comment>) => [
            {...parameters, writeID: '77'},
            {...parameters, writeID: '77'},
        ],
    ],
] as const)('a request that comes again with %s counts once and gets the same answer', async (_name, repeat) => {
    const [once, again] = repeat(comment('Only once'));
    const first = await maya.send('AddComment', once);
    // The whole answer is compared, update numbers included, so a repeat that took a new number
    // would fail here.
    expect(await maya.send('AddComment', again)).toEqual(first);
    const opened = await priya.send('OpenReport', {reportID});
    // Splitting at the ID gives one piece more than there are occurrences, so more than one piece
    // means that Priya has the message.
    expect(JSON.stringify(findValue(opened, `reportActions_${reportID}`)).split(String(once?.reportActionID)).length).toBeGreaterThan(1);
    // The same message ID from another person is no repeat but a conflict, and she must not be
    // given Maya's answer. The write ID is taken out so that the message ID decides.
    expect((await priya.send('AddComment', {...once, writeID: undefined})).jsonCode).toBe(409);
});

test('pages of a chat join at the cursor and end at its start', async () => {
    // Newest first, so the last of a page is its oldest message and serves as the cursor for the
    // next page.
    const ids = (answer: ApiResponse) =>
        (Object.values(findValue(answer, `reportActions_${reportID}`)) as {reportActionID: string; created: string}[])
            .toSorted((one, other) => (one.created < other.created ? 1 : -1))
            .map((action) => action.reportActionID);
    let page = await maya.send('OpenReport', {reportID});
    const seen = new Set(ids(page));
    let pages = 1;
    while (page.hasOlderActions) {
        const cursor = ids(page).at(-1);
        page = await maya.send('GetOlderActions', {reportID, reportActionID: cursor});
        // An older page begins with the cursor itself. This overlap of one message shows that the
        // pages join without a gap, and the set keeps it from being counted twice.
        expect(ids(page)).toContain(cursor);
        for (const id of ids(page)) {
            seen.add(id);
        }
        pages += 1;
    }
    // Makes sure that the loop has really gone from one cursor to another, which a short chat
    // would not show.
    expect(pages).toBeGreaterThan(2);
    // Counted in the table itself, past the paging. The number includes what earlier tests have
    // written to this chat, so it can't be a fixed one.
    const total = server.services.database.get<{count: number}>('SELECT count(*) AS count FROM actions WHERE reportID = ?', reportID)?.count;
    expect(seen.size).toBe(total);

    // A set keeps the order in which things were added, here from the newest back, so index 80 is
    // the 81st newest message. It has to lie far enough from both ends for the page around it to
    // have more on either side.
    const linked = [...seen][80];
    const around = await maya.send('OpenReport', {reportID, reportActionID: linked});
    expect(ids(around)).toContain(linked);
    expect(around).toMatchObject({hasOlderActions: true, hasNewerActions: true});
});

describe('real-time channel', () => {
    // Each test puts its connection here, and afterEach closes it. A second connection in the same
    // test must be closed by the test itself.
    let pusher: Pusher;

    /** The client library of the app, with the server's own signature. */
    const connect = (client: TestClient) =>
        new Pusher(CONFIG.PUSHER.APP_KEY, {
            cluster: CONFIG.PUSHER.CLUSTER,
            wsHost: 'localhost',
            wsPort: Number(new URL(server.url).port),
            forceTLS: false,
            enabledTransports: ['ws'],
            disableStats: true,
            channelAuthorization: {
                transport: 'ajax',
                endpoint: '',
                // The signature is asked for with the session of the given client, so what a
                // connection may hear depends on who that client is signed in as. A refusal or a
                // failed request goes back as an error, which the library reports on the channel
                // as pusher:subscription_error.
                customHandler: ({socketId, channelName}, callback) => {
                    client.send('AuthenticatePusher', {socket_id: socketId, channel_name: channelName}).then(
                        (answer) => (answer.jsonCode === 200 ? callback(null, {auth: String(answer.auth)}) : callback(new Error(answer.message), null)),
                        (error) => callback(error, null),
                    );
                },
            },
        });

    // Waits until the server has confirmed, since whatever is sent before that would not reach the
    // channel. Binding after the call to subscribe is early enough, because the answer can't come
    // before this code has returned. A refusal rejects the promise.
    const subscribe = (client: Pusher, name: string) => {
        const channel = client.subscribe(name);
        return new Promise<typeof channel>((resolve, reject) => {
            channel.bind('pusher:subscription_succeeded', () => resolve(channel));
            channel.bind('pusher:subscription_error', reject);
        });
    };

    afterEach(() => pusher.disconnect());

    test('a person hears of what others do, and not of what their own device did', async () => {
        pusher = connect(priya);
        const channel = await subscribe(pusher, getUserChannelName(priya.accountID));
        const heard: Message[] = [];
        const next = () => new Promise<Message>((resolve) => channel.bind('multipleEvents', resolve));
        channel.bind('multipleEvents', (message: Message) => heard.push(message));

        // Must begin to listen before the comment is sent, or the event could arrive while the
        // answer to the request is still awaited.
        const message = next();
        await maya.send('AddComment', comment('Can you hear me?'));
        const {lastUpdateID, previousUpdateID, updates} = await message;
        expect(lastUpdateID).toBe(previousUpdateID + 1);
        expect(updates[0]?.eventType).toBe('korundApiUpdate');
        expect(updates[0]?.data).toContainEqual(expect.objectContaining({key: `reportActions_${reportID}`, shouldNotify: true}));

        const after = heard.length;
        // The socket ID tells the server which connection the change came from, so that this one
        // is left out.
        await priya.send('AddComment', {...comment('Yes'), pusherSocketID: pusher.connection.socket_id});
        // The pong comes over the same connection, after anything that her own comment might have
        // caused. Once it is here, an unchanged count means that there was no such event, and not
        // that it is late.
        const pong = new Promise((resolve) => channel.bind('pong', resolve));
        await priya.send('PusherPing', {pingID: '5', pingTimestamp: 1234});
        await expect(pong).resolves.toMatchObject({pingTimestamp: 1234});
        expect(heard).toHaveLength(after);
    });

    test('large events come in pieces', async () => {
        pusher = connect(priya);
        const channel = await subscribe(pusher, getUserChannelName(priya.accountID));
        type Piece = {id: string; index: number; chunk: string; final: boolean};
        const pieces: Piece[] = [];
        const done = new Promise<void>((resolve) => {
            channel.bind('multipleEvents', (piece: Piece) => {
                pieces.push(piece);
                if (piece.final) {
                    resolve();
                }
            });
        });
        // 13 characters taken 2000 times make 26,000. The quotation marks are escaped in JSON, so
        // the pieces must also fit together again where a cut falls near an escape.
        const text = 'long "story" '.repeat(2000);
        await maya.send('AddComment', comment(text));
        await done;
        // A single chunk is only a part of the JSON text. They are joined in the order of arrival
        // and parsed once the final one is in.
        const whole = JSON.parse(pieces.map(({chunk}) => chunk).join('')) as Message;
        expect(pieces.length).toBeGreaterThan(1);
        // Compares the first 99 characters of the escaped text, without the quotation mark that
        // JSON puts in front.
        expect(JSON.stringify(whole.updates)).toContain(JSON.stringify(text).slice(1, 100));
    });

    test('a connection that was taken off a channel cannot come back with its old signature', async () => {
        pusher = connect(priya);
        const name = getUserChannelName(priya.accountID);
        const channel = await subscribe(pusher, name);
        // Fetched while she may still listen, for this very socket and channel. It is therefore a
        // valid signature at the time when it is given out.
        const {auth} = await priya.send('AuthenticatePusher', {socket_id: pusher.connection.socket_id, channel_name: name});
        server.services.channel.stopListening(name, priya.accountID);
        const answer = new Promise((resolve) => channel.bind_global(resolve));
        // Sent as a bare event, because subscribing through the library would fetch a new
        // signature and leave the old one untested.
        pusher.send_event('pusher:subscribe', {channel: name, auth});
        await expect(answer).resolves.toBe('pusher:subscription_error');
    });

    test('a device that has signed out hears nothing more', async () => {
        // A device of its own, since signing out the shared client would leave the later tests
        // without a session for Priya.
        const device = new TestClient(server.url);
        await device.signIn('priya@example.com');
        pusher = connect(device);
        const name = getUserChannelName(priya.accountID);
        const heard: string[] = [];
        // Gathers the names of all events on the channel. Others may still come when the device is
        // taken off, so the test looks only for those that carry updates.
        (await subscribe(pusher, name)).bind_global((event: string) => heard.push(event));
        await device.send('LogOut', {partnerUserID: device.credentials?.autoGeneratedLogin});
        await maya.send('AddComment', comment('Are you there?'));
        // Events come in order: after the answer to this, all earlier ones are in.
        const pong = new Promise((resolve) => pusher.connection.bind('message', resolve));
        pusher.send_event('pusher:ping', {});
        await pong;
        expect(heard).not.toContain('multipleEvents');
    });

    test('a window that shows the account of somebody else learns at once that it may not any more', async () => {
        // Has a code mailed to Maya, which is read from her mailbox in the next step. Adding a
        // delegate needs it.
        await maya.send('ResendValidateCode');
        await maya.send('AddDelegate', {delegateEmail: 'priya@example.com', role: 'all', validateCode: await maya.readCode('maya@example.com')});
        const copilot = new TestClient(server.url);
        // With this token the client acts in Maya's account on Priya's behalf, which is why it may
        // subscribe to Maya's channel below.
        copilot.authToken = String((await priya.send('ConnectAsDelegate', {to: 'maya@example.com'})).restrictedToken);
        pusher = connect(copilot);
        const channel = await subscribe(pusher, getUserChannelName(maya.accountID));
        // The subscription has already succeeded, so an error from here on means that it was
        // withdrawn. It must be bound before the delegate is removed, or the event could be
        // missed.
        const refusal = new Promise((resolve) => channel.bind('pusher:subscription_error', resolve));
        await maya.send('RemoveDelegate', {delegateEmail: 'priya@example.com'});
        await expect(refusal).resolves.toBeDefined();
    });

    test('so does one whose owner had only signed up, and now signs in elsewhere with a code', async () => {
        const login = 'noor@example.com';
        const laptop = new TestClient(server.url);
        // Signing up gives a session at once, before anybody has shown that the address is theirs.
        laptop.remember(await laptop.send('SignUpUser', {email: login}));
        pusher = connect(laptop);
        const channel = await subscribe(pusher, getUserChannelName(laptop.accountID));
        const refusal = new Promise((resolve) => channel.bind('pusher:subscription_error', resolve));
        // The client itself is not needed afterwards. What counts is that this sign-in ends the
        // right of the earlier session to listen.
        await new TestClient(server.url).signIn(login);
        await expect(refusal).resolves.toBeDefined();
    });

    test('an event of endless nested lists is dropped', async () => {
        pusher = connect(priya);
        const name = `private-report-reportID-${reportID}`;
        const channel = await subscribe(pusher, name);
        const socket = new WebSocket(`${server.url.replace('http', 'ws')}app/${CONFIG.PUSHER.APP_KEY}`);
        // The greeting holds the socket ID that the signature is made for. Its data are JSON text
        // inside JSON, hence the two calls of parse in the next step.
        const greeting = await new Promise<string>((resolve) => socket.once('message', (data) => resolve(String(data))));
        const {auth} = await maya.send('AuthenticatePusher', {socket_id: JSON.parse(JSON.parse(greeting).data).socket_id, channel_name: name});
        const typing = new Promise((resolve) => channel.bind('client-userIsTyping', resolve));
        // No answer is awaited, because frames on one socket arrive in order and the server has
        // this one before the events that follow.
        socket.send(JSON.stringify({event: 'pusher:subscribe', data: {channel: name, auth}}));
        // First 20,000 lists inside each other, then an ordinary event. The promise keeps the
        // first event that arrives, so getting the ordinary one shows that the nested one was not
        // passed on and that the server still works after it.
        for (const data of [`${'['.repeat(20_000)}${']'.repeat(20_000)}`, '{"101":true}']) {
            socket.send(`{"event":"client-userIsTyping","channel":"${name}","data":${data}}`);
        }
        await expect(typing).resolves.toEqual({101: true});
        socket.close();
    });

    test('typing reaches the others in the chat; strangers may not listen', async () => {
        pusher = connect(priya);
        const other = connect(maya);
        const name = `private-report-reportID-${reportID}`;
        // Both must be on the channel first: the typist to be allowed to send a client event, and
        // Priya to receive it.
        const [channel, typist] = await Promise.all([subscribe(pusher, name), subscribe(other, name)]);
        const typing = new Promise((resolve) => channel.bind('client-userIsTyping', resolve));
        typist.trigger('client-userIsTyping', {[maya.accountID]: true});
        await expect(typing).resolves.toEqual({[maya.accountID]: true});
        // afterEach closes only the connection in `pusher`.
        other.disconnect();

        // Priya is refused here because the earlier test took her off again as Maya's delegate. As
        // a delegate she could listen to this channel.
        await expect(subscribe(pusher, getUserChannelName(maya.accountID))).rejects.toBeDefined();
        const leo = new TestClient(server.url);
        await leo.signIn('leo@example.com');
        // Leo is signed in but does not belong to this chat of two. The socket ID is made up,
        // which is enough here, as he gets no signature.
        expect((await leo.send('AuthenticatePusher', {socket_id: '1.1', channel_name: name})).jsonCode).toBe(403);
    });
});
