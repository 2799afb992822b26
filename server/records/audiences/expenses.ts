import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getPlaceOf, type RecordStore} from '../RecordStore';
import type {Audience} from './audience';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/** The expense's owner, and everybody on the report or in the chat where it lies. */
function listPeople(store: RecordStore, transactionID: string): number[] {
    const reportID = getPlaceOf(store.getTransaction(transactionID));
    const owner = store.getTransactionOwner(transactionID);
    return [...new Set([...(reportID ? store.listReportMembers(reportID) : []), ...(owner ? [owner] : [])])];
}

export const EXPENSE_AUDIENCES: readonly Audience[] = [
    {collection: TRANSACTION, listPeople},
    {collection: TRANSACTION_VIOLATIONS, listPeople},
];
