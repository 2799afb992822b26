/*
 * Turns the target of a menu, which is little more than a few IDs, into the subject by which
 * entries decide whether they show. `getMenuSubject` first settles which report holds the message,
 * then finds the action there, and from that action the expense it stands for. Everything is read
 * from the store at the time of the call, so a later change needs a new call.
 */
import {CONST} from '@/CONST';
import {getExpenseShownIn, getIOUReportIDFromReportActionPreview, isTransactionThread, withDEWRoutedActionsObject} from '@/libs/model/ReportActionsUtils';
import {
    chatIncludesHoravelWithID,
    isArchivedNonExpenseReport,
    isHarvestCreatedExpenseReport,
    isReportIDArchived,
    isStoredReportUnread,
} from '@/libs/model/ReportUtils';
import {getActionDraft, getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import type {ReportAction} from '@/types';
import type {MenuSubject, MenuTarget} from './types';

/** The line that says where a report was routed is not stored: the list makes it from the step before it. */
function findAction(reportID: string | undefined, reportActionID = ''): ReportAction | undefined {
    return getReportAction(reportID, reportActionID) ?? withDEWRoutedActionsObject(getAllReportActions(reportID))?.[reportActionID];
}

/**
 * A message that has its own transaction thread is the expense itself. Otherwise it is treated as
 * a preview, and the expense is sought in the report it points to.
 */
function findExpenseAction(action: ReportAction | undefined): ReportAction | undefined {
    return isTransactionThread(action) ? action : getExpenseShownIn(getReport(getIOUReportIDFromReportActionPreview(action)));
}

export function getMenuSubject(target: MenuTarget): MenuSubject {
    const {type, reportID, reportActionID} = target;
    // `||` lets an empty ID fall back as well as a missing one: with `reportID` '5' and
    // `originalReportID` '', the result is '5'.
    const originalReportID = target.originalReportID || reportID;
    const report = getReport(reportID);
    const pairs = getReportNameValuePairs(reportID);
    // Pin and unread state are filled in for chat rows alone; for a message both stay false, even
    // if its chat is pinned.
    const isChatRow = type === CONST.CONTEXT_MENU_TYPES.REPORT;
    const reportAction = type === CONST.CONTEXT_MENU_TYPES.REPORT_ACTION ? findAction(originalReportID, reportActionID) : undefined;
    return {
        ...target,
        originalReportID,
        reportAction,
        moneyRequestAction: findExpenseAction(reportAction),
        // The parts of a message open its menu without knowing where the row stands.
        isThreadReportParentAction: target.isThreadReportParentAction || (!!reportID && reportAction?.childReportID === reportID),
        draftMessage: getActionDraft(originalReportID, reportActionID),
        isArchivedRoom: isArchivedNonExpenseReport(getReport(originalReportID), isReportIDArchived(originalReportID)),
        isHoravelReport: chatIncludesHoravelWithID(originalReportID),
        isHarvestReport: isHarvestCreatedExpenseReport(pairs?.origin, pairs?.originalID),
        isPinnedChat: isChatRow && !!report?.isPinned,
        isUnreadChat: isChatRow && !!report && isStoredReportUnread(report),
    };
}
