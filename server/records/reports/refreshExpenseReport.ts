/*
 * Brings everything that is derived from a report back in line with its expenses, and writes it
 * through the records. The steps build on one another: sums decide who approves, approvals and
 * violations decide the next step, and the stored next step decides who gets a mark in the chat.
 * Fields and title come before the preview, which shows the report's name. A change can spread to
 * the owner's other open reports where the workspace has limits for a day, but goes no further
 * from there.
 */
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {getDayIn} from '@/common/localDay';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {ANY_ADMIN, type DecidedNextStep, decideNextStep, findAwaitedAccountID} from '@/libs/model/NextStepUtils/facts/nextStep';
import {toNextStepParts} from '@/libs/model/NextStepUtils/facts/parts';
import {isInstantSubmitEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {isAcceptedReport, isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import type {Report, Transaction, TransactionViolations} from '@/types';
import {isPolicyAdmin} from '../access';
import {escapeHTML} from '../builders';
import {isArchived} from '../chats/closedChats';
import type {RecordStore} from '../RecordStore';
import {describeLastMessage, type Records} from '../Records';
import {convert} from './exchangeRates';
import {formatMoney, getStoredAmount, listReportsOfChat, policyOf, toShare, toStoredAmount} from './moneyReports';
import {refreshApprovals} from './reportApprovals';
import {refreshReportFields} from './reportFields';
import {findViolations, hasDayLimits, readRules} from './violations';

const {COLLECTION} = KORUNDKEYS;
const {STATUS_NUM, TYPE} = CONST.REPORT;

/**
 * Works out anew what follows from a report's expenses and state: sums, problems, the next step, the preview, and for whom it waits.
 *
 * @param changedIDs the expenses that have changed, where that is known: none when the workspace's rules have. On a finished report only these are
 * judged, so that its past stays as it was.
 */
export function refreshExpenseReport(records: Records, reportID: string, now: string, changedIDs?: readonly string[]): void {
    const {store} = records;
    const report = store.getReport(reportID);
    if (!report) {
        return;
    }
    // IDs whose expense is no longer in the store are dropped here, so the sums and the count
    // leave them out.
    const transactions = store.listTransactionsOfReport(reportID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
    const sum = (wanted: (transaction: Transaction) => boolean) =>
        transactions.filter(wanted).reduce((total, transaction) => total + getShare(store, report, transaction), 0);
    // The second run reads the report from the store with the two people exchanged, and the return
    // keeps the sums of the old direction from being written. The shares must come to zero or more
    // by then, or the two would be exchanged again.
    if (report.type === TYPE.IOU && sum(() => true) < 0) {
        // Between two people the debt has turned round.
        records.merge(memberKey(COLLECTION.REPORT, reportID), {ownerAccountID: report.managerID, managerID: report.ownerAccountID});
        refreshExpenseReport(records, reportID, now, changedIDs);
        return;
    }
    // Take shares of 3000 and 2000, the second on hold and not reimbursable: the total is 5000,
    // the unheld total 3000, the non-reimbursable total 2000 and its unheld part 0. An expense
    // that doesn't say whether it is reimbursable counts as reimbursable.
    const totals = {
        total: sum(() => true),
        unheldTotal: sum(({comment}) => !comment?.hold),
        nonReimbursableTotal: sum(({reimbursable}) => reimbursable === false),
        unheldNonReimbursableTotal: sum(({comment, reimbursable}) => reimbursable === false && !comment?.hold),
        transactionCount: transactions.length,
    };
    refreshConvertedAmounts(records, report, transactions);
    // The new sums go in because the approvers may depend on the amount. The report that comes
    // back also holds the approvals just noted, which the next step has to know.
    const refreshed = refreshApprovals(records, {...report, ...totals}, transactions);
    const step = findNextStep(records, refreshed, refreshViolations(records, report, transactions, now, changedIDs), now);
    // What the step before it had and this one hasn't must go.
    records.merge(memberKey(COLLECTION.REPORT, reportID), {...totals, nextStep: {actorAccountID: null, eta: null, ...step}});
    tellNextStep(records, reportID, step);
    refreshReportFields(records, {...report, ...totals}, policyOf(records, report), transactions, now);
    // Read from the store again, since the step before may have given the report another name.
    refreshPreview(records, {...(store.getReport(reportID) ?? report), ...totals}, transactions);
    // Has to come after the next step is stored, because it reads from the store for whom the
    // chat's reports wait.
    refreshWaitingMark(records, report);
    // An empty list means that nothing on this report has changed itself. Without this check, two
    // reports of the same person would refresh each other for ever. An unknown list passes as a
    // change.
    if (changedIDs?.length !== 0) {
        records.noteChangedReport(reportID);
        refreshSameDays(records, report, now);
    }
}

/** A limit for the day counts what somebody has on their other reports too. */
function refreshSameDays(records: Records, {ownerAccountID, policyID, reportID, type}: Report, now: string): void {
    const {store} = records;
    if (type !== TYPE.EXPENSE || !policyID || !hasDayLimits(store, policyID)) {
        return;
    }
    for (const other of store.listReportsOfPolicy(policyID)) {
        if (other.type === TYPE.EXPENSE && other.ownerAccountID === ownerAccountID && other.reportID !== reportID && !isFinishedReport(other)) {
            // The empty list ends the chain here. It doesn't spare the expenses from being judged,
            // as the report isn't finished.
            refreshExpenseReport(records, other.reportID, now, []);
        }
    }
}

/** What an expense adds to its report, in the report's currency. */
function getShare(store: RecordStore, report: Report, transaction: Transaction): number {
    const {currency, modifiedCurrency} = transaction;
    const paidIn = modifiedCurrency || currency;
    // A report without a currency takes the expense in the one it was paid in.
    return toShare(store, report, transaction, convert(getStoredAmount(transaction), paidIn, report.currency ?? paidIn));
}

/** Devices know no exchange rates, and need these for the sums of a report's groups. */
function refreshConvertedAmounts(records: Records, report: Report, transactions: Transaction[]): void {
    for (const transaction of transactions) {
        const paidIn = transaction.modifiedCurrency || transaction.currency;
        const convertedAmount = report.currency && report.currency !== paidIn ? convert(getStoredAmount(transaction), paidIn, report.currency) : null;
        // A missing amount counts as null, so an expense in the report's own currency isn't
        // written to each time.
        if (convertedAmount !== (transaction.convertedAmount ?? null)) {
            records.mergeExpense(transaction.transactionID, {convertedAmount});
        }
    }
}

/** Gives those of all the expenses. */
function refreshViolations(records: Records, report: Report, transactions: Transaction[], now: string, changedIDs?: readonly string[]): TransactionViolations {
    const policy = policyOf(records, report);
    if (!policy) {
        return [];
    }
    const rules = readRules(records.store, policy, report, now);
    // Undefined means that all expenses are judged, as on every unfinished report. A finished one
    // judges those that changed. Where that isn't known, an accepted report judges none, and one
    // finished in another way judges all.
    const judgedIDs = isFinishedReport(report) ? (changedIDs ?? (isAcceptedReport(report) ? [] : undefined)) : undefined;
    return transactions.flatMap((transaction) => {
        const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID);
        const before = records.store.get(key) ?? [];
        if (judgedIDs && !judgedIDs.includes(transaction.transactionID)) {
            // Unjudged expenses still hand on their old violations, since the next step looks at
            // those of the whole report.
            return before;
        }
        const violations = findViolations(records.store, transaction, rules, before);
        // An empty result is written only where there was something to clear away.
        if (violations.length > 0 || before.length > 0) {
            records.merge(key, violations);
        }
        return violations;
    });
}

function refreshPreview(records: Records, report: Report, transactions: Transaction[]): void {
    const preview = report.parentReportActionID ? records.store.actions.get(report.parentReportActionID) : undefined;
    if (!preview) {
        return;
    }
    const {currency = CONST.CURRENCY.USD, reportName = '', total = 0} = report;
    const text = `${reportName}: ${formatMoney(toStoredAmount(report, total), currency)}`;
    const action = records.mergeAction(preview, {
        message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: escapeHTML(text), text}],
        childReportName: reportName,
        childStateNum: report.stateNum,
        childStatusNum: report.statusNum,
        childOwnerAccountID: report.ownerAccountID,
        childManagerAccountID: report.managerID,
        childMoneyRequestCount: transactions.length,
        childLastMoneyRequestComment: transactions.at(-1)?.comment?.comment ?? '',
    });
    const chat = records.store.getReport(preview.reportID);
    // The preview may be older than the latest message in the chat, and then it must not take that
    // one's place. A chat without a last message counts as older.
    if (chat && (chat.lastVisibleActionCreated ?? '') <= action.created) {
        records.merge(memberKey(COLLECTION.REPORT, preview.reportID), describeLastMessage(action));
    }
}

