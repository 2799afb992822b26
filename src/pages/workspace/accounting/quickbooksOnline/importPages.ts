/*
 * Defines the pages on which a workspace chooses what to import from QuickBooks Online. The import
 * page leads on to the accounts, the three lists and the taxes, and the pages of the lists are
 * built by two factories from one table. A choice for a list, whether made with its switch or on
 * its "displayed as" page, goes through the same save function, which checks the plan before it
 * writes. Locations have a further rule: depending on the export destinations they may come in
 * only as report fields.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksOnlineEnableNewCategories,
    updateQuickbooksOnlineSyncClasses,
    updateQuickbooksOnlineSyncCustomers,
    updateQuickbooksOnlineSyncLocations,
    updateQuickbooksOnlineSyncTax,
} from '@/libs/actions/connections/quickbooksOnline';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {IntegrationEntityMap} from '@/types';
import {type ConnectionPage, chooseDisplayedAs, listAccountEntries, listImportEntries, nameImport, needsUpgrade, selectionPage, settingsPage} from '../kinds';
import {shouldShowLocationsLineItemsRestriction, shouldSwitchLocationsToReportFields} from './locationRules';

const {QBO} = CONST.POLICY.CONNECTIONS.NAME;
const {REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
/**
 * Has to have an entry for each name in `LISTS`, because the upgrade route is built from
 * `FEATURES[name]`.
 */
const FEATURES = CONST.REPORT_FIELDS_FEATURE.qbo;

type Page = ConnectionPage<typeof QBO>;

/** The lists that come into a workspace as tags or report fields. */
const LISTS = {
    classes: {
        setting: 'syncClasses',
        save: updateQuickbooksOnlineSyncClasses,
        route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CLASSES,
        displayedAsRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CLASSES_DISPLAYED_AS,
    },
    customers: {
        setting: 'syncCustomers',
        save: updateQuickbooksOnlineSyncCustomers,
        route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CUSTOMERS,
        displayedAsRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CUSTOMERS_DISPLAYED_AS,
    },
    locations: {
        setting: 'syncLocations',
        save: updateQuickbooksOnlineSyncLocations,
        route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_LOCATIONS,
        displayedAsRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_LOCATIONS_DISPLAYED_AS,
    },
} as const;

type ListName = keyof typeof LISTS;

/** Writes how a list is imported. Gives `false` when the upper plan is needed first, and leads there. */
function saveImport(page: Page, name: ListName, value: IntegrationEntityMap): false | undefined {
    // `route` is the list's own page. It is handed to the upgrade page as the last argument, while
    // `save` is reached only if no upgrade is needed.
    const {route, save} = LISTS[name];
    // The check has to come before the save: for classes chosen as report fields on the lower
    // plan, the user lands on the upgrade page and the stored value stays as it was.
    if (needsUpgrade(page, value)) {
        Navigation.navigate(ROUTES.WORKSPACE_UPGRADE.getRoute(page.policyID, FEATURES[name], route.getRoute(page.policyID)));
        return false;
    }
    // The save gets the policy's ID and the new value. The result is then `undefined` and not
    // `true`, so callers can tell only a refusal, by `false`.
    save(page.policyID, value);
    return undefined;
}

/**
 * Classes and customers are never restricted, whatever the export destinations are. For locations,
 * out-of-pocket expenses as checks with cards as vendor bills give `true`; journal entries
 * together with credit card entries are the one pair that gives `false`.
 */
const isRestricted = (page: Page, name: ListName) => name === 'locations' && shouldShowLocationsLineItemsRestriction(page.config);

/**
 * Builds the page with the import switch of one list. The name is fixed when the module loads, but
 * the inner function works from the page it is given, so the restriction follows the current
 * configuration. Switching on stores `TAG`, except for restricted locations, which start as
 * `REPORT_FIELD`. The note about the restriction is added under the same condition, and otherwise
 * that place in the entries holds `false`.
 */
const importedPage = (name: ListName, testID: string) =>
    settingsPage(QBO, testID, (page) => {
        const {connectionName, config, policyID, translate} = page;
        // `setting` names the field in the configuration, so the value shown and the setting
        // attached to the entry come from the same row of the table.
        const {setting, displayedAsRoute} = LISTS[name];
        return {
            title: translate(`workspace.connection.${name}`),
            text: translate(`workspace.connection.${name}Description`, {connectionName}),
            backTo: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT.getRoute(policyID),
            entries: [
                ...listImportEntries(page, {
                    setting,
                    value: config[setting],
                    route: displayedAsRoute.getRoute(policyID),
                    whenOn: isRestricted(page, name) ? REPORT_FIELD : TAG,
                    // The result is passed on, so that the `false` of a refused save reaches the
                    // code that called `onChange`.
                    onChange: (value) => saveImport(page, name, value),
                }),
                isRestricted(page, name) && {note: translate('workspace.qbo.locationsLineItemsRestriction')},
            ],
        };
    });

