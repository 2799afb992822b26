import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {divideEvenly} from '@/libs/model/IOURequestUtils/facts/billShares';
import {getAmountToSplit} from '@/libs/model/TransactionUtils/facts/splitParts';
import {aReceipt} from '../../money/createWays';
import {findNewExpense, LUNCH} from '../../money/expenseActions';
import {finishBill, readExpense, saveRows, withAmounts} from '../../money/splitWays';
import {anAmount, type Step} from '../scene';

export const splitSteps: Record<string, Step> = {
    'split a bill':
        ({device, dice, others}) =>
        () =>
            device.actions.splitBill({...LUNCH, amount: 2 + anAmount(dice), participants: others.map(({accountID}) => ({accountID}))}),
    'split an expense': ({device, dice, expenses, policy}) => {
        const {rules} = device.actions;
        const whole = expenses.find(
            ({report, transaction}) => !transaction.comment?.originalTransactionID && rules.isSplitAction(report, [transaction], undefined, policy),
        );
        if (!whole) {
            return undefined;
        }
        const {amount = 0, category, created = '', currency, merchant} = rules.getTransactionDetails(whole.transaction) ?? {};
        // There are no hundredths of a yen.
        const smallest = currency === 'JPY' ? 100 : 1;
        const first = Math.trunc((amount * (1 + dice.roll(8))) / 10 / smallest) * smallest;
        const splitExpenses = [first, amount - first].map((part) => ({transactionID: rand64(), amount: part, category, created, merchant}));
        const transactionData = {reportID: whole.report?.reportID ?? '', originalTransactionID: whole.transactionID, splitExpenses};
        return () => device.actions.updateSplitTransactions({transactionData});
    },
    'split with a typed share':
        ({device, dice, others}) =>
        () => {
            const [own, rest] = [anAmount(dice), anAmount(dice)];
            const participants = others.slice(dice.roll(others.length)).map(({accountID}) => ({accountID}));
            const splitShares = {[device.accountID]: {amount: own, isModified: true}};
            device.actions.splitBillAndOpenReport({...LUNCH, amount: own + rest, currency: dice.roll(4) ? 'USD' : 'EUR', participants, splitShares});
        },
    'split a trip or a receipt':
        ({device, dice, others}) =>
        () => {
            const participants = others.map(({accountID}) => ({accountID}));
            if (dice.roll(2)) {
                const transactionParams = {...LUNCH, amount: 0, distance: 1 + anAmount(dice) / 100};
                device.actions.createDistanceRequest({iouType: CONST.IOU.TYPE.SPLIT, participants, transactionParams});
            } else {
                const scanned = findNewExpense(device, () => device.actions.startSplitBill({participants, currency: 'USD', receipt: aReceipt()}));
                finishBill(device, scanned, 2 + anAmount(dice));
            }
        },
    'split anew': ({device, dice, expenses, policy}) => {
        const part = expenses.find(
            ({report, transaction}) =>
                transaction.comment?.originalTransactionID && device.actions.rules.isSplitAction(report, [transaction], undefined, policy),
        );
        const original = readExpense(device, part?.transaction.comment?.originalTransactionID ?? '');
        if (!part || !original) {
            return undefined;
        }
        const amounts = divideEvenly(getAmountToSplit(original), 1 + dice.roll(4), original.currency);
        return () => saveRows(device, part.transactionID, withAmounts(...amounts));
    },
};
