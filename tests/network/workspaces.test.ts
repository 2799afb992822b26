/*
 * Drives signed-in devices through the life of a workspace and compares what they store with what
 * the server stores. A test signs people in, often cuts the connection, calls actions, reconnects
 * and lets the world settle, then reads records straight from the devices and, in several tests,
 * from the server too. One world and its beforeWrite hook are shared by the tests. The order of
 * steps carries the meaning: a snapshot is taken before the first action, and a refusal is
 * arranged before the device goes back online, because the waiting commands leave then.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {NewWorkspaceOptions} from '@/libs/actions/Policy';
import {DUPLICATION_PARTS} from '@/libs/model/PolicyUtils/facts/duplication';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {findDifferences, findErrors, findPending, type Records} from './compareRecords';
import {loadMoneyActions, spend} from './money/expenseActions';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

// Workspaces from their creation to their end, in chains that begin without a connection.

const {COLLECTION} = KORUNDKEYS;
const {ARCHIVE_REASON, CHAT_TYPE} = CONST.REPORT;

/**
 * The requires stand inside the function so that these modules load when the test world asks for
 * them, not when this file is read. The results are merged into one object, so if two modules
 * export the same name, the later one wins.
 */
const loadActions = () => ({
    ...loadMoneyActions(),
    ...(require('@/libs/actions/Locale') as typeof import('@/libs/actions/Locale')),
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding')),
    ...(require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features')),
    ...(require('@/libs/model/ReportPrimaryActionUtils') as typeof import('@/libs/model/ReportPrimaryActionUtils')),
    ...(require('@/libs/model/ReportSecondaryActionUtils') as typeof import('@/libs/model/ReportSecondaryActionUtils')),
    ...(require('@/libs/model/ReportUtils/rights/editExpense') as typeof import('@/libs/model/ReportUtils/rights/editExpense')),
});
const world = setUpTestWorld(loadActions);

/**
 * Derived from loadActions, so a module that is added there appears in device.actions without a
 * change here.
 */
type Device = TestDevice<ReturnType<typeof loadActions>>;

/**
 * Reads the device's own copy, not the server's, and gives undefined once the workspace is gone.
 * That is why the tests use it both for what is shown offline and for what remains.
 */
const readPolicy = ({app}: Pick<Device, 'app'>, policyID: string) => app.Korund.get(memberKey(COLLECTION.POLICY, policyID));

/**
 * A missing record and a missing flag both count as not archived.
 */
const isArchived = ({app}: Device, reportID: string) => !!app.Korund.get(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID))?.private_isArchived;

/** What a person has, without what the device notes for itself. */
async function readOwn(device: Device): Promise<Records> {
    // These are compared as beginnings of keys, so a collection's name leaves out each of its
    // members. Without the filter, bookkeeping such as queued writes would show up as a difference
    // between two snapshots.
    const notes = [
        COLLECTION.REPORT_METADATA,
        COLLECTION.REPORT_ACTIONS_PAGES,
        COLLECTION.QUEUED_WRITE,
        COLLECTION.HELD_BACK_KORUND_UPDATES,
        'persisted',
        'network',
    ];
    return Object.fromEntries(Object.entries(await device.readRecords()).filter(([key]) => !notes.some((note) => key.startsWith(note))));
}

/** Counts what reaches the server. */
function listCommands(): string[] {
    // The caller gets this same array and reads it later, after the hook has filled it. Call this
    // before the actions whose commands matter, since earlier ones are not recorded.
    const commands: string[] = [];
    // This assignment replaces a hook that was set before.
    world.beforeWrite = (command) => commands.push(command);
    return commands;
}

/**
 * The options are spread last, so a test can override the name and the currency. Without options
 * the workspace is called Garden and uses EUR.
 */
function create({actions}: Device, options: NewWorkspaceOptions = {}) {
    return actions.createWorkspace({policyName: 'Garden', currency: 'EUR', ...options});
}

