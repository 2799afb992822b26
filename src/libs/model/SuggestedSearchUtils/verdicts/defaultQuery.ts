import {CONST} from '@/CONST';
import {isOpenExpenseReport} from '@/libs/model/ReportUtils/facts/states';
import {canApproveIOU, canIOUBePaid} from '@/libs/model/ReportUtils/rights/approveAndPay';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfType} from '@/libs/records/reports';
import type {Report} from '@/types';
import {getSuggestedQueries} from '../facts/queries';
import {getSuggestedSearchesVisibility, TODO_SEARCH_KEYS} from '../facts/visibility';

const {SEARCH_KEYS: KEY} = CONST.SEARCH;
const {EXPENSE, IOU} = CONST.REPORT.TYPE;

type ToDoKey = (typeof TODO_SEARCH_KEYS)[number];

/** Whether a report surely stands in a to-do. What waits for its export, only the search itself finds out. */
const HOLDS: Partial<Record<ToDoKey, (report: Report) => boolean>> = {
    [KEY.SUBMIT]: (report) => isOpenExpenseReport(report) && report.ownerAccountID === getCurrentUserAccountID() && !!report.transactionCount,
    [KEY.APPROVE]: (report) => canApproveIOU(report, getPolicy(report.policyID)),
    [KEY.PAY]: (report) => canIOUBePaid(report, getReport(report.chatReportID), getPolicy(report.policyID)),
};

/** The first to-do that holds something. When all seem empty, the first that there is. */
export function getDefaultToDo(): ToDoKey | undefined {
    const isVisible = getSuggestedSearchesVisibility(getCurrentUserEmail(), {}, getAllPolicies());
    const toDos = TODO_SEARCH_KEYS.filter((key) => isVisible[key]);
    const reports = [EXPENSE, IOU].flatMap(getReportsOfType);
    return toDos.find((key) => reports.some((report) => HOLDS[key]?.(report))) ?? toDos[0];
}

/** What the reports tab opens when it remembers no search: a to-do, else all expenses. */
export function getDefaultSearchQuery(): string {
    return getSuggestedQueries(getCurrentUserAccountID())[getDefaultToDo() ?? KEY.EXPENSES];
}
