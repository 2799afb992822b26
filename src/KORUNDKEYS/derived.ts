import type {OutstandingReportsByPolicyID, ReportAttributesDerivedValue, ReportTransactionsAndViolations} from '@/types';
import {key} from './keys';

/** Records that the store computes from other records, in this order. */
export const DERIVED_KEYS = {
    REPORT_ATTRIBUTES: key<ReportAttributesDerivedValue>('reportAttributes'),
    REPORT_TRANSACTIONS_AND_VIOLATIONS: key<ReportTransactionsAndViolations>('reportTransactionsAndViolations'),
    OUTSTANDING_REPORTS_BY_POLICY_ID: key<OutstandingReportsByPolicyID>('outstandingReportsByPolicyID'),
} as const;
