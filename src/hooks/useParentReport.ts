import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/toMemberID';
import type {Report} from '@/types';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';

const READ_OPTIONS = {canBeMissing: true};

/** The report from which a thread, task or expense report hangs. */
export function useParentReport(reportID: string | undefined): Report | undefined {
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)), READ_OPTIONS);
    const [parentReport] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(report?.parentReportID)), READ_OPTIONS);
    return parentReport;
}
