import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {arePaymentsEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {wasSubmittedForApproval} from '@/libs/model/ReportUtils/facts/approval';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import {findMoveAfterPayment, getPaidState} from '@/libs/model/ReportUtils/facts/steps';
import type {Report} from '@/types';
import {isClosedChat, isInvoiceReceiver} from '../../records/access';
import {findInvoiceSource} from '../../records/banks/invoicePayments';
import {cancelPaymentOf, sendPayment} from '../../records/banks/transfers';
import {askForAccount} from '../../records/banks/waitingPayments';
import {buildEvent} from '../../records/builders';
import {buildPayment, type PaymentSource} from '../../records/reports/expenseReports';
import {noteParties} from '../../records/reports/invoiceParties';
import {getAmountDue, getReasonOfState, policyOf} from '../../records/reports/moneyReports';
import {addFollowers} from '../../records/reports/reportPlaces';
import {getUnpaidMove, partExpenseFromPayment} from '../../records/reports/unpaidReports';
import {type Call, command} from '../command';
import {amount, anyText, flag, id, number, oneOf, optional, type ParametersOf} from '../parameters';
import {Refusal} from '../Refusal';
import {beginWorkspace} from '../workspace/workspaces';
import {findReportFor, heldParameters, isAdminOf, requireRead, requireRight, type SentHolds, settleHolds, takeStep} from './reportSteps';

const {ACTIONS, INVOICE_RECEIVER_TYPE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const {REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;

/** The bank collects the day's payments at this time, in UTC. */
const CUT_OFF_TIME = '23:45:00.999';

const paymentParameters = {reportActionID: id, paymentMethodType: oneOf(...Object.values(CONST.IOU.PAYMENT_TYPE)), amount: optional(amount)};

type Payment = ParametersOf<typeof paymentParameters>;

/** Friends pay what they owe. A workspace has one who pays through the app; what was paid elsewhere is marked by any admin. */
function mayPay(call: Call, report: Report, paymentMethod: string): boolean {
    if (report.type === TYPE.IOU) {
        return report.managerID === call.accountID;
    }
    const policy = policyOf(call, report);
    const reimburser = policy?.reimbursementChoice === REIMBURSEMENT_YES ? policy.achAccount?.reimburser : undefined;
    const isPayer = reimburser === call.account.login || (!reimburser && arePaymentsEnabled(policy));
    return isAdminOf(call, report) && (paymentMethod === ELSEWHERE || isPayer);
}

/**
 * The same person has pressed the same button in another window or on another device, and the report is paid as they wanted. What this device has
 * shown of its own press goes, as it does for everything that others have been quicker to do.
 */
function isPaidAlready({accountID, records, store}: Call, reportID: string, {amount: seen, paymentMethodType, reportActionID}: Payment): boolean {
    const report = store.getReport(reportID);
    if (!report || !isPaid(report) || !records.canRead(reportID)) {
        return false;
    }
    const payment = findNewestAction(store.actions.listNamed(reportID, ACTIONS.TYPE.IOU), isPayAction);
    const {amount: paid, paymentType} = getOriginalMessageOfType(payment, ACTIONS.TYPE.IOU) ?? {};
    const isSame = payment?.actorAccountID === accountID && paid === seen && paymentType === paymentMethodType;
    if (isSame) {
        records.tell(accountID, mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID), {[reportActionID]: null}));
    }
    return isSame;
}

/** Pays exactly what is due, and only when that is what the payer has seen. What an employee owes the workspace can only be marked as settled. */
function pay(call: Call, report: Report, {reportActionID, paymentMethodType, amount: seen}: Payment, source?: PaymentSource): void {
    const owed = getAmountDue(report);
    const isPayable = owed > 0 || (owed < 0 && report.type === TYPE.EXPENSE && paymentMethodType === ELSEWHERE);
    if (!isPayable || (seen !== undefined && seen !== owed)) {
        throw new Refusal(`Report "${report.reportID}" comes to ${owed} hundredths, and the payment was for ${seen ?? 'nothing'}.`, {
            reason: seen === undefined ? undefined : CONST.REFUSAL_REASON.AMOUNT_CHANGED,
        });
    }
    const move = {...getPaidState(paymentMethodType), isWaitingOnBankAccount: false, isCancelledIOU: false};
    takeStep(call, report, move, buildPayment(call, report, paymentMethodType, reportActionID, source));
    sendPayment(call.records, report, call.accountID, paymentMethodType, call.now);
    askForAccount(call.records, report.reportID, call.accountID, paymentMethodType, call.now);
}

const workspaceParameters = {
    policyID: optional(id),
    policyName: optional(anyText),
    adminsChatReportID: optional(id),
    adminsCreatedReportActionID: optional(id),
    expenseChatReportID: optional(id),
    expenseCreatedReportActionID: optional(id),
    customUnitID: optional(id),
    customUnitRateID: optional(id),
};

type NewBusiness = Partial<ParametersOf<typeof workspaceParameters>>;

/** The workspace that the app has made for this payment, or else the payer's own. */
function findBusiness(call: Call, invoice: Report, {policyID, policyName, ...ids}: NewBusiness): string {
    const {accountID, records, store} = call;
    if (policyID) {
        const currency = invoice.currency ?? CONST.CURRENCY.USD;
        beginWorkspace(call, {...ids, policyID, name: policyName || call.account.login, currency});
        return policyID;
    }
    const own = [store.getOwn(accountID, KORUNDKEYS.NVP_ACTIVE_POLICY_ID), ...store.listPoliciesOf(accountID)].find(
        (known) => known !== invoice.policyID && records.isAdminOf(known),
    );
    if (!own) {
        throw new Refusal('To pay as a business you have to be an admin of a workspace.');
    }
    return own;
}

/** The person's room becomes that of their business, unless the sender has one with it already. */
function makeBusinessRoom({records, store}: Call, room: Report, policyID: string): void {
    const isOfBusiness = ({invoiceReceiver}: Report) => invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS && invoiceReceiver.policyID === policyID;
    if (!store.listReportsOfPolicy(room.policyID ?? '').some(isOfBusiness)) {
        // The sender isn't in this workspace, and has to know who pays.
        const invoiceReceiver = {type: INVOICE_RECEIVER_TYPE.BUSINESS, policyID, policyName: store.getPolicy(policyID)?.name, accountID: null};
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, room.reportID), {invoiceReceiver});
    }
}

