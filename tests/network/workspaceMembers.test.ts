import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, Report} from '@/types';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {confirmSetupIntent} from '../../server/records/banks/setupIntents';
import {findDifferences, findErrors, findPending} from './compareRecords';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';

const {ADMIN, USER} = CONST.POLICY.ROLE;
const {COLLECTION} = KORUNDKEYS;
const POLICY_KEY = memberKey(COLLECTION.POLICY, WORKSPACE_ID);
const [MAYA, TOMAS, PRIYA, LEO, NOOR] = ['maya', 'tomas', 'priya', 'leo', 'noor'].map((name) => `${name}@example.com`) as [
    string,
    string,
    string,
    string,
    string,
];

const loadActions = () => ({
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
    ...(require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features')),
    ...(require('@/libs/actions/Policy/plan') as typeof import('@/libs/actions/Policy/plan')),
    ...(require('@/libs/actions/BankAccounts/followRole') as typeof import('@/libs/actions/BankAccounts/followRole')),
});
const world = setUpTestWorld(loadActions);

type Device = TestDevice<ReturnType<typeof loadActions>>;
type Step = (device: Device) => unknown;

const getStored = () => world.server.services.store.getPolicy(WORKSPACE_ID);

/** Empty when the device has the workspace as the server has it, but for its errors. */
async function findPolicyDifferences(device: Device): Promise<string[]> {
    const withoutOwnRole = (policy: Policy | undefined) => ({policy: {...policy, role: undefined}});
    const shown = withoutOwnRole(await device.read(POLICY_KEY));
    // A switch that is off and one that was never on are the same.
    return findDifferences(shown, withoutOwnRole(getStored())).filter((line) => !/errors|errorFields|pendingFields|false\}?, not undefined/.test(line));
}

/** What each chain of offline steps comes to when nothing, or one step, is refused. */
async function playChain(steps: Step[], refused: number | undefined): Promise<Device> {
    const maya = await world.signIn('maya');
    await maya.goOffline();
    for (const [index, step] of steps.entries()) {
        if (index === refused) {
            await world.refuseWritesOf(maya, () => step(maya));
        } else {
            await step(maya);
        }
    }
    await maya.goOnline();
    await world.settle();
    return maya;
}

const invite =
    (login: string, accountID: number): Step =>
    ({actions}) =>
        actions.addMembersToWorkspace({[login]: accountID}, 'Welcome', WORKSPACE_ID, USER);
const remove =
    (...logins: string[]): Step =>
    ({actions}) =>
        actions.removeMembers(WORKSPACE_ID, logins);
const promote =
    (login: string): Step =>
    ({actions}) =>
        actions.updateWorkspaceMembersRole(WORKSPACE_ID, [login], ADMIN);
const switchRules =
    (enabled: boolean): Step =>
    ({actions}) =>
        actions.enablePolicyRules(WORKSPACE_ID, enabled);
const switchTaxes =
    (enabled: boolean): Step =>
    ({actions}) =>
        actions.enablePolicyTaxes(WORKSPACE_ID, enabled);

/** Rules belong to the upper plan. */
const upgrade: Step = ({actions}) => actions.upgradeToCorporate(WORKSPACE_ID);

const CHAINS: Record<string, Step[]> = {
    'invited and removed': [invite(LEO, 104), remove(LEO)],
    'a stranger invited and removed': [invite(NOOR, 990_001), remove(NOOR)],
    'removed and invited again': [remove(PRIYA), invite(PRIYA, 103)],
    'invited and made an admin': [invite(NOOR, 990_001), promote(NOOR)],
    'two invited one after the other': [invite(LEO, 104), invite(NOOR, 990_001)],
    'made an admin and removed': [promote(PRIYA), remove(PRIYA)],
    'rules on and off': [upgrade, switchRules(true), switchRules(false)],
    'rules off and on': [upgrade, switchRules(false), switchRules(true)],
    'to the upper plan and back': [upgrade, ({actions}) => actions.downgradeToTeam(WORKSPACE_ID)],
    'taxes on, off and on': [switchTaxes(true), switchTaxes(false), switchTaxes(true)],
};

