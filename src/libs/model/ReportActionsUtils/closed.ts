/*
 * Looks up a report's closing among its actions, once deprecated ones are dropped.
 */
import {CONST} from '@/CONST';
import type {ReportAction, ReportActions} from '@/types';
import {isActionOfType} from './accessors';
import {filterOutDeprecatedReportActions, getSortedReportActions} from './order';

/** The latest action that closed the report. */
export function getLastClosedReportAction(actions: ReportActions | null | undefined): ReportAction | undefined {
    // The sort puts the oldest first, so searching from the end meets the newest closing;
    // undefined if there is none.
    return getSortedReportActions(filterOutDeprecatedReportActions(actions)).findLast((action) => isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.CLOSED));
}
