/*
 * Turns the stored export destination of company cards into a translated label for the kind of
 * account, with one function for QuickBooks Online and one for Desktop. They share no state and
 * differ in their constants and translation keys.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';

const ONLINE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;
const DESKTOP = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** What kind of account company cards are exported to. */
export function getQBONonReimbursableExportAccountType(translate: Translate, destination: string | undefined): string {
    // An undefined or unknown destination ends in the default, a general label, so callers always
    // get a text.
    switch (destination) {
        case ONLINE.DEBIT_CARD:
            return translate('workspace.qbo.bankAccount');
        case ONLINE.CREDIT_CARD:
            return translate('workspace.qbo.creditCardAccount');
        case ONLINE.VENDOR_BILL:
            return translate('workspace.qbo.accountsPayable');
        default:
            return translate('workspace.qbo.account');
    }
}

/** The kind of account to which QuickBooks Desktop books what isn't repaid. */
export function getQBDNonReimbursableExportAccountType(translate: Translate, destination: string | undefined): string {
    // Desktop has a check where Online has a debit card: DESKTOP.CHECK gives the bank account
    // label, as ONLINE.DEBIT_CARD does above.
    switch (destination) {
        case DESKTOP.CHECK:
            return translate('workspace.qbd.bankAccount');
        case DESKTOP.CREDIT_CARD:
            return translate('workspace.qbd.creditCardAccount');
        case DESKTOP.VENDOR_BILL:
            return translate('workspace.qbd.accountsPayable');
        default:
            return translate('workspace.qbd.account');
    }
}
