import {useEffect, useRef} from 'react';
import {isShownInList} from '@/components/chat/list/displayList';
import {useLoadReportActions} from '@/hooks/chat/useLoadReportActions';
import {usePaginatedReportActions} from '@/hooks/chat/usePaginatedReportActions';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isActionVisibleOnMoneyRequestReport} from '@/libs/model/MoneyRequestReportUtils';
import {canUserPerformWriteAction, isReportIDArchived} from '@/libs/model/ReportUtils';
import {getReport, getReportMetadata} from '@/libs/records/reports';

/**
 * What has happened to a report and what was said in it, the newest first. All its pages are fetched, one after the other: the history
 * is read from its beginning, and each row of the table needs its expense's action.
 */
export function useReportHistory(reportID: string, isOpening: boolean) {
    const {isOffline} = useNetwork();
    const {reportActions, hasOlderActions, hasNewerActions} = usePaginatedReportActions(reportID);
    const {loadOlderChats, loadNewerChats} = useLoadReportActions({reportID, reportActions, hasOlderActions, hasNewerActions});
    const {isLoading, hasError} = useComputed(() => {
        const metadata = getReportMetadata(reportID);
        return {
            isLoading: !!(metadata?.isLoadingOlderReportActions || metadata?.isLoadingNewerReportActions),
            hasError: !!(metadata?.hasLoadingOlderReportActionsError || metadata?.hasLoadingNewerReportActionsError),
        };
    }, [reportID]);

    // Once for each state of the list: an answer that brings nothing new must not be asked for again and again.
    const missingPage = isOpening || isOffline || !(hasOlderActions || hasNewerActions) ? undefined : `${reportActions.length},${hasOlderActions}`;
    const asked = useRef<string>(undefined);
    useEffect(() => {
        if (isLoading || asked.current === missingPage) {
            return;
        }
        asked.current = missingPage;
        if (missingPage) {
            (hasOlderActions ? loadOlderChats : loadNewerChats)(true);
        }
    }, [missingPage, isLoading, hasOlderActions, loadOlderChats, loadNewerChats]);

    const actions = useComputed(() => {
        const canWrite = canUserPerformWriteAction(getReport(reportID), isReportIDArchived(reportID));
        return reportActions.filter((action) => isActionVisibleOnMoneyRequestReport(action) && isShownInList(action, canWrite, isOffline));
    }, [reportActions, reportID, isOffline]);

    const isIncomplete = hasOlderActions || hasNewerActions;
    return {actions, isIncomplete, isLoading, hasError: hasError && isIncomplete, retry: () => (hasOlderActions ? loadOlderChats : loadNewerChats)(true)};
}
