import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {clearAllRelatedReportActionErrors} from '@/libs/actions/Report';
import {clearExpenseErrorsOnSearch, clearReportErrorsOnSearch} from '@/libs/actions/Search';
import {findRefusedStep} from '@/libs/model/ReportActionsUtils';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, Report, TransactionListItemType} from '@/types';

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** One that was never made keeps its error: it can only be dismissed with the expense, on the report itself. */
const wasRefused = ({errors, pendingAction}: TransactionListItemType) => !!errors && pendingAction !== ADD;

/**
 * Why a row's last step was refused. A new search knows nothing of that, so the store is asked too.
 *
 * @param expense the row's own, or all those that it stands for
 */
export function useRowErrors(hash: number, report: Maybe<Report>, expense: TransactionListItemType | readonly TransactionListItemType[]) {
    const {errors, expenses, step} = useComputed(() => {
        const refused = 'transactionID' in expense ? [expense] : expense.filter(wasRefused);
        const refusedStep = findRefusedStep(report?.reportID);
        const records = [getReport(report?.reportID), report, refusedStep, ...refused.flatMap((row) => [getTransaction(row.transactionID), row])];
        const all = Object.assign({}, ...records.map((record) => record?.errors));
        return {errors: Object.values(all).some(Boolean) ? all : undefined, expenses: refused, step: refusedStep};
    }, [report, expense]);

    const onClose = () => {
        if (report) {
            clearReportErrorsOnSearch(hash, report.reportID);
            clearAllRelatedReportActionErrors(report.reportID, step);
        }
        for (const {transactionID} of expenses) {
            clearExpenseErrorsOnSearch(hash, transactionID);
        }
    };
    return {errors, onClose};
}

/** For the row itself: its errors stand beneath it, where they can be closed. */
export function withoutErrors(expense: TransactionListItemType): TransactionListItemType {
    return expense.errors ? {...expense, errors: undefined} : expense;
}
