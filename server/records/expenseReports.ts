/*
 * Creates reports of money, puts expenses on them or moves them elsewhere, and takes reports from
 * one step to the next. Each change first writes its own records and then calls
 * refreshExpenseReport, which reads report and expenses back from the store and derives sums, next
 * step, violations, preview and waiting marks. That is why owners, expenses and states must be
 * stored before the refresh. Workspace reports hold their sums with the opposite sign, while on an
 * IOU the sign says who owes whom. Creating a report does not refresh it; that comes with its
 * first expense.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {NextStep, Policy, Report, ReportAction, ReportNextStep, Transaction} from '@/types';
import {buildChat, buildComment, createID, escapeHTML} from './builders';
import {convert} from './exchangeRates';
import type {RecordStore} from './RecordStore';
import {describeLastMessage, type Records} from './Records';
import {findViolations} from './violations';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, STATE_NUM, STATUS_NUM, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;

/** Who has to do what with a report next. Nobody, when it is done. */
type Step = {messageKey: string; verb: string; actorAccountID?: number};

export type NewExpenseReport = {
    /** Where its preview stands: the workspace chat of the one who spent the money, or the chat with the one who owes it. */
    chat: Report;
    ownerAccountID: number;
    /**
     * On a workspace report this is the one who approves, on an IOU the one who pays.
     */
    managerID: number;
    currency: string;
    /**
     * A time in UTC without a zone at its end, beginning with the date: its first ten characters
     * go into the default name.
     */
    created: string;
    name?: string;
    reportID?: string;
    createdActionID?: string;
    previewActionID?: string;
};

/** Money goes to workspaces in expense reports, and between people in IOU reports. */
export function isWorkspaceReport({type}: Report): boolean {
    return type === TYPE.EXPENSE || type === TYPE.INVOICE;
}

export function isMoneyReport(report: Report): boolean {
    return isWorkspaceReport(report) || report.type === TYPE.IOU;
}

/** On workspace reports money is kept the other way round. */
export function toStoredAmount(report: Report, amount: number): number {
    // The same turn leads both ways: 2500 is stored as -2500 on a workspace report, and -2500 is
    // shown as 2500 again.
    return isWorkspaceReport(report) ? -amount : amount;
}

function policyOf({store}: Records, {policyID}: Report): Policy | undefined {
    return policyID ? store.getPolicy(policyID) : undefined;
}

/** The one to whom somebody's reports go first. */
export function findFirstApprover(records: Records, policy: Policy, ownerAccountID: number): number {
    // Tries the member's own submitsTo first and then the approver of the policy, and takes the
    // first who is still in employeeList. If neither is, or the policy has no list, the reports go
    // to its owner.
    const {login} = records.store.accounts.get(ownerAccountID);
    const {approver, employeeList = {}, owner} = policy;
    // The one who was meant may have left.
    return records.accountIDOf([employeeList[login]?.submitsTo, approver].find((wanted) => wanted && employeeList[wanted]) ?? owner);
}