test.each(Object.entries(CHAINS).flatMap(([name, steps]) => [undefined, ...steps.keys()].map((refused) => [name, refused ?? 'none', steps, refused] as const)))(
    'offline: %s, refused: %s',
    async (_name, _refused, steps, refused) => {
        const device = await playChain(steps, refused);
        // Whoever could not be invited stays in the list beside the error.
        const failed = Object.entries((await device.read(POLICY_KEY))?.employeeList ?? {}).filter(
            ([, {errors, pendingAction}]) => errors && pendingAction === 'add',
        );
        const differences = (await findPolicyDifferences(device)).filter((line) => !failed.some(([login]) => line.includes(login)));
        expect(differences).toEqual([]);
        const records = await device.readRecords();
        expect(findPending(records).filter((line) => !failed.some(([login]) => line.includes(login)))).toEqual([]);
        if (refused === undefined) {
            expect(findErrors(records)).toEqual([]);
        }
        const chats = world.server.services.store.listReportsOfPolicy(WORKSPACE_ID).filter(({type}) => type === 'chat');
        const known = chats.filter(({reportID}) => world.server.services.store.isReportMember(reportID, device.accountID));
        const ofChats = await device.findDifferencesFromServer(...known.map(({reportID}) => reportID));
        // Nobody has opened the chats, so the device has only the newest message of each. The other two are its own.
        expect(ofChats.filter((line) => !/^reportActions_|lastReadTime|oldPolicyName/.test(line))).toEqual([]);
        const people = Object.values((await device.read(KORUNDKEYS.PERSONAL_DETAILS_LIST)) ?? {});
        expect(people.filter((person) => person?.isOptimisticPersonalDetail).length).toBe(failed.some(([login]) => login === NOOR) ? 1 : 0);
    },
);

test('whoever is invited by another of their addresses is one member, and stays what they are', async () => {
    const {accounts} = world.server.services;
    const [maya, leo, tomas] = [await world.signIn('maya'), accounts.findByLogin(LEO), accounts.findByLogin(TOMAS)];
    accounts.addOtherLogin(leo?.accountID ?? 0, 'leo@work.example', true);
    accounts.addOtherLogin(tomas?.accountID ?? 0, 'tomas@work.example', true);
    maya.actions.addMembersToWorkspace({'leo@work.example': 990_001, 'tomas@work.example': 990_002}, 'Welcome', WORKSPACE_ID, USER);
    await world.settle();
    const {employeeList = {}} = (await maya.read(POLICY_KEY)) ?? {};
    expect(Object.keys(employeeList)).toEqual([MAYA, TOMAS, PRIYA, LEO]);
    expect(employeeList).toMatchObject({[TOMAS]: {role: ADMIN}, [LEO]: {role: USER, invitedSecondaryLogin: 'leo@work.example'}});
    expect(await findPolicyDifferences(maya)).toEqual([]);
    expect(findPending(await maya.readRecords())).toEqual([]);
});

/** Priya and Tomas approve for others, Tomas exports, and Leo is a member. */
async function prepareApprovers(maya: Device) {
    const {store} = world.server.services;
    maya.actions.addMembersToWorkspace({[LEO]: 104}, 'Welcome', WORKSPACE_ID, USER);
    await world.settle();
    const policy = getStored();
    store.set(POLICY_KEY, {
        ...policy,
        approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED,
        approver: PRIYA,
        technicalContact: TOMAS,
        connections: {xero: {config: {export: {exporter: TOMAS}}}},
        employeeList: {
            ...policy?.employeeList,
            [LEO]: {email: LEO, role: USER, submitsTo: TOMAS},
            [TOMAS]: {email: TOMAS, role: ADMIN, submitsTo: PRIYA, forwardsTo: PRIYA},
        },
    } as Policy);
    await maya.loadData();
}

test('two approvers are removed at once, and nobody who has left approves, exports or looks after anything', async () => {
    const maya = await world.signIn('maya');
    await prepareApprovers(maya);
    await maya.goOffline();
    maya.actions.removeMembers(WORKSPACE_ID, [MAYA, PRIYA, TOMAS]);
    const shown = JSON.stringify({...(await maya.read(POLICY_KEY)), employeeList: {[LEO]: (await maya.read(POLICY_KEY))?.employeeList?.[LEO]}});
    expect(shown).not.toMatch(/priya|tomas/);
    await maya.goOnline();
    await world.settle();
    expect(Object.keys(getStored()?.employeeList ?? {})).toEqual([MAYA, LEO]);
    expect(JSON.stringify(getStored())).not.toMatch(/priya|tomas/);
    expect(await findPolicyDifferences(maya)).toEqual([]);
});

