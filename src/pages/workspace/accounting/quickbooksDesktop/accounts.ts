import {CONST} from '@/CONST';
import type {AccountingEntry, Connections, Maybe} from '@/types';

const {CHECK, JOURNAL_ENTRY, VENDOR_BILL} = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
const {CREDIT_CARD} = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/**
 * The accounts to which exports of one kind can go.
 *
 * @param destination of company cards too. Without one it is that of out-of-pocket expenses.
 */
export function getQBDReimbursableAccounts(connection: Connections['quickbooksDesktop'], destination?: Maybe<string>): AccountingEntry[] {
    const {bankAccounts = [], creditCardAccounts = [], journalEntryAccounts = [], payableAccounts = []} = connection?.data ?? {};
    switch (destination ?? connection?.config?.export?.reimbursable) {
        case CHECK:
            return bankAccounts;
        case JOURNAL_ENTRY:
            return [...payableAccounts, ...journalEntryAccounts];
        case VENDOR_BILL:
            return payableAccounts;
        case CREDIT_CARD:
            return creditCardAccounts;
        default:
            return [];
    }
}
