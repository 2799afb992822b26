import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {useLoadReportActions} from '@/hooks/chat/useLoadReportActions';
import {usePaginatedReportActions} from '@/hooks/chat/usePaginatedReportActions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getCombinedReportActions, getExpenseShownIn, isCreatedAction, isPayAction} from '@/libs/model/ReportActionsUtils';
import {canUserPerformWriteAction, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Growl} from '@/libs/ui/Growl';
import type {Page, Report, ReportAction} from '@/types';
import {getDisplayList, isShownInList} from './displayList';
import {findOpening, type Opening, type OpeningQuestion} from './opening';
import type {ReadingPlace} from './readingPlaces';

/** How long the list waits for the place where it should open, before it shows what it has. It is drawn anew at its place once that is known. */
const PATIENCE_MS = 4000;

type ListContentOptions = {
    report: Report;
    parentReportAction: ReportAction | undefined;
    transactionThreadReportID?: string;
    linkedReportActionID?: string;
    shouldOpenAtEnd: boolean;
    place?: ReadingPlace;
    isLoadingInitialReportActions: boolean;
    onLeaveLink: () => void;
};

function useHasWaited(isWaiting: boolean): boolean {
    const [hasWaited, setHasWaited] = useState(false);
    useEffect(() => {
        const timer = isWaiting ? setTimeout(() => setHasWaited(true), PATIENCE_MS) : undefined;
        return () => clearTimeout(timer);
    }, [isWaiting]);
    return hasWaited;
}

/** The rows of a report, the newest first, and the place where the list opens. There is no place for as long as it is being loaded. */
export function useListContent(options: ListContentOptions) {
    const {report, parentReportAction, transactionThreadReportID, linkedReportActionID, shouldOpenAtEnd, isLoadingInitialReportActions, onLeaveLink} = options;
    const {reportID} = report;
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [opening, setOpening] = useState<Opening>();
    const [pageInSight, setPageInSight] = useState<Page>();
    const [readUntil] = useState(report.lastReadTime);
    const hasWaited = useHasWaited(!opening);

    // Offline, a link to what isn't on the device opens the chat as it is.
    const [isLinkOutOfReach, setIsLinkOutOfReach] = useState(false);
    const linkedID = isLinkOutOfReach ? undefined : linkedReportActionID;
    const [place, setPlace] = useState(options.place);
    const loaded = usePaginatedReportActions(reportID, opening ? undefined : (place?.reportActionID ?? linkedID), {
        shouldLinkToOldestUnreadReportAction: !opening && !shouldOpenAtEnd,
        pageInSight,
    });
    if (place && !loaded.isReadingDisk && !opening && !loaded.linkedAction) {
        setPlace(undefined);
    }
    const thread = usePaginatedReportActions(transactionThreadReportID);
    const {reportActions, hasOlderActions, hasNewerActions, hasPages} = loaded;
    const {loadOlderChats, loadNewerChats} = useLoadReportActions({reportID, reportActions, hasOlderActions, hasNewerActions});

    const expense = useComputed(() => getExpenseShownIn(report), [report]);
    // An expense is on the device before its messages are, and stands in the first row.
    const isBeginningKnown = isOffline ? !!expense : !isLoadingInitialReportActions;
    const shouldAddCreatedAction = !hasOlderActions && (hasPages ? reportActions.length > 0 : isBeginningKnown);
    const actions = useComputed(() => {
        // It stands above the messages already, also while its thread isn't known yet.
        const isToldAbove = (action: ReportAction) => action.reportActionID === expense?.reportActionID && !isPayAction(action);
        const canWrite = canUserPerformWriteAction(report, isReportIDArchived(reportID));
        const own = getDisplayList(reportActions, {report, parentReportAction, hasTransactionThread: !!transactionThreadReportID, shouldAddCreatedAction});
        return getCombinedReportActions(own, transactionThreadReportID, thread.reportActions, reportID).filter(
            (action) => !isToldAbove(action) && isShownInList(action, canWrite, isOffline),
        );
    }, [expense, reportActions, thread.reportActions, report, parentReportAction, transactionThreadReportID, shouldAddCreatedAction, isOffline, reportID]);

    const isLoading = isLoadingInitialReportActions && !isOffline;
    const isOldestMissing = hasOlderActions || (!hasPages && !isCreatedAction(actions.at(-1)));
    const find = (patience: Pick<OpeningQuestion, 'isLoading' | 'canWait'>) =>
        findOpening({
            actions,
            linkedID,
            place,
            readUntil: shouldOpenAtEnd ? undefined : readUntil,
            newestTime: report.lastVisibleActionCreated,
            hasOlderActions,
            hasNewerActions,
            hasPages,
            prefersStart: !!expense && !shouldOpenAtEnd,
            ...patience,
        });
    const verdict = opening || loaded.isReadingDisk ? undefined : find({isLoading, canWait: !isOffline && !hasWaited});

    if (typeof verdict === 'object') {
        // Without a connection the answer comes once there is one again.
        setOpening({...verdict, isProvisional: isLoadingInitialReportActions && typeof find({isLoading: true, canWait: true}) === 'string'});
        const newest = loaded.sortedAllReportActions[0];
        if (verdict.reportActionID && verdict.at !== 'start') {
            setPageInSight([verdict.reportActionID]);
        } else if (hasNewerActions && newest && newest !== reportActions[0]) {
            // The newest page can't be had, but what has been written since must be seen.
            setPageInSight([CONST.PAGINATION_START_ID, newest.reportActionID]);
        }
    } else if (verdict === 'linkIsMissing' && isOffline) {
        setIsLinkOutOfReach(true);
    }

    const isLinkGone = verdict === 'linkIsMissing' && !isOffline;
    const giveUpLink = useEffectEvent(() => {
        Growl.show(translate('reportActionsView.linkedMessageIsGone'), CONST.GROWL.WARNING);
        onLeaveLink();
    });
    useEffect(() => {
        if (isLinkGone) {
            giveUpLink();
        }
    }, [isLinkGone]);

    const oldestIDToGoBeyond = verdict === 'needsOlder' ? reportActions.at(-1)?.reportActionID : undefined;
    useEffect(() => {
        if (oldestIDToGoBeyond) {
            loadOlderChats();
        }
    }, [oldestIDToGoBeyond, loadOlderChats]);

    return {opening, actions, hasOlderActions, hasNewerActions, isOldestMissing, loadOlderChats, loadNewerChats, onRest: setPageInSight};
}
