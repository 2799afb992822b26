import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getManagerLogin, getSubmitToLogin} from '@/libs/model/PolicyUtils/facts/approvers';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {sortTransactions} from '@/libs/model/TransactionUtils/facts/states';
import type {OriginalMessageIOU, Policy, Report, ReportAction, Transaction} from '@/types';
import {buildChat, buildComment, createID, escapeHTML} from '../builders';
import {refreshSpendOfReport} from '../cards/ledgerraCards';
import {getNextTime, notifyFromNowOn, updateThreadParents} from '../chats/chats';
import {provideSelfChat} from '../chats/selfChat';
import {findStandIn} from '../people/vacations';
import {describeLastMessage, type Records} from '../Records';
import {linkDuplicates} from './duplicates';
import {formatMoney, getAmountDue, policyOf, toStoredAmount} from './moneyReports';
import {refreshExpenseReport} from './refreshExpenseReport';

const {COLLECTION} = KORUNDKEYS;
const {DEFAULT_MERCHANT, PARTIAL_TRANSACTION_MERCHANT} = CONST.TRANSACTION;
const {ACTIONS, CHAT_TYPE, STATE_NUM, STATUS_NUM, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;

const REPORT_NAMES = {[TYPE.EXPENSE]: 'Expense Report', [TYPE.INVOICE]: 'Invoice', [TYPE.IOU]: 'IOU'};

const QUIET_MEMBER = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN, role: CONST.REPORT.ROLE.MEMBER};

export type NewExpenseReport = {
    /** Where its preview stands: the workspace chat of the one who spent the money or the room of their trip, or the chat with the one who owes it. */
    chat: Report;
    ownerAccountID: number;
    managerID: number;
    currency: string;
    created: string;
    name?: string;
    /** Where it begins, if not open (in a workspace) or waiting to be paid. */
    state?: Pick<Report, 'stateNum' | 'statusNum'>;
    reportID?: string;
    createdActionID?: string;
    previewActionID?: string;
};

/** The one to whom somebody's report with these expenses goes first. */
export function findFirstApprover(records: Records, policy: Policy, ownerAccountID: number, expenses: readonly Transaction[] = []): number {
    const {login} = records.store.accounts.get(ownerAccountID);
    const {approver, employeeList = {}, owner} = policy;
    const candidates = [getSubmitToLogin(policy, login, sortTransactions(expenses)), getManagerLogin(policy, login), approver];
    // The one who was meant may have left.
    return records.accountIDOf(candidates.find((wanted) => wanted && employeeList[wanted]) ?? owner);
}

