import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {isAmountUnread, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import {getReportTransactions} from '@/libs/records/transactions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, Transaction} from '@/types';

/** Only the server has the exchange rates. */
const isWaitingForRate = (expense: Transaction, currency: string | undefined): boolean =>
    !!currency && !!expense.pendingAction && !expense.convertedAmount && getCurrency(expense) !== currency;

const isOnItsWay = (expense: Transaction, currency: string | undefined): boolean =>
    isFetchingWaypointsFromServer(expense) || isWaitingForRate(expense, currency);

/** What stands in the place of an amount while nobody knows it: unknown is not 0. Nothing once there is one. */
export function getPendingAmountText(amount: number | undefined, expenses: readonly Transaction[], currency?: string): string | undefined {
    if (amount) {
        return undefined;
    }
    const count = expenses.filter(isScanning).length;
    if (count) {
        return translateLocal('iou.receiptScanning', {count});
    }
    if (expenses.some((expense) => isOnItsWay(expense, currency))) {
        return translateLocal('iou.fieldPending');
    }
    return expenses.some(isAmountUnread) ? translateLocal('iou.receiptMissingDetails') : undefined;
}

/** What stands in place of a report's total that nobody knows yet. */
export function getPendingTotalText(report: Maybe<Report>): string | undefined {
    return report?.total ? undefined : getPendingAmountText(0, getReportTransactions(report?.reportID), report?.currency);
}

/** A sum of expenses, for a column or a line of its own. */
export function getSumText(amount: number | undefined, currency: string | undefined, expenses: readonly Transaction[]): string {
    if (!getPendingAmountText(amount, expenses, currency)) {
        return convertToDisplayString(amount, currency);
    }
    const willCome = expenses.some((expense) => isScanning(expense) || isOnItsWay(expense, currency));
    return translateLocal(willCome ? 'iou.fieldPending' : 'common.error.missingAmount');
}
