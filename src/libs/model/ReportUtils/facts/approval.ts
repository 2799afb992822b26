/** Whose turn it is, from records alone. The local server works it out with these too; the chain itself is `getApprovalChainLogins`. */
import {CONST} from '@/CONST';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {isActionOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import type {Maybe, Policy, Report, ReportAction} from '@/types';
import {isProcessingReport} from './states';

const {CHANGE_POLICY, REROUTE, SUBMITTED, TAKE_CONTROL} = CONST.REPORT.ACTIONS.TYPE;

/**
 * Who approves after this login: the first of the chain for somebody who is not in it, and nobody after the last. Each approves once.
 *
 * @param approvals of the report. Who had to approve when it was submitted still has to, after those whom the chain names now.
 */
export function getNextLoginInChain(chain: readonly string[], login: string, approvals?: Report['approvals']): string | undefined {
    const given = approvals ?? {};
    const left = Object.keys(given).filter((other) => !given[other]);
    return [...chain.slice(chain.indexOf(login) + 1), ...left].find((other) => other !== login && !given[other]);
}

/**
 * In whose turn a report's approver decides. Of the vacations of others a device knows only that somebody has a report before their own turn, as long as
 * the workflow is the one by which it was submitted.
 */
export function findLoginInTurn(chain: readonly string[], approverLogin: string, approvals?: Report['approvals']): string {
    const given = approvals ?? {};
    const isSameWorkflow = chain.length === Object.keys(given).length && chain.every((login) => Object.hasOwn(given, login));
    return (isSameWorkflow && chain.find((login) => !given[login])) || approverLogin;
}

/** Whether somebody had to approve it when it was submitted. */
export function hadApprovers(report: Maybe<Report>): boolean {
    return Object.keys(report?.approvals ?? {}).length > 0;
}

/** An approver has agreed to it as it is, and it waits for another. Its owner changes nothing then, whoever would be the first approver by now. */
export function isPartlyApproved(report: Maybe<Report>): boolean {
    return isProcessingReport(report) && Object.values(report?.approvals ?? {}).some(Boolean);
}

/** Approvals that were switched off since still hold for it. */
export function wasSubmittedForApproval(report: Maybe<Report>): boolean {
    return isProcessingReport(report) && hadApprovers(report);
}

/** Whether a report is paid only once somebody has agreed to it. */
export function isApprovalRequired(policy: Maybe<Policy>, report: Maybe<Report>): boolean {
    return (!!policy?.approvalMode && !isSubmitAndClose(policy)) || wasSubmittedForApproval(report);
}

/** Who approves in place of the chain, since an admin has stepped in. Submitting the report again ends that, and so does another workspace. */
export function findBypassApproverAccountID(report: Maybe<Report>, reportActions: readonly ReportAction[]): number | null {
    if (!isProcessingReport(report)) {
        return null;
    }
    const newest = findNewestAction(reportActions, (action) => isActionOfType(action, SUBMITTED, CHANGE_POLICY, REROUTE, TAKE_CONTROL));
    if (newest?.actionName === REROUTE) {
        return report?.managerID ?? null;
    }
    return newest?.actionName === TAKE_CONTROL ? (newest.actorAccountID ?? null) : null;
}
