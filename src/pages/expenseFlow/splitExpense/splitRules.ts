import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import type {Translate} from '@/languages';
import {initSplitExpenseItemData, listSplitParts} from '@/libs/actions/IOU';
import {calculateSplitAmountFromPercentage, sumAmounts} from '@/libs/model/IOURequestUtils';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils';
import {convertToBackendAmount, convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {SplitExpense, Transaction} from '@/types';
import type {SplitMode} from './types';

const TENTHS_IN_WHOLE = 1000;

export const listEntries = (draft: Transaction | undefined) => draft?.comment?.splitExpenses ?? [];

export const isEntryEditable = ({statusNum = 0}: SplitExpense) => statusNum < CONST.REPORT.STATUS_NUM.CLOSED;

/** The amount that a typed text gives a row: with the sign of the whole, and in coins that the currency has. */
export function readTypedAmount(draft: Transaction, rowID: string, text: string, mode: SplitMode): number {
    const typed = Number(text) || 0;
    if (mode === CONST.TAB.SPLIT.AMOUNT) {
        return draft.amount < 0 ? 0 - convertToBackendAmount(typed) : convertToBackendAmount(typed);
    }
    const coin = getSmallestStoredAmount(draft.currency);
    const share = roundQuotient([calculateSplitAmountFromPercentage(draft.amount, typed)], [coin]) * coin;
    const entries = listEntries(draft);
    const rest = draft.amount - sumAmounts(entries.filter(({transactionID}) => transactionID !== rowID));
    // Twice 50% of an odd amount make the whole. The gap is closed only where no percentage could be typed to close it.
    const gap = Math.abs(rest - share);
    return typed > 0 && gap <= (coin * entries.length) / 2 && gap * TENTHS_IN_WHOLE < Math.abs(draft.amount) ? rest : share;
}

/** Of two rows the other one has what a typed percentage leaves, unless it is locked. */
export function findOtherHalf(draft: Transaction, rowID: string): SplitExpense | undefined {
    const entries = listEntries(draft);
    return entries.length === 2 ? entries.find((entry) => entry.transactionID !== rowID && isEntryEditable(entry)) : undefined;
}

/** How far the rows are from the whole. What a card has paid must be accounted for in full. A refund is compared by its size. */
export function describeDifference(draft: Transaction, original: Transaction, translate: Translate): {text: string; isError: boolean} | undefined {
    const excess = (sumAmounts(listEntries(draft)) - draft.amount) * (draft.amount < 0 ? -1 : 1);
    if (excess === 0) {
        return undefined;
    }
    const amount = convertToDisplayString(Math.abs(excess), draft.currency);
    return excess > 0
        ? {text: translate('iou.totalAmountGreaterThanOriginal', {amount}), isError: true}
        : {text: translate('iou.totalAmountLessThanOriginal', {amount}), isError: isManagedCardTransaction(original)};
}

function saysTheSame(entry: SplitExpense | undefined, expense: Transaction): boolean {
    const spell = ({amount, created, description = '', category = '', tags = [], merchant = ''}: SplitExpense) =>
        JSON.stringify([amount, created, description, category, tags, merchant]);
    return !!entry && spell(entry) === spell(initSplitExpenseItemData(expense));
}

/** What a press on Save comes to. */
export function checkSplit(
    draft: Transaction,
    original: Transaction,
    translate: Translate,
): {error?: string; isAboutEmptyRows?: boolean; isUnchanged?: boolean} {
    const entries = listEntries(draft);
    const parts = listSplitParts(original.transactionID);
    if (entries.length <= 1 && parts.length === 0) {
        return saysTheSame(entries[0], original) ? {isUnchanged: true} : {error: translate('iou.splitExpenseOneMoreSplit')};
    }
    const difference = describeDifference(draft, original, translate);
    if (difference?.isError) {
        return {error: difference.text};
    }
    if (entries.some(({amount}) => amount === 0)) {
        return {error: translate('iou.splitExpenseZeroAmount'), isAboutEmptyRows: true};
    }
    if (isManagedCardTransaction(original) && entries.some(({amount}) => amount * draft.amount < 0)) {
        return {error: translate('iou.splitExpenseOfCard')};
    }
    const findEntry = (part: Transaction) => entries.find(({transactionID}) => transactionID === part.transactionID);
    return {isUnchanged: entries.length === parts.length && parts.every((part) => saysTheSame(findEntry(part), part))};
}
