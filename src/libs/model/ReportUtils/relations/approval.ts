import {getAccountIDsByLogins, getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {getApprovalChainLogins} from '@/libs/model/PolicyUtils/facts/approvalChain';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getAllSortedTransactions} from '@/libs/model/TransactionUtils/relations/lists';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Policy, Report} from '@/types';
import {findBypassApproverAccountID, getNextLoginInChain, isPartlyApproved, wasSubmittedForApproval} from '../facts/approval';
import {getAmountToApprove} from '../facts/expenses';
import {isProcessingReport} from '../facts/states';

/** The logins of those who must approve a report, in their order. Whether one in another currency is over an approver's limit only the server knows. */
export function getApprovalChain(policy: Maybe<Policy>, report: Maybe<Report>, expenses = getAllSortedTransactions(report?.reportID)): string[] {
    const noted = Object.keys(report?.approvals ?? {});
    if (noted.length > 0 && report?.currency !== policy?.outputCurrency) {
        return noted;
    }
    return getApprovalChainLogins(policy, getLoginByAccountID(report?.ownerAccountID) ?? '', expenses, getAmountToApprove(report ?? {}), noted);
}

/** Submitted, and still with the one to whom it was submitted. */
export function isAwaitingFirstLevelApproval(report: Maybe<Report>): boolean {
    return !!report && isProcessingReport(report) && !isPartlyApproved(report) && getSubmitToAccountID(getPolicy(report.policyID), report) === report.managerID;
}

export function getBypassApproverAccountIDIfTakenControl(report: Maybe<Report>): number | null {
    return findBypassApproverAccountID(report, listActions(getAllReportActions(report?.reportID)));
}

/**
 * Who gets the report once the current user has approved it; nobody after the last approval.
 * @param isCurrentStep asks instead whose turn it is now, as when an approval is taken back
 */
export function getNextApproverAccountID(report: Maybe<Report>, isCurrentStep = false): number | undefined {
    const currentUserAccountID = getCurrentUserAccountID();
    const bypassAccountID = getBypassApproverAccountIDIfTakenControl(report);
    if (bypassAccountID) {
        return !isCurrentStep && bypassAccountID === currentUserAccountID ? undefined : bypassAccountID;
    }
    const policy = getPolicy(report?.policyID);
    const chain = getApprovalChain(policy, report);
    if (isCurrentStep) {
        return chain.includes(getCurrentUserEmail()) ? currentUserAccountID : (report?.managerID ?? getSubmitToAccountID(policy, report));
    }
    if (chain.length === 0 && !wasSubmittedForApproval(report)) {
        return getSubmitToAccountID(policy, report);
    }
    const nextLogin = getNextLoginInChain(chain, getCurrentUserEmail(), report?.approvals);
    return nextLogin ? getAccountIDsByLogins([nextLogin])[0] : undefined;
}
