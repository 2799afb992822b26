import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {NextStep, Report, ReportAction, ReportStateNum, ReportStatusNum, Transaction, TransactionViolations} from '@/types';
import {buildChat, buildComment, buildCreatedAction, createID} from '../records/builders';
import {describeLastMessage, type Records} from '../records/Records';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, TYPE} = CONST.REPORT;

export type DemoExpense = {merchant: string; amount: number; category: string; day: string; comment?: string; violations?: TransactionViolations};

export type DemoReport = {
    name: string;
    chat: Report;
    ownerAccountID: number;
    managerID: number;
    currency: string;
    stateNum: ReportStateNum;
    statusNum: ReportStatusNum;
    /** When it was started, as records hold times. */
    created: string;
    expenses: DemoExpense[];
    nextStep: NextStep['message'];
    /** What has happened to it since, in order. */
    history?: ReportAction[];
};

/** An expense report with its expenses, and its preview in the owner's workspace chat. */
export function createExpenseReport(records: Records, input: DemoReport): Report {
    const {chat, created, currency, expenses, managerID, name, nextStep, ownerAccountID, stateNum, statusNum, history = []} = input;
    const {store} = records;
    const previewID = createID();
    const sum = expenses.reduce((total, {amount}) => total + amount, 0);
    const report: Report = {
        ...buildChat(created, [ownerAccountID, managerID], {
            type: TYPE.EXPENSE,
            reportName: name,
            ownerAccountID,
            policyID: chat.policyID,
            policyName: chat.policyName,
        }),
        managerID,
        chatReportID: chat.reportID,
        parentReportID: chat.reportID,
        parentReportActionID: previewID,
        stateNum,
        statusNum,
        currency,
        // On expense reports money counts the other way round.
        total: -sum,
        unheldTotal: -sum,
        nonReimbursableTotal: 0,
        transactionCount: expenses.length,
    };

    store.setAction(report.reportID, buildCreatedAction(created, ownerAccountID));
    for (const expense of expenses) {
        const transactionID = createID();
        store.setAction(report.reportID, buildExpenseAction(expense, transactionID, report, created));
        store.set(memberKey(COLLECTION.TRANSACTION, transactionID), buildTransaction(expense, transactionID, report, created));
        if (expense.violations) {
            store.set(memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID), expense.violations);
        }
    }
    for (const action of history) {
        store.setAction(report.reportID, action);
    }
    const last = history.at(-1);
    store.set(memberKey(COLLECTION.REPORT, report.reportID), {...report, lastVisibleActionCreated: last?.created ?? created});
    store.set(memberKey(COLLECTION.NEXT_STEP, report.reportID), {type: 'neutral', icon: 'hourglass', message: nextStep});

    const preview = buildPreview(report, previewID, created, expenses);
    store.setAction(chat.reportID, preview);
    records.merge(memberKey(COLLECTION.REPORT, chat.reportID), {
        ...describeLastMessage(preview),
        iouReportID: report.reportID,
        hasOutstandingChildRequest: statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED,
    });
    return report;
}

/** An entry of a report's history that only says that something was done. */
export function buildHistoryAction(
    actionName: ReportAction['actionName'],
    actorAccountID: number,
    created: string,
    amount: number,
    currency: string,
): ReportAction {
    return {
        ...buildComment(created, actorAccountID, ''),
        actionName,
        message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: actionName.toLowerCase(), text: actionName.toLowerCase()}],
        originalMessage: {amount, currency},
    };
}

function buildExpenseAction({amount, comment = '', merchant}: DemoExpense, transactionID: string, report: Report, created: string): ReportAction {
    const {currency = '', ownerAccountID = 0, reportID} = report;
    return {
        ...buildComment(created, ownerAccountID, merchant),
        actionName: ACTIONS.TYPE.IOU,
        originalMessage: {
            type: CONST.IOU.REPORT_ACTION_TYPE.CREATE,
            IOUTransactionID: transactionID,
            IOUReportID: reportID,
            amount,
            currency,
            comment,
            participantAccountIDs: [ownerAccountID],
        },
    };
}

function buildTransaction(
    {amount, category, comment = '', day, merchant}: DemoExpense,
    transactionID: string,
    {currency = '', reportID}: Report,
    created: string,
): Transaction {
    return {
        transactionID,
        reportID,
        amount: -amount,
        currency,
        merchant,
        category,
        created: day,
        inserted: created,
        comment: {comment},
        reimbursable: true,
        billable: false,
        tag: '',
        status: CONST.TRANSACTION.STATUS.POSTED,
    };
}

function buildPreview(report: Report, reportActionID: string, created: string, expenses: DemoExpense[]): ReportAction {
    const {managerID, ownerAccountID = 0, reportID, reportName, stateNum, statusNum, total = 0, currency = CONST.CURRENCY.USD} = report;
    const money = new Intl.NumberFormat('en', {style: 'currency', currency}).format(-total / 100);
    return {
        ...buildComment(created, ownerAccountID, `${reportName}: ${money}`, undefined, reportActionID),
        actionName: ACTIONS.TYPE.REPORT_PREVIEW,
        originalMessage: {linkedReportID: reportID},
        childReportID: reportID,
        childReportName: reportName,
        childType: TYPE.EXPENSE,
        childOwnerAccountID: ownerAccountID,
        childManagerAccountID: managerID ?? undefined,
        childMoneyRequestCount: expenses.length,
        childLastMoneyRequestComment: expenses.at(-1)?.comment ?? '',
        childStateNum: stateNum,
        childStatusNum: statusNum,
    };
}
