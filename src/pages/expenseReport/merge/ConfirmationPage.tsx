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
} from '@/libs/model/MergeTransactionUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import type {Maybe, MergeTransaction, Transaction} from '@/types';
import {ChorePage, ResultingExpense, withFollowingTax} from '../parts';
import {type MergeRoute, useMergePage} from './useMergeTransactions';

/** Nothing while a choice is open, as when the page is reached by its address: that field would be lost. */
function buildResult(target: Maybe<Transaction>, state: Maybe<MergeTransaction>): Transaction | undefined {
    const merged = buildMergedTransactionData(target, state);
    if (!target || !merged || getMergeFields(target).some((field) => isEmptyMergeValue(state?.[field]) && !isEmptyMergeValue(readMergeField(target, field)))) {
        return undefined;
    }
    // The view turns amounts round as they are stored.
    const amount = 0 - merged.amount;
    return withFollowingTax({...merged, amount, modifiedAmount: amount}, target);
}

/** Shows what the two expenses become, and merges them. */
export function ConfirmationPage({route}: MergeRoute) {
    const {translate} = useLocalize();
    const {clearSelectedTransactions} = useSearchActions();
    const {mergeID, mergeTransaction, target, source, isOnSearch, frame} = useMergePage(route);
    const result = useComputed(() => source && buildResult(target, mergeTransaction), [target, source, mergeTransaction]);
    // It stays on the page while that leaves, although one of the two is gone.
    const [sent, setSent] = useState<Transaction>();

    const merge = () => {
        if (!result || !target || !source || !mergeTransaction || sent) {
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
