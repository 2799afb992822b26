/*
 * Takes in new expenses: requested, measured by distance, tracked for oneself, or sent as money to
 * a friend. A command first decides where the expense belongs, then prices it if it came with a
 * journey, and hands it to one of a few shared endings. These put it on a report, put it on a
 * report that is settled at once, or keep it in the person's chat with themselves. The endings
 * write through the records of the call and build the answer last, so the place must be known
 * before anything is written. The route commands at the end write nothing and just answer with
 * routes or an error.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {Policy, Report, ReportAction, Transaction} from '@/types';
import {scanLater} from '../../outside/receiptReader';
import {sendPayment} from '../../records/banks/transfers';
import {buildComment, createID} from '../../records/builders';
import {markAsRead, updateLastMessage} from '../../records/chats/chats';
import {buildTrackAction, createExpenseThread, REIMBURSED} from '../../records/reports/expenseReports';
import {policyOf} from '../../records/reports/moneyReports';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {askAboutTrackedExpense} from '../chat/whispers';
import {type Answer, type Call, command} from '../command';
import {amount, anyText, currency, day, file, flag, html, id, json, login, number, oneOf, optional, type ParametersOf, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {shareList, splitBill} from './billSteps';
import {buildJourney, findTripTax, type Way} from './distance';
import {type EnteredExpense, enteredFields, expenseIDs, type SentIDs} from './expenseFields';
import {answerWith, beginReport, buildParticularTransaction, findDebtor, findPlace, type Particulars, type Place, placeExpense} from './newExpenses';
import {buildRouteError, buildRoutes, findRouteProblem, readWaypoints} from './routes';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {PAYMENT_TYPE, REPORT_ACTION_TYPE} = CONST.IOU;
const {DISTANCE_UNIT_KILOMETERS, DISTANCE_UNIT_MILES} = CONST.CUSTOM_UNITS;

/**
 * Every part is optional, because a journey may be given by its stops or by a typed distance, and
 * a tracked expense may have neither.
 */
const wayParameters = {
    waypoints: optional(json),
    distance: optional(number),
    distanceUnit: optional(oneOf(DISTANCE_UNIT_MILES, DISTANCE_UNIT_KILOMETERS)),
    customUnitRateID: optional(id),
};

type SentExpense = EnteredExpense & SentIDs;

/**
 * An expense with what a way adds to it: its price, and where it led. One with a stop that nobody knows, as it was typed without a connection,
 * says so and waits for another stop.
 */
function withWay({clock}: Call, policy: Policy | undefined, sent: SentExpense & Way): [SentExpense, Particulars] {
    // The price is worked out anew from the workspace's policy, or without one if there is none,
    // and does not simply take over the amount that was sent.
    const journey = buildJourney(policy, sent);
    const {amount: price, currency: paidIn, customUnit, merchant, problem, routes, waypoints} = journey;
    // The app writes the same text in its user's language.
    const isAgreed = price === sent.amount && paidIn === sent.currency && !!sent.merchant;
    // The sent merchant text is kept only if amount and currency agree with the computed ones. If
    // 1200 USD was sent and the journey also costs 1200 USD, the text stays; had 1000 been sent,
    // the computed text and price would replace it.
    const priced = {amount: price, currency: paidIn, merchant: isAgreed ? sent.merchant : merchant, ...findTripTax(policy, sent, journey)};
    // The computed values are spread last and so win over the sent ones. Without a problem
    // errorFields is missing altogether, which callers use to tell whether the price is known.
    return [
        {...sent, ...priced, receiptState: CONST.IOU.RECEIPT_STATE.OPEN},
        {comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit, waypoints}, routes, ...(problem && {errorFields: buildRouteError(clock, problem)})},
    ];
}

/**
 * The usual ending for an expense that somebody still has to pay. The expense is placed while the
 * arguments are evaluated, so it is on its report before the answer is put together.
 */
function requestMoney(call: Call, place: Place, sent: SentExpense, particulars?: Particulars): Answer {
    return answerWith(call, place, placeExpense(call, place, sent, particulars).reportID, sent.transactionThreadReportID);
}

