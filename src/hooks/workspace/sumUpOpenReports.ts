import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {arePaymentsEnabled} from '@/libs/model/PolicyUtils';
import {
    getInvoiceReceiverPolicyID,
    getMoneyRequestSpendBreakdown,
    isInvoiceReport,
    isProcessingReport,
    isReportIDArchived,
    isUnsettledReport,
} from '@/libs/model/ReportUtils';
import {getReportsOfChat, getReportsOfChatType, getReportsOfPolicy} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatList} from '@/libs/text/Localize';
import type {Policy, Report} from '@/types';

/** One sum for each currency. */
export function formatSums(amounts: ReadonlyArray<{amount: number; currency: string | undefined}>): string {
    const sums = new Map<string, number>();
    for (const {amount, currency = CONST.CURRENCY.USD} of amounts) {
        sums.set(currency, (sums.get(currency) ?? 0) + amount);
    }
    return formatList([...sums].map(([currency, sum]) => convertToDisplayString(sum, currency)));
}

type Sum = {count: number; amount: string};

function sumUp(reports: readonly Report[], policy: Policy): Sum | undefined {
    // After a change of currency some are still in the former one.
    const amounts = reports.map((report) => ({
        amount: getMoneyRequestSpendBreakdown(report).totalDisplaySpend,
        currency: report.currency ?? policy.outputCurrency,
    }));
    return reports.length > 0 ? {count: reports.length, amount: formatSums(amounts)} : undefined;
}

/**
 * How many reports of a workspace are still to be approved or paid, and what they come to. Nothing where there are none.
 * @param ownerIDs only those of these people
 */
export function sumUpOpenReports(policy: Policy, ownerIDs?: ReadonlyArray<number | undefined>): Sum | undefined {
    return sumUp(
        getReportsOfPolicy(policy.id).filter((report) => (!ownerIDs || ownerIDs.includes(report.ownerAccountID)) && isUnsettledReport(report, policy)),
        policy,
    );
}

/** What customers still have to pay to a workspace, and what it has to pay others itself. */
export function sumUpUnpaidInvoices(policy: Policy): Sum | undefined {
    const ownRooms = getReportsOfChatType(CONST.REPORT.CHAT_TYPE.INVOICE).filter((room) => getInvoiceReceiverPolicyID(room) === policy.id);
    const reports = new Set([...getReportsOfPolicy(policy.id), ...ownRooms.flatMap(({reportID}) => getReportsOfChat(reportID))]);
    const isUnpaid = (report: Report) => isInvoiceReport(report) && isProcessingReport(report) && !isReportIDArchived(report.chatReportID);
    return sumUp([...reports].filter(isUnpaid), policy);
}

/** For the question before these people leave a workspace. Whoever approves may still have something to ask them. */
export function describeOpenReportsOf(accountIDs: ReadonlyArray<number | undefined>, policy: Policy, translate: Translate): string | undefined {
    const reports = arePaymentsEnabled(policy) ? sumUpOpenReports(policy, accountIDs) : undefined;
    return reports && translate('workspace.people.removeWithOpenReportsPrompt', reports);
}
