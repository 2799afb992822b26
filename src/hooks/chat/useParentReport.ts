/*
 * Goes one step up from a report by reading it and then its parent from the store.
 */
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import type {Report} from '@/types';

/** The report from which a thread, task or expense report hangs. */
export function useParentReport(reportID: string | undefined): Report | undefined {
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    // Hooks can't be skipped, so this one also runs while the report, and with it the parent's ID,
    // is undefined.
    const [parentReport] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(report?.parentReportID)));
    return parentReport;
}
