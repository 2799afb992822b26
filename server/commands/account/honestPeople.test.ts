import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {control, findValue, type RunningServer, signInTo, startServer, TestClient} from '../../testing';

// Each door that is shut against intruders has honest people before it. They get where they belong.

const [MAYA, LEO, PRIYA] = ['maya@example.com', 'leo@example.com', 'priya@example.com'] as const;
const [NOOR, AT_HOME, AT_WORK] = ['noor@gmail.com', 'nell@gmail.com', 'nell@reef.example'] as const;
const DAY_MS = 24 * 60 * 60 * 1000;

let server: RunningServer;
let maya: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    maya = await signInTo(server, MAYA);
});

const invite = (email: string, role = 'user', policyID = WORKSPACE_ID) =>
    maya.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email, role}])});
const remove = (emailList: string, policyID = WORKSPACE_ID) => maya.send('DeleteMembersFromWorkspace', {policyID, emailList});

/** Tries the app without a code. */
async function signUp(email: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    client.remember(await client.send('SignUpUser', {email}));
    return client;
}

/** Types the code that has come to one of their addresses. */
async function confirm(client: TestClient, email: string) {
    await client.send('RequestContactMethodValidateCode', {email});
    return client.send('ValidateSecondaryLogin', {partnerUserID: email, validateCode: await client.readCode(email)});
}

async function addLogin(client: TestClient, email: string, partnerUserID: string) {
    await client.send('ResendValidateCode');
    await client.send('AddNewContactMethod', {partnerUserID, validateCode: await client.readCode(email)});
    return confirm(client, partnerUserID);
}

/** How often the assistant has asked for a code. */
function countRequests({accountID}: TestClient): number {
    const {store} = server.services;
    const {actions} = store.actions.readPage(store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', 10);
    return actions.filter((action) => JSON.stringify(action).includes('confirm your address')).length;
}

const LIVES: Record<string, () => Promise<unknown>> = {
    async 'made an admin after trying the app alone'() {
        const noor = await signUp(NOOR);
        await invite(NOOR);
        await maya.send('UpdateWorkspaceMembersRole', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: NOOR, role: 'admin'}])});
        await invite(NOOR, 'admin', FESTIVAL_ID);
        expect(countRequests(noor)).toBe(1);
        const told = await confirm(noor, NOOR);
        expect([WORKSPACE_ID, FESTIVAL_ID].map((id) => findValue(told, `policy_${id}`).role)).toEqual(['admin', 'admin']);
    },

    async 'gone and back again'() {
        const priya = await signInTo(server, PRIYA);
        await remove(PRIYA);
        await invite(PRIYA);
        const chat = findExpenseChat(server.services.store, WORKSPACE_ID, priya.accountID);
        const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: createID(), chatReportID: chat?.reportID};
        const lunch = {amount: 1200, currency: 'USD', created: '2026-12-01', merchant: 'Inn'};
        expect((await priya.send('RequestMoney', {...ids, ...lunch})).jsonCode).toBe(200);
    },

    /** With another address by now, and a company card given back. */
    async 'merged after leaving'() {
        const [leo, priya] = [await signInTo(server, LEO), await signInTo(server, PRIYA)];
        await remove(PRIYA, FESTIVAL_ID);
        await addLogin(priya, PRIYA, AT_HOME);
        await priya.send('SetContactMethodAsDefault', {partnerUserID: AT_HOME});
        await priya.send('DeleteContactMethod', {partnerUserID: PRIYA});
        await leo.send('GetValidateCodeForAccountMerge', {email: AT_HOME});
        expect((await leo.send('MergeWithValidateCode', {email: AT_HOME, validateCode: await leo.readCode(AT_HOME)})).jsonCode).toBe(200);
    },

    async 'closing an account with an old bill'() {
        await (await signUp(AT_HOME)).send('CreateWorkspace', {policyID: 'A0A0A0A0A0A0A0A1', policyName: 'Reef'});
        await control(server.url, {do: 'moveClock', milliseconds: 100 * DAY_MS});
        const nell = await signInTo(server, AT_HOME);
        await nell.send('DeleteWorkspace', {policyID: 'A0A0A0A0A0A0A0A1'});
        expect((await nell.send('CloseAccount')).jsonCode).toBe(200);
    },

    async 'invited by the one address and confirmed by the other'() {
        const nell = await signUp(AT_HOME);
        await invite(AT_HOME);
        await nell.send('AddWorkEmail', {workEmail: AT_WORK});
        await confirm(nell, AT_WORK);
        await confirm(nell, AT_HOME);
        expect(server.services.store.getPolicyRole(WORKSPACE_ID, nell.accountID)).toBe('user');
    },

    /** In the first steps. They go by the one at work from then on, and friends know only the private one. */
    async 'named the address at work, and asked for money by the private one'() {
        const nell = await signUp(AT_HOME);
        await nell.send('AddWorkEmail', {workEmail: AT_WORK});
        await nell.send('RequestContactMethodValidateCode', {email: AT_WORK});
        await nell.send('ValidateUserAndGetAccessiblePolicies', {validateCode: await nell.readCode(AT_WORK)});
        const {store} = server.services;
        const {actions} = store.actions.readPage(store.getOwn(nell.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', 10);
        expect(JSON.stringify(actions)).toContain(`contact-methods/details/${encodeURIComponent(AT_HOME)}`);
        const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: createID(), chatReportID: createID()};
        await maya.send('RequestMoney', {...ids, debtorEmail: AT_HOME, amount: 2000, currency: 'USD', created: '2026-12-01', merchant: 'Soup'});
        await confirm(nell, AT_HOME);
        expect(store.getReport(ids.iouReportID)?.managerID).toBe(nell.accountID);
    },

    /** Whoever types the private address the next day may also have it for itself. */
    async 'named the address at work, and unlinked the private one'() {
        const nell = await signUp(AT_HOME);
        await nell.send('AddWorkEmail', {workEmail: AT_WORK});
        await confirm(nell, AT_WORK);
        const {lastUpdateID} = await nell.send('OpenApp');
        await nell.send('RequestUnlinkValidationLink', {email: AT_HOME});
        const validateCode = (await nell.readInbox(AT_HOME))[0]?.link?.split('/').at(-1);
        await nell.send('UnlinkLogin', {accountID: nell.accountID, validateCode});
        const told = await nell.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)});
        expect(findValue(told, KORUNDKEYS.LOGIN_LIST)).toEqual({[AT_HOME]: null});
    },
};

