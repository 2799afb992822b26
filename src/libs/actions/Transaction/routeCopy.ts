import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {getTransaction} from '@/libs/records/transactions';
import {getLaunchURL} from '@/platform/launchURL';
import type {Transaction} from '@/types';

// The stops of a saved expense are changed in a copy. The expense stays as it is until they are sent.

const {TRANSACTION, TRANSACTION_BACKUP} = KORUNDKEYS.COLLECTION;

/** An answer about the way may come when the copy has gone, and leaves one without stops. */
export function getRouteCopy(transactionID: string): Transaction | undefined {
    const copy = Korund.get(memberKey(TRANSACTION_BACKUP, transactionID));
    return copy?.comment?.waypoints ? copy : undefined;
}

/** Call it before a stop is changed. */
export function createRouteCopy(transactionID: string): void {
    const transaction = getTransaction(transactionID);
    if (transaction && !getRouteCopy(transactionID)) {
        Korund.set(memberKey(TRANSACTION_BACKUP, transactionID), transaction);
    }
}

export function removeRouteCopy(transactionID: string): void {
    Korund.set(memberKey(TRANSACTION_BACKUP, transactionID), null);
}

/** The expenses whose stops have been opened since the app was started. */
const opened = new Set<string>();

/** For the page of the stops. What an earlier run of the app has left there was given up with that run, unless this one goes on at the same page. */
export async function forgetLeftRouteCopy(transactionID: string): Promise<void> {
    if (opened.has(transactionID)) {
        return;
    }
    opened.add(transactionID);
    if (getRouteCopy(transactionID) && !(await getLaunchURL())?.includes(`/${transactionID}/`)) {
        removeRouteCopy(transactionID);
    }
}

/** Puts the way of the copy into the expense, and nothing else of it: the rest may have changed in the meantime. */
export function takeOverRouteCopy(transactionID: string): void {
    const [copy, transaction] = [getRouteCopy(transactionID), getTransaction(transactionID)];
    if (copy && transaction) {
        const {waypoints, customUnit} = copy.comment ?? {};
        const comment = {...transaction.comment, waypoints, customUnit: {...transaction.comment?.customUnit, quantity: customUnit?.quantity}};
        const errorFields = {...transaction.errorFields, route: copy.errorFields?.route};
        Korund.update([setUpdate(memberKey(TRANSACTION, transactionID), {...transaction, comment, errorFields, routes: copy.routes})]);
    }
}
