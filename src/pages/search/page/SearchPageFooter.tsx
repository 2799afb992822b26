import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {getSnapshot} from '@/components/search/list/buildRows';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {findSearchedReport} from '@/libs/actions/Search';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {SelectedTransactions} from '@/types';

type Sum = {count: number; total: number; currency: string | undefined};

/** No total when the ticked expenses have no currency in common. */
function sumSelection(selection: SelectedTransactions): Partial<Sum> {
    const entries = Object.entries(selection).filter(([key, {reportID}]) => key !== reportID);
    const currencies = new Set(entries.map(([, entry]) => entry.groupCurrency ?? entry.currency));
    // As the rows show them: expense reports store what was spent below zero.
    const toSpent = (amount: number, reportID: string | undefined) => (isExpenseReport(findSearchedReport(reportID)) ? -amount : Math.abs(amount));
    const total = entries.reduce((sum, [, {groupAmount, amount, reportID}]) => sum + toSpent(groupAmount ?? amount, reportID), 0);
    return {count: entries.length, ...(currencies.size === 1 && {total, currency: [...currencies][0]})};
}

/** The number and the sum of all expenses that match, or of the ticked ones. */
export function SearchPageFooter({hash, shouldCalculateTotals}: {hash: number; shouldCalculateTotals: boolean}) {
    const styles = useThemeStyles();
    const {translate, numberFormat} = useLocalize();
    const {isOffline} = useNetwork();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const selection = useSearchState((state) => state.selectedTransactions);
    const areAllSelected = useSearchState((state) => state.areAllMatchingItemsSelected);
    const {count, total} = useComputed(() => {
        const snapshot = getSnapshot(hash);
        const isOfSelection = Object.keys(selection).length > 0 && !areAllSelected;
        const sum = isOfSelection ? sumSelection(selection) : shouldCalculateTotals ? snapshot?.search : undefined;
        return {count: sum?.count, total: sum?.total === undefined ? undefined : convertToDisplayString(sum.total, sum.currency)};
    }, [hash, selection, areAllSelected, shouldCalculateTotals]);

    if (!count) {
        return null;
    }
    const renderPair = (label: string, value: string) => (
        <Text style={styles.textLabelSupporting}>
            {label} <Text style={[styles.textLabel, styles.textStrong, styles.textTabular, isOffline && styles.textSupporting]}>{value}</Text>
        </Text>
    );
    return (
        <View
            testID="SearchPageFooter"
            style={[styles.flexRow, !shouldUseNarrowLayout && styles.justifyContentEnd, styles.gap4, styles.ph5, styles.pv3, styles.borderTop]}
        >
            {renderPair(translate('searchPage.footerCount'), numberFormat(count))}
            {!!total && renderPair(translate('searchPage.footerTotal'), total)}
        </View>
    );
}
