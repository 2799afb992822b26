import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {formatCurrentUserToAttendee} from '@/libs/model/IOURequestUtils';
import type {Maybe, PersonalDetails, Transaction} from '@/types';
import {getToday} from './today';

// An expense is put together in a draft with a fixed ID. Each further receipt of a scan gets a draft beside it.

const {TRANSACTION_DRAFT} = KORUNDKEYS.COLLECTION;
const {OPTIMISTIC_TRANSACTION_ID} = CONST.IOU;

export const draftKey = (transactionID: string) => memberKey(TRANSACTION_DRAFT, transactionID);

export function getDraftTransaction(transactionID: string = OPTIMISTIC_TRANSACTION_ID): Transaction | undefined {
    return Korund.get(draftKey(transactionID));
}

export function removeDraftTransaction(transactionID: string | undefined): void {
    if (transactionID) {
        Korund.set(draftKey(transactionID), null);
    }
}

export function removeDraftTransactions(shouldKeepInitialDraft = false): void {
    const ids = Object.keys(Korund.getAll(TRANSACTION_DRAFT)).map((key) => key.slice(TRANSACTION_DRAFT.length));
    Korund.update(ids.filter((id) => !shouldKeepInitialDraft || id !== OPTIMISTIC_TRANSACTION_ID).map((id) => setUpdate(draftKey(id), null)));
}

/** Leaves nothing of an earlier expense, the drafts of its further receipts included. */
export function clearMoneyRequest(transactionID: string, shouldSkipConfirmation = false): void {
    removeDraftTransactions(true);
    removeDraftTransaction(transactionID);
    Korund.set(KORUNDKEYS.FORMS.MONEY_REQUEST_COMPANY_INFO_FORM_DRAFT, null);
    Korund.set(memberKey(KORUNDKEYS.COLLECTION.SKIP_CONFIRMATION, transactionID), shouldSkipConfirmation || null);
}

export function removeTransactionReceipt(transactionID: string | undefined): void {
    if (transactionID && getDraftTransaction(transactionID)) {
        Korund.merge(draftKey(transactionID), {receipt: null});
    }
}

/** Lets the draft of a further receipt take the place of the first one. */
export function replaceDefaultDraftTransaction(transaction: Maybe<Transaction>): void {
    if (transaction) {
        Korund.update([
            setUpdate(draftKey(transaction.transactionID), null),
            setUpdate(draftKey(OPTIMISTIC_TRANSACTION_ID), {...transaction, transactionID: OPTIMISTIC_TRANSACTION_ID}),
        ]);
    }
}

type FurtherDraft = {initialTransaction: Maybe<Partial<Transaction>>; currentUserPersonalDetails: Maybe<PersonalDetails>; reportID: string};

/** The draft of a further receipt. It goes where the first one goes, and has nothing of what was entered there. */
export function buildOptimisticTransactionAndCreateDraft({initialTransaction, currentUserPersonalDetails, reportID}: FurtherDraft): Transaction {
    const {currency = CONST.CURRENCY.USD, iouRequestType, isFromGlobalCreate, participants, participantsAutoAssigned} = initialTransaction ?? {};
    const draft: Transaction = {
        transactionID: rand64(),
        amount: 0,
        created: getToday(),
        merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        comment: {attendees: formatCurrentUserToAttendee(currentUserPersonalDetails, reportID)},
        currency,
        iouRequestType,
        isFromGlobalCreate,
        participants,
        participantsAutoAssigned,
        reportID,
    };
    Korund.set(draftKey(draft.transactionID), draft);
    return draft;
}
