/*
 * Checks who may delete, copy, describe, find, join and leave a workspace. Every test gets a new
 * server and four signed-in people, so a test can delete or overwrite demo workspaces without the
 * next one noticing. Most steps go through a client's commands and are then compared with the
 * answer or with the server's store. Where a test needs a bank account or a certain payer, it
 * writes the policy to the store first.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {findValue, type RunningServer, signInTo, startServer, TestClient} from '../../testing';

const {COLLECTION} = KORUNDKEYS;
/**
 * Stands for whichever workspace a test creates. Several tests use it again, which works because
 * each has a server of its own; on a shared one the second creation would be refused as a
 * duplicate.
 */
const COPY_ID = 'C0FFEE0000000001';

let server: RunningServer;
let people: Record<'leo' | 'maya' | 'priya' | 'tomas', TestClient>;

// Signing in is part of the setup, as the tests rely on the account IDs and sessions of these
// clients.
beforeEach(async () => {
    server = await startServer();
    const signIn = async (name: string) => {
        const client = new TestClient(server.url);
        await client.signIn(`${name}@example.com`);
        return client;
    };
    people = {leo: await signIn('leo'), maya: await signIn('maya'), priya: await signIn('priya'), tomas: await signIn('tomas')};
});
afterEach(() => server.close());

test('only the owner deletes a workspace, and only admins copy and describe it', async () => {
    const {leo, maya, priya, tomas} = people;
    const copy = {policyID: WORKSPACE_ID, targetPolicyID: COPY_ID, policyName: 'Copy', parts: '["members"]'};
    // An outsider and an ordinary member. Any code but 200 will do here, since the two may be
    // refused for different reasons.
    for (const client of [leo, priya]) {
        expect((await client.send('DuplicateWorkspace', copy)).jsonCode).not.toBe(200);
        expect((await client.send('UpdateWorkspaceDescription', {policyID: WORKSPACE_ID, description: 'Mine'})).jsonCode).not.toBe(200);
    }
    // Tomas joins this round only: being allowed to manage the workspace must not be enough to
    // delete it.
    for (const client of [leo, priya, tomas]) {
        expect((await client.send('DeleteWorkspace', {policyID: WORKSPACE_ID})).jsonCode).not.toBe(200);
    }
    const name = 'Larkspur Ateliers';
    // Renamed just before the deletion, so that the check at the end can tell the latest name from
    // an older one.
    await maya.send('UpdateWorkspaceGeneralSettings', {policyID: WORKSPACE_ID, workspaceName: name, currency: 'USD'});
    expect((await maya.send('DeleteWorkspace', {policyID: WORKSPACE_ID})).jsonCode).toBe(200);
    const {store} = server.services;
    expect(store.getPolicy(WORKSPACE_ID)).toBeUndefined();
    // Reports outlive their workspace and keep its last name. Those without a name are dropped by
    // flatMap; the rest must agree on this single one, and at least one must exist.
    expect(new Set(store.listReportsOfPolicy(WORKSPACE_ID).flatMap(({policyName}) => policyName || []))).toEqual(new Set([name]));
});

test('colleagues find workspaces that they may ask to join, and no longer wait for one that is deleted', async () => {
    const {leo, maya} = people;
    // Asks the server anew at each call, so the same line shows the state before the request,
    // after it and after the deletion.
    const find = async () => findValue(await leo.send('GetAccessiblePolicies'), KORUNDKEYS.JOINABLE_POLICIES)[WORKSPACE_ID];
    expect(await find()).toMatchObject({policyName: 'Larkspur Studio', policyOwner: 'maya@example.com', employeeCount: 3, hasPendingAccess: false});
    await leo.send('AskToJoinPolicy', {policyID: WORKSPACE_ID});
    expect(await find()).toMatchObject({hasPendingAccess: true});
    await maya.send('DeleteWorkspace', {policyID: WORKSPACE_ID});
    expect(await find()).toBeUndefined();
    // The asker's own entry for the workspace has to go too, or a request to join would stay open
    // for something that no longer exists.
    expect(server.services.store.getOwn(leo.accountID, memberKey(COLLECTION.POLICY, WORKSPACE_ID))).toBeUndefined();
    expect((await leo.send('ValidateUserAndGetAccessiblePolicies', {validateCode: '000000'})).jsonCode).not.toBe(200);
});

