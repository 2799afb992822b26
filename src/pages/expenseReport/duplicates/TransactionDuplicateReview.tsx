/*
 * Shows an expense together with its possible duplicates in order of date, and lets the user keep
 * them all or open one. Settled and approved expenses are listed too, but they are left out of the
 * dismissal and change the introduction. Opening an expense first stores the IDs of the whole list
 * and then navigates, with this page as the way back.
 */
import {useMemo} from 'react';
import {View} from 'react-native';
import {ReportHeaderSkeletonView} from '@/components/chat/header/ReportHeaderSkeletonView';
import {ReportActionsSkeletonView} from '@/components/chat/list/ReportActionsSkeletonView';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {dismissDuplicateTransactionViolation} from '@/libs/actions/IOU';
import {setActiveTransactionIDs} from '@/libs/actions/Transaction';
import {removeSettledAndApprovedTransactions} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import {ChorePage, PageIntro} from '../parts';
import {DuplicateTransactionsList} from './DuplicateTransactionsList';
import {type ReviewRoute, useDuplicates} from './useDuplicates';

/**
 * Oldest first: March 1 minus March 2 is negative, so March 1 comes before it. A date that can't
 * be parsed makes the difference NaN, which becomes 0 here and counts as equal.
 */
const byDate = (first: Transaction, second: Transaction) => Date.parse(first.created) - Date.parse(second.created) || 0;

/** An expense beside those that look like it: one of them is kept, or all. */
export function TransactionDuplicateReview({route}: ReviewRoute) {
    const {threadReportID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {transaction, duplicates, isDuplicate, isLoading} = useDuplicates(threadReportID);
    // The sort works on a new array, so the duplicates from the hook keep their order. Without the
    // expense itself the list is empty, even if duplicates are known.
    const transactions = useMemo(() => (transaction ? [transaction, ...duplicates].sort(byDate) : []), [transaction, duplicates]);
    // What may still be changed. If it is shorter than the full list, the introduction says that
    // some are settled, and if it is empty, the button to keep all is gone.
    const open = useComputed(() => removeSettledAndApprovedTransactions(transactions), [transactions]);
    const leave = () => Navigation.goBack(backTo);

    // The page is left first, because the dismissal changes the very records that make it a page
    // about duplicates. The list of IDs comes from this render, so leaving doesn't affect it.
    const keepAll = () => {
        leave();
        dismissDuplicateTransactionViolation(open.map(({transactionID}) => transactionID));
    };

    // The IDs must be stored before the expense opens, hence the wait. The active route is read
    // after that and becomes the way back from the expense.
    const showExpense = async (reportID: string) => {
        await setActiveTransactionIDs(transactions.map(({transactionID}) => transactionID));
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo: Navigation.getActiveRoute()}));
    };

    // This early return has to stay below the hooks, since React needs them to run in the same
    // order on every render.
    if (isLoading) {
        return (
            <ScreenWrapper testID="TransactionDuplicateReview">
                <View style={styles.borderBottom}>
                    <ReportHeaderSkeletonView onBackButtonPress={leave} />
                </View>
                <ReportActionsSkeletonView />
            </ScreenWrapper>
        );
    }
    return (
        <ChorePage testID="TransactionDuplicateReview" title={translate('iou.reviewDuplicates')} onBackButtonPress={leave} isNotFound={!isDuplicate}>
            <PageIntro>{translate(open.length < transactions.length ? 'duplicateReview.someAreSettled' : 'duplicateReview.intro')}</PageIntro>
            <DuplicateTransactionsList transactions={transactions} onPreviewPressed={showExpense} />
            {open.length > 0 && (
                <FixedFooter style={styles.pt3}>
                    <Button large text={translate('duplicateReview.keepAll')} onPress={keepAll} />
                </FixedFooter>
            )}
        </ChorePage>
    );
}
