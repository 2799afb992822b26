/*
 * Offers the deletion of an expense as a menu row, and draws nothing where that is not allowed.
 * The row decides only whether it shows; the question, the leaving of the page and the deletion
 * come from useDeleteExpense.
 */
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getExpenseShownIn, isDeletedAction, isPayAction} from '@/libs/model/ReportActionsUtils';
import {canDeleteReportAction, isReportTransactionThread} from '@/libs/model/ReportUtils';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import {useDeleteExpense} from './useDeleteExpense';

/** The last row in the details of a report that is shown as one expense. */
export function DeleteExpenseRow({report}: {report: Report}) {
    const {translate} = useLocalize();
    const askAndDelete = useDeleteExpense(report, true);
    const canDelete = useComputed(() => {
        const action = getExpenseShownIn(report);
        // For a transaction thread the right to delete is asked of the parent report, otherwise of
        // the report itself.
        const placeID = isReportTransactionThread(report) ? report.parentReportID : report.reportID;
        return !isDeletedAction(action) && !isPayAction(action) && canDeleteReportAction(action, placeID);
    }, [report]);
    return canDelete && <MenuItem title={translate('iou.deleteExpense', {count: 1})} icon={LedgerraIcons.Trashcan} onPress={askAndDelete} />;
}
