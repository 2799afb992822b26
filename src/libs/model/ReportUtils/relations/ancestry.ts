import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey, untracked} from '@/korund';
import {Log} from '@/libs/base/Log';
import {isReportPreviewAction, isSentMoneyReportAction, isTransactionThread} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isCurrentActionUnread} from '@/libs/model/ReportActionsUtils/relations/displayList';
import {getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import type {Maybe, Report, ReportAction, ReportActions} from '@/types';
import {type GivenReports, getReport, getReportOrDraftReport, getThreadParentAction} from './lookups';

const {COLLECTION} = KORUNDKEYS;

export type Ancestor = {
    report: Report;
    /** The action from which the next report down hangs. */
    reportAction: ReportAction;
    shouldDisplayNewMarker: boolean;
};

export type StopAtAncestor = (reportAction: ReportAction, isNearest: boolean) => boolean;

/** Nearest parent first. */
export type AncestorIDs = {reportIDs: string[]; reportActionsIDs: string[]};

/** Notes a step of a walk upwards. False when the walk has been there before: damaged data can hang a report from itself. */
export function visitAncestor(visitedReportIDs: Set<string>, reportID: string): boolean {
    if (visitedReportIDs.has(reportID)) {
        untracked(() => Log.alert('Report ancestry cycle detected.', {reportID, ancestry: [...visitedReportIDs]}));
        return false;
    }
    visitedReportIDs.add(reportID);
    return true;
}

type RootInput = {report: Maybe<Report>; reports?: GivenReports; visitedReportIDs?: Set<string>};

/** The topmost report. A chain that is broken or runs in a circle has none. */
export function getRootParentReport({report, reports, visitedReportIDs = new Set()}: RootInput): Report | undefined {
    let current = report ?? undefined;
    while (current?.parentReportID) {
        current = visitAncestor(visitedReportIDs, current.reportID) ? getReportOrDraftReport(current.parentReportID, reports) : undefined;
    }
    return current;
}

/** The chain of reports from which a thread hangs, the topmost first. What is not among the given records comes from the store. */
export function getAncestors(
    report: Maybe<Report>,
    reports?: GivenReports,
    reportDrafts?: Maybe<Collection<Report>>,
    reportActions?: Maybe<Collection<ReportActions>>,
    shouldStop?: StopAtAncestor,
): Ancestor[] {
    const ancestors: Ancestor[] = [];
    const visited = new Set(report ? [report.reportID] : []);
    let current = report;
    while (current?.parentReportID && current.parentReportActionID && visitAncestor(visited, current.parentReportID)) {
        const {parentReportID, parentReportActionID} = current;
        const reportAction = reportActions?.[memberKey(COLLECTION.REPORT_ACTIONS, parentReportID)]?.[parentReportActionID] ?? getThreadParentAction(current);
        const parent = getReportOrDraftReport(parentReportID, reports, reportDrafts?.[memberKey(COLLECTION.REPORT_DRAFT, parentReportID)]);
        if (!reportAction || !parent || shouldStop?.(reportAction, ancestors.length === 0)) {
            break;
        }
        ancestors.unshift({report: parent, reportAction, shouldDisplayNewMarker: isCurrentActionUnread(parent, reportAction)});
        current = parent;
    }
    return ancestors;
}

function leadsToMoney(action: ReportAction): boolean {
    return (isTransactionThread(action) && !isSentMoneyReportAction(action)) || isReportPreviewAction(action);
}

/** The actions above a report. The walk ends below an expense or an expense report, unless it is told to include them. */
export function getAllAncestorReportActionIDs(report: Maybe<Report>, includeTransactionThread = false): AncestorIDs {
    const ancestorIDs: AncestorIDs = {reportIDs: [], reportActionsIDs: []};
    const visited = new Set(report ? [report.reportID] : []);
    let current = report;
    while (current?.parentReportID && visitAncestor(visited, current.parentReportID)) {
        const action = getThreadParentAction(current);
        if (!action || (!includeTransactionThread && leadsToMoney(action))) {
            break;
        }
        ancestorIDs.reportIDs.push(current.parentReportID);
        ancestorIDs.reportActionsIDs.push(action.reportActionID);
        current = getReportOrDraftReport(current.parentReportID);
    }
    return ancestorIDs;
}

/** Where an action that a report shows is stored: a thread shows its parent action, a report with one expense that expense's thread. */
export function getOriginalReportID(reportID: string | undefined, reportAction: Maybe<ReportAction>): string | undefined {
    if (!reportID || getReportAction(reportID, reportAction?.reportActionID)) {
        return reportID || undefined;
    }
    const report = getReport(reportID);
    if (String(reportAction?.childReportID) === reportID) {
        return report?.parentReportID;
    }
    return getOneTransactionThreadReportID(report, getReport(report?.chatReportID), getAllReportActions(reportID)) ?? reportID;
}
