import {CONST} from '@/CONST';
import {type IntroSelected, type Maybe, type Policy, type Report, type ValueOf} from '@/types';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {buildOptimisticIOUReportAction, getPaidState, getSpendOfReport, isIOUReport, isIndividualInvoiceRoom, isPaid} from '@/libs/model/ReportUtils';
import {buildStep, readCurrent} from './step';
import {completePaymentOnboarding} from './paymentHabits';
import {decideAboutHolds} from './heldExpenses';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {joinUpdateLists} from '@/libs/model/TaskUtils';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {playSound} from '@/libs/services/Sound';
import {takenBack} from '../newExpense/UpdateCollector';
import {write} from '@/libs/network/API';
import {SOUNDS} from '@/libs/services/Sound';
import type {UpdateLists} from '../newExpense/types';

const {PAYMENT_SELECTED, PAYMENT_TYPE} = CONST.IOU;

export type PaymentType = ValueOf<typeof PAYMENT_TYPE>;

export type Payment = {
    iouReport: Maybe<Report>;
    paymentMethodType: PaymentType;
    /** False leaves the expenses that are on hold behind, on a report of their own. */
    full?: boolean;
    paymentPolicyID?: string;
    payAsBusiness?: boolean;
    bankAccountID?: number;
};

/**
 * The parameters and updates of a payment. Nothing when there is nothing to pay, as at a second press of the button.
 * The amount goes along, so that the server pays no other than the one that was shown.
 */
export function getPayMoneyRequestParams({iouReport, paymentMethodType, full = true, paymentPolicyID, payAsBusiness, bankAccountID}: Payment) {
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
    });
    const change = {...holds.totals, ...getPaidState(paymentMethodType), isCancelledIOU: false};
    const step = buildStep({report, policy, action, change, isPartial: !!holds.rest, siblings: holds.rest && [holds.rest]});
    const {reportActionID} = action;
    return {
        params: {iouReportID: reportID, chatReportID, reportActionID, paymentMethodType, amount, bankAccountID, policyID: paymentPolicyID, ...holds.parameters},
        ...joinUpdateLists(holds.lists, step),
    };
}

function getPaymentKind(paymentMethodType: PaymentType) {
    return paymentMethodType === PAYMENT_TYPE.VBBA ? PAYMENT_SELECTED.BBA : PAYMENT_SELECTED.PBA;
}

/** Pays an expense report or a debt, or notes that it was paid elsewhere. */
export function payMoneyRequest(
    paymentMethodType: PaymentType,
    chatReport: Maybe<Report>,
    iouReport: Maybe<Report>,
    introSelected?: Maybe<IntroSelected>,
    paymentPolicyID?: string,
    full = true,
): void {
    const payment = getPayMoneyRequestParams({iouReport, paymentMethodType, full, paymentPolicyID});
    if (!payment) {
        return;
    }
    const {params, ...lists} = payment;
    completePaymentOnboarding(getPaymentKind(paymentMethodType), introSelected);
    playSound(SOUNDS.SUCCESS);
    write(
        paymentMethodType === PAYMENT_TYPE.LEDGERRA ? WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET : WRITE_COMMANDS.PAY_MONEY_REQUEST,
        {...params, chatReportID: params.chatReportID || (chatReport?.reportID ?? '')},
        lists,
    );
    notifyNewAction((full ? undefined : Navigation.getTopmostReportId()) ?? params.iouReportID, getCurrentUserAccountID());
}

export type InvoicePayment = {
    paymentMethodType: PaymentType;
    chatReport: Maybe<Report>;
    invoiceReport: Maybe<Report>;
    introSelected?: Maybe<IntroSelected>;
    payAsBusiness?: boolean;
    /** The room that the sender has with the user's business already. */
    existingB2BInvoiceReport?: Maybe<Report>;
    /** Of the bank account or card, as `paymentMethod` says. */
    methodID?: number;
    paymentMethod?: ValueOf<typeof CONST.PAYMENT_METHODS>;
    activePolicy?: Maybe<Policy>;
};

/** Who pays a personal invoice as a business needs a workspace. Their room is the business's from then on, unless that has one already. */
function becomeBusiness({chatReport, payAsBusiness, existingB2BInvoiceReport, activePolicy}: InvoicePayment): {parameters?: NewWorkspace; lists?: UpdateLists} {
    const room = readCurrent(chatReport);
    if (!payAsBusiness || !room || !isIndividualInvoiceRoom(room) || existingB2BInvoiceReport) {
        return {};
    }
    const active = activePolicy ?? getPolicy(Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID));
    const workspace = isPaidGroupPolicy(active) && isPolicyAdmin(active) ? undefined : buildPayingWorkspace();
    const policyID = workspace?.parameters.policyID ?? active?.id;
    const invoiceReceiver = {type: CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS, policyID, accountID: null};
    return {parameters: workspace?.parameters, lists: joinUpdateLists(workspace?.lists, takenBack([mergeReportUpdate(room.reportID, {invoiceReceiver})]))};
}

export function payInvoice(invoicePayment: InvoicePayment): void {
    const {paymentMethodType, invoiceReport, introSelected, payAsBusiness = false, methodID, paymentMethod} = invoicePayment;
    const payment = getPayMoneyRequestParams({iouReport: invoiceReport, paymentMethodType, payAsBusiness, bankAccountID: methodID});
    if (!payment) {
        return;
    }
    const {iouReportID: reportID, reportActionID, amount} = payment.params;
    const business = becomeBusiness(invoicePayment);
    completePaymentOnboarding(getPaymentKind(paymentMethodType), introSelected);
    playSound(SOUNDS.SUCCESS);
    write(
        WRITE_COMMANDS.PAY_INVOICE,
        {
            ...{reportID, reportActionID, paymentMethodType, payAsBusiness, amount},
            ...(paymentMethod === CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT && {bankAccountID: methodID}),
            ...(paymentMethod === CONST.PAYMENT_METHODS.DEBIT_CARD && {fundID: methodID}),
            ...business.parameters,
        },
        joinUpdateLists(business.lists, payment),
    );
}
