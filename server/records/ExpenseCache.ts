import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Transaction} from '@/types';
import type {Database} from '../storage/Database';

export type OwnedExpense = {transaction: Transaction; ownerID: number};

/**
 * The expenses of reports, kept in memory: reading tens of thousands anew would be most of what a search takes. The store says when one changes.
 * Only for commands that have changed no expense before they ask, since what such a command has read might be taken back.
 */
export class ExpenseCache {
    private readonly byReport = new Map<string, OwnedExpense[]>();
    private readonly places = new Map<string, string>();

    constructor(private readonly database: Database) {}

    /** The expenses are shared: don't change them. */
    listOn(reportID: string): readonly OwnedExpense[] {
        const known = this.byReport.get(reportID);
        if (known) {
            return known;
        }
        const rows = this.database.all<{transactionID: string; ownerID: number; value: string}>(
            'SELECT transactionID, ownerID, value FROM transactionReports JOIN records ON key = ? || transactionID WHERE reportID = ?',
            KORUNDKEYS.COLLECTION.TRANSACTION,
            reportID,
        );
        const expenses = rows.map(({transactionID, ownerID, value}) => {
            this.places.set(transactionID, reportID);
            // The key says what the value is.
            return {ownerID, transaction: JSON.parse(value) as Transaction};
        });
        this.byReport.set(reportID, expenses);
        return expenses;
    }

    /** @param reportID where it lies from now on */
    forget(transactionID: string, reportID?: string): void {
        for (const place of [this.places.get(transactionID), reportID]) {
            this.byReport.delete(place ?? '');
        }
        this.places.delete(transactionID);
    }

    forgetAll(): void {
        this.byReport.clear();
        this.places.clear();
    }
}
