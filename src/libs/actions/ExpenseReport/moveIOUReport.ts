import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {isPolicyAdmin, isPolicyMember} from '@/libs/model/PolicyUtils';
import {getIOUActionType, getLinkedTransactionID, getReportActionText, hasRequestFromCurrentAccount, listActions} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticMovedReportAction,
    generateReportID,
    getPolicyExpenseChat,
    getStateAfterMove,
    isIOUReport,
    isReportManager,
    isReportManuallyReimbursed,
    listCountedExpenses,
} from '@/libs/model/ReportUtils';
import {negate} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Maybe, Policy, Report, ReportAction, Transaction} from '@/types';
import {listThreadsBelow} from './createAndDelete';
import {buildMove, inviteOwner} from './moveToWorkspace';

const {TRANSACTION} = KORUNDKEYS.COLLECTION;

/** An expense report stores what its owner has spent the other way round. What the other one has laid out stays as it is, and is a credit there. */
function turnExpenses({reportID, managerID}: Report): {expenses: Transaction[]; updates: KorundUpdate[]} {
    const isOfPayer = (action: ReportAction) => action.actorAccountID === managerID && getIOUActionType(action) === CONST.IOU.REPORT_ACTION_TYPE.CREATE;
    const credits = new Set(listActions(getAllReportActions(reportID)).filter(isOfPayer).map(getLinkedTransactionID));
    const turned = listCountedExpenses(reportID).map((expense) => {
        const turn = (stored: unknown) => (typeof stored === 'number' && !credits.has(expense.transactionID) ? negate(stored) : undefined);
        const {amount, modifiedAmount, taxAmount} = expense;
        return {
            expense,
            change: {amount: turn(amount) ?? amount, modifiedAmount: turn(modifiedAmount) ?? modifiedAmount, taxAmount: turn(taxAmount) ?? taxAmount},
        };
    });
    return {
        expenses: turned.map(({expense, change}) => ({...expense, ...change})),
        updates: turned.map(({expense, change}) => mergeUpdate(memberKey(TRANSACTION, expense.transactionID), change)),
    };
}

/**
 * The updates that make a debt between two people an expense report of a workspace. When the one who owes is an admin there, it is ready to be paid.
 *
 * @param isChatHere false when nothing on this device has the ID of that chat, or is about to
 */
export function convertIOUReportToExpenseReport(iouReport: Report, policy: Policy, policyID: string, expenseChatReportID: string, isChatHere = true) {
    const {reportID, chatReportID = '', total = 0, unheldTotal = 0, nonReimbursableTotal = 0, unheldNonReimbursableTotal = 0} = iouReport;
    const isAccepted = isReportManager(iouReport) && isPolicyAdmin(policy);
    const {expenses, updates} = turnExpenses(iouReport);
    const tellOfMove = (shouldLinkReport: boolean) =>
        buildOptimisticMovedReportAction(iouReport.policyID, policyID, expenseChatReportID, reportID, policy.name, shouldLinkReport);
    const [movedExpenseReportAction, movedReportAction] = [tellOfMove(false), tellOfMove(true)];
    const {preview, ...move} = buildMove({
        report: iouReport,
        policy,
        chatID: expenseChatReportID,
        isChatHere,
        expenses,
        action: movedExpenseReportAction,
        change: {
            ...getStateAfterMove(iouReport, policy, isAccepted),
            ...(isAccepted && {managerID: iouReport.managerID, debtorAccountID: iouReport.managerID}),
            type: CONST.REPORT.TYPE.EXPENSE,
            total: negate(total),
            unheldTotal: negate(unheldTotal),
            nonReimbursableTotal: negate(nonReimbursableTotal),
            unheldNonReimbursableTotal: negate(unheldNonReimbursableTotal),
        },
    });
    const {reportActionID, created, actorAccountID} = movedReportAction;
    const lastMessage = {
        lastMessageText: getReportActionText(movedReportAction),
        lastVisibleActionCreated: created,
        lastActorAccountID: actorAccountID,
        lastReadTime: created,
    };
    const rest = takenBack(
        [
            ...updates,
            ...listThreadsBelow(reportID).map((thread) => mergeReportUpdate(thread.reportID, {policyID})),
            ...(getReport(chatReportID)
                ? [mergeActionUpdate(chatReportID, reportActionID, movedReportAction), mergeReportUpdate(chatReportID, lastMessage)]
                : []),
        ],
        getReport(chatReportID) ? [mergeActionUpdate(chatReportID, reportActionID, {pendingAction: null})] : [],
    );
    return {...joinUpdateLists(move, rest), movedExpenseReportAction, movedReportAction, reportPreviewAction: preview};
}

