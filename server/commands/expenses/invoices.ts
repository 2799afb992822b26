/*
 * Sends an invoice from a workspace to a person or a business. The command checks the workspace
 * and the amount, finds or creates the room shared with the receiver, and places the invoice there
 * as a report of its own. Then the admins on both sides are made followers of the room and the
 * report. The room must be settled first, since it decides who pays and where the report goes.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy, Report} from '@/types';
import {buildChat} from '../../records/builders';
import {noteParties} from '../../records/reports/invoiceParties';
import {addFollowers} from '../../records/reports/reportPlaces';
import {type Call, command} from '../command';
import {anyText, day, id, login, optional} from '../parameters';
import {Refusal} from '../Refusal';
import {enteredFields} from './expenseFields';
import {answerWith, type Place, placeExpense} from './newExpenses';

const {CHAT_TYPE, INVOICE_RECEIVER_TYPE} = CONST.REPORT;

/**
 * An invoice sends its day as date, so the shared created field is taken out here and filled from
 * date when the expense is placed.
 */
const {created: _created, ...invoiceFields} = enteredFields;

/** Who pays the invoices of a room: a person, or the owner of a business. */
function findReceiver({store}: Call, {invoiceReceiver}: Report): number | undefined {
    // For a business this is the owner of its workspace, and undefined if the store does not know
    // that workspace.
    return invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS ? store.getPolicy(invoiceReceiver.policyID)?.ownerAccountID : invoiceReceiver?.accountID;
}

/**
 * A room is named by receiverInvoiceRoomID or through the address of its receiver. The other two
 * IDs are for a room that may have to be created.
 */
type SentRoom = {receiverEmail?: string; receiverInvoiceRoomID?: string; invoiceRoomReportID?: string; createdChatReportActionID?: string};

/** A workspace has one room with each person whom it sends invoices. */
function findRoom(call: Call, policy: Policy, {receiverEmail, receiverInvoiceRoomID, invoiceRoomReportID, createdChatReportActionID}: SentRoom): Place {
    const named = receiverEmail ? call.accounts.ensure(receiverEmail).accountID : undefined;
    // A room ID decides alone, even if an address came with it. By address, rooms of a business
    // are passed over: its owner might be the very person named, but that room bills the business.
    const isWanted = (room: Report) =>
        receiverInvoiceRoomID
            ? room.reportID === receiverInvoiceRoomID
            : !!named && room.invoiceReceiver?.type !== INVOICE_RECEIVER_TYPE.BUSINESS && findReceiver(call, room) === named;
    const known = call.store.listReportsOfPolicy(policy.id).find((room) => room.chatType === CHAT_TYPE.INVOICE && !room.parentReportID && isWanted(room));
    // The receiver of a known room comes before the address that was sent. Without either there is
    // no payer and the invoice is refused, as is one to oneself.
    const managerID = known ? findReceiver(call, known) : named;
    if (!managerID || managerID === call.accountID) {
        throw new Refusal('An invoice needs a room of its workspace, or the address of somebody else.');
    }
    const parties = {ownerAccountID: call.accountID, managerID};
    if (known) {
        // Another admin may have begun the room.
        if (!known.participants?.[call.accountID]) {
            const participants = {[call.accountID]: {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS}};
            // The merge adds the caller's own entry and leaves the other participants as they are.
            call.records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, known.reportID), {participants});
        }
        // The app may have made up an ID for a new room although one exists. That ID is then
        // reported back as unused and the invoice goes to the existing room.
        const isMadeUp = !!invoiceRoomReportID && !call.store.getReport(invoiceRoomReportID);
        return {...parties, chat: call.records.reportToWriteIn(known.reportID), unusedChatID: isMadeUp ? invoiceRoomReportID : undefined};
    }
    const chat = buildChat(call.now, [call.accountID, managerID], {
        reportID: invoiceRoomReportID,
        chatType: CHAT_TYPE.INVOICE,
        policyID: policy.id,
        policyName: policy.name,
        invoiceReceiver: {type: INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID: managerID},
    });
    call.records.createReport(chat, [], createdChatReportActionID);
    return {...parties, chat};
}

export const invoiceCommands = [
    command({
        name: WRITE_COMMANDS.SEND_INVOICE,
        parameters: {
            ...invoiceFields,
            date: day,
            senderWorkspaceID: id,
            transactionID: id,
            reportActionID: id,
            invoiceReportID: id,
            reportPreviewReportActionID: id,
            transactionThreadReportID: optional(id),
            createdIOUReportActionID: optional(id),
            createdReportActionIDForThread: optional(id),
            invoiceRoomReportID: optional(id),
            createdChatReportActionID: optional(id),
            receiverEmail: optional(login),
            receiverInvoiceRoomID: optional(id),
            companyName: optional(anyText),
            companyWebsite: optional(anyText),
        },
        knownBy: 'transactionID',
        run: (call, {senderWorkspaceID, invoiceReportID, date, companyName, companyWebsite, ...sent}) => {
            // This comes before any change, so a caller who may not manage the workspace leaves
            // nothing behind.
            const policy = call.records.policyToManage(senderWorkspaceID);
            if (!policy.areInvoicesEnabled) {
                throw Refusal.notAllowed(`Workspace "${policy.id}" sends no invoices.`);
            }
            // An ID that is already in use is refused, since the invoice would otherwise be added
            // to another report.
            if (sent.amount <= 0 || call.store.getReport(invoiceReportID)) {
                throw new Refusal('An invoice is a report of its own, about an amount above zero.');
            }
            if (companyName || companyWebsite) {
                call.records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id), {invoice: {companyName, companyWebsite}});
            }
            const place = findRoom(call, policy, sent);
            // The invoice's own field names are turned into those that placeExpense shares with
            // other expenses: date becomes created, and invoiceReportID becomes iouReportID.
            const {reportID} = placeExpense(call, place, {...sent, created: date, iouReportID: invoiceReportID, reimbursable: true});
            // Any admin may have to go on with it, on either side.
            const {invoiceReceiver} = place.chat;
            // A person who pays has no admins beside them, so the list is empty unless the
            // receiver is a business.
            const payerIDs = invoiceReceiver?.type === INVOICE_RECEIVER_TYPE.BUSINESS ? call.store.listPolicyAdmins(invoiceReceiver.policyID) : [];
            const adminIDs = [...call.store.listPolicyAdmins(policy.id), ...payerIDs];
            addFollowers(call.records, place.chat.reportID, adminIDs);
            // The room and the report keep separate followers, so the same people are added to
            // both.
            addFollowers(call.records, reportID, adminIDs);
            // The report is read back from the records here, which works only after it has been
            // placed above.
            noteParties(call.store, call.records.report(reportID));
            return answerWith(call, place, reportID, sent.transactionThreadReportID);
        },
    }),
];
