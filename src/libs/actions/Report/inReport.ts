import type {Place} from '@/libs/actions/settings/buildFieldUpdates';
import type {Report} from '@/types';
import {mergeReportUpdate} from './actionUpdates';

/** The settings of a chat, for the marks of their rows. */
export function inReport(reportID: string): Place<Report> {
    return (change, marks) => [mergeReportUpdate(reportID, {...change, ...marks})];
}
