/*
 * Moves a report to another workspace, or a debt between two people into one. changePolicy and
 * moveDebt take the same path: they find the report in a state that allows it, check the mover's
 * right, refuse what was paid through the app, let findTarget settle the workspace and chat, and
 * then move it and answer. The inviting commands share these functions and send two more IDs, with
 * which findTarget can bring the owner in. As that changes records, the report is read again
 * before the move.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {isPaid, isReportManuallyReimbursed} from '@/libs/model/ReportUtils/facts/states';
import type {Report} from '@/types';
import {buildEvent} from '../../records/builders';
import {markAsRead} from '../../records/chats/chats';
import {getAmountDue, policyOf} from '../../records/reports/moneyReports';
import {findExpenseChat, listExpenses, moveDebtToWorkspace, moveReportToWorkspace} from '../../records/reports/reportPlaces';
import {describeReport} from '../../records/views';
import {addMembers, replaceShownChat} from '../../records/workspaces/workspace';
import {type Answer, type Call, command} from '../command';
import {amount, id, optional, type ParametersOf} from '../parameters';
import {Refusal} from '../Refusal';
import {requireHomeOf} from './cardExpenses';
import {isForwarded} from './expenseRights';
import {findReportFor, isAdminOf, readAgain, requireRight} from './reportSteps';

const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;

const invitationParameters = {policyExpenseChatReportID: id, policyExpenseCreatedReportActionID: id};

/**
 * Partial, because the commands that don't invite send neither ID, and findTarget then brings
 * nobody in.
 */
type Invitation = Partial<ParametersOf<typeof invitationParameters>>;

/** The chat of the report's owner in a workspace of the asker. An admin can bring the owner in. */
function findTarget(call: Call, report: Report, policyID: string, {policyExpenseChatReportID: chatReportID, policyExpenseCreatedReportActionID}: Invitation) {
    const {records, store, accountID} = call;
    // A report without an owner counts as the asker's own.
    const owner = call.accounts.get(report.ownerAccountID ?? accountID);
    // Brings the owner in only if they have no role yet. The app's ID for the chat becomes that of
    // the new chat.
    if (chatReportID && !store.getPolicyRole(policyID, owner.accountID)) {
        addMembers(records, records.policyToManage(policyID), [{...owner, chatReportID, createdActionID: policyExpenseCreatedReportActionID}], call.now);
    }
    const policy = records.policy(policyID);
    // The role is asked for once more, since addMembers may just have given it.
    const chat = store.getPolicyRole(policyID, owner.accountID) ? findExpenseChat(store, policyID, owner.accountID) : undefined;
    // One answer for four cases: the owner is no member, has no chat there, the workspace has its
    // expense chats turned off, or the report is there already.
    if (!chat || !policy.isPolicyExpenseChatEnabled || policyID === report.policyID) {
        throw Refusal.notAllowed(`Report "${report.reportID}" cannot go to workspace "${policyID}".`);
    }
    // Tests the report's expenses against the new workspace before the caller moves anything.
    requireHomeOf(listExpenses(store, report.reportID), {type: TYPE.EXPENSE, policyID});
    // Somebody else may have invited them in the meantime.
    replaceShownChat(records, chat, chatReportID);
    // The caller gets the chat that was found, whose ID can differ from the one the app sent.
    return {policy, chat};
}

/** The report and its chats as they are now, as far as the mover is in them. Whether one of them waits for the mover was only a guess of the app. */
function answerAfterMove(call: Call, report: Report): Answer {
    const {store, accountID} = call;
    const isSeen = (reportID: string | undefined): reportID is string => !!reportID && store.isReportMember(reportID, accountID);
    // The report handed in is from before the move and still names the old chat, so the new one
    // has to be read.
    const {chatReportID} = readAgain(call, report);
    const reportIDs = [report.reportID, chatReportID].filter(isSeen);
    // Comes before the records are described, so that the answer shows them as read.
    markAsRead(call, ...reportIDs);
    // The old chat gets a mark as well, since the report has left it. Chats without the mover are
    // passed over.
    const marks = [report.chatReportID, chatReportID].filter(isSeen).map((chatID) => {
        const key = memberKey(KORUNDKEYS.COLLECTION.REPORT, chatID);
        // A missing value becomes false, so that the merge overwrites a true that the app has
        // guessed.
        return mergeUpdate(key, {hasOutstandingChildRequest: !!store.getFor(accountID, key)?.hasOutstandingChildRequest});
    });
    return {korundData: [...reportIDs.flatMap((reportID) => describeReport(store, accountID, reportID)), ...marks]};
}

/** Whose account has paid it keeps it in the books, and nobody else can take that payment back. What was only marked as paid has cost nobody anything here. */
function requireNotPaidInApp(report: Report): void {
    if (isPaid(report) && !isReportManuallyReimbursed(report)) {
        throw Refusal.notAllowed(`Report "${report.reportID}" was paid through the app, and belongs where that was done.`, CONST.REFUSAL_REASON.REPORT_PAID);
    }
}

const changeParameters = {reportID: id, policyID: id, reportPreviewReportActionID: id, changePolicyReportActionID: id};

