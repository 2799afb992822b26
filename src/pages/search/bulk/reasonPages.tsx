import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setErrors} from '@/libs/actions/FormActions';
import {findSearchedExpenses, holdMoneyRequestOnSearch, rejectMoneyRequestsOnSearch} from '@/libs/actions/Search';
import {canRejectReportAction} from '@/libs/model/ReportUtils';
import {isOnHold} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {HoldReasonFormView, RejectReasonFormView} from '@/pages/expenseReport/reasons';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {findReports, listBulkActions, listExpenseIDs, type Selection} from './selection';

const {MONEY_REQUEST_HOLD_FORM, MONEY_REQUEST_REJECT_FORM} = KORUNDKEYS.FORMS;

const canStillHold = (selection: Selection) => !findSearchedExpenses(listExpenseIDs(selection)).some(isOnHold);
const canStillReject = (selection: Selection) =>
    findReports(selection).every((report) => canRejectReportAction(getCurrentUserEmail(), report, getPolicy(report.policyID)));

const PAGES = {
    hold: {Form: HoldReasonFormView, formID: MONEY_REQUEST_HOLD_FORM, isStillOpen: canStillHold},
    reject: {Form: RejectReasonFormView, formID: MONEY_REQUEST_REJECT_FORM, isStillOpen: canStillReject},
};

function ReasonPage({action}: {action: keyof typeof PAGES}) {
    const {Form, formID, isStillOpen} = PAGES[action];
    const {translate} = useLocalize();
    const {getSearchState, clearSelectedTransactions} = useSearchActions();
    // Nothing is ticked after a reload.
    const [count] = useState(() => listExpenseIDs(getSearchState()).length);

    const submit = ({comment}: {comment: string}) => {
        const state = getSearchState();
        // Somebody may have changed the expenses while the reason was typed, and the list beneath does not look.
        if (!listBulkActions(state).includes(action) || !isStillOpen(state)) {
            setErrors(formID, {reportModified: translate('common.error.requestModified')});
            return;
        }
        if (action === 'hold') {
            holdMoneyRequestOnSearch(state.currentSearchHash, listExpenseIDs(state), comment);
        } else {
            rejectMoneyRequestsOnSearch(state.currentSearchHash, state.selectedTransactions, comment);
        }
        Navigation.goBack();
        clearSelectedTransactions(false, true);
    };

    return count > 0 ? <Form count={count} onSubmit={submit} /> : <NotFoundPage />;
}

export function SearchHoldReasonPage() {
    return <ReasonPage action="hold" />;
}

export function SearchRejectReasonPage() {
    return <ReasonPage action="reject" />;
}
