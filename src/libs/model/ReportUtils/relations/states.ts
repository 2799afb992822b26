import {CONST} from '@/CONST';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Report} from '@/types';
import {isExpenseReport, isGroupPolicy} from '../facts/kinds';
import {isPaid, isReportApproved, isReportPendingDeletion} from '../facts/states';
import {type GivenReports, getReport, getReportOrDraftReport} from './lookups';

/** Paid. */
export function isSettled(reportOrID: Maybe<Report | string>, reports?: GivenReports): boolean {
    return isPaid(typeof reportOrID === 'string' ? getReport(reportOrID, reports) : reportOrID);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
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

/**
 * Rooms are those of a shared workspace. One that isn't on this device is shared: it hasn't come yet, or the user is a guest there. Nor has the report come
 * itself in the first moments after a sign-in. In a chat without rooms a mention of one is shown as plain text.
 */
export function canMentionRoomsIn(report: Maybe<Report>): boolean {
    if (!report?.type) {
        return true;
    }
    const policy = getPolicy(report?.policyID);
    return policy ? isGroupPolicy(policy.type) : !!report.policyID && report.policyID !== CONST.POLICY.ID_FAKE;
}

export function isPaidGroupPolicyExpenseReport(report: Maybe<Report>): boolean {
    return isExpenseReport(report) && isReportInGroupPolicy(report);
}
