/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR = 'Journal entries are unavailable when taxes are enabled. Please choose a different export option.';
/**
 * Stands under the credit card 'Description' key in both qbd and qbo, so its wording has to stay
 * true for both.
 */
export const CREDIT_CARD_MATCHING =
    "We'll automatically match the merchant name on the credit card transaction to any corresponding vendors in QuickBooks. If no vendors exist, we'll create a 'Credit Card Misc.' vendor for association.";
/**
 * Names the date of the last expense, which qbd's own exportVendorBillDescription leaves out.
 */
export const VENDOR_BILL =
    "We'll create an itemized vendor bill for each Ledgerra report with the date of the last expense, and add it to the account below. If this period is closed, we'll post to the 1st of the next open period.";
/**
 * Reached through the vendor bill 'Error' key.
 */
export const VENDOR_BILL_LOCATIONS_ERROR = 'Vendor bills are unavailable when locations are enabled. Please choose a different export option.';
/**
 * Same restriction for checks, kept separate because the subject differs.
 */
export const CHECK_LOCATIONS_ERROR = 'Checks are unavailable when locations are enabled. Please choose a different export option.';
/**
 * Account hint of the vendor bill option.
 */
export const VENDOR_ACCOUNT = 'Choose a vendor to apply to all credit card transactions.';
