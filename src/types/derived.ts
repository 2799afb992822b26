import type {Errors, ReceiptError} from './errors';
import type {BrickRoadIndicator} from './options';
import type {Report} from './report';
import type {Transaction, TransactionViolation} from './transaction';

/** What many screens need to know of a report and would otherwise work out each for itself. */
export type ReportAttributes = {
    reportName: string;
    isEmpty?: boolean;
    isUnread?: boolean;
    brickRoadStatus?: BrickRoadIndicator;
    requiresAttention: boolean;
    reportErrors: Errors<string | ReceiptError>;
    oneTransactionThreadReportID?: string;
};

export type ReportAttributesDerivedValue = {
    /** By report ID. */
    reports: Record<string, ReportAttributes>;
    locale?: string | null;
};

/** By report ID. */
export type ReportTransactionsAndViolations = Record<
    string,
    {
        /** By member key of the expense. */
        transactions: Record<string, Transaction>;
        /** By member key of the violations. */
        violations: Record<string, TransactionViolation[]>;
    }
>;

/** By workspace ID, the reports by member key. */
export type OutstandingReportsByPolicyID = Record<string, Record<string, Report>>;
