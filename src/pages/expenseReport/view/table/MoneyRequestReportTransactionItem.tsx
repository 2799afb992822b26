import {type MouseEvent, memo, useMemo} from 'react';
import {type FocusEvent, type KeyDownEvent, Platform} from 'react-native';
import {CONST} from '@/CONST';
import {focusNeighbourRow, ROW_MARK} from '@/components/chat/rows/rowFocus';
import {TransactionItemRow, useRowLabel} from '@/components/expenses/table';
import {HighlightedBackground} from '@/components/kit/lists/SelectionList/rows/HighlightedBackground';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {isKeyboardFocus, PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getTransactionViolations, isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {setTextSelectionBlocked} from '@/platform/textSelection';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {ReportAction, Transaction} from '@/types';
import {openSelectionMenu} from '../selection/selectionMenuButton';
import {useTicks} from '../selection/useSelection';
import type {TableLayout} from './useReportTable';

const RIGHT_BUTTON = 2;

type MoneyRequestReportTransactionItemProps = {
    transaction: Transaction;
    /** Stands for the expense in the report, and counts its comments. */
    reportAction: ReportAction | undefined;
    layout: TableLayout;
    isCard: boolean;
    shouldShowCheckbox: boolean;
    /** On a phone, once something is ticked: a tap ticks and doesn't open. */
    isSelectionModeEnabled: boolean;
    isHighlighted: boolean;
    isTabStop: boolean;
    onOpen: (transactionID: string) => void;
    onToggleSelection: (transactionIDs: readonly string[]) => void;
    onKeyboardFocus: (transactionID: string) => void;
};

function readViolations(transaction: Transaction) {
    const report = getReport(transaction.reportID);
    return getTransactionViolations(transaction, undefined, getCurrentUserEmail(), getCurrentUserAccountID(), report, getPolicy(report?.policyID));
}

/** One expense of a report. It asks by itself whether it is ticked, so that a tick draws no other row. */
export const MoneyRequestReportTransactionItem = memo(function MoneyRequestReportTransactionItem({
    transaction,
    reportAction,
    layout,
    isCard,
    shouldShowCheckbox,
    isSelectionModeEnabled,
    isHighlighted,
    isTabStop,
    onOpen,
    onToggleSelection,
    onKeyboardFocus,
}: MoneyRequestReportTransactionItemProps) {
    const styles = useThemeStyles();
    const {transactionID} = transaction;
    const item = useMemo(() => ({...transaction, reportAction}), [transaction, reportAction]);
    const violations = useComputed(() => readViolations(transaction), [transaction]);
    const label = useRowLabel(item, violations);
    const isSelected = useTicks([transactionID]) === 'all';
    const isDisabled = isTransactionPendingDelete(transaction);
    const toggle = () => onToggleSelection([transactionID]);

    const answerKey = (event: KeyDownEvent) => {
        const isSpace = event.nativeEvent.key === CONST.KEYBOARD_SHORTCUTS.SPACE.shortcutKey;
        if (isSpace) {
            toggle();
        }
        if (isSpace || focusNeighbourRow(event.currentTarget, event.nativeEvent.key)) {
            event.preventDefault();
            event.stopPropagation();
        }
    };

    /** Mouse and finger get the browser's own menu, the menu key that of the ticked expenses. */
    const answerContextMenu = (event: MouseEvent<Element, PointerEvent>) => {
        if (event.button === RIGHT_BUTTON || event.ctrlKey || event.nativeEvent.pointerType === 'touch') {
            return;
        }
        event.preventDefault();
        if (!isSelected) {
            toggle();
        }
        openSelectionMenu();
    };

    return (
        <OfflineWithFeedback pendingAction={transaction.pendingAction} style={[styles.ph5, styles.pb2]}>
            <PressableWithFeedback
                role="button"
                accessibilityLabel={label}
                aria-selected={isSelected || undefined}
                testID="ReportExpenseRow"
                dataSet={isDisabled ? undefined : ROW_MARK}
                tabIndex={isTabStop ? 0 : -1}
                disabled={isDisabled}
                onPress={isSelectionModeEnabled ? toggle : () => onOpen(transactionID)}
                // It stays once the boxes are out: without it, lifting the finger would count as a tap and untick the row.
                onLongPress={isCard ? toggle : undefined}
                onPressIn={() => canUseTouchScreen() && setTextSelectionBlocked(true)}
                onPressOut={() => setTextSelectionBlocked(false)}
                onKeyDownCapture={answerKey}
                {...(Platform.OS === 'web' && {onContextMenu: answerContextMenu})}
                onFocus={(event: FocusEvent) => isKeyboardFocus(event) && onKeyboardFocus(transactionID)}
                shouldUseHapticsOnLongPress
                pressDimmingValue={1}
                style={({hovered, pressed}) => [
                    styles.highlightBG,
                    styles.borderRadiusComponentNormal,
                    hovered && !isDisabled && styles.hoveredComponentBG,
                    (isSelected || pressed) && styles.activeComponentBG,
                ]}
                focusStyle={styles.focusRingInset}
            >
                {isHighlighted && <HighlightedBackground />}
                <TransactionItemRow
                    {...layout.sizes}
                    transactionItem={item}
                    violations={violations}
                    columns={layout.columns}
                    shouldUseNarrowLayout={isCard}
                    shouldShowCheckbox={shouldShowCheckbox}
                    isSelected={isSelected}
                    isDisabled={isDisabled}
                    onCheckboxPress={toggle}
                    style={!isCard && styles.pv2}
                />
            </PressableWithFeedback>
        </OfflineWithFeedback>
    );
});
