/*
 * Sends an invoice from a workspace to a person, or into the invoice room the two already share.
 * The options first go through a lookup that settles the room, the receiver and the sending
 * policy. The expense is built on that destination, and its ids and fields are renamed to what the
 * command expects. The guarded entry point then plays the sound, writes the request with its local
 * updates, removes the drafts, leaves the modal and announces the new action. Building the request
 * is a step of its own that sends nothing, and without a draft, sender or receiver the flow ends
 * before the sound.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {buildOptimisticChatReport, isInvoiceRoom, isThread} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfChatType} from '@/libs/records/reports';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {InvoiceReceiver, Maybe, Policy, Report, Transaction} from '@/types';
import {toExpenseParameters, toPlainFields} from './enteredExpense';
import {createOnce, removeDraftsAfterFlow} from './finishFlow';
import {buildNewExpense} from './newExpense/buildNewExpense';
import {findPerson, isUnknownToServer} from './newExpense/destination';
import type {Destination, PolicyParams, ReceiptFile} from './newExpense/types';

const {CHAT_TYPE, INVOICE_RECEIVER_TYPE} = CONST.REPORT;

export type InvoiceOptions = PolicyParams & {
    /** The draft. Its participants are the receiver, or their room, and the workspace that sends. */
    transaction: Maybe<Transaction>;
    /**
     * Only its ID is used: the room itself is read again from the stored reports.
     */
    invoiceChatReport?: Maybe<Report>;
    receiptFile?: ReceiptFile;
    companyName?: string;
    companyWebsite?: string;
};

/**
 * A business receiver gives undefined, just as a missing one does, so callers must not take
 * undefined for a particular account.
 */
const getReceiverAccountID = (receiver: InvoiceReceiver | undefined) => (receiver?.type === INVOICE_RECEIVER_TYPE.INDIVIDUAL ? receiver.accountID : undefined);

/** For a business, somebody in the room who is not of the sender's workspace stands in until the server has said who pays. */
function findReceiverOf(room: Report, sender: Policy): Destination['person'] {
    // The keys of the participants are account IDs as text, hence the conversion. Whoever can't be
    // found becomes an empty list, which flatMap drops.
    const outsiders = Object.keys(room.participants ?? {}).flatMap((accountID) => findPerson({accountID: Number(accountID)}) ?? []);
    return findPerson({accountID: getReceiverAccountID(room.invoiceReceiver)}) ?? outsiders.find(({login}) => !sender.employeeList?.[login]);
}

/**
 * Settles the workspace first, then the person, then the room, because each step needs the one
 * before. Nothing comes back when the workspace or the person can't be found.
 */
function findInvoiceRoom({transaction, invoiceChatReport, policy: givenPolicy}: InvoiceOptions): Destination | undefined {
    const participants = transaction?.participants ?? [];
    const receiver = participants.find(({isSender}) => !isSender);
    // The room that was handed in goes before the receiver's own, and a report of any other kind
    // is passed over.
    const given = [invoiceChatReport?.reportID, receiver?.reportID].map(getReport).find(isInvoiceRoom);
    const policyID = participants.find(({isSender}) => isSender)?.policyID ?? given?.policyID ?? givenPolicy?.id;
    // The policy handed in counts only when it is the one settled above. If the draft names
    // workspace B while the options carry A, B is read from the records.
    const policy = givenPolicy?.id === policyID ? givenPolicy : getPolicy(policyID);
    const person = given && policy ? findReceiverOf(given, policy) : findPerson(receiver);
    if (!policy || !person) {
        return undefined;
    }
    // A thread hangs below a room and must not be taken for it. A room with a business receiver
    // doesn't match here, as its receiver has no account ID to compare.
    const isTheirs = (room: Report) => room.policyID === policy.id && !isThread(room) && getReceiverAccountID(room.invoiceReceiver) === person.accountID;
    const participantList = [person.accountID, getCurrentUserAccountID()];
    // A given room of another workspace is left aside even though it has named the person. With a
    // room of A and B as the sender, a room of B with that person is looked for, and a new one is
    // built if there is none.
    const chat =
        (given?.policyID === policy.id ? given : getReportsOfChatType(CHAT_TYPE.INVOICE).find(isTheirs)) ??
        buildOptimisticChatReport({participantList, chatType: CHAT_TYPE.INVOICE, policyID: policy.id});
    return {chat, isNewChat: isUnknownToServer(chat), person, policy};
}

/** The invoice with its room, and the command's parameters. Nothing without a sender or a receiver. */
export function getSendInvoiceInformation(options: InvoiceOptions) {
    const {transaction: draft, receiptFile: receipt, companyName, companyWebsite} = options;
    const destination = findInvoiceRoom(options);
    if (!draft || !destination?.policy) {
        return undefined;
    }
    // The builder wants the description as plain text, so it is lifted out of the draft's comment
    // object.
    const fields = toPlainFields({...draft, comment: draft.comment?.comment, receipt, reimbursable: true});
    const invoice = buildNewExpense({destination, expense: fields, policyParams: options});
    const {created: date, ...entries} = toExpenseParameters(fields, invoice);
    // These three are taken out because the command has other names for the first two and wants an
    // empty string where there is no thread.
    const {chatReportID, iouReportID, transactionThreadReportID = '', ...ids} = invoice.ids;
    const policyKey = memberKey(KORUNDKEYS.COLLECTION.POLICY, destination.policy.id);
    // The typed company details are also stored on the sending workspace, and a refusal takes them
    // back. With neither typed, the policy is left alone.
    const sender = companyName || companyWebsite ? takenBack([mergeUpdate(policyKey, {invoice: {companyName, companyWebsite}})]) : undefined;
    return {
        invoiceRoom: invoice.chatReport,
        korundData: joinUpdateLists(invoice.korundData, sender),
        parameters: {
            ...entries,
            ...ids,
            date,
            receipt,
            companyName,
            companyWebsite,
            transactionThreadReportID,
            senderWorkspaceID: destination.policy.id,
            accountID: getCurrentUserAccountID(),
            description: entries.comment,
            invoiceRoomReportID: chatReportID,
            invoiceReportID: iouReportID,
            // A room that is still on its way may be refused, and then this invoice has to make it.
            ...(ids.createdChatReportActionID ? {receiverEmail: destination.person?.login ?? ''} : {receiverInvoiceRoomID: chatReportID}),
        },
    };
}

function createInvoice(options: InvoiceOptions): undefined {
    const information = getSendInvoiceInformation(options);
    if (!information) {
        return;
    }
    const {reportID} = information.invoiceRoom;
    playSound(SOUNDS.DONE);
    write(WRITE_COMMANDS.SEND_INVOICE, information.parameters, information.korundData);
    removeDraftsAfterFlow();
    // Somebody who came from the search page stays there; otherwise the room with the new invoice
    // is opened.
    if (isSearchTopmostFullScreenRoute()) {
        Navigation.dismissModal();
    } else {
        Navigation.dismissModalWithReport({reportID});
    }
    notifyNewAction(reportID, getCurrentUserAccountID());
}

/**
 * The draft is what createOnce gets to recognise a second press, so callers must pass the same
 * draft for the same invoice.
 */
export function sendInvoice(options: InvoiceOptions): void {
    createOnce(options.transaction, () => createInvoice(options));
}
