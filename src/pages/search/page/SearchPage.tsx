import {useRoute} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import type {NativeScrollEvent} from 'react-native';
import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {getRowLength} from '@/components/search/list/SearchResultList';
import {NavigationTabBar, noteUnreadableQuery} from '@/components/shell/NavigationTabBar';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useScrollEventEmitter} from '@/hooks/layout/useScrollEventEmitter';
import {useScrollOffset} from '@/hooks/layout/useScrollOffset';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import type {ScreenRoute} from '@/libs/Navigation';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, type SCREENS} from '@/SCREENS';
import type {SearchQueryJSON} from '@/types';
import {SearchPageNarrow} from './SearchPageNarrow';
import {SearchPageWide} from './SearchPageWide';
import {useRouteQuery} from './useRouteQuery';
import {useSelectionMode} from './useSelectionMode';
import {useShownSearch} from './useShownSearch';

function ShownSearch({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const {shouldUseNarrowLayout, isLargeScreenWidth} = useResponsiveLayout();
    const shown = useShownSearch(queryJSON);
    const isSelectionModeEnabled = useSelectionMode();
    const {getScrollOffset, saveScrollOffset} = useScrollOffset();
    const triggerScrollEvent = useScrollEventEmitter();
    const route = useRoute();
    const rowLength = getRowLength(isLargeScreenWidth);
    const onScroll = useStableCallback(({contentOffset}: NativeScrollEvent) => {
        triggerScrollEvent();
        // Counted in rows, which are higher in a small window.
        saveScrollOffset(route, contentOffset.y / rowLength);
    });
    const Layout = shouldUseNarrowLayout ? SearchPageNarrow : SearchPageWide;
    // Each layout has a list of its own, which begins where the last one was.
    const findStart = () => ({Layout, rowLength, offset: (getScrollOffset(route) ?? 0) * rowLength});
    const [start, setStart] = useState(findStart);
    if (start.Layout !== Layout || start.rowLength !== rowLength) {
        setStart(findStart);
    }
    return <Layout {...shown} isSelectionModeEnabled={isSelectionModeEnabled} initialOffset={start.offset} onScroll={onScroll} />;
}

const goBackToExpenses = () => Navigation.goBack(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery()}));

/** The reports tab. Its address is the search: everything on the page reads it from there, and changes it there. */
export function SearchPage({route}: {route: ScreenRoute<typeof SCREENS.SEARCH.ROOT>}) {
    const queryJSON = useRouteQuery(route);
    const unreadableQuery = queryJSON ? undefined : route.params.q;
    useEffect(() => {
        if (unreadableQuery) {
            noteUnreadableQuery(unreadableQuery);
        }
    }, [unreadableQuery]);
    return (
        <ScreenWrapper testID="SearchPage" shouldShowOfflineIndicatorInWideScreen bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.SEARCH} />}>
            <FullPageNotFoundView
                shouldShow={!queryJSON}
                titleKey="searchPage.unreadable.title"
                subtitleKey="searchPage.unreadable.subtitle"
                linkTranslationKey="searchPage.unreadable.link"
                onBackButtonPress={goBackToExpenses}
                onLinkPress={goBackToExpenses}
            >
                {queryJSON && <ShownSearch key={queryJSON.hash} queryJSON={queryJSON} />}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}
