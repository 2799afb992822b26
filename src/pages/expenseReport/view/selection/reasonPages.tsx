import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setErrors} from '@/libs/actions/FormActions';
import {putOnHold} from '@/libs/actions/IOU';
import {rejectMoneyRequestsOnSearch} from '@/libs/actions/Search';
import {getSelectionActions} from '@/libs/model/MoneyRequestReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {HoldReasonFormView, RejectReasonFormView} from '@/pages/expenseReport/reasons';
import {NotFoundPage} from '@/pages/NotFoundPage/NotFoundPage';
import type {SCREENS} from '@/SCREENS';
import {findSelectedExpenses} from './useSelection';

const FORMS = {hold: KORUNDKEYS.FORMS.MONEY_REQUEST_HOLD_FORM, reject: KORUNDKEYS.FORMS.MONEY_REQUEST_REJECT_FORM};

/** What was ticked when the page opened. Nothing after a reload. */
function useTickedExpenses(reportID: string, action: keyof typeof FORMS) {
    const {translate} = useLocalize();
    const {getSearchState, clearSelectedTransactions} = useSearchActions();
    const [ids] = useState(() => getSearchState().selectedTransactionIDs);

    /** Ends the selection and gives its IDs, or says in the form that somebody has changed the expenses while the reason was typed. */
    const take = () => {
        const expenses = findSelectedExpenses(reportID, ids);
        if (!getSelectionActions(reportID, expenses).includes(action)) {
            setErrors(FORMS[action], {reportModified: translate('common.error.requestModified')});
            return undefined;
        }
        clearSelectedTransactions(true);
        return expenses.map(({transactionID}) => transactionID);
    };
    return {count: ids.length, take};
}

export function HoldSelectedPage({route}: {route: ScreenRoute<typeof SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS>}) {
    const {reportID, backTo} = route.params;
    const {count, take} = useTickedExpenses(reportID, 'hold');
    const hold = ({comment}: {comment: string}) => {
        const ids = take();
        if (ids) {
            for (const id of ids) {
                putOnHold(id, comment);
            }
            Navigation.goBack(backTo);
        }
    };
    return count === 0 ? <NotFoundPage /> : <HoldReasonFormView count={count} onSubmit={hold} backTo={backTo} />;
}

export function RejectSelectedPage({route}: {route: ScreenRoute<typeof SCREENS.SEARCH.MONEY_REQUEST_REPORT_REJECT_TRANSACTIONS>}) {
    const {reportID, backTo} = route.params;
    const {count, take} = useTickedExpenses(reportID, 'reject');
    const reject = ({comment}: {comment: string}) => {
        const ids = take();
        if (ids) {
            const routeAway = rejectMoneyRequestsOnSearch(undefined, Object.fromEntries(ids.map((id) => [id, {reportID}])), comment);
            Navigation.goBack(routeAway ?? backTo);
        }
    };
    return count === 0 ? <NotFoundPage /> : <RejectReasonFormView count={count} onSubmit={reject} backTo={backTo} />;
}
