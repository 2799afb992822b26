import {arePaymentsEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import type {Maybe, Policy, Report} from '@/types';
import {isExpenseReport} from './kinds';
import {isClosedReport, isProcessingReport, isReportApproved} from './states';

/** Whether a report still waits for its workspace, to be approved or paid. A payment that is on its way doesn't. */
export function isUnsettledReport(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    if (!report || !isExpenseReport(report) || report.isWaitingOnBankAccount) {
        return false;
    }
    const isDue = (report.total ?? 0) !== (report.nonReimbursableTotal ?? 0) && arePaymentsEnabled(policy);
    return isProcessingReport(report) || (isDue && (isReportApproved({report}) || isClosedReport(report)));
}
