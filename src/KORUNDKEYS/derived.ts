import type {OutstandingReportsByPolicyID, ReportAttributes, ReportAttributesDerivedValue, ReportTransactionsAndViolations} from '@/types';
import {key} from './keys';

/** Records that the store computes from other records, in this order. */
export const DERIVED_KEYS = {
    REPORT_ATTRIBUTES: key<ReportAttributesDerivedValue>('reportAttributes'),
    REPORT_TRANSACTIONS_AND_VIOLATIONS: key<ReportTransactionsAndViolations>('reportTransactionsAndViolations'),
    OUTSTANDING_REPORTS_BY_POLICY_ID: key<OutstandingReportsByPolicyID>('outstandingReportsByPolicyID'),
    /** Read entry by entry, with the lookups of `libs/records/reportAttributes`. */
    ATTRIBUTES_BY_REPORT: key<Record<string, ReportAttributes>>('attributesByReport'),
    REPORT_NAMES: key<Record<string, string>>('reportNames'),
} as const;
