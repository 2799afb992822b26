/*
 * Draws the column beside the results and keeps two things going even where the column is hidden.
 * It takes the last search in the given routes, marks it in the menu and remembers its type. While
 * the app's first load runs, a skeleton stands in for the menu, and the end of that wait may open
 * the first to-do.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {HeaderGap} from '@/components/kit/layout/HeaderGap';
import {OptionsListSkeletonView} from '@/components/kit/status/Skeletons';
import {TopBar} from '@/components/shell/TopBar';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useSearchTypeMenuSections} from '@/hooks/search/useSearchTypeMenuSections';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDefaultActionableSearchMenuItem} from '@/libs/model/SearchUIUtils';
import {Navigation} from '@/libs/Navigation';
import type {StateRoute} from '@/libs/Navigation/helpers/state';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {useRouteQuery} from '@/pages/search/page/useRouteQuery';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import {SearchTypeMenu} from './SearchTypeMenu';

function SuggestedSearchSkeleton() {
    return <OptionsListSkeletonView />;
}

/** Who came here without a search while the workspaces were still loading is led to their first to-do, once it is known. */
function useSuggestedSearchDefaultNavigation(shouldShowSkeleton: boolean, shouldSkipNavigation: boolean): void {
    const {typeMenuSections} = useSearchTypeMenuSections();
    // Remembers whether the previous effect run saw the skeleton. Kept in a ref, as a change to it
    // needs no redraw.
    const isWaiting = useRef(false);
    // Reads the latest sections and skip flag without making them dependencies, so a later change
    // to either doesn't navigate by itself.
    const openDefault = useEffectEvent(() => {
        const toDo = getDefaultActionableSearchMenuItem(typeMenuSections.flatMap(({menuItems}) => menuItems));
        if (toDo && !shouldSkipNavigation) {
            // Back leads to where they came from
            Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: toDo.searchQuery}), {forceReplace: true});
        }
    });
    useEffect(() => {
        if (isWaiting.current && !shouldShowSkeleton) {
            openDefault();
        }
        // Stored after the check, so the next run can compare. Loading true, then false leads
        // once; false from the start leads nowhere.
        isWaiting.current = shouldShowSkeleton;
    }, [shouldShowSkeleton]);
}

/** What stands in the column between the tab bar and the results. */
export function SearchSidebar({routes}: {routes: readonly StateRoute[]}) {
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {isOffline} = useNetwork();
    const {setLastSearchType} = useSearchActions();
    const isFocused = useIsScreenFocused();
    // The last search, even with a report on top of it, so the menu still marks what lies beneath.
    const route = routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT);
    const queryJSON = useRouteQuery(route);
    // Offline the menu is shown at once, since the load can't finish there.
    const isMenuLoading = useComputed(() => !!Korund.get(KORUNDKEYS.IS_LOADING_APP) && !Korund.get(KORUNDKEYS.HAS_LOADED_APP), []) && !isOffline;
    // The link to a report names no search either, and must stay on its report.
    useSuggestedSearchDefaultNavigation(isMenuLoading, !isFocused || route !== routes.at(-1) || !!getTextParam(route, 'q'));

    const type = queryJSON?.type;
    useEffect(() => {
        // A query that can't be read has no type, and the last known one is kept.
        if (type) {
            setLastSearchType(type);
        }
    }, [type, setLastSearchType]);

    // Returns only after the hooks, so a narrow layout still remembers the type and still leads to
    // the to-do.
    if (shouldUseNarrowLayout) {
        return null;
    }
    return (
        <>
            <HeaderGap />
            <TopBar breadcrumbLabel={translate('common.reports')} />
            {isMenuLoading ? <SuggestedSearchSkeleton /> : <SearchTypeMenu queryJSON={queryJSON} />}
        </>
    );
}