/** Somebody has another name or address. Reports that wait for them say so. */
export function followNextSteps(records: Records, accountID: number): void {
    for (const {nextStep, reportID} of records.store.listReportsFor(accountID)) {
        if (nextStep?.actorAccountID === accountID) {
            // Written above.
            tellNextStep(records, reportID, nextStep as DecidedNextStep);
        }
    }
}

/** The chat of a report carries a mark for those of whom something is wanted in it. */
export function refreshWaitingMark(records: Records, {chatReportID, policyID}: Report): void {
    if (!chatReportID) {
        return;
    }
    const {store} = records;
    // All reports of the chat are asked, not just the one that changed: when that one is settled,
    // another may still wait for the same person.
    const waitedFor = new Set(listReportsOfChat(store, chatReportID).map(findAwaitedAccountID));
    const isWantedOfAdmins = waitedFor.has(ANY_ADMIN);
    const key = memberKey(COLLECTION.REPORT, chatReportID);
    for (const accountID of store.listReportMembers(chatReportID)) {
        const hasOutstandingChildRequest = waitedFor.has(accountID) || (isWantedOfAdmins && isPolicyAdmin(store, accountID, policyID));
        // No mark and a false one are the same here, so members for whom nothing changes get no
        // update.
        if (Boolean(store.getOwn(accountID, key)?.hasOutstandingChildRequest) !== hasOutstandingChildRequest) {
            records.mergeOwn(key, {hasOutstandingChildRequest}, accountID);
        }
    }
}