test('made, renamed and used without a connection, a workspace is whole on every device afterwards', async () => {
    const maya = await world.signIn('maya');
    // The second sign-in of the same person stands for another device that stays online
    // throughout. It comes first in the array, so the commands are counted only from after it.
    const [tablet, commands] = [await world.signIn('maya'), listCommands()];
    await maya.goOffline();
    const {ARE_TAGS_ENABLED} = CONST.POLICY.MORE_FEATURES;
    // The ids come back at once, although nothing can be sent, and the following offline actions
    // build on them.
    const {policyID, expenseChatReportID, adminsChatReportID} = create(maya, {featuresMap: [{id: ARE_TAGS_ENABLED, enabled: true}]});
    maya.actions.createPolicyTag(policyID, 'Roses');
    maya.actions.updateGeneralSettings(policyID, 'Orchard');
    // Two renames in a row while the creation still waits: the last name must win, and the
    // workspace must still be marked as being added.
    maya.actions.updateGeneralSettings(policyID, 'Orchard House');
    const {reportID} = spend(maya, {reportID: expenseChatReportID}, {currency: 'EUR'});
    expect(readPolicy(maya, policyID)).toMatchObject({name: 'Orchard House', pendingAction: 'add'});
    // The tasks are found by their parent, the admins chat. There must be at least four of them
    // before the server has answered.
    const tasks = Object.values(maya.app.Korund.getAll(COLLECTION.REPORT)).filter((report) => report?.parentReportID === adminsChatReportID);
    expect(tasks.length).toBeGreaterThan(3);

    // Restarting before reconnecting proves that the waiting changes come back from storage and
    // not from memory.
    await maya.restart();
    await maya.goOnline();
    await world.settle();
    // No rename may reach the server as a command of its own, yet the devices below must show
    // Orchard House. The new name therefore has to travel with the creation.
    expect(commands).not.toContain(WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS);
    const records = await maya.readRecords();
    expect([...findErrors(records), ...findPending(records)]).toEqual([]);
    expect(await maya.findDifferencesFromServer(adminsChatReportID, expenseChatReportID, reportID)).toEqual([]);
    // The tablet had to receive the changes while it was signed in, whereas the fresh sign-in gets
    // them from the server afterwards. Both routes must end in the same records.
    for (const device of [tablet, await world.signIn('maya')]) {
        expect(readPolicy(device, policyID)).toMatchObject({name: 'Orchard House', outputCurrency: 'EUR', role: 'admin'});
        expect(device.app.Korund.get(memberKey(COLLECTION.POLICY_TAGS, policyID))).toMatchObject({Tag: {required: false, tags: {Roses: {enabled: true}}}});
        // The total of an expense report is stored as a negative number. The 1250 comes from the
        // defaults of spend, as the test passes only a currency.
        expect(device.app.Korund.get(memberKey(COLLECTION.REPORT, reportID))).toMatchObject({policyID, total: -1250});
    }
});

test('a workspace that is made in German begins with German names, the same here and on the server', async () => {
    const maya = await world.signIn('maya');
    // The language has to be in place before the workspace is made, because the names are read
    // right after the creation.
    await maya.app.IntlStore.load('de');
    maya.actions.setLocale('de', 'en');
    const {policyID, customUnitID} = create(maya);
    const key = memberKey(COLLECTION.POLICY_CATEGORIES, policyID);
    // Taken before the world settles, so these are the names the device made up by itself.
    const shown = Object.keys(maya.app.Korund.get(key) ?? {});
    await world.settle();
    maya.actions.enablePolicyTaxes(policyID, true);
    await world.settle();
    const {store} = world.server.services;
    // Two comparisons in one: the device's first names equal the server's, and the device's names
    // after the answer equal its first ones. The keys are compared as lists, so their order counts
    // too.
    expect([shown, Object.keys(maya.app.Korund.get(key) ?? {})]).toEqual([Object.keys(store.get(key) ?? {}), shown]);
    expect(shown).toContain('Reisen');
    const policy = readPolicy(maya, policyID);
    // The tax rates are compared as a whole with the server's, while the check below looks at a
    // few chosen values.
    expect(policy).toEqual(expect.objectContaining({taxRates: store.getPolicy(policyID)?.taxRates}));
    expect(policy).toMatchObject({
        taxRates: {taxes: {id_TAX_EXEMPT: {name: 'Steuerfrei'}}},
        customUnits: {[customUnitID]: {attributes: {unit: 'km'}}},
        mccGroup: {taxi: {category: 'Reisen'}},
    });
});

