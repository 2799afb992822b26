import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../demo/festival';
import {WORKSPACE_ID} from '../demo/studio';
import {control, Onlooker, type RunningServer, startServer} from '../testing';
import {createID} from './builders';
import {findExpenseChat} from './reports/reportPlaces';

// What comes along with a record that somebody may read, and is none of their business.

const {POLICY, TRANSACTION} = KORUNDKEYS.COLLECTION;
const LEOS_ID = '1E0C0FFEE1E0C0FF';

let server: RunningServer;
const people = {} as Record<'maya' | 'tomas' | 'priya' | 'leo' | 'visitor', Onlooker>;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    for (const name of ['maya', 'tomas', 'priya', 'leo', 'visitor'] as const) {
        people[name] = new Onlooker(server.url);
        if (name !== 'visitor') {
            await people[name].signIn(`${name}@example.com`);
        }
    }
});

const findRoom = (name: string) => server.services.store.listReportsOfPolicy(WORKSPACE_ID).find(({reportName}) => reportName === name)?.reportID ?? '';

test('who looks into a public room learns names, but neither an address nor a number, and stays unknown there', async () => {
    const {leo, maya, tomas, visitor} = people;
    const stranger = new Onlooker(server.url);
    stranger.remember(await stranger.send('SignUpUser', {email: 'iris@example.net'}));
    const reportID = findRoom('#open-studio');
    await maya.send('InviteToRoom', {reportID, inviteeEmails: 'nameless@example.com'});
    const say = (reportComment: string) => maya.send('AddComment', {reportID, reportActionID: createID(), reportComment});
    await say('<mention-user>@priya@example.com</mention-user> has the key');
    const bill = {transactionID: createID(), reportActionID: createID(), amount: 1000, currency: 'USD', created: '2026-12-01', merchant: 'Cake'};
    const splits = JSON.stringify(['maya', 'priya'].map((name) => ({email: `${name}@example.com`, amount: 500, isCreator: name === 'maya'})));
    expect((await maya.send('SplitBill', {...bill, reportID, splits})).jsonCode).toBe(200);
    for (const client of [visitor, stranger, leo, tomas]) {
        await client.look(reportID);
    }
    await say('And <mention-user>@nameless@example.com</mention-user> the cake');
    await maya.send('InviteToRoom', {reportID, inviteeEmails: 'later@example.com'});
    const [{reportActionID} = {reportActionID: ''}] = server.services.store.actions.listHolding('has the key').map(({action}) => action);
    const answers = [
        await stranger.send('OpenRoomMembersPage', {reportID}),
        await stranger.send('RecheckRecords', {
            placeList: `report_${reportID},reportActions_${reportID}/${reportActionID},${memberKey(TRANSACTION, bill.transactionID)}`,
        }),
        await stranger.send('OpenReport', {reportID: createID(), createdReportActionID: createID(), parentReportActionID: reportActionID}),
    ];
    expect(answers.map((answer) => [answer.jsonCode, /[\w.]+@example\.com/.exec(JSON.stringify(answer))])).toEqual(answers.map(() => [200, null]));
    for (const client of [visitor, stranger]) {
        const device = await client.readDevice();
        expect(device).toContain('Maya Lindqvist');
        expect(device.match(/[\w.]+@example\.com/g) ?? []).toEqual([]);
    }
    // Friends and colleagues know each other already.
    expect(await leo.readDevice()).toContain('maya@example.com');
    expect(await maya.readDevice()).not.toContain('iris@example.net');
    expect(JSON.stringify(await maya.send('SearchForReports', {searchInput: 'iris'}))).not.toContain('iris@');
});

test("colleagues' numbers and the company's accounts are for admins, from the day on which somebody is one", async () => {
    const {maya, priya, tomas} = people;
    const {store} = server.services;
    const key = memberKey(POLICY, WORKSPACE_ID);
    const policy = store.getPolicy(WORKSPACE_ID);
    const connections = {xero: {lastSync: {}, config: {}, data: {bankAccounts: [{id: '1', name: 'Secret reserve'}]}}};
    store.set(key, policy && {...policy, connections: {...policy.connections, ...connections} as typeof policy.connections});
    // Numbers of Maya, Tomas and Priya. Priya's reports go to Maya.
    const read = async () => {
        const device = await priya.readDevice();
        return ['7101', '7102', '7103', 'Secret reserve'].map((word) => device.includes(`"${word}"`));
    };
    const setRole = (role: string) =>
        maya.send('UpdateWorkspaceMembersRole', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: 'priya@example.com', role}])});
    await priya.look('0');
    expect(await read()).toEqual([true, false, true, false]);
    await setRole('admin');
    expect(await read()).toEqual([true, true, true, true]);
    await setRole('user');
    expect(await read()).toEqual([true, false, true, false]);
    expect(await tomas.send('OpenApp').then((answer) => JSON.stringify(answer))).toContain('Secret reserve');
});

