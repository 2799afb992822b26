/*
 * Handles a bill known only by its receipt, in two stages. The first shares it with an amount of
 * zero and names the sharers without saying what they owe. The second runs when the payer has
 * typed the missing details: it divides the amount evenly, builds the debts, and stores the
 * finished bill. The stages are tied together by the splits on the stored transaction, where the
 * payer stands first and has no amount until the bill is completed.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate} from '@/libs/actions/Report/actionUpdates';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {getAmount, getCreated, getCurrency, getStoredMerchant} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, ReportAction, Transaction} from '@/types';
import {type EnteredExpense, toExpenseParameters, toPlainFields} from '../enteredExpense';
import {createOnce} from '../finishFlow';
import {dismissModalAndOpenReportInInboxTab} from '../navigate';
import type {ExpenseFields, ReceiptFile} from '../newExpense/types';
import {getToday} from '../today';
import {buildBill, buildOpenShares, buildShares, describeShares} from './buildBill';
import {leaveSplitFlow, type SharedWith} from './splitBill';
import {findCircle, listPeople} from './splitChat';
import {toSavedDescription} from './splitDraft';

const {OPEN, SCAN_READY} = CONST.IOU.RECEIPT_STATE;

/**
 * What is entered here is also kept, without the receipt, as the parameters for trying again after
 * a refusal.
 */
export type ScannedBill = SharedWith &
    Pick<EnteredExpense, 'billable' | 'category' | 'comment' | 'currency' | 'reimbursable' | 'tag' | 'taxAmount' | 'taxCode'> & {
        created?: string;
        receipt: ReceiptFile;
        shouldPlaySound?: boolean;
        shouldHandleNavigation?: boolean;
        /**
         * A retry skips both the guard against a second press and the navigation.
         */
        isRetry?: boolean;
    };

function sendScannedBill({receipt, ...given}: ScannedBill): undefined {
    // The day on which it was shared, however late it is sent or tried again
    const options = {...given, created: given.created || getToday()};
    // Takes the switches for sound, navigation and retry away from the fields that make up the
    // expense.
    const {participants, existingSplitChatReportID, shouldPlaySound = true, shouldHandleNavigation = true, isRetry, ...entered} = options;
    const circle = findCircle(participants, existingSplitChatReportID);
    // Without a circle there is nobody to share with, and nothing is written or played.
    if (!circle) {
        return;
    }
    const expense = toPlainFields({...entered, amount: 0, receipt});
    const bill = buildBill({
        circle,
        expense,
        transactionID: rand64(),
        shares: buildOpenShares(circle),
        quickAction: CONST.QUICK_ACTIONS.SPLIT_SCAN,
        retry: {action: CONST.IOU.ACTION_PARAMS.START_SPLIT_BILL, params: options},
    });
    // The policy ID stays behind, as do the amount, attendees and merchant below: none of them is
    // sent with this command.
    const {policyID, ...ids} = bill.splitData;
    const {amount, attendees, merchant, ...fields} = toExpenseParameters(expense, bill);
    // Joined behind the bill's own data, because it changes the receipt of a transaction which
    // that data stores first.
    const scanning = mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, ids.transactionID), {receipt: {state: SCAN_READY}});
    if (shouldPlaySound) {
        playSound(SOUNDS.DONE);
    }
    write(
        WRITE_COMMANDS.START_SPLIT_BILL,
        {...fields, ...ids, receipt, splits: JSON.stringify(bill.splits)},
        joinUpdateLists(bill.korundData, {optimisticData: [scanning]}),
    );
    if (shouldHandleNavigation && !isRetry) {
        leaveSplitFlow(ids.chatReportID, ids.chatReportID);
    }
}

/** Shares a bill of which there is only the receipt. The debts come when that has been read. */
export function startSplitBill(options: ScannedBill): void {
    // A retry brings the same details as the first attempt, which the guard is there to stop, so
    // it goes straight through.
    if (options.isRetry) {
        sendScannedBill(options);
    } else {
        // The receipt's source is part of the key, so two receipts shared with the same details
        // count as two bills.
        createOnce([options, options.receipt.source], () => sendScannedBill(options));
    }
}

