/*
 * Works out why a chat takes no text, as one reason or `undefined`. The checks run from the user's
 * own state to the chat's permissions, and the first match wins, so their order decides which
 * banner appears.
 */
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Log} from '@/libs/base/Log';
import {
    canUserPerformWriteAction,
    canWriteInReport,
    isAllowedToComment,
    isArchivedNonExpenseReport,
    isReportIDArchived,
    isSystemChat,
} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';

export function isBlockedFromChatSelector(blockedUntil: string | undefined): boolean {
    if (!blockedUntil) {
        return false;
    }
    const end = parseStoredTime(blockedUntil).getTime();
    if (Number.isNaN(end)) {
        Log.alert(`[${CONST.ERROR.ENSURE_BUG_BOT}] Found malformed ${KORUNDKEYS.NVP_BLOCKED_FROM_CHAT} nvp`, {blockedUntil});
    }
    // An unreadable time gives NaN, which compares as false, so it is logged and counts as no ban.
    // A ban ending this very millisecond still holds.
    return end >= Date.now();
}

/** `unavailable`: the chat could not be made or is being deleted, which its messages tell. */
export type FooterReason = 'anonymous' | 'archived' | 'blocked' | 'systemChat' | 'adminsOnly' | 'readOnly' | 'unavailable';

/** Why the user cannot write in a chat, if so. One that is still loading takes text already. */
export function getFooterReason(reportID: string, {isAnonymous, isBlocked}: {isAnonymous: boolean; isBlocked: boolean}): FooterReason | undefined {
    const report = getReport(reportID);
    const isArchived = isReportIDArchived(reportID);
    // Comes before the checks on the chat, so an anonymous user is asked to sign in even where it
    // is archived.
    if (isAnonymous) {
        return 'anonymous';
    }
    if (isArchivedNonExpenseReport(report, isArchived)) {
        return 'archived';
    }
    if (isBlocked) {
        return 'blocked';
    }
    if (!report || canUserPerformWriteAction(report, isArchived)) {
        return undefined;
    }
    // Writing was refused above although commenting is allowed, so neither a role nor a permission
    // is to blame.
    if (isAllowedToComment(report)) {
        return 'unavailable';
    }
    if (isSystemChat(report)) {
        return 'systemChat';
    }
    return canWriteInReport(report) ? 'adminsOnly' : 'readOnly';
}
