import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {isPartlyApproved} from '@/libs/model/ReportUtils/facts/approval';
import {canDeleteCardTransactionByLiabilityType} from '@/libs/model/ReportUtils/facts/expenses';
import {getStartState} from '@/libs/model/ReportUtils/facts/startState';
import {describeTaxRate} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Receipt, RefusalReason, Report, Transaction, WaypointCollection} from '@/types';
import {scanLater} from '../../outside/receiptReader';
import {buildChat, createID} from '../../records/builders';
import {awaitCharge} from '../../records/cards/cardCharges';
import {isArchived} from '../../records/chats/closedChats';
import {canConvert} from '../../records/reports/exchangeRates';
import {addExpense, createExpenseReport, findFirstApprover, type NewExpense} from '../../records/reports/expenseReports';
import {getReasonOfState, isMoneyReport, isWorkspaceReport, policyOf, toStoredAmount} from '../../records/reports/moneyReports';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {describeReport} from '../../records/views';
import {findChatOf} from '../chat/reports';
import type {Answer, Call} from '../command';
import {
    amount,
    anyText,
    currency,
    day,
    file,
    flag,
    html,
    id,
    listOf,
    number,
    optional,
    type ParametersOf,
    percentage,
    record,
    type Upload,
} from '../parameters';
import {Refusal} from '../Refusal';

// Steps that the commands about expenses have in common.

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE, SPLIT_REPORT_ID, STATUS_NUM, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {RECEIPT_STATE} = CONST.IOU;

const attendee = record({
    email: optional(anyText),
    login: optional(anyText),
    displayName: optional(anyText),
    avatarUrl: optional(anyText),
    accountID: optional(number),
});

export const attendeeList = listOf(attendee);

/** What everybody enters about an expense. */
export const enteredFields = {
    amount,
    currency,
    created: day,
    merchant: optional(anyText),
    comment: optional(html),
    category: optional(anyText),
    tag: optional(anyText),
    taxCode: optional(anyText),
    taxAmount: optional(amount),
    taxValue: optional(percentage),
    billable: optional(flag),
    reimbursable: optional(flag),
    attendees: optional(attendeeList),
    receipt: optional(file),
};

/** IDs that the app has given an expense which it has shown already. */
export const expenseIDs = {
    transactionID: id,
    reportActionID: id,
    chatReportID: optional(id),
    iouReportID: optional(id),
    createdChatReportActionID: optional(id),
    createdIOUReportActionID: optional(id),
    reportPreviewReportActionID: optional(id),
    transactionThreadReportID: optional(id),
    createdReportActionIDForThread: optional(id),
};

type EnteredFields = ParametersOf<typeof enteredFields>;
export type EnteredExpense = Partial<EnteredFields> & Pick<EnteredFields, 'amount' | 'created' | 'currency'> & {transactionID: string; receiptState?: string};
export type SentIDs = Partial<ParametersOf<typeof expenseIDs>>;

const refuseStranger = ({reportID}: Report) =>
    Refusal.notAllowed(`Report "${reportID}" belongs to a workspace of which you are no member.`, CONST.REFUSAL_REASON.NO_MEMBER);

/** When a workspace is deleted, what it has not paid goes back to whoever has claimed it. */
const isLeftToOwner = ({accountID, store}: Call, {ownerAccountID, policyID, reportID, statusNum}: Report) =>
    ownerAccountID === accountID && statusNum === STATUS_NUM.OPEN && !store.getPolicyRole(policyID ?? '', accountID) && isArchived(store, reportID);

/** Who has left a workspace can still read their reports in it. Its money is no longer theirs to ask for, change or approve. */
export function requireWorkspaceMember(call: Call, report: Report): void {
    const {policyID} = report;
    if (policyID && !call.store.getPolicyRole(policyID, call.accountID) && !isLeftToOwner(call, report)) {
        throw refuseStranger(report);
    }
}

/** What was left to its owner can be taken elsewhere. Nothing comes of it where it is. */
export function requireWorkspace({store}: Call, report: Report): void {
    if (isArchived(store, report.reportID)) {
        throw refuseStranger(report);
    }
}

// Making one

export function saveReceipt(call: Call, receipt: Upload, state: Receipt['state']): Receipt {
    const source = `/${call.files.save(receipt, call.accountID, 'receipt')}`;
    return {receiptID: createID(), source, filename: receipt.name, state};
}

