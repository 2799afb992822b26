/*
 * Steps through a list of expense IDs that is kept in the store. For each side the nearest expense
 * that can still be opened is looked up, along with its action and the report that holds it. The
 * header uses the same lookup to plan its layout. Moving on makes sure that the thread exists and
 * then changes the parameters of the current route.
 */
import {useNavigation} from '@react-navigation/core';
import {PrevNextButtons} from '@/components/kit/buttons/PrevNextButtons';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ensureExpenseThreadID} from '@/libs/actions/IOU';
import {setOptimisticTransactionThread} from '@/libs/actions/Report';
import {getReportIDForExpense} from '@/libs/model/MergeTransactionUtils';
import {getLinkedTransactionID, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {ReportAction, ReportActions} from '@/types';

/** The action of each expense of a report, by the expense's ID. */
export function parentReportActionIDsSelector(actions: ReportActions): Map<string, ReportAction> {
    const entries = Object.values(actions).flatMap((action) => {
        const transactionID = isMoneyRequestAction(action) && getLinkedTransactionID(action);
        return transactionID ? [[transactionID, action] as const] : [];
    });
    // If two actions belong to the same expense, the later one replaces the earlier in the map.
    return new Map(entries);
}

/**
 * The report is kept beside the action because a missing thread is set up from both.
 */
type Neighbour = {action: ReportAction; placeID: string};

/** The first of these expenses that is still there. */
function findNeighbour(transactionIDs: readonly string[]): Neighbour | undefined {
    for (const transactionID of transactionIDs) {
        const transaction = getTransaction(transactionID);
        // An expense that is about to be deleted counts as gone, so the search moves on to the
        // next ID.
        const placeID = transaction && !isTransactionPendingDelete(transaction) ? getReportIDForExpense(transaction) : undefined;
        const action = placeID && parentReportActionIDsSelector(getAllReportActions(placeID)).get(transactionID);
        if (action) {
            return {action, placeID};
        }
    }
    return undefined;
}

/** What stands before and after an expense in the list from which it was opened. */
export function useExpenseNeighbours(currentTransactionID: string | undefined) {
    return useComputed((): {previous?: Neighbour; next?: Neighbour} => {
        const transactionIDs = Korund.get(KORUNDKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS) ?? [];
        const index = currentTransactionID ? transactionIDs.indexOf(currentTransactionID) : -1;
        // In [A, B, C, D] with C open, the part before it is reversed to [B, A], so B is tried
        // first and A only if B is gone. slice makes a copy, so the stored list keeps its order.
        // An expense outside the list has index -1 and must stop here, or slice(0) would offer the
        // whole list as what comes next.
        return index < 0 ? {} : {previous: findNeighbour(transactionIDs.slice(0, index).reverse()), next: findNeighbour(transactionIDs.slice(index + 1))};
    }, [currentTransactionID]);
}

/** Pages through the list from which the expense was opened. The page stays the same, so Back leads to that list. */
export function MoneyRequestReportTransactionsNavigation({currentTransactionID}: {currentTransactionID: string}) {
    const {translate} = useLocalize();
    const navigation = useNavigation();
    const {previous, next} = useExpenseNeighbours(currentTransactionID);
    if (!previous && !next) {
        return null;
    }

    const show = ({action, placeID}: Neighbour) => {
        const reportID = ensureExpenseThreadID(action);
        // The page looks for a report under the new ID, so a thread that is not in the store yet
        // is set up before the parameters change.
        if (reportID && !getReport(reportID)) {
            setOptimisticTransactionThread(reportID, placeID, action.reportActionID, getReport(placeID)?.policyID);
        }
        if (reportID) {
            // These parameters are merged into those of the route. reportActionID is cleared
            // explicitly, or the one from the previous thread would stay.
            navigation.dispatch({type: 'SET_PARAMS', payload: {params: {reportID, reportActionID: undefined}}});
        }
    };
    return (
        <PrevNextButtons
            previousLabel={translate('expenseView.previousExpense')}
            nextLabel={translate('expenseView.nextExpense')}
            onPrevious={previous && (() => show(previous))}
            onNext={next && (() => show(next))}
        />
    );
}
