import {type StyleProp, type TextStyle, View} from 'react-native';
import {AmountText} from '@/components/expenses/table';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getSpendOfReport, hasUpdatedTotal} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';

const AMOUNT_WIDTH = {minWidth: 104};

/** The sum under the table, and what of it is paid back when that is not all. Faded while it waits for an exchange rate. */
export function ReportTotal({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {spend, currency, isFinal} = useComputed(() => {
        const report = getReport(reportID) ?? {reportID};
        return {spend: getSpendOfReport(report), currency: report.currency, isFinal: hasUpdatedTotal(report, getPolicy(report.policyID))};
    }, [reportID]);

    const renderLine = (label: string, amount: number, style: StyleProp<TextStyle>) => (
        <View style={[styles.flexRow, styles.alignItemsBaseline, styles.justifyContentEnd, styles.gap3]}>
            <Text style={[style, styles.flexShrink1]}>{label}</Text>
            <AmountText text={convertToDisplayString(amount, currency)} style={[style, AMOUNT_WIDTH]} />
        </View>
    );
    return (
        <View testID="ReportTotal" aria-busy={!isFinal} style={[styles.ph8, styles.pt2, styles.pb5, styles.gap1, !isFinal && styles.offlineFeedbackPending]}>
            {renderLine(translate('common.total'), spend.totalDisplaySpend, styles.textStrong)}
            {spend.nonReimbursableSpend !== 0 && (
                <>
                    {renderLine(translate('common.reimbursable'), spend.reimbursableSpend, styles.textLabelSupporting)}
                    {renderLine(translate('expenseTable.nonReimbursable'), spend.nonReimbursableSpend, styles.textLabelSupporting)}
                </>
            )}
        </View>
    );
}