export function createExpenseReport(records: Records, input: NewExpenseReport): Report {
    const {chat, created, currency, managerID, ownerAccountID, name, previewActionID = createID()} = input;
    const isForWorkspace = chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT;
    // A workspace report starts open, so expenses can be gathered before it is submitted. An IOU
    // has nothing to be submitted: it starts one step further and waits at once for its manager to
    // pay.
    const state = isForWorkspace ? {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN} : {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
    const report: Report = {
        ...buildChat(created, [...new Set([ownerAccountID, managerID])], {
            reportID: input.reportID,
            type: isForWorkspace ? TYPE.EXPENSE : TYPE.IOU,
            reportName: name ?? `${isForWorkspace ? 'Expense Report' : 'IOU'} ${created.slice(0, 10)}`,
            ownerAccountID,
            ...(isForWorkspace && {policyID: chat.policyID, policyName: chat.policyName}),
        }),
        ...state,
        managerID,
        currency,
        chatReportID: chat.reportID,
        parentReportID: chat.reportID,
        parentReportActionID: previewActionID,
        total: 0,
        unheldTotal: 0,
        nonReimbursableTotal: 0,
        transactionCount: 0,
    };
    // Its words are empty for now. refreshPreview writes the name and the sum into it when the
    // first expense is added.
    const preview: ReportAction = {
        ...buildComment(created, ownerAccountID, '', '', previewActionID),
        actionName: ACTIONS.TYPE.REPORT_PREVIEW,
        originalMessage: {linkedReportID: report.reportID},
        childReportID: report.reportID,
        childType: report.type,
        childOwnerAccountID: ownerAccountID,
        childManagerAccountID: managerID,
    };
    // The preview comes first: whoever is told of the report looks for it there.
    records.addAction(chat.reportID, preview, {shouldNotify: !isForWorkspace});
    records.createReport(report, [], input.createdActionID);
    // The chat points to the report made last, so a further one takes the place of this.
    records.merge(memberKey(COLLECTION.REPORT, chat.reportID), {iouReportID: report.reportID});
    return report;
}

/** Puts an expense that lies somewhere else on a report, or on none, and takes its thread along. */
export function moveExpense(records: Records, transactionID: string, reportID: string, now: string, reportActionID: string = createID()): void {
    const {store} = records;
    const transaction = store.getTransaction(transactionID);
    const from = store.findActionOfExpense(transactionID);
    // The owner is needed for finding the self chat and as the author of the new action.
    const ownerAccountID = store.getTransactionOwner(transactionID) ?? 0;
    const isOnReport = reportID !== UNREPORTED_REPORT_ID;
    // An expense without a report stands in its owner's self chat. None is created here, so
    // whoever calls this must have provided one before, as provideSelfChat does.
    const place = isOnReport ? reportID : store.findSelfChat(ownerAccountID);
    if (!transaction || !from || !place) {
        // Nothing has been written up to here, so a move that fails leaves the expense where it
        // was.
        throw new Error(`Expense "${transactionID}" has no place to be moved from or to.`);
    }
    // What is to be carried over is taken from the old action before that is removed.
    const {message, originalMessage, childReportID, childType} = from.action;
    const type = isOnReport ? CONST.IOU.REPORT_ACTION_TYPE.CREATE : CONST.IOU.REPORT_ACTION_TYPE.TRACK;
    records.removeAction(from);
    records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), {reportID});
    records.addAction(place, {
        ...buildComment(now, ownerAccountID, '', '', reportActionID),
        actionName: ACTIONS.TYPE.IOU,
        message,
        // It is the same message about the same expense, only its place is another.
        originalMessage: {...(originalMessage as object), type, ...(isOnReport && {IOUReportID: reportID})},
        ...(childReportID && {childReportID, childType}),
    });
    // The moved action has an ID of its own, so the thread must be hung onto it, or it would go on
    // pointing to the action that was removed.
    if (childReportID && store.getReport(childReportID)) {
        records.merge(memberKey(COLLECTION.REPORT, childReportID), {parentReportID: place, parentReportActionID: reportActionID});
    }
    // Both the report that was left and the one that was reached need new sums. The unreported
    // place is no report and has none.
    for (const changed of [transaction.reportID, reportID]) {
        if (changed && changed !== UNREPORTED_REPORT_ID) {
            refreshExpenseReport(records, changed, now);
        }
    }
}

export type NewExpense = {
    /**
     * The reportID is left out because addExpense sets it from the report it is given.
     */
    transaction: Omit<Transaction, 'reportID'>;
    created: string;
    reportActionID?: string;
    threadReportID?: string;
    threadCreatedActionID?: string;
};

