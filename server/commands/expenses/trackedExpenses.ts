import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getDistanceInMeters} from '@/libs/model/DistanceRequestUtils/facts/distances';
import {hasDistanceCustomUnit} from '@/libs/model/TransactionUtils/facts/kinds';
import {describeTaxRate} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Report, Transaction} from '@/types';
import {markAsRead} from '../../records/chats/chats';
import {describeLastMessage} from '../../records/Records';
import {createExpenseThread, moveExpense} from '../../records/reports/expenseReports';
import {isWorkspaceReport, policyOf, toStoredAmount} from '../../records/reports/moneyReports';
import {describePolicy} from '../../records/views';
import {addMembers} from '../../records/workspaces/workspace';
import {admitToExpenseChat} from '../../records/workspaces/workspacePlaces';
import {answerAboutTrackedExpense} from '../chat/whispers';
import {type Answer, type Call, command} from '../command';
import {id, login, number, optional, type ParametersOf, text} from '../parameters';
import {Refusal} from '../Refusal';
import {beginWorkspace} from '../workspace/workspaces';
import {requireAsPaid, requireHomeOf} from './cardExpenses';
import {tellInThread} from './changeSteps';
import {buildJourney, findTripTax} from './distance';
import {requireConvertible, requireOwable} from './expenseAmounts';
import {enteredFields} from './expenseFields';
import {answerWith, findDebtor, findExpenseReport, findPlace, joinNextReport, type Place} from './newExpenses';

// The ways of an expense out of the personal space.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {CATEGORIZE, SHARE, SUBMIT} = CONST.IOU.ACTION;

const {receipt: _receipt, ...confirmedFields} = enteredFields;
const {amount, attendees, comment, created, currency, merchant} = enteredFields;

const moveParameters = {
    amount,
    attendees,
    comment,
    created,
    currency,
    merchant,
    transactionID: id,
    distance: optional(number),
    moneyRequestReportID: id,
    moneyRequestCreatedReportActionID: optional(id),
    moneyRequestPreviewReportActionID: id,
    reportPreviewReportActionID: id,
    modifiedExpenseReportActionID: id,
    transactionThreadReportID: optional(id),
    createdReportActionIDForThread: optional(id),
};

const toWorkspaceParameters = {...moveParameters, ...confirmedFields, policyID: id, customUnitRateID: optional(id)};

const toNewWorkspaceParameters = {
    ...toWorkspaceParameters,
    policyName: optional(text),
    policyCurrency: optional(currency),
    policyExpenseChatReportID: optional(id),
    policyExpenseCreatedReportActionID: optional(id),
    adminsChatReportID: optional(id),
    adminsCreatedReportActionID: optional(id),
    customUnitID: optional(id),
};

type SentMove = ParametersOf<typeof moveParameters> & Partial<ParametersOf<typeof toWorkspaceParameters>>;

function findTrackedExpense(call: Call, transactionID: string): Transaction {
    const transaction = call.records.transaction(transactionID);
    if (transaction.reportID !== UNREPORTED_REPORT_ID || call.store.getTransactionOwner(transactionID) !== call.accountID) {
        throw Refusal.notAllowed(`Expense "${transactionID}" is not in your personal space.`);
    }
    return transaction;
}

/** A trip costs what the rate of its new place says. */
function reprice(call: Call, {chat}: Place, tracked: Transaction, sent: SentMove) {
    if (!hasDistanceCustomUnit(tracked)) {
        return {...sent, customUnit: undefined};
    }
    const meters = getDistanceInMeters(tracked, tracked.comment?.customUnit?.distanceUnit);
    const policy = policyOf(call, chat);
    const journey = buildJourney(policy, {distance: sent.distance, customUnitRateID: sent.customUnitRateID, currency: sent.currency, meters});
    const isAgreed = journey.amount === sent.amount && journey.currency === sent.currency && !!sent.merchant;
    return {
        ...sent,
        ...journey,
        ...findTripTax(policy, sent, journey),
        merchant: isAgreed ? sent.merchant : journey.merchant,
        customUnit: {defaultP2PRate: null, customUnitID: null, rate: null, ...journey.customUnit},
    };
}

/** Tells in the expense's thread where it has come from. Gives the thread's ID. */
function tellOfMove(call: Call, report: Report, sent: SentMove): string | undefined {
    const saved = call.records.action(sent.moneyRequestPreviewReportActionID);
    const threadID = saved.action.childReportID ?? sent.transactionThreadReportID;
    if (!threadID) {
        return undefined;
    }
    if (saved.action.childReportID) {
        call.records.merge(memberKey(COLLECTION.REPORT, threadID), {chatReportID: report.reportID, policyID: report.policyID ?? null});
    } else {
        createExpenseThread(call.records, report, saved.action, threadID, sent.createdReportActionIDForThread);
        call.records.mergeAction(saved, {childReportID: threadID, childType: TYPE.CHAT});
    }
    const details = {fromReportID: call.store.findSelfChat(call.accountID)};
    const words = 'moved this expense from your personal space';
    tellInThread(call, sent.transactionID, ACTIONS.TYPE.MOVED_TRANSACTION, words, sent.modifiedExpenseReportActionID, details);
    return threadID;
}

