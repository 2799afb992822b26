import {CONST} from '@/CONST';
import type {Report, Transaction} from '@/types';

type ExpenseFields = Partial<Transaction> & {
    /** In cents, as a person would say it. */
    spend?: number;
};

/** $25.00 for a lunch. Without a report it is only tracked. Its stored amount is positive on an IOU report alone. */
export function anExpense(report?: Report, {spend = 2500, ...fields}: ExpenseFields = {}): Transaction {
    return {
        transactionID: '500',
        reportID: report?.reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID,
        amount: report?.type === CONST.REPORT.TYPE.IOU ? spend : 0 - spend,
        currency: CONST.CURRENCY.USD,
        merchant: 'Corner Cafe',
        created: '2024-03-01',
        comment: {comment: 'Lunch'},
        reimbursable: true,
        ...fields,
    };
}
