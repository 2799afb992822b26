/*
 * Words actions about money: the provisional message of an action, its one-line summary, the title
 * of an expense's thread and the note on a deleted expense. The provisional message is built from
 * plain arguments, while the others read an action's original message and its transaction. Summary
 * and title each run through ordered checks in which the first match returns, so moving a check
 * changes the text. They share the helpers that format the amount and name the expense, and the
 * title of sent money is the summary itself. Nothing is kept between calls.
 */
import {CONST} from '@/CONST';
import {escapeText} from '@/common/htmlEntities';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isPayAction, isSentMoneyReportAction, isSplitBillAction, isTrackExpenseAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction, isReversedTransaction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getTextFromHtml} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {getAmount, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {isAmountUnread, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import {getMerchant, getMerchantOrDescription} from '@/libs/model/TransactionUtils/relations/merchant';
import {hasMissingLumireadFields} from '@/libs/model/TransactionUtils/relations/requiredFields';
import {getPolicy} from '@/libs/records/policies';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Message, OriginalMessageIOU, Report, ReportAction, Transaction} from '@/types';
import {isExpenseReport, isInvoiceReport} from '../facts/kinds';
import {isReportApproved} from '../facts/states';
import {getLinkedTransaction} from '../relations/expenses';
import {type GivenReports, getReportOrDraftReport} from '../relations/lookups';
import {isSettled} from '../relations/states';
import {getMoneyRequestSpendBreakdown, hasMissingInvoiceBankAccount} from '../relations/totals';
import {getPendingAmountText} from './pendingAmounts';

const {TYPE} = CONST.REPORT.ACTIONS;
const {CREATE, TRACK, SPLIT, DELETE, PAY} = CONST.IOU.REPORT_ACTION_TYPE;
const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;

/**
 * A missing flag counts as personal. The provisional message and the summary of a payment both
 * take their key from here, which keeps their wording the same.
 */
const getInvoicePaymentKey = (isAsBusiness: boolean | undefined) => (isAsBusiness ? 'iou.settleInvoiceBusiness' : 'iou.settleInvoicePersonal');

/** What an action about money says until the server has answered. It is English, as the server's own text will be. */
export function getIOUReportActionMessage(
    iouReportID: string | undefined,
    type: string,
    total: number,
    comment: string,
    currency: string,
    paymentType = '',
    isSettlingUp = false,
    bankAccountID?: number,
    payAsBusiness = false,
    /** The end of the account's number. Where that isn't known, its ID tells it from others. */
    lastFour = String(bankAccountID ?? '').slice(-4),
): Message[] {
    const report = getReportOrDraftReport(iouReportID);
    // A payment shows the total that the report itself adds up to, and `total` only when the
    // report isn't found. Other types show `total` as it was passed.
    const amount = convertToDisplayString(type === PAY && report?.reportID ? getMoneyRequestSpendBreakdown(report).totalDisplaySpend : total, currency);
    // The space belongs to the phrase, so without a comment no stray space is left: "submitted
    // $12.00 for lunch" or "submitted $12.00".
    const forComment = comment ? ` for ${comment}` : '';

    // Sending money keeps the comment; settling up drops it. Any payment type but the two named
    // here, including the empty default, reads as paid elsewhere.
    const describePayment = () => {
        const how = paymentType === VBBA || paymentType === LEDGERRA ? ' with Ledgerra' : ' elsewhere';
        if (!isSettlingUp) {
            return `sent ${amount}${forComment}${how}`;
        }
        if (!isInvoiceReport(report)) {
            return `paid ${amount}${how}`;
        }
        // Unless the caller gives `lastFour`, it is cut from the bank account's ID: 1234567 gives
        // "4567", 12 gives "12", and no ID gives an empty string.
        return paymentType === ELSEWHERE
            ? translateLocal('iou.payElsewhere', {formattedAmount: amount})
            : translateLocal(getInvoicePaymentKey(payAsBusiness), amount, lastFour);
    };
    // The entries are functions, so that only the text asked for is built; a payment's wording,
    // for one, needs checks that the other types can skip.
    const texts: Record<string, () => string> = {
        [TYPE.APPROVED]: () => `approved ${amount}`,
        [TYPE.FORWARDED]: () => `approved ${amount}`,
        [TYPE.UNAPPROVED]: () => `unapproved ${amount}`,
        [TYPE.SUBMITTED]: () => translateLocal('iou.expenseAmount', {formattedAmount: amount}),
        [CREATE]: () => `submitted ${amount}${forComment}`,
        [TRACK]: () => `tracking ${amount}${forComment}`,
        [SPLIT]: () => `split ${amount}${forComment}`,
        [DELETE]: () => `deleted the ${amount} expense${forComment}`,
        [PAY]: describePayment,
    };
    // A type that isn't in the table still produces a message, with empty text.
    const text = texts[type]?.() ?? '';
    // The comment is typed by a user, so it is escaped for `html`, while `text` keeps it as
    // written.
    return [{html: escapeText(text), text, isEdited: false, type: CONST.REPORT.MESSAGE.TYPE.COMMENT}];
}

/** Positive for money that was spent, whichever sign the report stores it with. */
function formatExpenseAmount(transaction: Maybe<Transaction>, report: Maybe<Report>): string {
    // An unreported expense is recognised by a reserved report ID, and `getAmount` is told so
    // besides the kind of report.
    const isUnreported = transaction?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
    return convertToDisplayString(getAmount(transaction, isExpenseReport(report), isUnreported), getCurrency(transaction));
}

/**
 * Narrows the payment type step by step: elsewhere, then anything that is neither of the two
 * account types, then invoices. What is left was paid from the workspace's account.
 */
function getPaymentText(payment: Partial<OriginalMessageIOU>, policyID: string | undefined): string {
    const {paymentType, automaticAction, payAsBusiness, IOUReportID} = payment;
    if (paymentType === ELSEWHERE) {
        return translateLocal(hasMissingInvoiceBankAccount(IOUReportID) ? 'iou.payerSettledWithMissingBankAccount' : 'iou.paidElsewhere', '');
    }
    // Also catches a missing payment type. Below this point only the two account types remain,
    // which the two-way choices further down rely on.
    if (paymentType !== LEDGERRA && paymentType !== VBBA) {
        return translateLocal('iou.payerPaidAmount', '', '');
    }
    if (isInvoiceReport(getReportOrDraftReport(IOUReportID))) {
        // The workspace is the one that was paid, so its own account says nothing.
        return translateLocal(getInvoicePaymentKey(payAsBusiness), '', payment.lastFour ?? '');
    }
    // "000123456789" gives "6789". If the policy, its account or the number is missing, the digits
    // are left empty.
    const lastFour = getPolicy(policyID)?.achAccount?.accountNumber?.slice(-4) ?? '';
    // Two questions give four texts: by hand or automatic, and which payment type. Only the bank
    // account texts carry digits.
    if (!automaticAction) {
        return paymentType === LEDGERRA ? translateLocal('iou.paidWithLedgerra', '') : translateLocal('iou.businessBankAccount', '', lastFour);
    }
    return paymentType === LEDGERRA
        ? translateLocal('iou.automaticallyPaidWithLedgerra', '')
        : translateLocal('iou.automaticallyPaidWithBusinessBankAccount', '', lastFour);
}

/** An action about money in one line. The workspace of `report` has the bank account that paid. */
export function getIOUReportActionDisplayMessage(action: Maybe<ReportAction>, transaction?: Maybe<Transaction>, report?: Maybe<Report>): string {
    if (action?.actionName !== TYPE.IOU) {
        return '';
    }
    // An action without an original message goes on with an empty object, so its fields read as
    // undefined.
    const details: Partial<OriginalMessageIOU> = getOriginalMessageOfType(action, TYPE.IOU) ?? {};
    // Payments leave first because their text depends on how they were paid; the transaction isn't
    // needed for them.
    if (isPayAction(action)) {
        return getPaymentText(details, report?.policyID);
    }
    // A pending text replaces the whole line, whatever the report's state. Without a transaction
    // this step is skipped.
    const pendingAmount = transaction && getPendingAmountText(getAmount(transaction), [transaction]);
    if (pendingAmount) {
        return pendingAmount;
    }
    const iouReport = getReportOrDraftReport(details.IOUReportID);
    const formattedAmount = formatExpenseAmount(transaction, iouReport);
    // Asked before approval, so a report that is both settled and approved reads as settled.
    if (isSettled(iouReport)) {
        return translateLocal('iou.payerSettled', formattedAmount);
    }
    if (isReportApproved({report: iouReport})) {
        return translateLocal('iou.approvedAmount', formattedAmount);
    }
    // The expense's name appears only from here on; the settled and approved texts give just the
    // amount.
    const expense = {formattedAmount, comment: nameExpense(transaction)};
    if (isSplitBillAction(action)) {
        return translateLocal('iou.didSplitAmount', expense);
    }
    return translateLocal(isTrackExpenseAction(action) ? 'iou.trackedAmount' : 'iou.expenseAmount', expense);
}

/** A description is stored as markup. A merchant is not, and would lose whatever looks like a tag. */
function nameExpense(transaction: Maybe<Transaction>): string {
    const name = getMerchantOrDescription(transaction);
    // Comparing with the merchant shows which of the two was chosen. Where merchant and
    // description are the same text, it is kept as it is.
    return name === getMerchant(transaction) ? name : getTextFromHtml(name);
}

/**
 * Without `reportAction` the first of `transactions` is taken; with it, the list is where the
 * linked transaction may be found.
 */
type ExpenseThread = {reportAction?: Maybe<ReportAction>; transactions?: readonly Transaction[]; reports?: GivenReports};

/** The title of an expense's thread. */
export function getTransactionReportName({reportAction, transactions, reports}: ExpenseThread): string {
    // Comes before the check for deletion, so an action that counts as both is titled as reversed.
    if (isReversedTransaction(reportAction)) {
        return translateLocal('parentReportAction.reversedTransaction');
    }
    if (isDeletedAction(reportAction)) {
        return translateLocal('parentReportAction.deletedExpense');
    }
    const transaction = reportAction ? getLinkedTransaction(reportAction, transactions) : transactions?.[0];
    // A transaction object without an ID counts as no transaction.
    if (!transaction?.transactionID) {
        return translateLocal(isTrackExpenseAction(reportAction) ? 'iou.createExpense' : 'iou.expense');
    }
    // Must precede the check for missing details: a receipt that is still being read may lack
    // those fields too, and would be reported as incomplete.
    if (isScanning(transaction)) {
        return translateLocal('iou.receiptScanning', {count: 1});
    }
    const report = getReportOrDraftReport(transaction.reportID, reports);
    if (hasMissingLumireadFields(transaction, report) || isAmountUnread(transaction)) {
        return translateLocal('iou.receiptMissingDetails');
    }
    // Both conditions are needed. While waypoints are fetched, an expense that already has a
    // proper merchant keeps its ordinary title.
    if (isFetchingWaypointsFromServer(transaction) && getMerchant(transaction) === translateLocal('iou.fieldPending')) {
        return translateLocal('iou.fieldPending');
    }
    if (isSentMoneyReportAction(reportAction)) {
        return getIOUReportActionDisplayMessage(reportAction, transaction);
    }
    return translateLocal('iou.threadExpenseReportName', {formattedAmount: formatExpenseAmount(transaction, report), comment: nameExpense(transaction)});
}

/**
 * An action without an original message still gets a text, with amount zero and no merchant.
 * Subtracting from zero turns -1200 into 1200 and, unlike a minus sign, leaves a missing amount at
 * 0 and not at negative zero.
 */
export function getDeletedTransactionMessage(action: Maybe<ReportAction>): string {
    const expense = getOriginalMessageOfType(action, TYPE.DELETED_TRANSACTION);
    // Reports store what was spent below zero.
    const amount = convertToDisplayString(0 - (expense?.amount ?? 0), expense?.currency || undefined);
    return translateLocal('iou.deletedTransaction', {amount, merchant: expense?.merchant ?? ''});
}
