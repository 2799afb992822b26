import type {Report, ReportAction} from '@/types';
import type {Records} from '../../Records';
import {moveExpenseReport} from '../expenseReports';
import {letAdminsFollow} from '../reportPlaces';

export function takeStep(records: Records, report: Report, move: Partial<Report>, action: ReportAction, details: object): void {
    letAdminsFollow(records, report);
    const {managerID, stateNum, statusNum} = report;
    moveExpenseReport(
        records,
        records.store.getReport(report.reportID) ?? report,
        {managerID, stateNum, statusNum, ...move},
        // The action is of a kind that takes these.
        {...action, originalMessage: {...action.originalMessage, ...details}},
    );
}
