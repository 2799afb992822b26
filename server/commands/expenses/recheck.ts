/*
 * Tells a device what the server holds for the records and actions it names. A place with a slash
 * is split into a key and an action's ID and goes through readAction; a bare key goes through
 * readRecord. Whatever is missing or hidden comes out of both as undefined and is answered with
 * null. Whole records are answered as SET and the actions, gathered by key, as MERGE.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, memberKey} from '@/korund/types';
import type {ReportAction, Transaction} from '@/types';
import {getPlaceOf, idAfter} from '../../records/RecordStore';
import {showActionsTo, showOriginalTo} from '../../records/views';
import {type Call, command} from '../command';
import {textList} from '../parameters';

const {NEXT_STEP, REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/**
 * The owner sees an expense wherever it lies. For others it needs a place, and one that they can
 * read.
 */
function canSeeExpense({accountID, records, store}: Call, transactionID: string): boolean {
    const place = getPlaceOf(store.getTransaction(transactionID));
    return store.getTransactionOwner(transactionID) === accountID || (!!place && records.canRead(place));
}

/** What has been split up comes along with its parts. */
function readOriginal({accountID, records, store}: Call, transactionID: string): Partial<Transaction> | undefined {
    const original = store.getTransaction(transactionID);
    // One readable part is enough. Parts without a report don't count, and an original without
    // parts stays hidden.
    const isInSight = store.listPartsOf(transactionID).some(({reportID}) => !!reportID && records.canRead(reportID));
    return original && isInSight ? showOriginalTo(store, accountID, original) : undefined;
}

/** Nothing for what does not exist and for what the asker may not see: the answer doesn't tell them apart. */
function readRecord(call: Call, key: string): unknown {
    for (const collection of [NEXT_STEP, REPORT, TRANSACTION, TRANSACTION_VIOLATIONS]) {
        const id = idAfter(key, collection);
        // The first collection that yields an ID settles the answer: both ways below return, so
        // the later ones are not tried.
        if (id) {
            const isOfReport = collection === REPORT || collection === NEXT_STEP;
            // Existence is judged by the shared record, while the value handed out is read for the
            // asker's account.
            const isShared = call.store.get(memberKey<unknown>(collection, id)) !== undefined;
            if (isShared && (isOfReport ? call.records.canRead(id) : canSeeExpense(call, id))) {
                return call.store.getFor(call.accountID, memberKey<unknown>(collection, id));
            }
            // An expense that the asker can't see directly may still be the original of a split
            // whose parts they see.
            return collection === TRANSACTION ? readOriginal(call, id) : undefined;
        }
    }
    return undefined;
}

function readAction({accountID, records, store}: Call, reportID: string | undefined, actionID: string): ReportAction | undefined {
    const saved = store.actions.get(actionID);
    // The action's ID is looked up by itself, so the report named in the key has to be the one
    // where the action is saved.
    if (!saved || saved.reportID !== reportID) {
        return undefined;
    }
    // A report's members are told the action that it hangs on.
    const isInSight = records.canRead(reportID) || store.isReportMember(saved.action.childReportID ?? '', accountID);
    return isInSight ? showActionsTo(store, accountID, [saved.action])[0] : undefined;
}

export const recheckCommands = [
    /** Records, and actions as "key/ID", about which a device is no longer sure. It keeps its errors, so they don't come as `korundData`. */
    command({
        name: WRITE_COMMANDS.RECHECK_RECORDS,
        parameters: {placeList: textList},
        run: (call, {placeList}) => {
            const records: KorundUpdate[] = [];
            const actions = new Map<string, Record<string, ReportAction | null>>();
            // "key" alone leaves actionID undefined and asks for a record. "key/" gives an empty
            // one and does the same.
            for (const [key = '', actionID] of placeList.map((place) => place.split('/'))) {
                if (actionID) {
                    // Two actions under one key end up in one object, and so in one update.
                    actions.set(key, {...actions.get(key), [actionID]: readAction(call, idAfter(key, REPORT_ACTIONS), actionID) ?? null});
                } else {
                    records.push({korundMethod: METHOD.SET, key, value: readRecord(call, key) ?? null});
                }
            }
            // The value holds just the actions asked about. As a SET, this excerpt would stand in
            // for everything under the key.
            return {records: [...records, ...[...actions].map(([key, value]) => ({korundMethod: METHOD.MERGE, key, value}))]};
        },
    }),
];
