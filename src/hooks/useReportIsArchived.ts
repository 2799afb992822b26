import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isArchivedReport} from '@/libs/ReportUtils';
import {toMemberID} from '@/libs/toMemberID';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';

const READ_OPTIONS = {canBeMissing: true};

export function useReportIsArchived(reportID: string | undefined): boolean {
    const [nameValuePairs] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, toMemberID(reportID)), READ_OPTIONS);
    return isArchivedReport(nameValuePairs);
}
