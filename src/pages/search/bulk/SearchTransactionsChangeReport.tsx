import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {changeTransactionsReport} from '@/libs/actions/IOU';
import {findSearchedExpenses} from '@/libs/actions/Search';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentRawSearchQuery, getCurrentSearchQuery} from '@/libs/records/place';
import {IOURequestEditReportCommon} from '@/pages/expenseFlow/report/IOURequestEditReportCommon';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {findOwnerID, listExpenseIDs} from './selection';

const getSearchRoute = () => ROUTES.SEARCH_ROOT.getRoute({query: getCurrentSearchQuery() ?? '', rawQuery: getCurrentRawSearchQuery()});

/** Moves the expenses that are ticked in the results to another report, a new one, or none. */
export function SearchTransactionsChangeReport() {
    const {translate} = useLocalize();
    const {getSearchState, clearSelectedTransactions} = useSearchActions();
    // As it was when the page opened, so that the page stands still while it leaves.
    const [selection] = useState(getSearchState);
    const {expenses, ownerID} = useComputed(() => ({expenses: findSearchedExpenses(listExpenseIDs(selection)), ownerID: findOwnerID(selection)}), [selection]);
    const [reportID, ...otherReportIDs] = new Set(expenses.map((expense) => expense.reportID));

    const move = (report?: Report) => {
        const ids = listExpenseIDs(getSearchState());
        if (ids.length === 0) {
            return;
        }
        changeTransactionsReport(ids, report);
        Navigation.goBack();
        clearSelectedTransactions(false, true);
    };

    return (
        <PanelPage testID="SearchTransactionsChangeReport" title={translate('iou.moveExpenses', {count: expenses.length})} isAllowed={expenses.length > 0}>
            <IOURequestEditReportCommon
                expenses={expenses}
                ownerID={ownerID}
                selectedReportID={otherReportIDs.length === 0 ? reportID : undefined}
                selectReport={move}
                removeFromReport={expenses.every(isExpenseUnreported) ? undefined : () => move()}
                selectWorkspace={() => Navigation.navigate(ROUTES.NEW_REPORT_WORKSPACE_SELECTION.getRoute(true, getSearchRoute()))}
            />
        </PanelPage>
    );
}
