import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getReportTransactions, getStoredViolations} from '@/libs/records/transactions';
import type {ReportTransactionsAndViolations} from '@/types';
import {createDerivedValueConfig} from './createDerivedValueConfig';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/** The expenses of one report and their stored violations, each by its key in the store. */
export function getTransactionsAndViolationsOfReport(reportID: string | undefined): ReportTransactionsAndViolations[string] {
    const entry: ReportTransactionsAndViolations[string] = {transactions: {}, violations: {}};
    for (const transaction of getReportTransactions(reportID)) {
        entry.transactions[memberKey(TRANSACTION, transaction.transactionID)] = transaction;
        const violations = getStoredViolations(transaction.transactionID);
        if (violations) {
            entry.violations[memberKey(TRANSACTION_VIOLATIONS, transaction.transactionID)] = violations;
        }
    }
    return entry;
}

/** The expenses and violations of all reports that have any. It walks over every expense after each change of one. */
export const transactionsAndViolationsConfig = createDerivedValueConfig({
    key: KORUNDKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS,
    compute() {
        const ofReports: ReportTransactionsAndViolations = {};
        for (const {reportID} of Object.values(Korund.getAll(TRANSACTION))) {
            if (reportID) {
                ofReports[reportID] ??= getTransactionsAndViolationsOfReport(reportID);
            }
        }
        return ofReports;
    },
});