export function buildTransaction(call: Call, report: Report | undefined, entered: EnteredExpense): Omit<Transaction, 'reportID'> {
    if (call.store.getTransaction(entered.transactionID)) {
        throw Refusal.duplicateRecord();
    }
    const {transactionID, amount: entire, comment = '', created, merchant, receipt, attendees} = entered;
    const {billable = false, category, currency: paidIn, reimbursable = true, tag, taxAmount, taxCode, taxValue} = entered;
    requireConvertible(report, paidIn);
    requireOwable(report, entire);
    requirePayable(entire, paidIn);
    // A picture alone still has to be read.
    const isScan = receipt !== undefined && entire === 0 && entered.receiptState !== RECEIPT_STATE.OPEN;
    return {
        transactionID,
        amount: toStoredAmount(report, entire),
        currency: paidIn,
        created,
        merchant: merchant || (isScan ? CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT : CONST.TRANSACTION.DEFAULT_MERCHANT),
        comment: {comment, attendees},
        category,
        tag,
        taxAmount: taxAmount === undefined ? undefined : toStoredAmount(report, taxAmount),
        taxCode,
        ...describeTaxRate(report && policyOf(call, report), taxCode),
        // By which its tax was worked out, whatever the rate is by now.
        ...(taxCode && taxValue && {taxValue}),
        billable,
        reimbursable,
        ...(receipt && {
            receipt: saveReceipt(call, receipt, isScan ? RECEIPT_STATE.SCANNING : RECEIPT_STATE.OPEN),
            filename: receipt.name,
        }),
    };
}

export function requireOwable(report: Report | undefined, spent: number): void {
    if (report && !isWorkspaceReport(report) && spent < 0) {
        throw new Refusal('Between people only an amount above zero can be owed.');
    }
}

/** Nobody can pay a part of the smallest coin. */
export function requirePayable(amount: number, paidIn: string): void {
    if (amount % getSmallestStoredAmount(paidIn) !== 0) {
        throw new Refusal(`${amount} hundredths is no amount that can be paid in ${paidIn}.`);
    }
}

export function requireConvertible(report: Report | undefined, paidIn: string): void {
    const {currency: wanted = paidIn} = report ?? {};
    if (!canConvert(paidIn, wanted)) {
        throw new Refusal(`This server has no exchange rate between ${paidIn} and ${wanted}.`, {reason: CONST.REFUSAL_REASON.NO_EXCHANGE_RATE});
    }
}

export type Place = {
    chat: Report;
    ownerAccountID: number;
    managerID: number;
    /** The app has made up a chat under this ID, not knowing of the real one. */
    unusedChatID?: string;
};

export function findDebtor(call: Call, email: string | undefined, accountID: number | undefined): number | undefined {
    // A number alone must not lead to a stranger, whose address the new chat would tell. Of somebody known it holds for longer than an address.
    if (accountID && call.store.isAcquaintance(call.accountID, accountID)) {
        return accountID;
    }
    return email ? call.accounts.ensure(email).accountID : undefined;
}

/** Where an expense belongs: the chat that the app has named, or the one with the person who owes it. */
export function findPlace(call: Call, chatReportID: string | undefined, createdChatActionID: string | undefined, debtorID: number | undefined): Place {
    const known = chatReportID ? call.store.getReport(chatReportID) : undefined;
    if (known) {
        const chat = call.records.reportToWriteIn(known.reportID);
        if (chat.chatType === CHAT_TYPE.INVOICE) {
            // Whoever has to pay an invoice could lower it by a refund.
            throw Refusal.notAllowed(`Chat "${chat.reportID}" takes nothing but invoices.`);
        }
        const policy = chat.policyID && chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT ? call.store.getPolicy(chat.policyID) : undefined;
        if (policy) {
            requireWorkspaceMember(call, chat);
            const {ownerAccountID = call.accountID} = chat;
            if (ownerAccountID !== call.accountID) {
                throw Refusal.notAllowed(`Chat "${chat.reportID}" is for the expenses of somebody else.`);
            }
            return {chat, ownerAccountID, managerID: findFirstApprover(call.records, policy, ownerAccountID)};
        }
        const others = call.store.listReportMembers(chat.reportID).filter((accountID) => accountID !== call.accountID);
        const managerID = debtorID ?? (others.length === 1 ? others[0] : undefined);
        if (!managerID || !others.includes(managerID)) {
            throw new Refusal(`Nobody in chat "${chat.reportID}" was named who owes the expense.`);
        }
        return {chat, ownerAccountID: call.accountID, managerID};
    }
    if (!debtorID || debtorID === call.accountID) {
        throw new Refusal('The expense needs a chat as "chatReportID" or somebody else who owes it.');
    }
    const existing = findChatOf(call, [call.accountID, debtorID]);
    if (existing) {
        return {...findPlace(call, existing.reportID, undefined, debtorID), unusedChatID: chatReportID};
    }
    const chat = buildChat(call.now, [call.accountID, debtorID], {reportID: chatReportID});
    call.records.createReport(chat, [], createdChatActionID);
    return {chat, ownerAccountID: call.accountID, managerID: debtorID};
}