export function createExpenseReport(records: Records, input: NewExpenseReport): Report {
    const {chat, created, currency, ownerAccountID, name, previewActionID = createID()} = input;
    const isForWorkspace = chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT || chat.chatType === CHAT_TYPE.TRIP_ROOM;
    const type = isForWorkspace ? TYPE.EXPENSE : chat.chatType === CHAT_TYPE.INVOICE ? TYPE.INVOICE : TYPE.IOU;
    const isSubmitted = input.state?.statusNum === STATUS_NUM.SUBMITTED;
    const standInID = isSubmitted ? findStandIn(records.store, {reportID: '', type, policyID: chat.policyID, ownerAccountID}, input.managerID) : undefined;
    const managerID = standInID ?? input.managerID;
    const state = isForWorkspace ? {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN} : {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
    const report: Report = {
        ...buildChat(created, [...new Set([ownerAccountID, managerID])], {
            reportID: input.reportID,
            type,
            reportName: name ?? `${REPORT_NAMES[type]} ${created.slice(0, 10)}`,
            ownerAccountID,
            ...(type !== TYPE.IOU && {policyID: chat.policyID, policyName: chat.policyName}),
        }),
        ...state,
        ...input.state,
        ...(isSubmitted && {submitted: created}),
        ...(isForWorkspace && {fieldList: policyOf(records, chat)?.fieldList}),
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
    // Admins and accountants see its card in the chat. As members they hear of every change, without being notified.
    for (const accountID of isForWorkspace ? records.store.listReportMembers(chat.reportID) : []) {
        report.participants = {[accountID]: QUIET_MEMBER, ...report.participants};
    }
    const preview: ReportAction = {
        ...buildComment(created, ownerAccountID, '', '', previewActionID),
        actionName: ACTIONS.TYPE.REPORT_PREVIEW,
        originalMessage: {linkedReportID: report.reportID},
        childReportID: report.reportID,
        childType: report.type,
        childOwnerAccountID: ownerAccountID,
        childManagerAccountID: managerID,
        childLastActorAccountID: records.accountID,
    };
    // The preview comes first: whoever is told of the report looks for it there.
    records.addAction(chat.reportID, preview, {shouldNotify: !isForWorkspace});
    records.createReport(report, [], input.createdActionID);
    records.merge(memberKey(COLLECTION.REPORT, chat.reportID), {iouReportID: report.reportID});
    return report;
}

/** Puts an expense that lies somewhere else on a report, or on none, and takes its thread along. */
export function moveExpense(records: Records, transactionID: string, reportID: string, now: string, reportActionID: string = createID()): void {
    const {store} = records;
    const transaction = store.getTransaction(transactionID);
    const from = store.findActionOfExpense(transactionID);
    const ownerAccountID = store.getTransactionOwner(transactionID) ?? 0;
    const isOnReport = reportID !== UNREPORTED_REPORT_ID;
    if (!transaction || !from) {
        throw new Error(`Expense "${transactionID}" has no place to be moved from.`);
    }
    const place = isOnReport ? reportID : provideSelfChat(records, ownerAccountID, now);
    const {originalMessage, childReportID} = from.action;
    const type = isOnReport ? CONST.IOU.REPORT_ACTION_TYPE.CREATE : CONST.IOU.REPORT_ACTION_TYPE.TRACK;
    records.removeAction(from);
    // They are for those who see the expense, and only workspaces have any.
    const violationsKey = memberKey(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
    const violations = store.get(violationsKey);
    const policyID = store.getReport(reportID)?.policyID;
    records.remove(violationsKey);
    const sign = toStoredAmount(store.getReport(transaction.reportID ?? ''), toStoredAmount(store.getReport(reportID), 1));
    const turn = (stored: unknown) => (typeof stored === 'number' ? stored * sign + 0 : undefined);
    const {amount, modifiedAmount, taxAmount} = transaction;
    records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), {
        reportID,
        amount: turn(amount),
        modifiedAmount: turn(modifiedAmount),
        taxAmount: turn(taxAmount),
        // Friends may share what one of them has paid with a company's card, but no company pays it once more.
        ...(isManagedCardTransaction(transaction) && {reimbursable: store.getReport(reportID)?.type === TYPE.IOU}),
        ...(!isOnReport && {comment: {hold: null}}),
    });
    if (policyID && violations?.length) {
        records.merge(violationsKey, violations);
    }
    records.addAction(place, {
        // It is the same message about the same expense, only its place is another.
        ...from.action,
        reportActionID,
        // A report that was made for it has its beginning at the same moment.
        created: getNextTime(records, place, now),
        lastModified: now,
        originalMessage: {...originalMessage, type, IOUReportID: isOnReport ? reportID : undefined},
    });
    if (childReportID && store.getReport(childReportID)) {
        records.merge(memberKey(COLLECTION.REPORT, childReportID), {
            parentReportID: place,
            chatReportID: place,
            parentReportActionID: reportActionID,
            policyID: policyID ?? null,
        });
    }
    for (const changed of [transaction.reportID, reportID]) {
        if (changed && changed !== UNREPORTED_REPORT_ID) {
            refreshExpenseReport(records, changed, now);
            if (from.action.childVisibleActionCount) {
                updateThreadParents(records, changed);
            }
        }
    }
    if (store.getReport(transaction.reportID ?? '')?.policyID !== policyID) {
        linkDuplicates(records, transactionID, now);
    }
}

export type NewExpense = {
    transaction: Omit<Transaction, 'reportID'>;
    created: string;
    reportActionID?: string;
    threadReportID?: string;
    threadCreatedActionID?: string;
    /** What its action says where that is more than a request, such as a payment. */
    told?: Partial<ReportAction>;
};

/** The thread of an expense, below its action on a report or in the chat with oneself. */
export function createExpenseThread(records: Records, place: Report, action: ReportAction, reportID: string, createdActionID?: string): void {
    const {reportID: parentReportID, policyID} = place;
    const below = {parentReportID, chatReportID: parentReportID, parentReportActionID: action.reportActionID};
    records.createReport(buildChat(action.created, [action.actorAccountID ?? 0], {reportID, policyID, ...below}), [], createdActionID);
}

/** What a device shows of an expense that it hasn't loaded: where it was, or else how much. */
function buildExpenseComment(
    created: string,
    ownerAccountID: number,
    {currency, merchant}: Transaction,
    amount: number,
    reportActionID?: string,
): ReportAction {
    const isNamed = merchant && merchant !== PARTIAL_TRANSACTION_MERCHANT && merchant !== DEFAULT_MERCHANT;
    const text = isNamed ? merchant : amount ? `${formatMoney(amount, currency)} expense` : 'an expense';
    return buildComment(created, ownerAccountID, escapeHTML(text), text, reportActionID);
}

/** The action of an expense that lies on no report. */
export function buildTrackAction(created: string, ownerAccountID: number, transaction: NewExpense['transaction'], reportActionID?: string): ReportAction {
    const {comment, currency, transactionID} = transaction;
    const amount = toStoredAmount(undefined, transaction.amount);
    const details = {amount, currency, comment: comment?.comment ?? '', participantAccountIDs: [ownerAccountID]};
    return {
        ...buildExpenseComment(created, ownerAccountID, transaction, amount, reportActionID),
        actionName: ACTIONS.TYPE.IOU,
        originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.TRACK, IOUTransactionID: transactionID, ...details},
    };
}

