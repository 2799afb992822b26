/*
 * Checks who may change the members of a workspace and what follows when people are added,
 * demoted, removed or let in. The tests act as four people of the demo data through signed-in
 * clients and then look at the store directly, mostly at the workspace as getPolicy returns it.
 * Where no command leads quickly to the state needed, they write it into the store under KEY. Each
 * test has its own server, so nothing carries over.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {findValue, type RunningServer, signInTo, startServer, type TestClient} from '../../testing';

const {COLLECTION} = KORUNDKEYS;
const KEY = memberKey(COLLECTION.POLICY, FESTIVAL_ID);
const [MAYA, TOMAS, PRIYA, LEO] = ['maya@example.com', 'tomas@example.com', 'priya@example.com', 'leo@example.com'] as const;

let server: RunningServer;

beforeEach(async () => {
    server = await startServer({isDev: true});
});
afterEach(() => server.close());

const signIn = (login: string) => signInTo(server, login);

/**
 * Reads the store anew at each call. A value kept from earlier, such as before, can therefore be
 * compared with the present state.
 */
const getPolicy = () => server.services.store.getPolicy(FESTIVAL_ID);
/**
 * join() without an argument puts commas between the addresses, so several people go in one field.
 */
const remove = (client: TestClient, ...logins: string[]) => client.send('DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: logins.join()});
/**
 * The command takes a list, so a single change is wrapped in one and sent as JSON.
 */
const setRole = (client: TestClient, email: string, role: string) =>
    client.send('UpdateWorkspaceMembersRole', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email, role}])});

test('nobody can be made to remove the owner, the payer or themselves, nor others along with them', async () => {
    const [maya, tomas] = [await signIn(MAYA), await signIn(TOMAS)];
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: LEO, role: 'admin'}])});
    // Makes Leo the payer directly in the store. The cast spares the test a complete, correctly
    // typed workspace.
    server.services.store.set(KEY, {...getPolicy(), reimburser: LEO} as never);
    const before = getPolicy();
    // The second case shows that capital letters don't hide the owner. In the last one Priya alone
    // could go, but Leo is the payer, so the command is refused as a whole and Priya stays as
    // well.
    for (const [client, ...logins] of [
        [tomas, MAYA],
        [tomas, 'Maya@Example.com'],
        [tomas, TOMAS],
        [maya, PRIYA, LEO],
    ] as const) {
        expect((await remove(client, ...logins)).jsonCode).toBe(403);
    }
    // Roles follow the same rule: neither the owner's nor one's own can be changed, not even by
    // the owner.
    for (const [client, login] of [
        [tomas, MAYA],
        [tomas, TOMAS],
        [maya, MAYA],
    ] as const) {
        expect((await setRole(client, login, 'user')).jsonCode).toBe(403);
    }
    // Compares the entire workspace, so a refused command that had changed a part of it would show
    // up here.
    expect(getPolicy()).toEqual(before);
});

test('only admins change who belongs to a workspace, its plan and its owner, and none of them while their account is locked', async () => {
    const [maya, tomas, priya, leo] = [await signIn(MAYA), await signIn(TOMAS), await signIn(PRIYA), await signIn(LEO)];
    // A person who isn't in the workspace yet and could be added by an admin, so that a refusal
    // comes from who is asking.
    const employees = JSON.stringify([{email: 'noor@example.com', role: 'user'}]);
    const card = {cardNumber: '4111111111111111', cardMonth: '1', cardYear: '2030', cardCVV: '1', addressName: 'P', addressZip: '1', currency: 'USD'};
    // Sends seven commands in a row and boils their codes down to a set. A set with a single code
    // proves that they were all answered alike.
    const tryAll = async (client: TestClient) => {
        const answers = [
            await client.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees}),
            await client.send('ImportMembersSpreadsheet', {policyID: FESTIVAL_ID, employees}),
            await client.send('RequestWorkspaceOwnerChange', {policyID: FESTIVAL_ID}),
            await client.send('AddBillingCardAndRequestWorkspaceOwnerChange', {policyID: FESTIVAL_ID, ...card}),
            await client.send('UpgradeToCorporate', {policyID: FESTIVAL_ID}),
            await remove(client, PRIYA),
            await setRole(client, PRIYA, 'admin'),
        ];
        return new Set(answers.map(({jsonCode}) => jsonCode));
    };
    const before = getPolicy();
    expect(await tryAll(priya)).toEqual(new Set([403]));
    // Leo isn't a member, so for him the workspace doesn't exist: 404, where Priya as a member
    // gets 403.
    expect(await tryAll(leo)).toEqual(new Set([404]));
    // Tomas is an admin and could do these things otherwise. The lock on his account is what turns
    // the answers into 403.
    await tomas.send('LockAccount', {accountID: tomas.accountID});
    expect(await tryAll(tomas)).toEqual(new Set([403]));
    // Checked before Priya's role changes below, since that is a change which is meant to happen.
    expect(getPolicy()).toEqual(before);

    // An auditor sees more than a member but may change just as little, and may not export the
    // list of members either.
    await setRole(maya, PRIYA, 'auditor');
    expect(await tryAll(priya)).toEqual(new Set([403]));
    expect((await priya.send('ExportMembersCSV', {policyID: FESTIVAL_ID})).jsonCode).toBe(403);
});

