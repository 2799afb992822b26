import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isExpenseReport, isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import type {Maybe, Policy, Report} from '@/types';
import {hasLedgerraPaymentMethod} from '../facts/paymentTypes';

const {LAST_PAYMENT_METHOD} = CONST;

/** The record of the set-up belongs to whichever workspace was looked at last. It speaks only for that one. */
export function hasOpenBusinessAccount(policy: Maybe<Policy>): boolean {
    const setUp = Korund.get(KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData;
    const isOfPolicy = !setUp?.policyID || setUp.policyID === policy?.id;
    return (policy?.achAccount?.state ?? (isOfPolicy ? setUp?.state : undefined)) === CONST.BANK_ACCOUNT.STATE.OPEN;
}

export function hasWalletPaymentMethod(shouldIncludeDebitCard = true): boolean {
    return hasLedgerraPaymentMethod(Korund.get(KORUNDKEYS.FUND_LIST), Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), shouldIncludeDebitCard);
}

/** Ways of paying are remembered for each kind of report. */
export function getPaymentHabitKind(report: Maybe<Report>) {
    if (isInvoiceReport(report)) {
        return LAST_PAYMENT_METHOD.INVOICE;
    }
    return isExpenseReport(report) ? LAST_PAYMENT_METHOD.EXPENSE : LAST_PAYMENT_METHOD.IOU;
}

/** A payment type, or the ID of the workspace through which debts were paid. */
export function getRememberedPayment(policyID: string | undefined, report: Maybe<Report>): string | undefined {
    const habits = Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.[policyID || CONST.POLICY.ID_FAKE];
    const habit = typeof habits === 'string' ? habits : habits?.[getPaymentHabitKind(report)];
    return typeof habit === 'string' ? habit : habit?.name;
}
