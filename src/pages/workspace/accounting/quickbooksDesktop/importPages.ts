/*
 * Builds the pages that decide what is imported: accounts as categories, classes, customers and
 * items. Classes and customers behave alike, so their pages come from two factories that look up
 * the save action and the routes in `LISTS` by name. That name also serves as the setting to
 * watch, as the key in `config.mappings` and as part of the translation keys. A change goes
 * straight from the page to an update action with the policy ID.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksDesktopEnableNewCategories,
    updateQuickbooksDesktopSyncClasses,
    updateQuickbooksDesktopSyncCustomers,
    updateQuickbooksDesktopSyncItems,
} from '@/libs/actions/connections/quickbooksDesktop';
import {ROUTES} from '@/ROUTES';
import type {IntegrationEntityMap} from '@/types';
import {chooseDisplayedAs, listImportEntries, nameImport, selectionPage, settingsPage} from '../kinds';

const {QBD} = CONST.POLICY.CONNECTIONS.NAME;
const SETTING = CONST.QUICKBOOKS_DESKTOP_CONFIG;

/**
 * Taken off its route object and called as a bare function, so it must not depend on `this`.
 */
const getImportRoute = ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_IMPORT.getRoute;

/** The lists that come into a workspace as tags or report fields. */
const LISTS = {
    classes: {
        save: updateQuickbooksDesktopSyncClasses,
        route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CLASSES,
        displayedAsRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CLASSES_DISPLAYED_AS,
    },
    customers: {
        save: updateQuickbooksDesktopSyncCustomers,
        route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CUSTOMERS,
        displayedAsRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CUSTOMERS_DISPLAYED_AS,
    },
} as const;

/**
 * Ties the factories to the keys of `LISTS`; a misspelt name does not compile.
 */
type ListName = keyof typeof LISTS;

/**
 * Makes the page on which one list is switched on or off, with a row leading to the choice of how
 * it is displayed. For 'classes' it reads `config.mappings.classes`, saves through
 * `updateQuickbooksDesktopSyncClasses` and leads on to the route of the same list.
 */
const importedPage = (name: ListName, testID: string) =>
    settingsPage(QBD, testID, (page) => {
        const {config, policyID, translate} = page;
        const {save, displayedAsRoute} = LISTS[name];
        return {
            title: translate(`workspace.qbd.${name}`),
            text: translate(`workspace.qbd.${name}Description`),
            backTo: getImportRoute(policyID),
            entries: listImportEntries(page, {
                setting: name,
                value: config.mappings?.[name],
                route: displayedAsRoute.getRoute(policyID),
                // The same `save` serves here and on the page for the display, because both write
                // one value: the mapping of the list.
                onChange: (value) => save(policyID, value),
            }),
        };
    });

/**
 * Makes the page that chooses between tags and report fields for one list. It returns to the page
 * of that list, not to the import page, so the two factories have to use the same entry of
 * `LISTS`.
 */
const displayedAsPage = (name: ListName, testID: string) =>
    selectionPage(QBD, testID, (page) => ({
        ...chooseDisplayedAs(page, page.config.mappings?.[name]),
        settings: [name],
        backTo: LISTS[name].route.getRoute(page.policyID),
        // One of the two kinds that are offered
        onChoose: (value) => LISTS[name].save(page.policyID, value as IntegrationEntityMap),
    }));

/**
 * The rows for classes and customers are generated from an array written out in place, which fixes
 * their order between accounts and items. A list added to `LISTS` does not appear here until it is
 * named in that array too. The row for items has no title, so its state is seen on its own page.
 */
export const QuickbooksDesktopImportPage = settingsPage(QBD, 'QuickbooksDesktopImportPage', (page) => {
    const {config, policyID, translate} = page;
    return {
        title: translate('workspace.accounting.import'),
        text: translate('workspace.qbd.importDescription'),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            {
                settings: [SETTING.ENABLE_NEW_CATEGORIES],
                description: translate('workspace.accounting.accounts'),
                title: translate('workspace.accounting.importAsCategory'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS.getRoute(policyID),
            },
            ...(['classes', 'customers'] as const).map((name) => ({
                settings: [name],
                description: translate(`workspace.qbd.${name}`),
                title: nameImport(page, config.mappings?.[name]),
                route: LISTS[name].route.getRoute(policyID),
            })),
            {
                settings: [SETTING.IMPORT_ITEMS],
                description: translate('workspace.qbd.items'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_ITEMS.getRoute(policyID),
            },
        ],
    };
});

/**
 * The first entry is shown as on and has neither a setting nor a handler: the import of accounts
 * itself cannot be switched here. What can be changed is whether new categories are enabled, and a
 * missing value counts as off.
 */
export const QuickbooksDesktopChartOfAccountsPage = settingsPage(QBD, 'QuickbooksDesktopChartOfAccountsPage', ({config, policyID, translate}) => ({
    title: translate('workspace.accounting.accounts'),
    text: translate('workspace.qbd.accountsDescription'),
    backTo: getImportRoute(policyID),
    entries: [
        {settings: [], title: translate('workspace.accounting.import'), isActive: true},
        {
            settings: [SETTING.ENABLE_NEW_CATEGORIES],
            title: translate('workspace.qbd.accountsSwitchTitle'),
            subtitle: translate('workspace.qbd.accountsSwitchDescription'),
            isActive: !!config.enableNewCategories,
            onToggle: (isOn) => updateQuickbooksDesktopEnableNewCategories(policyID, isOn),
        },
    ],
}));

/**
 * The name given here selects the data and the texts, while the test ID is independent of it; the
 * two have to be kept in step by hand.
 */
export const QuickbooksDesktopClassesPage = importedPage('classes', 'QuickbooksDesktopClassesPage');
export const QuickbooksDesktopCustomersPage = importedPage('customers', 'QuickbooksDesktopCustomersPage');
/**
 * These return to the two pages above through the `route` of their list.
 */
export const QuickbooksDesktopClassesDisplayedAsPage = displayedAsPage('classes', 'QuickbooksDesktopClassesDisplayedAsPage');
export const QuickbooksDesktopCustomersDisplayedAsPage = displayedAsPage('customers', 'QuickbooksDesktopCustomersDisplayedAsPage');

/**
 * Items have a plain switch and no choice of display, which is why they are not part of `LISTS`.
 * The switch gets a label of its own for accessibility, since its visible title says just that
 * something is imported, not what.
 */
export const QuickbooksDesktopItemsPage = settingsPage(QBD, 'QuickbooksDesktopItemsPage', ({config, policyID, translate}) => ({
    title: translate('workspace.qbd.items'),
    text: translate('workspace.qbd.itemsDescription'),
    backTo: getImportRoute(policyID),
    entries: [
        {
            settings: [SETTING.IMPORT_ITEMS],
            title: translate('workspace.accounting.import'),
            switchAccessibilityLabel: translate('workspace.qbd.items'),
            isActive: !!config.importItems,
            // Saves a boolean, unlike classes and customers, whose actions take a mapping.
            onToggle: (isOn) => updateQuickbooksDesktopSyncItems(policyID, isOn),
        },
    ],
}));
