import {CONST} from '@/CONST';
import {readFileAsync} from '@/platform/localFiles';
import type {FileObject, ReceiptError} from '@/types';
import {replaceReceipt} from './receipts';
import {requestMoney} from './requestMoney';
import {startSplitBill} from './split/scannedBill';
import {trackExpense} from './trackExpense';

const {MONEY_REQUEST, REPLACE_RECEIPT, START_SPLIT_BILL, TRACK_EXPENSE} = CONST.IOU.ACTION_PARAMS;

/** Sends the action of a receipt error again, with the file. */
export function handleFileRetry({action, retryParams}: ReceiptError, file: FileObject, onRetry: () => void, onCannotRetry: (cannot: boolean) => void): void {
    // Each action has written its own arguments there.
    const read = () => JSON.parse(typeof retryParams === 'string' ? retryParams : JSON.stringify(retryParams));
    const readWithReceipt = () => {
        const options = read();
        return {...options, transactionParams: {...options.transactionParams, receipt: file}, isRetry: true, shouldPlaySound: false};
    };
    const retries: Partial<Record<string, () => unknown>> = {
        [REPLACE_RECEIPT]: () => replaceReceipt({...read(), file}),
        [START_SPLIT_BILL]: () => startSplitBill({...read(), receipt: file, isRetry: true, shouldPlaySound: false}),
        [TRACK_EXPENSE]: () => trackExpense(readWithReceipt()),
        [MONEY_REQUEST]: () => requestMoney(readWithReceipt()),
    };
    const retry = retryParams ? retries[action ?? ''] : undefined;
    if (!retry) {
        onCannotRetry(true);
        return;
    }
    onRetry();
    retry();
}

/** Reads the receipt that didn't get through from the device again, and sends it. It keeps its own type: not every receipt is a picture. */
export async function handleRetryPress(error: ReceiptError, onRetry: () => void, onCannotRetry: (cannot: boolean) => void): Promise<void> {
    const {source, filename} = error;
    if (!source) {
        return;
    }
    const file = await readFileAsync(source, filename);
    if (file) {
        handleFileRetry(error, Object.assign(file, {uri: source, source}), onRetry, onCannotRetry);
    } else {
        onCannotRetry(true);
    }
}
