/*
 * Checks, when a step mounts, whether the local receipt file of a new expense can still be read,
 * and drops the receipt if not. A scan also loses its drafts, and the user is led back to the
 * start of the flow.
 */
import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {checkIfScanFileCanBeRead, type IOUType, navigateToStartMoneyRequestStep, removeDraftTransactions, setMoneyRequestReceipt} from '@/libs/actions/IOU';
import {getRequestType} from '@/libs/model/TransactionUtils';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import type {Maybe, Transaction} from '@/types';

const {ACTION, REQUEST_TYPE} = CONST.IOU;

/** Looks once whether the draft's receipt is still on the device. A scan without its picture begins again. */
export function useRestartOnReceiptFailure(transaction: Maybe<Transaction>, reportID: string, iouType: IOUType, action: string): void {
    const check = useEffectEvent(() => {
        const {filename, source, type} = transaction?.receipt ?? {};
        // Only a new expense with a file on the device is checked. A receipt with a remote address
        // is left as it is.
        if (!transaction || action !== ACTION.CREATE || typeof source !== 'string' || !isLocalFile(source)) {
            return;
        }
        const dropReceipt = () => {
            setMoneyRequestReceipt(transaction.transactionID, '', '', true);
            if (getRequestType(transaction) === REQUEST_TYPE.SCAN) {
                removeDraftTransactions(true);
                navigateToStartMoneyRequestStep(REQUEST_TYPE.SCAN, iouType, transaction.transactionID, reportID);
            }
        };
        checkIfScanFileCanBeRead(filename, source, type, () => {}, dropReceipt);
    });
    // The empty list keeps this to the mount: a transaction that arrives later is not checked. The
    // effect event still reads the props of the current render.
    useEffect(() => check(), []);
}
