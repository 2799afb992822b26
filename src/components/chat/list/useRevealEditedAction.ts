import type {LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useEffect, useEffectEvent} from 'react';
import {subscribeToReportEvent} from '@/libs/actions/Report';
import type {ReportAction} from '@/types';

/** Brings a message that is being edited into sight. A row at an edge of the list may be cut off. */
export function useRevealEditedAction(reportID: string, oldestFirst: readonly ReportAction[], list: RefObject<LegendListRef | null>): void {
    const reveal = useEffectEvent((key: string) => {
        const index = oldestFirst.findIndex(({reportActionID}) => reportActionID === key);
        const state = list.current?.getState();
        if (state && index >= 0 && (index <= state.start || (index >= state.end && !state.isFollowingEnd))) {
            list.current?.scrollToKey({key, viewPosition: 0.5});
        }
    });
    useEffect(() => subscribeToReportEvent('editReportAction_', reportID, reveal), [reportID]);
}
