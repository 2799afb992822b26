import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {StyleVariables} from '@/styles';
import type {SearchQueryJSON} from '@/types';
import {SearchBulkActionsButton} from '../bulk/SearchBulkActionsButton';
import {SearchFiltersBar} from '../filters/bar/SearchFiltersBar';

type SearchPageBarProps = {queryJSON: SearchQueryJSON; isSelectionModeEnabled?: boolean};

/** The line under the query field. The filters give way, at the same height, to what can be done with the ticked rows. */
export function SearchPageBar({queryJSON, isSelectionModeEnabled = false}: SearchPageBarProps) {
    const styles = useThemeStyles();
    const hasSelection = useSearchState(({selectedTransactions}) => Object.keys(selectedTransactions).length > 0);
    return (
        <View style={[styles.justifyContentCenter, {height: StyleVariables.searchBarHeight}]}>
            {(hasSelection || isSelectionModeEnabled) && <SearchBulkActionsButton queryJSON={queryJSON} />}
            {!hasSelection && !isSelectionModeEnabled && <SearchFiltersBar queryJSON={queryJSON} />}
        </View>
    );
}
