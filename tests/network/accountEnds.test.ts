/*
 * Two tests build one scene in a shared test world, in which Tomas has a wallet, debts, a company
 * card, a workspace, chats, a task and delegations, and then end his account. One closes it and
 * checks what Maya, Priya and the server still show; the other merges it into Leo's and checks
 * both of Leo's devices. Each test calls live() first, because the tables CLOSED and MERGED look
 * records up by the IDs it returns. The merge test also searches the server's database for the old
 * account's ID, before and after.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report} from '@/types';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {TOMAS_CARD_ID} from '../../server/demo/year';
import {createID} from '../../server/records/builders';
import {findCard} from '../../server/records/cards/cards';
import {TestClient} from '../../server/testing';
import {commentsOf, edit, findAction, htmlOf, say, showChat} from './chatActions';
import {spend} from './money/expenseActions';
import {loadWorkflowActions, readReport} from './money/workflowActions';
import type {TestDevice} from './TestDevice';
import {draftTask, loadTaskActions} from './taskActions';
import {setUpTestWorld} from './testWorld';

// Tomas has everything that an account can have. He closes it, or Leo, who is the same person, takes it into his.

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = KORUNDKEYS.COLLECTION;
const {STATUS_NUM, TYPE} = CONST.REPORT;
const {ADMIN} = CONST.POLICY.ROLE;
const TOMAS = 'tomas@example.com';
/**
 * Amounts are in cents: the closing text shows 21870 as $218.70, and the balance below, 50000, as
 * $500.00.
 */
const BILL = 21_870;
const BALANCE = 50_000;

/**
 * The modules are required when the function runs, not when the test file loads, and the casts
 * give them the types of a static import. Most are spread flat onto a device's actions, where a
 * later module would win over an earlier one with the same name; merge and profile keep a name of
 * their own.
 */
const loadActions = () => ({
    ...loadWorkflowActions(),
    ...loadTaskActions(),
    ...(require('@/pages/settings/CloseAccount/describeWhatIsLeft') as typeof import('@/pages/settings/CloseAccount/describeWhatIsLeft')),
    ...(require('@/libs/text/Localize') as typeof import('@/libs/text/Localize')),
    merge: require('@/libs/actions/MergeAccounts') as typeof import('@/libs/actions/MergeAccounts'),
    profile: require('@/libs/actions/User/profile') as typeof import('@/libs/actions/User/profile'),
});
const world = setUpTestWorld(loadActions);
type Device = TestDevice<ReturnType<typeof loadActions>>;
/**
 * A table row gets nothing but this, so a row about another record needs its ID added here and to
 * what live() returns. The loan is what Priya owes Tomas, the debt what Tomas owes Maya.
 */
type Scene = Record<'leo' | 'maya' | 'priya' | 'tomas', Device> & {
    chatID: string;
    debtID: string;
    draftID: string;
    loanID: string;
    ownID: string;
    taskID: string;
    waitingID: string;
};

/** What the account was told and asked before its end. */
const PAST: ReadonlySet<string> = new Set(['accounts', 'answers', 'codes', 'removals', 'updates']);
/** These only happen to be the same number. */
const NUMBERS = /(amount|quantity|rate|\.id|internalID)$/i;

/**
 * A function and not a constant, so that the server is first asked for inside a test and not while
 * the file loads.
 */
const getStore = () => world.server.services.store;
const readOn = ({app}: Device, reportID: string): Report | undefined => app.Korund.get(memberKey(REPORT, reportID));
/**
 * A chatType or a parent report rules a chat out. The whole list is returned because MERGED counts
 * it: two chats with Maya would mean that Leo's and Tomas's had not become one.
 */
const findChatsWith = (one: Device, otherID: number) =>
    Object.values(one.app.Korund.getAll(REPORT)).filter(
        (report) => report?.type === TYPE.CHAT && !report.chatType && !report.parentReportID && report.participants?.[otherID],
    );

/**
 * Writes straight into the store, past the commands. The balance goes in twice, as a transfer that
 * has arrived in the wallet and as the wallet record that a device reads, so both must use the
 * same amount.
 */
