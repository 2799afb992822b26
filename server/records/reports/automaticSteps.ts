import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isCurrencySupportedForDirectReimbursement} from '@/libs/model/PolicyUtils/facts/currencies';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isSubmissionDay} from '@/libs/model/PolicyUtils/facts/submissionDays';
import {isInstantSubmitEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {getAmountToApprove} from '@/libs/model/ReportUtils/facts/expenses';
import {getPaidState, getSubmittedState, REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import {getCreatedDay} from '@/libs/model/TransactionUtils/facts/fields';
import {isAmountUnread, isPending, isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import {hasPendingRTERViolation} from '@/libs/model/TransactionUtils/facts/violationLists';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Policy, Report, ReportAction, Transaction} from '@/types';
import type {Services} from '../../Services';
import {sendPayment} from '../banks/transfers';
import {askForAccount} from '../banks/waitingPayments';
import {buildEvent, createID} from '../builders';
import {getNextTime} from '../chats/chats';
import {doEachDay} from '../eachDay';
import type {Records} from '../Records';
import {exportByItself} from './accountingExports';
import {canConvert, convert} from './exchangeRates';
import {buildPayment, buildStepAction, findFirstApprover, moveExpenseReport} from './expenseReports';
import {getAmountDue, policyOf, toStoredAmount} from './moneyReports';
import {letAdminsFollow, listExpenses} from './reportPlaces';

// What a workspace does with its reports while nobody looks: it submits, approves and pays them, as far as its settings say.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;
const {REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;

type Move = Partial<Report>;

function takeStep(records: Records, report: Report, move: Move, action: ReportAction, details: object): void {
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

const isUnsettled = ({store}: Records, expenses: readonly Transaction[]) =>
    expenses.some(
        (expense) =>
            isReceiptBeingScanned(expense) ||
            isPending(expense) ||
            isAmountUnread(expense) ||
            hasPendingRTERViolation(store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, expense.transactionID))),
    );

function hasProblems({store}: Records, expenses: readonly Transaction[]): boolean {
    return expenses.some(({transactionID}) =>
        store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID))?.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION),
    );
}

function lacksFields({store}: Records, {reportID}: Report): boolean {
    return Object.values(store.get(memberKey(COLLECTION.REPORT_VIOLATIONS, reportID)) ?? {}).some((fields) => Object.keys(fields ?? {}).length > 0);
}

/**
 * One of the expenses looks as if it was claimed twice, or somebody has rejected it or put it on hold. Its owner can say that the matter is settled,
 * or take the expense to another report, but whether that will do is for a person to judge.
 */
function isQuestioned({store}: Records, {ownerAccountID}: Report, expenses: readonly Transaction[]): boolean {
    const {DISMISSED_VIOLATION, HOLD, REJECTEDTRANSACTION_THREAD, UNHOLD} = ACTIONS.TYPE;
    return expenses.some(({transactionID}) => {
        if (listDuplicateIDs(store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? []).length > 0) {
            return true;
        }
        const threadID = store.findActionOfExpense(transactionID)?.action.childReportID ?? '';
        if (store.actions.listNamed(threadID, DISMISSED_VIOLATION).some(({actorAccountID}) => actorAccountID === ownerAccountID)) {
            return true;
        }
        const ofOthers = store.actions
            .listNamed(threadID, HOLD, REJECTEDTRANSACTION_THREAD, UNHOLD)
            .filter(({actorAccountID}) => actorAccountID !== ownerAccountID);
        const last = ofOthers.toSorted((one, other) => one.created.localeCompare(other.created)).at(-1);
        return !!last && last.actionName !== UNHOLD;
    });
}

/** Some are picked for somebody to look at, whatever they come to. */
function isAudited(records: Records, report: Report, {autoApproval}: Policy, now: string): boolean {
    const {SELECTED_FOR_RANDOM_AUDIT} = ACTIONS.TYPE;
    // Submitting it again is no second try.
    if (records.store.actions.listNamed(report.reportID, SELECTED_FOR_RANDOM_AUDIT).length > 0) {
        return true;
    }
    if (Math.random() >= (autoApproval?.auditRate ?? CONST.POLICY.RANDOM_AUDIT_DEFAULT_PERCENTAGE)) {
        return false;
    }
    const created = getNextTime(records, report.reportID, now);
    records.addAction(report.reportID, buildEvent(created, report.managerID ?? 0, SELECTED_FOR_RANDOM_AUDIT, 'randomly selected for review', {}));
    return true;
}

/** In the currency of the workspace's limits. A report that was begun in another one has kept that one's. */
function getSize(report: Report, {outputCurrency}: Policy): number {
    const {currency = outputCurrency} = report;
    return canConvert(currency, outputCurrency) ? convert(getAmountToApprove(report), currency, outputCurrency) : Number.POSITIVE_INFINITY;
}

function approveByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const expenses = listExpenses(records.store, report.reportID);
    const total = toStoredAmount(report, report.total ?? 0);
    const limit = policy.autoApproval?.limit ?? CONST.POLICY.AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS;
    const isSmall = !!policy.shouldShowAutoApprovalOptions && isVorrantPolicy(policy) && total >= 0 && getSize(report, policy) < limit;
    if (
        !isSmall ||
        expenses.length === 0 ||
        isUnsettled(records, expenses) ||
        hasProblems(records, expenses) ||
        lacksFields(records, report) ||
        isQuestioned(records, report, expenses) ||
        isAudited(records, report, policy, now)
    ) {
        return;
    }
    const created = getNextTime(records, report.reportID, now);
    const action = buildStepAction(ACTIONS.TYPE.APPROVED, report.managerID ?? 0, created, report);
    takeStep(records, report, {...REPORT_STATE.APPROVED, approved: now}, action, {automaticAction: true});
}

function payByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const {achAccount, autoReimbursement, reimbursementChoice, shouldShowAutoReimbursementLimitOption: isOn} = policy;
    const due = getAmountDue(report);
    const isSmall = !!isOn && isVorrantPolicy(policy) && due > 0 && getSize(report, policy) <= (autoReimbursement?.limit ?? policy.autoReimbursementLimit ?? 0);
    const canPay = reimbursementChoice === REIMBURSEMENT_YES && achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN && !!achAccount.reimburser;
    if (!isSmall || !canPay || !isCurrencySupportedForDirectReimbursement(report.currency ?? '')) {
        return;
    }
    const payer = {accountID: records.accountIDOf(achAccount.reimburser ?? ''), now: getNextTime(records, report.reportID, now)};
    if (records.store.accounts.get(payer.accountID).isLocked) {
        return;
    }
    const {VBBA} = CONST.IOU.PAYMENT_TYPE;
    const move = {...getPaidState(VBBA), isWaitingOnBankAccount: false, isCancelledIOU: false};
    takeStep(records, report, move, buildPayment(payer, report, VBBA, createID()), {automaticAction: true});
    sendPayment(records, report, payer.accountID, VBBA, now);
    askForAccount(records, report.reportID, payer.accountID, VBBA, now);
}

/** Goes on with a report that has just been submitted or approved, where the workspace needs nobody for that. */
export function continueByItself(records: Records, reportID: string, now: string): void {
    const read = () => records.store.getReport(reportID);
    const report = read();
    const policy = report && policyOf(records, report);
    if (report?.type !== TYPE.EXPENSE || !policy) {
        return;
    }
    if (report.statusNum === STATUS_NUM.SUBMITTED && !isSubmitAndClose(policy)) {
        approveByItself(records, report, policy, now);
    }
    const approved = read();
    if (approved?.statusNum === STATUS_NUM.APPROVED) {
        payByItself(records, approved, policy, now);
    }
}

/** Whoever took a report back submits it by hand, and so does whoever has something to mend in it. */
function isDue(records: Records, report: Report, policy: Policy, day: string): boolean {
    const expenses = listExpenses(records.store, report.reportID);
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
        !!newest &&
        isSubmissionDay(policy, day, newest) &&
        !isUnsettled(records, expenses) &&
        (isInstantSubmitEnabled(policy) || !(hasProblems(records, expenses) || lacksFields(records, report)))
    );
}

function submitByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const {ownerAccountID = 0, reportID} = report;
    const managerID = findFirstApprover(records, policy, ownerAccountID, listExpenses(records.store, reportID));
    // Nobody could approve it. Its owner sees it waiting, and an admin can name somebody else.
    if (policy.preventSelfApproval && managerID === ownerAccountID) {
        return;
    }
    const actionName = isSubmitAndClose(policy) ? ACTIONS.TYPE.SUBMITTED_AND_CLOSED : ACTIONS.TYPE.SUBMITTED;
    const action = buildStepAction(actionName, ownerAccountID, getNextTime(records, reportID, now), report);
    const move = {...getSubmittedState(policy), managerID, submitted: now};
    takeStep(records, report, move, action, {harvesting: true, workflow: policy.approvalMode});
    continueByItself(records, reportID, now);
}

/** @param day that has just ended */
function submitReportsOf(services: Services, policyID: string, day: string): void {
    const {later, store} = services;
    for (const {reportID, ownerAccountID = 0} of store
        .listReportsOfPolicy(policyID)
        .filter(({statusNum, type}) => type === TYPE.EXPENSE && statusNum === STATUS_NUM.OPEN)) {
        // Each by itself: what fails with one must not hold up the others.
        later(0, (recordsOf, now) => {
            const records = recordsOf(ownerAccountID);
            const [report, policy] = [store.getReport(reportID), store.getPolicy(policyID)];
            if (report && policy && isDue(records, report, policy, day)) {
                submitByItself(records, report, policy, now);
                exportByItself(services, reportID);
            }
        });
    }
}

/** At the end of each day workspaces submit what is due by their settings. */
export function submitEachDay(services: Services): void {
    const {store} = services;
    doEachDay(services, 'submissions', (day) => {
        for (const key of store.listKeys(COLLECTION.POLICY)) {
            const policy = store.getPolicy(key.slice(COLLECTION.POLICY.length));
            if (policy?.autoReporting) {
                submitReportsOf(services, policy.id, day);
            }
        }
    });
}
