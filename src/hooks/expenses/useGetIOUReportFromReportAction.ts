import {useMemo} from 'react';
import {useReportIsArchived} from '@/hooks/chat/useReportIsArchived';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getOriginalMessage, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import type {Report, ReportAction} from '@/types';

type IOUReport = {
    iouReport: Report | undefined;
    chatReport: Report | undefined;
    isChatIOUReportArchived: boolean;
};

/**
 * The expense report that an expense's action belongs to, and the chat that holds the report.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useGetIOUReportFromReportAction(reportAction: ReportAction | undefined): IOUReport {
    const iouReportID = isMoneyRequestAction(reportAction) ? getOriginalMessage(reportAction)?.IOUReportID : undefined;
    const [iouReport] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(iouReportID)));
    const [chatReport] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(iouReport?.chatReportID)));
    const isChatIOUReportArchived = useReportIsArchived(iouReportID);
    return useMemo(() => ({iouReport, chatReport, isChatIOUReportArchived}), [iouReport, chatReport, isChatIOUReportArchived]);
}
