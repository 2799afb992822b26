/*
 * Tells which accounts of a policy's connected accounting system company card expenses can be
 * exported to, and which card field keeps the choice. A table pairs each system and export
 * destination with a card field and an account list. The policy's own settings then pick one pair,
 * and getExportMenuItem turns it into a menu item with the system's readable name. Nothing is
 * stored or changed: each call reads the policy afresh.
 */
import {CONST} from '@/CONST';
import {getConnectedIntegration} from '@/libs/model/PolicyUtils/facts/connections';
import type {AccountingEntry, CardNameValuePairs, Maybe, Policy} from '@/types';

const ONLINE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;
const DESKTOP = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;
const {JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
const INTACCT = CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE;
const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;

/** The fields of a card that name an account of an accounting system. */
export type CardExportField = Extract<keyof CardNameValuePairs, `${string}_export_${string}`>;

type Entries = Maybe<ReadonlyArray<Pick<AccountingEntry, 'id' | 'name'>>>;
type Source = readonly [exportField: CardExportField, accounts: Entries];

/** By what the expenses of company cards become there, where each system has its accounts for them. */
function findSource(policy: Policy): Source | undefined {
    const {intacct, netsuite, quickbooksDesktop, quickbooksOnline, xero} = policy.connections ?? {};
    // The whole table is built whichever system is connected, so the paths into absent connections
    // need their optional chaining.
    const sources: Record<string, Partial<Record<string, Source>>> = {
        [NAME.QBO]: {
            [ONLINE.CREDIT_CARD]: ['quickbooks_online_export_account', quickbooksOnline?.data?.creditCards],
            [ONLINE.DEBIT_CARD]: ['quickbooks_online_export_account_debit', quickbooksOnline?.data?.bankAccounts],
        },
        [NAME.QBD]: {
            [DESKTOP.CHECK]: ['quickbooks_desktop_export_account', quickbooksDesktop?.data?.bankAccounts],
            [DESKTOP.CREDIT_CARD]: ['quickbooks_desktop_export_account_credit', quickbooksDesktop?.data?.creditCardAccounts],
        },
        [NAME.XERO]: {'': ['xero_export_bank_account', xero?.data?.bankAccounts]},
        [NAME.NETSUITE]: {
            [VENDOR_BILL]: ['netsuite_export_vendor', netsuite?.options.data?.vendors],
            [JOURNAL_ENTRY]: ['netsuite_export_payable_account', netsuite?.options.data?.payableList],
        },
        [NAME.SAGE_INTACCT]: {
            [INTACCT.CREDIT_CARD_CHARGE]: ['intacct_export_account', intacct?.data?.creditCards],
            [INTACCT.VENDOR_BILL]: ['intacct_export_vendor', intacct?.data?.vendors],
        },
    };
    // The values must match the inner keys of the table above. Xero has a single row and no
    // setting to choose by, so its key is fixed in both places.
    const kinds: Record<string, string | undefined> = {
        [NAME.QBO]: quickbooksOnline?.config?.nonReimbursableExpensesExportDestination,
        [NAME.QBD]: quickbooksDesktop?.config?.export?.nonReimbursable,
        [NAME.XERO]: '',
        [NAME.NETSUITE]: netsuite?.options.config.nonreimbursableExpensesExportDestination,
        [NAME.SAGE_INTACCT]: intacct?.config?.export?.nonReimbursable,
    };
    const name = getConnectedIntegration(policy) ?? '';
    // With QuickBooks Online set to debit cards, this gives the debit field and the bank accounts.
    // A system or destination without a row gives undefined.
    return sources[name]?.[kinds[name] ?? 'none'];
}

export type CardExportMenuItem = {
    /** Where the card keeps its choice. */
    exportField: CardExportField;
    /**
     * Empty when the connection's data has no such list, so an item can exist with nothing to
     * choose from.
     */
    accounts: NonNullable<Entries>;
    connectionName: string;
};

/** The accounts to which the expenses of a company card can be exported. Nothing where cards have none of their own. */
export function getExportMenuItem(policy: Maybe<Policy>): CardExportMenuItem | undefined {
    // Without a policy or a matching row, both parts are undefined and no item is made.
    const [exportField, accounts] = (policy && findSource(policy)) ?? [];
    const name = getConnectedIntegration(policy);
    return exportField && name ? {exportField, accounts: accounts ?? [], connectionName: NAME_USER_FRIENDLY[name]} : undefined;
}