export function requireOpenForExpenses(call: Call, report: Report): void {
    requireWorkspace(call, report);
    if ((report.statusNum ?? 0) > STATUS_NUM.SUBMITTED || isForwarded(call, report)) {
        throw Refusal.notAllowed(`Report "${report.reportID}" is closed for new expenses.`, getReasonOfProgress(call, report));
    }
}

/** The report that an expense goes to: the one that the app has named, while it can still take some, or a new one. */
export function findExpenseReport(call: Call, place: Place, sent: SentIDs & Pick<Transaction, 'category' | 'currency' | 'tag'>): Report {
    const known = sent.iouReportID ? call.store.getReport(sent.iouReportID) : undefined;
    if (known) {
        const report = call.records.report(known.reportID);
        if (!isMoneyReport(report) || report.chatReportID !== place.chat.reportID) {
            throw new Refusal(`Report "${report.reportID}" is no expense report of that chat.`);
        }
        const parties = [report.ownerAccountID, report.managerID];
        if (!isWorkspaceReport(report) && !(parties.includes(place.ownerAccountID) && parties.includes(place.managerID))) {
            throw Refusal.notAllowed(`Report "${report.reportID}" is a debt between two other people.`);
        }
        requireOpenForExpenses(call, report);
        return report;
    }
    const policy = place.chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT ? policyOf(call, place.chat) : undefined;
    // Rules choose an approver by the category and the tag alone.
    const first = {transactionID: '', amount: 0, merchant: '', created: call.now, currency: sent.currency, category: sent.category, tag: sent.tag};
    return createExpenseReport(call.records, {
        ...place,
        ...(policy && {state: getStartState(policy), managerID: findFirstApprover(call.records, policy, place.ownerAccountID, [first])}),
        currency: policy?.outputCurrency ?? sent.currency,
        created: call.now,
        reportID: sent.iouReportID,
        createdActionID: sent.createdIOUReportActionID,
        previewActionID: sent.reportPreviewReportActionID,
    });
}

/** The chat and the reports as they are now, and which chat takes the place of one that the app has made up. */
export function answerWith(call: Call, {chat, unusedChatID}: Pick<Place, 'chat' | 'unusedChatID'>, ...reportIDs: Array<string | undefined>): Answer {
    const described = [chat.reportID, ...reportIDs].flatMap((reportID) => (reportID ? describeReport(call.store, call.accountID, reportID) : []));
    const replaced = unusedChatID ? [mergeUpdate(memberKey(COLLECTION.REPORT, unusedChatID), {preexistingReportID: chat.reportID})] : [];
    return {korundData: [...replaced, ...described]};
}

/** What a kind of expense has beyond what everybody enters, such as its way. */
export type Particulars = Pick<Transaction, 'comment' | 'errorFields' | 'routes'> & Pick<NewExpense, 'told'>;

/** The stops of a trip are offered first the next time. */
export function rememberStops({accountID, records, store}: Call, waypoints: WaypointCollection | undefined): void {
    const stops = Object.values(waypoints ?? {}).flatMap((stop) => (stop?.lat === undefined || stop.address === CONST.YOUR_LOCATION_TEXT ? [] : stop));
    if (stops.length > 0) {
        const stored = store.getOwn(accountID, KORUNDKEYS.NVP_RECENT_WAYPOINTS);
        // People can write this setting themselves, with any value.
        const all = [...stops.reverse(), ...(Array.isArray(stored) ? stored : [])];
        const recent = all.filter(({address}, index) => all.findIndex((other) => other.address === address) === index);
        records.setOwn(KORUNDKEYS.NVP_RECENT_WAYPOINTS, recent.slice(0, CONST.RECENT_WAYPOINTS_NUMBER));
    }
}

export function buildParticularTransaction(call: Call, report: Report | undefined, entered: EnteredExpense, {comment, errorFields, routes}: Particulars) {
    const transaction = buildTransaction(call, report, entered);
    rememberStops(call, comment?.waypoints);
    return {...transaction, comment: {...transaction.comment, ...comment}, ...(routes && {routes}), ...(errorFields && {errorFields})};
}

/** What somebody has just put somewhere is no news to them. */
export function markAsRead({now, records}: Call, ...reportIDs: Array<string | undefined>): void {
    for (const reportID of reportIDs.flatMap((given) => given ?? [])) {
        records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime: now});
    }
}