function giveMoney({maya, tomas}: Pick<Scene, 'maya' | 'tomas'>): void {
    const store = getStore();
    store.database.run(
        "INSERT INTO transfers (payerID, payeeID, amount, currency, isFromWallet, isToWallet, state, sent, due, ended) VALUES (?, ?, ?, 'USD', 0, 1, 'arrived', '', 0, '2026-01-01')",
        ...[maya.accountID, tomas.accountID, BALANCE],
    );
    // MERGED looks for these records again under Leo. It counts the cards marked isBillingCard and
    // expects one.
    store.setOwn(tomas.accountID, KORUNDKEYS.USER_WALLET, {tierName: CONST.WALLET.TIER_NAME.GOLD, currentBalance: BALANCE});
    store.setOwn(tomas.accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED, BILL);
    const accountData = {cardNumber: 'XXXX4417', currency: 'USD', additionalData: {isBillingCard: true}};
    store.setOwn(tomas.accountID, KORUNDKEYS.FUND_LIST, {5001: {methodID: 5001, accountType: CONST.PAYMENT_METHODS.DEBIT_CARD, accountData}});
}

async function live(): Promise<Scene> {
    const {database} = world.server.services;
    // The awaits stand inside the array, so the four sign in one after another, not at the same
    // time.
    const [leo, maya, priya, tomas] = [await world.signIn('leo'), await world.signIn('maya'), await world.signIn('priya'), await world.signIn('tomas')];
    const people = {leo, maya, priya, tomas};
    giveMoney(people);
    // The owner comes first, then who acts for them: Tomas acts for Maya, and Priya acts for
    // Tomas. The merge treats the two directions differently, so both are needed.
    database.run(
        "INSERT OR REPLACE INTO delegates (ownerID, delegateID, role) VALUES (?, ?, 'all'), (?, ?, 'all')",
        maya.accountID,
        tomas.accountID,
        tomas.accountID,
        priya.accountID,
    );
    tomas.actions.createWorkspace({policyName: 'Reef Tours'});
    const chatID = world.findChat(tomas, maya).reportID;
    await showChat(tomas, chatID);
    // Both tests find this message again by the words "The key", so a new text has to keep them.
    say(tomas, chatID, 'The key is under the mat');
    const draft = spend(tomas, world.findExpenseChat(tomas, FESTIVAL_ID));
    const debt = spend(maya, world.findChat(maya, tomas));
    const lender = new TestClient(world.server.url);
    await lender.signIn(TOMAS);
    // The ID is chosen here so that the closing test can have Priya pay this very report.
    const loanID = createID();
    await lender.send('RequestMoney', {
        transactionID: createID(),
        reportActionID: createID(),
        iouReportID: loanID,
        chatReportID: createID(),
        debtorEmail: 'priya@example.com',
        amount: 1250,
        currency: 'USD',
        created: '2026-01-15',
        merchant: 'Cinema',
    });
    const waiting = spend(priya, world.findExpenseChat(priya, FESTIVAL_ID));
    await world.settle();
    // The expense is read again and submitted after the world has settled. From then on it waits
    // for an approver, whose place Leo takes after a merge and another admin after a closing.
    priya.actions.submitReport(readReport(priya, waiting.reportID));
    draftTask(maya, 'Water the plants', {accountID: tomas.accountID, login: TOMAS}, chatID)();
    // Maya made the task on her own device, so it has to travel through the server before Tomas's
    // device can find it.
    await world.settle();
    const task = world.findReport(tomas, ({reportName, type}) => type === TYPE.TASK && reportName === 'Water the plants');
    const [ownID = ''] = getStore()
        .listPoliciesOf(tomas.accountID)
        .filter((policyID) => getStore().getPolicy(policyID)?.name === 'Reef Tours');
    return {...people, chatID, ownID, debtID: debt.reportID, draftID: draft.reportID, loanID, taskID: task.reportID, waitingID: waiting.reportID};
}