// Two phone numbers, and two addresses at one public mail domain. In neither pair does the shared
// form of login make the people colleagues.
test.each([
    ['+15005550100', '+15005550101'],
    ['ann@interia.pl', 'ben@interia.pl'],
])('%s and %s are strangers, and find nothing of each other', async (owner, stranger) => {
    const {accounts} = server.services;
    // Signs in with the login that the account holds, which need not be spelled like the text
    // passed to ensure.
    const [ann, ben] = [await signInTo(server, accounts.ensure(owner).login), await signInTo(server, accounts.ensure(stranger).login)];
    // Gives Ben something that he could find, as an empty list would otherwise prove nothing.
    await ann.send('CreateWorkspace', {policyID: COPY_ID, policyName: 'Just Ann'});
    expect(findValue(await ben.send('OpenApp'), KORUNDKEYS.ACCOUNT)).toMatchObject({hasAccessibleDomainPolicies: false, isFromPublicDomain: true});
    expect(findValue(await ben.send('GetAccessiblePolicies'), KORUNDKEYS.JOINABLE_POLICIES)).toEqual({});
    // Knowing the ID does not help either: the request is refused even when the list is bypassed.
    expect((await ben.send('AskToJoinPolicy', {policyID: COPY_ID})).jsonCode).not.toBe(200);
});

test('the copy of another admin belongs to them, and cannot pay from a bank account that is not theirs', async () => {
    const {tomas} = people;
    const key = memberKey(COLLECTION.POLICY, FESTIVAL_ID);
    const bank = {reimbursementChoice: 'reimburseYes', reimburser: 'maya@example.com', achAccount: {bankAccountID: 7, reimburser: 'maya@example.com'}} as const;
    const source = server.services.store.getPolicy(FESTIVAL_ID) as Policy;
    // Makes Tomas an admin, which copying requires, and keeps the other members as they were.
    const employeeList = {...source.employeeList, 'tomas@example.com': {email: 'tomas@example.com', role: 'admin'}} as const;
    // Written directly to the store, so the source pays from Maya's account without a real bank
    // account being set up.
    server.services.store.set(key, {...source, ...bank, employeeList});
    const parts = JSON.stringify(['members', 'workflows']);
    expect((await tomas.send('DuplicateWorkspace', {policyID: FESTIVAL_ID, targetPolicyID: COPY_ID, policyName: 'Copy', parts})).jsonCode).toBe(200);
    const copy = server.services.store.getPolicy(COPY_ID);
    // The choice changes from reimburseYes to reimburseManual, because the new owner has no claim
    // to the account behind it. Maya is still copied as a member.
    expect(copy).toMatchObject({owner: 'tomas@example.com', reimbursementChoice: 'reimburseManual', employeeList: {'maya@example.com': {}}});
    // Read one by one, so that a missing account and a missing payer are both stated outright.
    expect([copy?.achAccount, copy?.reimburser]).toEqual([undefined, undefined]);
});

test('neither the owner of a workspace nor who pays for it can leave it', async () => {
    const {maya, priya, tomas} = people;
    const {store} = server.services;
    const source = store.getPolicy(WORKSPACE_ID) as Policy;
    // Puts Tomas in the payer's place, so that he is held back for paying and not for owning.
    store.set(memberKey(COLLECTION.POLICY, WORKSPACE_ID), {...source, reimbursementChoice: 'reimburseYes', reimburser: 'tomas@example.com'});
    const leave = async (client: TestClient) => (await client.send('LeavePolicy', {policyID: WORKSPACE_ID})).jsonCode;
    // The calls run in this order: the owner and the payer get 403, and Priya, who is neither, may
    // go.
    expect([await leave(maya), await leave(tomas), await leave(priya)]).toEqual([403, 403, 200]);
});

test('whoever makes a workspace has somebody to call at once', async () => {
    const answer = await people.leo.send('CreateWorkspace', {policyID: COPY_ID, policyName: 'Just Leo'});
    // Looked for in the answer to the creation itself, so the app needs no second request before
    // it can show the contact.
    expect(findValue(answer, KORUNDKEYS.ACCOUNT).guideDetails).toEqual({email: CONST.EMAIL.GUIDES});
});
