/** Finished and running reports by the hundred. They are written as they would lie there, since taking each step would take seconds. */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Card, Policy, Report, ReportAction, Transaction} from '@/types';
import {buildChat, buildComment, buildCreatedAction, buildEvent, createID, escapeHTML} from '../records/builders';
import type {RecordStore} from '../records/RecordStore';
import {describeLastMessage} from '../records/Records';
import {convert} from '../records/reports/exchangeRates';
import {buildPayment, buildStepAction} from '../records/reports/expenseReports';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const {USD} = CONST.CURRENCY;

/**
 * Approved, done and paid share a state number and differ in the status, so both are needed to
 * tell them apart.
 */
const STATES = {
    draft: {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN},
    outstanding: {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED},
    approved: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
    done: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED},
    paid: {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
} as const;

/** The amount is what was spent. */
export type PastExpense = Pick<Transaction, 'amount' | 'created' | 'merchant'> & Partial<Transaction>;

/**
 * What addPastReport needs to write a report in one go. The chat supplies the owner and the
 * workspace, and `on` supplies the dates of all steps.
 */
export type PastReport = {
    chat: Report;
    managerID: number;
    state: keyof typeof STATES;
    /** A time on a day of the report's month. Later days lie in the next one. */
    on: (day: number) => string;
    expenses: PastExpense[];
    fields?: Partial<Report>;
    /** The workspace's account, if it was not paid outside of the app. */
    isPaidByBank?: boolean;
    exportedTo?: 'CSV' | 'Xero';
};

/** Never after `now`, so that the present month has something also on its first day. */
export function timesOfMonth(now: number, monthsAgo: number): (day: number) => string {
    const today = new Date(now);
    // Date.UTC carries over months and days that are out of range. In February, three months ago
    // is month -2, which is November of the year before, and its day 35 is 5 December.
    return (day) => getDBTime(Math.min(now, Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - monthsAgo, day, 10)));
}

/**
 * Both the parsing and the formatting are in UTC. In a zone west of it, the first day would
 * otherwise be named after the month before.
 */
export function nameMonth(time: string): string {
    return new Date(time.slice(0, 10)).toLocaleDateString('en', {month: 'long', year: 'numeric', timeZone: 'UTC'});
}

/** The fields of an expense that came from a card's bank. */
export function paidWith({cardID, bank, cardName, lastFourPAN}: Card, posted: string): Partial<Transaction> {
    const cardNumber = `XXXXXXXXXXXX${lastFourPAN}`;
    // The bank's posting date is written as eight digits without dashes. `reimbursable: false` is
    // what makes addPastReport count the expense in the non-reimbursable total.
    return {cardID, bank, cardName, cardNumber, managedCard: true, hasEReceipt: true, reimbursable: false, posted: posted.slice(0, 10).replaceAll('-', '')};
}

/**
 * Turns what was spent into a stored transaction, in which expenses are negative: 3480 becomes
 * -3480, and the tax is turned likewise if there is one. Given fields replace the defaults, such
 * as another currency, but not the report, the amount or the dates. `created` keeps the date
 * alone, while `inserted` keeps the full time for ordering.
 */
export function buildPastExpense({amount, taxAmount, created, ...fields}: PastExpense, reportID: string): Transaction {
    const plain = {
        transactionID: createID(),
        currency: USD,
        category: '',
        tag: '',
        reimbursable: true,
        billable: false,
        status: CONST.TRANSACTION.STATUS.POSTED,
    };
    return {...plain, ...fields, reportID, amount: -amount, ...(taxAmount && {taxAmount: -taxAmount}), created: created.slice(0, 10), inserted: created};
}

/**
 * Opens the chat in which a person's reports are shown. The first ID is the owner, whose display
 * name becomes the chat's name, so their details must be stored before this is called. Given
 * fields come last and can replace the name or the type.
 */
export function addPastChat(store: RecordStore, policy: Policy, accountIDs: [ownerID: number, ...number[]], created: string, fields?: Partial<Report>): Report {
    const [ownerAccountID] = accountIDs;
    const named = {reportName: store.getDetails(ownerAccountID).displayName, policyID: policy.id, policyName: policy.name};
    const chat = buildChat(created, accountIDs, {chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT, ownerAccountID, ...named, ...fields});
    store.actions.set(chat.reportID, buildCreatedAction(created, ownerAccountID));
    store.set(memberKey(COLLECTION.REPORT, chat.reportID), chat);
    // This flag goes into the owner's own record and not the shared report, since the chat is not
    // the approver's own.
    store.setOwn(ownerAccountID, memberKey(COLLECTION.REPORT, chat.reportID), {reportID: chat.reportID, isOwnPolicyExpenseChat: true});
    return chat;
}

function buildExport(now: string, actorID: number, to: 'CSV' | 'Xero'): ReportAction {
    return to === 'CSV'
        ? buildEvent(now, actorID, ACTIONS.TYPE.EXPORTED_TO_CSV, 'exported this report to CSV', {})
        : buildEvent(now, actorID, ACTIONS.TYPE.EXPORTED_TO_INTEGRATION, `exported to ${to}`, {label: to, lastModified: now, inProgress: false});
}

/**
 * Builds the later history of a report in the order in which it happened: submitted, approved,
 * paid, exported. The order matters, because addPastReport describes the last action as the
 * report's last message. Payment on day 35 and export on day 37 fall into the next month, unless
 * `on` holds them back to the present.
 */