/** The fields and columns in which an account still stands. */
function listPointers(accountID: number): string[] {
    const {database} = getStore();
    const id = String(accountID);
    // Collects the paths at which the ID is a whole value, one entry of a comma-separated list, or
    // a field name, which is marked with ".*". For the ID 7, {"a": {"7": true}, "b": "3,7"} gives
    // ".a.*" and ".b", while 17 doesn't match.
    const find = (value: unknown, place: string): string[] => {
        if (typeof value !== 'object' || value === null) {
            return String(value).split(',').includes(id) ? [place] : [];
        }
        return Object.entries(value).flatMap(([field, part]) => [...(field === id ? [`${place}.*`] : []), ...find(part, `${place}.${field}`)]);
    };
    // The server also notes whose day it has ended, and goes on with that for accounts that are no more.
    const texts = ["records WHERE key NOT LIKE 'lastDays%'", 'ownRecords', 'actions'].flatMap((table) =>
        database.all<{value: string}>(`SELECT value FROM ${table}`),
    );
    // The columns come from the schema itself, so a new table is searched without being listed
    // here.
    const columns = database.all<{place: string; name: string}>(
        "SELECT tables.name AS place, columns.name FROM sqlite_master tables, pragma_table_info(tables.name) columns WHERE tables.type = 'table'",
    );
    // The name of a column decides whether it is searched: payeeID is, reportID isn't. Names of
    // tables and columns are put into the SQL text because a placeholder can stand only for a
    // value.
    const rows = columns
        .filter(({place, name}) => /(account|actor|delegate|owner|payee|payer)ID$/i.test(name) && !PAST.has(place))
        .filter(({place, name}) => database.get(`SELECT 1 FROM ${place} WHERE ${name} = ?`, accountID))
        .map(({place, name}) => `${place}.${name}`);
    // A path doesn't name its record, so a field that holds the ID in many records counts once.
    // The length of the result is a number of distinct places, not of records.
    return [...new Set([...texts.flatMap(({value}) => find(JSON.parse(value), '')), ...rows])].filter((place) => !NUMBERS.test(place)).sort();
}

type Row = [thing: string, look: (scene: Scene) => unknown, expected: unknown];

/**
 * One comparison for the whole table, with the label beside each value, so a failure shows all
 * rows that differ at once.
 */
const expectAll = (rows: Row[], scene: Scene) =>
    expect(rows.map(([thing, look]) => [thing, look(scene)])).toEqual(rows.map(([thing, , expected]) => [thing, expected]));

const own = <Value>({app}: Device, key: Parameters<typeof app.Korund.get<Value>>[0]) => app.Korund.get(key);
const isArchived = ({app}: Device, reportID: string) => !!app.Korund.get(memberKey(REPORT_NAME_VALUE_PAIRS, reportID))?.private_isArchived;

/**
 * What must hold once Leo has taken the account in. The test puts each of his devices in as leo,
 * and some rows ask Maya, Priya or the store too, so that both sides have to agree.
 */
const MERGED: Row[] = [
    ['the wallet', ({leo}) => own(leo, KORUNDKEYS.USER_WALLET)?.currentBalance, BALANCE],
    ['the bill', ({leo}) => own(leo, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED), BILL],
    ['the subscription', ({leo}) => own(leo, KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION)?.type, CONST.SUBSCRIPTION.TYPE.PAY_PER_USE],
    [
        'the card that pays for it',
        ({leo}) => Object.values(own(leo, KORUNDKEYS.FUND_LIST) ?? {}).filter(({accountData}) => accountData?.additionalData?.isBillingCard).length,
        1,
    ],
    [
        'his own workspace',
        ({leo, ownID}) => {
            // Account IDs are known only after signing in, but the expected values are fixed when
            // the file loads. Rows therefore compare the IDs themselves and expect true.
            const policy = leo.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, ownID));
            return [policy?.ownerAccountID === leo.accountID, policy?.owner, policy?.role];
        },
        [true, 'leo@example.com', ADMIN],
    ],
    ['his role elsewhere', ({leo}) => leo.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID))?.role, ADMIN],
    [
        'his company card',
        ({leo}) =>
            [own(leo, KORUNDKEYS.CARD_LIST)?.[TOMAS_CARD_ID]?.accountID, findCard(getStore(), TOMAS_CARD_ID)?.card.accountID].map((id) => id === leo.accountID),
        [true, true],
    ],
    ['a draft', ({leo, draftID}) => readOn(leo, draftID)?.ownerAccountID === leo.accountID, true],
    ['what he was to approve', ({leo, priya, waitingID}) => [leo, priya].map((one) => readOn(one, waitingID)?.managerID === leo.accountID), [true, true]],
    ['his debt', ({leo, maya, debtID}) => [leo, maya].map((one) => readOn(one, debtID)?.managerID === leo.accountID), [true, true]],
    ['one chat with each person', ({leo, maya}) => [findChatsWith(leo, maya.accountID).length, findChatsWith(maya, leo.accountID).length], [1, 1]],
    ['one chat with the assistant', ({leo}) => findChatsWith(leo, CONST.ACCOUNT_ID.DOVETTA).length, 1],
    ['his task', ({leo, taskID}) => readOn(leo, taskID)?.managerID === leo.accountID, true],
    [
        'for whom he acts, and nobody who has acted for him',
        ({leo}) => {
            // Maya's access passes to Leo, but Priya's to Tomas's account must not. The second
            // list has to be there and empty, as a missing one would give undefined and fail.
            const {delegatedAccess} = own(leo, KORUNDKEYS.ACCOUNT) ?? {};
            return [delegatedAccess?.delegators?.map(({email}) => email), delegatedAccess?.delegates?.map(({email}) => email)];
        },
        [['maya@example.com'], []],
    ],
    ['nobody is left of the old account', ({maya, tomas}) => own(maya, KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[tomas.accountID], undefined],
];

