import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {findLoginAfterApproval, getSubmittedState, REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import type {Maybe, Report, ReportAction} from '@/types';
import {buildEvent} from '../../records/builders';
import {findAbsentApprover} from '../../records/people/vacations';
import {buildStepAction, findFirstApprover} from '../../records/reports/expenseReports';
import {getAmountDue, policyOf, toStoredAmount} from '../../records/reports/moneyReports';
import {getApprovalChain} from '../../records/reports/reportApprovals';
import {findApproverOfReturned, listExpenses} from '../../records/reports/reportPlaces';
import {type Call, command} from '../command';
import {amount, id, login, number, optional} from '../parameters';
import {Refusal} from '../Refusal';
import {requireWorkspace} from './expenseRights';
import {findReportFor, heldParameters, isAdminOf, requireRead, requireRight, type SentHolds, settleHolds, takeStep} from './reportSteps';

const {ACTIONS, STATUS_NUM} = CONST.REPORT;

function requireExpenses({transactionCount, reportID}: Report, step: string): void {
    if (!transactionCount) {
        throw new Refusal(`Report "${reportID}" has no expenses that one could ${step}.`);
    }
}

function requireOtherThanOwner(call: Call, report: Report, approverID: Maybe<number>): void {
    if (policyOf(call, report)?.preventSelfApproval && approverID === report.ownerAccountID) {
        throw Refusal.notAllowed('This workspace does not let people approve their own reports.');
    }
}

/** @param approverLogin whose turn it was */
function findNextApprover(call: Call, report: Report, approverLogin: string): number | undefined {
    const {SUBMITTED, REROUTE, TAKE_CONTROL} = ACTIONS.TYPE;
    const policy = policyOf(call, report);
    const next = findLoginAfterApproval({
        report,
        policy,
        chain: policy ? getApprovalChain(call, policy, report, listExpenses(call.store, report.reportID)) : [],
        ownerLogin: call.accounts.get(report.ownerAccountID ?? call.accountID).login,
        approverLogin,
        actions: call.store.actions.listNamed(report.reportID, SUBMITTED, REROUTE, TAKE_CONTROL, ACTIONS.TYPE.CHANGE_POLICY),
    });
    return next ? call.records.accountIDOf(next) : undefined;
}

function step(call: Call, report: Report, move: Partial<Report>, actionName: ReportAction['actionName'], reportActionID: string): void {
    takeStep(call, report, move, buildStepAction(actionName, call.accountID, call.now, report, reportActionID));
}

/** Who is chosen approves in place of the whole chain, so only an admin chooses. */
function changeApprover(call: Call, reportID: string, reportActionID: string, managerID: number | undefined): void {
    const report = findReportFor(call, reportID, 'pass on', [STATUS_NUM.SUBMITTED]);
    requireRight(isAdminOf(call, report), 'pass on', report);
    if (!managerID || !call.store.getPolicyRole(report.policyID ?? '', managerID)) {
        throw new Refusal('An approver has to be a member of the workspace.');
    }
    requireOtherThanOwner(call, report, managerID);
    const actionName = managerID === call.accountID ? ACTIONS.TYPE.TAKE_CONTROL : ACTIONS.TYPE.REROUTE;
    takeStep(
        call,
        report,
        {managerID},
        buildEvent(call.now, call.accountID, actionName, 'changed the approver', {mentionedAccountIDs: [managerID]}, reportActionID),
    );
}

/** Approves no more than the approver has seen. What somebody has put on hold meanwhile was in that amount, and stays behind. */
export function approveReport(
    call: Call,
    reportID: string,
    approvedReportActionID: string,
    {amount: seen, amountDue: seenDue, ...holds}: SentHolds & {amount?: number; amountDue?: number} = {},
): void {
    const whole = findReportFor(call, reportID, 'approve', [STATUS_NUM.SUBMITTED]);
    const wholeTotal = toStoredAmount(whole, whole.total ?? 0);
    // An admin who wants to approve in somebody's place takes the report over first.
    requireRight(whole.managerID === call.accountID, 'approve', whole);
    requireOtherThanOwner(call, whole, call.accountID);
    // Nor do they in the name of somebody for whom they act.
    requireOtherThanOwner(call, whole, call.token.actorID);
    requireExpenses(whole, 'approve');
    const report = settleHolds(call, whole, holds);
    requireRead(call, report);
    const total = toStoredAmount(report, report.total ?? 0);
    if (seen !== undefined && seen !== total && seen !== wholeTotal) {
        throw new Refusal(`Report "${reportID}" comes to ${total} hundredths, and the approval was for ${seen}.`, {
            reason: CONST.REFUSAL_REASON.AMOUNT_CHANGED,
        });
    }
    const due = getAmountDue(report);
    if (seenDue !== undefined && due > seenDue) {
        throw new Refusal(`Report "${reportID}" repays ${due} hundredths, and the approval was for ${seenDue}.`, {
            reason: CONST.REFUSAL_REASON.MORE_TO_REPAY,
        });
    }
    const {login} = call.account;
    const absentLogin = findAbsentApprover(call.store, report);
    const approvals = {[login]: true, ...(absentLogin && {[absentLogin]: true})};
    const managerID = findNextApprover(call, {...report, approvals: {...report.approvals, ...approvals}}, absentLogin ?? login);
    const move = managerID ? {managerID, approvals} : {...REPORT_STATE.APPROVED, approvals, approved: call.now};
    step(call, report, move, managerID ? ACTIONS.TYPE.FORWARDED : ACTIONS.TYPE.APPROVED, approvedReportActionID);
}

const stepParameters = {reportID: id, reportActionID: id};

export const approvalCommands = [
    command({
        name: WRITE_COMMANDS.SUBMIT_REPORT,
        parameters: {...stepParameters, managerAccountID: optional(number)},
        run: (call, {reportID, reportActionID}) => {
            const report = findReportFor(call, reportID, 'submit', [STATUS_NUM.OPEN]);
            requireWorkspace(call, report);
            const {ownerAccountID = call.accountID} = report;
            requireRight([ownerAccountID, report.managerID].includes(call.accountID) || isAdminOf(call, report), 'submit', report);
            requireExpenses(report, 'submit');
            const policy = policyOf(call, report);
            // Who approves is the workspace's decision, not the sender's.
            const managerID = policy ? findFirstApprover(call.records, policy, ownerAccountID, listExpenses(call.store, reportID)) : report.managerID;
            if (!isSubmitAndClose(policy)) {
                requireOtherThanOwner(call, report, managerID);
            }
            const actionName = isSubmitAndClose(policy) ? ACTIONS.TYPE.SUBMITTED_AND_CLOSED : ACTIONS.TYPE.SUBMITTED;
            step(call, report, {...getSubmittedState(policy), managerID, submitted: call.now}, actionName, reportActionID);
            call.records.mergeAction(call.records.action(reportActionID), {originalMessage: {workflow: policy?.approvalMode}});
        },
    }),

    command({
        name: WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
        parameters: {reportID: id, approvedReportActionID: id, amount: optional(amount), amountDue: optional(amount), ...heldParameters},
        knownBy: 'approvedReportActionID',
        movesMoney: true,
        run: (call, {reportID, approvedReportActionID, ...holds}) => approveReport(call, reportID, approvedReportActionID, holds),
    }),

    command({
        name: WRITE_COMMANDS.UNAPPROVE_EXPENSE_REPORT,
        parameters: stepParameters,
        movesMoney: true,
        run: (call, {reportID, reportActionID}) => {
            const report = findReportFor(call, reportID, 'unapprove', [STATUS_NUM.APPROVED]);
            requireRight(report.managerID === call.accountID || isAdminOf(call, report), 'unapprove', report);
            const managerID = findApproverOfReturned(call.records, report);
            const approvals = managerID ? {[call.accounts.get(managerID).login]: false} : {};
            step(call, report, {...REPORT_STATE.SUBMITTED, managerID, approvals, isCancelledIOU: false}, ACTIONS.TYPE.UNAPPROVED, reportActionID);
        },
    }),

    command({
        name: WRITE_COMMANDS.RETRACT_REPORT,
        parameters: stepParameters,
        run: (call, {reportID, reportActionID}) => {
            const report = findReportFor(call, reportID, 'retract', [STATUS_NUM.SUBMITTED]);
            requireRight(report.ownerAccountID === call.accountID, 'retract', report);
            step(call, report, {...REPORT_STATE.OPEN, hasReportBeenRetracted: true, isCancelledIOU: false}, ACTIONS.TYPE.RETRACTED, reportActionID);
        },
    }),

    command({
        name: WRITE_COMMANDS.REOPEN_REPORT,
        parameters: stepParameters,
        isDecision: true,
        run: (call, {reportID, reportActionID}) => {
            const report = findReportFor(call, reportID, 'reopen', [STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.CLOSED]);
            requireRight(isAdminOf(call, report), 'reopen', report);
            step(call, report, {...REPORT_STATE.OPEN, hasReportBeenReopened: true, isCancelledIOU: false}, ACTIONS.TYPE.REOPENED, reportActionID);
        },
    }),

    command({
        name: WRITE_COMMANDS.ADD_REPORT_APPROVER,
        parameters: {...stepParameters, newApproverEmail: login},
        isDecision: true,
        run: (call, {reportID, reportActionID, newApproverEmail}) => {
            const policy = policyOf(call, call.records.report(reportID));
            if (policy && !isVorrantPolicy(policy)) {
                throw Refusal.notAllowed('Other approvers belong to the upper plan.');
            }
            changeApprover(call, reportID, reportActionID, call.accounts.findByLogin(newApproverEmail)?.accountID);
        },
    }),

    command({
        name: WRITE_COMMANDS.ASSIGN_REPORT_TO_ME,
        parameters: stepParameters,
        isDecision: true,
        run: (call, {reportID, reportActionID}) => changeApprover(call, reportID, reportActionID, call.accountID),
    }),
];
