import {useComputed} from '@/hooks/store/useComputed';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

/** Whether the report in hand is the one that the route asks for, and whether one can write in it. */
export function useIsReportReadyToDisplay(report: Report | undefined, reportIDFromRoute: string | undefined, isReportArchived = false) {
    const isCurrentReportLoadedFromKorund = !!reportIDFromRoute && !!report?.reportID && String(report.reportID) === reportIDFromRoute;
    const canWrite = useComputed(() => canUserPerformWriteAction(report, isReportArchived), [report, isReportArchived]);
    return {isCurrentReportLoadedFromKorund, isEditingDisabled: !isCurrentReportLoadedFromKorund || !canWrite};
}
