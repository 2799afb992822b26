import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getReservationsFromTripReport} from '@/libs/model/TripReservationUtils/facts/reservations';
import type {Policy, Report, Reservation} from '@/types';
import {buildChat, buildComment, buildEvent, createID} from '../builders';
import {getNextTime, updateLastMessage} from '../chats/chats';
import type {Records} from '../Records';
import {addExpense, createExpenseReport, findFirstApprover} from './expenseReports';
import {toStoredAmount} from './moneyReports';
import {findExpenseChat} from './reportPlaces';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, TYPE} = CONST.REPORT;

/** What is spent on one booking. */
export type TripPurchase = {merchant: string; amount: number; reservations: Reservation[]};

export type NewTrip = {name: string; tripData?: Report['tripData']; purchases: readonly TripPurchase[]};

/** The workspace's own name for it: that of its people's language, or what it was renamed to. */
function findTravelCategory(records: Records, {id, mccGroup}: Policy): string {
    const categories = records.store.get(memberKey(COLLECTION.POLICY_CATEGORIES, id));
    return [mccGroup?.airlines?.category, CONST.POLICY.DEFAULT_CATEGORIES.TRAVEL].find((name) => name && categories?.[name]?.enabled) ?? '';
}

/** Each booking comes as a report of its own in the trip's room, with the electronic receipt. */
function addPurchase(records: Records, policy: Policy, room: Report, {amount, merchant, reservations}: TripPurchase, now: string): void {
    const ownerAccountID = records.accountID;
    const currency = policy.outputCurrency ?? CONST.CURRENCY.USD;
    const created = getNextTime(records, room.reportID, now);
    const managerID = findFirstApprover(records, policy, ownerAccountID);
    const report = createExpenseReport(records, {chat: room, ownerAccountID, managerID, currency, created, name: `${room.reportName}: ${merchant}`});
    addExpense(records, report, ownerAccountID, {
        created,
        transaction: {
            transactionID: createID(),
            amount: toStoredAmount(report, amount),
            currency,
            merchant,
            category: findTravelCategory(records, policy),
            created: now.slice(0, 10),
            comment: {comment: ''},
            receipt: {reservationList: reservations},
            hasEReceipt: true,
            reimbursable: true,
            billable: false,
            tag: '',
            status: CONST.TRANSACTION.STATUS.POSTED,
        },
    });
    // They have booked it themselves.
    records.mergeOwn(memberKey(COLLECTION.REPORT, report.reportID), {lastReadTime: created});
}

/** A trip gets a room below its card in the traveler's workspace chat. Whoever sees that chat sees the trip. */
export function addTrip(records: Records, policy: Policy, {name, purchases, tripData}: NewTrip, now: string): Report | undefined {
    const {accountID, store} = records;
    const chat = findExpenseChat(store, policy.id, accountID);
    if (!chat) {
        return undefined;
    }
    const previewID = createID();
    const created = getNextTime(records, chat.reportID, now);
    const room = buildChat(created, [accountID], {
        chatType: CHAT_TYPE.TRIP_ROOM,
        reportName: name,
        policyID: policy.id,
        policyName: policy.name,
        ownerAccountID: accountID,
        chatReportID: chat.reportID,
        parentReportID: chat.reportID,
        parentReportActionID: previewID,
        tripData,
    });
    for (const memberID of store.listReportMembers(chat.reportID)) {
        room.participants = {[memberID]: {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN, role: ROLE.MEMBER}, ...room.participants};
    }
    records.addAction(chat.reportID, {
        ...buildComment(created, accountID, `booked a trip: ${name}`, undefined, previewID),
        actionName: ACTIONS.TYPE.TRIP_PREVIEW,
        originalMessage: {linkedReportID: room.reportID},
        childReportID: room.reportID,
        childType: TYPE.CHAT,
    });
    updateLastMessage(records, chat.reportID);
    records.createReport(room);
    for (const purchase of purchases) {
        addPurchase(records, policy, room, purchase, now);
    }
    updateLastMessage(records, room.reportID);
    // Whoever has just booked knows of it.
    for (const reportID of [chat.reportID, room.reportID]) {
        records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime: store.getReport(reportID)?.lastVisibleActionCreated});
    }
    return store.getReport(room.reportID);
}

export function tellTravelers(records: Records, reportID: string, words: string, now: string): void {
    const update = buildEvent(getNextTime(records, reportID, now), CONST.ACCOUNT_ID.DOVETTA, ACTIONS.TYPE.TRAVEL_UPDATE, words);
    records.addAction(reportID, update, {shouldNotify: true});
    updateLastMessage(records, reportID);
}

/** The trip is another one now. Its room says in what, and its receipts follow. */
export function changeTrip(records: Records, room: Report, payload: NonNullable<Report['tripData']>['payload'], words: string, now: string): void {
    const {store} = records;
    const {reportID, tripData} = room;
    records.merge(memberKey(COLLECTION.REPORT, reportID), {tripData: {payload}});
    const entries = getReservationsFromTripReport({reportID, tripData: {...tripData, payload}});
    for (const transactionID of store.listTransactionsOfOwner(room.ownerAccountID ?? records.accountID)) {
        const bookingID = store.getTransaction(transactionID)?.receipt?.reservationList?.[0]?.reservationID;
        const reservationList = entries.map(({reservation}) => reservation).filter((reservation) => reservation.reservationID === bookingID);
        if (reservationList.length > 0) {
            records.merge(memberKey(COLLECTION.TRANSACTION, transactionID), {receipt: {reservationList}});
        }
    }
    tellTravelers(records, reportID, words, now);
}

export function listTripTransactions({store}: Records, roomID: string): string[] {
    const previews = store.actions.readPage(roomID, Number.MAX_SAFE_INTEGER).actions;
    return previews.flatMap(({actionName, childReportID = ''}) =>
        actionName === ACTIONS.TYPE.REPORT_PREVIEW ? store.listTransactionsOfReport(childReportID) : [],
    );
}
