import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {getSnapshot} from '@/components/search/list/buildRows';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {sumSelection} from './sumSelection';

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
