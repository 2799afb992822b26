/*
 * Tests refused commands that create, move or pay expenses, or change a receipt. The lists of
 * error paths at the top build on one another, from a lone expense up to one that began a report
 * and a chat as well, and a row picks the list that fits what its act has to begin. What an act
 * needs beforehand, such as an earlier expense or a receipt, is made in `prepare`; the function it
 * returns makes the change that is refused.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {aReceipt, chatWith, drive, moveTracked, pay, personOf, prepareInvoice, preparePerDiem, STRANGER, workspaceOf} from '../money/createWays';
import {LUNCH, loadMoneyActions, type MoneyDevice, spend, track} from '../money/expenseActions';
import {setUpTestWorld} from '../testWorld';
import {type Refusal, testRefusals} from './testRefusals';

const world = setUpTestWorld(loadMoneyActions);

const {CATEGORIZE, SHARE, SUBMIT} = CONST.IOU.ACTION;

const ACTION = 'reportActions_#.#.errors';
/**
 * A report that was begun shows the error on itself and on an action.
 */
const NEW_REPORT = ['report_#.errorFields.createChat', ACTION];

// What was entered stays to show its error: the expense with its action and thread, and what was begun for it.
const EXPENSE = ['transactions_#.errors', ACTION, ...NEW_REPORT];
/**
 * Spreading keeps repeats: EXPENSE has one `createChat` path and two action paths, and this list
 * comes to two and four.
 */
const WITH_REPORT = [...EXPENSE, ...NEW_REPORT, ACTION];
/**
 * One more new report for the chat itself, which makes three `createChat` paths and five action
 * paths.
 */
const WITH_CHAT = [...WITH_REPORT, ...NEW_REPORT];

/** The chat that stays needs a name for its person. */
const STAND_IN = ['personalDetailsList.#'];

/**
 * Passes on what `spend` returns, from which the receipt rows take their `transactionID`.
 */
const inWorkspace = (device: MoneyDevice, fields = {}) => spend(device, world.findExpenseChat(device), fields);

/** The expense is back in the personal space, and its thread tells why. */
const moving = (
    command: Refusal<unknown>['command'],
    action: typeof CATEGORIZE | typeof SHARE | typeof SUBMIT,
    findParticipant = (device: MoneyDevice) => workspaceOf(world, device),
): Refusal<ReturnType<typeof loadMoneyActions>> => ({
    command,
    prepare: (device) => {
        // Tracking is part of the set-up, so the expense exists before the move is refused. The
        // move brings an amount of its own, 999.
        const tracked = track(device);
        return () => moveTracked(device, tracked, action, findParticipant(device), {amount: 999});
    },
    errors: [ACTION],
});

testRefusals(world, [
    {
        command: WRITE_COMMANDS.REQUEST_MONEY,
        what: 'on a report that is there',
        prepare: (device) => {
            // The first expense begins the report, so the second finds it there and EXPENSE is
            // enough. The next row leaves this step out and needs WITH_REPORT.
            inWorkspace(device);
            return () => inWorkspace(device, {merchant: 'Paper mill', category: '', currency: 'USD'});
        },
        errors: EXPENSE,
        typed: 'Paper mill',
    },
    {command: WRITE_COMMANDS.REQUEST_MONEY, what: 'the first of its report', prepare: (device) => () => inWorkspace(device), errors: WITH_REPORT},
    {
        command: WRITE_COMMANDS.REQUEST_MONEY,
        what: 'one that would turn a debt round',
        prepare: async (maya) => {
            const tomas = await world.signIn('tomas');
            // Tomas asks for money first. Maya's 5000 then has to outweigh his expense, or the
            // debt between them would not change sides.
            spend(tomas, world.findChat(maya, tomas));
            return () => spend(maya, world.findChat(maya, tomas), {amount: 5000});
        },
        errors: EXPENSE,
    },
    {
        command: WRITE_COMMANDS.REQUEST_MONEY,
        what: 'from a stranger',
        prepare: (device) => () => device.actions.requestMoney({participantParams: {participant: STRANGER}, transactionParams: LUNCH}),
        errors: WITH_CHAT,
        stays: STAND_IN,
    },
    {command: WRITE_COMMANDS.TRACK_EXPENSE, prepare: (device) => () => track(device, {receipt: aReceipt('taxi.pdf')}), errors: EXPENSE, typed: 'taxi.pdf'},
    {command: WRITE_COMMANDS.CREATE_DISTANCE_REQUEST, prepare: (device) => () => drive(device, workspaceOf(world, device), {distance: 8}), errors: WITH_REPORT},
    {command: WRITE_COMMANDS.CREATE_PER_DIEM_REQUEST, prepare: (device) => preparePerDiem(world, device), errors: WITH_REPORT},
    {command: WRITE_COMMANDS.SEND_INVOICE, prepare: (device) => prepareInvoice(world, device, personOf(world, 'leo')), errors: WITH_CHAT},
    ...[WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, WRITE_COMMANDS.SEND_MONEY_WITH_WALLET].map((command) => ({
        command,
        prepare: (device: MoneyDevice) => {
            // The chat already holds an expense, yet the payment expects the errors of a newly
            // begun report too.
            spend(device, chatWith(world, device, 'tomas'));
            return () => pay(device, command, personOf(world, 'tomas'));
        },
        errors: WITH_REPORT,
    })),
    moving(WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST, SUBMIT, () => STRANGER),
    moving(WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY, SUBMIT),
    moving(WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE, CATEGORIZE),
    moving(WRITE_COMMANDS.SHARE_TRACKED_EXPENSE, SHARE),
    {
        command: WRITE_COMMANDS.REPLACE_RECEIPT,
        prepare: (device) => {
            // There must be a receipt before it can be replaced. What the row looks for afterwards
            // is the `source` of the new one, not its file name.
            const {transactionID} = inWorkspace(device, {receipt: aReceipt()});
            return () => device.actions.replaceReceipt({transactionID, file: aReceipt('better.pdf'), source: 'blob:better'});
        },
        errors: ['transactions_#.errors'],
        typed: 'blob:better',
    },
    {
        command: WRITE_COMMANDS.DETACH_RECEIPT,
        prepare: (device) => {
            // Unlike a replacement, taking a receipt away also leaves an error on an action.
            const {transactionID} = inWorkspace(device, {receipt: aReceipt()});
            return () => device.actions.detachReceipt(transactionID);
        },
        errors: ['transactions_#.errors', ACTION],
    },
]);
