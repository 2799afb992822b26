/*
 * Shows what concerns an expense as a whole and not one of its fields. The expense and its
 * violations come from useShownExpense, its errors from useExpenseErrors. From these the component
 * picks one of four things to draw: a map of the route, the receipt, a box to add one, or a bare
 * receipt that fills the pane. The choice is made before the layout, because with no receipt, no
 * errors and no violations the whole block is left out.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {dismissExpenseErrors} from '@/libs/actions/IOU';
import {hasReceipt, hasReceiptSource, isFetchingWaypointsFromServer, isMapDistanceRequest} from '@/libs/model/TransactionUtils';
import {ConfirmedRoute} from '../maps/ConfirmedRoute';
import {ExpenseReceipt} from '../receipt/ExpenseReceipt';
import {PressableReceiptImage} from '../receipt/PressableReceiptImage';
import {ReceiptEmptyState} from '../receipt/ReceiptEmptyState';
import {openRowStep} from './editRow';
import {getReceiptViolations} from './fieldErrors';
import {canEditField, type ExpenseSource} from './shownExpense';
import {useExpenseErrors} from './useExpenseErrors';
import {useShownExpense} from './useShownExpense';
import {ViolationMessages} from './ViolationMessages';

const {RECEIPT} = CONST.EDIT_REQUEST_FIELD;

type MoneyRequestReceiptViewProps = ExpenseSource & {
    /** The receipt has a pane to itself. */
    fillSpace?: boolean;
    /**
     * Handed on untouched to the receipt image; nothing here depends on it.
     */
    mergeTransactionID?: string;
};

/** An expense's receipt or the box to add one, the violations that belong to no row, and what has failed for the expense as a whole. */
export function MoneyRequestReceiptView({fillSpace = false, mergeTransactionID, ...source}: MoneyRequestReceiptViewProps) {
    const styles = useThemeStyles();
    const {expense, violations} = useShownExpense(source);
    const {errors, onClose} = useExpenseErrors(expense, source.reportID);
    const canAdd = useComputed(() => canEditField(expense, RECEIPT), [expense]);
    const {transaction, action, readonly} = expense;
    // A readonly expense doesn't show its receipt violations, so they can't keep the block on
    // screen either.
    const receiptViolations = readonly ? [] : getReceiptViolations(violations);
    const box = [styles.expenseViewReceipt, fillSpace && styles.expenseViewReceiptFull];

    // The order of the checks matters, as the first that fits wins. A falsy result means there is
    // no receipt to show, and the check below relies on that.
    const renderReceipt = () => {
        if (!transaction) {
            return null;
        }
        // Stands before the receipt check, so a map distance expense shows its route while the
        // waypoints are being fetched, or as long as its receipt has no source, even if it counts
        // as having a receipt.
        if (isMapDistanceRequest(transaction) && (isFetchingWaypointsFromServer(transaction) || !hasReceiptSource(transaction))) {
            return (
                <View style={box}>
                    <ConfirmedRoute transaction={transaction} interactive={false} requireRouteToDisplayMap />
                </View>
            );
        }
        if (hasReceipt(transaction)) {
            // The expense's own thread goes before the report it was opened from. With neither ID,
            // the image gets no report at all.
            const reportID = action?.childReportID ?? source.reportID;
            return (
                <View style={box}>
                    <PressableReceiptImage
                        transaction={transaction}
                        report={reportID ? {reportID} : undefined}
                        readonly={readonly}
                        mergeTransactionID={mergeTransactionID}
                        shouldUseFullHeight={fillSpace}
                    />
                </View>
            );
        }
        if (canAdd) {
            return (
                <ReceiptEmptyState
                    style={fillSpace ? [styles.flex1, styles.justifyContentCenter] : {maxWidth: styles.expenseViewReceipt.maxWidth}}
                    onPress={() => openRowStep(expense, {field: RECEIPT})}
                />
            );
        }
        // Without a pane to fill this gives false, which counts as no receipt below.
        return (
            fillSpace && (
                <View style={box}>
                    <ExpenseReceipt transaction={transaction} />
                </View>
            )
        );
    };

    const receipt = renderReceipt();
    // The container has padding and would leave a gap if it were drawn empty. Errors or violations
    // alone are enough to draw it, even without a transaction.
    if (!receipt && !errors && receiptViolations.length === 0) {
        return null;
    }
    return (
        <View testID="MoneyRequestReceiptView" style={[styles.ph5, styles.pb2, styles.gap3, fillSpace && styles.flex1]}>
            <OfflineWithFeedback
                pendingAction={transaction?.pendingFields?.receipt}
                errors={errors}
                onClose={onClose}
                dismissError={() => dismissExpenseErrors(source.reportID, true)}
                style={fillSpace && styles.flex1}
                contentContainerStyle={fillSpace && styles.flex1}
            >
                {receipt}
            </OfflineWithFeedback>
            {receiptViolations.length > 0 && (
                <ViolationMessages isLast violations={receiptViolations} canEdit={expense.canEdit} companyCardPageURL={expense.companyCardPageURL} />
            )}
        </View>
    );
}
