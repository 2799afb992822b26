import {useComputed} from '@/hooks/store/useComputed';
import {clearExpenseErrorsOnSearch, clearReportErrorsOnSearch} from '@/libs/actions/Search';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, Report, TransactionListItemType} from '@/types';

/** Why a row's last step was refused. A new search knows nothing of that, so the store is asked too. */
export function useRowErrors(hash: number, report: Maybe<Report>, expense?: TransactionListItemType) {
    const errors = useComputed(() => {
        const all = {...getReport(report?.reportID)?.errors, ...report?.errors, ...getTransaction(expense?.transactionID)?.errors, ...expense?.errors};
        return Object.values(all).some(Boolean) ? all : undefined;
    }, [report, expense]);

    const onClose = () => {
        if (report) {
            clearReportErrorsOnSearch(hash, report.reportID);
        }
        if (expense) {
            clearExpenseErrorsOnSearch(hash, expense.transactionID);
        }
    };
    return {errors, onClose};
}
