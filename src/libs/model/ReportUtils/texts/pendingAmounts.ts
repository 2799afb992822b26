import {isAmountUnread, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import {getReportTransactions} from '@/libs/records/transactions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, Transaction} from '@/types';

/** What stands in the place of an amount while nobody knows it: unknown is not 0. Nothing once there is one. */
export function getPendingAmountText(amount: number | undefined, expenses: readonly Transaction[]): string | undefined {
    if (amount) {
        return undefined;
    }
    const count = expenses.filter(isScanning).length;
    if (count) {
        return translateLocal('iou.receiptScanning', {count});
    }
    if (expenses.some(isFetchingWaypointsFromServer)) {
        return translateLocal('iou.fieldPending');
    }
    return expenses.some(isAmountUnread) ? translateLocal('iou.receiptMissingDetails') : undefined;
}

/** The same for the total of a report. */
export function getPendingTotalText(report: Maybe<Report>): string | undefined {
    return report?.total ? undefined : getPendingAmountText(0, getReportTransactions(report?.reportID));
}

/** A sum of expenses, for a column or a line of its own. */
export function getSumText(amount: number | undefined, currency: string | undefined, expenses: readonly Transaction[]): string {
    if (!getPendingAmountText(amount, expenses)) {
        return convertToDisplayString(amount, currency);
    }
    const isOnItsWay = expenses.some((expense) => isScanning(expense) || isFetchingWaypointsFromServer(expense));
    return translateLocal(isOnItsWay ? 'iou.fieldPending' : 'common.error.missingAmount');
}
