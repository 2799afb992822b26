/*
 * Starts one server with demo data and checks over its API who may see, write, change or fetch
 * what. The people and the server are shared, so what a test leaves behind is there for the next
 * ones, and some of them build on it. Rights show in the jsonCode: 404 where the caller mustn't
 * learn that something exists, 403 where they see it but may not do this, 407 without a session,
 * 400 for a request that doesn't fit. Many tests pair a refusal with a success, which shows that
 * the refusal comes from the rights.
 */
import type {ApiResponse} from '@/types';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {findValue, type RunningServer, signInPeople, startServer, TestClient} from '../../testing';
import {CommandRunner} from '../CommandRunner';

let server: RunningServer;
let people: Record<'maya' | 'priya' | 'leo' | 'stranger', TestClient>;

beforeAll(async () => {
    server = await startServer({isDev: true});
    // The first three belong to the demo data and are signed in, while the stranger comes with a
    // client that knows nobody yet.
    people = {...(await signInPeople(server, ['maya', 'priya', 'leo'])), stranger: new TestClient(server.url)};
    // The answer to signing up is remembered, as later requests go out in the stranger's name and
    // tests read their accountID.
    people.stranger.remember(await people.stranger.send('SignUpUser', {email: 'stranger@example.com'}));
});
afterAll(() => server.close());

/**
 * Just the fields by which tests pick a report. All but the ID are optional, because not every
 * kind of chat has them.
 */
type AnyReport = {ownerAccountID?: number; reportID: string; type?: string; chatType?: string; policyID?: string; reportName?: string; participants?: object};

/**
 * Goes through OpenApp, so it lists what the server tells this client, not what the store holds.
 */
async function listReports(client: TestClient): Promise<AnyReport[]> {
    return Object.values(findValue(await client.send('OpenApp'), 'report_')) as AnyReport[];
}

/**
 * Gives 'none' instead of undefined, so the result can go straight into a request as an ID, and a
 * test can check that something was found.
 */
async function findReport(client: TestClient, isWanted: (report: AnyReport) => boolean): Promise<string> {
    return (await listReports(client)).find(isWanted)?.reportID ?? 'none';
}

