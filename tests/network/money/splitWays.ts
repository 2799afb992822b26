import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {SplitExpense, Transaction} from '@/types';
import type {TestWorld} from '../testWorld';
import {aReceipt} from './createWays';
import {findNewExpense, loadMoneyActions, type MadeExpense, type MoneyDevice} from './expenseActions';

// The ways to split, as the tables of confirmations and of refusals both go them.

const {SPLIT_TRANSACTION_DRAFT, TRANSACTION} = KORUNDKEYS.COLLECTION;

export const loadSplitActions = () => ({
    ...loadMoneyActions(),
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/model/MoneyRequestReportUtils') as typeof import('@/libs/model/MoneyRequestReportUtils')),
});

export const DINNER = {amount: 10_000, currency: 'USD', created: '2026-01-15', merchant: 'Trattoria', comment: 'With *dessert*'};

export const byLogin = (...names: string[]) => names.map((name) => ({login: `${name}@example.com`}));

export function readExpense({app}: MoneyDevice, transactionID: string): Transaction | undefined {
    return app.Korund.get(memberKey(TRANSACTION, transactionID));
}

/** The parts of an expense, or the shares of a bill, from the smallest stored amount. */
export function listParts({app}: MoneyDevice, originalID: string): Transaction[] {
    return Object.values(app.Korund.getAll(TRANSACTION))
        .flatMap((part) => (part?.comment?.originalTransactionID === originalID && part.pendingAction !== 'delete' ? [part] : []))
        .sort((one, other) => one.amount - other.amount);
}

/** Opens the split page of an expense, and saves it with its rows changed. */
export function saveRows(device: MoneyDevice, transactionID: string, change: (rows: SplitExpense[]) => SplitExpense[]): void {
    const tapped = readExpense(device, transactionID);
    const originalTransactionID = tapped?.comment?.originalTransactionID ?? transactionID;
    device.actions.initSplitExpense(tapped);
    const draftKey = memberKey(SPLIT_TRANSACTION_DRAFT, originalTransactionID);
    const {comment, reportID = ''} = device.app.Korund.get(draftKey) ?? {};
    device.app.Korund.set(draftKey, null);
    device.actions.updateSplitTransactions({transactionData: {reportID, originalTransactionID, splitExpenses: change(comment?.splitExpenses ?? [])}});
}

let rowsMade = 0;

/** As many rows as there are amounts: those that there are first, then copies of the first. */
export const withAmounts =
    (...amounts: number[]) =>
    (rows: SplitExpense[]): SplitExpense[] =>
        amounts.flatMap((amount, index) => {
            const row = rows[index] ?? (rows[0] && {...rows[0], transactionID: `88${1e12 + rowsMade++}`});
            return row ? [{...row, amount}] : [];
        });

export function scanBill(device: MoneyDevice, ...names: string[]): MadeExpense {
    const bill = {participants: byLogin(...names), created: '2024-03-01', currency: 'USD', receipt: aReceipt('dinner.pdf')};
    return findNewExpense(device, () => device.actions.startSplitBill(bill));
}

/** Keeps the server from reading receipts by itself. Gives what it would have done. */
export function holdScans<Actions>(world: TestWorld<Actions>) {
    return jest.spyOn(world.server.services, 'later').mockImplementation(() => {});
}

export function finishBill(device: MoneyDevice, {transactionID, action}: MadeExpense, amount: number): void {
    const draftKey = memberKey(SPLIT_TRANSACTION_DRAFT, transactionID);
    device.actions.setDraftSplitTransaction(transactionID, undefined, {amount, merchant: 'Night market'});
    const chatID = readExpense(device, transactionID)?.comment?.splits?.[0]?.chatReportID ?? CONST.REPORT.UNREPORTED_REPORT_ID;
    device.actions.completeSplitBill(chatID, action, device.app.Korund.get(draftKey));
}
