import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Report} from '@/types';
import {isExpenseReport, isGroupPolicy} from '../facts/kinds';
import {isPaid, isReportApproved, isReportPendingDeletion} from '../facts/states';
import {type GivenReports, getReport, getReportOrDraftReport} from './lookups';

/** Paid. */
export function isSettled(reportOrID: Maybe<Report | string>, reports?: GivenReports): boolean {
    return isPaid(typeof reportOrID === 'string' ? getReport(reportOrID, reports) : reportOrID);
}

export function isReportIDApproved(reportID: string | undefined): boolean {
    return isReportApproved({report: getReportOrDraftReport(reportID)});
}

export function isMoneyRequestReportPendingDeletion(reportID: string | undefined): boolean {
    return isReportPendingDeletion(getReport(reportID));
}

/** Every plan for groups is a paid one. */
export function isReportInGroupPolicy(report: Maybe<Report>): boolean {
    return isGroupPolicy(getPolicy(report?.policyID)?.type);
}

export function isPaidGroupPolicyExpenseReport(report: Maybe<Report>): boolean {
    return isExpenseReport(report) && isReportInGroupPolicy(report);
}
