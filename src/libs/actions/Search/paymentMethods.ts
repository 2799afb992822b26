/** How the user has paid before, which is how the results pay without asking. */
import {CONST} from '@/CONST';
import {getPaymentHabitKind} from '@/libs/model/PaymentUtils';
import {isIOUReport} from '@/libs/model/ReportUtils';
import type {LastPaymentMethod, LastPaymentMethods, Maybe, Report, ValueOf} from '@/types';
import {findSearchedReport} from './followStore';
import type {InvoicePaymentData} from './reportSteps';

const {INVOICE, LAST_USED} = CONST.LAST_PAYMENT_METHOD;

type ReportKind = ValueOf<typeof CONST.LAST_PAYMENT_METHOD>;

/** Under what the last payment of such a report is remembered. */
export function getReportType(reportID: Maybe<string>): ReportKind | undefined {
    const report = findSearchedReport(reportID);
    return report && getPaymentHabitKind(report);
}

function readLastPayment(policyID: Maybe<string>, methods: Maybe<LastPaymentMethods>, kind: ReportKind): LastPaymentMethod | undefined {
    // Debts between people belong to no workspace.
    const ofWorkspace = methods?.[policyID || CONST.POLICY.ID_FAKE];
    const last = typeof ofWorkspace === 'string' ? ofWorkspace : ofWorkspace?.[kind];
    return typeof last === 'string' ? {name: last} : (last ?? undefined);
}

/** A payment type, or the ID of the workspace through which a debt was paid. */
export function getLastPolicyPaymentMethod(policyID: Maybe<string>, methods: Maybe<LastPaymentMethods>, kind: ReportKind = LAST_USED): string | undefined {
    return readLastPayment(policyID, methods, kind)?.name || undefined;
}

export function getLastPolicyBankAccountID(policyID: Maybe<string>, methods: Maybe<LastPaymentMethods>): number | undefined {
    return readLastPayment(policyID, methods, INVOICE)?.bankAccountID;
}

export function getPayMoneyOnSearchInvoiceParams(
    policyID: string | undefined,
    payAsBusiness = false,
    bankAccountID?: number,
    paymentMethod?: string,
): InvoicePaymentData {
    return {policyID, payAsBusiness, bankAccountID, paymentMethod};
}

/** What a payment names, below zero where the owner owes it. The server pays no other amount than the one that was shown. */
export function getAmountToPay(report: Maybe<Report>): number {
    const stored = (report?.total ?? 0) - (report?.nonReimbursableTotal ?? 0);
    return isIOUReport(report) ? stored : 0 - stored;
}