/** Puts an expense on a report, with the action that tells of it and, where the app has made one, its thread. */
export function addExpense(records: Records, report: Report, ownerAccountID: number, expense: NewExpense): ReportAction {
    const {created, reportActionID, threadCreatedActionID, threadReportID, transaction} = expense;
    const {transactionID, currency, comment} = transaction;
    const amount = toStoredAmount(report, transaction.amount);
    const action: ReportAction = {
        ...buildExpenseComment(created, ownerAccountID, transaction, amount, reportActionID),
        actionName: ACTIONS.TYPE.IOU,
        originalMessage: {
            type: CONST.IOU.REPORT_ACTION_TYPE.CREATE,
            IOUTransactionID: transactionID,
            IOUReportID: report.reportID,
            amount,
            currency,
            comment: comment?.comment ?? '',
            participantAccountIDs: [...new Set([ownerAccountID, report.ownerAccountID ?? ownerAccountID, report.managerID ?? ownerAccountID])],
        },
        ...(threadReportID && {childReportID: threadReportID, childType: TYPE.CHAT}),
        ...expense.told,
    };
    records.store.setTransactionOwner(transactionID, ownerAccountID);
    records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), {...transaction, reportID: report.reportID, inserted: created});
    records.addAction(report.reportID, action);
    records.merge(memberKey(COLLECTION.REPORT, report.reportID), describeLastMessage(action));
    if (threadReportID) {
        createExpenseThread(records, report, action, threadReportID, threadCreatedActionID);
    }
    refreshExpenseReport(records, report.reportID, created);
    linkDuplicates(records, transactionID, created);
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
    const word = actionName.toLowerCase().replaceAll('_', ' ');
    return {
        ...buildComment(created, actorAccountID, word, word, reportActionID),
        actionName,
        originalMessage: {amount: Math.abs(total), currency, expenseReportID: reportID},
    };
}

/** As whom somebody has paid an invoice, and from which account. */
export type PaymentSource = Pick<OriginalMessageIOU, 'lastFour' | 'payAsBusiness'>;

/** The entry for a payment, with what was due. */
export function buildPayment(
    {accountID, now}: {accountID: number; now: string},
    report: Report,
    paymentMethod: string,
    reportActionID: string,
    source?: PaymentSource,
): ReportAction {
    const {currency = CONST.CURRENCY.USD, reportID} = report;
    const paymentType = Object.values(CONST.IOU.PAYMENT_TYPE).find((known) => known === paymentMethod);
    return {
        ...buildStepAction(ACTIONS.TYPE.IOU, accountID, now, report, reportActionID),
        originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.PAY, IOUReportID: reportID, amount: getAmountDue(report), currency, paymentType, ...source},
    };
}

export const REIMBURSED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED, isWaitingOnBankAccount: false};

type Move = Pick<Report, 'managerID' | 'stateNum' | 'statusNum'> & Partial<Report>;

/** Takes a report one step further, or back. One that is to be approved goes to whoever stands in for an approver on vacation. */
export function moveExpenseReport(records: Records, report: Report, move: Move, action: ReportAction): void {
    const standInID = move.statusNum === STATUS_NUM.SUBMITTED ? findStandIn(records.store, report, move.managerID) : undefined;
    const managerID = standInID ?? move.managerID;
    // Before the action, which is what rings.
    if (managerID) {
        notifyFromNowOn(records, report.reportID, managerID);
    }
    records.addAction(report.reportID, action, {shouldNotify: true});
    records.merge(memberKey(COLLECTION.REPORT, report.reportID), {...move, managerID, ...describeLastMessage(action)});
    refreshExpenseReport(records, report.reportID, action.created);
    if (move.statusNum !== report.statusNum) {
        refreshSpendOfReport(records, report.reportID, action.created);
    }
}
