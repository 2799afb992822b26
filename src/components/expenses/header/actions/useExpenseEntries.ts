/*
 * Builds the menu entries that act on expenses, keyed by secondary action, and hands them back
 * with the modal that explains holding and rejecting. The caller has to render that modal, because
 * useHoldAndReject owns it and the hold and reject entries go through the same hook. Apart from
 * removing holds, the entries need the single expense in only.
 */
import {CONST} from '@/CONST';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useDefaultExpensePolicy} from '@/hooks/workspace/useDefaultExpensePolicy';
import {initSplitExpense} from '@/libs/actions/IOU';
import {setupMergeTransactionDataAndNavigate} from '@/libs/actions/MergeTransaction';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {isExpenseSplit} from '@/libs/model/TransactionUtils';
import {Growl} from '@/libs/ui/Growl';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import {useHoldAndReject} from '../useHoldAndReject';
import type {ReportOffers} from '../useReportOffers';
import {duplicateExpenses} from './duplicateExpenses';
import {removeHolds} from './expenseThreads';
import type {MenuEntry} from './types';

const {DUPLICATE, HOLD, MERGE, REJECT, REMOVE_HOLD, SPLIT} = CONST.REPORT.SECONDARY_ACTIONS;

/** Among several expenses, these actions are those of the ticked rows. */
export function useExpenseEntries(report: Report, {expenses, only, policy}: ReportOffers) {
    const {translate, localeCompare} = useLocalize();
    const defaultPolicy = useDefaultExpensePolicy();
    const mayDecide = useDecisionAccess();
    const {hold, reject, explanationModal} = useHoldAndReject(report);
    // A function, so the report action is looked up when an entry is pressed and not on each
    // render. It may find nothing, and hold and reject are given that result as it is.
    const findAction = () => getIOUActionForReportID(report.reportID, only?.transactionID);

    // The access check runs on the press, and a refusal stops before any hold is touched.
    const unhold = () => mayDecide() && removeHolds(report, expenses);
    const duplicate = () => {
        // The order is the preference: the report's own workspace is tried before the user's
        // default one.
        duplicateExpenses(expenses, [policy, defaultPolicy]);
        Growl.success(translate('reportHeader.duplicated'));
    };

    // Partial, because spreading an undefined only adds no keys: with several expenses and no
    // single one, REMOVE_HOLD is the only entry. Readers have to allow for a missing key.
    const entries: Partial<Record<string, MenuEntry>> = {
        [REMOVE_HOLD]: {text: translate('iou.unhold'), icon: 'Stopwatch', onSelected: unhold},
        ...(only && {
            [HOLD]: {text: translate('iou.hold'), icon: 'Stopwatch', onSelected: () => hold(findAction())},
            [REJECT]: {text: translate('common.reject'), icon: 'ThumbsDown', onSelected: () => reject(findAction())},
            [SPLIT]: {text: translate(isExpenseSplit(only) ? 'iou.editSplits' : 'iou.split'), icon: 'Split', onSelected: () => initSplitExpense(only)},
            [MERGE]: {
                text: translate('common.merge'),
                icon: LedgerraIcons.ArrowCollapse,
                onSelected: () => setupMergeTransactionDataAndNavigate(only.transactionID, [only], localeCompare),
            },
            [DUPLICATE]: {text: translate('common.duplicateExpense'), icon: 'ReceiptMultiple', onSelected: duplicate},
        }),
    };
    return {entries, explanationModal};
}