/**
 * What must hold after a closing, asked of the others and the store; of Tomas only his account ID
 * is used. Chat, draft, task and debt stay, while his card and both delegations go. The report
 * that he was to approve must pass to an admin who isn't Priya, since she submitted it.
 */
const CLOSED: Row[] = [
    [
        'the chat with Maya',
        ({maya, chatID}) => [isArchived(maya, chatID), maya.actions.messages.getArchiveReason(maya.app.Korund.get(memberKey(REPORT_ACTIONS, chatID)))],
        [true, CONST.REPORT.ARCHIVE_REASON.ACCOUNT_CLOSED],
    ],
    ['what he wrote there', ({maya, chatID}) => commentsOf(maya, chatID).some((action) => htmlOf(action)?.includes('The key')), true],
    ['his name', ({maya, tomas}) => own(maya, KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[tomas.accountID]?.displayName, 'Tomas Okafor'],
    ['his draft', ({maya, tomas, draftID}) => [readOn(maya, draftID)?.ownerAccountID === tomas.accountID, isArchived(maya, draftID)], [true, true]],
    ['the task that Maya gave him', ({maya, taskID}) => readOn(maya, taskID)?.reportName, 'Water the plants'],
    ['the debt', ({maya, debtID}) => readOn(maya, debtID)?.statusNum, STATUS_NUM.SUBMITTED],
    [
        'what he was to approve',
        ({priya, waitingID}) => [
            readOn(priya, waitingID)?.managerID === priya.accountID,
            getStore().getPolicyRole(FESTIVAL_ID, readOn(priya, waitingID)?.managerID ?? 0),
        ],
        [false, ADMIN],
    ],
    ['his company card', () => findCard(getStore(), TOMAS_CARD_ID), undefined],
    ['for whom he acts', ({maya}) => own(maya, KORUNDKEYS.ACCOUNT)?.delegatedAccess?.delegates, []],
    ['who acts for him', ({priya}) => own(priya, KORUNDKEYS.ACCOUNT)?.delegatedAccess?.delegators, []],
];

test('an account is closed once nothing would be lost with it, and others go on without it', async () => {
    const scene = await live();
    const {maya, tomas, ownID, chatID} = scene;
    // The store and a separate client were used past this device, so it loads its data again
    // before it sums up what is left.
    await tomas.loadData();
    // Obstacles prevent the closing, debts don't: the last attempt below succeeds although nobody
    // has paid them.
    expect(tomas.actions.describeWhatIsLeft(tomas.actions.translateLocal)).toEqual({
        obstacles: [
            "There's $500.00 in your wallet. Please transfer it to your bank account first.",
            'Nobody else can run Reef Tours. Please make somebody else an admin there, or delete it first.',
        ],
        debts: [expect.stringMatching("You haven't been paid "), 'You still owe $12.50.', 'You still owe $218.70 for your subscription.'],
    });
    // Returns the errors that the form holds after an attempt, so an empty list means that the
    // account was closed.
    const close = async () => {
        tomas.actions.profile.closeAccount('');
        await tomas.settle();
        return Object.values(own(tomas, KORUNDKEYS.FORMS.CLOSE_ACCOUNT_FORM)?.errors ?? {});
    };
    const store = getStore();
    expect(await close()).toEqual(['refusals.accountInUse']);
    // Without this transfer the wallet is empty. The workspace still stands in the way, hence the
    // same refusal once more.
    store.database.run('DELETE FROM transfers WHERE payeeID = ?', tomas.accountID);
    expect(await close()).toEqual(['refusals.accountInUse']);
    tomas.actions.deleteWorkspace(ownID);
    // Maya opens the chat before the closing, so that her device has the messages that CLOSED
    // looks at.
    await showChat(maya, chatID);
    expect(await close()).toEqual([]);
    await world.settle(maya, scene.priya);
    expectAll(CLOSED, scene);

    const debtor = new TestClient(world.server.url);
    await debtor.signIn('priya@example.com');
    const pay = (paymentMethodType: string) =>
        debtor.send('PayMoneyRequest', {iouReportID: scene.loanID, reportActionID: createID(), paymentMethodType, amount: 1250});
    // The loan outlives the lender's account. Paying through the app is refused, but Priya can
    // still settle it elsewhere. Each attempt has a new action ID, so the second isn't a
    // repetition of the first.
    expect(await pay(CONST.IOU.PAYMENT_TYPE.LEDGERRA)).toMatchObject({reason: 'accountClosed'});
    expect((await pay(CONST.IOU.PAYMENT_TYPE.ELSEWHERE)).jsonCode).toBe(200);

    // Somebody else may get the address, and is nobody's old colleague.
    const newcomer = new TestClient(world.server.url);
    await newcomer.signIn(TOMAS);
    expect(newcomer.accountID).not.toBe(tomas.accountID);
    // The old account keeps its name in Maya's list, as CLOSED has checked, but no longer this
    // login, and the newcomer mustn't appear there either.
    expect(Object.values(own(maya, KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {}).filter((person) => person?.login === TOMAS)).toEqual([]);
});

test('everything that an account has goes into the one that takes it in, on every device', async () => {
    const scene = await live();
    const {leo, maya, tomas, chatID} = scene;
    const tablet = await world.signIn('leo');
    // Doesn't sign in; it serves to read the code that was sent to Tomas's address.
    const stranger = new TestClient(world.server.url);
    // Shows that the search does find the account beforehand. Otherwise the empty list at the end
    // would prove nothing.
    expect(listPointers(tomas.accountID).length).toBeGreaterThan(20);
    leo.actions.merge.requestValidationCodeForAccountMerge(TOMAS);
    await leo.settle();
    leo.actions.merge.mergeWithValidateCode(TOMAS, await stranger.readCode(TOMAS));
    await leo.settle();
    tomas.stop();
    await world.settle(leo, tablet, maya, scene.priya);
    expect(own(leo, KORUNDKEYS.ACCOUNT)?.mergeWithValidateCode).toMatchObject({isAccountMerged: true});
    for (const device of [leo, tablet]) {
        expectAll(MERGED, {...scene, leo: device});
        const [chat] = findChatsWith(device, maya.accountID);
        await showChat(device, chat?.reportID ?? '');
        // Leo edits what Tomas wrote. The new text still begins with "The key", so the second
        // round finds it again, and it ends in true for the first device and false for the tablet,
        // so one edit can't pass for the other.
        edit(device, chat?.reportID ?? '', findAction(device, chat?.reportID ?? '', 'The key'), `The key is gone ${device === leo}`);
        await world.settle(leo, tablet, maya);
        expect(commentsOf(maya, chat?.reportID ?? chatID).map(htmlOf)).toContainEqual(expect.stringContaining(`The key is gone ${device === leo}`));
    }
    expect(listPointers(tomas.accountID)).toEqual([]);
});
