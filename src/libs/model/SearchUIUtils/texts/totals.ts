import {getPendingAmountText, getSumText} from '@/libs/model/ReportUtils/texts/pendingAmounts';
import {translateLocal} from '@/libs/text/Localize';
import type {Transaction} from '@/types';

export type Sum = {total?: number; currency?: string; transactions: readonly Transaction[]};

/** What nobody knows yet is not 0. The server gives a group no total then, and its expenses, once they are here, tell more. */
export function getTotalText({total, currency, transactions}: Sum): string {
    const isTold = total !== undefined || !!getPendingAmountText(total, transactions);
    return isTold ? getSumText(total, currency, transactions) : translateLocal('iou.fieldPending');
}
