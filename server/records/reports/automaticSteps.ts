import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {getCreatedDay} from '@/libs/model/TransactionUtils/facts/fields';
import type {Policy, Report, ReportAction, Transaction} from '@/types';
import type {Services} from '../../Services';
import {isArchived} from '../chats/closedChats';
import {doEachOwnDay} from '../eachDay';
import type {Records} from '../Records';
import {exportByItself} from './accountingExports';
import {approveByItself} from './automatic/approving';
import {payByItself} from './automatic/paying';
import {isDue, isWaiting, settleDraft, submitByItself} from './automatic/submitting';
import {policyOf} from './moneyReports';
import {refreshExpenseReport} from './refreshExpenseReport';
import {listExpenses} from './reportPlaces';

/*
 * When a workspace takes the next step of a report by itself, as far as its settings say:
 *
 * - It submits a report when the owner's day is over, on the days of its schedule, and at once when the owner leaves.
 * - It approves a report as soon as the owner has submitted it, and pays it as soon as it is approved.
 * - Where something was missing at that moment, it looks again when the owner's day is over. Until then they may not be through with correcting it.
 * - A person decides about what a person has taken back, moved, passed on or begun to approve, about what somebody has left behind, and about what was
 *   submitted or approved when the workspace did less by itself than now.
 */

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;
const DAY_MS = 24 * 60 * 60 * 1000;

/** The step that has brought a report where it is. None for one that began as submitted. */
function findLastStep({store}: Services, reportID: string): ReportAction | undefined {
    const {APPROVED, CHANGE_POLICY, FORWARDED, IOU, MOVED, REROUTE, SUBMITTED, TAKE_CONTROL, UNAPPROVED} = ACTIONS.TYPE;
    const steps = store.actions.listNamed(reportID, APPROVED, CHANGE_POLICY, FORWARDED, IOU, MOVED, REROUTE, SUBMITTED, TAKE_CONTROL, UNAPPROVED);
    return findNewestAction(steps, (action) => action.actionName !== IOU || isPayAction(action));
}

function continueByItself(services: Services, records: Records, report: Report, now: string): void {
    const policy = policyOf(records, report);
    if (report.type !== TYPE.EXPENSE || !policy) {
        return;
    }
    const lastStep = findLastStep(services, report.reportID)?.actionName ?? ACTIONS.TYPE.SUBMITTED;
    if (report.statusNum === STATUS_NUM.SUBMITTED && lastStep === ACTIONS.TYPE.SUBMITTED && !isSubmitAndClose(policy)) {
        approveByItself(records, report, policy, now);
    } else if (report.statusNum === STATUS_NUM.APPROVED && lastStep === ACTIONS.TYPE.APPROVED) {
        payByItself(records, report, policy, now);
    }
    if (services.store.getReport(report.reportID)?.statusNum !== report.statusNum) {
        exportByItself(services, report.reportID);
    }
}

/** Whoever submits it for its owner need not know whether they are through. */
function hasJustMoved(services: Services, {ownerAccountID, reportID, statusNum}: Report, since: string): boolean {
    const step = findLastStep(services, reportID);
    return !!step && step.created >= since && (statusNum !== STATUS_NUM.SUBMITTED || step.actorAccountID === ownerAccountID);
}

/** It has come back to somebody who is no longer there. */
const isLeftBehind = ({store}: Services, {ownerAccountID = 0, policyID = '', reportID, statusNum, type}: Report) =>
    type === TYPE.EXPENSE && statusNum === STATUS_NUM.OPEN && !store.getPolicyRole(policyID, ownerAccountID) && !isArchived(store, reportID);

/**
 * Takes the steps that follow at once from a command.
 *
 * @param changed IDs of reports. Each step adds its own again, as the next one may follow.
 * @param since when the command came
 */
export function continueChangedReports(services: Services, records: Records, changed: Set<string>, since: string, now: string): void {
    for (const reportID of changed) {
        changed.delete(reportID);
        const report = services.store.getReport(reportID);
        const policy = report && policyOf(services, report);
        if (policy && isLeftBehind(services, report)) {
            settleDraft(services, records.as(report.ownerAccountID ?? 0), report, policy, now);
        } else if (policy && hasJustMoved(services, report, since)) {
            continueByItself(services, records.as(report.ownerAccountID ?? 0), report, now);
        }
    }
}

/**
 * Each report by itself: what fails with one must not hold up the others.
 *
 * @param day that has just ended
 */
function finishDay(services: Services, {reportID, ownerAccountID = 0}: Report, day: string, delay = 0): void {
    const {later, store} = services;
    later(delay, (recordsOf, now) => {
        const records = recordsOf(ownerAccountID);
        const report = store.getReport(reportID);
        const policy = report && policyOf(services, report);
        if (!policy) {
            return;
        }
        if (report.statusNum !== STATUS_NUM.OPEN) {
            continueByItself(services, records, report, now);
        } else if (isDue(services, report, policy, day)) {
            // Expenses may have grown too old since somebody has last touched them.
            refreshExpenseReport(records, reportID, now);
            if (isWaiting(records, listExpenses(store, reportID))) {
                finishDay(services, report, day, DAY_MS);
            } else {
                submitByItself(services, records, report, policy, now);
            }
        }
    });
}

/** Whether tomorrow's verdict on an expense is another: its date has come, or it grows too old. */
function isJudgedByDay({store}: Services, expense: Transaction, {maxExpenseAge}: Policy, day: string): boolean {
    const marks = store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, expense.transactionID)) ?? [];
    const age = (Date.parse(day) - Date.parse(getCreatedDay(expense))) / DAY_MS;
    return age === maxExpenseAge || marks.some(({name}) => name === CONST.VIOLATIONS.FUTURE_DATE);
}

export function takeAutomaticStepsEachDay(services: Services): void {
    const {later, store} = services;
    doEachOwnDay(services, 'submissions', (day, people) => {
        for (const report of store.listExpenseReportsOf(people, [STATUS_NUM.OPEN, STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED])) {
            const {ownerAccountID = 0, reportID, statusNum} = report;
            const policy = policyOf(services, report);
            if (policy && statusNum !== STATUS_NUM.APPROVED && listExpenses(store, reportID).some((expense) => isJudgedByDay(services, expense, policy, day))) {
                later(0, (recordsOf, now) => refreshExpenseReport(recordsOf(ownerAccountID), reportID, now, []));
            }
            if (policy?.autoReporting || policy?.shouldShowAutoApprovalOptions || policy?.shouldShowAutoReimbursementLimitOption) {
                finishDay(services, report, day);
            }
        }
    });
}