test.each(Object.entries(LIVES))('%s', (_, live) => live());

test('only at a company the greeting says that colleagues wait for a code', async () => {
    expect([await signUp(AT_WORK), await signUp(AT_HOME)].map(countRequests)).toEqual([1, 0]);
});

const newChat = () => ({reportID: createID(), createdReportActionID: createID()});

/** How others have named somebody before they come for the first time, and whether they come by invitation. */
test.each<[string, boolean, (email: string) => Promise<unknown>]>([
    ['was only looked up', false, (emailList) => maya.send('OpenReport', {...newChat(), emailList})],
    ['was invited and removed again', false, async (email) => [await invite(email), await remove(email)]],
    ['belongs to a workspace', true, (email) => invite(email)],
    [
        'is in a group in which nobody has written yet',
        true,
        (email) => maya.send('OpenReport', {...newChat(), emailList: `${email},${LEO}`, chatType: 'group'}),
    ],
    [
        'has a share in a bill that is still being read',
        true,
        (email) => {
            const splits = JSON.stringify([{email: MAYA, isCreator: true}, {email}]);
            const receipt = new File([Buffer.from('89504e470d0a1a0a', 'hex')], 'bill.png', {type: 'image/png'});
            return maya.send('StartSplitBill', {
                chatReportID: createID(),
                reportActionID: createID(),
                transactionID: createID(),
                currency: 'USD',
                splits,
                receipt,
            });
        },
    ],
])('whoever %s comes by invitation: %s', async (_, isInvited, name) => {
    await name(AT_HOME);
    const {accountID} = await signInTo(server, AT_HOME);
    expect(server.services.store.getOwn(accountID, KORUNDKEYS.NVP_ONBOARDING)?.hasCompletedGuidedSetupFlow).toBe(isInvited);
});