function findNextStep(records: Records, report: Report, violations: TransactionViolations, now: string): DecidedNextStep {
    const policy = policyOf(records, report);
    const paysThroughApp = policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES;
    // Somebody is named as the payer only where the workspace reimburses through the app. Of the
    // violations, only those of the type for real violations count, and none where reports are
    // submitted at once. The day is that of the owner's time zone: at two in the morning UTC on
    // the eleventh, it is still the tenth in New York.
    return decideNextStep({
        report,
        policy,
        statusNum: report.statusNum ?? STATUS_NUM.OPEN,
        approverAccountID: report.managerID ?? undefined,
        reimburserAccountID: paysThroughApp && policy.reimburser ? records.accountIDOf(policy.reimburser) : undefined,
        isArchived: isArchived(records.store, report.reportID),
        hasViolations: !isInstantSubmitEnabled(policy) && violations.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION),
        today: getDayIn(records.store.getDetails(report.ownerAccountID ?? 0).timezone?.selected, parseStoredTime(now).getTime()),
    });
}

/** The same as a sentence, which holds somebody's name and address as they are now. */
function tellNextStep(records: Records, reportID: string, step: DecidedNextStep): void {
    const {actorAccountID = ANY_ADMIN} = step;
    // A step that names nobody waits for any admin, and then there are no details to look up.
    // Somebody without a display name is called by their login.
    const {displayName, login = ''} = actorAccountID === ANY_ADMIN ? {} : records.store.getDetails(actorAccountID);
    records.merge(memberKey(COLLECTION.NEXT_STEP, reportID), toNextStepParts(step, login ? {name: displayName || login, login} : undefined));
}
