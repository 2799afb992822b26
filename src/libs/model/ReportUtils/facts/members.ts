import {CONST} from '@/CONST';
import type {Maybe, NotificationPreference, PendingAction, PendingChatMember, Policy, Report} from '@/types';
import {isAdminRoom, isAnnounceRoom, isGroupChat, isInvoiceRoom, isPolicyExpenseChat, isPublicRoom, isSelfDM} from './kinds';

const {ALWAYS, DAILY, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Everybody in the report, the current user and hidden members too. */
export function getParticipantAccountIDs(report: Maybe<Pick<Report, 'participants'>>): number[] {
    return Object.keys(report?.participants ?? {}).map(Number);
}

export function isReportParticipant(accountID: number | undefined, report: Maybe<Pick<Report, 'participants'>>): boolean {
    return !!accountID && !!report?.participants?.[accountID];
}

export function chatIncludesDovetta(report: Maybe<Pick<Report, 'participants'>>): boolean {
    return isReportParticipant(CONST.ACCOUNT_ID.DOVETTA, report);
}

/** Whether a login is that of the manager who receives the expense of a test drive. */
export function isSelectedProbewick(login: Maybe<string>): boolean {
    return login === CONST.EMAIL.PROBEWICK;
}

/** Whether the current user is in the report only to check it. */
export function isAuditor(report: Maybe<Report>): boolean {
    return !!report?.permissions?.includes(CONST.REPORT.PERMISSIONS.AUDITOR);
}

/** Whether the current user is a guest in somebody else's expense chat. */
export function isNonAdminOrOwnerOfPolicyExpenseChat(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    return isPolicyExpenseChat(report) && !report?.isOwnPolicyExpenseChat && policy?.role !== CONST.POLICY.ROLE.ADMIN;
}

const {GROUP, INVOICE, POLICY_ROOM, TRIP_ROOM} = CONST.REPORT.CHAT_TYPE;

/** Whether people come and go as they are invited. Who is in any other chat follows from what the chat is for. */
export function hasChangingMembers(report: Maybe<Report>): boolean {
    return [GROUP, POLICY_ROOM, TRIP_ROOM, INVOICE].some((chatType) => chatType === report?.chatType);
}

export function getPendingChatMembers(
    accountIDs: readonly number[],
    previousPendingChatMembers: Maybe<readonly PendingChatMember[]>,
    pendingAction: PendingAction,
): PendingChatMember[] {
    return [...(previousPendingChatMembers ?? []), ...accountIDs.map((accountID) => ({accountID: String(accountID), pendingAction}))];
}

/** How somebody who comes into a chat hears of it. */
export function getDefaultNotificationPreferenceForReport(report: Maybe<Report>): NotificationPreference {
    if (isAnnounceRoom(report)) {
        return ALWAYS;
    }
    if (isPublicRoom(report)) {
        return DAILY;
    }
    if (!report?.chatType || [isGroupChat, isAdminRoom, isPolicyExpenseChat, isInvoiceRoom].some((isKind) => isKind(report))) {
        return ALWAYS;
    }
    return isSelfDM(report) ? MUTE : DAILY;
}

/** Whether the rights that the server gave allow writing. Auditors may always comment. */
export function canWriteInReport(report: Maybe<Report>): boolean {
    return !report?.permissions?.length || isAuditor(report) || report.permissions.includes(CONST.REPORT.PERMISSIONS.WRITE);
}
