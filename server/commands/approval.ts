import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, Report} from '@/types';
import {buildStepAction, createExpenseReport, findFirstApprover, isWorkspaceReport, moveExpenseReport} from '../records/expenseReports';
import {describeReport} from '../records/views';
import {type Call, command} from './command';
import {anyText, flag, number, optional, text} from './parameters';
import {Refusal} from './Refusal';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, STATE_NUM, STATUS_NUM} = CONST.REPORT;

const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
const SUBMITTED = {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
const APPROVED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};
const CLOSED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED};
const REIMBURSED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED};

function policyOf(call: Call, {policyID}: Report): Policy | undefined {
    return policyID ? call.store.getPolicy(policyID) : undefined;
}

function isAdmin(call: Call, {policyID}: Report): boolean {
    return policyID !== undefined && call.store.getPolicyRole(policyID, call.accountID) === CONST.POLICY.ROLE.ADMIN;
}

/** A report in the state that a step starts from. */
function findReport(call: Call, reportID: string, step: string, ...states: (Report['statusNum'] | undefined)[]): Report {
    const report = call.records.report(reportID);
    if (!states.includes(report.statusNum)) {
        throw Refusal.notAllowed(`You cannot ${step} report "${reportID}" in its present state.`);
    }
    return report;
}

function requireRight(isAllowed: boolean, step: string, {reportID}: Report): void {
    if (!isAllowed) {
        throw Refusal.notAllowed(`It is not for you to ${step} report "${reportID}".`);
    }
}

/** The one after an approver in the workspace's chain, if there is any. */
function findNextApprover(call: Call, policy: Policy | undefined, approverID: number): number | undefined {
    const {login} = call.accounts.get(approverID);
    const next = policy?.approvalMode === CONST.POLICY.APPROVAL_MODE.ADVANCED ? policy.employeeList?.[login]?.forwardsTo : undefined;
    return next && next !== login ? call.records.accountIDOf(next) : undefined;
}

