import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {mergeTransactionRequest} from '@/libs/actions/MergeTransaction';
import {
    buildMergedTransactionData,
    getMergeFields,
    getReportIDForExpense,
    getTransactionThreadReportID,
    isEmptyMergeValue,
    readMergeField,
    refreshMerge,
} from '@/libs/model/MergeTransactionUtils';
import {getCurrency, isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Maybe, MergeTransaction, Transaction} from '@/types';
import {ChorePage, ResultingExpense, withFollowingTax} from '../parts';
import {type MergeRoute, useMergePage} from './useMergeTransactions';

/** Nothing while a choice is open, as when the page is reached by its address: that field would be lost. */
function buildResult(target: Maybe<Transaction>, source: Maybe<Transaction>, state: Maybe<MergeTransaction>): Transaction | undefined {
    const merged = buildMergedTransactionData(target, state);
    if (!target || !merged || getMergeFields(target).some((field) => isEmptyMergeValue(state?.[field]) && !isEmptyMergeValue(readMergeField(target, field)))) {
        return undefined;
    }
    // The view turns amounts round as they are stored.
    const amount = 0 - merged.amount;
    const isOfTarget = state?.amount === readMergeField(target, 'amount') && state?.currency === getCurrency(target);
    return withFollowingTax({...merged, amount, modifiedAmount: amount, convertedAmount: (isOfTarget ? target : source)?.convertedAmount}, target);
}

/** Shows what the two expenses become, and merges them. */
export function ConfirmationPage({route}: MergeRoute) {
    const {translate, localeCompare} = useLocalize();
    const {clearSelectedTransactions} = useSearchActions();
    const {mergeID, mergeTransaction: stored, target, source, reports, isOnSearch, frame} = useMergePage(route);
    const current = useComputed(
        () => stored && target && source && refreshMerge(stored, target, source, localeCompare, reports),
        [stored, target, source, localeCompare, reports],
    );
    const mergeTransaction = current?.state;
    const result = useComputed(() => buildResult(target, source, mergeTransaction), [target, source, mergeTransaction]);
    // It stays on the page while that leaves, although one of the two is gone.
    const [sent, setSent] = useState<Transaction>();

    const merge = () => {
        if (!result || !target || !source || !mergeTransaction || sent) {
            return;
        }
        // Somebody has changed one of the two meanwhile, and now there is a choice that nobody has made.
        if (current.openFields.length > 0) {
            Navigation.navigate(ROUTES.MERGE_TRANSACTION_DETAILS_PAGE.getRoute(mergeID, Navigation.getActiveRoute(), isOnSearch));
            return;
        }
        setSent(result);
        const sourceThreadID = getTransactionThreadReportID(source);
        const isSourceShown = !!sourceThreadID && sourceThreadID === Navigation.getTopmostReportId();
        const hasMoved = !isExpenseUnreported(result) && result.reportID !== target.reportID;
        const reportID = !isOnSearch && (hasMoved || isSourceShown) && getReportIDForExpense(result);
        mergeTransactionRequest({mergeTransaction, targetTransaction: target, sourceTransaction: source});
        clearSelectedTransactions(!isOnSearch, true);
        if (reportID) {
            Navigation.dismissModalWithReport({reportID});
        } else {
            Navigation.dismissModal();
        }
    };

    const shown = sent ?? result;
    return (
        <ChorePage {...frame} testID="MergeConfirmationPage" title={translate('transactionMerge.confirmationPage.header')} isNotFound={!shown}>
            {!!shown && (
                <ResultingExpense
                    transaction={shown}
                    intro={translate('transactionMerge.confirmationPage.intro')}
                    buttonText={translate('transactionMerge.listPage.header')}
                    isSending={!!sent}
                    mergeTransactionID={mergeID}
                    onConfirm={merge}
                />
            )}
        </ChorePage>
    );
}
