import {CONST} from '@/CONST';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import {getPolicy} from '@/libs/records/policies';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Maybe, Policy, Report, TransactionParticipant} from '@/types';
import {getSpendOfReport, NO_SPEND, type SpendBreakdown} from '../facts/expenses';
import {isExpenseReport, isGroupPolicy, isInvoiceReport, isMoneyRequestReport} from '../facts/kinds';
import {isPaid} from '../facts/states';
import {isSelfDMOrSelfDMThread} from './chatKinds';
import {hasHeldExpenses} from './expenses';
import {type GivenReports, getReport, getReportTransactions} from './lookups';
import {isReportOwner} from './people';
import {isReportInGroupPolicy} from './states';

const {CREATE, INVOICE, SPLIT, SUBMIT} = CONST.IOU.TYPE;

const DIRECT_REIMBURSEMENT_CURRENCIES: readonly unknown[] = CONST.DIRECT_REIMBURSEMENT_CURRENCIES;

/** What has been spent on a report, or on the report that stands for a chat. */
export function getMoneyRequestSpendBreakdown(report: Maybe<Report>, reports?: GivenReports): SpendBreakdown {
    if (report?.iouReportID) {
        const linked = getReport(report.iouReportID, reports) ?? getReport(report.iouReportID);
        return linked ? getSpendOfReport(linked) : NO_SPEND;
    }
    return report && (isMoneyRequestReport(report) || isInvoiceReport(report)) ? getSpendOfReport(report) : NO_SPEND;
}

export type HeldAmounts = {nonHeldAmount: string; fullAmount: string; hasValidNonHeldAmount: boolean};

/** The two amounts between which somebody chooses who approves or pays a report with expenses on hold. */
export function getNonHeldAndFullAmount(report: Maybe<Report>, shouldExcludeNonReimbursables: boolean): HeldAmounts {
    const toSpend = (total = 0, nonReimbursable = 0) => {
        const stored = shouldExcludeNonReimbursables ? total - nonReimbursable : total;
        return isExpenseReport(report) ? 0 - stored : stored;
    };
    const full = toSpend(report?.total, report?.nonReimbursableTotal);
    const nonHeld = toSpend(report?.unheldTotal, report?.unheldNonReimbursableTotal);
    return {
        nonHeldAmount: convertToDisplayString(nonHeld, report?.currency),
        fullAmount: convertToDisplayString(full, report?.currency),
        hasValidNonHeldAmount: nonHeld !== full && (nonHeld >= 0 || (isExpenseReport(report) && Math.abs(nonHeld) !== Math.abs(full))),
    };
}

/** Whether the amount of a new expense may be below zero. Nobody can ask another person for less than nothing. */
export function shouldEnableNegative(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    iouType: string | undefined,
    participants: readonly TransactionParticipant[] = [],
): boolean {
    if (iouType === SPLIT || iouType === INVOICE) {
        return false;
    }
    const goesToPerson = participants.some(({isSender, isPolicyExpenseChat, accountID}) => !isSender && !isPolicyExpenseChat && accountID);
    return (
        isExpenseReport(report) ||
        isGroupPolicy(policy?.type) ||
        isSelfDMOrSelfDMThread(report) ||
        iouType === CREATE ||
        (!report && !policy && iouType === SUBMIT && !goesToPerson)
    );
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function canBeAutoReimbursed(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    if (policy?.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES || !isReportInGroupPolicy(report)) {
        return false;
    }
    const limit = policy.autoReimbursement?.limit ?? policy.autoReimbursementLimit ?? 0;
    const {reimbursableSpend, totalDisplaySpend} = getMoneyRequestSpendBreakdown(report);
    return totalDisplaySpend > 0 && Math.max(reimbursableSpend, totalDisplaySpend) <= limit && DIRECT_REIMBURSEMENT_CURRENCIES.includes(report?.currency);
}

/** An invoice of the user's has been paid, and its workspace has no account for what comes through the app. */
export function hasMissingInvoiceBankAccount(reportID: string | undefined): boolean {
    const report = getReport(reportID);
    return isInvoiceReport(report) && isPaid(report) && isReportOwner(report) && !getPolicy(report?.policyID)?.invoice?.bankAccount?.transferBankAccountID;
}

/** False while the server still has to work the total out, as when it converts a currency. */
export function hasUpdatedTotal(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    if (!report) {
        return true;
    }
    const transactions = getReportTransactions(report.reportID).filter((transaction) => !wasNeverMade(transaction));
    const needsConversion =
        transactions.some((transaction) => getCurrency(transaction) !== report.currency) ||
        (isExpenseReport(report) && !!report.pendingFields?.createChat && report.currency !== policy?.outputCurrency);
    const waitsForConversion = needsConversion && transactions.some((transaction) => transaction.pendingAction);
    const lacksUnheldTotal = report.unheldTotal === undefined && hasHeldExpenses(report.reportID);
    return !waitsForConversion && !lacksUnheldTotal && !report.pendingFields?.total;
}
