/*
 * Supplies the sitting in which one person changes neighbouring things on two devices: names, a
 * task, attendees and the parts of a split expense. The first device prepares two expenses and
 * splits one; the rows find them again by merchant, so the names Lunch and Dinner tie the
 * preparation to the helpers.
 */
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getAttendees} from '@/libs/model/TransactionUtils';
import type {SplitExpense, Transaction} from '@/types';
import {DEMO_TASK_IDS} from '../../../server/demo/tasks';
import {spend} from '../money/expenseActions';
import {listParts, saveRows, withAmounts} from '../money/splitWays';
import {look, type Row, type Scene, type Sitting} from './playRows';

const {REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;

const getSelf = ({get, device}: Scene) => get(KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[device.accountID];
const getPrivate = ({get}: Scene) => get(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
const getTask = ({get}: Scene) => get(memberKey(REPORT, DEMO_TASK_IDS.open)) ?? {reportID: DEMO_TASK_IDS.open};

/**
 * An expense that points to an original is passed over, so the split expense is found rather than
 * one of its parts. The device's storage serves to find the ID; the value returned comes through
 * the scene's own get.
 */
function findExpense({device, get}: Scene, merchant: string): Transaction {
    const known = Object.values(device.app.Korund.getAll(TRANSACTION)).find(
        (expense) => expense?.merchant === merchant && !expense.comment?.originalTransactionID,
    );
    const expense = known && get(memberKey(TRANSACTION, known.transactionID));
    if (!expense) {
        throw new Error(`There is no expense "${merchant}".`);
    }
    return expense;
}

/**
 * Sends the whole list as this scene knows it plus one name, so a list sent from one device may
 * lack the other's guest, yet both must survive.
 */
function invite(scene: Scene, displayName: string): void {
    const expense = findExpense(scene, 'Lunch');
    scene.actions.updateMoneyRequestAttendees(expense.transactionID, undefined, [...getAttendees(expense), {displayName}]);
}

const getParts = (scene: Scene) =>
    listParts(scene.device, findExpense(scene, 'Dinner').transactionID).flatMap(({transactionID}) => scene.get(memberKey(TRANSACTION, transactionID)) ?? []);
/**
 * All parts are saved again, the untouched ones as this scene sees them. The amount picks the
 * part, so amounts must differ: 6000 gets Fish, 4000 gets Travel, and neither save may reset the
 * other.
 */
const changePart = (scene: Scene, amount: number, change: Partial<SplitExpense>) =>
    saveRows(scene.device, getParts(scene)[0]?.transactionID ?? '', (rows) => rows.map((row) => (row.amount === amount ? {...row, ...change} : row)));

/**
 * The display name is read too, as it joins both halves: Mia and Moss, set on different devices,
 * must end as Mia Moss.
 */
const ROWS = [
    [
        [C.UPDATE_DISPLAY_NAME],
        (s) => s.actions.updateDisplayName('Mia', getSelf(s)?.lastName ?? ''),
        (s) => s.actions.updateDisplayName(getSelf(s)?.firstName ?? '', 'Moss'),
        (s) => [getSelf(s)?.firstName, getSelf(s)?.lastName, getSelf(s)?.displayName],
        ['Mia', 'Moss', 'Mia Moss'],
    ],
    [
        [C.UPDATE_LEGAL_NAME],
        (s) => s.actions.updateLegalName('Mia', getPrivate(s)?.legalLastName ?? ''),
        (s) => s.actions.updateLegalName(getPrivate(s)?.legalFirstName ?? '', 'Moss'),
        (s) => [getPrivate(s)?.legalFirstName, getPrivate(s)?.legalLastName],
        ['Mia', 'Moss'],
    ],
    [
        [C.EDIT_TASK],
        (s) => s.actions.editTask(getTask(s), {title: 'Buy ink'}),
        (s) => s.actions.editTask(getTask(s), {description: 'Black'}),
        (s) => [getTask(s).reportName, getTask(s).description],
        ['Buy ink', 'Black'],
    ],
    [
        [C.UPDATE_MONEY_REQUEST_ATTENDEES],
        (s) => invite(s, 'Ingrid'),
        (s) => invite(s, 'Omar'),
        (s) =>
            getAttendees(findExpense(s, 'Lunch'))
                .map(({displayName}) => displayName)
                .sort(),
        ['Ingrid', 'Omar'],
    ],
    [
        [C.SPLIT_TRANSACTION],
        (s) => changePart(s, 6000, {description: 'Fish'}),
        (s) => changePart(s, 4000, {category: 'Travel'}),
        (s) => getParts(s).map(({category, comment}) => [category, comment?.comment]),
        [
            ['Meals and Entertainment', 'Fish'],
            ['Travel', ''],
        ],
    ],
] as const satisfies readonly Row[];

/** One person with two devices. */
export const OWN = {
    people: ['maya', 'maya'],
    // The parts, 6000 and 4000, add up to Dinner's 10000. Settling comes before the reports are
    // opened, so that the second device can load what the first has made.
    prepare: async (world, first, second) => {
        const chat = world.findExpenseChat(first);
        const [{reportID}] = [spend(first, chat, {merchant: 'Lunch'}), spend(first, chat, {merchant: 'Dinner', amount: 10_000})];
        saveRows(first, findExpense(look(first), 'Dinner').transactionID, withAmounts(6000, 4000));
        await world.settle();
        await Promise.all([first, second].flatMap((device) => [DEMO_TASK_IDS.open, reportID].map((id) => device.openReport(id))));
    },
    rows: ROWS,
} as const satisfies Sitting;
