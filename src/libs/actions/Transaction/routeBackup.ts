import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

// The stops of a saved expense are changed in the expense itself. Until they are sent, a copy knows how it was.

const {TRANSACTION, TRANSACTION_BACKUP} = KORUNDKEYS.COLLECTION;

export function getBackupTransaction(transactionID: string): Transaction | undefined {
    return Korund.get(memberKey(TRANSACTION_BACKUP, transactionID));
}

/** Call it before a stop is changed. The first copy stays, also over a restart. */
export function createBackupTransaction(transactionID: string): void {
    const transaction = getTransaction(transactionID);
    if (transaction && !getBackupTransaction(transactionID)) {
        Korund.set(memberKey(TRANSACTION_BACKUP, transactionID), transaction);
    }
}

export function removeBackupTransaction(transactionID: string): void {
    Korund.set(memberKey(TRANSACTION_BACKUP, transactionID), null);
}

/** Puts back the way alone: what else has changed in the meantime stays. */
export function restoreOriginalTransactionFromBackup(transactionID: string): void {
    const [backup, transaction] = [getBackupTransaction(transactionID), getTransaction(transactionID)];
    if (backup && transaction) {
        const {waypoints, customUnit} = backup.comment ?? {};
        const comment = {...transaction.comment, waypoints, customUnit: {...transaction.comment?.customUnit, quantity: customUnit?.quantity}};
        const errorFields = {...transaction.errorFields, route: backup.errorFields?.route};
        Korund.update([setUpdate(memberKey(TRANSACTION, transactionID), {...transaction, comment, errorFields, routes: backup.routes})]);
    }
    if (backup) {
        removeBackupTransaction(transactionID);
    }
}
