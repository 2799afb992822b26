import {CONST} from '@/CONST';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import type {Report} from '@/types';
import {
    isAdminRoom,
    isChatReport,
    isChatRoom,
    isChatThread,
    isGroupChat,
    isInvoiceRoom,
    isPolicyExpenseChat,
    isSelfDM,
    isThread,
    isTripRoom,
    isUserCreatedPolicyRoom,
} from '../facts/kinds';
import {hasChangingMembers} from '../facts/members';
import {getRootParentReport} from '../relations/ancestry';
import {isReportIDArchived} from '../relations/lookups';
import {isHiddenForCurrentUser} from '../relations/people';
import {canUserPerformWriteAction, shouldDisableRename} from './chats';

const canPost = (report: Report) => canUserPerformWriteAction(report, isReportIDArchived(report.reportID));

/** Rooms are looked after by their makers and admins, groups by their admins, every other chat of a workspace by the workspace's admins. */
export function canManageChat(report: Report): boolean {
    if (!isChatReport(report) || isThread(report) || !canPost(report)) {
        return false;
    }
    const accountID = getCurrentUserAccountID();
    const leadsChat = (report.ownerAccountID === accountID && !isGroupChat(report)) || report.participants?.[accountID]?.role === CONST.REPORT.ROLE.ADMIN;
    return (leadsChat && hasChangingMembers(report)) || isPolicyAdmin(getPolicy(report.policyID));
}

/** Who is in the default rooms of a workspace follows from who is in the workspace. Guests of a thread are up to those who look after the chat above it. */
export function canRemoveChatMembers(report: Report): boolean {
    const chat = isChatThread(report) ? getRootParentReport({report}) : report;
    return !!chat && canManageChat(chat) && (isChatThread(report) || hasChangingMembers(chat) || isPolicyExpenseChat(chat));
}

export function canInviteToChat(report: Report): boolean {
    if (!canPost(report) || isHiddenForCurrentUser(report)) {
        return false;
    }
    if (isPolicyExpenseChat(report) && !isThread(report)) {
        return report.ownerAccountID === getCurrentUserAccountID() || isPolicyAdmin(getPolicy(report.policyID));
    }
    return hasChangingMembers(report) || isChatThread(report);
}

export function canRenameChat(report: Report): boolean {
    if (shouldDisableRename(report, isReportIDArchived(report.reportID))) {
        return false;
    }
    return isGroupChat(report) || isTripRoom(report) ? canPost(report) : isUserCreatedPolicyRoom(report) && canManageChat(report);
}

export function hasRoomDescription(report: Report): boolean {
    return (isChatRoom(report) || isPolicyExpenseChat(report)) && !isThread(report);
}

export function canEditRoomDescription(report: Report): boolean {
    return hasRoomDescription(report) && canManageChat(report);
}

/** Hidden members hear of nothing until they join. */
export function canEditNotificationPreference(report: Report): boolean {
    return !isSelfDM(report) && !isHiddenForCurrentUser(report) && !isReportIDArchived(report.reportID);
}

export function hasWriteCapability(report: Report): boolean {
    return isChatRoom(report) && !isThread(report) && !isAdminRoom(report) && !isInvoiceRoom(report);
}

/** Only the workspace's admins can still post afterwards, so only they decide it. */
export function canEditWriteCapability(report: Report): boolean {
    return hasWriteCapability(report) && canManageChat(report) && isPolicyAdmin(getPolicy(report.policyID));
}

export function hasVisibility(report: Report): boolean {
    return isUserCreatedPolicyRoom(report) && !isThread(report) && !!report.visibility;
}

export function canEditRoomVisibility(report: Report): boolean {
    return hasVisibility(report) && canManageChat(report);
}