test('a part of a split expense that goes to another company says nothing of the whole', async () => {
    const {leo, maya, priya} = people;
    await leo.send('CreateWorkspace', {policyID: LEOS_ID, policyName: 'Marchetti Tours', currency: 'USD'});
    await leo.send('AddMembersToWorkspace', {policyID: LEOS_ID, employees: JSON.stringify([{email: 'priya@example.com', role: 'user'}])});
    const spend = async (policyID: string, merchant: string) => {
        const ids = {transactionID: createID(), iouReportID: createID(), reportActionID: createID()};
        const chatReportID = findExpenseChat(server.services.store, policyID, priya.accountID)?.reportID;
        await priya.send('RequestMoney', {...ids, chatReportID, merchant, amount: 1000, currency: 'USD', created: '2026-12-01'});
        return ids;
    };
    const [whole, elsewhere] = [await spend(WORKSPACE_ID, 'Whole dinner'), await spend(LEOS_ID, 'Taxi')];
    const parts = [400, 600].map((amount) => ({transactionID: createID(), reportActionID: createID(), amount, created: '2026-12-01', merchant: 'Part'}));
    await priya.send('SplitTransaction', {transactionID: whole.transactionID, reportID: whole.iouReportID, splits: JSON.stringify(parts)});
    await leo.look(elsewhere.iouReportID);
    const moved = await priya.send('ChangeTransactionsReport', {transactionList: parts[0]?.transactionID, reportID: elsewhere.iouReportID});
    expect(moved.jsonCode).toBe(200);
    await leo.look(elsewhere.iouReportID);
    const recheck = await leo.send('RecheckRecords', {placeList: memberKey(TRANSACTION, whole.transactionID)});
    const device = `${await leo.readDevice()} ${JSON.stringify(recheck)}`;
    expect([device.includes('"Part"'), device.includes(memberKey(TRANSACTION, whole.transactionID)), device.includes('Whole dinner')]).toEqual([
        true,
        true,
        false,
    ]);
    expect(JSON.stringify(await priya.send('OpenApp'))).toContain('Whole dinner');
    expect(await maya.send('OpenApp').then((answer) => JSON.stringify(answer))).toContain('"Part"');
});

test('a device that was off while its owner ceased to be an admin keeps nothing of what the books know', async () => {
    const {maya, priya} = people;
    const setRole = (role: string) =>
        maya.send('UpdateWorkspaceMembersRole', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: 'priya@example.com', role}])});
    await setRole('admin');
    await priya.look('0');
    expect(await priya.readDevice()).toContain('Tidewater Shop');
    // By what was missed before, the device has to be told everything anew.
    await maya.send('AddComment', {reportID: findRoom('#design'), reportActionID: createID(), reportComment: 'Missed'});
    await setRole('user');
    expect(await priya.readDevice()).not.toContain('Tidewater Shop');
});

test('a copilot whose rights are narrowed keeps nothing of what they no longer see', async () => {
    const {leo, maya} = people;
    server.services.database.run('INSERT INTO delegates (ownerID, delegateID, role) VALUES (?, ?, ?)', maya.accountID, leo.accountID, 'all');
    leo.authToken = String((await leo.send('ConnectAsDelegate', {to: 'maya@example.com'})).restrictedToken);
    await leo.look('0');
    expect(await leo.readDevice()).toContain('"bankAccountList":{');
    await maya.send('ResendValidateCode');
    const sent = {delegateEmail: 'leo@example.com', role: 'submitter', validateCode: await maya.readCode('maya@example.com')};
    expect((await maya.send('UpdateDelegateRole', sent)).jsonCode).toBe(200);
    // The app is told to load everything anew.
    expect(await leo.readDevice()).toContain('nvp_reconnectAppIfFullReconnectBefore');
    await leo.look('0');
    expect(await leo.readDevice()).not.toContain('"bankAccountList":{');
});
