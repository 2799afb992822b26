import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Collection, CollectionKey} from '@/korund';
import {memberKey} from '@/korund';
import {getInvoiceReceiverPolicyID, isExpenseReport, isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isArchivedReport, isClosedReport} from '@/libs/model/ReportUtils/facts/states';
import {
    getMoneyStatusText,
    type MoneyReportOptions,
    buildReportNameFromParticipantNames as nameAfterParticipants,
} from '@/libs/model/ReportUtils/texts/namesByKind';
import {nameReport} from '@/libs/model/ReportUtils/texts/reportName';
import type {Maybe, PersonalDetailsList, Policy, Report, ReportActions, ReportAttributes, ReportNameValuePairs, Transaction} from '@/types';

export {generateArchivedReportName} from '@/libs/model/ReportUtils/texts/nameOfKind';
export {
    getGroupChatName,
    getInvoicePayerName,
    getInvoiceReportName,
    getInvoicesChatName,
    getPolicyExpenseChatName,
} from '@/libs/model/ReportUtils/texts/namesByKind';

const {COLLECTION} = KORUNDKEYS;

function pick<Value>(collection: Maybe<Collection<Value>>, key: CollectionKey<Value>, id: string | undefined): Value | undefined {
    return id ? collection?.[memberKey(key, id)] : undefined;
}

/**
 * Works out the name under which a report is shown. Screens read the result among the report's attributes.
 * The collections are for records that aren't in the store, such as a search result's: otherwise pass the report alone.
 */
export function computeReportName(
    report: Maybe<Report>,
    reports?: Maybe<Collection<Report>>,
    policies?: Maybe<Collection<Policy>>,
    transactions?: Maybe<Collection<Transaction>>,
    reportNameValuePairs?: Maybe<Collection<ReportNameValuePairs>>,
    personalDetailsList?: Maybe<PersonalDetailsList>,
    reportActions?: Maybe<Collection<ReportActions>>,
): string {
    const invoiceRoom = isInvoiceReport(report) ? pick(reports, COLLECTION.REPORT, report?.chatReportID) : report;
    return nameReport(report, {
        reports: reports ?? undefined,
        personalDetails: personalDetailsList,
        policy: pick(policies, COLLECTION.POLICY, report?.policyID),
        invoiceReceiverPolicy: pick(policies, COLLECTION.POLICY, getInvoiceReceiverPolicyID(invoiceRoom)),
        parentReportAction: pick(reportActions, COLLECTION.REPORT_ACTIONS, report?.parentReportID)?.[report?.parentReportActionID ?? ''],
        transactions:
            transactions && isExpenseReport(report) && isClosedReport(report)
                ? Object.values(transactions).filter((expense) => expense?.reportID === report?.reportID)
                : undefined,
        isReportArchived: reportNameValuePairs ? isArchivedReport(pick(reportNameValuePairs, COLLECTION.REPORT_NAME_VALUE_PAIRS, report?.reportID)) : undefined,
        shouldKeepEntities: true,
    });
}

/** The name that was worked out for a report, else the one that it is stored with. */
export function getReportName(report: Maybe<Report>, reportAttributes?: Record<string, Pick<ReportAttributes, 'reportName'>>): string {
    return report?.reportID ? reportAttributes?.[report.reportID]?.reportName || report.reportName || '' : '';
}

export function buildReportNameFromParticipantNames({
    report,
    personalDetailsList,
}: {
    report: Maybe<Report>;
    personalDetailsList?: Maybe<PersonalDetailsList>;
}): string {
    return nameAfterParticipants({report, personalDetails: personalDetailsList});
}

/** The title of an expense report comes as it is stored, with its HTML entities. */
export function getMoneyRequestReportName(options: MoneyReportOptions): string {
    return (isExpenseReport(options.report) && options.report?.reportName) || getMoneyStatusText(options);
}
