import {type StyleProp, type TextStyle, View} from 'react-native';
import {AmountText} from '@/components/expenses/table';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getSpendOfReport, getSumText, hasUpdatedTotal} from '@/libs/model/ReportUtils';
import {isReportTotalTooLong} from '@/libs/model/SearchUIUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';

/** Amounts are as wide in all lines, so that their labels end below each other. */
const AMOUNT_WIDTHS = {usual: {minWidth: 104}, long: {minWidth: 156}};

/** The sum under the table, and what of it is paid back when that is not all. Faded while it waits for an exchange rate. */
export function ReportTotal({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {spend, total, currency, isLong, isFinal} = useComputed(() => {
        const report = getReport(reportID) ?? {reportID};
        const spend = getSpendOfReport(report);
        return {
            spend,
            total: getSumText(spend.totalDisplaySpend, report.currency, getReportTransactions(reportID)),
            currency: report.currency,
            isLong: isReportTotalTooLong(report) || isReportTotalTooLong({reportID, total: report.nonReimbursableTotal}),
            isFinal: hasUpdatedTotal(report, getPolicy(report.policyID)),
        };
    }, [reportID]);

    const renderLine = (label: string, amount: string, style: StyleProp<TextStyle>) => (
        <View style={[styles.flexRow, styles.alignItemsBaseline, styles.justifyContentEnd, styles.gap3]}>
            <Text style={[style, styles.flexShrink1]}>{label}</Text>
            <AmountText text={amount} style={[style, isLong ? AMOUNT_WIDTHS.long : AMOUNT_WIDTHS.usual]} />
        </View>
    );
    return (
        <View testID="ReportTotal" aria-busy={!isFinal} style={[styles.ph8, styles.pt2, styles.pb5, styles.gap1, !isFinal && styles.offlineFeedbackPending]}>
            {renderLine(translate('common.total'), total, styles.textStrong)}
            {spend.nonReimbursableSpend !== 0 && (
                <>
                    {renderLine(translate('common.reimbursable'), convertToDisplayString(spend.reimbursableSpend, currency), styles.textLabelSupporting)}
                    {renderLine(
                        translate('expenseTable.nonReimbursable'),
                        convertToDisplayString(spend.nonReimbursableSpend, currency),
                        styles.textLabelSupporting,
                    )}
                </>
            )}
        </View>
    );
}
