import {CONST} from '@/CONST';
import {useExportOptions} from '@/components/expenses/header/useExportOptions';
import {useHoldAndReject} from '@/components/expenses/header/useHoldAndReject';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useDeleteTransactions} from '@/hooks/expenses/useDeleteTransactions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {initSplitExpense, unholdRequest} from '@/libs/actions/IOU';
import {setupMergeTransactionDataAndNavigate} from '@/libs/actions/MergeTransaction';
import {getExpenseActions, getSelectionActions, type SelectionAction} from '@/libs/model/MoneyRequestReportUtils';
import {isExpenseSplit} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getReportTransactions} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import {listSelectableIDs} from '../table/useReportTable';
import {selectionMenuButton} from './selectionMenuButton';
import {useSelectedExpenses} from './useSelection';

type SelectionMenuProps = {
    report: Report;
    /** Away from a report that is about to lose its last expenses. */
    onLeave: () => void;
};

/** One button with the number of ticked expenses, and what may be done with all of them. */
export function SelectionMenu({report, onLeave}: SelectionMenuProps) {
    const {reportID} = report;
    const {translate, localeCompare} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const mayDecide = useDecisionAccess();
    const {clearSelectedTransactions} = useSearchActions();
    const {getExportOptions} = useExportOptions(report);
    const {rejectSelected, explanationModal} = useHoldAndReject(report);
    const {deleteTransactions} = useDeleteTransactions();
    const expenses = useSelectedExpenses(reportID);
    const allowed = useComputed(() => getSelectionActions(reportID, expenses), [reportID, expenses]);
    const ids = expenses.map(({transactionID}) => transactionID);
    const count = ids.length;

    const endSelection = () => clearSelectedTransactions(true);
    useHandleBackButton(() => {
        endSelection();
        return true;
    });

    const asDecider = (act: () => void) => () => mayDecide() && act();
    const hold = () => Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS.getRoute({reportID, backTo: Navigation.getActiveRoute()}));
    const unhold = () => {
        const actions = getExpenseActions(reportID);
        for (const id of ids) {
            unholdRequest(id, actions.get(id)?.childReportID);
        }
        endSelection();
    };
    const move = () =>
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_EDIT_REPORT.getRoute(CONST.IOU.ACTION.EDIT, CONST.IOU.TYPE.SUBMIT, reportID, true, Navigation.getActiveRoute()),
        );
    const split = () => {
        initSplitExpense(expenses[0]);
        endSelection();
    };
    const merge = () => {
        setupMergeTransactionDataAndNavigate(ids[0] ?? '', expenses, localeCompare);
        endSelection();
    };
    const askAndDelete = async () => {
        const {action} = await showConfirmModal({
            title: translate('iou.deleteExpense', {count}),
            prompt: translate('iou.deleteConfirmation', {count}),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action !== ModalActions.CONFIRM) {
            return;
        }
        if (listSelectableIDs(getReportTransactions(reportID)).length === count) {
            onLeave();
        }
        deleteTransactions(ids);
        endSelection();
    };

    const entries: Record<SelectionAction, PopoverMenuItem> = {
        export: {
            text: translate('expenseTable.export'),
            icon: 'Download',
            rightIcon: LedgerraIcons.ArrowRight,
            subMenuItems: getExportOptions(ids, endSelection),
        },
        hold: {text: translate('iou.hold'), icon: 'Stopwatch', onSelected: asDecider(hold)},
        unhold: {text: translate('iou.unhold'), icon: 'Stopwatch', onSelected: asDecider(unhold)},
        reject: {text: translate('expenseTable.reject'), icon: 'ThumbsDown', onSelected: () => rejectSelected()},
        move: {text: translate('iou.moveExpenses', {count}), icon: 'Transfer', onSelected: move},
        split: {text: translate(isExpenseSplit(expenses[0]) ? 'iou.editSplits' : 'iou.split'), icon: 'Split', onSelected: split},
        merge: {text: translate('expenseTable.merge'), icon: LedgerraIcons.ArrowCollapse, onSelected: merge},
        delete: {text: translate('common.delete'), icon: LedgerraIcons.Trashcan, onSelected: askAndDelete},
    };

    return (
        <>
            <ButtonWithDropdownMenu
                success
                testID="SelectionMenu"
                buttonRef={selectionMenuButton}
                customText={translate('expenseTable.selected', {count})}
                options={allowed.map((value) => ({...entries[value], value, shouldCallAfterModalHide: true}))}
                isSplitButton={false}
                shouldAlwaysShowDropdownMenu
                onPress={() => {}}
            />
            {explanationModal}
        </>
    );
}
