/*
 * Shows the expense that a review of duplicates would leave behind and, once confirmed, sends the
 * decision. The result is worked out anew from the stored review and the current expenses, so it
 * follows changes made elsewhere. Confirming goes through several checks before it sends, and then
 * leaves the modal. The submitter's decision goes to mergeDuplicates, anybody else's to
 * resolveDuplicates.
 */
import {useState} from 'react';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getReviewStepRoute, mergeDuplicates, resolveDuplicates} from '@/libs/actions/IOU';
import {isCurrentUserSubmitter} from '@/libs/model/ReportUtils';
import {buildMergeDuplicatesParams, buildNewTransactionAfterReviewingDuplicates, findPicture} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {getReport} from '@/libs/records/reports';
import type {Transaction} from '@/types';
import {ChorePage, ResultingExpense, withFollowingTax} from '../parts';
import {type ReviewRoute, useReview} from './useDuplicates';
import {useReviewDuplicatesNavigation} from './useReviewDuplicatesNavigation';

/** Whoever spent the money deletes the others. An approver can only hold them. */
export function TransactionDuplicateConfirmationPage({route}: ReviewRoute) {
    const {threadReportID, backTo} = route.params;
    const {translate} = useLocalize();
    const mayDecide = useDecisionAccess();
    const {review, transaction, duplicates, choices, openFields, isLoading} = useReview(threadReportID);
    const {goBack} = useReviewDuplicatesNavigation(choices, undefined, threadReportID, backTo);
    const isOwn = useComputed(() => isCurrentUserSubmitter(getReport(transaction?.reportID)), [transaction]);
    const result = useComputed(() => {
        // A field that was never decided would be saved as empty.
        const isComplete = openFields.every((field) => review?.[field] !== undefined);
        // Later spreads win: the reviewed fields replace those of the kept expense, and the
        // picture found among all of them comes last. The tax is then adjusted with the unchanged
        // expense as the point of comparison.
        return review && transaction && isComplete
            ? withFollowingTax(
                  {...transaction, ...buildNewTransactionAfterReviewingDuplicates(review, transaction), ...findPicture(transaction, duplicates)},
                  transaction,
              )
            : undefined;
    }, [review, transaction, duplicates, openFields]);
    // It stays on the page while that leaves, although the review is over.
    const [sent, setSent] = useState<Transaction>();

    // An open field does not always hide the result, because the review may hold a value for it.
    // The page can thus show a button while a question is still open, and confirm has to check for
    // that itself.
    const confirm = () => {
        if (!result || sent) {
            return;
        }
        // Somebody has changed one of the expenses meanwhile, and now there is a choice that nobody has made.
        if (openFields.length > 0) {
            Navigation.navigate(getReviewStepRoute(openFields[0], threadReportID, backTo));
            return;
        }
        // Asked just for somebody else's expense. A refusal ends here, before anything is marked
        // as sent.
        if (!isOwn && !mayDecide()) {
            return;
        }
        // Keeps the result as it was at this moment. It blocks a second press and is what the page
        // shows from now on, even if the records change under it.
        setSent(result);
        // The tax code is set after the built parameters, so the one from the review takes
        // precedence.
        (isOwn ? mergeDuplicates : resolveDuplicates)({...buildMergeDuplicatesParams(review, duplicates, transaction), taxCode: review?.taxCode});
        // Over the search, or when the expense has no report, the modal just closes. Otherwise it
        // closes onto the report of the kept expense.
        if (isSearchTopmostFullScreenRoute() || !result.reportID) {
            Navigation.dismissModal();
        } else {
            // The review may have begun on an expense that is gone now.
            Navigation.dismissModalWithReport({reportID: result.reportID});
        }
    };

    const shown = sent ?? result;
    return (
        <ChorePage
            testID="TransactionDuplicateConfirmationPage"
            title={translate('iou.reviewDuplicates')}
            onBackButtonPress={goBack}
            isLoading={isLoading}
            isNotFound={!shown}
        >
            {!!shown && (
                <ResultingExpense
                    transaction={shown}
                    intro={translate(isOwn ? 'duplicateReview.confirmMerge' : 'duplicateReview.confirmResolve')}
                    buttonText={translate('common.confirm')}
                    isSending={!!sent}
                    onConfirm={confirm}
                />
            )}
        </ChorePage>
    );
}