/** One that was submitted while somebody had to approve it is approved, whatever the workspace has switched off since. */
function needsApproval(call: Call, report: Report): boolean {
    return report.statusNum === STATUS_NUM.SUBMITTED && (!isSubmitAndClose(policyOf(call, report)) || wasSubmittedForApproval(report));
}

export function payReport(call: Call, iouReportID: string, sent: Payment & SentHolds): void {
    if (isPaidAlready(call, iouReportID, sent)) {
        return;
    }
    const whole = findReportFor(call, iouReportID, 'pay', [STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.CLOSED], [TYPE.EXPENSE, TYPE.IOU]);
    requireRight(mayPay(call, whole, sent.paymentMethodType), 'pay', whole);
    if (whole.type === TYPE.EXPENSE && needsApproval(call, whole)) {
        throw Refusal.notAllowed(`Report "${iouReportID}" has to be approved before it is paid.`, getReasonOfState(whole));
    }
    const report = settleHolds(call, whole, sent);
    // Without the expenses on hold a debt may be the other one's.
    requireRight(mayPay(call, report, sent.paymentMethodType), 'pay', report);
    requireRead(call, report);
    pay(call, report, sent);
}

/** @param business given when a person pays as their business */
export function payInvoice(call: Call, reportID: string, {methodID, ...payment}: Payment & {methodID?: number}, business?: NewBusiness): void {
    const invoice = call.store.getReport(reportID);
    const room = call.store.getReport(invoice?.chatReportID ?? '');
    const receiver = room?.invoiceReceiver;
    const isToBusiness = receiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS;
    if (!room || invoice?.type !== TYPE.INVOICE || !isInvoiceReceiver(call.store, call.accountID, room)) {
        throw Refusal.notFound('invoice to you', reportID);
    }
    // A workspace that the app has made for it would stay on the device.
    if (!business?.policyID && isPaidAlready(call, reportID, payment)) {
        return;
    }
    if (invoice.statusNum !== STATUS_NUM.SUBMITTED) {
        throw Refusal.notAllowed(`You cannot pay invoice "${reportID}" in its present state.`, getReasonOfState(invoice));
    }
    // Nobody would get the money.
    if (isClosedChat(call.store, room)) {
        throw Refusal.notAllowed(`The company that has sent invoice "${reportID}" is no longer there.`, CONST.REFUSAL_REASON.GONE);
    }
    const customerID = isToBusiness ? receiver.policyID : business && findBusiness(call, invoice, business);
    const lastFour = payment.paymentMethodType === ELSEWHERE ? undefined : findInvoiceSource(call.store, call.accountID, customerID, methodID);
    if (lastFour === undefined && payment.paymentMethodType !== ELSEWHERE) {
        throw Refusal.notAllowed(`You have no such account from which invoice "${reportID}" could be paid.`, CONST.REFUSAL_REASON.NO_ACCOUNT);
    }
    if (customerID && !isToBusiness) {
        makeBusinessRoom(call, room, customerID);
    }
    // What a company pays for is known to all who manage it.
    const payerIDs = customerID ? call.store.listPolicyAdmins(customerID) : [];
    addFollowers(call.records, room.reportID, payerIDs);
    addFollowers(call.records, reportID, [call.accountID, ...payerIDs]);
    noteParties(call.store, invoice);
    pay(call, invoice, payment, {payAsBusiness: isToBusiness || !!business, lastFour});
}

