import {useComputed} from '@/hooks/store/useComputed';
import {updateMoneyRequestDistance} from '@/libs/actions/IOU';
import {createRouteCopy, getRouteCopy, removeRouteCopy, takeOverRouteCopy} from '@/libs/actions/Transaction';
import {getValidWaypoints} from '@/libs/model/TransactionUtils';
import {getTransaction} from '@/libs/records/transactions';
import type {Step} from '../frame';
import {isSameWay} from './stops';

/** The step with the stops as they have been changed so far. Those of a saved expense stand in a copy until they are sent. */
export function useChangedStops(step: Step): Step {
    const copy = useComputed(() => getRouteCopy(step.transactionID), [step.transactionID]);
    return copy && step.place === 'saved' ? {...step, transaction: copy} : step;
}

/** Call it before any change of stops. Gives whether the change goes into a draft. */
export function prepareStopsChange({place, transactionID}: Step): boolean {
    if (place === 'saved') {
        createRouteCopy(transactionID);
    }
    return place === 'draft';
}

/** Sends the stops of a saved expense, if they have changed. */
export function sendStops({transaction, transactionID, reportID, policy}: Step): void {
    const transactionBackup = getTransaction(transactionID);
    const waypoints = transaction?.comment?.waypoints;
    if (transactionBackup && !isSameWay(transactionBackup.comment?.waypoints, waypoints)) {
        const routes = transaction?.routes?.route0?.distance ? transaction.routes : undefined;
        takeOverRouteCopy(transactionID);
        updateMoneyRequestDistance({
            transactionID,
            transactionThreadReportID: reportID,
            policy,
            transactionBackup,
            routes,
            waypoints: getValidWaypoints(waypoints, true),
        });
    }
    removeRouteCopy(transactionID);
}
