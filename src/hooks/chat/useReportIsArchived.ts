import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {isArchivedReport} from '@/libs/model/ReportUtils';

const READ_OPTIONS = {canBeMissing: true};

export function useReportIsArchived(reportID: string | undefined): boolean {
    const [nameValuePairs] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, toMemberID(reportID)), READ_OPTIONS);
    return isArchivedReport(nameValuePairs);
}
