import {useComputed} from '@/hooks/store/useComputed';
import {getReportsOfChat} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

/** What was spent on a trip: the expenses of the reports that lie in its room. */
export function useTripTransactions(reportID: string | undefined): readonly Transaction[] {
    return useComputed(() => (reportID ? getReportsOfChat(reportID).flatMap((report) => getReportTransactions(report.reportID)) : []), [reportID]);
}
