/*
 * Writes the small lines around a chat's name: the one below it, and the one that tells which chat
 * a report hangs from. The line below is picked by the kind of chat, and the first kind that fits
 * decides. The parent line is built from the stored parent report, or from the report's owner when
 * that parent isn't stored. Workspace names in both come from `getPolicyName`.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Computation} from '@/korund';
import {shouldShowPolicy} from '@/libs/model/PolicyUtils/facts/roles';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, ReportAttributes} from '@/types';
import {
    isChatRoom,
    isChatThread,
    isDefaultRoom,
    isDomainRoom,
    isExpenseReport,
    isInvoiceReport,
    isInvoiceRoom,
    isIOUReport,
    isPolicyExpenseChat,
    isSelfDM,
    isThread,
    isUserCreatedPolicyRoom,
} from '../facts/kinds';
import {isArchivedNonExpenseReport} from '../facts/states';
import {isDovettaChatReport} from '../relations/chatKinds';
import {getDisplayNameForParticipant} from './displayNames';
import {generateArchivedReportName} from './nameOfKind';
import {getInvoicePayerName} from './namesByKind';
import {getPolicyName} from './policyName';
import {nameReport} from './reportName';

/** Every row of a list of chats asks. */
const hasSeveralWorkspaces = new Computation(() => {
    const email = getCurrentUserEmail();
    return Object.values(getAllPolicies()).filter((policy) => shouldShowPolicy(policy, false, email)).length > 1;
});

/** Puts the workspace before a subtitle, for those who have more than one. */
export function getReportSubtitlePrefix(report: Maybe<Report>): string {
    if (!(isChatRoom(report) || isPolicyExpenseChat(report)) || isThread(report)) {
        return '';
    }
    // Without `returnEmptyIfNotFound`, an unknown workspace would put the text for an unavailable
    // one before the subtitle. An empty name drops the separator as well.
    const name = hasSeveralWorkspaces.get() ? getPolicyName({report, returnEmptyIfNotFound: true}) : '';
    return name && `${name} ${CONST.DOT_SEPARATOR} `;
}

/**
 * Gives nothing when the approver has no stored details, or neither a display name nor a login.
 * The caller then shows the workspace name instead.
 */
function getSubmitsToText(chat: Report): string | undefined {
    const approver = getPersonalDetail(getSubmitToAccountID(getPolicy(chat.policyID), chat));
    const name = approver?.displayName || approver?.login;
    return name && `${getReportSubtitlePrefix(chat)}${translateLocal('iou.submitsTo', {name})}`;
}

/** The line below a chat's name. */
export function getChatRoomSubtitle(report: Maybe<Report>, shouldNameApprover = false, isReportArchived = false): string {
    if (!report || isChatThread(report)) {
        return '';
    }
    if (isSelfDM(report)) {
        return translateLocal('reportActionsView.yourSpace');
    }
    if (isInvoiceRoom(report)) {
        return translateLocal('workspace.common.invoices');
    }
    if (isDovettaChatReport(report)) {
        return translateLocal('reportActionsView.dovettaSupport');
    }
    // Of the kinds left, only default rooms, rooms that users made in a workspace and expense
    // chats have a line. The rest end here.
    if (!isDefaultRoom(report) && !isUserCreatedPolicyRoom(report) && !isPolicyExpenseChat(report)) {
        return '';
    }
    // The first character of the name is dropped: '#abc' is shown as 'abc'.
    if (isDomainRoom(report)) {
        return report.reportName?.slice(1) ?? '';
    }
    if (isPolicyExpenseChat(report) && report.isOwnPolicyExpenseChat) {
        return (shouldNameApprover && getSubmitsToText(report)) || getPolicyName({report});
    }
    // An archived chat shows the workspace name kept in `oldPolicyName`, and nothing if there is
    // none, where `getPolicyName` would fall back to the text for an unavailable workspace.
    return isReportArchived ? (report.oldPolicyName ?? '') : getPolicyName({report});
}

export type ParentNavigationSubtitle = {
    reportName?: string;
    workspaceName?: string;
    /** The user isn't in that chat, so nothing leads there. */
    isUnseen?: boolean;
};

/** Where a report would hang from, for somebody who can't see that chat. */
function describeUnseenParent(report: Maybe<Report>): ParentNavigationSubtitle {
    // The login steps in for a missing display name. Only expense reports and IOUs get a name
    // here; for other kinds the result is an empty object, without even `isUnseen`.
    const accountID = report?.ownerAccountID;
    const displayName = getDisplayNameForParticipant({accountID, shouldRemoveDomain: true}) || getPersonalDetail(accountID)?.login || '';
    if (isExpenseReport(report)) {
        return {reportName: translateLocal('workspace.common.policyExpenseChatName', {displayName}), workspaceName: getPolicyName({report}), isUnseen: true};
    }
    return isIOUReport(report) ? {reportName: displayName, isUnseen: true} : {};
}

/** Where a thread, a task or an expense report comes from. */
export function getParentNavigationSubtitle(
    report: Maybe<Report>,
    isParentReportArchived = false,
    reportAttributes?: Record<string, ReportAttributes>,
): ParentNavigationSubtitle {
    const parent = getReport(report?.parentReportID);
    if (!parent || isEmptyObject(parent)) {
        return describeUnseenParent(report);
    }
    // An invoice has two sides, so both are named, as in 'A & B', and there is no separate
    // `workspaceName`. `isParentReportArchived` counts only in this branch.
    if (isInvoiceReport(report) || isInvoiceRoom(parent)) {
        const sides = `${getPolicyName({report: parent})} & ${getInvoicePayerName(parent)}`;
        return {reportName: isArchivedNonExpenseReport(parent, isParentReportArchived) ? generateArchivedReportName(sides).trimEnd() : sides};
    }
    return {
        reportName: nameReport(parent, {reportAttributes}),
        workspaceName: getPolicyName({report: parent, returnEmptyIfNotFound: true}),
    };
}
