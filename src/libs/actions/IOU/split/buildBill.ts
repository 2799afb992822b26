import {CONST} from '@/CONST';
import {apportion, settleShares} from '@/libs/model/IOURequestUtils';
import {buildOptimisticCreatedReportAction, buildOptimisticIOUReportAction} from '@/libs/model/ReportUtils';
import {buildOptimisticTransaction} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {subtractMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import {Parser} from '@/libs/text/Parser';
import type {Split, Transaction} from '@/types';
import {buildNewExpense, describeLastMessage, saveReport, saveStranger, saveTransaction} from '../newExpense/buildNewExpense';
import {findDestination} from '../newExpense/destination';
import {rememberChoices} from '../newExpense/habits';
import type {Destination, ExpenseFields, NewExpenseOptions} from '../newExpense/types';
import {UpdateCollector} from '../newExpense/UpdateCollector';
import type {Circle, Person} from './splitChat';

// A bill stands in the chat of those who share it and counts on no report. Each share but the payer's is an expense of its own.

/** The payer's share comes first, and names the chat of the bill. */
export type Shares = {splits: Split[]; korundData: UpdateLists};

/** Who shares a bill with its payer: each person, or else the workspace. */
const listDebtors = ({people}: Circle): Array<Person | undefined> => (people.length ? people : [undefined]);

function nameSharers(circle: Circle): Split[] {
    const {reportID: chatReportID, policyID} = circle.chat;
    return [
        {accountID: getCurrentUserAccountID(), email: getCurrentUserEmail(), isCreator: true, chatReportID},
        ...listDebtors(circle).map((person) => (person ? {accountID: person.accountID, email: person.login} : {policyID, chatReportID})),
    ];
}

function findDestinationOfShare({chat, isNewChat}: Circle, person: Person | undefined): Destination | undefined {
    // The bill makes its own chat.
    const isBillsChat = isNewChat && !chat.chatType;
    return isBillsChat ? {chat, isNewChat: false, person} : findDestination({report: chat, participant: person});
}

/** Of a bill whose amount nobody knows yet. */
export function buildOpenShares(circle: Circle): Shares {
    return {splits: nameSharers(circle), korundData: joinUpdateLists()};
}

/** The expenses of a bill's shares. A refusal takes them all back. Nothing when typed shares cannot make up the amount. */
export function buildShares(circle: Circle, billID: string, bill: ExpenseFields, splitShares: Transaction['splitShares'] = {}): Shares | undefined {
    const sharers = nameSharers(circle);
    const given = sharers.map(({accountID}) => (circle.people.length ? splitShares[accountID ?? ''] : undefined));
    const amounts = settleShares(bill.amount, given, bill.currency);
    if (!amounts || (circle.people.length > 0 && amounts.some((amount) => amount < 0))) {
        return undefined;
    }
    const taxes = apportion(bill.taxAmount ?? 0, amounts, bill.amount, bill.currency);
    const {billable, category, created, currency, merchant, reimbursable, tag, taxCode} = bill;
    const comment = {comment: bill.comment?.comment, source: CONST.IOU.TYPE.SPLIT, originalTransactionID: billID};
    const expenses = [undefined, ...listDebtors(circle)].map((person, index) => {
        const amount = amounts[index] ?? 0;
        // A trip without a price yet gets one from the server.
        const destination = index > 0 && (amount !== 0 || bill.amount === 0) ? findDestinationOfShare(circle, person) : undefined;
        const expense = {billable, category, comment, created, currency, merchant, reimbursable, tag, taxCode, amount, taxAmount: taxes[index]};
        return destination && buildNewExpense({destination, expense});
    });
    const {optimisticData, successData} = joinUpdateLists(...expenses.map((expense) => expense?.korundData));
    return {
        splits: sharers.map((sharer, index) => ({...sharer, amount: amounts[index], ...expenses[index]?.ids})),
        korundData: takenBack(optimisticData, successData),
    };
}

/** What everybody in the chat may know of the shares. */
export function describeShares(splits: readonly Split[]): Split[] {
    return splits.map(({accountID, amount, chatReportID, email, isCreator, policyID}) => ({
        accountID,
        amount,
        email,
        isCreator,
        policyID,
        chatReportID: isCreator || policyID ? chatReportID : undefined,
    }));
}

export type BillOptions = Pick<NewExpenseOptions, 'expense' | 'quickAction' | 'retry'> & {circle: Circle; transactionID: string; shares: Shares};

/** The bill with its action and its chat, and its shares behind them. After a refusal the bill alone stays, with its error. */
export function buildBill({circle, transactionID, shares, ...entered}: BillOptions) {
    const {chat, isNewChat, people} = circle;
    const {comment, routes, ...fields} = entered.expense;
    const options = {...entered, destination: {chat, isNewChat, policy: people.length ? undefined : getPolicy(chat.policyID)}};
    const transaction: Transaction = {
        ...buildOptimisticTransaction({existingTransactionID: transactionID, transactionParams: {...fields, reportID: CONST.REPORT.SPLIT_REPORT_ID}}),
        comment: {comment: '', ...comment, splits: describeShares(shares.splits)},
        ...(routes && {routes}),
    };
    const action = buildOptimisticIOUReportAction({
        type: CONST.IOU.REPORT_ACTION_TYPE.SPLIT,
        amount: fields.amount,
        currency: fields.currency,
        comment: Parser.htmlToText(comment?.comment ?? ''),
        participants: people,
        transactionID,
    });
    // Before the previews of the shares too, which were made a moment ago.
    const createdAction = buildOptimisticCreatedReportAction(getCurrentUserEmail(), subtractMillisecondsFromDateTime(action.created, 1000));
    const updates = new UpdateCollector();
    const change = {...describeLastMessage(action), lastReadTime: action.created};
    const createdReportActionID = saveReport(updates, {report: chat, change, isNew: isNewChat, createdAction});
    updates.makeAction(chat.reportID, action);
    saveTransaction(updates, options, transaction);
    for (const person of people) {
        saveStranger(updates, {person}, [chat.reportID]);
    }
    updates.change(...rememberChoices(options, transaction));
    const bill = updates.finish();
    return {
        transaction,
        splitData: {
            transactionID,
            createdReportActionID,
            chatReportID: chat.reportID,
            reportActionID: action.reportActionID,
            policyID: people.length ? undefined : chat.policyID,
            chatType: chat.chatType,
        },
        splits: shares.splits,
        korundData: {
            ...joinUpdateLists(bill, shares.korundData),
            // A new chat and its people would go with the shares that lie in it.
            failureData: [...shares.korundData.failureData, ...(isNewChat ? bill.optimisticData : []), ...bill.failureData],
        },
    };
}
