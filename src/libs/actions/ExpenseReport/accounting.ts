import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {recordAction} from '@/libs/actions/IOU/workflow/step';
import {buildOptimisticExportIntegrationAction, hasReachedBooks} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {ConnectionName} from '@/types';

/** Whoever exports a report that is in the books already has been asked about that. */
export function exportToIntegration(reportID: string, connectionName: ConnectionName): void {
    const action = buildOptimisticExportIntegrationAction(connectionName);
    const optimisticReportActions = JSON.stringify({[reportID]: action.reportActionID});
    const isAgain = hasReachedBooks(getAllReportActions(reportID), getReport(reportID));
    write(
        WRITE_COMMANDS.REPORT_EXPORT,
        {reportIDList: reportID, connectionName, type: 'MANUAL', optimisticReportActions, isAgain},
        recordAction(reportID, action, 'common.genericErrorMessage'),
    );
}

export function markAsManuallyExported(reportID: string, connectionName: ConnectionName): void {
    const action = buildOptimisticExportIntegrationAction(connectionName, true);
    const label = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName];
    write(
        WRITE_COMMANDS.MARK_AS_EXPORTED,
        {markedManually: true, data: JSON.stringify([{reportID, label, optimisticReportActionID: action.reportActionID}])},
        recordAction(reportID, action, 'common.genericErrorMessage'),
    );
}
