/*
 * Gives a chat list two callbacks, one for the older end and one for the newer end of what is
 * loaded. Each looks up the report's metadata when it is called, not when the hook renders, so a
 * load that has begun or failed since then still counts. If nothing stands in the way, it asks for
 * the page beyond the outermost action the server can know.
 */
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getNewerActions, getOlderActions} from '@/libs/actions/Report';
import {getReportAction} from '@/libs/records/reportActions';
import {getReportMetadata} from '@/libs/records/reports';
import type {ReportAction} from '@/types';

type LoadedActions = {reportID: string; reportActions: readonly ReportAction[]; hasOlderActions: boolean; hasNewerActions: boolean};

/** Asks for the page beyond either end of the loaded actions. An end that has failed waits until somebody tries again. */
export function useLoadReportActions({reportID, reportActions, hasOlderActions, hasNewerActions}: LoadedActions) {
    const {isOffline} = useNetwork();
    // An action that is still pending, or isn't stored under this report, can't mark a place for
    // the server and is passed over.
    const isKnownToServer = ({reportActionID, pendingAction}: ReportAction) => !pendingAction && !!getReportAction(reportID, reportActionID);

    const loadOlderChats = useStableCallback((isRetry: boolean = false) => {
        const metadata = getReportMetadata(reportID);
        if (hasOlderActions && !isOffline && !metadata?.isLoadingOlderReportActions && (isRetry || !metadata?.hasLoadingOlderReportActionsError)) {
            // The list runs newest first: with a pending action, 9 and 8, older loading starts
            // from 8 and newer loading from 9.
            getOlderActions(reportID, reportActions.findLast(isKnownToServer)?.reportActionID);
        }
    });
    const loadNewerChats = useStableCallback((isRetry: boolean = false) => {
        const metadata = getReportMetadata(reportID);
        if (hasNewerActions && !isOffline && !metadata?.isLoadingNewerReportActions && (isRetry || !metadata?.hasLoadingNewerReportActionsError)) {
            getNewerActions(reportID, reportActions.find(isKnownToServer)?.reportActionID);
        }
    });
    return {loadOlderChats, loadNewerChats};
}