/** Who brings a debt of their own has the workspace pay it, and agrees to what they see. A total that waits for an exchange rate, nobody has seen. */
function describeConversion(
    {reportID: iouReportID, pendingFields, total, nonReimbursableTotal = 0}: Report,
    policyID: string,
    conversion: ReturnType<typeof convertIOUReportToExpenseReport>,
) {
    return {
        iouReportID,
        policyID,
        changePolicyReportActionID: conversion.movedExpenseReportAction.reportActionID,
        dmMovedReportActionID: conversion.movedReportAction.reportActionID,
        reportPreviewReportActionID: conversion.reportPreviewAction.reportActionID,
        amountDue: total === undefined || pendingFields?.total ? undefined : total - nonReimbursableTotal,
    };
}

/** What the payer has laid out themselves is nothing for the workspace to pay back, so such a debt is not moved. */
export function hasExpensesOfPayer(report: Report): boolean {
    return !isReportManuallyReimbursed(report) && hasRequestFromCurrentAccount(report.reportID, report.managerID ?? CONST.DEFAULT_NUMBER_ID);
}

const isOwnerIn = (report: Report, policy: Policy) => isPolicyMember(policy, addSMSDomainIfPhoneNumber(getLoginByAccountID(report.ownerAccountID) ?? ''));

/** Whether an admin can have the workspace pay a debt. Who is not in it yet comes along with what is owed to them, and only with that. */
export function canWorkspacePay(report: Report, policy: Policy): boolean {
    return isOwnerIn(report, policy) || !hasExpensesOfPayer(report);
}

/** Moves a debt into a workspace of the one who is owed. */
export function moveIOUReportToPolicy(iouReportID: string | undefined, policy: Maybe<Policy>, moveEvenWithOwnRequests = false) {
    const report = getReport(iouReportID);
    if (!policy || !report || !isIOUReport(report) || (!moveEvenWithOwnRequests && hasExpensesOfPayer(report))) {
        return undefined;
    }
    const chat = getPolicyExpenseChat(report.ownerAccountID, policy.id);
    const chatID = chat?.reportID ?? generateReportID();
    const conversion = convertIOUReportToExpenseReport(report, policy, policy.id, chatID, !!chat);
    write(
        WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY,
        {...describeConversion(report, policy.id, conversion), optimisticReportID: chatID},
        joinUpdateLists(conversion),
    );
    return {policyExpenseChatReportID: chatID, useTemporaryOptimisticExpenseChatReportID: !chat};
}

/** Moves a report of debts for an admin whose workspace the other person is not in yet. Gives nothing when they are: `moveIOUReportToPolicy` is for that. */
export function moveIOUReportToPolicyAndInviteSubmitter(iouReportID: string | undefined, policy: Maybe<Policy>) {
    const report = getReport(iouReportID);
    if (!policy || !report || !isIOUReport(report) || !isPolicyAdmin(policy) || hasExpensesOfPayer(report)) {
        return undefined;
    }
    return isOwnerIn(report, policy) ? undefined : moveDebtAndInviteOwner(report, policy);
}

/** The caller has checked that it may go there. */
export function moveDebtAndInviteOwner(report: Report, policy: Policy) {
    const invitation = inviteOwner(report, policy);
    if (!invitation) {
        return undefined;
    }
    const {policyExpenseChatReportID} = invitation.parameters;
    const conversion = convertIOUReportToExpenseReport(report, policy, policy.id, policyExpenseChatReportID);
    write(
        WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER,
        {...describeConversion(report, policy.id, conversion), ...invitation.parameters},
        invitation.around(conversion),
    );
    return {policyExpenseChatReportID, reportPreviewReportActionID: conversion.reportPreviewAction.reportActionID};
}
