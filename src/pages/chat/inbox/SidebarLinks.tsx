/*
 * Draws the list of chats from ordered report IDs, or a skeleton or an empty state if there are
 * none, and opens a chat when its row is pressed. A press is checked against the current route
 * first, because it may concern a chat that is already open or a list that is no longer in front.
 * The first rendered row reports the sidebar as loaded and ends the load timing.
 */
import {memo, useEffect} from 'react';
import {CONST} from '@/CONST';
import {EmptyLHN} from '@/components/chat/sidebar/EmptyLHN';
import {LHNOptionsList} from '@/components/chat/sidebar/LHNOptionsList';
import {getOpenReportSpanName} from '@/components/chat/sidebar/OptionRowLHN';
import {OptionsListSkeletonView} from '@/components/kit/status/Skeletons';
import {FLOATING_BUTTON_CLEARANCE} from '@/components/shell/CreateButton';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {setSidebarLoaded} from '@/libs/actions/App';
import {Navigation} from '@/libs/Navigation';
import {Performance, TelemetrySpans} from '@/libs/services/telemetry';
import {hideContextMenu} from '@/libs/ui/ReportActionContextMenu';
import {ROUTES} from '@/ROUTES';
import type {OptionData} from '@/types';

type SidebarLinksProps = {
    optionListItems: readonly string[];
    isLoading: boolean;
    priorityMode?: string;
    currentReportID: string | undefined;
};

/**
 * One shared object, so the list gets the same style on every render. It is applied in the narrow
 * layout, where the floating button lies over the list and would cover the last row.
 */
const CLEAR_OF_BUTTON = {paddingBottom: FLOATING_BUTTON_CLEARANCE};

/**
 * Lives outside the component and so keeps its identity. It hangs on a row of the list, so the
 * skeleton and the empty state don't trigger it.
 */
function onFirstItemRendered(): void {
    setSidebarLoaded();
    Performance.markEnd(CONST.TIMING.SIDEBAR_LOADED);
}

/** The list of chats, or what stands in for it, and what a press on a row does. */
export const SidebarLinks = memo(({optionListItems, isLoading, priorityMode, currentReportID}: SidebarLinksProps) => {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    useEffect(() => hideContextMenu(false), []);

    // On a phone the list can still be touched while a chat slides over it.
    const isInFront = useStableCallback(() => !shouldUseNarrowLayout || Navigation.getActiveRouteWithoutParams() === `/${ROUTES.HOME}`);

    // In the wide layout, pressing the chat that is already on top does nothing, unless the route
    // points to a single action in it: then the press navigates to the chat without that action.
    const showReportPage = useStableCallback(({reportID}: OptionData) => {
        const isShown = !shouldUseNarrowLayout && reportID === Navigation.getTopmostReportId() && !Navigation.getTopmostReportActionId();
        if (isShown || !isInFront()) {
            // No chat will open after this press, so the span for opening it is cancelled instead
            // of being left to run.
            TelemetrySpans.cancelSpan(getOpenReportSpanName(reportID));
        } else {
            Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        }
    });

    // Loading only counts while there is nothing to show. With 5 chats at hand and loading still
    // going on, the list is drawn, not the skeleton.
    if (optionListItems.length === 0) {
        return isLoading ? <OptionsListSkeletonView shouldAnimate /> : <EmptyLHN />;
    }
    return (
        <LHNOptionsList
            data={optionListItems}
            optionMode={priorityMode === CONST.PRIORITY_MODE.GSD ? CONST.OPTION_MODE.COMPACT : CONST.OPTION_MODE.DEFAULT}
            activeReportID={shouldUseNarrowLayout ? undefined : currentReportID}
            contentContainerStyles={shouldUseNarrowLayout && CLEAR_OF_BUTTON}
            onSelectRow={showReportPage}
            canOpenMenu={isInFront}
            onFirstItemRendered={onFirstItemRendered}
        />
    );
});
