import {useMemo, useState} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getSortedReportActionsForDisplay} from '@/libs/model/ReportActionsUtils';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils';
import {getContinuousChain} from '@/libs/records/PaginationUtils';
import type {Page, Pages, ReportAction} from '@/types';
import {useReportIsArchived} from './useReportIsArchived';

const {COLLECTION} = KORUNDKEYS;

type PaginationOptions = {
    /** Without a linked action, the chain is the one that holds the oldest unread action. */
    shouldLinkToOldestUnreadReportAction?: boolean;
    /** The actions that are being read. The chain stays around them, whatever is loaded elsewhere. */
    pageInSight?: Page;
};

const getID = (action: ReportAction) => action.reportActionID;

/** The actions of a report that can be shown without a hole, the newest first, and whether there are more beyond them. */
export function usePaginatedReportActions(
    reportID: string | undefined,
    reportActionID?: string,
    {shouldLinkToOldestUnreadReportAction = false, pageInSight}: PaginationOptions = {},
) {
    const storedID = toMemberID(reportID);
    const [report] = useKorundWithSnapshot(memberKey(COLLECTION.REPORT, storedID));
    const [actions, actionsState] = useKorundWithSnapshot(memberKey(COLLECTION.REPORT_ACTIONS, storedID));
    const [pages, pagesState] = useKorundWithSnapshot(memberKey(COLLECTION.REPORT_ACTIONS_PAGES, storedID));
    const isArchived = useReportIsArchived(report?.reportID);
    const canWrite = useComputed(() => canUserPerformWriteAction(report, isArchived), [report, isArchived]);
    const [firstLastReadTime] = useState(report?.lastReadTime);

    const sortedAllReportActions = useMemo(() => getSortedReportActionsForDisplay(actions, canWrite, true), [actions, canWrite]);

    const readUntil = shouldLinkToOldestUnreadReportAction && !reportActionID ? firstLastReadTime : undefined;
    const chain = useMemo(() => {
        const find = (id: string | undefined) => (id ? sortedAllReportActions.find((action) => getID(action) === id) : undefined);
        const linkedAction = find(reportActionID);
        const oldestUnreadReportAction = readUntil ? sortedAllReportActions.findLast(({created}) => created > readUntil) : undefined;
        const anchorID = pageInSight ? pageInSight.find(find) : reportActionID || oldestUnreadReportAction?.reportActionID;
        const getChain = (allPages: Pages) => getContinuousChain(sortedAllReportActions, allPages, getID, anchorID);
        const loaded = getChain(pages ?? []);
        const isLoaded = (action: ReportAction | undefined) => !action || (loaded.data.length > 1 && loaded.data.includes(action));
        // What is being read may lie in a hole between the pages, and then is a page itself. Without pages all that is stored is shown.
        const isInHole = !!pageInSight && !!pages?.length && !pageInSight.map(find).every(isLoaded);
        const {data, hasNextPage, hasPreviousPage} = isInHole ? getChain([...pages, pageInSight]) : loaded;
        return {reportActions: data, hasOlderActions: hasNextPage, hasNewerActions: hasPreviousPage, linkedAction, oldestUnreadReportAction};
    }, [sortedAllReportActions, pages, reportActionID, readUntil, pageInSight]);

    return {
        ...chain,
        sortedAllReportActions,
        report,
        /** Only then is the beginning of the list known to be the beginning, and nothing known to be missing in it. */
        hasPages: !!pages?.length,
        isReadingDisk: actionsState.status === 'loading' || pagesState.status === 'loading',
    };
}
