import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {buildPolicyData} from '@/libs/actions/Policy/createWorkspace';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {isIndividualInvoiceRoom, isInvoiceReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {IntroSelected, Maybe, PaymentType, Policy, Report, ValueOf} from '@/types';
import {completePaymentOnboarding} from './paymentHabits';
import {getPayMoneyRequestParams} from './paymentUpdates';
import {readCurrent} from './step';

const {PAYMENT_SELECTED, PAYMENT_TYPE} = CONST.IOU;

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

function describeWorkspace(params: ReturnType<typeof buildPolicyData>['params']) {
    const {policyID, policyName, ownerEmail, customUnitID, customUnitRateID} = params;
    const {adminsChatReportID, adminsCreatedReportActionID, expenseChatReportID, expenseCreatedReportActionID} = params;
    const chats = {adminsChatReportID, adminsCreatedReportActionID, expenseChatReportID, expenseCreatedReportActionID};
    return {policyID, policyName, ownerEmail, customUnitID, customUnitRateID, ...chats};
}

/** Who pays a personal invoice as a business needs a workspace. Their room is the business's from then on, unless that has one already. */
function becomeBusiness({chatReport, payAsBusiness, existingB2BInvoiceReport, activePolicy}: InvoicePayment) {
    const room = readCurrent(chatReport);
    if (!payAsBusiness || !room || !isIndividualInvoiceRoom(room) || existingB2BInvoiceReport) {
        return undefined;
    }
    const active = activePolicy ?? getPolicy(Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID));
    // No company is its own customer.
    const isCustomer = isPaidGroupPolicy(active) && isPolicyAdmin(active) && active?.id !== room.policyID;
    const workspace = isCustomer ? undefined : buildPolicyData({});
    const policyID = workspace?.params.policyID ?? active?.id;
    const policyName = workspace?.params.policyName ?? active?.name;
    const invoiceReceiver = {type: CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS, policyID, policyName, accountID: null};
    return {
        parameters: workspace && describeWorkspace(workspace.params),
        lists: joinUpdateLists(workspace, takenBack([mergeReportUpdate(room.reportID, {invoiceReceiver})])),
    };
}

/** What both sides will read of the account. */
function readLastFour({methodID = CONST.DEFAULT_NUMBER_ID, paymentMethod}: InvoicePayment): string | undefined {
    const number =
        paymentMethod === CONST.PAYMENT_METHODS.DEBIT_CARD
            ? Korund.get(KORUNDKEYS.FUND_LIST)?.[methodID]?.accountData?.cardNumber
            : Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST)?.[methodID]?.accountData?.accountNumber;
    return number && getLastFourDigits(number);
}

export function payInvoice(invoicePayment: InvoicePayment): void {
    const {paymentMethodType, invoiceReport, introSelected, payAsBusiness = false, methodID, paymentMethod} = invoicePayment;
    const lastFour = readLastFour(invoicePayment);
    const payment = getPayMoneyRequestParams({iouReport: invoiceReport, paymentMethodType, payAsBusiness, bankAccountID: methodID, lastFour});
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
            reportID,
            reportActionID,
            paymentMethodType,
            payAsBusiness,
            amount,
            // The one that was chosen, whether it is the payer's or their company's.
            ...(paymentMethod === CONST.PAYMENT_METHODS.DEBIT_CARD ? {fundID: methodID} : {bankAccountID: methodID}),
            ...business?.parameters,
        },
        joinUpdateLists(business?.lists, payment),
    );
}

type ReportPayment = Pick<InvoicePayment, 'paymentMethodType' | 'payAsBusiness' | 'methodID' | 'paymentMethod'> & {policyID?: string};

/** Pays any kind of report, in the way that the user has chosen. */
export function payReport(report: Maybe<Report>, {policyID, ...payment}: ReportPayment, full = true): void {
    const chatReport = getReport(report?.chatReportID);
    const introSelected = Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED);
    if (isInvoiceReport(report)) {
        payInvoice({...payment, chatReport, invoiceReport: report, introSelected});
    } else {
        payMoneyRequest(payment.paymentMethodType, chatReport, report, introSelected, policyID, full);
    }
}
