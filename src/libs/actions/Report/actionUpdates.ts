import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {type ActionsToMerge, getLastVisibleAction} from '@/libs/model/ReportActionsUtils';
import {type Ancestor, getLastVisibleMessage, getOptimisticDataForAncestors} from '@/libs/model/ReportUtils';
import {watchSession} from '@/libs/network/sessionGuard';
import {getReportAction} from '@/libs/records/reportActions';
import type {PendingAction, Report, ReportAction} from '@/types';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

export function mergeReportUpdate(reportID: string, change: MergeInput<Report> | null): KorundUpdate {
    return mergeUpdate(memberKey(REPORT, reportID), change);
}

export function mergeActionUpdate(reportID: string, reportActionID: string, change: MergeInput<ReportAction> | null): KorundUpdate {
    return mergeUpdate(memberKey(REPORT_ACTIONS, reportID), {[reportActionID]: change});
}

/** Runs when all of a report's actions can be read: at once for an open chat, a moment later for one whose older comments are on disk. */
export function withAllActionsOf(reportID: string, run: () => void): void {
    const key = memberKey(REPORT_ACTIONS, reportID);
    if (Korund.isLoaded(key)) {
        run();
        return;
    }
    const isSameSession = watchSession();
    Korund.load([key]).then(() => isSameSession() && run());
}

type LastMessageData = Required<Pick<Report, 'lastMessageText' | 'lastVisibleActionCreated' | 'lastActorAccountID'>>;

/** What a report will say of its last message once the changes to its actions are written. */
export function optimisticReportLastData(
    reportID: string,
    actionsToMerge: ActionsToMerge = {},
    canUserPerformWriteAction?: boolean,
    isReportArchived?: boolean,
): LastMessageData {
    const {lastMessageText} = getLastVisibleMessage(reportID, isReportArchived, actionsToMerge);
    const lastAction = getLastVisibleAction(reportID, canUserPerformWriteAction, actionsToMerge);
    return {
        lastMessageText,
        lastVisibleActionCreated: lastAction?.created ?? '',
        lastActorAccountID: (lastMessageText ? lastAction?.actorAccountID : undefined) ?? CONST.DEFAULT_NUMBER_ID,
    };
}

/** Changes the counts of replies above a thread. They are read anew: what a screen hands over doesn't hold the reply before this one yet. */
export function countReply(ancestors: readonly Ancestor[], lastVisibleActionCreated: string, change: PendingAction): KorundUpdate[] {
    const levels = ancestors.map(({report, reportAction}) => ({
        report,
        reportAction: getReportAction(report.reportID, reportAction.reportActionID) ?? reportAction,
    }));
    return getOptimisticDataForAncestors(levels, lastVisibleActionCreated, change);
}