test('an auditor reads along with the admins, and a demoted admin neither reads nor exports', async () => {
    const [maya, priya] = [await signIn(MAYA), await signIn(PRIYA)];
    const room = {reportID: getPolicy()?.chatReportIDAdmins ?? ''};
    // Opens the admins' room as Priya. A code other than 200 counts as not being able to read it.
    const canRead = async () => (await priya.send('OpenReport', room)).jsonCode === 200;
    const exporterIs = () => getPolicy()?.connections?.xero?.config?.export?.exporter;
    expect(await canRead()).toBe(false);
    await setRole(maya, PRIYA, 'admin');
    // Names Priya as the exporter of the connection, which she can be while she is an admin. The
    // demotion below has to take this away from her.
    server.services.store.set(KEY, {...getPolicy(), connections: {xero: {config: {export: {exporter: PRIYA}}}}} as never);
    await setRole(maya, PRIYA, 'auditor');
    // As an auditor she still reads the room, but the export has passed to Maya, the owner.
    expect([await canRead(), exporterIs()]).toEqual([true, MAYA]);
    await setRole(maya, PRIYA, 'user');
    expect(await canRead()).toBe(false);
});

test('who has approved a report stays the one who did after leaving, without a place in it, and has nothing more to approve', async () => {
    const {store} = server.services;
    const [maya, tomas] = [await signIn(MAYA), await signIn(TOMAS)];
    // Takes an expense report that belongs to somebody else, so Tomas has to do with it as its
    // approver and not as its author.
    const report = store.listReportsOfPolicy(FESTIVAL_ID).find(({type, ownerAccountID}) => type === 'expense' && ownerAccountID !== tomas.accountID);
    const reportID = report?.reportID ?? '';
    const key = memberKey(COLLECTION.REPORT, reportID);
    const place = {notificationPreference: 'always', role: 'member'} as const;
    // Gives Tomas a place in the report, which his removal from the workspace is expected to take
    // away.
    const participants = {...report?.participants, [tomas.accountID]: place};
    const state = {stateNum: CONST.REPORT.STATE_NUM.APPROVED, statusNum: CONST.REPORT.STATUS_NUM.APPROVED};
    // Puts the report into the approved state by hand, with Tomas as the one who approved it.
    store.set(key, {...report, ...state, reportID, participants, managerID: tomas.accountID});
    // Shows that Tomas can open the report at first. Otherwise the refusal after his removal would
    // prove nothing.
    expect((await tomas.send('OpenReport', {reportID})).jsonCode).toBe(200);
    await remove(maya, TOMAS);
    // The approval is a matter of the past, so his name stays on the report although he has left.
    expect(store.getReport(reportID)?.managerID).toBe(tomas.accountID);
    expect((await tomas.send('OpenReport', {reportID})).jsonCode).not.toBe(200);
    await maya.send('UnapproveExpenseReport', {reportID, reportActionID: '1234567'});
    // Once the report is open for approval again, it needs somebody who is still there, and goes
    // to Maya.
    expect(store.getReport(reportID)).toMatchObject({statusNum: CONST.REPORT.STATUS_NUM.SUBMITTED, managerID: maya.accountID});
});