/** An expense between people that nobody has to pay any more. */
function placePaidExpense(call: Call, place: Place, sent: SentExpense, {told, ...particulars}: Particulars): Answer {
    // On a report that is there already, the payment would settle all that it holds.
    if (place.chat.policyID || (sent.iouReportID && call.store.getReport(sent.iouReportID))) {
        throw Refusal.notAllowed('Money is sent to a person, on a report of its own.');
    }
    // A new report is begun here and passed on. The action is told in the name of the caller,
    // which matters when money is sent: there the owner of the report is the person who receives
    // it.
    const {reportID} = placeExpense(call, place, sent, {...particulars, told: {...told, actorAccountID: call.accountID}}, beginReport(call, place, sent));
    // The report is marked as settled before the refresh, so that whatever the refresh derives
    // already starts from the paid state.
    call.records.merge(memberKey(COLLECTION.REPORT, reportID), REIMBURSED);
    refreshExpenseReport(call.records, reportID, call.now);
    return answerWith(call, place, reportID, sent.transactionThreadReportID);
}

function describePayment(sent: SentExpense, paymentMethod: string): Partial<ReportAction> {
    const {amount: paid, comment = '', currency: paidIn, iouReportID: IOUReportID, transactionID: IOUTransactionID} = sent;
    // A method that is not among the known payment types leaves paymentType undefined instead of
    // passing on the text that was sent.
    const paymentType = Object.values(PAYMENT_TYPE).find((known) => known === paymentMethod);
    const details = {amount: paid, comment, currency: paidIn};
    // Amount, comment and currency stand twice in the message, once directly and once under
    // IOUDetails, both from the same object so that they cannot differ.
    return {originalMessage: {type: REPORT_ACTION_TYPE.PAY, IOUReportID, IOUTransactionID, paymentType, ...details, IOUDetails: details}};
}

/** Money that somebody gives to a friend without having been asked. The report is settled at once, while the money may still be on its way. */
function sendMoney(call: Call, {newIOUReportDetails, paymentMethodType, createdReportActionID, ...ids}: ParametersOf<typeof sendParameters>): Answer {
    // Without a date the day of the call is used, which is the first ten characters of its time,
    // as in 2026-12-01.
    const {total, created = call.now.slice(0, 10), recipientEmail, ...details} = newIOUReportDetails;
    if (total <= 0) {
        throw new Refusal('Only an amount above zero can be sent.');
    }
    const place = findPlace(call, ids.chatReportID, createdReportActionID, findDebtor(call, recipientEmail, undefined));
    const sent = {...ids, ...details, amount: total, created};
    // findPlace treats the recipient as the debtor and thus as the manager. Here the roles are
    // swapped: the owner is the one who gets the money and the manager the one who pays, as on any
    // report between friends.
    const answer = placePaidExpense(call, {...place, ownerAccountID: place.managerID, managerID: call.accountID}, sent, {
        told: describePayment(sent, paymentMethodType),
    });
    // The report can be looked up only now. It did not exist before, since placePaidExpense
    // refuses a report that is there already.
    const report = call.store.getReport(ids.iouReportID);
    if (report) {
        sendPayment(call.records, report, call.accountID, paymentMethodType, call.now);
    }
    return answer;
}

/**
 * The amount comes as total inside newIOUReportDetails, not as amount beside the IDs, which is why
 * sendMoney has to reshape it into the form that the other commands share.
 */
const sendParameters = {
    chatReportID: id,
    iouReportID: id,
    reportActionID: id,
    paymentMethodType: text,
    transactionID: id,
    newIOUReportDetails: record({
        total: amount,
        currency,
        comment: optional(html),
        created: optional(day),
        merchant: optional(anyText),
        recipientEmail: optional(login),
    }),
    receipt: optional(file),
    createdReportActionID: optional(id),
    createdIOUReportActionID: optional(id),
    reportPreviewReportActionID: id,
    transactionThreadReportID: optional(id),
    createdReportActionIDForThread: optional(id),
};

