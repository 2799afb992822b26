/*
 * Derives whether a task is open, canceled or completed from its report's state, with cancellation
 * also read from the message that announced it. A canceled task never counts as open.
 */
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import type {Maybe, Report, ReportAction} from '@/types';
import {isTaskReport} from './kinds';
import {isClosedReport, isOpenReport, isReportApproved} from './states';

/** The device marks the task and the message that announced it; the server closes it. */
export function isCanceledTaskReport(report: Maybe<Report>, parentReportAction?: Maybe<ReportAction>): boolean {
    return (
        isTaskReport(report) &&
        (!!report?.isDeletedParentAction || isClosedReport(report) || !!getReportActionMessage(parentReportAction)?.isDeletedParentAction)
    );
}

/**
 * Pass the parent action where there is one, since a deletion marked only on its message would
 * otherwise go unnoticed here.
 */
export function isOpenTaskReport(report: Maybe<Report>, parentReportAction?: Maybe<ReportAction>): boolean {
    return isTaskReport(report) && isOpenReport(report) && !isCanceledTaskReport(report, parentReportAction);
}

export function isCompletedTaskReport(report: Maybe<Report>): boolean {
    return isTaskReport(report) && isReportApproved({report});
}
