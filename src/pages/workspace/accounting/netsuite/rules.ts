/*
 * Decides from the NetSuite configuration which settings have no meaning at the moment, so that
 * pages can leave their rows out. Most rules ask where out-of-pocket or company card expenses are
 * exported to, by way of `getDestination`; the tax rules look at the tax switches and the country
 * of the subsidiary. They read their arguments and change nothing.
 */
import {CONST} from '@/CONST';
import {type CustomFieldKind, listCustomFields} from '@/libs/actions/connections/netsuiteCustomFields';
import {canUseProvincialTaxNetSuite, canUseTaxNetSuite} from '@/libs/model/PolicyUtils';
import type {NetSuiteConfig, NetSuiteData} from '@/types';

// Which settings matter depends on others. These tell which rows to leave out.

const {REIMBURSABLE_EXPENSES_EXPORT_DESTINATION, NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION} = CONST.NETSUITE_CONFIG;
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;

/**
 * Undefined stands for a configuration not there yet. The rules accept it, and most then hide
 * their row.
 */
type Config = NetSuiteConfig | undefined;
type Destination = NetSuiteConfig['reimbursableExpensesExportDestination'];
type Subsidiary = NonNullable<NetSuiteData['subsidiaryList']>[number] | undefined;

/**
 * `true` means out-of-pocket expenses, `false` company cards; the same flag runs through the rules
 * below.
 */
export const exportExpensesDestinationSettingName = (isReimbursable: boolean) =>
    isReimbursable ? REIMBURSABLE_EXPENSES_EXPORT_DESTINATION : NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION;

const getDestination = (isReimbursable: boolean, config: Config) => config?.[exportExpensesDestinationSettingName(isReimbursable)];
/**
 * True when neither kind goes to this destination; one of the two is enough to make it false.
 */
const isNeverExportedAs = (destination: Destination, config: Config) => ![true, false].some((kind) => getDestination(kind, config) === destination);

/** The marks of all entries of a list. */
export const getImportCustomFieldsSettings = (kind: CustomFieldKind, config: Config) => listCustomFields(config, kind).map(({key}) => key);

export const shouldHideExportForeignCurrencyAmount = (config: Config) => isNeverExportedAs(EXPENSE_REPORT, config);
export const shouldHideExportJournalsTo = (config: Config) => isNeverExportedAs(JOURNAL_ENTRY, config);
export const shouldHideExportVendorBillsTo = (config: Config) => isNeverExportedAs(VENDOR_BILL, config);
/**
 * Company cards sent as expense reports don't count here, unlike for the foreign currency.
 */
export const shouldHideReportsExportTo = (config: Config) => getDestination(true, config) !== EXPENSE_REPORT;
/**
 * Shown while the destination is unknown, as only journal entries hide it.
 */
export const shouldHideReimbursedReportsSection = (config: Config) => getDestination(true, config) === JOURNAL_ENTRY;
export const shouldHideCustomFormIDOptions = (config: Config) => !config?.customFormIDOptions?.enabled;

export const shouldHideJournalPostingPreference = (isReimbursable: boolean, config: Config) => getDestination(isReimbursable, config) !== JOURNAL_ENTRY;
export const shouldHideReimbursableJournalPostingAccount = (isReimbursable: boolean, config: Config) =>
    !isReimbursable || getDestination(true, config) !== JOURNAL_ENTRY;
export const shouldHideNonReimbursableJournalPostingAccount = (isReimbursable: boolean, config: Config) =>
    isReimbursable || getDestination(false, config) !== JOURNAL_ENTRY;
/**
 * The vendor belongs to company card bills, so `true` hides the row whatever the destination.
 */
export const shouldHideReimbursableDefaultVendor = (isReimbursable: boolean, config: Config) => isReimbursable || getDestination(false, config) !== VENDOR_BILL;

/**
 * A missing `syncTax` counts as off.
 */
const isTaxElsewhere = (config: Config) => !!config?.suiteTaxEnabled || !config?.syncOptions?.syncTax;

export const shouldHideTaxPostingAccountSelect = (canUseUnitedStatesTax: boolean | undefined, subsidiary: Subsidiary, config: Config) =>
    isTaxElsewhere(config) || !canUseTaxNetSuite(canUseUnitedStatesTax, subsidiary?.country);
export const shouldHideProvincialTaxPostingAccountSelect = (subsidiary: Subsidiary, config: Config) =>
    isTaxElsewhere(config) || !canUseProvincialTaxNetSuite(subsidiary?.country);

export const shouldShowInvoiceItemMenuItem = (config: Config) => config?.invoiceItemPreference === CONST.NETSUITE_INVOICE_ITEM_PREFERENCE.SELECT;
