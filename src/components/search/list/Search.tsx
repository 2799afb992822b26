import {useDeferredValue, useEffect, useEffectEvent, useState} from 'react';
import {AccessibilityInfo, Platform, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {ListNotice} from '@/components/search/rows/ListNotice';
import {useFittingColumns} from '@/components/search/rows/useFittingColumns';
import {SearchScopeProvider} from '@/components/search/SearchScopeProvider';
import {useClassicAppOffer} from '@/hooks/expenses/useClassicAppOffer';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {SearchHashContext} from '@/hooks/store/searchScope';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getColumnsToShow} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {SearchKey, SearchQueryJSON} from '@/types';
import {EmptySearchView} from './EmptySearchView';
import {FullPageErrorView} from './FullPageErrorView';
import {SearchListHeads} from './SearchListHeads';
import type {ListScrollProps} from './SearchResultList';
import {SearchResultList} from './SearchResultList';
import {SearchResultsSkeleton} from './SearchResultsSkeleton';
import {useNewSearchResultsHighlight} from './useNewSearchResultsHighlight';
import {useOpenRow} from './useOpenRow';
import {useSearchPages} from './useSearchPages';
import {useSearchSelection} from './useSearchSelection';

const {CHAT, TASK} = CONST.SEARCH.DATA_TYPES;

type SearchProps = ListScrollProps & {
    queryJSON: SearchQueryJSON;
    searchKey?: SearchKey;
    shouldCalculateTotals: boolean;
    isSelectionModeEnabled: boolean;
    /** Where the list stood when it was left. */
    initialOffset?: number;
    /** There is no list, and so nothing that could be scrolled. */
    onEmpty?: () => void;
};

function ResultsAnnouncer({text}: {text: string}) {
    const styles = useThemeStyles();
    useEffect(() => {
        // It has no live regions.
        if (text && Platform.OS === 'ios') {
            AccessibilityInfo.announceForAccessibility(text);
        }
    }, [text]);
    return (
        <Text aria-live="polite" testID="SearchResultCount" style={styles.forScreenReaderOnly}>
            {text}
        </Text>
    );
}

/** The results of one query, in all their states. Give it the query's hash as its key. */
export function Search({queryJSON, searchKey, shouldCalculateTotals, isSelectionModeEnabled, initialOffset = 0, topInset = 0, onScroll, onEmpty}: SearchProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {hash, type, groupBy} = queryJSON;
    const pages = useSearchPages({queryJSON, searchKey, shouldCalculateTotals, wasScrolled: initialOffset > 0});
    const {rows, data, hasMore, hasFailed, isBusy, loadMore} = pages;
    const {toggle, toggleAll} = useSearchSelection(pages);
    const newIDs = useNewSearchResultsHighlight({...pages, queryJSON, hasTotals: shouldCalculateTotals});
    const openRow = useOpenRow();
    const offerClassicApp = useStableCallback(useClassicAppOffer());
    const allColumns = useComputed(
        () => getColumnsToShow(getCurrentUserAccountID(), data ?? {}, {type, groupBy, visibleColumns: queryJSON.columns}),
        [data, type, groupBy, queryJSON.columns],
    );
    const columns = useFittingColumns(allColumns, rows, queryJSON);

    // The list tells of its end once for each length, maybe while another request is under way. It holds until there are more rows.
    const [endReachedAt, setEndReachedAt] = useState<number>();
    if (endReachedAt !== undefined && endReachedAt !== rows.length) {
        setEndReachedAt(undefined);
    }
    const isMoreDue = endReachedAt === rows.length && hasMore && !isBusy && !isOffline && !hasFailed;
    useEffect(() => {
        if (isMoreDue) {
            void loadMore();
        }
    }, [isMoreDue, loadMore]);

    // Rows take a phone longer than the page around them. Drawn after it they come in small pieces, between which a tap is heard.
    const areRowsDue = useDeferredValue(true, Platform.OS === 'web');
    const isEmpty = rows.length === 0;
    const tellOfEmptiness = useEffectEvent(() => onEmpty?.());
    useEffect(() => {
        if (isEmpty) {
            tellOfEmptiness();
        }
    }, [isEmpty]);

    const isSelectable = type !== CHAT && type !== TASK;
    const canSelectMultiple = isSelectable && (!isSmallScreenWidth || isSelectionModeEnabled);

    const renderPlaceholder = () => {
        if (pages.isReadingDisk || (isBusy && !isOffline && !pages.isKnownEmpty)) {
            return <SearchResultsSkeleton hasHeads={isSelectable} />;
        }
        if (isOffline && (!data || hasFailed)) {
            return <FullPageOfflineBlockingView addBottomSafeAreaPadding={false}>{null}</FullPageOfflineBlockingView>;
        }
        return (
            <FullPageErrorView
                shouldShow={hasFailed || !data}
                testID="SearchErrorView"
                title={translate('searchPage.errorTitle')}
                subtitle={translate('searchPage.errorSubtitle')}
                onRetry={() => pages.refresh()}
            >
                <EmptySearchView queryJSON={queryJSON} />
            </FullPageErrorView>
        );
    };

    const renderEnd = () => {
        if (!hasMore) {
            return null;
        }
        if (isOffline) {
            return <ListNotice text={translate('searchPage.pageOffline')} />;
        }
        return hasFailed ? <ListNotice text={translate('searchPage.pageFailed')} onRetry={loadMore} /> : <SearchResultsSkeleton fixedNumItems={2} />;
    };

    // Further pages are not announced. A number that no longer holds is, since others add and take away.
    const [told, setTold] = useState<{count: number; hasMore: boolean}>();
    const isNews = told?.hasMore ? !hasMore : told?.count !== rows.length || hasMore;
    if (isNews && data && !isBusy && !hasFailed) {
        setTold({count: rows.length, hasMore});
    }
    const announcement = told ? translate(told.hasMore ? 'searchPage.foundMore' : 'searchPage.found', {count: told.count}) : '';

    return (
        <View style={styles.flex1}>
            {isEmpty || !areRowsDue ? (
                <View style={[styles.flex1, {paddingTop: topInset}]}>{isEmpty ? renderPlaceholder() : <SearchResultsSkeleton hasHeads={isSelectable} />}</View>
            ) : (
                <SearchHashContext value={hash}>
                    <SearchScopeProvider>
                        <SearchResultList
                            rows={rows}
                            newIDs={newIDs}
                            columns={columns}
                            searchKey={searchKey}
                            isSelectable={isSelectable}
                            canSelectMultiple={canSelectMultiple}
                            isSelectionModeEnabled={isSelectionModeEnabled}
                            initialOffset={initialOffset}
                            topInset={topInset}
                            onScroll={onScroll}
                            queryJSONHash={hash}
                            hasChosenColumns={!!queryJSON.columns?.length}
                            heads={
                                <SearchListHeads
                                    queryJSON={queryJSON}
                                    rows={rows}
                                    columns={columns}
                                    canSelectMultiple={canSelectMultiple}
                                    onToggleAll={toggleAll}
                                />
                            }
                            footer={renderEnd()}
                            onSelectRow={openRow}
                            onCheckboxPress={toggle}
                            onDEWModalOpen={offerClassicApp}
                            searchTransactions={pages.searchTransactions}
                            onRefresh={() => !isOffline && pages.refresh(false)}
                            onEndReached={() => setEndReachedAt(rows.length)}
                        />
                    </SearchScopeProvider>
                </SearchHashContext>
            )}
            <ResultsAnnouncer text={announcement} />
        </View>
    );
}
