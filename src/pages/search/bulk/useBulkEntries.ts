import {useHoldAndReject} from '@/components/expenses/header/useHoldAndReject';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useClassicAppOffer} from '@/hooks/expenses/useClassicAppOffer';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {initSplitExpense} from '@/libs/actions/IOU';
import {setupMergeTransactionDataAndNavigate} from '@/libs/actions/MergeTransaction';
import {
    approveMoneyRequestOnSearch,
    deleteMoneyRequestOnSearch,
    fetchForRejection,
    fetchReportsOfExpenses,
    findSearchedExpenses,
    lacksOriginal,
    submitMoneyRequestOnSearch,
    unholdMoneyRequestsOnSearch,
} from '@/libs/actions/Search';
import {hasDynamicExternalWorkflow} from '@/libs/model/PolicyUtils';
import {isExpenseSplit} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {SearchQueryJSON, Transaction} from '@/types';
import {type BulkAction, findOwnerID, findReports, hasHeldApprovals, listApprovals, listExpenseIDs, listTouchedReports, type Selection} from './selection';
import {useBulkExport} from './useBulkExport';
import {useBulkGuards} from './useBulkGuards';
import {useBulkPay} from './useBulkPay';

/** Every entry that the menu can have. The caller draws `explanationModal`, and the wall. */
export function useBulkEntries(queryJSON: SearchQueryJSON, selection: Selection) {
    const {hash} = queryJSON;
    const {translate, localeCompare} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {online, asDecider, endSelection, tell} = useBulkGuards();
    const offerClassicApp = useClassicAppOffer();
    const {explainFirst, explanationModal} = useHoldAndReject(undefined);
    const exportOptions = useBulkExport(queryJSON, selection);
    const payment = useBulkPay(hash, selection);
    const ids = listExpenseIDs(selection);
    const count = ids.length;

    const ending = (act: () => void) => () => {
        act();
        endSelection();
    };

    /** A workspace with a workflow of its own stops the step for all. */
    const withReports = (step: (reports: ReturnType<typeof listTouchedReports>) => void) => () => {
        const reports = listTouchedReports(selection);
        if (reports.some(({policyID}) => hasDynamicExternalWorkflow(getPolicy(policyID)))) {
            void offerClassicApp();
            return;
        }
        step(reports);
        endSelection();
    };
    const submit = withReports((reports) => {
        for (const report of reports) {
            const policy = getPolicy(report.policyID);
            if (policy) {
                submitMoneyRequestOnSearch(hash, [report], [policy]);
            }
        }
    });
    const approve = withReports(() => {
        const reportIDs = listApprovals(selection).flatMap(({reportID}) => reportID ?? []);
        approveMoneyRequestOnSearch(hash, reportIDs);
        if (hasHeldApprovals(selection)) {
            tell(translate('expenseTable.onHold'), translate('refusals.onHold'));
        }
    });

    const hold = () => explainFirst(findOwnerID(selection) === getCurrentUserAccountID(), () => Navigation.navigate(ROUTES.TRANSACTION_HOLD_REASON_RHP));
    const unhold = ending(() => unholdMoneyRequestsOnSearch(ids));
    const askWhy = async () => {
        const route = Navigation.getActiveRoute();
        const isReady = await fetchForRejection(ids);
        if (Navigation.getActiveRoute() !== route) {
            return;
        }
        if (isReady) {
            Navigation.navigate(ROUTES.SEARCH_REJECT_REASON_RHP);
        } else {
            online(() => tell(translate('genericErrorPage.title'), translate('common.genericErrorMessage')))();
        }
    };
    const reject = () => explainFirst(false, askWhy);
    const move = () => Navigation.navigate(ROUTES.MOVE_TRANSACTIONS_SEARCH_RHP);
    const withWholeReports = (open: (expenses: Transaction[]) => void) => async () => {
        const route = Navigation.getActiveRoute();
        const expenses = await fetchReportsOfExpenses(ids);
        // The user may have gone on meanwhile.
        if (Navigation.getActiveRoute() === route) {
            open(expenses);
            endSelection();
        }
    };
    const openSplit = withWholeReports(([expense]) => initSplitExpense(expense));
    const split = () => (findSearchedExpenses(ids).some(lacksOriginal) ? online(openSplit)() : openSplit());
    const merge = withWholeReports((expenses) =>
        setupMergeTransactionDataAndNavigate(ids[0] ?? '', expenses, localeCompare, findReports(selection), false, true),
    );
    const askAndDelete = async () => {
        const {action} = await showConfirmModal({
            title: translate('iou.deleteExpense', {count}),
            prompt: translate('searchBulk.deleteConfirmation', {count}),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action === ModalActions.CONFIRM) {
            deleteMoneyRequestOnSearch(hash, ids);
            endSelection();
        }
    };

    const entries: Record<BulkAction, PopoverMenuItem> = {
        submit: {text: translate('common.submit'), icon: 'Send', onSelected: online(submit)},
        approve: {text: translate('iou.approve'), icon: 'ThumbsUp', onSelected: online(asDecider(approve))},
        pay: payment.entry,
        export: {text: translate('common.export'), icon: 'Download', rightIcon: LedgerraIcons.ArrowRight, subMenuItems: exportOptions},
        hold: {text: translate('iou.hold'), icon: 'Stopwatch', onSelected: online(hold)},
        unhold: {text: translate('iou.unhold'), icon: 'Stopwatch', onSelected: asDecider(unhold)},
        reject: {text: translate('common.reject'), icon: 'ThumbsDown', onSelected: reject},
        move: {text: translate('iou.moveExpenses', {count}), icon: 'Transfer', onSelected: move},
        split: {text: translate(isExpenseSplit(findSearchedExpenses(ids)[0]) ? 'iou.editSplits' : 'iou.split'), icon: 'Split', onSelected: split},
        merge: {text: translate('common.merge'), icon: LedgerraIcons.ArrowCollapse, onSelected: merge},
        delete: {text: translate('common.delete'), icon: LedgerraIcons.Trashcan, onSelected: askAndDelete},
    };
    return {entries, explanationModal, wallProps: payment.wallProps};
}