test('whoever is removed loses the workspace and its rooms, and still reads their own reports', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID: chatID} = world.findExpenseChat(priya);
    const report = world.findReport(
        priya,
        ({type, ownerAccountID, policyID}) => type === 'expense' && ownerAccountID === priya.accountID && policyID === WORKSPACE_ID,
    );
    const rooms = world.server.services.store
        .listReportsFor(priya.accountID)
        .filter(
            ({policyID, type, ownerAccountID, parentReportID}) =>
                policyID === WORKSPACE_ID && type === 'chat' && !parentReportID && ownerAccountID !== priya.accountID,
        );
    expect(rooms.length).toBeGreaterThan(0);
    maya.actions.removeMembers(WORKSPACE_ID, [PRIYA]);
    await world.settle();
    expect(await priya.read(POLICY_KEY)).toBeUndefined();
    for (const {reportID} of rooms) {
        expect(await priya.read(memberKey(COLLECTION.REPORT, reportID))).toBeUndefined();
    }
    expect((await priya.read(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, chatID)))?.private_isArchived).toBeTruthy();
    await priya.openReport(report.reportID);
    expect(await priya.findDifferencesFromServer(report.reportID)).toEqual([]);

    // Back again, she finds the same chat.
    maya.actions.addMembersToWorkspace({[PRIYA]: priya.accountID}, 'Welcome back', WORKSPACE_ID, USER);
    await world.settle();
    expect((await priya.read(POLICY_KEY))?.name).toBe('Larkspur Studio');
    expect((await priya.read(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, chatID)))?.private_isArchived).toBeUndefined();
    expect(await priya.read(memberKey(COLLECTION.REPORT, chatID))).toMatchObject({lastMessageText: 'Welcome back'});
});

const CARD = {
    cardNumber: '4111 1111 1111 1111',
    cardMonth: '12',
    cardYear: '2030',
    cardCVV: 'code987',
    addressName: 'Tomas',
    addressZip: '97201',
    currency: 'USD',
};

test.each(['removed', 'demoted'])('the papers of the bank set-up leave the device of somebody who was %s while offline, and no other', async (how) => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const {FORMS, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
    const answers = {firstName: 'Maya', dob: '1988-02-03', requestorAddressStreet: '1 Quay'};
    promote(TOMAS)(maya);
    await world.settle();
    for (const device of [maya, tomas]) {
        device.actions.followRoleInSetUp();
        await device.app.Korund.set(REIMBURSEMENT_ACCOUNT, {achData: {policyID: WORKSPACE_ID, ...answers}});
        await device.app.Korund.set(FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT, answers);
    }
    await tomas.goOffline();
    if (how === 'removed') {
        remove(TOMAS)(maya);
    } else {
        maya.actions.updateWorkspaceMembersRole(WORKSPACE_ID, [TOMAS], USER);
    }
    await world.settle();
    await tomas.goOnline();
    await world.settle();
    const readPapers = async (device: Device) => [await device.read(REIMBURSEMENT_ACCOUNT), await device.read(FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT)];
    expect(await readPapers(tomas)).toEqual([undefined, undefined]);
    expect(await readPapers(maya)).toMatchObject([{achData: answers}, answers]);
});

test('an admin takes a workspace over: a card first, then one question after the other', async () => {
    const tomas = await world.signIn('tomas');
    const ask = async (act: () => unknown) => {
        act();
        await world.settle();
        const {errorFields, isLoading, isChangeOwnerFailed, isChangeOwnerSuccessful, owner} = (await tomas.read(POLICY_KEY)) ?? {};
        return {open: Object.keys(errorFields?.changeOwner ?? {}), isLoading, isChangeOwnerFailed, isChangeOwnerSuccessful, owner};
    };
    const refused = {isLoading: false, isChangeOwnerFailed: true, isChangeOwnerSuccessful: false, owner: MAYA};
    const request = () => tomas.actions.requestWorkspaceOwnerChange(WORKSPACE_ID, tomas.accountID, TOMAS);
    for (const trouble of ['amountOwed', 'subscription']) {
        await world.order({do: 'troubleOutside', system: 'billing', trouble});
    }
    expect(await ask(request)).toEqual({...refused, open: ['noBillingCard']});
    tomas.actions.clearWorkspaceOwnerChangeFlow(WORKSPACE_ID);

    expect(await ask(() => tomas.actions.addBillingCardAndRequestPolicyOwnerChange(WORKSPACE_ID, CARD))).toEqual({...refused, open: ['amountOwed']});
    expect(await ask(request)).toEqual({...refused, open: ['subscription']});
    expect(await ask(request)).toEqual({open: [], isLoading: false, isChangeOwnerFailed: false, isChangeOwnerSuccessful: true, owner: TOMAS});
    expect(getStored()).toMatchObject({owner: TOMAS, ownerAccountID: tomas.accountID});
    expect(JSON.stringify(await tomas.readRecords())).not.toMatch(/4111 1111|code987/);
});