/** Puts an expense on a report, with the action that tells of it and, where the app has made one, its thread. */
export function addExpense(records: Records, report: Report, ownerAccountID: number, expense: NewExpense): ReportAction {
    const {created, reportActionID, threadCreatedActionID, threadReportID, transaction} = expense;
    const {transactionID, amount, currency, comment} = transaction;
    // The action tells the amount without its sign, whereas the transaction keeps the sign it came
    // with.
    const action: ReportAction = {
        ...buildComment(created, ownerAccountID, escapeHTML(transaction.merchant), transaction.merchant, reportActionID),
        actionName: ACTIONS.TYPE.IOU,
        originalMessage: {
            type: CONST.IOU.REPORT_ACTION_TYPE.CREATE,
            IOUTransactionID: transactionID,
            IOUReportID: report.reportID,
            amount: Math.abs(amount),
            currency,
            comment: comment?.comment ?? '',
            participantAccountIDs: [ownerAccountID, report.managerID ?? ownerAccountID],
        },
        ...(threadReportID && {childReportID: threadReportID, childType: TYPE.CHAT}),
    };
    // The owner must be known before the refresh below. On an IOU getShare takes an expense whose
    // owner isn't the report's owner as counting against the debt, so without this line even the
    // owner's own expense would turn the debt round.
    records.store.setTransactionOwner(transactionID, ownerAccountID);
    records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), {...transaction, reportID: report.reportID, inserted: created});
    records.addAction(report.reportID, action);
    // The thread starts with the owner of the expense as its one participant, and names the action
    // above as its parent.
    if (threadReportID) {
        const thread = buildChat(created, [ownerAccountID], {
            reportID: threadReportID,
            parentReportID: report.reportID,
            parentReportActionID: action.reportActionID,
            policyID: report.policyID,
        });
        records.createReport(thread, [], threadCreatedActionID);
    }
    // Comes last, since the sums are taken from the expenses that the store lists for the report.
    refreshExpenseReport(records, report.reportID, created);
    return action;
}

/** The entry of a report's history for a step that somebody took. */
export function buildStepAction(
    actionName: ReportAction['actionName'],
    actorAccountID: number,
    created: string,
    report: Report,
    reportActionID?: string,
): ReportAction {
    const {currency = CONST.CURRENCY.USD, reportID, total = 0} = report;
    // The name of the action becomes its words: "SOME_STEP" would read "some step".
    const word = actionName.toLowerCase().replaceAll('_', ' ');
    return {
        ...buildComment(created, actorAccountID, word, word, reportActionID),
        actionName,
        originalMessage: {amount: Math.abs(total), currency, expenseReportID: reportID},
    };
}

/** The entry for a payment, with what was due. */
export function buildPayment({accountID, now}: {accountID: number; now: string}, report: Report, paymentMethod: string, reportActionID: string): ReportAction {
    const {currency = CONST.CURRENCY.USD, reportID, total = 0} = report;
    // A method that isn't among the known payment types leaves paymentType undefined instead of
    // being written down as it came.
    const paymentType = Object.values(CONST.IOU.PAYMENT_TYPE).find((known) => known === paymentMethod);
    // The originalMessage given here replaces the whole one from buildStepAction, so
    // expenseReportID is not part of a payment.
    return {
        ...buildStepAction(ACTIONS.TYPE.IOU, accountID, now, report, reportActionID),
        originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.PAY, IOUReportID: reportID, amount: Math.abs(total), currency, paymentType},
    };
}

/**
 * The state stays approved and only the status goes on. For this status findNextStep has no case,
 * so the report ends with no further action.
 */
export const REIMBURSED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED, isWaitingOnBankAccount: false};

type Move = Pick<Report, 'managerID' | 'stateNum' | 'statusNum'> & Partial<Report>;

/** Takes a report one step further, or back. */
export function moveExpenseReport(records: Records, report: Report, move: Move, action: ReportAction): void {
    records.addAction(report.reportID, action, {shouldNotify: true});
    const {managerID} = move;
    // A manager who already takes part is left out, because writing the participant again would
    // overwrite the notification preference they have.
    const isNewManager = managerID && !report.participants?.[managerID];
    records.merge(memberKey(COLLECTION.REPORT, report.reportID), {
        ...move,
        ...(isNewManager && {
            participants: {[managerID]: {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS, role: CONST.REPORT.ROLE.MEMBER}},
        }),
        ...describeLastMessage(action),
    });
    // The refresh reads the report from the store, so the next step is found for the state that
    // was merged just before.
    refreshExpenseReport(records, report.reportID, action.created);
}

