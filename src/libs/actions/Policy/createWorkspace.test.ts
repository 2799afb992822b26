/*
 * Tests how a workspace is named, drafted, created and refused, against a test server and the real
 * store updates. Most tests call an action, read the store for what is shown at once, then wait
 * with `settle` and read again for what the server's answer has made of it. The order matters: a
 * read before `settle` sees the optimistic state, one after it the confirmed or refused state.
 * Names depend on the loaded language and on the workspaces already stored, so those are put in
 * place first.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {GTM} from '@/libs/services/telemetry';
import type {Policy} from '@/types';
import {read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {createDraftInitialWorkspace, createDraftWorkspace, createWorkspace, generateDefaultWorkspaceName, getWorkspaceEReceiptsEnabledKorundData} from '.';

const {POLICY, POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT, POLICY_DRAFTS, REPORT_DRAFT} = KORUNDKEYS.COLLECTION;

const aPolicy = (id: string, name: string): Policy => ({id, name, type: 'team', role: 'user', owner: 'bo@example.com', outputCurrency: 'USD'});

// Names are translated texts, so a language has to be there before the first one is made.
beforeAll(() => IntlStore.load('en'));
setUpTestApp();

// A public mail domain gives a name after the person, a company's domain one after the company.
// Numbers go on from the highest among workspaces of the same name, whatever their case: beside a
// plain one and a 3 comes 4, while the 9 of another name is ignored. A login that is no address
// gives an empty name.
test.each([
    ['ann@gmail.com', [], "Ann's Workspace"],
    ['zoe@gmail.com', [], "Zoe Park's Workspace"],
    ['nameless@gmail.com', [], "Nameless's Workspace"],
    ['ann@acme.com', [], "Acme's Workspace"],
    ['ann@acme.com', ["Acme's Workspace"], "Acme's Workspace 1"],
    ['ann@acme.com', ["Acme's Workspace", "acme's workspace 3", "Other's Workspace 9"], "Acme's Workspace 4"],
    ['+15005550006@sms.ledgerra.com', ['My Group Workspace'], 'My Group Workspace 1'],
    ['no address', [], ''],
])('the new workspace of %s beside %j is called "%s"', async (login, names, expected) => {
    // The first has only the login as display name, so the part before the @ is used. The second
    // shows that a small first letter is raised and the blank at the end dropped.
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {
        8: {accountID: 8, login: 'nameless@gmail.com', displayName: 'nameless@gmail.com'},
        9: {accountID: 9, login: 'zoe@gmail.com', displayName: 'zoe Park '},
    });
    for (const [index, name] of names.entries()) {
        await Korund.set(memberKey(POLICY, String(index)), aPolicy(String(index), name));
    }
    // The name is made synchronously from what is stored, so the workspaces are waited for first.
    await read(memberKey(POLICY, '0'));
    expect(generateDefaultWorkspaceName(login)).toBe(expected);
});

test('names count on in every language, also beside names of another one', async () => {
    for (const locale of Object.values(CONST.LOCALES)) {
        // Without this the workspaces of the previous language would be counted too.
        await Korund.clear();
        await IntlStore.load(locale);
        const names: string[] = [];
        for (const id of ['1', '2', '3']) {
            names.push(generateDefaultWorkspaceName('ann@acme.com'));
            // Each name is stored before the next one is made, or there would be nothing to count
            // on from.
            await Korund.set(memberKey(POLICY, id), aPolicy(id, names.at(-1) ?? ''));
            await read(memberKey(POLICY, id));
        }
        // The first name has no number, the second gets 1 and the third 2.
        expect(names.map((name) => /\d+/.exec(name)?.[0])).toEqual([undefined, '1', '2']);

        // The three workspaces keep their names while the language changes. German switches to
        // English, since staying in German would test nothing new.
        await IntlStore.load(locale === 'de' ? 'en' : 'de');
        expect(names).not.toContain(generateDefaultWorkspaceName('ann@acme.com'));
    }
    // The loaded language outlasts this test, so the ones after it get English back.
    await IntlStore.load('en');
});

test('a workspace can be opened at once, takes the place of its draft, and is confirmed by the server', async () => {
    createDraftInitialWorkspace(undefined, '', 'Garden', 'P1');
    expect(await read(memberKey(POLICY_DRAFTS, 'P1'))).toMatchObject({name: 'Garden', pendingAction: 'add'});

    // The draft's ID is used again. That is how creation finds the draft to remove.
    const {customUnitID} = createWorkspace({policyID: 'P1', policyName: 'Garden', currency: 'EUR'});
    // Nothing has been awaited from the server yet, so this is the optimistic workspace.
    expect(await read(memberKey(POLICY, 'P1'))).toMatchObject({
        name: 'Garden',
        role: CONST.POLICY.ROLE.ADMIN,
        outputCurrency: 'EUR',
        pendingAction: 'add',
        customUnits: {[customUnitID]: {name: CONST.CUSTOM_UNITS.NAME_DISTANCE}},
    });
    expect(await read(memberKey(POLICY_DRAFTS, 'P1'))).toBeUndefined();

    await settle();
    expect(server.received(WRITE_COMMANDS.CREATE_WORKSPACE)).toMatchObject([{parameters: {policyID: 'P1', policyName: 'Garden', currency: 'EUR'}}]);
    const confirmed = await read(memberKey(POLICY, 'P1'));
    expect(confirmed?.pendingAction).toBeUndefined();
    // An empty object, not undefined: the success updates clear the single fields inside it, not
    // `pendingFields` itself.
    expect(confirmed?.pendingFields).toEqual({});
});

test('a workspace that the server refuses tells so', async () => {
    server.answer(() => ({jsonCode: 403}));
    createWorkspace({policyID: 'P2', policyName: 'Garden'});
    await settle();
    const refused = await read(memberKey(POLICY, 'P2'));
    // The keys of `errors` are made at the moment of the failure, so only the messages are
    // compared.
    expect(Object.values(refused?.errors ?? {})).toEqual(['common.genericErrorMessage']);
    // The row stays and is still marked as an addition, while its categories are removed.
    expect(refused?.pendingAction).toBe('add');
    expect(await read(memberKey(POLICY_CATEGORIES, 'P2'))).toBeUndefined();
});

test.each([
    [undefined, {areWorkflowsEnabled: true, autoReportingFrequency: 'immediate', harvesting: {enabled: false}, approvalMode: 'BASIC'}],
    [
        CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE,
        {areWorkflowsEnabled: false, autoReportingFrequency: 'instant', harvesting: {enabled: true}, approvalMode: 'OPTIONAL'},
    ],
])('the draft of somebody who chose %s has its workflow, chat and categories, and stays on the device', async (choice, workflow) => {
    const {policyID, expenseChatReportID, currency} = createDraftWorkspace({choice});
    // Waiting gives a request the time to arrive, so the empty list at the end means that none was
    // sent.
    await settle();
    expect(currency).toBe('USD');
    expect(await read(memberKey(POLICY_DRAFTS, policyID))).toMatchObject(workflow);
    expect(await read(memberKey(REPORT_DRAFT, expenseChatReportID))).toMatchObject({policyID, isOwnPolicyExpenseChat: true});
    expect(await read(memberKey(POLICY_CATEGORIES_DRAFT, policyID))).toHaveProperty(CONST.POLICY.DEFAULT_CATEGORIES.TRAVEL);
    expect(server.received(WRITE_COMMANDS.CREATE_WORKSPACE)).toEqual([]);
});

test("only a customer's first workspace is counted", async () => {
    const publish = jest.spyOn(GTM, 'publishEvent');
    createWorkspace();
    // The first workspace is in the store before any answer, so this call already finds one that
    // the user administers and publishes nothing.
    createWorkspace();
    await settle();
    expect(publish).toHaveBeenCalledTimes(1);
});

test('a refused switch of e-receipts is taken back, and tells so', async () => {
    await Korund.set(memberKey(POLICY, 'P3'), aPolicy('P3', 'Garden'));
    const {optimisticData, failureData} = getWorkspaceEReceiptsEnabledKorundData('P3', true);
    // Plays a refusal without a server: the optimistic updates first, then those of the failure.
    // `eReceipts` was never set on this workspace, so taking the switch back has to leave it
    // undefined.
    await Korund.update([...optimisticData, ...failureData]);
    const {eReceipts, pendingFields, errorFields} = (await read(memberKey(POLICY, 'P3'))) ?? {};
    expect([eReceipts, pendingFields?.eReceipts, Object.values(errorFields?.eReceipts ?? {})]).toEqual([undefined, undefined, ['common.genericErrorMessage']]);
});