test('a payment card never waits in the queue, and offline the change of owner fails at once', async () => {
    const tomas = await world.signIn('tomas');
    await tomas.goOffline();
    jest.mocked(globalThis.fetch).mockRejectedValue(new TypeError('Failed to fetch'));
    tomas.actions.addBillingCardAndRequestPolicyOwnerChange(WORKSPACE_ID, CARD);
    const waiting = await tomas.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE);
    expect(waiting).toEqual({});
    await waitUntil('the change has failed', async () => !!(await tomas.read(POLICY_KEY))?.isChangeOwnerFailed);
    expect(JSON.stringify(await tomas.readRecords())).not.toMatch(/4111 1111|code987/);
});

test('a card whose bank wants a second proof pays for the workspace once that is given, and not before', async () => {
    const tomas = await world.signIn('tomas');
    const before = await tomas.read(POLICY_KEY);
    tomas.actions.addBillingCardAndRequestPolicyOwnerChange(WORKSPACE_ID, {...CARD, currency: 'EUR'});
    await waitUntil('the card is there', async () => !!(await tomas.read(KORUNDKEYS.FUND_LIST)));
    expect(await tomas.read(POLICY_KEY)).toEqual(before);
    tomas.actions.verifySetupIntentAndRequestPolicyOwnerChange(WORKSPACE_ID);
    await world.settle();
    expect((await tomas.read(POLICY_KEY))?.owner).not.toBe(TOMAS);

    const cards = Object.values((await tomas.read(KORUNDKEYS.FUND_LIST)) ?? {});
    const setupIntentID = cards.map((card) => card.accountData?.additionalData?.setupIntentID).find(Boolean);
    expect(confirmSetupIntent(world.server.services.store, setupIntentID ?? '')).toBe(true);
    tomas.actions.verifySetupIntentAndRequestPolicyOwnerChange(WORKSPACE_ID);
    await world.settle();
    expect(await tomas.read(POLICY_KEY)).toMatchObject({owner: TOMAS, isChangeOwnerSuccessful: true});
});

test('the last bill is worked out, shown and paid', async () => {
    const ines = await world.signIn('ines');
    const isDue = () => ines.read(KORUNDKEYS.SHOULD_BILL_WHEN_DOWNGRADING);
    await ines.actions.calculateBillNuvo();
    expect([await isDue(), await ines.read(KORUNDKEYS.IS_LOADING_BILL_WHEN_DOWNGRADE)]).toEqual([true, false]);
    ines.actions.payAndDowngrade();
    await world.settle();
    expect(await isDue()).toBe(false);
    expect(await ines.read(KORUNDKEYS.BILLING_RECEIPT_DETAILS)).toMatchObject({isLoading: false, formattedAmount: '$16.20'});
});

test('a chat that was closed and is open again is open for an admin who comes back to it', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const act = async (step: Step) => {
        step(maya);
        await world.settle();
    };
    await act(invite(LEO, 104));
    const isOfLeo = ({chatType, ownerAccountID}: Report) => chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === 104;
    const {reportID} = world.findReport(tomas, isOfLeo);
    const isClosed = () => !!tomas.app.Korund.get(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID))?.private_isArchived;
    await act(remove(LEO));
    expect(isClosed()).toBe(true);
    await act(({actions}) => actions.updateWorkspaceMembersRole(WORKSPACE_ID, [TOMAS], USER));
    await act(invite(LEO, 104));
    await act(promote(TOMAS));
    expect(tomas.app.Korund.get(memberKey(COLLECTION.REPORT, reportID))).toBeDefined();
    expect(isClosed()).toBe(false);
});
