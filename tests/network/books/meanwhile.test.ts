import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Policy} from '@/types';
import {findNewExpense, LUNCH, spend} from '../money/expenseActions';
import {readExpense} from '../money/splitWays';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {auditDevice} from './audit';
import {type Device, loadBookActions} from './scene';

// What somebody does offline rests on what they have seen. Each of these has once left their device with something that was no longer so.

const world = setUpTestWorld(loadBookActions);
const {POLICY, REPORT, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const MEALS = LUNCH.category ?? '';

let priya: Device;
let maya: Device;
let tomas: Device;

beforeEach(async () => {
    [priya, maya, tomas] = [await world.signIn('priya'), await world.signIn('maya'), await world.signIn('tomas')];
});

function readStudio(device: Device): Policy {
    const policy = device.app.Korund.get(memberKey(POLICY, world.findExpenseChat(device).policyID ?? ''));
    if (!policy) {
        throw new Error('The device has lost its workspace.');
    }
    return policy;
}

const listViolations = ({app}: Device, transactionID: string) => (app.Korund.get(memberKey(TRANSACTION_VIOLATIONS, transactionID)) ?? []).map(({name}) => name);

const findGroup = () => world.findReport(priya, ({reportName}) => reportName === 'Studio lunch');

const splitWith = (device: Device, ...others: Device[]) =>
    findNewExpense(device, () => device.actions.splitBill({...LUNCH, amount: 900, participants: others.map(({accountID}) => ({accountID}))}));

async function actOffline(device: Device, act: () => unknown, meanwhile?: () => unknown): Promise<void> {
    await world.settle();
    await device.goOffline();
    await act();
    await meanwhile?.();
    await world.settle();
    await device.goOnline();
    await world.settle();
}

test('expenses that were judged while their category had another name are judged again when that is refused', async () => {
    maya.actions.startExpenseJudge();
    const {id} = readStudio(maya);
    const {transactionID} = spend(priya, world.findExpenseChat(priya));
    await actOffline(maya, async () => {
        await world.refuseWritesOf(maya, () => maya.actions.coding.renamePolicyCategory(id, {oldName: MEALS, newName: 'Food'}));
        maya.actions.settings.setPolicyMaxExpenseAmount(id, '5000');
        await waitUntil('all are judged', () => listViolations(maya, transactionID).length > 0);
    });
    await waitUntil('the refusal is felt', () => listViolations(maya, transactionID).length === 0);
});

test('expenses whose category one admin deletes and another one has renamed meanwhile are in order', async () => {
    maya.actions.startExpenseJudge();
    const {id} = readStudio(maya);
    const {transactionID} = spend(priya, world.findExpenseChat(priya));
    const begin = async () => {
        maya.actions.coding.deleteWorkspaceCategories(id, [MEALS]);
        await waitUntil('it is judged', () => listViolations(maya, transactionID).length > 0);
    };
    await actOffline(maya, begin, () => tomas.actions.coding.renamePolicyCategory(id, {oldName: MEALS, newName: 'Food'}));
    await waitUntil('it is judged again', () => listViolations(maya, transactionID).length === 0);
});

test('a bill can be split with the people of a group that one is leaving', async () => {
    let billID = '';
    await actOffline(priya, () => {
        priya.actions.leaveGroupChat(findGroup().reportID, false);
        billID = splitWith(priya, maya, tomas).transactionID;
    });
    expect(readExpense(priya, billID)?.errors).toBeUndefined();
    expect(readExpense(maya, billID)).toBeDefined();
});

test('whoever is taken out of a group keeps the bills that they have a share of', async () => {
    const {transactionID} = splitWith(maya, priya, tomas);
    await world.settle();
    priya.actions.removeFromRoom(findGroup().reportID, [tomas.accountID]);
    await world.settle();
    expect(readExpense(tomas, transactionID)).toBeDefined();
    expect(await auditDevice(world, tomas)).toEqual([]);
});

describe('an expense that was entered offline', () => {
    /** Priya has submitted a report, and two more expenses for it wait on her device. */
    async function enterLate(meanwhile: (reportID: string) => unknown) {
        const report = priya.actions.createNewReport({accountID: priya.accountID}, readStudio(priya));
        spend(priya, report);
        priya.actions.submitReport(report);
        let late: string[] = [];
        const enter = () => {
            late = [700, 900].map((amount) => spend(priya, report, {amount}).transactionID);
        };
        await actOffline(priya, enter, () => meanwhile(report.reportID));
        expect(await auditDevice(world, priya)).toEqual([]);
        const expenses = late.map((transactionID) => readExpense(priya, transactionID));
        expect(expenses.map((expense) => [expense?.merchant, expense?.errors])).toEqual(late.map(() => [LUNCH.merchant, undefined]));
        return {reportID: report.reportID, places: new Set(expenses.map((expense) => expense?.reportID))};
    }

    test('goes on the next report when its own has been approved, and only its owner reads where', async () => {
        const {places, reportID} = await enterLate((id) => maya.actions.approveMoneyRequest(maya.app.Korund.get(memberKey(REPORT, id))));
        const [nextID = ''] = places;
        expect([places.size, priya.app.Korund.get(memberKey(REPORT, nextID))?.total]).toEqual([1, -1600]);
        const listNotes = async (device: Device) => {
            await device.openReport(reportID);
            return Object.values(await device.readMessages(reportID)).filter((html) => html.includes('off this report')).length;
        };
        expect([await listNotes(priya), await listNotes(maya)]).toEqual([2, 0]);
    });

    test('stays with somebody who has been taken out of the workspace', async () => {
        const {places} = await enterLate(() => maya.actions.people.removeMembers(readStudio(maya).id, ['priya@example.com']));
        expect([...places]).toEqual([CONST.REPORT.UNREPORTED_REPORT_ID]);
    });
});

const listDebts = ({app}: Device) =>
    Object.values(app.Korund.getAll(REPORT)).flatMap(({type, statusNum, ownerAccountID, total}) =>
        type === CONST.REPORT.TYPE.IOU && statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED ? [[ownerAccountID, total]] : [],
    );

test('two friends who each begin a debt with the other have one, and a refused expense stands on it', async () => {
    const chat = world.findChat(priya, maya);
    let refusedID = '';
    const begin = async () => {
        await world.refuseWritesOf(priya, () => {
            refusedID = spend(priya, chat, {amount: 7000}).transactionID;
        });
        spend(priya, chat, {amount: 3000});
        splitWith(priya, maya);
    };
    await actOffline(priya, begin, () => spend(maya, chat, {amount: 1000}));
    await waitUntil('one debt is left', () => listDebts(priya).length === 1);
    expect([priya, maya].map(listDebts)).toEqual([[[priya.accountID, 2450]], [[priya.accountID, 2450]]]);
    expect(await auditDevice(world, priya)).toEqual([]);
    expect(priya.actions.rules.getReport(readExpense(priya, refusedID)?.reportID)).toMatchObject({total: 2450});
});

test('what a friend enters while the other one pays is owed anew', async () => {
    const chat = world.findChat(priya, maya);
    const {reportID} = spend(priya, chat, {amount: 3000});
    const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
    const settleUp = () => maya.actions.payMoneyRequest(ELSEWHERE, undefined, maya.actions.rules.getReport(reportID), undefined, undefined, true);
    await actOffline(priya, () => [500, 700].map((amount) => spend(priya, chat, {amount})), settleUp);
    expect([priya, maya].map(listDebts)).toEqual([[[priya.accountID, 1200]], [[priya.accountID, 1200]]]);
    expect(await auditDevice(world, priya)).toEqual([]);
});

test('two admins who each begin the room for announcements have the same one in the end', async () => {
    const invite = (device: Device, login: string, accountID: number) =>
        device.actions.people.addMembersToWorkspace({[login]: accountID}, 'Welcome', readStudio(device).id, CONST.POLICY.ROLE.USER);
    await actOffline(
        maya,
        () => invite(maya, 'one@example.com', 990_001),
        () => invite(tomas, 'two@example.com', 990_002),
    );
    const listRooms = ({app}: Device) =>
        Object.values(app.Korund.getAll(REPORT)).flatMap(({chatType, reportID}) => (chatType === CONST.REPORT.CHAT_TYPE.POLICY_ANNOUNCE ? reportID : []));
    await waitUntil('one room is left', () => listRooms(maya).length === listRooms(tomas).length);
    expect(listRooms(maya)).toEqual(listRooms(tomas));
});