function moveTrackedExpense(call: Call, place: Place, sent: SentMove, resolution: string): Answer {
    const {transactionID, moneyRequestPreviewReportActionID: actionID} = sent;
    const tracked = findTrackedExpense(call, transactionID);
    const priced = reprice(call, place, tracked, sent);
    requireAsPaid(tracked, undefined, {amount: priced.amount, created: priced.created, currency: priced.currency});
    const ids = {iouReportID: sent.moneyRequestReportID, createdIOUReportActionID: sent.moneyRequestCreatedReportActionID};
    const report = findExpenseReport(call, place, joinNextReport(call, place, {...priced, ...ids}));
    requireConvertible(report, priced.currency);
    requireOwable(report, priced.amount);
    requireHomeOf([tracked], report);
    const isDebt = !isWorkspaceReport(report);
    const {billable = false, category = '', tag = '', taxAmount = 0, taxCode = '', taxValue, reimbursable = true, customUnit} = priced;
    // What was confirmed on the way takes the place of earlier edits. It is still on no report, and has the sign for that.
    call.records.mergeExpense(transactionID, {
        modifiedAmount: null,
        modifiedCreated: null,
        modifiedCurrency: null,
        modifiedMerchant: null,
        modifiedAttendees: null,
        billable,
        category,
        tag,
        taxCode,
        currency: priced.currency,
        created: priced.created,
        merchant: priced.merchant,
        ...describeTaxRate(policyOf(call, place.chat), taxCode),
        ...(taxCode && taxValue && {taxValue}),
        amount: toStoredAmount(undefined, priced.amount),
        taxAmount: toStoredAmount(undefined, taxAmount),
        reimbursable: isDebt || reimbursable,
        comment: {comment: priced.comment ?? '', attendees: priced.attendees, customUnit},
    });
    moveExpense(call.records, transactionID, report.reportID, call.now, actionID);
    const participantAccountIDs = [...new Set([call.accountID, place.managerID])];
    const told = {amount: priced.amount, currency: priced.currency, comment: priced.comment ?? '', participantAccountIDs};
    const action = call.records.mergeAction(call.records.action(actionID), {originalMessage: told});
    call.records.merge(memberKey(COLLECTION.REPORT, report.reportID), describeLastMessage(action));
    answerAboutTrackedExpense(call, transactionID, resolution);
    const threadID = tellOfMove(call, report, sent);
    markAsRead(call, place.chat.reportID, report.reportID);
    return answerWith(call, place, report.reportID, threadID);
}

function findOwnChat(call: Call, policyID: string): Place {
    call.records.policy(policyID);
    const isOwn = ({chatType, ownerAccountID, parentReportID}: Report) =>
        chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === call.accountID && !parentReportID;
    return findPlace(call, call.store.listReportsOfPolicy(policyID).find(isOwn)?.reportID, undefined, undefined);
}

/** Makes the workspace first when the app has only drafted it. */
function moveToWorkspace(call: Call, sent: ParametersOf<typeof toNewWorkspaceParameters>, resolution: string, before?: (place: Place) => void): Answer {
    const {policyID, policyName: name, policyCurrency = sent.currency, adminsChatReportID, adminsCreatedReportActionID, customUnitID, customUnitRateID} = sent;
    const chat = {expenseChatReportID: sent.policyExpenseChatReportID, expenseCreatedReportActionID: sent.policyExpenseCreatedReportActionID};
    const ids = {policyID, adminsChatReportID, adminsCreatedReportActionID, customUnitID, customUnitRateID, ...chat};
    if (name && chat.expenseChatReportID) {
        beginWorkspace(call, {...ids, name, currency: policyCurrency});
    }
    const place = findOwnChat(call, policyID);
    before?.(place);
    const {korundData = []} = moveTrackedExpense(call, place, sent, resolution) ?? {};
    return {korundData: [...describePolicy(call.store, call.accountID, policyID), ...korundData]};
}

/** An accountant sees what lies in this one chat. Only an admin can bring in somebody who isn't of the workspace yet. */
function admitAccountant(call: Call, {chat}: Place, email: string): void {
    const {accountID, login} = call.accounts.ensure(email);
    const policyID = chat.policyID ?? '';
    if (!call.store.getPolicyRole(policyID, accountID)) {
        addMembers(call.records, call.records.policyToManage(policyID), [{accountID, login}], call.now);
    }
    admitToExpenseChat(call.records, chat, accountID);
}

export const trackedExpenseCommands = [
    command({
        name: WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST,
        parameters: {
            ...moveParameters,
            chatReportID: id,
            createdChatReportActionID: optional(id),
            payerEmail: optional(login),
            payerAccountID: optional(number),
        },
        knownBy: 'modifiedExpenseReportActionID',
        run: (call, {chatReportID, createdChatReportActionID, payerEmail, payerAccountID, ...sent}) => {
            const {category, tag, billable} = findTrackedExpense(call, sent.transactionID);
            const place = findPlace(call, chatReportID, createdChatReportActionID, findDebtor(call, payerEmail, payerAccountID));
            return moveTrackedExpense(call, place, {...sent, category, tag, billable}, SUBMIT);
        },
    }),

    command({
        name: WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY,
        parameters: toWorkspaceParameters,
        knownBy: 'modifiedExpenseReportActionID',
        run: (call, sent) => moveTrackedExpense(call, findOwnChat(call, sent.policyID), sent, SUBMIT),
    }),

    command({
        name: WRITE_COMMANDS.CATEGORIZE_TRACKED_EXPENSE,
        parameters: toNewWorkspaceParameters,
        knownBy: 'modifiedExpenseReportActionID',
        run: (call, sent) => moveToWorkspace(call, sent, CATEGORIZE),
    }),

    command({
        name: WRITE_COMMANDS.SHARE_TRACKED_EXPENSE,
        parameters: {...toNewWorkspaceParameters, accountantEmail: login},
        knownBy: 'modifiedExpenseReportActionID',
        changesAccess: true,
        run: (call, sent) => moveToWorkspace(call, sent, SHARE, (place) => admitAccountant(call, place, sent.accountantEmail)),
    }),
];
