import type {LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {subscribeToNewActionEvent} from '@/libs/actions/Report';
import {isReportPreviewAction} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {isReportTopmostSplitNavigator} from '@/libs/Navigation/helpers/isReportTopmostSplitNavigator';
import type {ReportAction} from '@/types';

export const ACTION_HIGHLIGHT_TOTAL_DURATION =
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DELAY +
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DURATION +
    CONST.ANIMATED_HIGHLIGHT_START_DELAY +
    CONST.ANIMATED_HIGHLIGHT_START_DURATION +
    CONST.ANIMATED_HIGHLIGHT_END_DELAY +
    CONST.ANIMATED_HIGHLIGHT_END_DURATION;

/** A card that has changed needs a moment to take its new size. */
const PREVIEW_SCROLL_DELAY_MS = 100;

/** The row that stands out for a moment, and what makes one do so. */
export function useHighlight(firstID: string | undefined) {
    const [highlightedID, highlight] = useState(firstID);
    useEffect(() => {
        const timer = highlightedID ? setTimeout(() => highlight(undefined), ACTION_HIGHLIGHT_TOTAL_DURATION) : undefined;
        return () => clearTimeout(timer);
    }, [highlightedID]);
    return [highlightedID, highlight] as const;
}

type OwnActionOptions = {
    reportID: string;
    /** The newest first. */
    actions: readonly ReportAction[];
    list: RefObject<LegendListRef | null>;
    scrollToEnd: () => void;
    highlight: (reportActionID: string) => void;
};

/** Shows the user what they have just added: a message at the end, an expense in the card of its report, wherever that stands. */
export function useScrollAfterOwnAction({reportID, actions, list, scrollToEnd, highlight}: OwnActionOptions): void {
    const show = useEffectEvent((isFromCurrentUser: boolean, action?: ReportAction) => {
        if (!isFromCurrentUser || !(isReportTopmostSplitNavigator() || Navigation.getReportRHPActiveRoute())) {
            return;
        }
        const key = action && isReportPreviewAction(action) ? action.reportActionID : undefined;
        if (key && actions.findIndex(({reportActionID}) => reportActionID === key) > 0) {
            setTimeout(() => list.current?.scrollToKey({key, viewPosition: 0.5}), PREVIEW_SCROLL_DELAY_MS);
        } else {
            scrollToEnd();
        }
        if (key) {
            highlight(key);
        }
    });
    useEffect(() => subscribeToNewActionEvent(reportID, show), [reportID]);
}
