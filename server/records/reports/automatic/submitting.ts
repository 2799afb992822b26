import {CONST} from '@/CONST';
import {isSubmissionDay} from '@/libs/model/PolicyUtils/facts/submissionDays';
import {isInstantSubmitEnabled, isSubmissionAutomatic, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {getSubmittedState} from '@/libs/model/ReportUtils/facts/steps';
import {getCreatedDay} from '@/libs/model/TransactionUtils/facts/fields';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import type {Policy, Report, Transaction} from '@/types';
import type {Services} from '../../../Services';
import {getNextTime} from '../../chats/chats';
import {archive, isArchived} from '../../chats/closedChats';
import type {Records} from '../../Records';
import {exportByItself} from '../accountingExports';
import {buildStepAction, findFirstApprover} from '../expenseReports';
import {listExpenses} from '../reportPlaces';
import {hasProblems, lacksFields, waitsForCharge, wasRejected} from './doubts';
import {takeStep} from './takeStep';

const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;

/** Whoever took a report back submits it by hand, and so does whoever has something to mend in it. */
export function isDue({store}: Services, report: Report, policy: Policy, day: string): boolean {
    const expenses = listExpenses(store, report.reportID);
    const newest = expenses
        .flatMap((expense) => [
            getCreatedDay(expense),
            ...(expense.receipt?.reservationList ?? []).map(({end, start}) => (end?.date ?? start?.date ?? '').slice(0, 10)),
        ])
        .toSorted()
        .at(-1);
    return (
        report.type === TYPE.EXPENSE &&
        report.statusNum === STATUS_NUM.OPEN &&
        !report.hasReportBeenReopened &&
        !report.hasReportBeenRetracted &&
        !isArchived(store, report.reportID) &&
        !!newest &&
        isSubmissionDay(policy, day, newest)
    );
}

/** A receipt is still being read, or nothing is there but what waits for its charge. */
export const isWaiting = (records: Records, expenses: readonly Transaction[]) =>
    expenses.some(isReceiptBeingScanned) || expenses.every((expense) => waitsForCharge(records, expense));

function submit(services: Services, records: Records, report: Report, policy: Policy, now: string, managerID: number): void {
    const {ownerAccountID = 0, reportID} = report;
    const actionName = isSubmitAndClose(policy) ? ACTIONS.TYPE.SUBMITTED_AND_CLOSED : ACTIONS.TYPE.SUBMITTED;
    const action = buildStepAction(actionName, ownerAccountID, getNextTime(records, reportID, now), report);
    const move = {...getSubmittedState(policy), managerID, submitted: now};
    takeStep(records, report, move, action, {harvesting: true, workflow: policy.approvalMode});
    exportByItself(services, reportID);
}

export function submitByItself(services: Services, records: Records, report: Report, policy: Policy, now: string): void {
    const expenses = listExpenses(records.store, report.reportID);
    const managerID = findFirstApprover(records, policy, report.ownerAccountID ?? 0, expenses);
    // Nobody could approve it. Its owner sees it waiting, and an admin can name somebody else.
    const isBarred = policy.preventSelfApproval && !isSubmitAndClose(policy) && managerID === report.ownerAccountID;
    const isReady = isInstantSubmitEnabled(policy) || !(hasProblems(records, expenses) || lacksFields(records, report));
    if (isReady && !isBarred) {
        submit(services, records, report, policy, now, managerID);
    }
}

/**
 * What becomes of an open report whose owner leaves the workspace, or has left when it comes back: nobody can submit it any more. What they have claimed and
 * what the company has paid for goes to their approver as it is. The rest is theirs to claim elsewhere.
 */
export function settleDraft(services: Services, records: Records, report: Report, policy: Policy, now: string): void {
    const {hasReportBeenReopened, hasReportBeenRetracted, ownerAccountID = 0, reportID} = report;
    const expenses = listExpenses(records.store, reportID);
    const isClaimed = (isSubmissionAutomatic(policy) || hasReportBeenReopened) && !hasReportBeenRetracted;
    const isTheirs = !isClaimed || expenses.length === 0 || expenses.some((expense) => wasRejected(records, expense));
    if (isTheirs && !expenses.some(isManagedCardTransaction)) {
        archive(records, reportID, now);
    } else {
        submit(services, records, report, policy, now, findFirstApprover(records, policy, ownerAccountID, expenses));
    }
}
