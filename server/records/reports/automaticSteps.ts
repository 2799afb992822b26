import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isCurrencySupportedForDirectReimbursement} from '@/libs/model/PolicyUtils/facts/currencies';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isSubmissionDay} from '@/libs/model/PolicyUtils/facts/submissionDays';
import {getPayer, isInstantSubmitEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {getPaidState, getSubmittedState, REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import {getCreatedDay} from '@/libs/model/TransactionUtils/facts/fields';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {isAmountUnread, isPending, isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import {hasPendingRTERViolation} from '@/libs/model/TransactionUtils/facts/violationLists';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Policy, Report, ReportAction, Transaction, TransactionViolations} from '@/types';
import type {Services} from '../../Services';
import {sendPayment} from '../banks/transfers';
import {askForAccount} from '../banks/waitingPayments';
import {buildEvent, createID} from '../builders';
import {getNextTime} from '../chats/chats';
import {doEachOwnDay} from '../eachDay';
import type {Records} from '../Records';
import {exportByItself} from './accountingExports';
import {buildPayment, buildStepAction, findFirstApprover, moveExpenseReport} from './expenseReports';
import {getAmountDue, policyOf, toStoredAmount} from './moneyReports';
import {refreshExpenseReport} from './refreshExpenseReport';
import {getSize} from './reportApprovals';
import {letAdminsFollow, listExpenses} from './reportPlaces';
import {isPartOfLargePurchase} from './wholePurchases';

// What a workspace does with its reports while nobody looks: it submits, approves and pays them, as far as its settings say.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;
const {REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;
const {DUPLICATED_TRANSACTION} = CONST.VIOLATIONS;
const DAY_MS = 24 * 60 * 60 * 1000;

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

const readViolations = ({store}: Records, {transactionID}: Transaction): TransactionViolations =>
    store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? [];

/** The bank hasn't booked it yet, or hasn't even told of the charge that belongs to the receipt. */
const waitsForCharge = (records: Records, expense: Transaction) => isPending(expense) || hasPendingRTERViolation(readViolations(records, expense));

/** Nobody knows yet what it will come to, and whether it is the company that has paid. */
const isUnsettled = (records: Records, expense: Transaction) => isReceiptBeingScanned(expense) || isAmountUnread(expense) || waitsForCharge(records, expense);

function hasProblems(records: Records, expenses: readonly Transaction[]): boolean {
    return expenses.some((expense) => readViolations(records, expense).some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION));
}

function lacksFields({store}: Records, {reportID}: Report): boolean {
    return Object.values(store.get(memberKey(COLLECTION.REPORT_VIOLATIONS, reportID)) ?? {}).some((fields) => Object.keys(fields ?? {}).length > 0);
}

const isOtherThan =
    ({store}: Records, ownerAccountID: number | undefined) =>
    (login: string) =>
        ![undefined, ownerAccountID].includes(store.accounts.findByLogin(login)?.accountID);

/** A card's charge may be for the same purchase, which the company would pay twice. It may have come after the approval. */
function isPaidByCardToo(records: Records, {ownerAccountID}: Report, expense: Transaction): boolean {
    const dismissers = Object.keys(expense.comment?.dismissedViolations?.[DUPLICATED_TRANSACTION] ?? {});
    const isCharge = (transactionID: string) => isManagedCardTransaction(records.store.getTransaction(transactionID));
    return (
        !isManagedCardTransaction(expense) &&
        !dismissers.some(isOtherThan(records, ownerAccountID)) &&
        listDuplicateIDs(readViolations(records, expense)).some(isCharge)
    );
}

/**
 * One of the expenses looks as if it was claimed twice, its receipt belonged to a card, or somebody has rejected it or put it on hold. Its owner can say
 * that the matter is settled, or take the expense to another report, but whether that will do is for a person to judge.
 */
function isQuestioned(records: Records, {ownerAccountID}: Report, expenses: readonly Transaction[]): boolean {
    const {HOLD, REJECTEDTRANSACTION_THREAD, UNHOLD} = ACTIONS.TYPE;
    const {store} = records;
    const isOther = isOtherThan(records, ownerAccountID);
    return expenses.some((expense) => {
        const {comment, transactionID} = expense;
        const {[DUPLICATED_TRANSACTION]: keptBy = {}, ...dismissed} = comment?.dismissedViolations ?? {};
        const marks = [...Object.values(dismissed), ...(listDuplicateIDs(readViolations(records, expense)).length > 0 ? [keptBy] : [])];
        if (marks.some((dismissers) => !Object.keys(dismissers ?? {}).some(isOther))) {
            return true;
        }
        const threadID = store.findActionOfExpense(transactionID)?.action.childReportID ?? '';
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

function approveByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const expenses = listExpenses(records.store, report.reportID);
    const total = toStoredAmount(report, report.total ?? 0);
    const limit = policy.autoApproval?.limit ?? CONST.POLICY.AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS;
    const isSmall = !!policy.shouldShowAutoApprovalOptions && isVorrantPolicy(policy) && total >= 0 && getSize(report, policy) < limit;
    if (
        !isSmall ||
        expenses.length === 0 ||
        expenses.some((expense) => isUnsettled(records, expense)) ||
        hasProblems(records, expenses) ||
        lacksFields(records, report) ||
        isQuestioned(records, report, expenses) ||
        expenses.some((expense) => isPartOfLargePurchase(records.store, report, policy, expense, limit, now)) ||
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
    const canPay = reimbursementChoice === REIMBURSEMENT_YES && achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN;
    const isSettled = !listExpenses(records.store, report.reportID).some(
        (expense) => isUnsettled(records, expense) || isPaidByCardToo(records, report, expense),
    );
    if (!isSmall || !canPay || !isSettled || !isCurrencySupportedForDirectReimbursement(report.currency ?? '')) {
        return;
    }
    const payer = {accountID: records.accountIDOf(getPayer(policy)), now: getNextTime(records, report.reportID, now)};
    if (records.store.accounts.get(payer.accountID).isLocked) {
        return;
    }
    const {VBBA} = CONST.IOU.PAYMENT_TYPE;
    const move = {...getPaidState(VBBA), isWaitingOnBankAccount: false, isCancelledIOU: false};
    takeStep(records, report, move, buildPayment(payer, report, VBBA, createID()), {automaticAction: true});
    sendPayment(records, report, payer.accountID, VBBA, now);
    askForAccount(records, report.reportID, payer.accountID, VBBA, now);
}

/** The step that has brought a report where it is. None for one that began as submitted. */
function findLastStep({store}: Services, reportID: string): ReportAction | undefined {
    const {APPROVED, CHANGE_POLICY, FORWARDED, IOU, MOVED, REROUTE, SUBMITTED, TAKE_CONTROL, UNAPPROVED} = ACTIONS.TYPE;
    const steps = store.actions.listNamed(reportID, APPROVED, CHANGE_POLICY, FORWARDED, IOU, MOVED, REROUTE, SUBMITTED, TAKE_CONTROL, UNAPPROVED);
    return findNewestAction(steps, (action) => action.actionName !== IOU || isPayAction(action));
}

/** Goes on with a report, where the workspace needs nobody for that. What somebody has taken back, moved, passed on or begun to approve is theirs. */
function continueByItself(services: Services, records: Records, report: Report, now: string): void {
    const policy = policyOf(records, report);
    // Without rules nothing says what may pass unseen.
    if (report.type !== TYPE.EXPENSE || !policy || policy.areRulesEnabled === false) {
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

/**
 * Takes the steps that a command has made possible: it has submitted a report, mended an expense, or brought what a receipt says. What can wait until the
 * end of the day does: reports that began as submitted take the day's other expenses first, and an approver who has changed something is about to decide.
 *
 * @param changed the reports, and who has changed them. Each step adds its own again, as the next one may follow.
 */
export function continueChangedReports(services: Services, records: Records, changed: Map<string, number>, now: string): void {
    for (const [reportID, accountID] of changed) {
        changed.delete(reportID);
        const report = services.store.getReport(reportID);
        const canWait = report?.statusNum === STATUS_NUM.SUBMITTED && (accountID !== report.ownerAccountID || !findLastStep(services, reportID));
        if (report && !canWait) {
            continueByItself(services, records.as(report.ownerAccountID ?? 0), report, now);
        }
    }
}

/** Whoever took a report back submits it by hand, and so does whoever has something to mend in it. */
function isDue({store}: Services, report: Report, policy: Policy, day: string): boolean {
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
        !!newest &&
        isSubmissionDay(policy, day, newest)
    );
}

/** A receipt is still being read, or nothing is there but what waits for its charge. */
const isWaiting = (records: Records, expenses: readonly Transaction[]) =>
    expenses.some(isReceiptBeingScanned) || expenses.every((expense) => waitsForCharge(records, expense));

function submitByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const {ownerAccountID = 0, reportID} = report;
    const managerID = findFirstApprover(records, policy, ownerAccountID, listExpenses(records.store, reportID));
    // Nobody could approve it. Its owner sees it waiting, and an admin can name somebody else.
    if (policy.preventSelfApproval && !isSubmitAndClose(policy) && managerID === ownerAccountID) {
        return;
    }
    const actionName = isSubmitAndClose(policy) ? ACTIONS.TYPE.SUBMITTED_AND_CLOSED : ACTIONS.TYPE.SUBMITTED;
    const action = buildStepAction(actionName, ownerAccountID, getNextTime(records, reportID, now), report);
    const move = {...getSubmittedState(policy), managerID, submitted: now};
    takeStep(records, report, move, action, {harvesting: true, workflow: policy.approvalMode});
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
        if (!report || !policy) {
            return;
        }
        if (report.statusNum !== STATUS_NUM.OPEN) {
            continueByItself(services, records, report, now);
            return;
        }
        if (!isDue(services, report, policy, day)) {
            return;
        }
        // Expenses may have grown too old since somebody has last touched them.
        refreshExpenseReport(records, reportID, now);
        const expenses = listExpenses(store, reportID);
        if (isWaiting(records, expenses)) {
            finishDay(services, report, day, DAY_MS);
        } else if (isInstantSubmitEnabled(policy) || !(hasProblems(records, expenses) || lacksFields(records, report))) {
            submitByItself(records, report, policy, now);
            exportByItself(services, reportID);
        }
    });
}

/** Whether tomorrow's verdict on an expense is another: its date has come, or it grows too old. */
function isJudgedByDay({store}: Services, expense: Transaction, {maxExpenseAge}: Policy, day: string): boolean {
    const marks = store.get(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, expense.transactionID)) ?? [];
    const age = (Date.parse(day) - Date.parse(getCreatedDay(expense))) / DAY_MS;
    return age === maxExpenseAge || marks.some(({name}) => name === CONST.VIOLATIONS.FUTURE_DATE);
}

/** At the end of each person's day workspaces submit what is due by their settings, and approve and pay what nobody has to look at. */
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
