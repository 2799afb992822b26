/*
 * Divides bills and expenses: evenly among people, into parts of one expense, with a typed share,
 * by distance, from a receipt, and again after a first split. Steps that need an existing expense
 * look for one first and return undefined if none fits, while the others return their function at
 * once. What tells the two kinds of expense apart is originalTransactionID in the comment: without
 * it an expense is still whole, with it the expense is a part and leads to its original.
 */
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {divideEvenly} from '@/libs/model/IOURequestUtils/facts/billShares';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import {getAmountToSplit} from '@/libs/model/TransactionUtils/facts/splitParts';
import type {Transaction} from '@/types';
import {aReceipt} from '../../money/createWays';
import {findNewExpense, LUNCH} from '../../money/expenseActions';
import {finishBill, listParts, readExpense, saveRows, withAmounts} from '../../money/splitWays';
import {anAmount, type Expense, findPolicyOf, type Scene, type Step} from '../scene';

/**
 * Asks the app's own rule, with the policy of the report at hand, so a step splits just what the
 * page would let this user split.
 */
const canSplit = (scene: Scene, {report, transaction}: Expense) =>
    scene.device.actions.rules.isSplitAction(report, [transaction], undefined, findPolicyOf(scene, report));

export const splitSteps: Record<string, Step> = {
    'split a bill':
        ({device, dice, others}) =>
        () =>
            device.actions.splitBill({...LUNCH, amount: 2 + anAmount(dice), participants: others.map(({accountID}) => ({accountID}))}),
    'split an expense': (scene) => {
        const {device, dice, expenses} = scene;
        const whole = expenses.find((expense) => !expense.transaction.comment?.originalTransactionID && canSplit(scene, expense));
        if (!whole) {
            return undefined;
        }
        const {amount = 0, category, created = '', currency, merchant} = device.actions.rules.getTransactionDetails(whole.transaction) ?? {};
        // There are no hundredths of a yen.
        const smallest = currency === 'JPY' ? 100 : 1;
        // The first part is one to eight tenths, cut to whole smallest units, and the second is
        // the remainder, so both add up to the amount exactly. For JPY 1300 and a roll of 2, 1300
        // * 3 / 10 = 390 is cut to 300, and 1000 remain.
        const first = Math.trunc((amount * (1 + dice.roll(8))) / 10 / smallest) * smallest;
        const splitExpenses = [first, amount - first].map((part) => ({transactionID: rand64(), amount: part, category, created, merchant}));
        const transactionData = {reportID: whole.report?.reportID ?? '', originalTransactionID: whole.transactionID, splitExpenses};
        return () => device.actions.updateSplitTransactions({transactionData});
    },
    'split with a typed share':
        ({device, dice, others}) =>
        () => {
            const [own, rest] = [anAmount(dice), anAmount(dice)];
            // Drops people from the front: of three others, a roll of 2 leaves just the last.
            const participants = others.slice(dice.roll(others.length)).map(({accountID}) => ({accountID}));
            const splitShares = {[device.accountID]: {amount: own, isModified: true}};
            device.actions.splitBillAndOpenReport({...LUNCH, amount: own + rest, currency: dice.roll(4) ? 'USD' : 'EUR', participants, splitShares});
        },
    'split a trip or a receipt':
        ({device, dice, others}) =>
        () => {
            const participants = others.map(({accountID}) => ({accountID}));
            if (dice.roll(2)) {
                // A distance takes the place of the amount, which stays 0. A rolled 250 makes it
                // 3.5.
                const transactionParams = {...LUNCH, amount: 0, distance: 1 + anAmount(dice) / 100};
                device.actions.createDistanceRequest({iouType: CONST.IOU.TYPE.SPLIT, participants, transactionParams});
            } else {
                // The bill starts from a receipt without an amount, so its new expense has to be
                // found before finishBill can fill one in.
                const scanned = findNewExpense(device, () => device.actions.startSplitBill({participants, currency: 'USD', receipt: aReceipt()}));
                finishBill(device, scanned, 2 + anAmount(dice));
            }
        },
    'split anew': (scene) => {
        const {device, dice, expenses} = scene;
        const part = expenses.find((expense) => expense.transaction.comment?.originalTransactionID && canSplit(scene, expense));
        const original = readExpense(device, part?.transaction.comment?.originalTransactionID ?? '');
        // A single part on a finished report rules out the whole split, since new even amounts
        // would touch every part.
        const isLocked = ({reportID}: Transaction) => isFinishedReport(device.actions.rules.getReport(reportID));
        // The page lets nobody change those, and so offers no even parts either.
        if (!part || !original || listParts(device, original.transactionID).some(isLocked)) {
            return undefined;
        }
        // One to four even parts of what the original has to split, not of the picked part's own
        // amount.
        const amounts = divideEvenly(getAmountToSplit(original), 1 + dice.roll(4), original.currency);
        return () => saveRows(device, part.transactionID, withAmounts(...amounts));
    },
};
