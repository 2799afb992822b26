import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {apportion, divideEvenly, sumAmounts} from '@/libs/model/IOURequestUtils/facts/billShares';
import type {Report, ReportAction, Split, Transaction} from '@/types';
import {buildChat, buildComment, createID, escapeHTML} from '../../records/builders';
import {getNextTime, updateLastMessage} from '../../records/chats/chats';
import {formatMoney} from '../../records/reports/moneyReports';
import {describeTransactions} from '../../records/views';
import type {Answer, Call} from '../command';
import {amount, flag, id, listOf, login, number, optional, type ParametersOf, record} from '../parameters';
import {Refusal} from '../Refusal';
import {changeExpense} from './changeSteps';
import {type EnteredExpense, expenseIDs} from './expenseFields';
import {answerWith, buildParticularTransaction, findDebtor, findPlace, type Particulars, type Place, placeExpense, saveReceipt} from './newExpenses';

// A bill stands in the chat of those who share it and counts on no report. Each share but the payer's is an expense of its own.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, SPLIT_REPORT_ID} = CONST.REPORT;

const MOST_SHARES = 100;

const SHARE = {
    ...expenseIDs,
    transactionID: optional(id),
    reportActionID: optional(id),
    email: optional(login),
    accountID: optional(number),
    amount: optional(amount),
    isCreator: optional(flag),
    policyID: optional(id),
};

/** The payer's comes first. */
export const shareList = listOf(record(SHARE));

export type SentShare = Partial<ParametersOf<typeof SHARE>>;

export type SentBill = EnteredExpense & {
    splits: SentShare[];
    chatReportID?: string;
    chatType?: string;
    reportActionID: string;
    createdChatReportActionID?: string;
};

type BillChat = Pick<Place, 'chat' | 'unusedChatID'>;

const isWithWorkspace = (chat: Report) => chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT;

/** The people behind the shares after the payer's. None when the bill is shared with a workspace. */
export function listDebtors(call: Call, [payer, ...others]: SentShare[]): number[] {
    if (!payer?.isCreator || others.length === 0 || others.length > MOST_SHARES) {
        throw new Refusal(`A bill has the share of its payer, and then those of 1 to ${MOST_SHARES} others.`);
    }
    if (others.length === 1 && others[0]?.policyID) {
        return [];
    }
    const debtors = others.flatMap(({accountID, email}) => findDebtor(call, email, accountID) ?? []);
    if (new Set([call.accountID, ...debtors]).size !== others.length + 1) {
        throw new Refusal('Each share of a bill needs a person of its own.');
    }
    return debtors;
}

function findBillChat(call: Call, {chatReportID, chatType, createdChatReportActionID}: SentBill, debtors: number[]): BillChat {
    if (chatReportID && call.store.getReport(chatReportID)) {
        const chat = call.records.reportToWriteIn(chatReportID);
        const isOutside = (accountID: number) => !call.store.isReportMember(chatReportID, accountID);
        if (chat.type !== CONST.REPORT.TYPE.CHAT || isWithWorkspace(chat) !== (debtors.length === 0) || debtors.some(isOutside)) {
            throw Refusal.notAllowed(`Report "${chatReportID}" is no chat of those who share the bill.`);
        }
        return isWithWorkspace(chat) ? findPlace(call, chatReportID, undefined, undefined) : {chat};
    }
    if (debtors.length < 2 && chatType !== CHAT_TYPE.GROUP) {
        return findPlace(call, chatReportID, createdChatReportActionID, debtors[0]);
    }
    if (debtors.length === 0) {
        throw new Refusal('A group needs people.');
    }
    const chat = buildChat(call.now, [call.accountID, ...debtors], {reportID: chatReportID, chatType: CHAT_TYPE.GROUP, ownerAccountID: call.accountID});
    call.records.createReport(chat, [], createdChatReportActionID);
    return {chat};
}

/** What the bill's action says, in the chat's row and to the app. */
function describeBill({amount: spent, comment, currency}: Transaction) {
    const text = spent ? `split ${formatMoney(spent, currency)}` : 'split a bill';
    const message = [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: escapeHTML(text), text}];
    return {message, originalMessage: {amount: spent, currency, comment: comment?.comment ?? ''}};
}

/** Puts a bill into its chat, with who shares it but not yet with how much. */
export function openBill(call: Call, sent: SentBill, particulars: Particulars = {}): BillChat & {bill: Transaction} {
    const {accountID, records, store} = call;
    const debtors = listDebtors(call, sent.splits);
    const place = findBillChat(call, sent, debtors);
    const {reportID: chatReportID, policyID} = place.chat;
    const name = (sharer: number): Split => ({accountID: sharer, email: store.accounts.get(sharer).login});
    const splits = [{...name(accountID), isCreator: true, chatReportID}, ...(debtors.length ? debtors.map(name) : [{policyID, chatReportID}])];
    const built = buildParticularTransaction(call, undefined, {...sent, receipt: undefined}, particulars);
    const receipt = sent.receipt && saveReceipt(call, sent.receipt, CONST.IOU.RECEIPT_STATE.SCANNING);
    const bill: Transaction = {
        ...built,
        amount: sent.amount,
        taxAmount: sent.taxAmount,
        reportID: SPLIT_REPORT_ID,
        inserted: call.now,
        ...(receipt && {receipt, filename: receipt.filename, merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT}),
        comment: {...built.comment, splits},
    };
    const {message, originalMessage} = describeBill(bill);
    const action: ReportAction = {
        ...buildComment(getNextTime(records, chatReportID, call.now), accountID, '', '', sent.reportActionID),
        actionName: ACTIONS.TYPE.IOU,
        message,
        originalMessage: {
            ...originalMessage,
            type: CONST.IOU.REPORT_ACTION_TYPE.SPLIT,
            IOUTransactionID: bill.transactionID,
            participantAccountIDs: [accountID, ...debtors],
        },
    };
    store.setTransactionOwner(bill.transactionID, accountID);
    records.merge(memberKey(COLLECTION.TRANSACTION, bill.transactionID), bill);
    records.addAction(chatReportID, action, {shouldNotify: true});
    updateLastMessage(records, chatReportID);
    records.mergeOwn(memberKey(COLLECTION.REPORT, chatReportID), {lastReadTime: action.created});
    return {...place, bill};
}

