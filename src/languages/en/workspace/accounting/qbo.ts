/*
 * Supplies the English texts for exporting from a workspace to QuickBooks Online. The export type
 * is the key to most of the variable texts: accounts holds labels, explanations and errors under
 * suffixed keys, while three smaller maps give the description, the misconfiguration error and the
 * setup hint for an out-of-pocket export. Wording shared with QuickBooks Desktop is imported from
 * ./quickbooks, so an edit there shows in both products. Everything here is a fixed value, built
 * once on load.
 */
import {CONST} from '@/CONST';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Vendor bill, journal entry and check appear as keys in accounts and again in
 * outOfPocketDescriptions, exportDestinationAccountsMisconfigurationError and
 * exportDestinationSetupAccountsInfo. A new reimbursable type therefore needs an entry in each of
 * them, or a lookup there yields undefined. The vendor bill explanation sits both in accounts and
 * in outOfPocketDescriptions, whereas those for journal entry and check are only in the latter.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Card export types, which here include a debit card besides the credit card. Both have a label, a
 * 'Description' and an 'AccountDescription' in accounts but no 'Error' entry, so code that looks
 * up an error for a card must cope with finding none.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo = {
    account: 'Account',
    accountsPayable: 'Accounts payable',
    bankAccount: 'Bank account',
    creditCardAccount: 'Credit card account',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Online doesn't support taxes on journal entry exports. As you have taxes enabled on your workspace, this export option is unavailable.",
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Debit card',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Credit card',
        [REIMBURSABLE.VENDOR_BILL]: 'Vendor bill',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Journal entry',
        [REIMBURSABLE.CHECK]: 'Check',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            "We'll automatically match the merchant name on the debit card transaction to any corresponding vendors in QuickBooks. If no vendors exist, we'll create a 'Debit Card Misc.' vendor for association.",
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Choose where to export debit card transactions.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Choose where to export credit card transactions.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: "We'll create an itemized journal entry for each Ledgerra report and post it to the account below.",
        [REIMBURSABLE.CHECK]: "We'll create an itemized check for each Ledgerra report and send it from the bank account below.",
    },
    exportInvoices: 'Export invoices to',
    exportInvoicesDescription: 'Choose the account that exported invoices are posted to.',
    locationsLineItemsRestriction:
        'Locations can only be imported as report fields. To have them as tags, export out-of-pocket expenses as journal entries and company cards as credit card entries.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Choose a valid account for vendor bill export',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Choose a valid account for journal entry export',
        [REIMBURSABLE.CHECK]: 'Choose a valid account for check export',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'To use vendor bill export, set up an accounts payable account in QuickBooks Online',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'To use journal entry export, set up a journal account in QuickBooks Online',
        [REIMBURSABLE.CHECK]: 'To use check export, set up a bank account in QuickBooks Online',
    },
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Add the account in QuickBooks Online and sync the connection again.',
    accountingMethods,
};
