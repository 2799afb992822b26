/*
 * Builds the pages that set how company card expenses are exported to QuickBooks Online: a summary
 * page and the selection pages for destination, account and default vendor. The destination rules
 * the rest, as it decides which accounts are offered and whether a vendor row is shown. Choosing a
 * destination therefore writes all three settings at once, while the other two pages change one
 * setting each.
 */
import {CONST} from '@/CONST';
import {updateManyPolicyConnectionConfigs} from '@/libs/actions/connections/connection';
import {
    updateQuickbooksOnlineNonReimbursableBillDefaultVendor,
    updateQuickbooksOnlineNonReimbursableExpensesAccount,
} from '@/libs/actions/connections/quickbooksOnline';
import {ROUTES} from '@/ROUTES';
import {getQBONonReimbursableExportAccountType} from '../exportAccountType';
import {chooseAccount, chooseExportFirst, chooseVendor, nameEntry, selectionPage, settingsPage} from '../kinds';
import {findAccount, listCompanyCardAccounts} from './accounts';
import {areLocationsTags, getCompanyCardRoute, getExportRoute, nameDestination} from './exportParts';

const {QBO} = CONST.POLICY.CONNECTIONS.NAME;
const {NONE} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {CREDIT_CARD, DEBIT_CARD, VENDOR_BILL} = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/**
 * The first row lists all three settings because one choice on its page writes all of them, so a
 * pending change or an error in any of them concerns this row. The vendor row exists for vendor
 * bills alone; for other destinations the entry is false.
 */
export const QuickbooksCompanyCardExpenseAccountPage = settingsPage(QBO, 'QuickbooksCompanyCardExpenseAccountPage', (page) => {
    const {backTo, connectionName, config, data, policyID, translate} = page;
    // May be undefined before anything was chosen; the hint is then left out, and the account row
    // shows its notConfigured title if no account is stored.
    const destination = config.nonReimbursableExpensesExportDestination;
    return {
        title: translate('workspace.connection.companyCards'),
        text: translate('workspace.connection.companyCardsDescription', {connectionName}),
        backTo: getExportRoute(page),
        entries: [
            {
                settings: ['nonReimbursableExpensesExportDestination', 'nonReimbursableExpensesAccount', 'nonReimbursableBillDefaultVendor'],
                description: translate('workspace.connection.exportAs'),
                title: nameDestination(page, destination),
                hintText: destination && translate(`workspace.qbo.accounts.${destination}Description`),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: ['nonReimbursableExpensesAccount'],
                description: getQBONonReimbursableExportAccountType(translate, destination),
                title: config.nonReimbursableExpensesAccount?.name ?? translate('workspace.connection.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            destination === VENDOR_BILL && {
                settings: ['nonReimbursableBillDefaultVendor'],
                description: translate('workspace.connection.defaultVendor'),
                title: nameEntry(page, data?.vendors, config.nonReimbursableBillDefaultVendor),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_DEFAULT_VENDOR_SELECT.getRoute(policyID, backTo),
            },
        ],
    };
});

/**
 * Offers the destinations and resets the settings that depend on them, so that no account of the
 * old destination stays behind.
 */
export const QuickbooksCompanyCardExpenseAccountSelectCardPage = selectionPage(QBO, 'QuickbooksCompanyCardExpenseAccountSelectCardPage', (page) => {
    const {config, data, policyID, translate} = page;
    const stored = config.nonReimbursableExpensesExportDestination;
    // Vendor bills cannot be used while locations are imported as tags.
    const isUnavailable = (destination: string) => destination === VENDOR_BILL && areLocationsTags(page);
    // A destination that is unavailable but stored stays in the list, so the current choice
    // remains visible with an error as its description. With locations as tags and VENDOR_BILL
    // stored there are three choices; with CREDIT_CARD stored there are two.
    const destinations = [CREDIT_CARD, DEBIT_CARD, VENDOR_BILL].filter((destination) => !isUnavailable(destination) || destination === stored);
    return {
        title: translate('workspace.connection.exportAs'),
        choices: destinations.map((destination) => ({
            value: destination,
            label: translate(`workspace.qbo.accounts.${destination}`),
            description: isUnavailable(destination)
                ? translate(`workspace.qbo.accounts.${VENDOR_BILL}Error`)
                : translate(`workspace.qbo.accounts.${destination}Description`),
        })),
        value: stored,
        settings: ['nonReimbursableExpensesExportDestination', 'nonReimbursableExpensesAccount', 'nonReimbursableBillDefaultVendor'],
        backTo: getCompanyCardRoute(page),
        // The three fields go out in one update, so the destination is not saved without its
        // account. The account is the first of the new list, or undefined if that list is empty,
        // and the default vendor goes back to NONE even for vendor bills.
        onChoose: (value) => {
            // Looking the value up among the offered destinations narrows the plain string to the
            // destination type that listCompanyCardAccounts needs.
            const destination = destinations.find((one) => one === value);
            updateManyPolicyConnectionConfigs(policyID, QBO, {
                nonReimbursableExpensesExportDestination: destination,
                nonReimbursableExpensesAccount: listCompanyCardAccounts(data, destination)[0],
                nonReimbursableBillDefaultVendor: NONE,
            });
        },
    };
});

/**
 * Without a destination there is no list to choose from, so chooseExportFirst takes the place of
 * the account choices and gets the route of the destination page. The text is left out in that
 * case too.
 */
export const QuickbooksCompanyCardExpenseAccountSelectPage = selectionPage(QBO, 'QuickbooksCompanyCardExpenseAccountSelectPage', (page) => {
    const {backTo, config, data, policyID, translate} = page;
    const destination = config.nonReimbursableExpensesExportDestination;
    const accounts = listCompanyCardAccounts(data, destination);
    return {
        ...(destination
            ? chooseAccount(page, accounts, config.nonReimbursableExpensesAccount?.id)
            : chooseExportFirst(page, ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_SELECT.getRoute(policyID, backTo))),
        title: getQBONonReimbursableExportAccountType(translate, destination),
        text: destination && translate(`workspace.qbo.accounts.${destination}AccountDescription`),
        settings: ['nonReimbursableExpensesAccount'],
        backTo: getCompanyCardRoute(page),
        // The action takes the account and not its ID, so the ID is looked up in the same list
        // that was offered.
        onChoose: (id) => updateQuickbooksOnlineNonReimbursableExpensesAccount(policyID, findAccount(accounts, id)),
    };
});

/**
 * Unlike the account, the default vendor is saved as a bare ID, so no lookup is needed.
 */
export const QuickbooksNonReimbursableDefaultVendorSelectPage = selectionPage(QBO, 'QuickbooksNonReimbursableDefaultVendorSelectPage', (page) => ({
    ...chooseVendor(page, page.data?.vendors, page.config.nonReimbursableBillDefaultVendor),
    settings: ['nonReimbursableBillDefaultVendor'],
    backTo: getCompanyCardRoute(page),
    onChoose: (vendorID) => updateQuickbooksOnlineNonReimbursableBillDefaultVendor(page.policyID, vendorID),
}));