test('a new currency goes behind the creation that waits, and takes the rates along', async () => {
    const maya = await world.signIn('maya');
    await maya.goOffline();
    const {policyID, customUnitID, customUnitRateID} = create(maya);
    maya.actions.updateGeneralSettings(policyID, 'Garden', 'GBP');
    // This call names no currency, so it must leave the GBP of the call before it alone.
    maya.actions.updateGeneralSettings(policyID, 'Orchard');
    await maya.goOnline();
    await world.settle();
    // The workspace began in EUR. The rate inside the distance unit has to follow to GBP, or the
    // unit would keep a currency the workspace no longer uses.
    const expected = {name: 'Orchard', outputCurrency: 'GBP', customUnits: {[customUnitID]: {rates: {[customUnitRateID]: {currency: 'GBP'}}}}};
    expect(readPolicy(maya, policyID)).toMatchObject(expected);
    expect(world.server.services.store.getPolicy(policyID)).toMatchObject(expected);
});

test('of a refused creation only the row stays, which tells why, and nothing once it is closed', async () => {
    const maya = await world.signIn('maya');
    // Must be read before the creation, because the last check compares with this state.
    const before = await readOwn(maya);
    await maya.goOffline();
    const {policyID, expenseChatReportID, adminsChatReportID} = create(maya);
    maya.actions.setDefaultWorkspace(policyID);
    maya.actions.updateGeneralSettings(policyID, 'Orchard');
    spend(maya, {reportID: expenseChatReportID}, {currency: 'EUR'});
    // The draft is written straight to storage and points at the new workspace. It shows what
    // happens to unfinished work that refers to something refused.
    const draftKey = memberKey(COLLECTION.TRANSACTION_DRAFT, '1');
    await maya.app.Korund.set(draftKey, {transactionID: '1', amount: 5, participants: [{policyID, reportID: expenseChatReportID}]} as never);
    // Has to come before goOnline, or the creation would be sent and accepted first.
    await world.refuse(WRITE_COMMANDS.CREATE_WORKSPACE);
    await maya.goOnline();
    await world.settle();
    // The row keeps the name from the later rename, not Garden, and carries exactly one error.
    const row = readPolicy(maya, policyID);
    expect(row).toMatchObject({name: 'Orchard', pendingAction: 'add'});
    expect(Object.values(row?.errors ?? {})).toEqual(['common.genericErrorMessage']);
    expect(maya.app.Korund.get(memberKey(COLLECTION.REPORT, adminsChatReportID))).toBeUndefined();

    maya.actions.dismissWorkspaceError(policyID, row?.pendingAction);
    await world.settle();
    // The draft survives with its amount of 5 and loses only its participants, which pointed at
    // the workspace.
    expect(maya.app.Korund.get(draftKey)).toMatchObject({amount: 5});
    expect(maya.app.Korund.get(draftKey)?.participants).toBeUndefined();
    // The draft was not in the first snapshot, so it must go before the comparison.
    await maya.app.Korund.set(draftKey, null);
    // Searching the whole text finds the id in keys and in values at any depth, such as a default
    // workspace that still points to it.
    expect(JSON.stringify(await readOwn(maya))).not.toContain(policyID);
    expect(findDifferences(await readOwn(maya), before)).toEqual([]);
});

test('a workspace that is deleted before it was sent never was', async () => {
    const maya = await world.signIn('maya');
    const before = await readOwn(maya);
    const commands = listCommands();
    await maya.goOffline();
    const {policyID} = create(maya);
    maya.actions.updateGeneralSettings(policyID, 'Orchard', 'GBP');
    maya.actions.deleteWorkspace(policyID);
    // Checked while still offline: creating, changing and deleting must cancel out on the device
    // without help from the server.
    expect(findDifferences(await readOwn(maya), before)).toEqual([]);
    await maya.goOnline();
    await world.settle();
    // The filter looks at workspace commands alone, so others may still be sent.
    expect(commands.filter((command) => command.includes('Workspace'))).toEqual([]);
    expect(findDifferences(await readOwn(maya), before)).toEqual([]);
});

