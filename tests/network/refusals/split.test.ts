/*
 * Describes how split bills, split expenses and a new workspace are refused. Each `prepare` builds
 * what must exist beforehand, such as a chat, an expense or a scanned bill, and returns the
 * function that sends the request under test. The expected errors depend on whether the bill went
 * to a chat that was there or to one begun for it, and the shared lists of paths keep those two
 * cases apart.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {chatWith} from '../money/createWays';
import {spend} from '../money/expenseActions';
import {byLogin, DINNER, finishBill, holdScans, listParts, loadSplitActions, saveRows, scanBill, withAmounts} from '../money/splitWays';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const world = setUpTestWorld(loadSplitActions);

const ACTION = 'reportActions_#.#.errors';
const EXPENSE = 'transactions_#.errors';

// The bill stays to show its error, in the chat that was begun for it. No debt stays.
const BILL = [EXPENSE, ACTION];
/**
 * Adds the error of the new chat and a second report action that carries one. The repeated path is
 * meant: it stands for two actions and not for one.
 */
const WITH_CHAT = [...BILL, 'report_#.errorFields.createChat', ACTION];

testRefusals(world, [
    {
        command: WRITE_COMMANDS.SPLIT_BILL,
        // Spends something in the chat with Tomas first and then names that chat as the existing
        // one. The split begins no chat, so `BILL` is enough and no `createChat` error is listed.
        prepare: (device) => {
            const chat = chatWith(world, device, 'tomas');
            spend(device, chat);
            return () => device.actions.splitBill({...DINNER, participants: byLogin('tomas'), existingSplitChatReportID: chat.reportID});
        },
        errors: BILL,
        typed: 'Trattoria',
    },
    ...[['nadia'], ['tomas', 'nadia']].map((names) => ({
        command: WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT,
        what: `with ${names.join(' and ')}`,
        // The device's type is written out because these rows are made inside `map`, where the
        // parameter doesn't get it from `testRefusals`. The two lists of names give the rows 'with
        // nadia' and 'with tomas and nadia'.
        prepare: (device: Parameters<typeof scanBill>[0]) => () => device.actions.splitBillAndOpenReport({...DINNER, participants: byLogin(...names)}),
        errors: WITH_CHAT,
        // The chat that stays needs a name for its stranger.
        stays: ['personalDetailsList.#'],
    })),
    {
        command: WRITE_COMMANDS.CREATE_DISTANCE_REQUEST,
        what: 'a shared trip',
        // No existing chat is named here, yet the errors are those of the bill alone.
        prepare: (device) => () =>
            device.actions.createDistanceRequest({iouType: CONST.IOU.TYPE.SPLIT, participants: byLogin('tomas'), transactionParams: {...DINNER, distance: 8}}),
        errors: BILL,
    },
    {command: WRITE_COMMANDS.START_SPLIT_BILL, prepare: (device) => () => scanBill(device, 'tomas', 'leo'), errors: WITH_CHAT, typed: 'dinner.pdf'},
    {
        command: WRITE_COMMANDS.COMPLETE_SPLIT_BILL,
        // The hold on scans must be in place before the bill is scanned. The bill is made during
        // the preparation, so the request under test is the one that finishes it with 900.
        prepare: (device) => {
            holdScans(world);
            const bill = scanBill(device, 'tomas', 'leo');
            return () => finishBill(device, bill, 900);
        },
        errors: [EXPENSE],
        // What was typed.
        stays: ['splitTransactionDraft_#'],
        typed: 'Night market',
    },
    {
        command: WRITE_COMMANDS.SPLIT_TRANSACTION,
        // Splits a fresh expense into three parts of 500, 500 and 200.
        prepare: (device) => {
            const {transactionID} = spend(device, world.findExpenseChat(device));
            return () => saveRows(device, transactionID, withAmounts(500, 500, 200));
        },
        errors: [EXPENSE],
    },
    {
        command: WRITE_COMMANDS.SPLIT_TRANSACTION,
        what: 'of parts that are there',
        // Saves a first split into three, then splits the first of its parts again, into 100 and
        // 200. Without the first save `listParts` would have no part to offer.
        prepare: (device) => {
            const {transactionID} = spend(device, world.findExpenseChat(device));
            saveRows(device, transactionID, withAmounts(500, 500, 250));
            return () => saveRows(device, listParts(device, transactionID)[0]?.transactionID ?? '', withAmounts(100, 200));
        },
        errors: [EXPENSE],
    },
    {
        command: WRITE_COMMANDS.CREATE_WORKSPACE,
        prepare: (device) => () => device.actions.createWorkspace({policyID: '4711', policyName: 'Garden'}),
        errors: ['policy_#.errors'],
        typed: 'Garden',
    },
]);
