import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {isInstantSubmitEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {getFocusedReportID} from '@/libs/records/place';
import {getPolicy} from '@/libs/records/policies';
import {getReportNameValuePairs, getReportsOfOwner} from '@/libs/records/reports';
import type {Maybe, Report, ReportNameValuePairs} from '@/types';
import {isExpenseReport} from '../facts/kinds';
import {getCreationReportErrors, isArchivedReport, isOpenExpenseReport, isProcessingReport} from '../facts/states';
import {hasForwardedAction} from './expenses';
import {type GivenReports, getReport, isReportIDArchived} from './lookups';
import {isReportOwner} from './people';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

type GivenPairs = Maybe<Collection<ReportNameValuePairs>>;

/** An open report of a workspace that is gone: nobody else has a say in it any more, and its owner can take the expenses elsewhere. */
export function isLeftToOwner(report: Maybe<Report>): boolean {
    return isOpenExpenseReport(report) && isReportOwner(report) && isReportIDArchived(report?.reportID);
}

/** A report of a workspace that the user has left. What was handed in there can only be read. */
export function isLeftBehind(report: Maybe<Report>): boolean {
    return isExpenseReport(report) && !!report?.policyID && !getPolicy(report.policyID) && isReportIDArchived(report.chatReportID) && !isLeftToOwner(report);
}

/** An expense report whose workspace is gone, or was left by the user: there is little to do with it any more. */
export function hasLostWorkspace(report: Maybe<Report>, nameValuePairs = getReportNameValuePairs(report?.reportID)): boolean {
    return isExpenseReport(report) && (isArchivedReport(nameValuePairs) || isLeftBehind(report));
}

/** Whether an expense report of this workspace can still take expenses. */
export function isReportOutstanding(report: Maybe<Report>, policyID: string | undefined, nameValuePairs?: GivenPairs, allowSubmitted = true): boolean {
    if (!report || !isExpenseReport(report) || report.policyID !== policyID || report.stateNum === undefined || report.statusNum === undefined) {
        return false;
    }
    const doSubmittedCount = allowSubmitted || isInstantSubmitEnabled(getPolicy(policyID)) || isProcessingReport(getReport(getFocusedReportID()));
    const isEarlyEnough = doSubmittedCount
        ? report.stateNum <= STATE_NUM.SUBMITTED && report.statusNum <= STATUS_NUM.SUBMITTED
        : report.stateNum < STATE_NUM.SUBMITTED && report.statusNum < STATUS_NUM.SUBMITTED;
    if (!isEarlyEnough || getCreationReportErrors(report) || hasForwardedAction(report.reportID)) {
        return false;
    }
    return nameValuePairs
        ? !isArchivedReport(nameValuePairs[memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, report.reportID)])
        : !isReportIDArchived(report.reportID);
}

/** The reports to which an expense of this owner can be moved. */
export function getOutstandingReportsForUser(
    policyID: string | undefined,
    ownerAccountID: number | undefined,
    reports?: GivenReports,
    nameValuePairs?: GivenPairs,
    allowSubmitted = true,
): Report[] {
    return Object.values<Report>(reports ?? getReportsOfOwner(policyID, ownerAccountID)).filter(
        (report) =>
            report.ownerAccountID === ownerAccountID &&
            report.pendingFields?.preview !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE &&
            isReportOutstanding(report, policyID, nameValuePairs, allowSubmitted),
    );
}