export const approvalCommands = [
    /** A report without expenses yet. */
    command({
        name: WRITE_COMMANDS.CREATE_APP_REPORT,
        parameters: {reportName: anyText, type: optional(text), policyID: text, reportID: text, reportActionID: text, reportPreviewReportActionID: text},
        knownBy: 'reportID',
        run: (call, {policyID, reportID, reportActionID, reportName, reportPreviewReportActionID}) => {
            const policy = call.records.policy(policyID);
            const chat = call.store
                .listReportsOf(call.accountID)
                .flatMap((id) => call.store.getReport(id) ?? [])
                .find(
                    (report) => report.policyID === policyID && report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && report.ownerAccountID === call.accountID,
                );
            if (!chat) {
                throw new Refusal(`You have no chat for expenses in workspace "${policyID}".`);
            }
            createExpenseReport(call.records, {
                chat,
                ownerAccountID: call.accountID,
                managerID: findFirstApprover(call.records, policy, call.accountID),
                currency: policy.outputCurrency,
                created: call.now,
                name: reportName || undefined,
                reportID,
                createdActionID: reportActionID,
                previewActionID: reportPreviewReportActionID,
            });
            return {korundData: describeReport(call.store, call.accountID, reportID)};
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_REPORT_NAME,
        parameters: {reportID: text, reportName: text},
        run: (call, {reportID, reportName}) => {
            const report = call.records.report(reportID);
            requireRight(report.ownerAccountID === call.accountID || isAdmin(call, report), 'rename', report);
            call.records.merge(memberKey(COLLECTION.REPORT, reportID), {reportName});
        },
    }),

    command({
        name: WRITE_COMMANDS.SUBMIT_REPORT,
        parameters: {reportID: text, managerAccountID: optional(number), reportActionID: text},
        run: (call, {reportID, reportActionID}) => {
            const report = findReport(call, reportID, 'submit', STATUS_NUM.OPEN);
            requireRight(report.ownerAccountID === call.accountID || isAdmin(call, report), 'submit', report);
            const policy = policyOf(call, report);
            const isClosedAtOnce = policy?.approvalMode === CONST.POLICY.APPROVAL_MODE.OPTIONAL;
            // Who approves is the workspace's decision, not the sender's.
            const managerID = policy ? findFirstApprover(call.records, policy, report.ownerAccountID ?? call.accountID) : report.managerID;
            if (policy?.preventSelfApproval && managerID === report.ownerAccountID) {
                throw Refusal.notAllowed('This workspace does not let people approve their own reports.');
            }
            const actionName = isClosedAtOnce ? ACTIONS.TYPE.SUBMITTED_AND_CLOSED : ACTIONS.TYPE.SUBMITTED;
            const move = {...(isClosedAtOnce ? CLOSED : SUBMITTED), managerID, submitted: call.now};
            moveExpenseReport(call.records, report, move, buildStepAction(actionName, call.accountID, call.now, report, reportActionID));
        },
    }),

    command({
        name: WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
        parameters: {reportID: text, approvedReportActionID: text, full: optional(flag)},
        run: (call, {reportID, approvedReportActionID}) => {
            const report = findReport(call, reportID, 'approve', STATUS_NUM.SUBMITTED);
            const policy = policyOf(call, report);
            const isOwn = report.ownerAccountID === call.accountID;
            requireRight((report.managerID === call.accountID || isAdmin(call, report)) && !(isOwn && policy?.preventSelfApproval), 'approve', report);
            const nextApprover = findNextApprover(call, policy, call.accountID);
            const actionName = nextApprover ? ACTIONS.TYPE.FORWARDED : ACTIONS.TYPE.APPROVED;
            const move = nextApprover ? {...SUBMITTED, managerID: nextApprover} : {...APPROVED, managerID: report.managerID, approved: call.now};
            moveExpenseReport(call.records, report, move, buildStepAction(actionName, call.accountID, call.now, report, approvedReportActionID));
        },
    }),

    ...[WRITE_COMMANDS.PAY_MONEY_REQUEST, WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET].map((name) =>
        command({
            name,
            parameters: {iouReportID: text, chatReportID: text, reportActionID: text, paymentMethodType: text, full: optional(flag)},
            run: (call, {iouReportID, reportActionID, paymentMethodType}) => {
                const report = findReport(call, iouReportID, 'pay', STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.CLOSED);
                requireRight(isWorkspaceReport(report) ? isAdmin(call, report) : report.managerID === call.accountID, 'pay', report);
                const paymentType = Object.values(CONST.IOU.PAYMENT_TYPE).find((known) => known === paymentMethodType);
                const {currency = CONST.CURRENCY.USD, total = 0} = report;
                const action = {
                    ...buildStepAction(ACTIONS.TYPE.IOU, call.accountID, call.now, report, reportActionID),
                    originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.PAY, IOUReportID: iouReportID, amount: Math.abs(total), currency, paymentType},
                };
                moveExpenseReport(call.records, report, {...REIMBURSED, managerID: report.managerID, isWaitingOnBankAccount: false}, action);
            },
        }),
    ),

    command({
        name: WRITE_COMMANDS.CANCEL_PAYMENT,
        parameters: {iouReportID: text, chatReportID: text, reportActionID: text},
        run: (call, {iouReportID, reportActionID}) => {
            const report = findReport(call, iouReportID, 'cancel the payment of', STATUS_NUM.REIMBURSED);
            requireRight(isWorkspaceReport(report) ? isAdmin(call, report) : report.managerID === call.accountID, 'cancel the payment of', report);
            const before = isWorkspaceReport(report) ? APPROVED : SUBMITTED;
            moveExpenseReport(
                call.records,
                report,
                {...before, managerID: report.managerID},
                buildStepAction(ACTIONS.TYPE.REIMBURSEMENT_DEQUEUED, call.accountID, call.now, report, reportActionID),
            );
        },
    }),

    // Back in the workflow

    command({
        name: WRITE_COMMANDS.UNAPPROVE_EXPENSE_REPORT,
        parameters: {reportID: text, reportActionID: text},
        run: (call, {reportID, reportActionID}) => {
            const report = findReport(call, reportID, 'unapprove', STATUS_NUM.APPROVED);
            requireRight(report.managerID === call.accountID || isAdmin(call, report), 'unapprove', report);
            moveExpenseReport(
                call.records,
                report,
                {...SUBMITTED, managerID: report.managerID},
                buildStepAction(ACTIONS.TYPE.UNAPPROVED, call.accountID, call.now, report, reportActionID),
            );
        },
    }),

    ...(
        [
            [WRITE_COMMANDS.RETRACT_REPORT, ACTIONS.TYPE.RETRACTED, 'retract', [STATUS_NUM.SUBMITTED]],
            [WRITE_COMMANDS.REOPEN_REPORT, ACTIONS.TYPE.REOPENED, 'reopen', [STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.CLOSED]],
        ] as const
    ).map(([name, actionName, step, states]) =>
        command({
            name,
            parameters: {reportID: text, reportActionID: text},
            run: (call, {reportID, reportActionID}) => {
                const report = findReport(call, reportID, step, ...states);
                requireRight(report.ownerAccountID === call.accountID || isAdmin(call, report), step, report);
                moveExpenseReport(
                    call.records,
                    report,
                    {...OPEN, managerID: report.managerID},
                    buildStepAction(actionName, call.accountID, call.now, report, reportActionID),
                );
            },
        }),
    ),

    // Another approver

    command({
        name: WRITE_COMMANDS.ADD_REPORT_APPROVER,
        parameters: {reportID: text, reportActionID: text, newApproverEmail: text},
        run: (call, {reportID, reportActionID, newApproverEmail}) => {
            const report = findReport(call, reportID, 'pass on', STATUS_NUM.SUBMITTED);
            requireRight(report.managerID === call.accountID || isAdmin(call, report), 'pass on', report);
            const managerID = call.accounts.findByLogin(newApproverEmail)?.accountID;
            if (!managerID || !report.policyID || !call.store.getPolicyRole(report.policyID, managerID)) {
                throw new Refusal(`"${newApproverEmail}" is no member of the workspace.`);
            }
            const action = {
                ...buildStepAction(ACTIONS.TYPE.REROUTE, call.accountID, call.now, report, reportActionID),
                originalMessage: {mentionedAccountIDs: [managerID]},
            };
            moveExpenseReport(call.records, report, {...SUBMITTED, managerID}, action);
        },
    }),

    command({
        name: WRITE_COMMANDS.ASSIGN_REPORT_TO_ME,
        parameters: {reportID: text, reportActionID: text},
        run: (call, {reportID, reportActionID}) => {
            const report = findReport(call, reportID, 'take over', STATUS_NUM.SUBMITTED);
            requireRight(isAdmin(call, report), 'take over', report);
            const action = {
                ...buildStepAction(ACTIONS.TYPE.TAKE_CONTROL, call.accountID, call.now, report, reportActionID),
                originalMessage: {mentionedAccountIDs: [call.accountID]},
            };
            moveExpenseReport(call.records, report, {...SUBMITTED, managerID: call.accountID}, action);
        },
    }),
];