/** Works out anew what follows from a report's expenses and state: sums, problems, the next step, the preview, and for whom it waits. */
export function refreshExpenseReport(records: Records, reportID: string, now: string): void {
    const {store} = records;
    // Read anew instead of being passed in, since callers hold a report from before their own
    // changes. A report that doesn't exist is passed over.
    const report = store.getReport(reportID);
    if (!report) {
        return;
    }
    // An ID whose transaction isn't in the store is left out of the sums and of the count.
    const transactions = store.listTransactionsOfReport(reportID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
    const sum = (wanted: (transaction: Transaction) => boolean) =>
        transactions.filter(wanted).reduce((total, transaction) => total + getShare(store, report, transaction), 0);
    // Say the owner has paid 3000 and the manager then pays 5000: the sum is 3000 - 5000 = -2000.
    // With the two exchanged it becomes 5000 - 3000 = 2000, now owed to the former manager. A sum
    // of exactly 0 changes nothing.
    if (report.type === TYPE.IOU && sum(() => true) < 0) {
        // Between two people the debt has turned round.
        records.merge(memberKey(COLLECTION.REPORT, reportID), {ownerAccountID: report.managerID, managerID: report.ownerAccountID});
        // Starts over because every figure depends on who the owner is. For the expenses of these
        // two people the sum is positive the second time, so it does not turn again.
        refreshExpenseReport(records, reportID, now);
        return;
    }
    const step = findNextStep(records, report, transactions);
    // An expense counts as non-reimbursable only when it says so with false; one without the field
    // is reimbursable.
    const totals = {
        total: sum(() => true),
        unheldTotal: sum(({comment}) => !comment?.hold),
        nonReimbursableTotal: sum(({reimbursable}) => reimbursable === false),
        unheldNonReimbursableTotal: sum(({comment, reimbursable}) => reimbursable === false && !comment?.hold),
        transactionCount: transactions.length,
    };
    // The step has to be stored before refreshWaitingMark runs, because that reads nextStep from
    // the stored reports and not from here.
    records.merge(memberKey(COLLECTION.REPORT, reportID), {...totals, nextStep: toKeyedStep(step)});
    // The same step is kept in two forms: by key on the report, and as a written sentence under a
    // record of its own.
    records.merge(memberKey(COLLECTION.NEXT_STEP, reportID), toSentence(records, step));
    refreshViolations(records, report, transactions, now);
    // `report` was read before the sums were merged, so they are laid over it for the preview.
    refreshPreview(records, {...report, ...totals}, transactions);
    refreshWaitingMark(records, report);
}

/** What an expense adds to its report, in the report's currency. What the one who owes has paid for the other counts against the debt. */
function getShare(store: RecordStore, report: Report, {amount, currency, modifiedAmount, modifiedCurrency, transactionID}: Transaction): number {
    // With `||` an empty or zero modified value also falls back to the original one, not only a
    // missing one.
    const paidIn = modifiedCurrency || currency;
    // A report without a currency takes each expense in the currency in which it was paid.
    const share = convert(Number(modifiedAmount || amount), paidIn, report.currency ?? paidIn);
    return report.type === TYPE.IOU && store.getTransactionOwner(transactionID) !== report.ownerAccountID ? -share : share;
}

function refreshViolations(records: Records, report: Report, transactions: Transaction[], now: string): void {
    const policy = policyOf(records, report);
    // Violations are measured against a policy, so a report that has none, such as an IOU made
    // here, is skipped.
    if (!policy) {
        return;
    }
    const categories = records.store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policy.id)) ?? {};
    for (const transaction of transactions) {
        const key = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID);
        // The "Z" makes the time be read as UTC and not in the zone of the machine.
        const violations = findViolations(transaction, {policy, categories, now: Date.parse(`${now}Z`)});
        // An empty list is written only where violations stood before, to take them away. Expenses
        // that had none and have none cause no write.
        if (violations.length > 0 || records.store.get(key)?.length) {
            records.merge(key, violations);
        }
    }
}

