import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';

/** Loads a report with the newest of its messages. */
export function openReport(reportID: string): void {
    const setLoading = (isLoadingInitialReportActions: boolean) =>
        mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID), {isLoadingInitialReportActions});
    write(WRITE_COMMANDS.OPEN_REPORT, {reportID}, {optimisticData: [setLoading(true)], finallyData: [setLoading(false)]});
}
