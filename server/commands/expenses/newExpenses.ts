import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {findOpenDebt, isOpenDebt} from '@/libs/model/ReportUtils/facts/debts';
import {getStartState} from '@/libs/model/ReportUtils/facts/startState';
import {describeTaxRate} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Receipt, Report, Transaction, WaypointCollection} from '@/types';
import {scanLater} from '../../outside/receiptReader';
import {buildChat, createID} from '../../records/builders';
import {awaitCharge} from '../../records/cards/cardCharges';
import {markAsRead} from '../../records/chats/chats';
import {addExpense, createExpenseReport, findFirstApprover, type NewExpense} from '../../records/reports/expenseReports';
import {isMoneyReport, isWorkspaceReport, listReportsOfChat, policyOf, toStoredAmount} from '../../records/reports/moneyReports';
import {describeReport} from '../../records/views';
import {replaceShownChat} from '../../records/workspaces/workspace';
import {findChatOf} from '../chat/reports';
import type {Answer, Call} from '../command';
import type {Upload} from '../parameters';
import {Refusal} from '../Refusal';
import {tellOfLeaving} from './changeSteps';
import {requireConvertible, requireOwable, requirePayable} from './expenseAmounts';
import type {EnteredExpense, SentIDs} from './expenseFields';
import {isClosedForExpenses, requireOpenForExpenses, requireWorkspaceMember} from './expenseRights';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE} = CONST.REPORT;
const {RECEIPT_STATE} = CONST.IOU;

export function saveReceipt(call: Call, receipt: Upload, state: Receipt['state']): Receipt {
    const source = `/${call.files.save(receipt, call.accountID, 'receipt')}`;
    return {receiptID: createID(), source, filename: receipt.name, state};
}

function buildTransaction(call: Call, report: Report | undefined, entered: EnteredExpense): Omit<Transaction, 'reportID'> {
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

/** What was entered for a workspace's report that has been approved meanwhile goes on its owner's next one. */
export function joinNextReport<Sent extends SentIDs>(call: Call, {chat}: Place, sent: Sent): Sent {
    const isDone = (reportID = '') => {
        const report = call.store.getReport(reportID);
        return report?.type === CONST.REPORT.TYPE.EXPENSE && report.chatReportID === chat.reportID && isClosedForExpenses(call, report);
    };
    if (!isDone(sent.iouReportID)) {
        return sent;
    }
    const iouReportID = isDone(chat.iouReportID) ? undefined : chat.iouReportID;
    return {...sent, iouReportID, createdIOUReportActionID: undefined, reportPreviewReportActionID: undefined};
}

type SentStart = SentIDs & Pick<Transaction, 'category' | 'currency' | 'tag'>;

const isBetween = ({ownerAccountID, managerID}: Report, place: Place) =>
    [place.ownerAccountID, place.managerID].every((accountID) => accountID === ownerAccountID || accountID === managerID);

/** The report that an expense goes to: the one that the app has named, while it can still take some, the debt that is open already, or a new one. */
export function findExpenseReport(call: Call, place: Place, sent: SentStart): Report {
    const known = sent.iouReportID ? call.store.getReport(sent.iouReportID) : undefined;
    if (known) {
        const report = call.records.report(known.reportID);
        if (!isMoneyReport(report) || report.chatReportID !== place.chat.reportID) {
            throw new Refusal(`Report "${report.reportID}" is no expense report of that chat.`);
        }
        if (!isWorkspaceReport(report) && !isBetween(report, place)) {
            throw Refusal.notAllowed(`Report "${report.reportID}" is a debt between two other people.`);
        }
        // A debt that was paid while the expense was on its way leaves it to the next one.
        if (isWorkspaceReport(report) || isOpenDebt(report)) {
            requireOpenForExpenses(call, report);
            return report;
        }
    }
    const debts = place.chat.policyID ? [] : listReportsOfChat(call.store, place.chat.reportID).filter((report) => isBetween(report, place));
    const debt = findOpenDebt(debts);
    if (debt) {
        // Each of the two may have begun one without having heard of the other's.
        replaceShownChat(call.records, debt, sent.iouReportID);
        return debt;
    }
    const {category, currency, tag} = sent;
    return beginReport(call, place, known ? {category, currency, tag} : sent);
}

export function beginReport(call: Call, place: Place, sent: SentStart): Report {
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

/** Puts a new expense on its report, with everything under the IDs that the app has given. */
export function placeExpense(call: Call, place: Place, entered: EnteredExpense & SentIDs, particulars: Particulars = {}, begun?: Report): Report {
    const sent = joinNextReport(call, place, entered);
    const report = begun ?? findExpenseReport(call, place, sent);
    const transaction = buildParticularTransaction(call, report, sent, particulars);
    addExpense(call.records, report, place.ownerAccountID, {
        created: call.now,
        transaction,
        reportActionID: sent.reportActionID,
        threadReportID: sent.transactionThreadReportID,
        threadCreatedActionID: sent.createdReportActionIDForThread,
        told: particulars.told,
    });
    if (sent !== entered) {
        const named = call.store.getReport(entered.iouReportID ?? '');
        tellOfLeaving(call, named, transaction, CONST.REPORT.LEAVING_CAUSE.MOVED, report.reportID, [place.ownerAccountID]);
    }
    awaitCharge(call.records, transaction.transactionID, call.now);
    markAsRead(call, report.reportID, sent.transactionThreadReportID, report.created === call.now ? place.chat.reportID : undefined);
    scanLater(call, transaction);
    return report;
}