function changePolicy(call: Call, sent: ParametersOf<typeof changeParameters> & Invitation): Answer {
    // Takes every state here, because which one is allowed depends on who asks, as the next steps
    // settle.
    const report = findReportFor(call, sent.reportID, 'move', Object.values(STATUS_NUM));
    const isOpen = report.statusNum === STATUS_NUM.OPEN;
    const isUndecided = isOpen || report.statusNum === STATUS_NUM.SUBMITTED;
    // The owner can move the report until it is decided or forwarded, the manager from the moment
    // it is submitted, an admin in either case. Once a submitted report is forwarded, its owner is
    // refused while its manager is not.
    const isOwners = report.ownerAccountID === call.accountID && isUndecided && !isForwarded(call, report);
    requireRight(isAdminOf(call, report) || isOwners || (report.managerID === call.accountID && !isOpen), 'move', report);
    // A report with a debtor asks for more: the mover must own it or be an admin of the workspace
    // that it goes to.
    requireRight(!report.debtorAccountID || report.ownerAccountID === call.accountID || call.records.isAdminOf(sent.policyID), 'move', report);
    if (report.isExportedToIntegration) {
        throw Refusal.notAllowed(`Report "${report.reportID}" is in its workspace's books already.`);
    }
    requireNotPaidInApp(report);
    const {policy, chat} = findTarget(call, report, sent.policyID, sent);
    // Taken from the report as it was found, so that the action names the workspace it is leaving.
    const details = {fromPolicy: report.policyID, fromPolicyName: policyOf(call, report)?.name, toPolicy: policy.id};
    const action = buildEvent(
        call.now,
        call.accountID,
        ACTIONS.TYPE.CHANGE_POLICY,
        `changed the workspace to ${policy.name}`,
        details,
        sent.changePolicyReportActionID,
    );
    // Bringing in the owner and replacing the shown chat may have changed the report since it was
    // found.
    moveReportToWorkspace(call.records, readAgain(call, report), {policy, chat, action, previewActionID: sent.reportPreviewReportActionID});
    // Gets the report from before the move on purpose: it still tells which chat was left.
    return answerAfterMove(call, report);
}

const debtParameters = {
    iouReportID: id,
    policyID: id,
    changePolicyReportActionID: id,
    dmMovedReportActionID: id,
    reportPreviewReportActionID: optional(id),
    amountDue: optional(amount),
};

/**
 * The chat's optimisticReportID comes from the command for existing members, the invitation from
 * the other one. Whichever is missing turns off the step that needs it.
 */
function moveDebt(call: Call, sent: ParametersOf<typeof debtParameters> & Invitation & {optimisticReportID?: string}): Answer {
    const {accountID, store, now} = call;
    // A reimbursed debt gets through here, but requireNotPaidInApp then lets it pass only if it
    // was marked as paid by hand.
    const report = findReportFor(call, sent.iouReportID, 'move', [STATUS_NUM.OPEN, STATUS_NUM.SUBMITTED, STATUS_NUM.REIMBURSED], [TYPE.IOU]);
    // The one who owes can bring the debt along too, but just into a workspace of which they are
    // an admin.
    const isAccepted = report.managerID === accountID && call.records.isAdminOf(sent.policyID);
    // Nobody hands on what they owe to others, who could refuse to pay it.
    requireRight(report.ownerAccountID === accountID || isAccepted, 'move', report);
    requireNotPaidInApp(report);
    const target = findTarget(call, report, sent.policyID, sent);
    // The app has meant the chat of the other: the debt has changed direction meanwhile, and the workspace would pay somebody else.
    if (store.getReport(sent.optimisticReportID ?? '') && sent.optimisticReportID !== target.chat.reportID) {
        throw Refusal.notAllowed(`Report "${report.reportID}" is owed to somebody else by now.`);
    }
    // To bring one's own debt is to approve it, and that holds for what one has seen.
    if (isAccepted && sent.amountDue !== undefined && getAmountDue(report) > sent.amountDue) {
        // A debt seen at 5000 that has grown to 5500 ends here. One that has shrunk to 4800 goes
        // on, and so does a request without an amountDue.
        throw Refusal.notAllowed(`Debt "${report.reportID}" comes to more than ${sent.amountDue} hundredths by now.`, CONST.REFUSAL_REASON.MORE_TO_REPAY);
    }
    moveDebtToWorkspace(call.records, readAgain(call, report), {
        ...target,
        isAccepted,
        moverID: accountID,
        now,
        previewActionID: sent.reportPreviewReportActionID,
        reportActionID: sent.changePolicyReportActionID,
        chatActionID: sent.dmMovedReportActionID,
    });
    // The chat that the debt has left is marked here, because answerAfterMove marks just the
    // report and its present chat.
    markAsRead(call, report.chatReportID);
    return answerAfterMove(call, report);
}

/**
 * Each pair of commands shares its function and differs in what the app has to send.
 */
export const reportMoveCommands = [
    command({name: WRITE_COMMANDS.CHANGE_REPORT_POLICY, parameters: changeParameters, run: changePolicy}),
    command({
        name: WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER,
        parameters: {...changeParameters, ...invitationParameters},
        changesAccess: true,
        run: changePolicy,
    }),
    command({
        name: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY,
        parameters: {...debtParameters, optimisticReportID: optional(id)},
        movesMoney: true,
        run: moveDebt,
    }),
    command({
        name: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER,
        parameters: {...debtParameters, ...invitationParameters},
        movesMoney: true,
        run: moveDebt,
    }),
];
