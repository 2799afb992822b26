import {CONST} from '@/CONST';
import {buildOptimisticIOUReportAction, getPaidState, getSpendOfReport, isIOUReport, isPaid} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {Maybe, PaymentType, Report} from '@/types';
import {decideAboutHolds} from './heldExpenses';
import {buildStep, readCurrent} from './step';

export type Payment = {
    iouReport: Maybe<Report>;
    paymentMethodType: PaymentType;
    /** False leaves the expenses that are on hold behind, on a report of their own. */
    full?: boolean;
    paymentPolicyID?: string;
    payAsBusiness?: boolean;
    bankAccountID?: number;
    lastFour?: string;
};

/**
 * The parameters and updates of a payment. Nothing when there is nothing to pay, as at a second press of the button.
 * The amount goes along, so that the server pays no other than the one that was shown.
 */
export function getPayMoneyRequestParams({iouReport, paymentMethodType, full = true, paymentPolicyID, payAsBusiness, bankAccountID, lastFour}: Payment) {
    const report = readCurrent(iouReport);
    if (!report || isPaid(report) || report.isWaitingOnBankAccount) {
        return undefined;
    }
    const policy = getPolicy(report.policyID);
    const holds = decideAboutHolds(report, policy, full);
    const {reportID, chatReportID = '', currency = '', ownerAccountID} = report;
    const remaining = {...report, ...holds?.totals};
    const amount = getSpendOfReport(remaining).reimbursableSpend;
    const hasTurnedRound = isIOUReport(report) && (remaining.total ?? 0) < 0;
    if (!holds || amount === 0 || hasTurnedRound) {
        return undefined;
    }
    const action = buildOptimisticIOUReportAction({
        type: CONST.IOU.REPORT_ACTION_TYPE.PAY,
        amount,
        currency,
        comment: '',
        transactionID: '',
        participants: [{accountID: ownerAccountID ?? CONST.DEFAULT_NUMBER_ID}],
        paymentType: paymentMethodType,
        iouReportID: reportID,
        isSettlingUp: true,
        payAsBusiness,
        bankAccountID,
        lastFour,
    });
    const change = {...holds.totals, ...getPaidState(paymentMethodType), isCancelledIOU: false};
    const step = buildStep({report, policy, action, change, isPartial: !!holds.rest, siblings: holds.rest && [holds.rest]});
    const {reportActionID} = action;
    return {
        params: {iouReportID: reportID, chatReportID, reportActionID, paymentMethodType, amount, bankAccountID, policyID: paymentPolicyID, ...holds.parameters},
        ...joinUpdateLists(holds.lists, step),
    };
}
