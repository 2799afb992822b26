import {useComputed} from '@/hooks/store/useComputed';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import type {ReportAttributes} from '@/types';

/** One report's name and state. Changes of other reports cost the row nothing. */
export function useReportAttributes(reportID: string | undefined): ReportAttributes | undefined {
    return useComputed(() => getReportAttributes(reportID), [reportID]);
}
