/*
 * Picks one status for an expense and draws it as an icon with a description, or draws nothing if
 * none applies. The checks run from top to bottom and the first match wins, so their order is the
 * ranking: an expense that is on hold and also has a duplicate shows only the hold.
 */
import {View} from 'react-native';
import {BrokenConnectionDescription} from '@/components/expenses/header/BrokenConnectionDescription';
import {describeDuplicate} from '@/components/expenses/header/describeReportStatus';
import {MoneyRequestHeaderStatusBar} from '@/components/expenses/header/MoneyRequestHeaderStatusBar';
import {Icon} from '@/components/kit/basics/Icon';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isClosedReport, isPaid} from '@/libs/model/ReportUtils';
import {
    hasPendingRTERViolation,
    isDuplicateViolation,
    isOnHold,
    isPending,
    isScanning,
    shouldShowBrokenConnectionViolation,
} from '@/libs/model/TransactionUtils';
import type {Policy, Report, Transaction, TransactionViolations} from '@/types';

/**
 * The type of a status is taken from this list, so it can name only icons that are requested here.
 */
const ICONS = ['CreditCardHourglass', 'Flag', 'Hourglass', 'ReceiptScan', 'Stopwatch'] as const;

type ExpenseStatusLineProps = {transaction: Transaction; violations: TransactionViolations; report: Report | undefined; policy: Policy | undefined};

/** The most pressing thing that there is to say about an expense. */
export function ExpenseStatusLine({transaction, violations, report, policy}: ExpenseStatusLineProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const status = useComputed((): {icon: (typeof ICONS)[number]; text?: string} | undefined => {
        if (isOnHold(transaction)) {
            return {icon: 'Stopwatch', text: translate('iou.expenseOnHold')};
        }
        // A duplicate is no longer mentioned once the report is closed or paid; the later checks
        // then get their turn.
        if (violations.some(isDuplicateViolation) && !isClosedReport(report) && !isPaid(report)) {
            return {icon: 'Flag', text: describeDuplicate(report, translate)};
        }
        if (isPending(transaction)) {
            return {icon: 'CreditCardHourglass', text: translate('iou.transactionPendingDescription')};
        }
        // The text is left out on purpose: the rendering below puts BrokenConnectionDescription
        // wherever it is missing. Any other status must therefore bring a text.
        if (shouldShowBrokenConnectionViolation(report, policy, violations)) {
            return {icon: 'Hourglass'};
        }
        // Shares its icon with the case above. An expense that fits both gets the message about
        // the connection, as that check comes first.
        if (hasPendingRTERViolation(violations)) {
            return {icon: 'Hourglass', text: translate('iou.pendingMatchWithCreditCardDescription')};
        }
        return isScanning(transaction) ? {icon: 'ReceiptScan', text: translate('iou.receiptScanInProgressDescription')} : undefined;
    }, [transaction, violations, report, policy, translate]);

    return (
        !!status && (
            <View style={[styles.ph5, styles.pb3]}>
                <MoneyRequestHeaderStatusBar
                    icon={<Icon small src={icons[status.icon]} />}
                    description={status.text ?? <BrokenConnectionDescription transactionID={transaction.transactionID} policy={policy} report={report} />}
                />
            </View>
        )
    );
}
