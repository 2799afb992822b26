import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {getSnapshot} from '@/components/search/list/buildRows';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {findSearchedExpenses} from '@/libs/actions/Search';
import {getTotalText} from '@/libs/model/SearchUIUtils';
import {sumSelection} from './sumSelection';

/** The number and the sum of all expenses that match, or of the ticked ones. */
export function SearchPageFooter({hash, shouldCalculateTotals}: {hash: number; shouldCalculateTotals: boolean}) {
    const styles = useThemeStyles();
    const {translate, numberFormat} = useLocalize();
    const {isOffline} = useNetwork();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const selection = useSearchState((state) => state.selectedTransactions);
    const areAllSelected = useSearchState((state) => state.areAllMatchingItemsSelected);
    const {count, total, isComing} = useComputed(() => {
        const snapshot = getSnapshot(hash);
        const isOfSelection = Object.keys(selection).length > 0 && !areAllSelected;
        const sum = isOfSelection ? sumSelection(selection) : shouldCalculateTotals ? snapshot?.search : undefined;
        const hasTotal = sum?.total !== undefined || !!sum?.currency;
        const transactions = isOfSelection && !sum?.total ? findSearchedExpenses(Object.keys(selection)) : [];
        return {
            count: sum?.count,
            total: hasTotal ? getTotalText({...sum, transactions}) : undefined,
            isComing: areAllSelected && sum?.count === undefined && !snapshot?.errors,
        };
    }, [hash, selection, areAllSelected, shouldCalculateTotals]);

    // The list would jump twice if the footer left until the server has counted what it hasn't sent
    const countText = count ? numberFormat(count) : isComing && !isOffline && '…';
    if (!countText) {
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
            {renderPair(translate('searchPage.footerCount'), countText)}
            {!!total && renderPair(translate('searchPage.footerTotal'), total)}
        </View>
    );
}
