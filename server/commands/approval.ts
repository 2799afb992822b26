/*
 * Creates expense reports and takes them through submission, approval and payment, and back again.
 * Commands that move a report follow one course: findReport checks its kind, the caller's
 * membership and the status, requireRight checks the caller's part in it, and moveExpenseReport
 * writes the new state together with an action that tells of the step. The approver, or between
 * friends the payer, stands in managerID, which decides who may act next. Approval and payment may
 * first leave held expenses behind on a second report, so both read the report anew before they
 * move it.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, Report} from '@/types';
import {buildPayment, buildStepAction, createExpenseReport, findFirstApprover, moveExpense, moveExpenseReport, REIMBURSED} from '../records/expenseReports';
import {getAmountDue, isMoneyReport, isWorkspaceReport, policyOf} from '../records/moneyReports';
import {describeReport} from '../records/views';
import {type Call, command} from './command';
import {requireWorkspaceMember} from './expenseSteps';
import {amount, anyText, flag, id, listOf, login, number, oneOf, optional, type ParametersOf, record, text} from './parameters';
import {Refusal} from './Refusal';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/**
 * A state and a status are written together, as one pair. APPROVED and CLOSED share their stateNum
 * and differ only in statusNum, which is why findReport goes by statusNum alone.
 */
const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
const SUBMITTED = {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
const APPROVED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};
const CLOSED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED};

/**
 * A report outside any workspace has no policyID and so no admin: the answer is false, and only
 * the owner or manager is left to act on it.
 */
function isAdmin(call: Call, {policyID}: Report): boolean {
    return policyID !== undefined && call.store.getPolicyRole(policyID, call.accountID) === CONST.POLICY.ROLE.ADMIN;
}

/** A report with money on it, in the state that a step starts from. */
function findReport(call: Call, reportID: string, step: string, ...states: Report['statusNum'][]): Report {
    const report = call.records.report(reportID);
    if (!isMoneyReport(report)) {
        throw new Refusal(`Report "${reportID}" has no expenses that one could ${step}.`);
    }
    // Membership comes before the status, so that somebody from outside is turned away without
    // learning what state the report is in.
    requireWorkspaceMember(call, report);
    if (!states.includes(report.statusNum)) {
        throw Refusal.notAllowed(`You cannot ${step} report "${reportID}" in its present state.`);
    }
    return report;
}

/**
 * The caller works out the right itself, as it differs from step to step. The step is a verb
 * phrase that has to fit into the sentence, as "cancel the payment of" does.
 */
function requireRight(isAllowed: boolean, step: string, {reportID}: Report): void {
    if (!isAllowed) {
        throw Refusal.notAllowed(`It is not for you to ${step} report "${reportID}".`);
    }
}

/** The one after an approver in the workspace's chain, if there is any. */
function findNextApprover(call: Call, policy: Policy | undefined, approverID: number): number | undefined {
    const {login} = call.accounts.get(approverID);
    const next = policy?.approvalMode === CONST.POLICY.APPROVAL_MODE.ADVANCED ? policy.employeeList?.[login]?.forwardsTo : undefined;
    // Somebody who forwards to their own login ends the chain, or the report would come back to
    // them after each approval. If Ana forwards to Ben, her approval yields Ben's account ID; if
    // she forwards to nobody, or the workspace is not in ADVANCED mode, the result is undefined
    // and her approval is the last.
    return next && next !== login ? call.records.accountIDOf(next) : undefined;
}

/**
 * Only OPTIONAL switches approval off. A workspace with no approvalMode set still needs it, while
 * a report between friends does not.
 */
function needsApproval(call: Call, report: Report): boolean {
    return isWorkspaceReport(report) && policyOf(call, report)?.approvalMode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL;
}

/** Friends pay what they owe. A workspace has one who pays through the app; what was paid elsewhere is marked by any admin. */
function isPayer(call: Call, report: Report, paymentMethod: string): boolean {
    if (!isWorkspaceReport(report)) {
        // Between friends the manager of the report is the one who owes the money.
        return report.managerID === call.accountID;
    }
    const policy = policyOf(call, report);
    const isPaidInApp =
        policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES && paymentMethod !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE;
    // The reimburser counts only for a payment through the app in a workspace that reimburses that
    // way. With a reimburser named there, another admin is refused in the app but may still mark
    // the report as paid ELSEWHERE. With none named, any admin may pay in both ways.
    const reimburser = isPaidInApp ? policy.achAccount?.reimburser : undefined;
    return reimburser ? reimburser === call.account.login : isAdmin(call, report);
}