function refreshPreview(records: Records, report: Report, transactions: Transaction[]): void {
    const preview = report.parentReportActionID ? records.store.getAction(report.parentReportActionID) : undefined;
    if (!preview) {
        return;
    }
    const {currency = CONST.CURRENCY.USD, reportName = '', total = 0} = report;
    // Amounts are in hundredths: a workspace total of -2500 is turned into 2500 and shown as
    // $25.00 in US dollars.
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
    // The times are compared as text. If something newer stands in the chat, its last message is
    // left alone, or an old preview would take its place whenever its sum changes.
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
    // All previews in the chat are looked at, not just that of the report being refreshed: when
    // one report is done, another may still wait for the same person.
    const previews = store.listActionsNamed(chatReportID, ACTIONS.TYPE.REPORT_PREVIEW);
    const reports = previews.flatMap(({childReportID}) => (childReportID ? (store.getReport(childReportID) ?? []) : []));
    const waitedFor = new Set(reports.map((report) => report.nextStep?.actorAccountID));
    const key = memberKey(COLLECTION.REPORT, chatReportID);
    for (const accountID of store.listReportMembers(chatReportID)) {
        const hasOutstandingChildRequest = waitedFor.has(accountID);
        // A missing mark counts as false, so only members whose mark really changes get a write.
        if (Boolean(store.getOwn(accountID, key)?.hasOutstandingChildRequest) !== hasOutstandingChildRequest) {
            records.mergeOwn(key, {hasOutstandingChildRequest}, accountID);
        }
    }
}

function findNextStep(records: Records, report: Report, transactions: Transaction[]): Step {
    const {managerID, ownerAccountID = 0, statusNum} = report;
    const policy = policyOf(records, report);
    // One expense that can be reimbursed is enough for an approved report to go on to payment.
    const hasReimbursable = transactions.some(({reimbursable}) => reimbursable !== false);
    // Both cases wait for the owner: an empty report wants expenses, and one that has some wants
    // to be submitted.
    if (statusNum === STATUS_NUM.OPEN) {
        return transactions.length > 0
            ? {messageKey: 'waitingToSubmit', verb: 'submit', actorAccountID: ownerAccountID}
            : {messageKey: 'waitingToAddExpenses', verb: 'add', actorAccountID: ownerAccountID};
    }
    // A submitted report without a manager falls through to the last line and waits for nobody.
    if (statusNum === STATUS_NUM.SUBMITTED && managerID) {
        return report.type === TYPE.IOU
            ? {messageKey: 'waitingToPay', verb: 'pay', actorAccountID: managerID}
            : {messageKey: 'waitingToApprove', verb: 'approve', actorAccountID: managerID};
    }
    // Only a workspace report can wait here, as a policy is required. The reimburser of its bank
    // account pays, or the owner of the policy when none is named.
    if (statusNum === STATUS_NUM.APPROVED && hasReimbursable && policy && policy.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO) {
        return {messageKey: 'waitingToPay', verb: 'pay', actorAccountID: records.accountIDOf(policy.achAccount?.reimburser ?? policy.owner)};
    }
    return {messageKey: 'noFurtherAction', verb: ''};
}

function toKeyedStep({messageKey, actorAccountID}: Step): ReportNextStep {
    // Nobody is written as 0 here, and the icon follows from that: an hourglass while somebody is
    // waited for, otherwise a checkmark.
    return {messageKey, icon: actorAccountID ? CONST.NEXT_STEP.ICONS.HOURGLASS : CONST.NEXT_STEP.ICONS.CHECKMARK, actorAccountID: actorAccountID ?? 0};
}

function toSentence(records: Records, step: Step): NextStep {
    // The icon is taken from the keyed form, so that the two forms of a step can't show different
    // ones.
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
