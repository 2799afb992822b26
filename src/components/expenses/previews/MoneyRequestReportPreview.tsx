/*
 * Shows the card of a report in a chat and opens the report on a press. The report's ID is taken
 * from the action, and a hook turns it into the report and its transactions. Once the report is
 * there, the content component draws the card. Until then a summary made from the action stands
 * above a skeleton, and both states share the same press handler and menu.
 */
import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useReportWithTransactionsAndViolations} from '@/hooks/expenses/useReportWithTransactionsAndViolations';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {openReportFromMessage} from '@/libs/actions/Report';
import {getIOUReportIDFromReportActionPreview} from '@/libs/model/ReportActionsUtils';
import {describeReportAction} from '@/libs/model/ReportUtils';
import {putInOrder} from '@/libs/model/TransactionUtils';
import {Performance, TelemetrySpans, Timing} from '@/libs/services/telemetry';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import type {ReportAction} from '@/types';
import {MoneyRequestReportPreviewContent} from './MoneyRequestReportPreviewContent';
import {TransactionPreviewSkeleton} from './TransactionPreviewContent';

const {SPAN_OPEN_REPORT} = CONST.TELEMETRY;

function openReport(reportID: string | undefined): void {
    // A card may have no report ID yet, and a press while the context menu is opening must not
    // navigate. Both leave before the timers start, so no measurement is begun for a report that
    // isn't opened.
    if (!reportID || contextMenuRef.current?.isContextMenuOpening) {
        return;
    }
    // Measuring starts before the report is opened, so that the work of opening it is included.
    // The report's ID in the span's name keeps the spans of different reports apart.
    Performance.markStart(CONST.TIMING.OPEN_REPORT_FROM_PREVIEW);
    Timing.start(CONST.TIMING.OPEN_REPORT_FROM_PREVIEW);
    TelemetrySpans.startSpan(`${SPAN_OPEN_REPORT}_${reportID}`, {name: 'MoneyRequestReportPreview', op: SPAN_OPEN_REPORT});
    openReportFromMessage(reportID);
}

/** The card that stands for an expense report, an invoice or a debt in its chat. */
export function MoneyRequestReportPreview({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const showMenu = useMessageMenu();
    const iouReportID = getIOUReportIDFromReportActionPreview(action) ?? action.childReportID;
    const [report, stored] = useReportWithTransactionsAndViolations(iouReportID);
    // What was added last stands in sight.
    const transactions = useMemo(() => putInOrder(stored).reverse(), [stored]);
    // Needed only while the report is missing. Once it has an ID the text is empty and the action
    // isn't described.
    const summary = useComputed(() => (report?.reportID ? '' : describeReportAction(action, {}).text), [action, report?.reportID]);
    // When the action itself is pending, the wrapper below gets no pending state from the report,
    // and the cards inside are told to hide theirs.
    const isRowPending = !!action.pendingAction;
    // The larger count wins, so the card can have its full width before the transactions arrive:
    // with none loaded and a transactionCount of 3 it is wide already. The action's own count is
    // used only if the report gives none.
    const isWide = Math.max(transactions.length, report?.transactionCount ?? action.childMoneyRequestCount ?? 0) > 1;
    const open = () => openReport(iouReportID);

    return (
        <OfflineWithFeedback pendingAction={isRowPending ? undefined : report?.pendingFields?.preview} shouldHideOnDelete={false}>
            <View testID="MoneyRequestReportPreview" style={[styles.reportCard, isWide && styles.reportCardWide]}>
                {/* The card's ground takes the pointer. Keyboard and screen reader have its name for that. */}
                <PressableWithoutFeedback accessible={false} aria-hidden style={StyleSheet.absoluteFill} onPress={open} onLongPress={showMenu} />
                {report?.reportID ? (
                    <MoneyRequestReportPreviewContent report={report} transactions={transactions} isPending={isRowPending} onOpenReport={open} />
                ) : (
                    <PressableWithoutFeedback role={CONST.ROLE.BUTTON} style={styles.gap3} onPress={open} onLongPress={showMenu}>
                        <View style={styles.reportCardHead}>
                            <Text numberOfLines={2}>{summary}</Text>
                        </View>
                        <View style={styles.expenseCard}>
                            <TransactionPreviewSkeleton />
                        </View>
                    </PressableWithoutFeedback>
                )}
            </View>
        </OfflineWithFeedback>
    );
}
