import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {NextStep, Report, ReportNextStep, Transaction} from '@/types';
import {escapeHTML} from './builders';
import {convert} from './exchangeRates';
import {getStoredAmount, policyOf, toStoredAmount} from './moneyReports';
import type {RecordStore} from './RecordStore';
import {describeLastMessage, type Records} from './Records';
import {findViolations} from './violations';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;

/** Who has to do what with a report next. Nobody, when it is done. */
type Step = {messageKey: string; verb: string; actorAccountID?: number};

/** Works out anew what follows from a report's expenses and state: sums, problems, the next step, the preview, and for whom it waits. */
export function refreshExpenseReport(records: Records, reportID: string, now: string): void {
    const {store} = records;
    const report = store.getReport(reportID);
    if (!report) {
        return;
    }
    const transactions = store.listTransactionsOfReport(reportID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
    const sum = (wanted: (transaction: Transaction) => boolean) =>
        transactions.filter(wanted).reduce((total, transaction) => total + getShare(store, report, transaction), 0);
    if (report.type === TYPE.IOU && sum(() => true) < 0) {
        // Between two people the debt has turned round.
        records.merge(memberKey(COLLECTION.REPORT, reportID), {ownerAccountID: report.managerID, managerID: report.ownerAccountID});
        refreshExpenseReport(records, reportID, now);
        return;
    }
    const step = findNextStep(records, report, transactions);
    const totals = {
        total: sum(() => true),
        unheldTotal: sum(({comment}) => !comment?.hold),
        nonReimbursableTotal: sum(({reimbursable}) => reimbursable === false),
        unheldNonReimbursableTotal: sum(({comment, reimbursable}) => reimbursable === false && !comment?.hold),
        transactionCount: transactions.length,
    };
    records.merge(memberKey(COLLECTION.REPORT, reportID), {...totals, nextStep: toKeyedStep(step)});
    records.merge(memberKey(COLLECTION.NEXT_STEP, reportID), toSentence(records, step));
    refreshViolations(records, report, transactions, now);
    refreshPreview(records, {...report, ...totals}, transactions);
    refreshWaitingMark(records, report);
}

/** What an expense adds to its report, in the report's currency. What the one who owes has paid for the other counts against the debt. */
function getShare(store: RecordStore, report: Report, transaction: Transaction): number {
    const {currency, modifiedCurrency, transactionID} = transaction;
    const paidIn = modifiedCurrency || currency;
    const share = convert(getStoredAmount(transaction), paidIn, report.currency ?? paidIn);
    return report.type === TYPE.IOU && store.getTransactionOwner(transactionID) !== report.ownerAccountID ? -share : share;
}

function refreshViolations(records: Records, report: Report, transactions: Transaction[], now: string): void {
    const policy = policyOf(records, report);
    if (!policy) {
        return;
    }
    const categories = records.store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policy.id)) ?? {};
    for (const transaction of transactions) {
        const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID);
        const violations = findViolations(transaction, {policy, categories, now: Date.parse(`${now}Z`)});
        if (violations.length > 0 || records.store.get(key)?.length) {
            records.merge(key, violations);
        }
    }
}

function refreshPreview(records: Records, report: Report, transactions: Transaction[]): void {
    const preview = report.parentReportActionID ? records.store.actions.get(report.parentReportActionID) : undefined;
    if (!preview) {
        return;
    }
    const {currency = CONST.CURRENCY.USD, reportName = '', total = 0} = report;
    const money = new Intl.NumberFormat('en', {style: 'currency', currency}).format(toStoredAmount(report, total) / 100);
    const text = `${reportName}: ${money}`;
    const action = records.mergeAction(preview, {
        message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: escapeHTML(text), text}],
        childReportName: reportName,
        childStateNum: report.stateNum,
        childStatusNum: report.statusNum,
        childManagerAccountID: report.managerID,
        childMoneyRequestCount: transactions.length,
        childLastMoneyRequestComment: transactions.at(-1)?.comment?.comment ?? '',
    });
    const chat = records.store.getReport(preview.reportID);
    if (chat && (chat.lastVisibleActionCreated ?? '') <= action.created) {
        records.merge(memberKey(COLLECTION.REPORT, preview.reportID), describeLastMessage(action));
    }
}

/** The chat of a report carries a mark for those of whom something is wanted in it. */
function refreshWaitingMark(records: Records, {chatReportID}: Report): void {
    if (!chatReportID) {
        return;
    }
    const {store} = records;
    const previews = store.actions.listNamed(chatReportID, ACTIONS.TYPE.REPORT_PREVIEW);
    const reports = previews.flatMap(({childReportID}) => (childReportID ? (store.getReport(childReportID) ?? []) : []));
    const waitedFor = new Set(reports.map((report) => report.nextStep?.actorAccountID));
    const key = memberKey(COLLECTION.REPORT, chatReportID);
    for (const accountID of store.listReportMembers(chatReportID)) {
        const hasOutstandingChildRequest = waitedFor.has(accountID);
        if (Boolean(store.getOwn(accountID, key)?.hasOutstandingChildRequest) !== hasOutstandingChildRequest) {
            records.mergeOwn(key, {hasOutstandingChildRequest}, accountID);
        }
    }
}

function findNextStep(records: Records, report: Report, transactions: Transaction[]): Step {
    const {managerID, ownerAccountID = 0, statusNum} = report;
    const policy = policyOf(records, report);
    const hasReimbursable = transactions.some(({reimbursable}) => reimbursable !== false);
    if (statusNum === STATUS_NUM.OPEN) {
        return transactions.length > 0
            ? {messageKey: 'waitingToSubmit', verb: 'submit', actorAccountID: ownerAccountID}
            : {messageKey: 'waitingToAddExpenses', verb: 'add', actorAccountID: ownerAccountID};
    }
    if (statusNum === STATUS_NUM.SUBMITTED && managerID) {
        return report.type === TYPE.IOU
            ? {messageKey: 'waitingToPay', verb: 'pay', actorAccountID: managerID}
            : {messageKey: 'waitingToApprove', verb: 'approve', actorAccountID: managerID};
    }
    if (statusNum === STATUS_NUM.APPROVED && hasReimbursable && policy && policy.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO) {
        return {messageKey: 'waitingToPay', verb: 'pay', actorAccountID: records.accountIDOf(policy.achAccount?.reimburser ?? policy.owner)};
    }
    return {messageKey: 'noFurtherAction', verb: ''};
}

function toKeyedStep({messageKey, actorAccountID}: Step): ReportNextStep {
    return {messageKey, icon: actorAccountID ? CONST.NEXT_STEP.ICONS.HOURGLASS : CONST.NEXT_STEP.ICONS.CHECKMARK, actorAccountID: actorAccountID ?? 0};
}

function toSentence(records: Records, step: Step): NextStep {
    const {icon} = toKeyedStep(step);
    if (!step.actorAccountID) {
        return {type: 'neutral', icon, message: [{text: 'No further action required!'}]};
    }
    const {displayName = '', login = ''} = records.store.getDetails(step.actorAccountID);
    return {
        type: 'neutral',
        icon,
        message: [
            {text: 'Waiting for '},
            {text: displayName, type: 'strong', clickToCopyText: login},
            {text: ' to '},
            {text: step.verb},
            {text: ' %expenses.'},
        ],
    };
}