test('a sheet adds people and changes others, with approvers who are members, or does nothing', async () => {
    const maya = await signIn(MAYA);
    const send = (employees: object[]) => maya.send('ImportMembersSpreadsheet', {policyID: FESTIVAL_ID, employees: JSON.stringify(employees)});
    const before = getPolicy();
    // The approver is neither a member nor a row of the sheet. The code is 400, and Leo, who could
    // have been added, isn't.
    expect((await send([{email: LEO, submitsTo: 'nobody@example.com'}])).jsonCode).toBe(400);
    expect(getPolicy()).toEqual(before);

    // Leo submits to Priya, who is a member already. Maya's row tries to make her a plain member,
    // which the import passes over because she is the owner.
    expect(
        (
            await send([
                {email: LEO, role: 'auditor', submitsTo: PRIYA},
                {email: PRIYA, role: 'admin', forwardsTo: MAYA},
                {email: MAYA, role: 'user'},
            ])
        ).jsonCode,
    ).toBe(200);
    // Priya's row named forwardsTo alone, so she goes on submitting to Tomas.
    expect(getPolicy()?.employeeList).toMatchObject({
        [LEO]: {role: 'auditor', submitsTo: PRIYA},
        [PRIYA]: {role: 'admin', submitsTo: TOMAS, forwardsTo: MAYA},
        [MAYA]: {role: 'admin'},
    });
    // Fetched directly, because the answer is a file and not the JSON that the client reads. The
    // token therefore has to be put into the form by hand.
    const sheet = await fetch(`${server.url}api/ExportMembersCSV?`, {
        method: 'POST',
        body: buildForm({authToken: maya.authToken ?? '', policyID: FESTIVAL_ID}),
    });
    // Address, role, submits to, approves to. In basic mode the third column would hold the
    // default approver and the fourth would be empty, so this also shows that the import has
    // switched the mode.
    expect(await sheet.text()).toContain(`"${PRIYA}","admin","${TOMAS}","${MAYA}"`);
});

test('whom a sheet or a removal names by another of their addresses is the member that they are', async () => {
    const tomas = await signIn(TOMAS);
    const {accounts} = server.services;
    // Second addresses of Maya and Leo. The sheet and the removals below use nothing but these.
    const [mayas, leos] = ['maya@lindqvist.example', 'leo@crew.example.com'];
    accounts.addOtherLogin(accounts.ensure(MAYA).accountID, mayas, true);
    accounts.addOtherLogin(accounts.ensure(LEO).accountID, leos, true);
    const before = getPolicy()?.employeeList;
    // The first row means the owner, so its role is ignored. The second adds Leo, with an approver
    // who is likewise named by a second address.
    const employees = JSON.stringify([
        {email: mayas, role: 'user'},
        {email: leos, role: 'user', submitsTo: mayas},
    ]);
    expect((await tomas.send('ImportMembersSpreadsheet', {policyID: FESTIVAL_ID, employees})).jsonCode).toBe(200);
    // An exact comparison: Leo stands under his first address and submits to Maya's first, and no
    // entry for a second address has appeared.
    expect(getPolicy()?.employeeList).toEqual({...before, [LEO]: {email: LEO, role: 'user', submitsTo: MAYA}});

    // Maya's second address doesn't get round the rule that the owner stays. Leo's leads to his
    // entry and removes it.
    expect([(await remove(tomas, mayas)).jsonCode, (await remove(tomas, leos)).jsonCode]).toEqual([403, 200]);
    // With Leo gone the list is what it was, so no remainder is left under either address.
    expect(getPolicy()?.employeeList).toEqual(before);
});

test('an invitation is new to whoever is invited, and not to whoever has written it', async () => {
    const [maya, leo] = [await signIn(MAYA), await signIn(LEO)];
    const employees = JSON.stringify([{email: LEO, role: 'user'}]);
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees, welcomeNote: 'Welcome!'});
    const {store} = server.services;
    // The chat is found by its last message, the welcome note that was sent along.
    const chat = store.listReportsOfPolicy(FESTIVAL_ID).find(({lastMessageText}) => lastMessageText === 'Welcome!');
    // The read time belongs to the person and not to the chat, hence getOwn. Without one the
    // result is an empty string, which sorts before any time.
    const getReadTime = ({accountID}: TestClient) => store.getOwn(accountID, memberKey(COLLECTION.REPORT, chat?.reportID ?? ''))?.lastReadTime ?? '';
    // For the writer, reading ends exactly with the note. For Leo it ends earlier, so the note
    // shows up as new.
    expect(getReadTime(maya)).toBe(chat?.lastVisibleActionCreated);
    expect(getReadTime(leo) < (chat?.lastVisibleActionCreated ?? '')).toBe(true);
});