/** Sent when only part of a report goes on, with the IDs that the app has given the report for the rest. */
const heldParameters = {
    full: optional(flag),
    optimisticHoldReportID: optional(id),
    optimisticHoldActionID: optional(id),
    optimisticHoldReportExpenseActionIDs: optional(listOf(record({optimisticReportActionID: id, oldReportActionID: id}))),
};

/** Expenses on hold stay behind, on a report of their own in the same state. */
function setHeldExpensesAside(call: Call, report: Report, sent: ParametersOf<typeof heldParameters>): void {
    // A missing full counts as true, so held expenses go along with the rest unless the app
    // explicitly asks to leave them behind.
    const {full = true, optimisticHoldReportID, optimisticHoldActionID, optimisticHoldReportExpenseActionIDs = []} = sent;
    const held = call.store.listTransactionsOfReport(report.reportID).filter((transactionID) => call.store.getTransaction(transactionID)?.comment?.hold);
    // The new report needs a chat to stand in, so without a chatReportID nothing is split off
    // either.
    if (full || held.length === 0 || !report.chatReportID) {
        return;
    }
    const {currency = CONST.CURRENCY.USD, ownerAccountID = call.accountID, stateNum, statusNum} = report;
    const rest = createExpenseReport(call.records, {
        chat: call.records.report(report.chatReportID),
        ownerAccountID,
        managerID: report.managerID ?? call.accountID,
        currency,
        created: call.now,
        reportID: optimisticHoldReportID,
        previewActionID: optimisticHoldActionID,
    });
    // The new report takes over the state that the old one has before its step. Held expenses of a
    // submitted report therefore wait as submitted and can be approved later by the same manager.
    call.records.merge(memberKey(COLLECTION.REPORT, rest.reportID), {stateNum, statusNum});
    for (const transactionID of held) {
        // The action has to be looked up before the expense moves, because the app names its new
        // action IDs by the old ones. If the app sent no match, moveExpense gets undefined in
        // place of an ID.
        const oldActionID = call.store.findActionOfExpense(transactionID)?.action.reportActionID;
        const known = optimisticHoldReportExpenseActionIDs.find(({oldReportActionID}) => oldReportActionID === oldActionID);
        moveExpense(call.records, transactionID, rest.reportID, call.now, known?.optimisticReportActionID);
    }
}