// With undefined nothing is refused. The other two runs refuse either the creation or the
// deletion.
test.each([undefined, WRITE_COMMANDS.CREATE_WORKSPACE, WRITE_COMMANDS.DELETE_WORKSPACE])(
    'one that is deleted with an expense in it is gone, or says why not (refused: %s)',
    async (refused) => {
        const maya = await world.signIn('maya');
        await maya.goOffline();
        const {policyID, expenseChatReportID} = create(maya);
        spend(maya, {reportID: expenseChatReportID}, {currency: 'EUR'});
        maya.actions.deleteWorkspace(policyID);
        // Unlike an empty workspace that was never sent, one with an expense stays as a row marked
        // for deletion until the server answers.
        expect(readPolicy(maya, policyID)?.pendingAction).toBe('delete');
        if (refused) {
            await world.refuse(refused);
        }
        await maya.goOnline();
        await world.settle();
        const row = readPolicy(maya, policyID);
        // Without a refusal the row is gone, has no errors and its chat is archived. With either
        // refusal the row is there with an error and the chat is open.
        expect(!!row).toBe(!!refused);
        expect(Object.keys(row?.errors ?? {}).length > 0).toBe(!!refused);
        expect(isArchived(maya, expenseChatReportID)).toBe(!refused);
        maya.actions.dismissWorkspaceError(policyID, row?.pendingAction);
        // Closing the error of a refused creation removes the row. After a refused deletion the
        // workspace still exists, so the row stays.
        expect(!!readPolicy(maya, policyID)).toBe(refused === WRITE_COMMANDS.DELETE_WORKSPACE);
    },
);

test('a deleted workspace is gone for everybody, and its chats can be read', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const chat = world.findExpenseChat(priya);
    const {reportID} = spend(priya, chat);
    await world.settle();
    maya.actions.deleteWorkspace(WORKSPACE_ID);
    await world.settle();
    // The third device signs in after the deletion and so depends on what the server still hands
    // out.
    for (const device of [maya, priya, await world.signIn('priya')]) {
        expect(readPolicy(device, WORKSPACE_ID)).toBeUndefined();
        expect(device.app.Korund.get(memberKey(COLLECTION.POLICY_CATEGORIES, WORKSPACE_ID))).toBeUndefined();
        expect(isArchived(device, chat.reportID)).toBe(true);
        await device.openReport(chat.reportID);
        await device.openReport(reportID);
        expect(await device.findDifferencesFromServer(chat.reportID, reportID)).toEqual([]);
        const closings = Object.values(device.app.Korund.get(memberKey(COLLECTION.REPORT_ACTIONS, chat.reportID)) ?? {}).filter(
            ({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.CLOSED,
        );
        // Matching against a list also checks its length, so the chat must have been closed
        // exactly once.
        expect(closings).toMatchObject([{originalMessage: {policyName: 'Larkspur Studio', reason: ARCHIVE_REASON.POLICY_DELETED}}]);
    }
});

test('what a deleted workspace owes goes back to its owner, and nobody is offered what the server would refuse', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID, action} = spend(priya, world.findExpenseChat(priya));
    const readReport = ({app}: Device) => app.Korund.get(memberKey(COLLECTION.REPORT, reportID));
    priya.actions.submitReport(readReport(priya));
    await world.settle();
    await maya.openReport(reportID);
    // The primary action comes first and the secondary ones follow in their order, so index 0 is
    // the primary action.
    const listOffers = (device: Device) => {
        const report = readReport(device);
        return [device.actions.getReportPrimaryAction({report}), ...device.actions.getSecondaryReportActions({report})];
    };
    const {REPORT: MOVE} = CONST.EDIT_REQUEST_FIELD;
    expect([listOffers(maya)[0], listOffers(priya).includes('retract')]).toEqual(['approve', true]);
    await maya.goOffline();
    maya.actions.deleteWorkspace(WORKSPACE_ID);
    const forReading = ['', 'export', 'downloadPDF', 'viewDetails', 'reportLayout'];
    // Checked offline and again after the answer: the device must withdraw its offers at once, and
    // the server must not bring them back.
    expect(listOffers(maya)).toEqual(forReading);
    await maya.goOnline();
    await world.settle();
    expect(listOffers(maya)).toEqual(forReading);
    expect(listOffers(priya)).toEqual(['', 'export', 'downloadPDF', 'changeWorkspace', 'viewDetails', 'reportLayout', 'delete']);
    // Moving the expense to another report is closed to the one who deleted the workspace and open
    // to the one whose expense it is.
    expect([maya, priya].map((device) => device.actions.canEditFieldOfMoneyRequest(action, MOVE))).toEqual([false, true]);
});

