import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getLinkedTransactionID, listActions} from '@/libs/model/ReportActionsUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;

function buildRemoval(reportID: string | undefined, shouldDeleteChildReports: boolean, visited: Set<string>): KorundUpdate[] {
    if (!reportID || visited.has(reportID)) {
        return [];
    }
    visited.add(reportID);
    const actions = listActions(getAllReportActions(reportID));
    const transactionIDs = new Set(actions.flatMap((action) => getLinkedTransactionID(action) ?? []));
    const dependentIDs = [...(shouldDeleteChildReports ? actions.map(({childReportID}) => childReportID) : []), getReport(reportID)?.iouReportID];
    return [
        setUpdate(memberKey(REPORT, reportID), null),
        setUpdate(memberKey(REPORT_ACTIONS, reportID), null),
        ...[...transactionIDs].map((transactionID) => setUpdate(memberKey(TRANSACTION, transactionID), null)),
        ...dependentIDs.flatMap((dependentID) => buildRemoval(dependentID, shouldDeleteChildReports, visited)),
    ];
}

/** Removes a report from this device, with its actions and expenses. The server isn't told. */
export function deleteReport(reportID: string | undefined, shouldDeleteChildReports = false): void {
    if (!reportID) {
        Log.warn('[Report] deleteReport called with no reportID');
        return;
    }
    Korund.update(buildRemoval(reportID, shouldDeleteChildReports, new Set()));
}