/**
 * Gathers the payer's edits in the form that the shares are built from. The stored bill is needed
 * too, to turn the description back into the form in which it is saved.
 */
function readDraft(draft: Transaction, bill: Transaction): ExpenseFields {
    const {billable, category, reimbursable, tag, taxAmount, taxCode} = draft;
    return {
        billable,
        category,
        reimbursable,
        tag,
        taxAmount,
        taxCode,
        amount: getAmount(draft),
        currency: getCurrency(draft),
        created: getCreated(draft),
        merchant: getStoredMerchant(draft),
        comment: {comment: toSavedDescription(draft.comment?.comment, [bill])},
    };
}

/**
 * Shares a scanned bill evenly, with what its payer has typed in place of the scan.
 *
 * @param draft the bill with the edits of `setDraftSplitTransaction`
 */
export function completeSplitBill(chatReportID: string, reportAction: ReportAction, draft: Maybe<Transaction>): void {
    const bill = getTransaction(getLinkedTransactionID(reportAction));
    const chat = getReport(chatReportID);
    // Relies on the order in which the bill was stored: the payer first, then everybody who owes.
    const [payer, ...sharers] = bill?.comment?.splits ?? [];
    // An amount of zero is refused, as there would be nothing to divide. Only the payer may
    // complete the bill, and a payer's share that already has an amount means that this has been
    // done.
    if (!bill || !chat || !draft || !getAmount(draft) || payer?.accountID !== getCurrentUserAccountID() || payer.amount !== undefined) {
        return;
    }
    const {transactionID} = bill;
    // The comment is set apart because the record keeps it as an object while the command takes
    // its text.
    const {comment, ...fields} = readDraft(draft, bill);
    const people = listPeople(sharers.map(({accountID, email}) => ({accountID, login: email})));
    // No typed shares are passed, so the amount is divided evenly. The chat was made with the bill
    // and is not new any more.
    const shares = buildShares({chat, isNewChat: false, people}, transactionID, {...fields, comment});
    if (!shares) {
        return;
    }
    const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID);
    const {amount, currency} = fields;
    // The first list applies at once and the second on success, when the amount stops being marked
    // as pending. A refusal takes the changes back, and the bill is unfinished again.
    const finished = takenBack(
        [
            mergeUpdate(key, {
                ...fields,
                comment: {...comment, splits: describeShares(shares.splits)},
                receipt: {state: OPEN},
                pendingFields: {amount: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE},
            }),
            mergeActionUpdate(chatReportID, reportAction.reportActionID, {originalMessage: {amount, currency}}),
        ],
        [mergeUpdate(key, {pendingFields: {amount: null}})],
    );
    // The draft stays until the server has agreed: a refusal must not cost what was typed. When another window hears the answer, it stays
    // until this one is closed, but nobody reads the draft of a finished bill.
    const outcome = {
        successData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.SPLIT_TRANSACTION_DRAFT, transactionID), null)],
        failureData: [mergeUpdate(key, {errors: getMicroSecondKorundErrorWithTranslationKey('iou.error.genericCreateFailureMessage')})],
    };
    playSound(SOUNDS.DONE);
    // The outcome is joined last, so that on a refusal the error follows the changes that are
    // taken back. The full splits, with the ids of the new expenses, go to the server, while the
    // bill itself stores the shortened ones.
    write(
        WRITE_COMMANDS.COMPLETE_SPLIT_BILL,
        {...fields, transactionID, comment: comment?.comment, splits: JSON.stringify(shares.splits)},
        joinUpdateLists(finished, shares.korundData, outcome),
    );
    dismissModalAndOpenReportInInboxTab(chatReportID);
    notifyNewAction(chatReportID, getCurrentUserAccountID());
}
