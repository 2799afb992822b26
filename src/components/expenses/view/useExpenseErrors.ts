import {useCloseErrors} from '@/hooks/expenses/useCloseErrors';
import {useComputed} from '@/hooks/store/useComputed';
import {dismissExpenseErrors, getStepErrors} from '@/libs/actions/IOU';
import {getCreationReportErrors} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import type {ShownExpense} from './shownExpense';

/** What has failed for the expense as a whole, and what closing that does. A refused step is told in the header. */
export function useExpenseErrors({transaction, action, readonly}: ShownExpense, reportID: string | undefined) {
    const errors = useComputed(() => {
        const stepErrors = getStepErrors(transaction);
        const ofExpense = Object.fromEntries(Object.entries(transaction?.errors ?? {}).filter(([key]) => !stepErrors?.[key]));
        return [ofExpense, action?.errors, getCreationReportErrors(getReport(reportID))].find((found) => Object.values(found ?? {}).some(Boolean));
    }, [transaction, action?.errors, reportID]);

    const onClose = useCloseErrors(errors, () => dismissExpenseErrors(reportID));

    return {errors: readonly ? undefined : errors, onClose};
}
