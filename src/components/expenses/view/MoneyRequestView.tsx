/*
 * Puts one expense on screen from top to bottom: a refused addition, the receipt, the field rows,
 * the trip and the report's fields. useShownExpense gathers the records, listExpenseRows turns
 * them into rows, and each row is drawn by ExpenseFieldRow, whose presses and toggles go on to
 * openRowStep and switchRow. A reversed or deleted expense is replaced by one line of text, and an
 * expense without a transaction gets a skeleton where its rows would be.
 */
import {use} from 'react';
import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {Text} from '@/components/kit/basics/Text';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ReceiptPaneContext} from '@/hooks/expenses/ReceiptPaneContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {dismissRefusedEdit} from '@/libs/actions/IOU';
import {isDeletedAction, isReversedTransaction} from '@/libs/model/ReportActionsUtils';
import {ExpenseFieldRow} from './ExpenseFieldRow';
import {openRowStep, switchRow} from './editRow';
import {listExpenseRows} from './expenseRows';
import {MoneyRequestReceiptView} from './MoneyRequestReceiptView';
import {MoneyRequestViewReportFields} from './MoneyRequestViewReportFields';
import {RefusedAddition} from './RefusedAddition';
import type {ExpenseSource} from './shownExpense';
import {TripRow} from './TripRow';
import {useShownExpense} from './useShownExpense';

const SKELETON_ROW_HEIGHT = 64;
/**
 * One placeholder row for each width. The widths are also the keys of the bars, so no two may be
 * equal.
 */
const SKELETON_WIDTHS = [96, 200, 160, 112];

/**
 * Each row has a short label bar at 16 and a value bar at 36 from its top. The second row starts
 * at 64, so its bars are at 80 and 100; four rows make a height of 256.
 */
function RowsSkeleton() {
    const styles = useThemeStyles();
    return (
        <View style={styles.ph5} testID="MoneyRequestViewSkeleton">
            <ContentLoader height={SKELETON_WIDTHS.length * SKELETON_ROW_HEIGHT}>
                {SKELETON_WIDTHS.flatMap((width, index) => [
                    <Rect key={`label${width}`} y={index * SKELETON_ROW_HEIGHT + 16} width={56} height={8} rx={4} />,
                    <Rect key={width} y={index * SKELETON_ROW_HEIGHT + 36} width={width} height={8} rx={4} />,
                ])}
            </ContentLoader>
        </View>
    );
}

/** One expense: its receipt, a row for each field, and the fields of its report. */
export function MoneyRequestView({mergeTransactionID, ...source}: ExpenseSource & {mergeTransactionID?: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // When the receipt has a pane of its own, it is left out here so that it isn't shown twice.
    const hasReceiptPane = use(ReceiptPaneContext);
    const {expense, violations, shouldSelectPolicy} = useShownExpense(source);
    const rows = useComputed(() => listExpenseRows({...expense, violations}), [expense, violations]);
    const {transaction, action, report, policy, readonly} = expense;

    const isReversed = isReversedTransaction(action);
    // A deleted action counts only once its transaction is gone too. While the transaction is
    // still there, the expense is drawn in full, and the wrapper below is told not to hide it on
    // deletion.
    if (isReversed || (!transaction && !!action && isDeletedAction(action))) {
        return (
            <Text style={[styles.colorMuted, styles.ph5, styles.pv3]}>
                {translate(isReversed ? 'expenseView.reversedTransaction' : 'expenseView.deletedExpense')}
            </Text>
        );
    }
    // A refused addition is told only if the expense's report is the very one the view was opened
    // with. When the whole transaction is pending, the wrapper shows that for everything in it, so
    // the rows lose their own pending mark. Rows can share a field, so the key adds the place: two
    // subrates become subrate0 and subrate1. Closing a refusal dismisses exactly the record fields
    // that the row names.
    return (
        <View testID="MoneyRequestView">
            {!!report && report.reportID === source.reportID && <RefusedAddition report={report} />}
            {!hasReceiptPane && <MoneyRequestReceiptView {...source} mergeTransactionID={mergeTransactionID} />}
            {!transaction && <RowsSkeleton />}
            <OfflineWithFeedback pendingAction={transaction?.pendingAction} shouldHideOnDelete={false}>
                {rows.map((row) => (
                    <ExpenseFieldRow
                        key={`${row.field}${row.place ?? ''}`}
                        row={transaction?.pendingAction ? {...row, pendingAction: undefined} : row}
                        onPress={() => openRowStep(expense, row, shouldSelectPolicy)}
                        onToggle={(isOn) => switchRow(expense, row, isOn)}
                        onCloseRefusal={() => transaction && dismissRefusedEdit(transaction.transactionID, row.refusal?.fields ?? [])}
                    />
                ))}
                {!!transaction && !readonly && <TripRow transaction={transaction} tripRoomID={report?.chatReportID} />}
                {!!report && !readonly && (
                    <MoneyRequestViewReportFields report={report} policy={policy} isCombinedReport pendingAction={transaction?.pendingAction} />
                )}
            </OfflineWithFeedback>
        </View>
    );
}