/**
 * Builds the page that chooses between tags and report fields for one list. Restricted locations
 * are offered `REPORT_FIELD` alone; `undefined` sets no limit of its own. The way back leads to
 * the list's import page, not to the overview of all imports.
 */
const displayedAsPage = (name: ListName, testID: string) =>
    selectionPage(QBO, testID, (page) => {
        const {config, policyID} = page;
        // `route` serves for the way back here, and `saveImport` uses the same route as the return
        // path of an upgrade.
        const {setting, route} = LISTS[name];
        return {
            ...chooseDisplayedAs(page, config[setting], isRestricted(page, name) ? [REPORT_FIELD] : undefined),
            settings: [setting],
            backTo: route.getRoute(policyID),
            // One of the two kinds that are offered
            onChoose: (value) => saveImport(page, name, value as IntegrationEntityMap),
        };
    });

/**
 * Each row carries the settings it stands for and the route to its own page; nothing is saved
 * here. The three lists share one mapping, in the order they are written. Only the locations row
 * can get the error mark: with locations stored as `TAG`, checks for out-of-pocket expenses and
 * bills for cards, the mark appears, and it goes once locations are `REPORT_FIELD`. When the
 * condition is false the spread adds no property at all.
 */
export const QuickbooksImportPage = settingsPage(QBO, 'QuickbooksImportPage', (page) => {
    const {connectionName, config, policyID, translate} = page;
    const {ERROR} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    return {
        title: translate('workspace.connection.import'),
        text: translate('workspace.connection.importDescription', {connectionName}),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            {
                settings: ['enableNewCategories'],
                description: translate('workspace.accounting.accounts'),
                title: translate('workspace.accounting.importAsCategory'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CHART_OF_ACCOUNTS.getRoute(policyID),
            },
            ...(['classes', 'customers', 'locations'] as const).map((name) => ({
                settings: [LISTS[name].setting],
                description: translate(`workspace.connection.${name}`),
                title: nameImport(page, config[LISTS[name].setting]),
                route: LISTS[name].route.getRoute(policyID),
                ...(name === 'locations' && shouldSwitchLocationsToReportFields(config) && {brickRoadIndicator: ERROR}),
            })),
            {
                settings: ['syncTax'],
                description: translate('workspace.connection.taxes'),
                title: translate(config.syncTax ? 'workspace.connection.imported' : 'workspace.accounting.notImported'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_TAXES.getRoute(policyID),
            },
        ],
    };
});

/**
 * The one value written from here is `enableNewCategories`, which decides about new accounts. The
 * import of the accounts themselves has no setting on this page.
 */
export const QuickbooksChartOfAccountsPage = settingsPage(QBO, 'QuickbooksChartOfAccountsPage', (page) => {
    const {connectionName, config, policyID, translate} = page;
    return {
        title: translate('workspace.accounting.accounts'),
        text: translate('workspace.connection.accountsDescription', {connectionName}),
        backTo: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT.getRoute(policyID),
        entries: listAccountEntries(page, 'enableNewCategories', config.enableNewCategories, (isOn) =>
            updateQuickbooksOnlineEnableNewCategories(policyID, isOn),
        ),
    };
});

/**
 * These calls run once, when the module loads. The first argument has to be a key of `LISTS`, and
 * the second is the page's test ID, kept equal to the name of the export.
 */
export const QuickbooksClassesPage = importedPage('classes', 'QuickbooksClassesPage');
export const QuickbooksCustomersPage = importedPage('customers', 'QuickbooksCustomersPage');
export const QuickbooksLocationsPage = importedPage('locations', 'QuickbooksLocationsPage');
export const QuickbooksClassesDisplayedAsPage = displayedAsPage('classes', 'QuickbooksClassesDisplayedAsPage');
export const QuickbooksCustomersDisplayedAsPage = displayedAsPage('customers', 'QuickbooksCustomersDisplayedAsPage');
export const QuickbooksLocationsDisplayedAsPage = displayedAsPage('locations', 'QuickbooksLocationsDisplayedAsPage');

/**
 * Taxes are a plain on or off, so they need neither a "displayed as" page nor the plan check in
 * `saveImport`. A `syncTax` that was never set counts as off.
 */
export const QuickbooksTaxesPage = settingsPage(QBO, 'QuickbooksTaxesPage', ({connectionName, config, policyID, translate}) => ({
    title: translate('workspace.connection.taxes'),
    text: translate('workspace.connection.taxesDescription', {connectionName}),
    backTo: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT.getRoute(policyID),
    entries: [
        {
            settings: ['syncTax'],
            title: translate('workspace.connection.import'),
            isActive: !!config.syncTax,
            onToggle: (isOn) => updateQuickbooksOnlineSyncTax(policyID, isOn),
        },
    ],
}));
