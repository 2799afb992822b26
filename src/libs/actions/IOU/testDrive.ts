/*
 * Builds the local updates that make a test drive's expense look settled at once. They put an
 * invitation comment into the chat, mark the expense report as reimbursed and turn its expense
 * action into a payment made elsewhere. The function returns update lists and sends nothing
 * itself, so its caller has to apply them together with those of the expense.
 */
import {CONST} from '@/CONST';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildOptimisticAddCommentReportAction, buildOptimisticIOUReportAction} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import type {UpdateLists} from '@/libs/records/updateLists';
import {subtractMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Report, ReportAction, Transaction} from '@/types';

/**
 * The report, both actions and the comment's ID are made beforehand, since the updates below refer
 * to them by ID.
 */
export type TestDriveIOU = {
    transaction: Transaction;
    iouOptimisticParams: {report: Report; action: ReportAction; createdAction: ReportAction};
    chatOptimisticParams: {report: Report};
    testDriveCommentReportActionID: string;
};

/**
 * Without a first name the message is filled with an empty string.
 */
export function getTestDriveInvitation(): string {
    return translateLocal('testDrive.employeeInviteMessage', {name: getCurrentUserPersonalDetails()?.firstName ?? ''});
}

/** Nobody is to pay the expense of a test drive: it shows as paid, below the invitation. */
export function buildKorundDataForTestDriveIOU(options: TestDriveIOU): UpdateLists {
    const {transaction, iouOptimisticParams, chatOptimisticParams, testDriveCommentReportActionID} = options;
    const {report, action, createdAction} = iouOptimisticParams;
    const accountID = getCurrentUserAccountID();
    // The payment reuses the ID of the expense's own action, so the merge below changes that entry
    // instead of adding a second one.
    const payment = buildOptimisticIOUReportAction({
        type: CONST.IOU.REPORT_ACTION_TYPE.PAY,
        amount: transaction.amount,
        currency: transaction.currency,
        comment: transaction.comment?.comment ?? '',
        participants: transaction.participants ?? [],
        paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE,
        iouReportID: report.reportID,
        transactionID: transaction.transactionID,
        reportActionID: action.reportActionID,
    });
    // The comment takes the ID given by the caller, and the update below is stored under that same
    // ID.
    const invitation = buildOptimisticAddCommentReportAction(
        getTestDriveInvitation(),
        undefined,
        accountID,
        0,
        undefined,
        undefined,
        testDriveCommentReportActionID,
    );
    // The invitation is dated one millisecond before the created action, so it sorts ahead of it:
    // for an action at 10:00:00.500 it gets 10:00:00.499. With equal times the order would be left
    // open.
    return {
        optimisticData: [
            mergeActionUpdate(chatOptimisticParams.report.reportID, testDriveCommentReportActionID, {
                ...invitation.reportAction,
                created: subtractMillisecondsFromDateTime(createdAction.created, 1),
            }),
            mergeReportUpdate(report.reportID, {
                lastActionType: CONST.REPORT.ACTIONS.TYPE.MARKED_REIMBURSED,
                statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED,
                hasOutstandingChildRequest: false,
                lastActorAccountID: accountID,
            }),
            mergeActionUpdate(report.reportID, action.reportActionID, payment),
        ],
        successData: [],
        failureData: [],
    };
}
