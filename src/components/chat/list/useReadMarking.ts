import {type RefObject, useEffect, useEffectEvent, useRef} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {readNewestAction, subscribeToReportEvent} from '@/libs/actions/Report';
import {getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {getReportLastVisibleActionCreated, isStoredReportUnread} from '@/libs/model/ReportUtils';
import {getFocusedReportID, getTopmostReportID} from '@/libs/records/place';
import {getReport} from '@/libs/records/reports';

type ReadMarkingOptions = {
    reportID: string;
    /** The reader sees the end of the chat. */
    isWatching: boolean;
    /** Of the first message below the unread line. */
    lineTime?: string;
    /** Set until the reader comes to the unread line. What is written after that is read at the end of the chat. */
    readActionSkippedRef: RefObject<boolean>;
};

/**
 * Marks the chat read while its end is seen. What the user has marked unread stays so until they come to the chat anew, or until the
 * returned function is called.
 */
export function useReadMarking({reportID, isWatching, lineTime = '', readActionSkippedRef}: ReadMarkingOptions): () => void {
    const isHeld = useRef(false);
    const isTopmost = useComputed(() => getTopmostReportID() === reportID, [reportID]);
    const newestTime = useComputed(() => {
        const report = getReport(reportID);
        return `${getReportLastVisibleActionCreated(report, getOneTransactionThreadReport(report))},${report?.lastMentionedTime}`;
    }, [reportID]);

    useEffect(
        () =>
            subscribeToReportEvent('unreadAction_', reportID, () => {
                isHeld.current = getTopmostReportID() === reportID || getFocusedReportID() === reportID;
                readActionSkippedRef.current = false;
            }),
        [reportID, readActionSkippedRef],
    );
    useEffect(() => {
        if (!isTopmost) {
            isHeld.current = false;
        }
    }, [isTopmost]);

    const markRead = () => {
        const report = getReport(reportID);
        const shouldRead = !isHeld.current && !!report && isStoredReportUnread(report);
        readActionSkippedRef.current = shouldRead && !isWatching && (report.lastReadTime ?? '') < lineTime;
        if (shouldRead && isWatching) {
            readNewestAction(reportID);
        }
    };
    const onNews = useEffectEvent(markRead);
    // Not each time that the chat becomes unread: that would undo a "mark as unread" on another device.
    // biome-ignore lint/correctness/useExhaustiveDependencies: these are the occasions
    useEffect(() => onNews(), [newestTime, isWatching]);

    return () => {
        isHeld.current = false;
        markRead();
    };
}
