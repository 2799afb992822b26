import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils/facts/states';
import {getAllPolicies} from '@/libs/records/policies';
import {getReportsOfOwner} from '@/libs/records/reports';
import {getReportSummariesForEmptyCheck, isUnfinishedReportOf, type ReportEmptyStateSummary, type ReportsOrSummaries} from '../facts/summaries';
import {getReportTransactions, type TransactionsByReport} from './lookups';

function getEmptyReports(reports: ReportsOrSummaries, accountID: number, transactionsByReport?: TransactionsByReport): ReportEmptyStateSummary[] {
    return getReportSummariesForEmptyCheck(reports).filter(
        (summary) =>
            isUnfinishedReportOf(summary, accountID) && getReportTransactions(summary.reportID, transactionsByReport).every(isTransactionPendingDelete),
    );
}

/** Whether somebody has a report without expenses in a workspace already. Without `reports`, the stored ones are meant. */
export function hasEmptyReportsForPolicy(
    reports: ReportsOrSummaries,
    policyID: string | undefined,
    accountID: number | undefined,
    transactionsByReport?: TransactionsByReport,
): boolean {
    if (!policyID || !accountID) {
        return false;
    }
    return getEmptyReports(reports ?? getReportsOfOwner(policyID, accountID), accountID, transactionsByReport).some((summary) => summary.policyID === policyID);
}

/** Without `reports`, the stored ones are meant. */
export function getPolicyIDsWithEmptyReportsForAccount(
    reports: ReportsOrSummaries,
    accountID: number | undefined,
    transactionsByReport?: TransactionsByReport,
): Record<string, true> {
    if (!accountID) {
        return {};
    }
    const candidates = reports ?? Object.values(getAllPolicies()).flatMap((policy) => getReportsOfOwner(policy.id, accountID));
    return Object.fromEntries(getEmptyReports(candidates, accountID, transactionsByReport).map(({policyID}) => [policyID, true]));
}