/** An expense that lies on no report yet. It stands in the chat with oneself. */
function keepInPersonalSpace(call: Call, sent: SentExpense, particulars: Particulars, whisperID: string | undefined): Answer {
    const chat: Report | undefined = call.store.getReport(call.store.findSelfChat(call.accountID) ?? '');
    if (!chat) {
        throw new Refusal('You have no chat with yourself to keep the expense in.');
    }
    const {transactionID, transactionThreadReportID: threadID} = sent;
    // No policy is passed, since the expense belongs to no workspace report. The report ID is set
    // after the spread, so that it replaces whatever the builder has chosen.
    const transaction = {...buildParticularTransaction(call, undefined, sent, particulars), reportID: UNREPORTED_REPORT_ID, inserted: call.now};
    const action: ReportAction = {
        ...buildTrackAction(call.now, call.accountID, transaction, sent.reportActionID),
        ...(threadID && {childReportID: threadID, childType: TYPE.CHAT}),
    };
    // There is no expense report whose owner could tell whose expense this is, so the store is
    // told directly, before the transaction is written.
    call.store.setTransactionOwner(transactionID, call.accountID);
    call.records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), transaction);
    call.records.addAction(chat.reportID, action);
    // The action above already names the thread as its child. The thread is created after the
    // action has been added, and both are left out if no thread ID was sent.
    if (threadID) {
        createExpenseThread(call.records, chat, action, threadID, sent.createdReportActionIDForThread);
    }
    // The question is asked only if there is an ID for it. Whoever has left a workspace gets a new
    // ID from the command and is asked in any case; a tracked expense brings its own or none.
    if (whisperID) {
        askAboutTrackedExpense(call, chat.reportID, transactionID, whisperID);
    }
    // This follows the adding of the messages, as the chat would otherwise show an older one as
    // its last.
    updateLastMessage(call.records, chat.reportID);
    markAsRead(call, chat.reportID, threadID);
    scanLater(call, transaction);
    // The app may have made up a chat for the expense. If the store does not know that chat, its
    // ID goes into the answer as unused, because the expense went to the personal chat instead.
    const isMadeUp = !!sent.createdChatReportActionID && !call.store.getReport(sent.chatReportID ?? '');
    return answerWith(call, {chat, unusedChatID: isMadeUp ? sent.chatReportID : undefined}, threadID);
}

/** Whoever was taken out of a workspace keeps what they have entered for it without knowing that. */
function hasLeftWorkspace({accountID, store}: Call, chatReportID = ''): boolean {
    const {chatType, ownerAccountID, policyID = ''} = store.getReport(chatReportID) ?? {};
    return chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === accountID && !store.getPolicyRole(policyID, accountID);
}

