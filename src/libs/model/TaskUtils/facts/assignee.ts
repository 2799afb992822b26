import type {Maybe, Report, ReportAction} from '@/types';

/** The message that announces a task knows whom it is for, also where the task itself is not on the device. */
export function getTaskAssigneeAccountID(taskReport: Maybe<Report>, parentReportAction?: Maybe<ReportAction>): number | undefined {
    return taskReport?.managerID || parentReportAction?.childManagerAccountID || undefined;
}
