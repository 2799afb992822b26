import {updateMoneyRequestDistance} from '@/libs/actions/IOU';
import {createBackupTransaction, getBackupTransaction, removeBackupTransaction} from '@/libs/actions/Transaction';
import {getValidWaypoints} from '@/libs/model/TransactionUtils';
import type {Step} from '../frame';
import {isSameWay} from './stops';

/** Call it before any change of stops. Gives whether the change goes into a draft. */
export function prepareStopsChange({place, transactionID}: Step): boolean {
    if (place === 'saved') {
        createBackupTransaction(transactionID);
    }
    return place === 'draft';
}

/** Sends the stops of a saved expense, if they have changed. If not, the backup stays, and leaving the step puts the expense back. */
export function sendStops({transaction, transactionID, reportID, policy}: Step): void {
    const transactionBackup = getBackupTransaction(transactionID);
    const waypoints = transaction?.comment?.waypoints;
    if (transactionBackup && !isSameWay(transactionBackup.comment?.waypoints, waypoints)) {
        const routes = transaction?.routes?.route0?.distance ? transaction.routes : undefined;
        updateMoneyRequestDistance({
            transactionID,
            transactionThreadReportID: reportID,
            policy,
            transactionBackup,
            routes,
            waypoints: getValidWaypoints(waypoints, true),
        });
        removeBackupTransaction(transactionID);
    }
}