test('new auditors and further levels of approval need the upper plan, and what stands already stays', async () => {
    const maya = await signIn(MAYA);
    // Hands back the reason of a refusal, or undefined if the command went through. The employees
    // are given one by one and sent as a list.
    const send = async (command: Parameters<TestClient['send']>[0], ...employees: object[]) =>
        (await maya.send(command, {policyID: FESTIVAL_ID, employees: JSON.stringify(employees)})).reason;
    // Priya becomes an auditor while the plan still allows it. The downgrade that follows leaves
    // her in this role, which the last step relies on.
    await setRole(maya, PRIYA, 'auditor');
    await maya.send('DowngradeToTeam', {policyID: FESTIVAL_ID});
    const before = getPolicy();
    // Three attempts at a new auditor, then three at a further level of approval. They run one
    // after the other, as each is awaited within the list.
    const refusals = [
        await send('AddMembersToWorkspace', {email: LEO, role: 'auditor'}),
        await send('UpdateWorkspaceMembersRole', {email: TOMAS, role: 'auditor'}),
        await send('ImportMembersSpreadsheet', {email: LEO, role: 'auditor'}),
        await send('ImportMembersSpreadsheet', {email: PRIYA, forwardsTo: MAYA}),
        await send('CreateWorkspaceApproval', {email: TOMAS, submitsTo: PRIYA}, {email: PRIYA, forwardsTo: MAYA}),
        await send('UpdateWorkspaceApproval', {email: PRIYA, forwardsTo: MAYA}),
    ];
    // Builds an expected list of the same length, so a failure shows which of the attempts got
    // another answer.
    expect(refusals).toEqual(refusals.map(() => 'needsUpperPlan'));
    expect(getPolicy()).toEqual(before);
    // Priya takes the place of Tomas, who passes reports on to Maya.
    expect(await send('UpdateWorkspaceApproval', {email: PRIYA, forwardsTo: MAYA}, {email: TOMAS, forwardsTo: ''})).toBeUndefined();
    // Priya is an auditor and passes reports on to Maya already, so her row asks for nothing new.
    // Leo comes in as a plain member, which the lower plan allows.
    expect(await send('ImportMembersSpreadsheet', {email: PRIYA, role: 'auditor', forwardsTo: MAYA}, {email: LEO, role: 'user'})).toBeUndefined();
});

function buildForm(fields: Record<string, string>): FormData {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) {
        form.append(name, value);
    }
    return form;
}

test('a colleague asks to join, waits on all devices, and is let in or not', async () => {
    const [maya, leo] = [await signIn(MAYA), await signIn(LEO)];
    // Starts the app anew, as a second device would, and looks for the entry of the workspace in
    // the answer.
    const readWaiting = async () => findValue(await leo.send('OpenApp'), KEY);
    const answer = (command: 'AcceptJoinRequest' | 'DeclineJoinRequest') => {
        const {store} = server.services;
        const asked = store.actions.listNamed(getPolicy()?.chatReportIDAdmins ?? '', CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST);
        // Looks for the request with an empty choice. After the first round the room holds an
        // answered one as well, which must not be answered again.
        const open = asked.find(
            ({originalMessage}) => originalMessage && typeof originalMessage === 'object' && 'choice' in originalMessage && !originalMessage.choice,
        );
        // Requests are grouped by workspace. Each names the person and the entry in the admins'
        // room that the decision belongs to.
        const requests = {[FESTIVAL_ID]: {requests: [{accountID: leo.accountID, adminsRoomMessageReportActionID: open?.reportActionID}]}};
        return maya.send(command, {requests: JSON.stringify(requests)});
    };
    // No domain has been verified, so the workspace doesn't let anybody in by itself and Leo has
    // to ask.
    expect((await leo.send('JoinAccessiblePolicy', {policyID: FESTIVAL_ID})).jsonCode).toBe(403);
    await leo.send('AskToJoinPolicy', {policyID: FESTIVAL_ID});
    // While waiting, Leo has the workspace on his device with its name, though he isn't a member.
    expect(await readWaiting()).toMatchObject({
        isJoinRequestPending: true,
        policyDetailsForNonMembers: {details: {[FESTIVAL_ID]: {name: 'Tidewater Festival'}}},
    });
    expect((await answer('DeclineJoinRequest')).jsonCode).toBe(200);
    // Declining takes the entry away, so nothing of the workspace is left in the answer.
    expect(await readWaiting()).toEqual({});

    // Having been declined doesn't stand in the way of a second request, which gets an entry of
    // its own.
    await leo.send('AskToJoinPolicy', {policyID: FESTIVAL_ID});
    expect((await answer('AcceptJoinRequest')).jsonCode).toBe(200);
    const joined = await readWaiting();
    // The full record has replaced the waiting entry. The mark of waiting must be gone too, or a
    // member would still look like somebody who waits.
    expect(joined).toMatchObject({role: 'user'});
    expect(joined).not.toHaveProperty('isJoinRequestPending');
});