export const expenseCommands = [
    command({
        name: WRITE_COMMANDS.REQUEST_MONEY,
        parameters: {
            ...enteredFields,
            ...expenseIDs,
            receiptState: optional(text),
            debtorEmail: optional(login),
            debtorAccountID: optional(number),
            isTestDrive: optional(flag),
            testDriveComment: optional(html),
            testDriveCommentReportActionID: optional(id),
        },
        knownBy: 'transactionID',
        run: (call, {debtorAccountID, debtorEmail, isTestDrive, testDriveComment, testDriveCommentReportActionID, ...sent}) => {
            // This is checked before a place is looked for, so that the expense is kept with the
            // person and does not go to the workspace chat they have lost.
            if (hasLeftWorkspace(call, sent.chatReportID)) {
                return keepInPersonalSpace(call, sent, {}, createID());
            }
            const place = findPlace(call, sent.chatReportID, sent.createdChatReportActionID, findDebtor(call, debtorEmail, debtorAccountID));
            if (!isTestDrive) {
                return requestMoney(call, place, sent);
            }
            // The comment is added before the expense, so it comes first in the chat.
            if (testDriveComment) {
                call.records.addAction(
                    place.chat.reportID,
                    buildComment(call.now, call.accountID, testDriveComment, undefined, testDriveCommentReportActionID),
                );
            }
            // A test drive counts as paid elsewhere from the start, so nobody is left owing money
            // for it. As with money sent, a workspace chat or an existing report is refused.
            return placePaidExpense(call, place, sent, {comment: {isDemoTransaction: true}, told: describePayment(sent, PAYMENT_TYPE.ELSEWHERE)});
        },
    }),

    command({
        name: WRITE_COMMANDS.CREATE_DISTANCE_REQUEST,
        parameters: {...enteredFields, ...expenseIDs, ...wayParameters, payerEmail: optional(login), splits: optional(shareList), chatType: optional(text)},
        knownBy: 'transactionID',
        run: (call, {payerEmail, splits, chatType, ...sent}) => {
            if (splits) {
                // The second share only shows whether a workspace takes part. Which workspace it
                // is comes from the chat, not from the ID in the share.
                const policyID = splits[1]?.policyID && call.records.report(sent.chatReportID ?? '').policyID;
                const [priced, way] = withWay(call, policyID ? call.records.policy(policyID) : undefined, sent);
                if (way.errorFields) {
                    throw new Refusal('A bill cannot be shared before its price is known, and one of its stops was not found.');
                }
                // The bill is split at the computed price, while the last argument still carries
                // the amount as it was sent. If 1000 was sent and the journey costs 1200,
                // splitBill receives both numbers.
                return splitBill(call, {...sent, ...priced, reportActionID: sent.reportActionID, splits, chatType}, way, sent.amount);
            }
            if (hasLeftWorkspace(call, sent.chatReportID)) {
                // withWay returns a pair that fills the two middle parameters. It gets no policy,
                // because the workspace is no longer the person's own.
                return keepInPersonalSpace(call, ...withWay(call, undefined, sent), createID());
            }
            // The place comes first, since its chat decides which policy prices the journey.
            const place = findPlace(call, sent.chatReportID, sent.createdChatReportActionID, findDebtor(call, payerEmail, undefined));
            return requestMoney(call, place, ...withWay(call, policyOf(call, place.chat), sent));
        },
    }),

    /** Tracked in the chat with a workspace, an expense goes on a report there like any other. */
    command({
        name: WRITE_COMMANDS.TRACK_EXPENSE,
        parameters: {
            ...enteredFields,
            ...expenseIDs,
            ...wayParameters,
            receiptState: optional(text),
            policyID: optional(id),
            actionableWhisperReportActionID: optional(id),
        },
        knownBy: 'transactionID',
        run: (call, {actionableWhisperReportActionID, policyID: namedPolicyID, ...sent}) => {
            // For somebody who has left the workspace, the named policy is dropped, which leads
            // every choice below to the personal chat.
            const policyID = hasLeftWorkspace(call, sent.chatReportID) ? undefined : namedPolicyID;
            const isInWorkspace = !!policyID && call.store.getReport(sent.chatReportID ?? '')?.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT;
            const place = isInWorkspace ? findPlace(call, sent.chatReportID, undefined, undefined) : undefined;
            const named = policyID ? call.records.policy(policyID) : undefined;
            // In a workspace chat its own policy sets the price. Elsewhere the named policy is
            // used only if it has the rate that was sent; otherwise the journey is priced without
            // one.
            const policy = place ? policyOf(call, place.chat) : getDistanceRateCustomUnitRate(named, sent.customUnitRateID) && named;
            // Comparing with undefined makes a distance of 0 count as a journey. An expense with
            // neither stops nor distance keeps its amount as typed.
            const [entered, particulars] = sent.waypoints === undefined && sent.distance === undefined ? [sent, {}] : withWay(call, policy, sent);
            return place ? requestMoney(call, place, entered, particulars) : keepInPersonalSpace(call, entered, particulars, actionableWhisperReportActionID);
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
            // The three commands differ only in the collection that the answer is merged into.
            // Nothing is stored here, so the result reaches just the one who asked.
            run: ({clock}, {transactionID, waypoints}): Answer => {
                const stops = readWaypoints(waypoints);
                const problem = findRouteProblem(stops);
                // A found route also clears an earlier route error by merging null over it. With a
                // problem, only the error is sent and routes from before are not touched.
                const value = problem ? {errorFields: buildRouteError(clock, problem)} : {routes: buildRoutes(stops), errorFields: {route: null}};
                return {korundData: [{korundMethod: 'merge', key: memberKey<Transaction>(collection, transactionID), value}]};
            },
        }),
    ),
];