test('a stranger gets nothing: no chat, no expense, no workspace, no people', async () => {
    const {maya, stranger} = people;
    const opened = await stranger.send('OpenApp');
    // Chats without a type are called 'chat' here. A new account has one such chat and the one
    // with itself.
    expect((await listReports(stranger)).map(({chatType}) => chatType ?? 'chat').sort()).toEqual(['chat', 'selfDM']);
    // Whole-number keys come out in ascending order, so the comparison doesn't depend on the order
    // in the answer.
    expect(Object.keys(findValue(opened, 'personalDetailsList')).map(Number)).toEqual([1, stranger.accountID]);
    // Searches the whole answer as text, so an expense would be noticed wherever it is nested.
    expect(JSON.stringify(opened.korundData)).not.toContain('transactions_');
    // One's own, which says in which currency one spends.
    expect(opened.korundData?.filter(({key}) => key.startsWith('policy_'))).toMatchObject([{value: {type: 'personal', ownerAccountID: stranger.accountID}}]);

    // #open-studio is left out because it is the public room, which outsiders may read. All other
    // chats of Maya's are tried, one by one.
    for (const {reportID} of (await listReports(maya)).filter(({reportName}) => reportName !== '#open-studio')) {
        // 404 instead of 403, so the answer doesn't tell the stranger that there is such a chat.
        expect((await stranger.send('OpenReport', {reportID})).jsonCode).toBe(404);
        expect((await stranger.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Hi'})).jsonCode).toBe(404);
    }
    expect((await stranger.send('OpenWorkspace', {policyID: 'A1B2C3D4E5F60718'})).jsonCode).toBe(404);
    expect((await stranger.send('GenerateSpotnanaToken', {policyID: 'A1B2C3D4E5F60718'})).jsonCode).toBe(404);
    // The same request works for Maya, which shows that the refusal above is due to the person and
    // not to the command.
    expect(await maya.send('GenerateSpotnanaToken', {policyID: 'A1B2C3D4E5F60718'})).toMatchObject({spotnanaToken: expect.any(String), isTestAccount: true});
});

test('each part of the company sees what concerns it', async () => {
    const {maya, priya} = people;
    const expenseReport = await findReport(priya, ({type}) => type === 'expense');
    // Maya opens a report that was found in Priya's list, as an admin of the workspace they share.
    expect((await maya.send('OpenReport', {reportID: expenseReport})).jsonCode).toBe(200);
    // Nobody lets others in there, not even its owner.
    expect((await priya.send('InviteToRoom', {reportID: expenseReport, inviteeEmails: 'leo@example.com'})).jsonCode).toBe(403);
    const adminsRoom = await findReport(maya, ({chatType, policyID: id}) => id === WORKSPACE_ID && chatType === 'policyAdmins');
    expect((await priya.send('OpenReport', {reportID: adminsRoom})).jsonCode).toBe(404);
    // Promise.all keeps the order of its input, so the first role is Maya's and the second
    // Priya's.
    const roles = await Promise.all(
        [maya, priya].map(async (client) => findValue(await client.send('OpenWorkspace', {policyID: 'A1B2C3D4E5F60718'}), 'policy_A1B2C3D4E5F60718').role),
    );
    expect(roles).toEqual(['admin', 'user']);
});

test('who is removed from a room is out of its threads, and hears nothing more', async () => {
    const {leo, maya} = people;
    const reportID = await findReport(maya, ({reportName}) => reportName === '#design');
    // The client chooses the IDs, so the thread can be named in later requests without reading it
    // from an answer.
    const [parentReportActionID, threadID] = [createID(), createID()];
    await maya.send('InviteToRoom', {reportID, inviteeEmails: 'leo@example.com'});
    await maya.send('AddComment', {reportID, reportActionID: parentReportActionID, reportComment: 'Let us talk'});
    // The parent action together with a new report ID makes this a thread, in which Leo takes part
    // from the start.
    await leo.send('OpenReport', {reportID: threadID, createdReportActionID: createID(), parentReportActionID});
    expect((await leo.send('AddComment', {reportID: threadID, reportActionID: createID(), reportComment: 'Gladly'})).jsonCode).toBe(200);
    const [innerParentID, innerThreadID] = [createID(), createID()];
    await maya.send('AddComment', {reportID: threadID, reportActionID: innerParentID, reportComment: 'On another matter'});
    // A thread within the thread, two levels below the room, so that removal has to reach further
    // than the direct children.
    await leo.send('OpenReport', {reportID: innerThreadID, createdReportActionID: createID(), parentReportActionID: innerParentID});

    await maya.send('RemoveFromRoom', {reportID, targetAccountIDs: leo.accountID});
    // Taken after the removal, so that the update about the removal itself is already counted.
    const before = (await leo.send('OpenApp')).lastUpdateID;
    await maya.send('AddComment', {reportID: threadID, reportActionID: createID(), reportComment: 'Now he is gone'});
    expect(await leo.send('OpenReport', {reportID: threadID})).toMatchObject({jsonCode: 404});
    expect(await leo.send('OpenReport', {reportID: innerThreadID})).toMatchObject({jsonCode: 404});
    // toEqual allows no further fields: the answer holds the mark for a missing chat and neither
    // its name nor its people.
    expect(findValue(await leo.send('OpenReport', {reportID}), `report_${reportID}`)).toEqual({errorFields: {notFound: expect.any(Object)}});
    // The same number as before means that Maya's message in the thread has brought Leo no update.
    expect((await leo.send('OpenApp')).lastUpdateID).toBe(before);
});

test('messages are changed by their authors only', async () => {
    const {maya, priya} = people;
    const reportID = await findReport(maya, ({reportName}) => reportName === 'Studio lunch');
    const reportActionID = createID();
    await maya.send('AddComment', {reportID, reportActionID, reportComment: 'Mine'});
    // Priya is in this chat and sees the message, hence 403 rather than 404.
    expect((await priya.send('UpdateComment', {reportID, reportActionID, reportComment: 'Not mine'})).jsonCode).toBe(403);
    expect((await priya.send('DeleteComment', {reportID, reportActionID})).jsonCode).toBe(403);

    const edited = await maya.send('UpdateComment', {reportID, reportActionID, reportComment: '<strong>Edited</strong> &amp; better'});
    // The row of the chat shows plain text: the tags are gone and &amp; has become &.
    expect(findValue(edited, `report_${reportID}`).lastMessageText).toBe('Edited & better');
    const deleted = await maya.send('DeleteComment', {reportID, reportActionID});
    // With the newest message deleted, the row falls back to the one before. That text comes from
    // the demo data, so a test that leaves a message in this chat earlier on would break this.
    expect(findValue(deleted, `report_${reportID}`).lastMessageText).toBe('Noodles! I have a call until 12:20.');
    // Once deleted, a message is gone for its author as well.
    expect((await maya.send('UpdateComment', {reportID, reportActionID, reportComment: 'Back again'})).jsonCode).toBe(404);
});

test('a message stays its author’s where only admins post by now, and nobody else hides one', async () => {
    const {maya, priya} = people;
    const reportID = await findReport(maya, ({reportName}) => reportName === '#design');
    const reportActionID = createID();
    // Has to be sent before the room is restricted, since Priya couldn't write it afterwards.
    await priya.send('AddComment', {reportID, reportActionID, reportComment: 'Four sizes'});
    await maya.send('UpdateReportWriteCapability', {reportID, writeCapability: 'admins'});
    const announcement = createID();
    await maya.send('AddComment', {reportID, reportActionID: announcement, reportComment: 'We move on Friday'});
    // Priya can read the announcement but not have it hidden by flagging it.
    expect((await priya.send('FlagComment', {reportActionID: announcement, severity: 'assault'})).jsonCode).toBe(403);
    // New messages are refused, while the next two lines change and delete the old one: the
    // restriction is on posting, not on what one has written.
    expect((await priya.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Or five'})).jsonCode).toBe(403);
    expect((await priya.send('UpdateComment', {reportID, reportActionID, reportComment: 'Three sizes'})).jsonCode).toBe(200);
    expect((await priya.send('DeleteComment', {reportID, reportActionID})).jsonCode).toBe(200);
    // Gives the room back to everybody. Later tests have Priya post in #design and would fail
    // otherwise.
    await maya.send('UpdateReportWriteCapability', {reportID, writeCapability: 'all'});
});

test("an admin deletes a message in the workspace's rooms, and changes none", async () => {
    const {maya, priya} = people;
    const reportID = await findReport(maya, ({reportName}) => reportName === '#design');
    const reportActionID = createID();
    await priya.send('AddComment', {reportID, reportActionID, reportComment: 'Oh no'});
    // Being an admin allows removing somebody's words, not putting others in their mouth.
    expect((await maya.send('UpdateComment', {reportID, reportActionID, reportComment: 'Oh yes'})).jsonCode).toBe(403);
    expect((await maya.send('DeleteComment', {reportID, reportActionID})).jsonCode).toBe(200);
    // The author gets 404 because the admin's deletion has already taken the message away.
    expect((await priya.send('DeleteComment', {reportID, reportActionID})).jsonCode).toBe(404);
});

test('files reach the members of their chat only', async () => {
    const {leo, maya, stranger} = people;
    // Finds the chat that has just Maya (101) and Leo (104) in it. The keys are whole numbers and
    // thus sorted, so the joined text is predictable.
    const reportID = await findReport(leo, ({participants = {}}) => Object.keys(participants).join() === '101,104');
    // The name has a step up the path, a quote and angle brackets, which would break a path or an
    // attribute if taken over unchanged. The content is a script, which matters for how the file
    // is served.
    const file = new File(['<script>alert(1)</script>'], '../we"ird <name>.html', {type: 'text/html'});
    const sent = await leo.send('AddComment', {reportID, reportActionID: createID(), file});
    // The message's HTML sits inside JSON, where its quotes are written as \". The pattern
    // therefore looks for a backslash before each quote and takes what lies between.
    const source = /data-ledgerra-source=\\"([^"\\]+)/.exec(JSON.stringify(sent.korundData))?.[1] ?? '';
    // The last part admits only word characters, percent signs, dots and hyphens, so slashes,
    // quotes and brackets of the original name can't be in it.
    expect(source).toMatch(/^\/files\/[\w-]+\/chat-attachments\/\d+\/[\w%.-]+\.html$/);

    // The server's URL ends in a slash and the source begins with one, so one of them is cut off.
    // Without a client the token stays empty.
    const download = (client?: TestClient) => fetch(`${server.url.slice(0, -1)}${source}?encryptedAuthToken=${client?.authToken ?? ''}`);
    const received = await download(maya);
    expect(received.status).toBe(200);
    // As an attachment the file is saved by a browser and not shown as a page, so its script
    // doesn't run on the server's origin.
    expect(received.headers.get('content-disposition')).toMatch(/^attachment/);
    expect((await download(stranger)).status).toBe(404);
    // Knowing the address is not enough: without a token the file is as absent as it is for a
    // stranger.
    expect((await download()).status).toBe(404);
});

test('opening a chat between the same people leads to the one they have', async () => {
    const {leo, maya} = people;
    const existing = await findReport(leo, ({participants = {}}) => Object.keys(participants).join() === '101,104');
    const reportID = createID();
    // Leo names only Maya. The server adds him as the caller, and the two together match the
    // members of the existing chat.
    const opened = await leo.send('OpenReport', {reportID, createdReportActionID: createID(), emailList: 'maya@example.com'});
    // The new ID holds nothing but the pointer, so no second chat has come to be under it.
    expect(findValue(opened, `report_${reportID}`)).toEqual({preexistingReportID: existing});

    const fresh = createID();
    const parameters = {reportID: fresh, createdReportActionID: createID(), emailList: 'priya@example.com,tomas@example.com'};
    const created: ApiResponse = await leo.send('OpenReport', parameters);
    // Leo (104) is among the participants without having been named, and the two invited are 102
    // and 103.
    expect(Object.keys(findValue(created, `report_${fresh}`).participants ?? {})).toEqual(['102', '103', '104']);
    // An app may repeat a request whose answer got lost. The same createdReportActionID then has
    // to lead to an equal answer, not to another chat.
    expect(await leo.send('OpenReport', parameters)).toEqual(created);
    expect((await maya.send('OpenReport', {reportID: fresh})).jsonCode).toBe(404);
});

describe('questions with buttons', () => {
    type Question = {reportActionID: string; actionName: string; originalMessage: {resolution?: string; choice?: string; reportNames?: string[]}};
    // Opens the chat as the given client, so undefined means that this person isn't shown such a
    // question. Where several are listed, the last one counts.
    const findQuestion = async (client: TestClient, reportID: string, name: string) =>
        (Object.values(findValue(await client.send('OpenReport', {reportID}), `reportActions_${reportID}`)) as Question[]).findLast(
            ({actionName}) => actionName === name,
        );

    test('who mentions somebody from outside a room is asked, alone, and can invite them', async () => {
        const {leo, maya, priya} = people;
        // Leo was removed from #design by an earlier test, which makes him the outsider that this
        // one needs.
        const reportID = await findReport(maya, ({reportName}) => reportName === '#design');
        // One message with two mentions, of a person and of a room, since each of them raises its
        // own kind of question.
        const reportComment = 'Ask <mention-user>@leo@example.com</mention-user>, or <mention-report>#printing</mention-report>';
        await maya.send('AddComment', {reportID, reportActionID: createID(), reportComment});
        expect(await findQuestion(priya, reportID, 'ACTIONABLE_MENTION_WHISPER')).toBeUndefined();
        const question = await findQuestion(maya, reportID, 'ACTIONABLE_MENTION_WHISPER');
        const answer = {reportActionID: question?.reportActionID, resolution: 'invited'};
        // Priya gets 404, as for her the question doesn't exist, even when she knows its ID.
        expect((await priya.send('ResolveActionableMentionWhisper', answer)).jsonCode).toBe(404);
        // Asking the question alone lets nobody in; Leo can open the room only after the answer
        // below.
        expect((await leo.send('OpenReport', {reportID})).jsonCode).toBe(404);
        expect((await maya.send('ResolveActionableMentionWhisper', answer)).jsonCode).toBe(200);
        expect((await leo.send('OpenReport', {reportID})).jsonCode).toBe(200);
        // A question can be answered once. The second attempt is refused as a bad request, not for
        // lack of rights.
        expect((await maya.send('ResolveActionableMentionWhisper', answer)).jsonCode).toBe(400);

        // Both mention a room that isn't there, and both want it made.
        await priya.send('AddComment', {reportID, reportActionID: createID(), reportComment: '<mention-report>#printing</mention-report>'});
        const answers = [];
        // One after the other on purpose: Maya's answer makes the room, so Priya's must find the
        // name taken. Sent together, either could be first.
        for (const client of [maya, priya]) {
            const {reportActionID} = (await findQuestion(client, reportID, 'ACTIONABLE_REPORT_MENTION_WHISPER')) ?? {};
            answers.push(await client.send('ResolveActionableReportMentionWhisper', {reportActionID, resolution: 'created'}));
        }
        expect(answers).toMatchObject([{jsonCode: 200}, {jsonCode: 400, reason: 'roomNameTaken'}]);
        expect(await findReport(maya, ({reportName}) => reportName === '#printing')).not.toBe('none');
    });

    test('a question for one person shows to no other, on no page of the chat and not in its row', async () => {
        const {maya, priya} = people;
        const reportID = await findReport(maya, ({reportName}) => reportName === '#design');
        const [firstID, lastID] = [createID(), createID()];
        await maya.send('AddComment', {reportID, reportActionID: firstID, reportComment: 'Hello'});
        // The question lies between two ordinary messages, so paging forward from the first and
        // back from the last both pass over it.
        await maya.send('AddComment', {reportID, reportActionID: createID(), reportComment: '<mention-report>#nowhere</mention-report>'});
        await maya.send('AddComment', {reportID, reportActionID: lastID, reportComment: 'Never mind'});
        // Leaves the question as the newest entry. The chat's row must then not take its text for
        // those who aren't asked. The deleted message still serves as a cursor below.
        await maya.send('DeleteComment', {reportID, reportActionID: lastID});
        const readAll = async (client: TestClient) => [
            await client.send('GetNewerActions', {reportID, reportActionID: firstID}),
            await client.send('GetOlderActions', {reportID, reportActionID: lastID}),
            await client.send('OpenReport', {reportID}),
        ];
        // Looks through the whole answer, so the text would be found in a message as well as in
        // the row of the chat.
        const holdsQuestion = (answer: ApiResponse) => JSON.stringify(answer).includes('There is no room #nowhere');
        // Maya's three hits prove that the search text is right; without them, Priya's misses
        // would prove nothing.
        expect((await readAll(maya)).map(holdsQuestion)).toEqual([true, true, true]);
        expect((await readAll(priya)).map(holdsQuestion)).toEqual([false, false, false]);
    });

    test('who asks to join a workspace waits for an admin, and is out again when removed', async () => {
        const {leo, maya, priya} = people;
        const policyID = 'A1B2C3D4E5F60718';
        await leo.send('JoinPolicyViaInviteLink', {policyID, inviterEmail: 'maya@example.com'});
        const adminsRoom = await findReport(maya, ({chatType, policyID: id}) => id === WORKSPACE_ID && chatType === 'policyAdmins');
        const question = await findQuestion(maya, adminsRoom, 'ACTIONABLE_JOIN_REQUEST');
        const request = {accountID: leo.accountID, adminsRoomMessageReportActionID: question?.reportActionID};
        // The command takes its requests as JSON, grouped by workspace, each naming the person and
        // the question in the admins' room.
        const requests = JSON.stringify({[policyID]: {requests: [request]}});
        expect((await priya.send('AcceptJoinRequest', {requests})).jsonCode).toBe(403);
        // Leo stays outside between asking and being accepted; the same request succeeds two lines
        // further down.
        expect((await leo.send('OpenWorkspace', {policyID})).jsonCode).toBe(404);
        expect((await maya.send('AcceptJoinRequest', {requests})).jsonCode).toBe(200);
        expect((await leo.send('OpenWorkspace', {policyID})).jsonCode).toBe(200);

        const employees = JSON.stringify([{email: 'new@example.com', role: 'user'}]);
        // Leo is a member by now, but adding others takes an admin.
        expect((await leo.send('AddMembersToWorkspace', {policyID, employees})).jsonCode).toBe(403);
        const chatID = createID();
        // The app names the ID of the chat with the new member in advance, so the test can open it
        // under that ID.
        const reportCreationData = JSON.stringify({'new@example.com': {reportID: chatID, reportActionID: createID()}});
        expect((await maya.send('AddMembersToWorkspace', {policyID, employees, reportCreationData})).jsonCode).toBe(200);
        expect((await maya.send('OpenReport', {reportID: chatID})).jsonCode).toBe(200);

        const isExpenseChat = ({chatType, ownerAccountID, policyID: id}: AnyReport) =>
            id === policyID && chatType === 'policyExpenseChat' && ownerAccountID === priya.accountID;
        const expenseChat = await findReport(priya, isExpenseChat);
        // Tries two places that take an admin: the admins' room and another member's chat for
        // expenses. It is a function because it is asked again after each change of role.
        const openAdminPlaces = () => Promise.all([adminsRoom, expenseChat].map(async (reportID) => (await leo.send('OpenReport', {reportID})).jsonCode));
        const promote = (role: string) => maya.send('UpdateWorkspaceMembersRole', {policyID, employees: JSON.stringify([{email: 'leo@example.com', role}])});
        await promote('admin');
        expect(await openAdminPlaces()).toEqual([200, 200]);
        // Being able to open the chat isn't all: it must also turn up in Leo's own list.
        expect(await findReport(leo, isExpenseChat)).toBe(expenseChat);
        await promote('user');
        // Losing the role closes both places again, though Leo is still a member of the workspace.
        expect(await openAdminPlaces()).toEqual([404, 404]);

        const room = await findReport(maya, ({reportName}) => reportName === '#design');
        expect((await priya.send('DeleteMembersFromWorkspace', {policyID, emailList: 'leo@example.com'})).jsonCode).toBe(403);
        await maya.send('DeleteMembersFromWorkspace', {policyID, emailList: 'leo@example.com'});
        expect((await leo.send('OpenWorkspace', {policyID})).jsonCode).toBe(404);
        // Leo was invited to #design in the first test of this group. Leaving the workspace takes
        // him out of its room as well.
        expect((await leo.send('OpenReport', {reportID: room})).jsonCode).toBe(404);
    });
});

test('whoever has the link of a public room reads there without an account, and nothing else', async () => {
    const {maya} = people;
    const publicRoom = await findReport(maya, ({reportName}) => reportName === '#open-studio');
    const closedRoom = await findReport(maya, ({reportName}) => reportName === '#design');
    const visitor = new TestClient(server.url);
    // Without a session the answer is 407, a call to sign in. Further down, the same room gives
    // 404 to the visitor's anonymous session.
    expect((await visitor.send('OpenReport', {reportID: closedRoom})).jsonCode).toBe(407);

    const opened = await visitor.send('OpenReport', {reportID: publicRoom});
    expect(findValue(opened, 'session')).toMatchObject({authTokenType: 'anonymousAccount'});
    expect(JSON.stringify(findValue(opened, `reportActions_${publicRoom}`))).toContain('There will be cake');
    // The session comes with the answer for the public room, and the client needs its token for
    // the requests that follow.
    visitor.authToken = String(findValue(opened, 'session').authToken);
    expect((await visitor.send('OpenReport', {reportID: closedRoom})).jsonCode).toBe(404);
    // The visitor sees this room, so writing is forbidden with 403 instead of being answered with
    // 404.
    expect((await visitor.send('AddComment', {reportID: publicRoom, reportActionID: createID(), reportComment: 'Hi'})).jsonCode).toBe(403);

    await maya.send('AddComment', {reportID: publicRoom, reportActionID: createID(), reportComment: 'And lemonade'});
    // A message posted after the visit began reaches the visitor through OpenApp, so the room is
    // kept for them beyond the first opening.
    expect(JSON.stringify(findValue(await visitor.send('OpenApp'), `reportActions_${publicRoom}`))).toContain('And lemonade');
});

// Each row holds a command, its parameters, the expected code and a part of the message. The first
// two fill the title of the test.
test.each([
    ['NoSuchCommand', {}, 404, 'There is no command "NoSuchCommand"'],
    ['AddComment', {reportActionID: '1'}, 400, 'AddComment needs an ID as "reportID", and got nothing.'],
    ['TogglePinnedChat', {reportID: '1', pinnedValue: 'maybe'}, 400, 'needs true or false as "pinnedValue"'],
    ['SetNameValuePair', {name: 'nvp_private_lockAccountDetails', value: '{}'}, 403, 'no setting that a person may write'],
] as const)('%s with %j says what was wrong', async (command, parameters, jsonCode, message) => {
    // One of the names is wrong on purpose.
    expect(await people.maya.send(command as 'AddComment', parameters)).toMatchObject({jsonCode, message: expect.stringContaining(message)});
});

test('a command that the app knows and this server does not is no misspelt name', () => {
    // The runner gets an empty map of commands, so AddComment is a name it knows but can't carry
    // out. The message differs from the one for NoSuchCommand above.
    const {answer} = new CommandRunner(server.services, new Map(), () => false).run('AddComment', new Map());
    expect(answer).toMatchObject({jsonCode: 404, message: 'AddComment is not part of the local server yet.'});
});

test('a member neither opens their chat for expenses to the world nor puts its admins out', async () => {
    const {maya, priya} = people;
    const reportID = await findReport(
        priya,
        ({chatType, ownerAccountID, policyID: id}) => id === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === priya.accountID,
    );
    // Priya owns the chat and Maya is an admin of the workspace. Both try to make it public, and
    // each tries to remove the other.
    const answers = [
        await priya.send('UpdateRoomVisibility', {reportID, visibility: 'public'}),
        await maya.send('UpdateRoomVisibility', {reportID, visibility: 'public'}),
        await priya.send('RemoveFromRoom', {reportID, targetAccountIDs: maya.accountID}),
        await maya.send('RemoveFromRoom', {reportID, targetAccountIDs: priya.accountID}),
    ];
    expect(answers.map(({jsonCode}) => jsonCode)).toEqual([403, 403, 403, 403]);
});

test("in a group, inviting its admin changes no role, a number tells no stranger's address, and a deleted file is gone", async () => {
    const {maya, priya, stranger} = people;
    const [reportID, reportActionID] = [createID(), createID()];
    // The type 'group' makes Maya the owner of a new chat, even if she has others with the same
    // people.
    await maya.send('OpenReport', {reportID, createdReportActionID: createID(), emailList: 'priya@example.com,tomas@example.com', chatType: 'group'});
    await priya.send('InviteToGroupChat', {reportID, inviteeEmails: 'maya@example.com'});
    // Looks into the store directly. Priya's invitation names somebody who is already in the
    // group, and adding her anew as a plain member would have cost her the role.
    expect(server.services.store.getReport(reportID)?.participants?.[maya.accountID]?.role).toBe('admin');

    // Names the stranger by number alone, with no text inside, so a login in the answer could only
    // have come from the server.
    const reportComment = `<mention-user accountID="${stranger.accountID}"></mention-user>`;
    const sent = JSON.stringify(await priya.send('AddComment', {reportID, reportActionID, reportComment, file: new File(['x'], 'x.txt')}));
    expect(sent).not.toContain(server.services.accounts.get(stranger.accountID).login);

    // The match begins without a slash, as the server's URL already ends in one. Being a function,
    // it can fetch the same file before and after the deletion.
    const download = async () => (await fetch(`${server.url}${/files\/[\w/-]+\/x\.txt/.exec(sent)}?encryptedAuthToken=${maya.authToken}`)).status;
    expect(await download()).toBe(200);
    await priya.send('DeleteComment', {reportID, reportActionID});
    // The same address and the same token worked two lines earlier, so it is the deletion that has
    // taken the file away.
    expect(await download()).toBe(404);
});
