import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ReportAction, ReportActions} from '@/types';
import {getMember} from './getMember';

const NO_ACTIONS: ReportActions = Object.freeze({});

/** The actions of a report by their IDs. */
export function getAllReportActions(reportID: string | undefined): ReportActions {
    return getMember(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID) ?? NO_ACTIONS;
}

export function getReportAction(reportID: string | undefined, reportActionID: string | undefined): ReportAction | undefined {
    return reportActionID ? getAllReportActions(reportID)[reportActionID] : undefined;
}
