/*
 * Turns an entered bill into a shared expense, sends it and closes the flow.
 * createSplitsAndKorundData finds who shares the bill, works out the expense and each share, and
 * gathers the data for the write without sending it. The senders then shape the request from that
 * result, play the sound, write, and call leaveSplitFlow last, because it removes the drafts. When
 * no bill can be built they stop before any of that, so the drafts and the open page stay as they
 * are.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {Log} from '@/libs/base/Log';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {Maybe, Routes, Transaction, TransactionParticipant} from '@/types';
import {type EnteredExpense, isTrip, toExpenseFields, toExpenseParameters, toTripParameters} from '../enteredExpense';
import {createOnce, removeDraftsAfterFlow} from '../finishFlow';
import {dismissModalAndOpenReportInInboxTab} from '../navigate';
import {buildBill, buildShares} from './buildBill';
import {findCircle} from './splitChat';

const {SPLIT_BILL, SPLIT_BILL_AND_OPEN_REPORT} = WRITE_COMMANDS;
const {SPLIT_DISTANCE, SPLIT_MANUAL} = CONST.QUICK_ACTIONS;

type EnteredBill = EnteredExpense & Pick<Transaction, 'splitShares'>;

export type SharedWith = {participants: TransactionParticipant[]; existingSplitChatReportID?: string};

/**
 * The routes are kept apart from the entered fields because they go to toExpenseFields as an
 * argument of their own. Only splitTrip passes them on; sendBill leaves them out.
 */
export type NewBill = SharedWith & {transactionParams: EnteredBill; routes?: Maybe<Routes>};

/** A bill and the debts that follow from it. Nothing is written. Gives nothing when nobody shares it, or its typed shares don't make it up. */
export function createSplitsAndKorundData({participants, existingSplitChatReportID, transactionParams: entered, routes}: NewBill) {
    const circle = findCircle(participants, existingSplitChatReportID);
    // A workspace's chat gives a circle without people, and only then is its policy looked up.
    // Among persons no policy plays a part in the expense.
    const expense = toExpenseFields(entered, circle?.people.length ? undefined : getPolicy(circle?.chat.policyID), routes);
    // Made before the shares, since buildShares and buildBill must both refer to the same
    // transaction.
    const transactionID = rand64();
    const shares = circle && buildShares(circle, transactionID, expense, entered.splitShares);
    if (!circle || !shares) {
        Log.warn('[IOU] A bill needs somebody to share it, and shares that add up', {hasSharers: !!circle});
        return undefined;
    }
    return {expense, ...buildBill({circle, transactionID, shares, expense, quickAction: isTrip(entered) ? SPLIT_DISTANCE : SPLIT_MANUAL})};
}

/** @param shownReportID nothing to stay where the flow was started */
export function leaveSplitFlow(chatReportID: string, shownReportID: string | undefined): void {
    // The new action is announced in the chat that holds the bill, even when another report, or
    // none, is shown.
    removeDraftsAfterFlow();
    dismissModalAndOpenReportInInboxTab(shownReportID);
    notifyNewAction(chatReportID, getCurrentUserAccountID());
}

function sendBill(command: typeof SPLIT_BILL | typeof SPLIT_BILL_AND_OPEN_REPORT, options: SharedWith & EnteredBill): undefined {
    const {participants, existingSplitChatReportID, ...entered} = options;
    // The defaults fill in only what is undefined. The same choices go into the local data and
    // into the request, so that the two can't differ.
    const {category = '', tag = '', billable = false, reimbursable = false, taxCode = '', taxAmount = 0} = entered;
    const choices = {category, tag, billable, reimbursable, taxCode, taxAmount};
    const bill = createSplitsAndKorundData({participants, existingSplitChatReportID, transactionParams: {...entered, ...choices, receipt: undefined}});
    if (!bill) {
        return;
    }
    // The request calls the chat's ID reportID. The other IDs keep their names and are spread
    // last, so they win over a field of the same name.
    const {chatReportID: reportID, ...ids} = bill.splitData;
    const {amount, comment, created, currency, merchant} = toExpenseParameters(bill.expense, bill);
    playSound(SOUNDS.DONE);
    write(
        command,
        {reportID, amount, splits: JSON.stringify(bill.splits), currency, comment, description: comment, merchant, created, ...choices, ...ids},
        bill.korundData,
    );
    // Within a chat only a chat that was named is shown. Without one the ID is undefined and the
    // user stays put. The other command goes to the bill's chat, be it new or old.
    leaveSplitFlow(reportID, command === SPLIT_BILL ? existingSplitChatReportID : reportID);
}

/** Shares a bill that the user has paid, from within a chat. */
export function splitBill(options: SharedWith & EnteredBill): void {
    createOnce(options, () => sendBill(SPLIT_BILL, options));
}

/** Splits a bill from anywhere, and ends in the chat of those who share it. */
export function splitBillAndOpenReport(options: SharedWith & EnteredBill): void {
    createOnce(options, () => sendBill(SPLIT_BILL_AND_OPEN_REPORT, options));
}

/** Shares the price of a trip. */
export function splitTrip(options: NewBill, backToReport?: string): undefined {
    const bill = createSplitsAndKorundData(options);
    if (!bill) {
        return;
    }
    // The created action gets the name that this command uses, and policyID is taken out so that
    // it doesn't travel with the IDs.
    const {createdReportActionID: createdChatReportActionID, policyID, ...ids} = bill.splitData;
    const trip = {...toExpenseParameters(bill.expense, bill), ...toTripParameters(options.transactionParams, bill.expense)};
    playSound(SOUNDS.DONE);
    write(WRITE_COMMANDS.CREATE_DISTANCE_REQUEST, {...trip, ...ids, createdChatReportActionID, splits: JSON.stringify(bill.splits)}, bill.korundData);
    leaveSplitFlow(ids.chatReportID, backToReport ?? ids.chatReportID);
}
