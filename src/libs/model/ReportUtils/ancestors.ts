/*
 * Climbs from a report to the reports above it by the pair of parent report ID and parent action
 * ID. A step counts only if both the action and the parent are found, the parent among the reports
 * first and then among the drafts. The climb ends at the first gap, at the caller's stop, or when
 * a parent ID comes up again.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {isCurrentActionUnread} from '@/libs/model/ReportActionsUtils';
import type {Report, ReportAction, ReportActions} from '@/types';

export type Ancestor = {
    report: Report;
    /** The action from which the next report down hangs. */
    reportAction: ReportAction;
    shouldDisplayNewMarker: boolean;
};

/**
 * Returning true leaves out this ancestor and whatever lies above it.
 */
export type StopAtAncestor = (reportAction: ReportAction, isNearest: boolean) => boolean;

type MaybeCollection<Value> = Collection<Value> | null | undefined;

/** The chain of reports from which a thread hangs, the topmost first. */
export function getAncestors(
    report: Report | undefined,
    reports: MaybeCollection<Report>,
    reportDrafts: MaybeCollection<Report>,
    reportActions: MaybeCollection<ReportActions>,
    shouldStop: StopAtAncestor = () => false,
): Ancestor[] {
    const ancestors: Ancestor[] = [];
    const visited = new Set<string>();
    let current = report;
    while (current?.parentReportID && current.parentReportActionID && !visited.has(current.parentReportID)) {
        const {parentReportID, parentReportActionID} = current;
        // Wrong data may hang a report from itself.
        visited.add(parentReportID);
        const actions = reportActions?.[memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, parentReportID)];
        const reportAction = actions?.[parentReportActionID];
        const parent =
            reports?.[memberKey(KORUNDKEYS.COLLECTION.REPORT, parentReportID)] ?? reportDrafts?.[memberKey(KORUNDKEYS.COLLECTION.REPORT_DRAFT, parentReportID)];
        if (!reportAction || !parent || shouldStop(reportAction, ancestors.length === 0)) {
            break;
        }
        // Adding at the front puts the topmost first. The list is still empty at the first step,
        // which is how `shouldStop` learns that the ancestor is the nearest.
        ancestors.unshift({report: parent, reportAction, shouldDisplayNewMarker: isCurrentActionUnread(parent, reportAction, actions)});
        current = parent;
    }
    return ancestors;
}
