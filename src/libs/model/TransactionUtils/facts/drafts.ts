import type {Maybe, Transaction} from '@/types';
import {hasReceiptSource} from './states';

/** Whether a picked receipt fills the draft that the flow started with. Each further one gets a draft of its own. */
export function shouldReuseInitialTransaction(
    initialTransaction: Maybe<Transaction>,
    acceptsMultipleFiles: boolean,
    fileIndex: number,
    isMultiScanEnabled: boolean,
    drafts: readonly Transaction[],
): boolean {
    if (!initialTransaction || !acceptsMultipleFiles) {
        return !!initialTransaction;
    }
    const hasScannedBefore = drafts.length > 1 || (hasReceiptSource(initialTransaction) && !initialTransaction.receipt?.isTestReceipt);
    return fileIndex === 0 && !(isMultiScanEnabled && hasScannedBefore);
}
