import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isPolicyAdmin, isPolicyMember} from '@/libs/model/PolicyUtils/facts/roles';
import {isWhisperAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {Permissions} from '@/libs/records/Permissions';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Policy, Report, ReportAction} from '@/types';
import {
    isAdminRoom,
    isAnnounceRoom,
    isChatThread,
    isDefaultRoom,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isPublicAnnounceRoom,
    isPublicRoom,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isThread,
    isUserCreatedPolicyRoom,
    isValidReport,
} from '../facts/kinds';
import {canWriteInReport, getParticipantAccountIDs, isNonAdminOrOwnerOfPolicyExpenseChat} from '../facts/members';
import {getCreationReportErrors, isArchivedNonExpenseReport, isClosedReport, isReportNotFound, isReportPendingDeletion} from '../facts/states';
import {isDeprecatedGroupDM, isOneOnOneChat, isRootGroupChat} from '../relations/chatKinds';
import {isMoneyRequest, isTrackExpenseReportNew} from '../relations/expenseKinds';
import {
    getOtherParticipantAccountIDs,
    getReportNotificationPreference,
    hasLedgerraGuidesEmails,
    isCurrentUserInvoiceReceiver,
    isHiddenForCurrentUser,
    isOptimisticPersonalDetail,
} from '../relations/people';

const {VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

const SYSTEM_ACCOUNT_IDS: readonly number[] = CONST.LEDGERRA_ACCOUNT_IDS;

/** Somebody who reads a public room without an account. */
function isVisitor(): boolean {
    return Korund.getField(KORUNDKEYS.SESSION, 'authTokenType') === CONST.AUTH_TOKEN_TYPES.ANONYMOUS;
}

export function isAllowedToComment(report: Maybe<Report>): boolean {
    if (!report || !canWriteInReport(report)) {
        return false;
    }
    return (report.writeCapability ?? WRITE_CAPABILITIES.ALL) === WRITE_CAPABILITIES.ALL || isPolicyAdmin(getPolicy(report.policyID));
}

/** Whether the user may post: they have the right, and the report is there to stay. */
export function canUserPerformWriteAction(report: Maybe<Report>, isReportArchived = false): boolean {
    return (
        isAllowedToComment(report) &&
        !isArchivedNonExpenseReport(report, isReportArchived) &&
        !isReportPendingDeletion(report) &&
        isEmptyObject(getCreationReportErrors(report)) &&
        !isVisitor()
    );
}

export function canSeeDefaultRoom(report: Maybe<Report>, betas: Maybe<readonly string[]>, isReportArchived = false): boolean {
    return (
        isArchivedNonExpenseReport(report, isReportArchived) ||
        isAdminRoom(report) ||
        isAnnounceRoom(report) ||
        Permissions.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS, betas) ||
        hasLedgerraGuidesEmails(getParticipantAccountIDs(report))
    );
}

/** Whether the user may open a report. The server marks those that it refuses. */
export function canAccessReport(report: Maybe<Report>, betas: Maybe<readonly string[]>, isReportArchived = false): boolean {
    return isValidReport(report) && !isReportNotFound(report) && (!isDefaultRoom(report) || canSeeDefaultRoom(report, betas, isReportArchived));
}

/** The members of a workspace are in its public announce room for good. */
function isOwnPublicAnnounceRoom(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    return isPublicAnnounceRoom(report) && !isEmptyObject(policy);
}

export function canJoinChat(
    report: Maybe<Report>,
    parentReportAction: Maybe<ReportAction>,
    policy: Maybe<Policy>,
    parentReport: Maybe<Report>,
    isReportArchived = false,
): boolean {
    if (isReportArchived || isWhisperAction(parentReportAction) || !isHiddenForCurrentUser(report) || isOwnPublicAnnounceRoom(report, policy)) {
        return false;
    }
    const hasFixedMembers =
        [isSelfDM, isInvoiceRoom, isSystemChat, isMoneyRequestReport, isMoneyRequest, isInvoiceReport].some((isKind) => isKind(report)) ||
        isRootGroupChat(report) ||
        isTrackExpenseReportNew(report, parentReport, parentReportAction);
    const isClosedToUser = isUserCreatedPolicyRoom(report) && report?.visibility === VISIBILITY.RESTRICTED && !isPolicyMember(policy, getCurrentUserEmail());
    if (hasFixedMembers || isClosedToUser) {
        return false;
    }
    return isChatThread(report) || isUserCreatedPolicyRoom(report) || isNonAdminOrOwnerOfPolicyExpenseChat(report, policy);
}

/** Everybody may leave but for those who send the invoices and those who pay them. */
export function canLeaveInvoiceRoom(report: Maybe<Report>): boolean {
    return !!report?.invoiceReceiver && !isClosedReport(report) && !isPolicyAdmin(getPolicy(report.policyID)) && !isCurrentUserInvoiceReceiver(report);
}

export function canLeaveChat(report: Maybe<Report>, policy: Maybe<Policy>, isReportArchived = false): boolean {
    if (isRootGroupChat(report, isReportArchived) || (isPolicyExpenseChat(report) && !report?.isOwnPolicyExpenseChat && !isPolicyAdmin(policy))) {
        return true;
    }
    if ((isPublicRoom(report) && isVisitor()) || isHiddenForCurrentUser(report) || isSelfDM(report) || isOwnPublicAnnounceRoom(report, policy)) {
        return false;
    }
    if (isInvoiceRoom(report)) {
        return canLeaveInvoiceRoom(report);
    }
    return (isChatThread(report) && !!getReportNotificationPreference(report)) || isUserCreatedPolicyRoom(report);
}

/** The details of a chat with one person are that person's profile, and somebody who was only just invited has none. */
export function shouldDisableDetailPage(report: Maybe<Report>): boolean {
    return isOneOnOneChat(report) && isOptimisticPersonalDetail(getOtherParticipantAccountIDs(report)[0]);
}

const NAMED_BY_SYSTEM = [isDefaultRoom, isPublicRoom, isThread, isMoneyRequestReport, isPolicyExpenseChat, isInvoiceRoom, isInvoiceReport, isSystemChat];

export function shouldDisableRename(report: Maybe<Report>, isReportArchived = false): boolean {
    if (isReportArchived || NAMED_BY_SYSTEM.some((isKind) => isKind(report))) {
        return true;
    }
    return !isGroupChat(report) && (isDeprecatedGroupDM(report) || isTaskReport(report));
}

/** A task needs somebody who could do it: the user in their own space, or other people. Accounts of the system do none. */
export function canCreateTaskInReport(report: Maybe<Report>): boolean {
    if (!report || isSystemChat(report)) {
        return false;
    }
    return !isOneOnOneChat(report) || !getOtherParticipantAccountIDs(report).some((accountID) => SYSTEM_ACCOUNT_IDS.includes(accountID));
}