function buildSteps({state, on, managerID, isPaidByBank, exportedTo}: PastReport, report: Report): ReportAction[] {
    const paymentType = isPaidByBank ? CONST.IOU.PAYMENT_TYPE.VBBA : CONST.IOU.PAYMENT_TYPE.ELSEWHERE;
    // A step without a time gives no action. A draft has neither time, so it gets no submission or
    // approval.
    const step = (name: ReportAction['actionName'], by: number, at: string | undefined) => (at ? [buildStepAction(name, by, at, report)] : []);
    return [
        ...step(state === 'done' ? ACTIONS.TYPE.SUBMITTED_AND_CLOSED : ACTIONS.TYPE.SUBMITTED, report.ownerAccountID ?? 0, report.submitted),
        ...step(ACTIONS.TYPE.APPROVED, managerID, report.approved),
        ...(state === 'paid' ? [buildPayment({accountID: managerID, now: on(35)}, report, paymentType, createID())] : []),
        ...(exportedTo ? [buildExport(on(37), managerID, exportedTo)] : []),
    ];
}

/** Nobody is notified of it, and it stands in no inbox. */
export function addPastReport(store: RecordStore, past: PastReport): Report {
    const {chat, managerID, state, on, fields} = past;
    const {ownerAccountID = 0, policyID, policyName} = chat;
    // Both IDs are made beforehand because the records point at each other: the report names the
    // preview as its parent action, and the preview names the report.
    const [reportID, previewID, created] = [createID(), createID(), on(1)];
    // The amount stays in the currency of the purchase, and a foreign one gets its dollar value
    // beside it.
    const expenses = past.expenses.map((one) => {
        const expense = buildPastExpense(one, reportID);
        return expense.currency === USD ? expense : {...expense, convertedAmount: convert(expense.amount, expense.currency, USD)};
    });
    // Adds up in dollars, whatever the expenses' own currencies. The amounts are negative by now,
    // and so are the totals.
    const sum = (isCounted: (expense: Transaction) => boolean) =>
        expenses.filter(isCounted).reduce((total, {amount, currency}) => total + convert(amount, currency, USD), 0);
    const [total, nonReimbursableTotal] = [sum(() => true), sum(({reimbursable}) => !reimbursable)];
    const quiet = {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN, role: ROLE.MEMBER};
    // An invoice gets no times of submission or approval, and buildSteps therefore adds neither
    // step. A paid invoice still gets its payment.
    const isSubmitted = state !== 'draft' && fields?.type !== TYPE.INVOICE;
    // The caller's fields are spread last, so they can replace anything worked out here, including
    // the type and the totals. A report that is done has a time of submission but none of
    // approval.
    const report: Report = {
        reportID,
        type: TYPE.EXPENSE,
        created,
        currency: USD,
        ownerAccountID,
        managerID,
        policyID,
        policyName,
        ...STATES[state],
        chatReportID: chat.reportID,
        parentReportID: chat.reportID,
        parentReportActionID: previewID,
        total,
        nonReimbursableTotal,
        unheldTotal: total,
        unheldNonReimbursableTotal: nonReimbursableTotal,
        transactionCount: expenses.length,
        ...(isSubmitted && {submitted: on(26)}),
        ...(isSubmitted && (state === 'approved' || state === 'paid') && {approved: on(27)}),
        ...(past.exportedTo === 'Xero' && {isExportedToIntegration: true}),
        participants: {[ownerAccountID]: quiet, [managerID]: quiet},
        ...fields,
    };
    // Stores each transaction along the way and returns the action that tells of it. The sign is
    // turned back here: a stored -3480 is told as 3480.
    const told = expenses.map((expense): ReportAction => {
        const {transactionID, amount, currency, merchant, comment, inserted = created} = expense;
        store.setTransactionOwner(transactionID, ownerAccountID);
        store.set(memberKey(COLLECTION.TRANSACTION, transactionID), expense);
        const details = {amount: -amount, currency, comment: comment?.comment ?? '', participantAccountIDs: [ownerAccountID, managerID]};
        return {
            ...buildComment(inserted, ownerAccountID, escapeHTML(merchant), merchant),
            actionName: ACTIONS.TYPE.IOU,
            originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.CREATE, IOUTransactionID: transactionID, IOUReportID: reportID, ...details},
        };
    });
    // The creation action is always there, so there is a last message even for a draft without
    // expenses.
    const actions = [buildCreatedAction(created, ownerAccountID), ...told, ...buildSteps(past, report)];
    for (const action of actions) {
        store.actions.set(reportID, action);
    }
    store.set(memberKey(COLLECTION.REPORT, reportID), {...report, ...describeLastMessage(actions.at(-1))});
    // The preview in the parent chat, under the ID that the report already names. The child fields
    // are copies of the report as it is now. The chat's own record is not written again, so its
    // last message stays as it was.
    store.actions.set(chat.reportID, {
        ...buildComment(created, ownerAccountID, escapeHTML(report.reportName ?? ''), report.reportName, previewID),
        actionName: ACTIONS.TYPE.REPORT_PREVIEW,
        originalMessage: {linkedReportID: reportID},
        childReportID: reportID,
        childType: report.type,
        childReportName: report.reportName,
        childMoneyRequestCount: expenses.length,
        childOwnerAccountID: ownerAccountID,
        childManagerAccountID: managerID,
        childStateNum: report.stateNum,
        childStatusNum: report.statusNum,
    });
    // Without the fields of the last message, which went only into the stored record.
    return report;
}