test('a company that has verified its domain lets colleagues in by itself', async () => {
    const leo = await signIn(LEO);
    server.services.store.set(memberKey(COLLECTION.DOMAIN, 9200), {accountID: 9200, email: '+@example.com', validated: true});
    expect((await leo.send('JoinAccessiblePolicy', {policyID: FESTIVAL_ID})).jsonCode).toBe(200);
    expect(getPolicy()?.employeeList).toHaveProperty([LEO]);

    // Whoever was removed doesn't come back without being asked for.
    const maya = await signIn(MAYA);
    await remove(maya, LEO);
    const offered = findValue(await leo.send('GetAccessiblePolicies'), KORUNDKEYS.JOINABLE_POLICIES);
    // The workspace is still offered after the removal, but joining it takes a request: the former
    // expense chat tells letsIn that Leo has been here before.
    expect(offered[FESTIVAL_ID]).toMatchObject({automaticJoiningEnabled: false});
    expect((await leo.send('JoinAccessiblePolicy', {policyID: FESTIVAL_ID})).jsonCode).toBe(403);
    expect((await leo.send('AskToJoinPolicy', {policyID: FESTIVAL_ID})).jsonCode).toBe(200);
});

test('an owner goes only when somebody else can run the workspace, who is told that it is theirs', async () => {
    const [maya, priya] = [await signIn(MAYA), await signIn(PRIYA)];
    const {store} = server.services;
    // Nobody else is an admin.
    await remove(maya, TOMAS);
    // Adds Leo as a member and returns his expense chat in this workspace, which is found by the
    // ID of his account.
    const chatOfLeo = async () => {
        await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: LEO, role: 'user'}])});
        return findExpenseChat(store, FESTIVAL_ID, (await signIn(LEO)).accountID)?.reportID ?? '';
    };
    const places = [await chatOfLeo(), getPolicy()?.chatReportIDAdmins ?? ''];
    // Priya is in neither chat at first. The same list is checked again at the end, when she has
    // taken over.
    expect(places.map((reportID) => store.isReportMember(reportID, priya.accountID))).toEqual([false, false]);

    const invite = (email: string, role: string) => JSON.stringify([{email, role}]);
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: invite('nobody@example.com', 'admin')});
    // Who was invited and has never come runs nothing.
    expect(await maya.send('CloseAccount')).toMatchObject({reason: 'accountInUse', message: expect.stringContaining(getPolicy()?.name ?? '')});
    // Priya has signed in, unlike the invited admin above. Once she is an admin, the same command
    // that was just refused goes through.
    await maya.send('UpdateWorkspaceMembersRole', {policyID: FESTIVAL_ID, employees: invite(PRIYA, 'admin')});
    expect((await maya.send('CloseAccount')).jsonCode).toBe(200);
    // Closing the account passes the ownership on to the remaining admin who has come.
    expect(getPolicy()).toMatchObject({owner: PRIYA, employeeList: {[PRIYA]: {role: 'admin'}}});
    // Priya's own chat, where the message about the handover is expected to name the workspace.
    const chatID = store.getOwn(priya.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    expect(store.getReport(chatID)?.lastMessageText).toContain(getPolicy()?.name);
    // The new owner has been let into both the admins' room and Leo's expense chat.
    expect(places.map((reportID) => store.isReportMember(reportID, priya.accountID))).toEqual([true, true]);
    expect(findValue(await priya.send('OpenApp'), KEY)).toMatchObject({role: 'admin'});
});