/** Puts a new expense on its report, with everything under the IDs that the app has given. */
export function placeExpense(call: Call, place: Place, sent: EnteredExpense & SentIDs, particulars: Particulars = {}): Report {
    const isBegun = !call.store.getReport(sent.iouReportID ?? '');
    const report = findExpenseReport(call, place, sent);
    const transaction = buildParticularTransaction(call, report, sent, particulars);
    addExpense(call.records, report, place.ownerAccountID, {
        created: call.now,
        transaction,
        reportActionID: sent.reportActionID,
        threadReportID: sent.transactionThreadReportID,
        threadCreatedActionID: sent.createdReportActionIDForThread,
        told: particulars.told,
    });
    awaitCharge(call.records, transaction.transactionID, call.now);
    markAsRead(call, report.reportID, sent.transactionThreadReportID, isBegun ? place.chat.reportID : undefined);
    scanLater(call, transaction);
    return report;
}

// Changing one

/**
 * To describe an expense is to change what doesn't decide how much is owed: its category, its tax, and so on. To correct one is to change what it
 * came to, where and when. An admin may do that until it is paid, where a report is closed without anybody's approval.
 */
type Right = 'edit' | 'correct' | 'describe' | 'hold' | 'delete';

export function isApproverOf({accountID, records}: Call, report: Report): boolean {
    return report.managerID === accountID || records.isAdminOf(report.policyID);
}

/** One approver has agreed to it as it is, and the next has it now. In another workspace that begins anew. */
export function isForwarded({store}: Call, report: Report): boolean {
    const {reportID, statusNum} = report;
    const {CHANGE_POLICY, FORWARDED, SUBMITTED} = CONST.REPORT.ACTIONS.TYPE;
    // What was on hold when the rest went on lies on a report without that step.
    if (isPartlyApproved(report)) {
        return true;
    }
    const steps = statusNum === STATUS_NUM.SUBMITTED ? store.actions.listNamed(reportID, FORWARDED, SUBMITTED, CHANGE_POLICY) : [];
    return steps.toSorted((one, other) => one.created.localeCompare(other.created)).at(-1)?.actionName === FORWARDED;
}

/** Why its owner can't change a report any more. */
function getReasonOfProgress(call: Call, report: Report): RefusalReason {
    return isForwarded(call, report) ? CONST.REFUSAL_REASON.REPORT_FORWARDED : getReasonOfState(report);
}

/** An expense that this person may still change in the given way. */
export function findExpense(call: Call, transactionID: string, right: Right): {transaction: Transaction; report: Report | undefined} {
    const transaction = call.records.transaction(transactionID);
    const report = transaction.reportID ? call.store.getReport(transaction.reportID) : undefined;
    const isOwn = call.store.getTransactionOwner(transactionID) === call.accountID;
    const isApprover = report !== undefined && isApproverOf(call, report);
    // Whoever owes money to a friend, or has been sent an invoice, may not decide how much.
    const isReviewer = isApprover && (report.type === CONST.REPORT.TYPE.EXPENSE || call.records.isAdminOf(report.policyID));
    const isCorrector = isReviewer && !report.debtorAccountID;
    const isStillOwn = isOwn && !(report && isForwarded(call, report));
    const isAllowed = {
        edit: isStillOwn || isCorrector,
        correct: isStillOwn || isCorrector,
        describe: isStillOwn || isReviewer,
        hold: isOwn || isApprover,
        delete: isStillOwn,
    }[right];
    // What has been split is changed through its parts.
    if (!isAllowed || transaction.reportID === SPLIT_REPORT_ID) {
        throw Refusal.notAllowed(`It is not for you to ${right} expense "${transactionID}".`, isOwn && report ? getReasonOfProgress(call, report) : undefined);
    }
    if (right === 'delete' && !canDeleteCardTransactionByLiabilityType(transaction)) {
        throw Refusal.notAllowed(`Expense "${transactionID}" was paid with the company's card, and has to stay.`);
    }
    if (report) {
        requireWorkspaceMember(call, report);
    }
    const isLateRight = right === 'describe' || (right === 'correct' && report?.statusNum === STATUS_NUM.CLOSED);
    if ((report?.statusNum ?? 0) > STATUS_NUM.SUBMITTED && !(isLateRight && isReviewer)) {
        throw Refusal.notAllowed(`Expense "${transactionID}" is on a report that has been approved, closed or paid.`, report && getReasonOfState(report));
    }
    return {transaction, report};
}

export type ExpenseChange = Partial<Record<keyof Transaction, unknown>>;

export function changeExpense(call: Call, {transactionID, reportID}: Transaction, change: ExpenseChange): void {
    // An edited amount of zero reads as none, so the first amount has to go.
    call.records.mergeExpense(transactionID, {...change, ...(change.modifiedAmount === 0 && {amount: 0})});
    if (reportID && reportID !== UNREPORTED_REPORT_ID) {
        refreshExpenseReport(call.records, reportID, call.now, [transactionID]);
    }
}