test('who leaves keeps their own chat to read, and what they are owed', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const chat = world.findExpenseChat(priya);
    const others = world.findExpenseChat(maya);
    const {reportID} = spend(priya, chat);
    await world.settle();
    // Remembered before leaving, because leaving must not change the state of the report.
    const stateBefore = priya.app.Korund.get(memberKey(COLLECTION.REPORT, reportID))?.statusNum;
    priya.actions.leaveWorkspace(WORKSPACE_ID);
    expect(readPolicy(priya, WORKSPACE_ID)?.pendingAction).toBe('delete');
    await world.settle();
    expect(readPolicy(priya, WORKSPACE_ID)).toBeUndefined();
    // The path is given as a list because the address contains dots, which a plain string path
    // would split.
    expect(readPolicy(maya, WORKSPACE_ID)?.employeeList).not.toHaveProperty(['priya@example.com']);
    expect([isArchived(priya, chat.reportID), isArchived(maya, others.reportID)]).toEqual([true, false]);
    expect(priya.app.Korund.get(memberKey(COLLECTION.REPORT, reportID))?.statusNum).toBe(stateBefore);
    expect(await priya.findDifferencesFromServer(chat.reportID, reportID)).toEqual([]);
});

test('a copy has what was chosen, on every device, and its members are told', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const policyID = 'ABCDEF0123456789';
    await maya.goOffline();
    maya.actions.duplicateWorkspace(FESTIVAL_ID, {policyID, policyName: 'Next year', parts: DUPLICATION_PARTS, welcomeNote: 'It *begins* here'});
    // The marks of waiting are taken out, since they must vanish once the server answers, and
    // fieldList is left out of the comparison too. The rest must hold on both devices later.
    const {pendingAction, pendingFields, fieldList, ...shown} = readPolicy(maya, policyID) ?? {};
    const tags = maya.app.Korund.get(memberKey(COLLECTION.POLICY_TAGS, policyID));
    const categories = maya.app.Korund.get(memberKey(COLLECTION.POLICY_CATEGORIES, policyID));
    expect(pendingAction).toBe('add');
    expect(tags).toEqual(maya.app.Korund.get(memberKey(COLLECTION.POLICY_TAGS, FESTIVAL_ID)));
    await maya.goOnline();
    await world.settle();
    const records = await maya.readRecords();
    expect([...findErrors(records), ...findPending(records)]).toEqual([]);
    for (const device of [maya, await world.signIn('maya')]) {
        expect(readPolicy(device, policyID)).toMatchObject(shown);
        expect(device.app.Korund.get(memberKey(COLLECTION.POLICY_TAGS, policyID))).toEqual(tags);
        expect(device.app.Korund.get(memberKey(COLLECTION.POLICY_CATEGORIES, policyID))).toEqual(categories);
    }
    const rooms = Object.values(priya.app.Korund.getAll(COLLECTION.REPORT)).filter((report) => report?.policyID === policyID);
    // Sorting makes the check independent of the order in storage, so the expected types must
    // stand in sorted order as well.
    expect(rooms.map((room) => room?.chatType).sort()).toEqual([CHAT_TYPE.POLICY_ANNOUNCE, CHAT_TYPE.POLICY_EXPENSE_CHAT]);
    // The note was written with asterisks for bold, and the preview must show it without them.
    expect(rooms.map((room) => room?.lastMessageText)).toContain('It begins here');
});
