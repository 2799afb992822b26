import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {UberReceiptPartner} from '@/types';
import {FESTIVAL_ID as policyID} from '../../demo/festival';
import {findValue, type RunningServer, startServer, TestClient} from '../../testing';

let server: RunningServer;
let maya: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
});
afterAll(() => server.close());

const getPartner = () => server.services.store.getPolicy(policyID)?.receiptPartners?.uber;
const getStatus = (name: string) => getPartner()?.employees?.[`${name}@example.com`]?.status;

async function readForm(): Promise<UberReceiptPartner['connectFormData']> {
    const answer = await maya.send('OpenPolicyReceiptPartnersPage', {policyID});
    const {uber} = findValue(answer, memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID)).receiptPartners as {uber: UberReceiptPartner};
    return uber.connectFormData;
}

test('a workspace is connected on the page of the partner, and members come and go there by themselves', async () => {
    const {formSettings, serverToken = ''} = (await readForm()) ?? {};
    // Nobody else is told what opens it.
    expect(getPartner()?.connectFormData).toBeUndefined();
    const address = `${server.url.slice(0, -1)}${formSettings?.action}`;
    const visit = (token: string, method: string) => {
        const body = new URLSearchParams({serverToken: token, returnTo: '/workspaces'});
        return fetch(method === 'GET' ? `${address}?${body}` : address, {method, redirect: 'manual', ...(method === 'POST' && {body})});
    };
    expect((await visit('made up', 'GET')).status).toBe(404);
    expect((await visit('made up', 'POST')).status).toBe(404);
    expect(await (await visit(serverToken, 'GET')).text()).toContain('Connect your workspace');
    expect((await visit(serverToken, 'POST')).headers.get('location')).toBe('/workspaces');
    expect([getPartner()?.enabled, getStatus('priya')]).toEqual([true, 'NONE']);
    expect(await readForm()).toBeUndefined();

    const emailList = 'priya@example.com';
    expect((await maya.send('InviteWorkspaceEmployeesToUber', {policyID, emailList: 'nobody@example.com'})).jsonCode).toBe(404);
    await maya.send('InviteWorkspaceEmployeesToUber', {policyID, emailList});
    expect(getStatus('priya')).toBe('INVITED');
    await maya.send('ToggleWorkspaceUberAutoInvite', {policyID, enabled: true});
    await maya.send('ToggleWorkspaceUberAutoRemove', {policyID, enabled: true});
    await maya.send('AddMembersToWorkspace', {policyID, employees: '[{"email": "leo@example.com", "role": "user"}]', welcomeNote: 'Hello'});
    await maya.send('DeleteMembersFromWorkspace', {policyID, emailList});
    expect([getStatus('leo'), getStatus('priya')]).toEqual(['INVITED', 'DELETED']);
    await maya.send('DisconnectWorkspaceReceiptPartner', {policyID, partnerName: 'uber'});
    expect(getPartner()).toBeUndefined();
});
