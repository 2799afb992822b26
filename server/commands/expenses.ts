import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, Transaction} from '@/types';
import {buildComment, escapeHTML} from '../records/builders';
import {addExpense, buildPayment, moveExpenseReport, REIMBURSED} from '../records/expenseReports';
import {describeReport} from '../records/views';
import {type Answer, type Call, command} from './command';
import {buildJourney, type Way} from './distance';
import {
    buildTransaction,
    type EnteredExpense,
    enteredFields,
    expenseIDs,
    findExpenseReport,
    findPlace,
    type Place,
    type SentIDs,
    scanLater,
} from './expenseSteps';
import {amount, currency, id, json, login, number, optional, type ParametersOf, record, text} from './parameters';
import {Refusal} from './Refusal';
import {buildRoutes, readWaypoints} from './routes';
import {askAboutTrackedExpense} from './whispers';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, UNREPORTED_REPORT_ID} = CONST.REPORT;

const wayParameters = {waypoints: optional(json), distance: optional(number), customUnitRateID: optional(id)};

/** What a way adds to an expense: its price, and where it led. */
function addWay(policyID: string | undefined, call: Call, entered: EnteredExpense, way: Way): {entered: EnteredExpense; fields: Partial<Transaction>} {
    const journey = buildJourney(policyID ? call.store.getPolicy(policyID) : undefined, way);
    const {amount: price, currency: paidIn, customUnit, merchant, routes, waypoints} = journey;
    return {
        entered: {...entered, amount: price, currency: paidIn, merchant},
        fields: {comment: {comment: entered.comment ?? '', type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit, waypoints}, routes},
    };
}

function answerWith(call: Call, chat: Report, report: Report): Answer {
    return {korundData: [...describeReport(call.store, call.accountID, chat.reportID), ...describeReport(call.store, call.accountID, report.reportID)]};
}

type SentExpense = EnteredExpense & SentIDs;

function requestMoney(call: Call, place: Place, sent: SentExpense, fields: Partial<Transaction> = {}): Answer {
    const report = findExpenseReport(call, place, sent);
    const transaction = {...buildTransaction(call, report, sent), ...fields};
    addExpense(call.records, report, place.ownerAccountID, {
        created: call.now,
        transaction,
        reportActionID: sent.reportActionID,
        threadReportID: sent.transactionThreadReportID,
        threadCreatedActionID: sent.createdReportActionIDForThread,
    });
    scanLater(call, transaction);
    return answerWith(call, place.chat, report);
}

function findDebtor(call: Call, email: string | undefined, accountID: number | undefined): number | undefined {
    return email ? call.accounts.ensure(email).accountID : call.accounts.find(accountID ?? 0)?.accountID;
}

/** Money that somebody gives to a friend without having been asked. It is paid outside the app, so it is settled at once. */
function sendMoney(call: Call, sent: ParametersOf<typeof sendParameters>): Answer {
    const {total, currency: paidIn} = sent.newIOUReportDetails;
    const {chat, managerID: receiverID} = findPlace(call, sent.chatReportID, sent.createdReportActionID, undefined);
    // On a report that is there already, the payment would settle all that it holds.
    if (chat.policyID || call.store.getReport(sent.iouReportID)) {
        throw Refusal.notAllowed('Money is sent to a person, on a report of its own.');
    }
    if (total <= 0) {
        throw new Refusal('Only an amount above zero can be sent.');
    }
    const place = {chat, ownerAccountID: receiverID, managerID: call.accountID};
    const entered: EnteredExpense = {transactionID: sent.transactionID, amount: total, currency: paidIn, created: call.now.slice(0, 10)};
    const report = findExpenseReport(call, place, {...sent, currency: paidIn});
    const transaction = buildTransaction(call, report, entered);
    addExpense(call.records, report, receiverID, {
        created: call.now,
        transaction,
        threadReportID: sent.transactionThreadReportID,
        threadCreatedActionID: sent.createdReportActionIDForThread,
    });
    const due = call.records.report(report.reportID);
    moveExpenseReport(call.records, due, {...REIMBURSED, managerID: call.accountID}, buildPayment(call, due, sent.paymentMethodType, sent.reportActionID));
    return answerWith(call, chat, report);
}