export const paymentCommands = [
    ...[WRITE_COMMANDS.PAY_MONEY_REQUEST, WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET].map((name) =>
        command({
            name,
            parameters: {iouReportID: id, ...paymentParameters, ...heldParameters},
            knownBy: 'reportActionID',
            movesMoney: true,
            run: (call, {iouReportID, ...sent}) => payReport(call, iouReportID, sent),
        }),
    ),

    command({
        name: WRITE_COMMANDS.PAY_INVOICE,
        parameters: {
            reportID: id,
            payAsBusiness: optional(flag),
            bankAccountID: optional(number),
            fundID: optional(number),
            ...paymentParameters,
            ...workspaceParameters,
        },
        knownBy: 'reportActionID',
        movesMoney: true,
        run: (call, {reportID, payAsBusiness, reportActionID, paymentMethodType, amount: seen, bankAccountID, fundID, ...workspace}) => {
            const payment = {reportActionID, paymentMethodType, amount: seen, methodID: bankAccountID ?? fundID};
            payInvoice(call, reportID, payment, payAsBusiness ? workspace : undefined);
        },
    }),

    command({
        name: WRITE_COMMANDS.CANCEL_PAYMENT,
        parameters: {iouReportID: id, reportActionID: id},
        movesMoney: true,
        run: (call, {iouReportID, reportActionID}) => {
            const step = 'cancel the payment of';
            const report = findReportFor(call, iouReportID, step, [STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.CLOSED, STATUS_NUM.REIMBURSED]);
            requireRight(isAdminOf(call, report), step, report);
            if (report.statusNum !== STATUS_NUM.REIMBURSED) {
                // Another admin was faster.
                const reason = report.isCancelledIOU ? CONST.REFUSAL_REASON.PAYMENT_CANCELED : getReasonOfState(report);
                throw Refusal.notAllowed(`Report "${iouReportID}" isn't paid.`, reason);
            }
            const actions = call.store.actions.listNamed(iouReportID, ACTIONS.TYPE.IOU, ACTIONS.TYPE.CHANGE_POLICY, ACTIONS.TYPE.MOVED);
            const paidAt = findNewestAction(actions, isPayAction)?.created ?? call.now;
            if (report.stateNum !== STATE_NUM.APPROVED && call.now > `${paidAt.slice(0, 10)} ${CUT_OFF_TIME}`) {
                throw Refusal.notAllowed(`The payment of report "${iouReportID}" has gone to the bank.`);
            }
            const {currency} = report;
            const move = findMoveAfterPayment(actions);
            const details = {
                expenseReportID: iouReportID,
                amount: getAmountDue(report),
                currency,
                cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN,
                ...(move && {paidIn: getOriginalMessageOfType(move, ACTIONS.TYPE.CHANGE_POLICY)?.fromPolicyName ?? ''}),
            };
            const action = buildEvent(call.now, call.accountID, ACTIONS.TYPE.REIMBURSEMENT_DEQUEUED, 'canceled the payment', details, reportActionID);
            const unpaid = {...getUnpaidMove(call.records, report), isCancelledIOU: !move, isWaitingOnBankAccount: false};
            partExpenseFromPayment(call.records, report);
            cancelPaymentOf(call.records, iouReportID, call.now);
            takeStep(call, report, unpaid, action);
        },
    }),
];
