import {CONST} from '@/CONST';
import {isReportActionUnread, isReportPreviewAction, shouldHideNewMarker} from '@/libs/model/ReportActionsUtils';
import type {ReportAction} from '@/types';

export type NewMarkerQuestion = {
    message: ReportAction;
    /** The one before it in time. */
    nextMessage: ReportAction | undefined;
    isEarliestReceivedOfflineMessage: boolean;
    unreadMarkerTime: string;
    accountID: number;
    prevSortedVisibleReportActionsObjects: Readonly<Record<string, ReportAction>>;
    prevUnreadMarkerReportActionID: string | undefined;
    /** From the newest end. */
    scrollingVerticalOffset: number;
};

export function isActionOf(accountID: number, action: ReportAction): boolean {
    return accountID === (isReportPreviewAction(action) ? action.childLastActorAccountID : action.actorAccountID);
}

/** Whether the unread line stands above a message. It never stands above one that the user has just written, or has watched arrive. */
export function shouldDisplayNewMarkerOnReportAction({
    message,
    nextMessage,
    isEarliestReceivedOfflineMessage,
    unreadMarkerTime,
    accountID,
    prevSortedVisibleReportActionsObjects,
    prevUnreadMarkerReportActionID,
    scrollingVerticalOffset,
}: NewMarkerQuestion): boolean {
    if (nextMessage && isReportActionUnread(nextMessage, unreadMarkerTime)) {
        return false;
    }
    if (isEarliestReceivedOfflineMessage) {
        return true;
    }
    if (shouldHideNewMarker(message) || !isReportActionUnread(message, unreadMarkerTime)) {
        return false;
    }
    const before = prevSortedVisibleReportActionsObjects[message.reportActionID];
    if (!isActionOf(accountID, message)) {
        return !!before || scrollingVerticalOffset >= CONST.REPORT.ACTIONS.ACTION_VISIBLE_THRESHOLD;
    }
    const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
    const isJustConfirmed = (before?.pendingAction === ADD && message.pendingAction !== ADD) || (!!before?.isOptimisticAction && !message.isOptimisticAction);
    return !!prevUnreadMarkerReportActionID || (!!before && !isJustConfirmed);
}
