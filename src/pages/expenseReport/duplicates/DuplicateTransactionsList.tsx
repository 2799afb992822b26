/*
 * Lists expenses that may be duplicates of one another, each as a preview under the name of its
 * report. A row finds the action of its expense on that report and asks for the report to be
 * fetched while the action is missing. Pressing a preview makes sure that the expense has a thread
 * and hands the ID of that thread to the page, which decides where to go.
 */
import {FlatList, View} from 'react-native';
import {TransactionPreview} from '@/components/expenses/previews/TransactionPreview';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {ensureExpenseThreadID} from '@/libs/actions/IOU';
import {getDisplayValue} from '@/libs/model/MergeTransactionUtils';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import type {Transaction} from '@/types';
import {useFetchedReport} from './useDuplicates';

/**
 * Rows from index 1 on can hold their place on the screen when content is added above them.
 */
const KEEP_PLACE = {minIndexForVisible: 1};

type OnPreviewPressed = {onPreviewPressed: (threadReportID: string) => void};

function DuplicateTransactionItem({transaction, onPreviewPressed}: OnPreviewPressed & {transaction: Transaction}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID, transactionID} = transaction;
    // Looked up by the expense's own report, since the expenses in one list can lie on different
    // reports.
    const action = useComputed(() => getIOUActionForReportID(reportID, transactionID), [reportID, transactionID]);
    const reportName = useComputed(() => getDisplayValue('reportID', transaction, translate), [transaction, translate]);
    // It may lie on a report that was never opened here, and it is opened and kept by its action.
    useFetchedReport(reportID, !action);

    // The preview gets this handler once the action is there, and undefined before. If no thread
    // ID comes back, the press does nothing.
    const open = () => {
        const threadReportID = ensureExpenseThreadID(action);
        if (threadReportID) {
            onPreviewPressed(threadReportID);
        }
    };
    return (
        <View style={[styles.ph5, styles.pb5, styles.gap2]}>
            <Text style={styles.textLabelSupporting} numberOfLines={1}>
                {reportName}
            </Text>
            <TransactionPreview
                action={action}
                transactionID={transactionID}
                isReviewingDuplicates
                shouldDisplayContextMenu={false}
                onPreviewPressed={action && open}
            />
        </View>
    );
}

/**
 * The index in the key keeps rows apart even if an expense is listed twice, as in 71+0 and 71+1. A
 * row that moves to another place therefore gets a new key and is mounted anew.
 */
export function DuplicateTransactionsList({transactions, onPreviewPressed}: OnPreviewPressed & {transactions: readonly Transaction[]}) {
    return (
        <FlatList
            data={transactions}
            keyExtractor={({transactionID}, index) => `${transactionID}+${index}`}
            renderItem={({item}) => <DuplicateTransactionItem transaction={item} onPreviewPressed={onPreviewPressed} />}
            maintainVisibleContentPosition={KEEP_PLACE}
        />
    );
}
