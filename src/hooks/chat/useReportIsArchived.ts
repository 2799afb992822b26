/*
 * Reads a report's name-value pairs from the store and derives from them whether it is archived,
 * so callers need only the ID.
 */
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {isArchivedReport} from '@/libs/model/ReportUtils';

export function useReportIsArchived(reportID: string | undefined): boolean {
    const [nameValuePairs] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, toMemberID(reportID)));
    return isArchivedReport(nameValuePairs);
}