/**
 * The amounts of the shares, once they are known to add up. Where the server has priced the bill otherwise than the app, they keep their
 * proportions.
 */
export function checkShares(shares: SentShare[], sentTotal: number, {amount: total, currency}: Pick<Transaction, 'amount' | 'currency'>): number[] {
    const amounts = shares.map((share) => share.amount ?? 0);
    // The payer's share takes what the currency cannot divide.
    const isPayable = amounts.slice(1).every((share) => share % getSmallestStoredAmount(currency) === 0);
    if (sumAmounts(shares) !== sentTotal || amounts.some((share) => share * sentTotal < 0 || (share !== 0 && sentTotal === 0))) {
        throw new Refusal('The shares of a bill have to add up to its amount.');
    }
    if (total === sentTotal && !isPayable) {
        throw new Refusal(`A share has to be an amount that can be paid in ${currency}.`);
    }
    return total === sentTotal ? amounts : sentTotal === 0 ? divideEvenly(total, shares.length, currency) : apportion(total, amounts, sentTotal, currency);
}

/** The draft in a workspace's chat, for a share that no app has placed. */
function findDraftID({store}: Call, {reportID}: Report): string | undefined {
    const report = store.getReport(store.getReport(reportID)?.iouReportID ?? '');
    return report?.chatReportID === reportID && report.statusNum === CONST.REPORT.STATUS_NUM.OPEN ? report.reportID : undefined;
}

function placeShare(call: Call, bill: Transaction, sharer: Split, ids: SentShare, money: Pick<Transaction, 'amount' | 'taxAmount'>) {
    const place = findPlace(call, sharer.policyID ? sharer.chatReportID : ids.chatReportID, ids.createdChatReportActionID, sharer.accountID);
    const isDebt = !sharer.policyID;
    if (isDebt && (place.chat.chatType || place.chat.parentReportID)) {
        throw Refusal.notAllowed(`Chat "${place.chat.reportID}" is not the one with who owes the share.`);
    }
    const {billable, category, created, currency, merchant, receipt, filename, tag, taxCode} = bill;
    const {transactionID = createID(), iouReportID = findDraftID(call, place.chat)} = ids;
    const sent = {
        ...ids,
        transactionID,
        iouReportID,
        billable,
        category,
        created,
        currency,
        merchant,
        tag,
        taxCode,
        ...money,
        comment: bill.comment?.comment,
        reimbursable: isDebt || bill.reimbursable,
    };
    const report = placeExpense(call, place, sent, {comment: {source: CONST.IOU.TYPE.SPLIT, originalTransactionID: bill.transactionID}});
    if (receipt) {
        changeExpense(call, call.records.transaction(transactionID), {receipt, filename});
    }
    // An approver may not be in the bill's chat, and would take the share for the part of an expense.
    for (const accountID of isDebt ? [] : call.store.listReportMembers(report.reportID)) {
        call.records.tell(accountID, ...describeTransactions(call.store, accountID, [bill.transactionID]));
    }
    return answerWith(call, place, report.reportID, ids.transactionThreadReportID)?.korundData ?? [];
}

/** Keeps the bill as it is given, and makes the expenses of its shares under the IDs that the app has given them. */
export function shareOut(call: Call, place: BillChat, bill: Transaction, amounts: number[], shares: SentShare[] = []): Answer {
    const {records, store} = call;
    const sharers = bill.comment?.splits ?? [];
    const taxes = apportion(bill.taxAmount ?? 0, amounts, bill.amount, bill.currency);
    const splits = sharers.map((sharer, index) => ({...sharer, amount: amounts[index]}));
    records.merge(memberKey(COLLECTION.TRANSACTION, bill.transactionID), {...bill, comment: {...bill.comment, splits}});
    const action = store.findActionOfExpense(bill.transactionID);
    if (action) {
        records.mergeAction(action, describeBill(bill));
    }
    const told = splits.flatMap(({amount: share = 0, ...sharer}, index) => {
        const ids = shares[index] ?? {};
        return index > 0 && (share !== 0 || ids.transactionID) ? placeShare(call, bill, sharer, ids, {amount: share, taxAmount: taxes[index]}) : [];
    });
    updateLastMessage(records, place.chat.reportID);
    return {korundData: [...told, ...(answerWith(call, place)?.korundData ?? [])]};
}

/** @param sentTotal what the app's shares make up, where the server has priced the bill itself */
export function splitBill(call: Call, sent: SentBill, particulars?: Particulars, sentTotal = sent.amount): Answer {
    const amounts = checkShares(sent.splits, sentTotal, sent);
    const {bill, ...place} = openBill(call, {...sent, receipt: undefined}, particulars);
    return shareOut(call, place, bill, amounts, sent.splits);
}
