/*
 * Moves a transaction's `filename` into its `receipt` and removes the old field, for all
 * transactions concerned in one merge. Since the old field is gone afterwards, a further run finds
 * nothing to do.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {readCollectionOnce} from '@/libs/records/readOnce';
import type {Transaction} from '@/types';

type OldTransaction = Transaction & {filename?: string | null};

/** The name of a receipt's file stood beside the receipt and belongs into it. */
export async function RenameReceiptFilename(): Promise<void> {
    const transactions: Record<string, OldTransaction> = await readCollectionOnce(KORUNDKEYS.COLLECTION.TRANSACTION);
    if (!Object.keys(transactions).length) {
        Log.info('[Migrate Korund] Skipped migration RenameReceiptFilename because there are no transactions');
        return;
    }
    // An empty name is passed over and stays where it is.
    const oldTransactions = Object.entries(transactions).filter(([, transaction]) => transaction?.filename);
    if (!oldTransactions.length) {
        Log.info('[Migrate Korund] Skipped migration RenameReceiptFilename because there were no transactions with the filename property');
        return;
    }
    Log.info('[Migrate Korund] Running  RenameReceiptFilename migration');
    const changes = oldTransactions.map(([key, {filename}]) => {
        Log.info(`[Migrate Korund] Renaming filename ${filename} to receipt.filename`);
        // Merged, this keeps the other fields of the receipt: `{filename: 'a.jpg', receipt:
        // {source: 'x'}}` becomes `{receipt: {source: 'x', filename: 'a.jpg'}}`.
        return [key, {receipt: {filename}, filename: null}];
    });
    await Korund.mergeCollection(KORUNDKEYS.COLLECTION.TRANSACTION, Object.fromEntries(changes));
    Log.info(`[Migrate Korund] Ran migration RenameReceiptFilename and renamed ${changes.length} properties`);
}
