import {CONST} from '@/CONST';
import {getRequestType} from '@/libs/model/TransactionUtils';
import {checkFileExists} from '@/libs/network/sending/prepareRequestPayload';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import type {FileObject, Transaction} from '@/types';
import type {ReceiptFile} from '../newExpense/types';

const {OPEN, SCAN_COMPLETE, SCAN_READY} = CONST.IOU.RECEIPT_STATE;

export type ReceiptFiles = Record<string, ReceiptFile | undefined>;

/** A number stands for a picture that came with the app, which is always there. */
export async function validateReceiptFile(
    name: string | undefined,
    source: number | string,
    type: string | undefined,
    onSuccess: (file: FileObject) => void,
    onFailure: () => void,
): Promise<void> {
    const address = String(source);
    if (typeof source === 'number' || (await checkFileExists(address))) {
        onSuccess({uri: address, name, type, source: address});
    } else {
        onFailure();
    }
}

function describeReceipt(draft: Transaction): Pick<ReceiptFile, 'isTestDriveReceipt' | 'isTestReceipt' | 'state'> {
    if (draft.receipt?.isTestReceipt) {
        return {isTestReceipt: true, state: SCAN_COMPLETE};
    }
    if (draft.receipt?.isTestDriveReceipt) {
        return {isTestDriveReceipt: true, state: SCAN_COMPLETE};
    }
    // Only a scan is read: the picture beside a typed amount or distance must not change it.
    return {state: getRequestType(draft) === CONST.IOU.REQUEST_TYPE.SCAN ? SCAN_READY : OPEN};
}

/** The receipts of drafts as they are sent, by the draft's ID, and the drafts whose file is no longer on the device. */
export async function checkDraftReceipts(drafts: readonly Transaction[]): Promise<{files: ReceiptFiles; lostIDs: string[]}> {
    const files: ReceiptFiles = {};
    const lostIDs: string[] = [];
    await Promise.all(
        drafts.map(async (draft) => {
            const {transactionID, receipt} = draft;
            if (!receipt?.source) {
                return;
            }
            if (!isLocalFile(receipt.source)) {
                files[transactionID] = {...receipt, source: receipt.source};
                return;
            }
            const keep = (file: FileObject) => {
                files[transactionID] = {...file, ...describeReceipt(draft)};
            };
            await validateReceiptFile(receipt.filename, receipt.source, receipt.type, keep, () => lostIDs.push(transactionID));
        }),
    );
    return {files, lostIDs};
}
