import type {Maybe, Receipt, Transaction} from '@/types';
import {hasReceiptSource} from './states';

type Drafts = Maybe<Readonly<Record<string, Maybe<Transaction>>>>;

export type DraftReceipt = Receipt & {transactionID: string};

export const transactionDraftValuesSelector = (drafts: Drafts): Transaction[] => Object.values(drafts ?? {}).filter((draft) => !!draft);

/** A receipt whose file has gone is left without a source, and doesn't count. */
export const transactionDraftReceiptsSelector = (drafts: Drafts): DraftReceipt[] =>
    transactionDraftValuesSelector(drafts).flatMap(({receipt, transactionID}) => (receipt?.source ? [{...receipt, transactionID}] : []));

export const transactionDraftReceiptsViewSelector = transactionDraftReceiptsSelector;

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
