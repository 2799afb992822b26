import {CONST} from '@/CONST';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {isActionOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {compareReportActions, findNewestAction, getSortedReportActions} from '@/libs/model/ReportActionsUtils/facts/order';
import type {Maybe, Policy, Report, ReportAction} from '@/types';
import {findBypassApproverAccountID, getNextLoginInChain} from './approval';
import {isOpenReport, isPaid} from './states';

// Where each step of the workflow leads. The local server works it out with these too.

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {CHANGE_POLICY, MOVED} = CONST.REPORT.ACTIONS.TYPE;

export const REPORT_STATE = {
    OPEN: {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN},
    SUBMITTED: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    APPROVED: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
    CLOSED: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED},
    MARKED_AS_PAID: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
    PAID_IN_APP: {stateNum: STATE_NUM.BILLING, statusNum: STATUS_NUM.REIMBURSED},
} as const;

export function getSubmittedState(policy: Maybe<Policy>) {
    return isSubmitAndClose(policy) ? REPORT_STATE.CLOSED : REPORT_STATE.SUBMITTED;
}

/** Where a report waits for nothing but its payment. */
export function getPayableState(policy: Maybe<Policy>) {
    return isSubmitAndClose(policy) ? REPORT_STATE.CLOSED : REPORT_STATE.APPROVED;
}

/**
 * The move that has brought a report here when it was paid already: then this workspace has neither approved it nor paid for it.
 * Nothing when the payment is the workspace's own.
 */
export function findMoveAfterPayment(actions: readonly ReportAction[]): ReportAction | undefined {
    const payment = findNewestAction(actions, isPayAction);
    const moves = getSortedReportActions(actions.filter((action) => isActionOfType(action, CHANGE_POLICY, MOVED)));
    return moves.find((move) => !payment || compareReportActions(payment, move) < 0);
}

/** Where a report goes whose payment is taken back. One that was paid elsewhere has yet to be approved here. */
export function getStateWithoutPayment(policy: Maybe<Policy>, actions: readonly ReportAction[]) {
    return findMoveAfterPayment(actions) ? getSubmittedState(policy) : getPayableState(policy);
}

export function getPaidState(paymentType: string) {
    return paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE ? REPORT_STATE.MARKED_AS_PAID : REPORT_STATE.PAID_IN_APP;
}

/**
 * An approval counts only in the workspace that gave it, so a report that moves is submitted anew. Open and paid ones stay as they are.
 *
 * @param isAccepted an admin of the workspace brings a debt of their own, to pay it from there
 */
export function getStateAfterMove(report: Report, policy: Policy, isAccepted = false): Pick<Report, 'stateNum' | 'statusNum'> {
    if (isPaid(report) || isOpenReport(report)) {
        return {stateNum: report.stateNum, statusNum: report.statusNum};
    }
    return isAccepted ? getPayableState(policy) : getSubmittedState(policy);
}

export type Approval = {
    report: Report;
    policy: Maybe<Policy>;
    ownerLogin: string;
    approverLogin: string;
    /** Who has to approve it by the workspace's present settings. */
    chain: readonly string[];
    actions: readonly ReportAction[];
};

/** To whom a report goes after this approval. Nobody after the last, and nobody after somebody who was chosen in place of the chain. */
export function findLoginAfterApproval({report, policy, ownerLogin, approverLogin, chain, actions}: Approval): string | undefined {
    if (findBypassApproverAccountID(report, actions)) {
        return undefined;
    }
    const canApprove = (login: string) => !!policy?.employeeList?.[login] && !(policy.preventSelfApproval && login === ownerLogin);
    const approvals = Object.fromEntries(Object.entries(report.approvals ?? {}).filter(([login, isGiven]) => isGiven || canApprove(login)));
    return getNextLoginInChain(chain.filter(canApprove), approverLogin, approvals);
}
