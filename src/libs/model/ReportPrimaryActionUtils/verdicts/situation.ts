import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getHoldAction, listCountedExpenses} from '@/libs/model/ReportUtils/relations/expenses';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {canHoldUnholdReportAction, type HoldRights} from '@/libs/model/ReportUtils/rights/hold';
import {isPending} from '@/libs/model/TransactionUtils/facts/states';
import type {Viewer, ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import type {Maybe, Policy, Report, ReportAction, ReportNameValuePairs, Transaction} from '@/types';

/** What decides the buttons of a report. Whatever is left out is looked up; a search hands in its own records. */
export type ReportActionsInput = {
    report: Maybe<Report>;
    currentUserEmail?: string;
    currentUserAccountID?: number;
    chatReport?: Maybe<Report>;
    reportTransactions?: readonly Transaction[];
    violations?: ViolationSource;
    policy?: Maybe<Policy>;
    reportNameValuePairs?: Maybe<ReportNameValuePairs>;
    reportActions?: readonly ReportAction[];
    isChatReportArchived?: boolean;
};

export function completeSituation(report: Report, input: ReportActionsInput) {
    const {reportID, chatReportID, policyID} = report;
    const policy = input.policy ?? getPolicy(policyID);
    const email = input.currentUserEmail ?? getCurrentUserEmail();
    const accountID = input.currentUserAccountID ?? getCurrentUserAccountID();
    const viewer: Viewer = [email, accountID, report, policy];
    return {
        report,
        policy,
        email,
        accountID,
        viewer,
        violations: input.violations,
        chatReport: input.chatReport ?? getReport(chatReportID),
        expenses: input.reportTransactions ?? listCountedExpenses(reportID),
        actions: input.reportActions ?? listActions(getAllReportActions(reportID)),
        nameValuePairs: input.reportNameValuePairs ?? getReportNameValuePairs(reportID),
        isChatArchived: input.isChatReportArchived ?? isReportIDArchived(chatReportID),
    };
}

export type Situation = ReturnType<typeof completeSituation>;

/** Nothing but card charges that the bank has not booked yet. */
export function areAllPending(expenses: readonly Transaction[]): boolean {
    return expenses.length > 0 && expenses.every(isPending);
}

export function lacksAmount({amount, modifiedAmount}: Transaction): boolean {
    return amount === 0 && modifiedAmount === 0;
}

/** The report would come to its own owner, who may not approve it. Where nobody approves that doesn't matter. */
export function isBarredFromSubmitting(report: Report, policy: Maybe<Policy>): boolean {
    return !!policy?.preventSelfApproval && !isSubmitAndClose(policy) && getSubmitToAccountID(policy, report) === report.ownerAccountID;
}

export function getHoldRights(report: Report, action: ReportAction, expense: Transaction | undefined, policy: Maybe<Policy>): HoldRights {
    return canHoldUnholdReportAction(report, action, getHoldAction(expense, action.childReportID), expense, policy);
}
