/*
 * Lays out the search page for a wide screen, from the query field down to the footer, inside one
 * drag-and-drop provider that also wraps the receipt drop zone. It owns no state: the search and
 * what both layouts need come in as props and go on whole to the list. The bar, the note and the
 * footer take their part from the same queryJSON, so they speak of the same search.
 */
import {View} from 'react-native';
import {DragAndDropProvider} from '@/components/kit/files/DragAndDrop';
import {Search} from '@/components/search/list/Search';
import {SidePanelButton} from '@/components/shell/SidePanel/SidePanelButton';
import {LoadingBar} from '@/components/shell/TopBar';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ReceiptDropZone} from './ReceiptDropZone';
import {SearchPageBar} from './SearchPageBar';
import {SearchPageFooter} from './SearchPageFooter';
import {SearchPageQueryInput} from './SearchPageQueryInput';
import {SearchQueryNote} from './SearchQueryNote';
import {useIsSearching} from './useRouteQuery';
import type {SearchLayoutProps} from './useShownSearch';

export function SearchPageWide(props: SearchLayoutProps) {
    const {queryJSON, shouldCalculateTotals} = props;
    const styles = useThemeStyles();
    // Asked by hash, so another search gets its own answer. It is false offline, even if the
    // stored flag still says loading.
    const isSearching = useIsSearching(queryJSON.hash);
    return (
        <DragAndDropProvider>
            <View style={[styles.flexRow, styles.alignItemsStart, styles.gap2, styles.ph5, styles.pt4, styles.pb1, styles.searchTopBarZIndexStyle]}>
                <SearchPageQueryInput queryJSON={queryJSON} />
                <SidePanelButton />
            </View>
            <View>
                <SearchPageBar queryJSON={queryJSON} />
                <LoadingBar shouldShow={isSearching} />
            </View>
            <SearchQueryNote queryJSON={queryJSON} />
            <Search {...props} />
            <SearchPageFooter hash={queryJSON.hash} shouldCalculateTotals={shouldCalculateTotals} />
            <ReceiptDropZone />
        </DragAndDropProvider>
    );
}