export const approvalCommands = [
    /** A report without expenses yet. */
    command({
        name: WRITE_COMMANDS.CREATE_APP_REPORT,
        parameters: {reportName: anyText, type: optional(text), policyID: id, reportID: id, reportActionID: id, reportPreviewReportActionID: id},
        knownBy: 'reportID',
        run: (call, {policyID, reportID, reportActionID, reportName, reportPreviewReportActionID}) => {
            const policy = call.records.policy(policyID);
            // The list holds IDs, and one without a stored report drops out through the empty
            // array. The owner is compared too, since a caller can take part in the expense chats
            // of other members of the same workspace.
            const chat = call.store
                .listReportsOf(call.accountID)
                .flatMap((id) => call.store.getReport(id) ?? [])
                .find(
                    (report) => report.policyID === policyID && report.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && report.ownerAccountID === call.accountID,
                );
            if (!chat) {
                throw new Refusal(`You have no chat for expenses in workspace "${policyID}".`);
            }
            // The approver is worked out already at creation, but submitting works it out again,
            // so a change in the workspace between the two still takes effect. An empty name is
            // passed on as undefined.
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
        parameters: {reportID: id, reportName: text},
        run: (call, {reportID, reportName}) => {
            const report = call.records.report(reportID);
            // This command does not go through findReport and looks at no status, so an owner or
            // admin can rename a report after it was approved or paid too.
            requireRight(report.ownerAccountID === call.accountID || isAdmin(call, report), 'rename', report);
            call.records.merge(memberKey(COLLECTION.REPORT, reportID), {reportName});
        },
    }),

    command({
        name: WRITE_COMMANDS.SUBMIT_REPORT,
        parameters: {reportID: id, managerAccountID: optional(number), reportActionID: id},
        run: (call, {reportID, reportActionID}) => {
            const report = findReport(call, reportID, 'submit', STATUS_NUM.OPEN);
            requireRight(report.ownerAccountID === call.accountID || isAdmin(call, report), 'submit', report);
            // A count that is missing is treated like zero, so an empty report stays open.
            if (!report.transactionCount) {
                throw new Refusal(`Report "${reportID}" has no expenses that one could submit.`);
            }
            const policy = policyOf(call, report);
            // Where approval is OPTIONAL, the report skips SUBMITTED and goes straight to CLOSED,
            // a status from which it can be paid or reopened.
            const isClosedAtOnce = policy?.approvalMode === CONST.POLICY.APPROVAL_MODE.OPTIONAL;
            // Who approves is the workspace's decision, not the sender's.
            const managerID = policy ? findFirstApprover(call.records, policy, report.ownerAccountID ?? call.accountID) : report.managerID;
            // The chain can lead back to the owner. That is refused before anything is written, so
            // the report stays open and can be submitted again once the workspace has another
            // approver.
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
        parameters: {reportID: id, approvedReportActionID: id, ...heldParameters},
        knownBy: 'approvedReportActionID',
        movesMoney: true,
        run: (call, {reportID, approvedReportActionID, ...held}) => {
            const report = findReport(call, reportID, 'approve', STATUS_NUM.SUBMITTED);
            const policy = policyOf(call, report);
            // The check at submission does not cover this, because a report can change hands
            // later: an owner who is an admin can take it over with ASSIGN_REPORT_TO_ME and would
            // then be their own approver.
            const isOwn = report.ownerAccountID === call.accountID;
            // An admin who wants to approve in somebody's place takes the report over first.
            requireRight(isWorkspaceReport(report) && report.managerID === call.accountID && !(isOwn && policy?.preventSelfApproval), 'approve', report);
            if (!report.transactionCount) {
                throw new Refusal(`Report "${reportID}" has no expenses that one could approve.`);
            }
            setHeldExpensesAside(call, report, held);
            const nextApprover = findNextApprover(call, policy, call.accountID);
            const actionName = nextApprover ? ACTIONS.TYPE.FORWARDED : ACTIONS.TYPE.APPROVED;
            // With another approver in the chain the status stays SUBMITTED and only the manager
            // changes, so that person can use this same command. The approved time is set by the
            // last approval alone, which also leaves that approver as manager.
            const move = nextApprover ? {...SUBMITTED, managerID: nextApprover} : {...APPROVED, managerID: report.managerID, approved: call.now};
            const approved = call.records.report(reportID);
            moveExpenseReport(call.records, approved, move, buildStepAction(actionName, call.accountID, call.now, approved, approvedReportActionID));
        },
    }),

    ...[WRITE_COMMANDS.PAY_MONEY_REQUEST, WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET].map((name) =>
        command({
            name,
            parameters: {
                iouReportID: id,
                chatReportID: id,
                reportActionID: id,
                paymentMethodType: oneOf(...Object.values(CONST.IOU.PAYMENT_TYPE)),
                amount: optional(amount),
                ...heldParameters,
            },
            knownBy: 'reportActionID',
            movesMoney: true,
            run: (call, {iouReportID, reportActionID, paymentMethodType, amount: seen, ...held}) => {
                // SUBMITTED is let through for friends and for workspaces with OPTIONAL approval;
                // the check on needsApproval stops the others.
                const report = findReport(call, iouReportID, 'pay', STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.CLOSED);
                requireRight(isPayer(call, report, paymentMethodType), 'pay', report);
                if (report.statusNum === STATUS_NUM.SUBMITTED && needsApproval(call, report)) {
                    throw Refusal.notAllowed(`Report "${iouReportID}" has to be approved before it is paid.`);
                }
                setHeldExpensesAside(call, report, held);
                // The amount has to be taken after the split. If 1000 of 5000 hundredths are on
                // hold and stay behind, 4000 are due here, and that is what the app should have
                // shown.
                const due = call.records.report(iouReportID);
                const owed = getAmountDue(due);
                // The sign of the amount sent does not matter, but its size must match: with 4200
                // owed, both 4200 and -4200 pass and 4000 is refused, which keeps someone from
                // paying a total that has changed since they saw it. Leaving the amount out skips
                // the comparison, though a report that comes to zero or less is still refused.
                if (owed <= 0 || (seen !== undefined && Math.abs(seen) !== owed)) {
                    throw new Refusal(`Report "${iouReportID}" comes to ${owed} hundredths, and the payment was for ${seen ?? 'nothing'}.`);
                }
                moveExpenseReport(call.records, due, {...REIMBURSED, managerID: due.managerID}, buildPayment(call, due, paymentMethodType, reportActionID));
            },
        }),
    ),

    command({
        name: WRITE_COMMANDS.CANCEL_PAYMENT,
        parameters: {iouReportID: id, chatReportID: id, reportActionID: id},
        movesMoney: true,
        run: (call, {iouReportID, reportActionID}) => {
            const report = findReport(call, iouReportID, 'cancel the payment of', STATUS_NUM.REIMBURSED);
            // In a workspace any admin may cancel, whoever made the payment. Between friends it
            // takes the one who paid.
            requireRight(isWorkspaceReport(report) ? isAdmin(call, report) : report.managerID === call.accountID, 'cancel the payment of', report);
            // Both states can be paid from again. Friends have no approval to go back to, so their
            // report returns to SUBMITTED, while a workspace's returns to APPROVED even if it was
            // CLOSED before the payment.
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
        parameters: {reportID: id, reportActionID: id},
        movesMoney: true,
        run: (call, {reportID, reportActionID}) => {
            // A paid report is not accepted here; its payment has to be cancelled first, which
            // brings it back to APPROVED.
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
            parameters: {reportID: id, reportActionID: id},
            run: (call, {reportID, reportActionID}) => {
                // The two commands differ in their starting states alone: retracting works only
                // until the last approval, reopening also after it. Neither accepts a paid report.
                const report = findReport(call, reportID, step, ...states);
                requireRight(report.ownerAccountID === call.accountID || isAdmin(call, report), step, report);
                // The manager stays on the open report for now. In a workspace, the next
                // submission puts the first approver there again, so the chain starts over.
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
        parameters: {reportID: id, reportActionID: id, newApproverEmail: login},
        run: (call, {reportID, reportActionID, newApproverEmail}) => {
            const report = findReport(call, reportID, 'pass on', STATUS_NUM.SUBMITTED);
            requireRight(report.managerID === call.accountID || isAdmin(call, report), 'pass on', report);
            const managerID = call.accounts.findByLogin(newApproverEmail)?.accountID;
            // An unknown login, a report without a workspace and a person with no role in it all
            // end in the same refusal. Without this check the report could wait for somebody who
            // has no access to the workspace.
            if (!managerID || !report.policyID || !call.store.getPolicyRole(report.policyID, managerID)) {
                throw new Refusal(`"${newApproverEmail}" is no member of the workspace.`);
            }
            // The originalMessage comes after the spread, so it replaces any that buildStepAction
            // has set. The action then mentions the new approver.
            const action = {
                ...buildStepAction(ACTIONS.TYPE.REROUTE, call.accountID, call.now, report, reportActionID),
                originalMessage: {mentionedAccountIDs: [managerID]},
            };
            moveExpenseReport(call.records, report, {...SUBMITTED, managerID}, action);
        },
    }),

    command({
        name: WRITE_COMMANDS.ASSIGN_REPORT_TO_ME,
        parameters: {reportID: id, reportActionID: id},
        run: (call, {reportID, reportActionID}) => {
            const report = findReport(call, reportID, 'take over', STATUS_NUM.SUBMITTED);
            // Being the present manager is not enough here, unlike for passing a report on. Once
            // the move is written, the admin is the manager and meets the condition for approving.
            requireRight(isAdmin(call, report), 'take over', report);
            const action = {
                ...buildStepAction(ACTIONS.TYPE.TAKE_CONTROL, call.accountID, call.now, report, reportActionID),
                originalMessage: {mentionedAccountIDs: [call.accountID]},
            };
            moveExpenseReport(call.records, report, {...SUBMITTED, managerID: call.accountID}, action);
        },
    }),
];
