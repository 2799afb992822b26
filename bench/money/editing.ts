import {updateMoneyRequestAmountAndCurrency} from '@/libs/actions/IOU/editFields';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import {OWN_CHAT_ID} from './expenses';

/** Gives an expense of the user's open report another amount. */
export function editExpense(count: number): void {
    const [expense] = getReportTransactions(getReport(OWN_CHAT_ID)?.iouReportID ?? undefined);
    if (!expense) {
        throw new Error('The open report of the account has no expense.');
    }
    updateMoneyRequestAmountAndCurrency({transactionID: expense.transactionID, transactionThreadReportID: '900', amount: 2000 + count, currency: 'USD'});
}
