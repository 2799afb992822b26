import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ReportTransactionsAndViolations, Transaction, TransactionViolations} from '@/types';
import {ComputedRecord} from './ComputedRecord';
import {createDerivedValueConfig} from './createDerivedValueConfig';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

type Entry = ReportTransactionsAndViolations[string];

/** What each report has, and where each expense was at the last computation. */
const ofReports = new ComputedRecord<Entry>();
const parts = new Map<string, {transactions: ComputedRecord<Transaction>; violations: ComputedRecord<TransactionViolations>}>();
const reportIDs = new Map<string, string>();

/** By report, its expenses and what is wrong with them. */
export const transactionsAndViolationsConfig = createDerivedValueConfig({
    key: KORUNDKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS,
    dependencies: [TRANSACTION, TRANSACTION_VIOLATIONS],
    compute([transactions = {}, violations = {}], {currentValue, changes}): ReportTransactionsAndViolations {
        if (!currentValue) {
            ofReports.clear();
            parts.clear();
            reportIDs.clear();
        }
        const changedKeys = new Set(currentValue ? changes.get(TRANSACTION) : Object.keys(transactions));
        for (const key of changes.get(TRANSACTION_VIOLATIONS) ?? []) {
            changedKeys.add(key.replace(TRANSACTION_VIOLATIONS, TRANSACTION));
        }

        const changedReports = new Set<string>();
        const place = (reportID: string, key: string, transaction: Transaction | undefined) => {
            const ofReport = parts.get(reportID) ?? {transactions: new ComputedRecord<Transaction>(), violations: new ComputedRecord<TransactionViolations>()};
            parts.set(reportID, ofReport);
            const violationsKey = key.replace(TRANSACTION, TRANSACTION_VIOLATIONS);
            ofReport.transactions.set(key, transaction);
            ofReport.violations.set(violationsKey, transaction && violations[violationsKey]);
            changedReports.add(reportID);
        };
        for (const key of changedKeys) {
            const transaction = transactions[key];
            const oldReportID = reportIDs.get(key);
            const reportID = transaction?.reportID;
            if (oldReportID && oldReportID !== reportID) {
                place(oldReportID, key, undefined);
                reportIDs.delete(key);
            }
            if (reportID) {
                place(reportID, key, transaction);
                reportIDs.set(key, reportID);
            }
        }

        for (const reportID of changedReports) {
            const ofReport = parts.get(reportID);
            if (ofReport?.transactions.size) {
                ofReports.set(reportID, {transactions: ofReport.transactions.toRecord(), violations: ofReport.violations.toRecord()});
            } else {
                ofReports.set(reportID, undefined);
                parts.delete(reportID);
            }
        }
        return ofReports.toRecord();
    },
});
