/*
 * Words the messages about a payment that waits or was called off. The payload of the action
 * decides which phrase is used, and the report's owner is named as the submitter where the phrase
 * needs one. Both exports find that name through one helper, which takes a report or its ID.
 */
import {CONST} from '@/CONST';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, PersonalDetailsList, Report, ReportAction} from '@/types';
import {type GivenReports, getReport} from '../relations/lookups';
import {getDisplayNameForParticipant} from './displayNames';

const {TYPE} = CONST.REPORT.ACTIONS;
const {ADMIN, USER} = CONST.REPORT.CANCEL_PAYMENT_REASONS;

type QueuedPayment = {
    reportAction: Maybe<ReportAction>;
    reportOrID: Maybe<Report | string>;
    shouldUseShortDisplayName?: boolean;
    reports?: GivenReports;
    personalDetails?: Maybe<PersonalDetailsList>;
};

function nameSubmitter({reportOrID, shouldUseShortDisplayName = true, reports, personalDetails}: Omit<QueuedPayment, 'reportAction'>): string {
    // An ID is looked up, in the given reports if there are some. A record is used as it is.
    const report = typeof reportOrID === 'string' ? getReport(reportOrID, reports) : reportOrID;
    return getDisplayNameForParticipant({
        accountID: report?.ownerAccountID,
        shouldUseShortForm: shouldUseShortDisplayName,
        personalDetailsData: personalDetails,
    });
}

/** A payment waits until the submitter has somewhere to receive it. */
export function getReimbursementQueuedActionMessage({reportAction, ...submitter}: QueuedPayment): string {
    // Other payment types, and an action without this payload, read as waiting for a bank account.
    const isToWallet = getOriginalMessageOfType(reportAction, TYPE.REIMBURSEMENT_QUEUED)?.paymentType === CONST.IOU.PAYMENT_TYPE.LEDGERRA;
    return translateLocal(isToWallet ? 'iou.waitingOnEnabledWallet' : 'iou.waitingOnBankAccount', {submitterDisplayName: nameSubmitter(submitter)});
}

export function getReimbursementDeQueuedOrCanceledActionMessage(action: Maybe<ReportAction>, reportOrID: Maybe<Report | string>): string {
    // Both types carry the amount and the reason, but `paidIn` is read from the dequeued type
    // alone, hence the second, narrower call.
    const payment = getOriginalMessageOfType(action, TYPE.REIMBURSEMENT_DEQUEUED, TYPE.REIMBURSEMENT_CANCELED);
    const paidIn = getOriginalMessageOfType(action, TYPE.REIMBURSEMENT_DEQUEUED)?.paidIn;
    // Payment elsewhere is checked first, so it wins over a reason that is also given.
    if (paidIn !== undefined) {
        return translateLocal('iou.adminCanceledPaymentElsewhere', {workspaceName: paidIn});
    }
    if (payment?.cancellationReason === ADMIN || payment?.cancellationReason === USER) {
        return translateLocal('iou.adminCanceledRequest');
    }
    // Without a known reason, the message gives the amount and the submitter's short name.
    return translateLocal('iou.canceledRequest', convertToDisplayString(payment?.amount, payment?.currency), nameSubmitter({reportOrID}));
}
