import {useEffect} from 'react';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {
    subscribeToReportLeavingEvents,
    subscribeToReportTypingEvents,
    unsubscribeFromLeavingRoomReportChannel,
    unsubscribeFromReportChannel,
} from '@/libs/actions/Report';
import {getTopmostReportID} from '@/libs/records/place';
import type {Report} from '@/types';

/** A chat can be on two screens, one of them in the panel. Its channel is left with the last. */
const listenerCounts = new Map<string, number>();

function listen(reportID: string): () => void {
    const count = (step: number) => {
        const listeners = (listenerCounts.get(reportID) ?? 0) + step;
        if (listeners > 0) {
            listenerCounts.set(reportID, listeners);
        } else {
            listenerCounts.delete(reportID);
        }
        return listeners;
    };
    let isListening = false;
    const cancel = runAfterInteractions(() => {
        isListening = true;
        if (count(1) === 1) {
            subscribeToReportTypingEvents(reportID);
            subscribeToReportLeavingEvents(reportID);
        }
    });
    return () => {
        cancel();
        if (isListening && count(-1) === 0) {
            unsubscribeFromReportChannel(reportID);
            unsubscribeFromLeavingRoomReportChannel(reportID);
        }
    };
}

/** Hears who types in a chat, and whether the user leaves it on another device, while it is in sight, also behind a panel. A chat that the server doesn't know yet has no channel. */
export function UserTypingEventListener({report}: {report: Pick<Report, 'reportID' | 'pendingFields'>}) {
    const {reportID, pendingFields} = report;
    const isScreenFocused = useIsScreenFocused();
    const isTopmost = useComputed(() => getTopmostReportID() === reportID, [reportID]);
    const shouldListen = (isScreenFocused || isTopmost) && !pendingFields?.addWorkspaceRoom && !pendingFields?.createChat;

    useEffect(() => (shouldListen ? listen(reportID) : undefined), [shouldListen, reportID]);
    return null;
}