const sendParameters = {
    chatReportID: id,
    iouReportID: id,
    reportActionID: id,
    paymentMethodType: text,
    transactionID: id,
    newIOUReportDetails: record({total: amount, currency}),
    createdReportActionID: optional(id),
    reportPreviewReportActionID: id,
    transactionThreadReportID: optional(id),
    createdReportActionIDForThread: optional(id),
};

export const expenseCommands = [
    command({
        name: WRITE_COMMANDS.REQUEST_MONEY,
        parameters: {...enteredFields, ...expenseIDs, debtorEmail: optional(login), debtorAccountID: optional(number)},
        knownBy: 'transactionID',
        run: (call, {debtorAccountID, debtorEmail, ...sent}) => {
            const place = findPlace(call, sent.chatReportID, sent.createdChatReportActionID, findDebtor(call, debtorEmail, debtorAccountID));
            return requestMoney(call, place, sent);
        },
    }),

    command({
        name: WRITE_COMMANDS.CREATE_DISTANCE_REQUEST,
        parameters: {...enteredFields, ...expenseIDs, ...wayParameters, payerEmail: optional(login)},
        knownBy: 'transactionID',
        run: (call, {payerEmail, waypoints, distance, customUnitRateID, ...sent}) => {
            const place = findPlace(call, sent.chatReportID, sent.createdChatReportActionID, findDebtor(call, payerEmail, undefined));
            const {entered, fields} = addWay(place.chat.policyID, call, sent, {waypoints, distance, customUnitRateID});
            return requestMoney(call, place, {...sent, ...entered}, fields);
        },
    }),

    /** An expense that lies on no report yet. It stands in the chat with oneself. */
    command({
        name: WRITE_COMMANDS.TRACK_EXPENSE,
        parameters: {...enteredFields, ...expenseIDs, ...wayParameters, actionableWhisperReportActionID: optional(id)},
        knownBy: 'transactionID',
        run: (call, {waypoints, distance, customUnitRateID, actionableWhisperReportActionID, ...sent}) => {
            const selfChatID = call.store.findSelfChat(call.accountID);
            if (!selfChatID) {
                throw new Refusal('You have no chat with yourself to keep the expense in.');
            }
            const isWay = waypoints !== undefined || distance !== undefined;
            const {entered, fields} = isWay ? addWay(undefined, call, sent, {waypoints, distance, customUnitRateID}) : {entered: sent, fields: {}};
            const transaction = {...buildTransaction(call, undefined, entered), ...fields, reportID: UNREPORTED_REPORT_ID, inserted: call.now};
            call.store.setTransactionOwner(sent.transactionID, call.accountID);
            call.records.merge(memberKey(COLLECTION.TRANSACTION, sent.transactionID), transaction);
            call.records.addAction(selfChatID, {
                ...buildComment(call.now, call.accountID, escapeHTML(transaction.merchant), transaction.merchant, sent.reportActionID),
                actionName: ACTIONS.TYPE.IOU,
                originalMessage: {
                    type: CONST.IOU.REPORT_ACTION_TYPE.TRACK,
                    IOUTransactionID: sent.transactionID,
                    amount: entered.amount,
                    currency: entered.currency,
                    comment: entered.comment ?? '',
                },
            });
            if (actionableWhisperReportActionID) {
                askAboutTrackedExpense(call, selfChatID, sent.transactionID, actionableWhisperReportActionID);
            }
            scanLater(call, transaction);
        },
    }),

    ...[WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, WRITE_COMMANDS.SEND_MONEY_WITH_WALLET].map((name) =>
        command({name, parameters: sendParameters, knownBy: 'transactionID', movesMoney: true, run: sendMoney}),
    ),

    // Ways

    ...(
        [
            [READ_COMMANDS.GET_ROUTE, COLLECTION.TRANSACTION],
            [READ_COMMANDS.GET_ROUTE_FOR_DRAFT, COLLECTION.TRANSACTION_DRAFT],
            [READ_COMMANDS.GET_ROUTE_FOR_BACKUP, COLLECTION.TRANSACTION_BACKUP],
        ] as const
    ).map(([name, collection]) =>
        command({
            name,
            parameters: {transactionID: id, waypoints: json},
            run: (_call, {transactionID, waypoints}): Answer => {
                const routes = buildRoutes(readWaypoints(waypoints));
                return {korundData: [{korundMethod: 'merge', key: memberKey<Transaction>(collection, transactionID), value: {routes}}]};
            },
        }),
    ),
];
