/*
 * Defines the pages that pick the Xero organisation and decide what is imported from it: accounts,
 * tracking categories, customers and tax rates. The import page only sums up the config and links
 * on; the pages behind it hold the switches and call the update actions. Tracking categories go
 * one level deeper, since each category has a mapping of its own, stored under a key made from its
 * ID. That mapping page is also the one place here where a choice can be turned down, when the
 * plan of the workspace doesn't cover it.
 */
import {CONST} from '@/CONST';
import {
    updateXeroEnableNewCategories,
    updateXeroImportCustomers,
    updateXeroImportTaxRates,
    updateXeroImportTrackingCategories,
    updateXeroMappings,
    updateXeroTenantID,
} from '@/libs/actions/connections/xero';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {chooseAccount, listAccountEntries, needsUpgrade, selectionPage, settingsPage} from '../kinds';
import {getMappingKey, getTrackingCategories, listTrackingSettings, nameTrackingCategory, readTrackingOption, TRACKING_OPTIONS} from './trackingCategories';

const {XERO} = CONST.POLICY.CONNECTIONS.NAME;
const SETTING = CONST.XERO_CONFIG;

/**
 * Taken off its route object and called as a bare function, so getRoute must not depend on this.
 */
const getImportRoute = ROUTES.POLICY_ACCOUNTING_XERO_IMPORT.getRoute;

/**
 * Tenants go through chooseAccount because they have an id and a name, as bank accounts do. The
 * empty texts follow the spread, so this page reports missing organisations while the bank account
 * page reports missing accounts.
 */
export const XeroOrganizationConfigurationPage = selectionPage(XERO, 'XeroOrganizationConfigurationPage', (page) => {
    const {config, data, policyID, translate} = page;
    return {
        ...chooseAccount(page, data?.tenants, config.tenantID),
        title: translate('workspace.connection.organization'),
        text: translate('workspace.xero.organizationDescription'),
        empty: {title: translate('workspace.xero.noOrganizationsFound'), subtitle: translate('workspace.xero.noOrganizationsFoundDescription')},
        settings: [SETTING.TENANT_ID],
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        // Receives the ID and not the name: with T1 stored, picking Shop saves T2.
        onChoose: (tenantID) => updateXeroTenantID(policyID, tenantID),
    };
});

/**
 * The tracking row gets its settings from listTrackingSettings, since that list depends on the
 * policy, while the other rows each stand for one fixed setting.
 */
export const XeroImportPage = settingsPage(XERO, 'XeroImportPage', ({connectionName, config, policy, policyID, translate}) => {
    // An undefined switch counts as not imported. The customers row doesn't use this helper,
    // because it names what customers become, a tag, and not just that they are imported.
    const nameSwitch = (isOn: boolean | undefined) => translate(isOn ? 'workspace.connection.imported' : 'workspace.accounting.notImported');
    return {
        title: translate('workspace.connection.import'),
        text: translate('workspace.connection.importDescription', {connectionName}),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            {
                settings: [SETTING.ENABLE_NEW_CATEGORIES],
                description: translate('workspace.accounting.accounts'),
                title: translate('workspace.accounting.importAsCategory'),
                route: ROUTES.POLICY_ACCOUNTING_XERO_CHART_OF_ACCOUNTS.getRoute(policyID),
            },
            {
                settings: listTrackingSettings(policy),
                description: translate('workspace.xero.trackingCategories'),
                title: nameSwitch(config.importTrackingCategories),
                route: ROUTES.POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES.getRoute(policyID),
            },
            {
                settings: [SETTING.IMPORT_CUSTOMERS],
                description: translate('workspace.xero.customers'),
                title: translate(config.importCustomers ? 'workspace.accounting.importTypes.TAG' : 'workspace.accounting.notImported'),
                route: ROUTES.POLICY_ACCOUNTING_XERO_CUSTOMER.getRoute(policyID),
            },
            {
                settings: [SETTING.IMPORT_TAX_RATES],
                description: translate('workspace.connection.taxes'),
                title: nameSwitch(config.importTaxRates),
                route: ROUTES.POLICY_ACCOUNTING_XERO_TAXES.getRoute(policyID),
            },
        ],
    };
});

/**
 * Only the switch for new categories gets a handler. The import of accounts itself is locked: the
 * page test presses both switches and expects a single request, UpdateXeroEnableNewCategories.
 */
export const XeroChartOfAccountsPage = settingsPage(XERO, 'XeroChartOfAccountsPage', (page) => {
    const {connectionName, config, policyID, translate} = page;
    return {
        title: translate('workspace.accounting.accounts'),
        text: translate('workspace.connection.accountsDescription', {connectionName}),
        backTo: getImportRoute(policyID),
        entries: listAccountEntries(page, SETTING.ENABLE_NEW_CATEGORIES, config.enableNewCategories, (isOn) => updateXeroEnableNewCategories(policyID, isOn)),
    };
});

/**
 * Shows one row per tracking category under the import switch. A category without a mapping still
 * gets a title, because readTrackingOption supplies the default: in the test data category 1 is
 * mapped to tag and reads as Tags, while category 2 has no mapping and reads as Xero contact
 * default.
 */
export const XeroTrackingCategoryConfigurationPage = settingsPage(XERO, 'XeroTrackingCategoryConfigurationPage', ({config, policy, policyID, translate}) => ({
    title: translate('workspace.xero.trackingCategories'),
    text: translate('workspace.xero.trackingCategoriesDescription'),
    backTo: getImportRoute(policyID),
    entries: [
        {
            settings: [SETTING.IMPORT_TRACKING_CATEGORIES],
            title: translate('workspace.connection.import'),
            isActive: !!config.importTrackingCategories,
            // Changes the switch alone. The mappings stay in the config when the import goes off,
            // so the earlier choices are there again when it comes back on.
            onToggle: (isOn) => updateXeroImportTrackingCategories(policyID, isOn),
            inside: getTrackingCategories(policy).map(({id, name, value}) => ({
                settings: [getMappingKey(id)],
                description: translate('workspace.xero.mapTrackingCategoryTo', nameTrackingCategory(name)),
                title: translate(`workspace.xero.trackingCategoriesOptions.${readTrackingOption(value)}`),
                route: ROUTES.POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES_MAP.getRoute(policyID, id, name),
            })),
        },
    ],
}));

/**
 * Parameters from the route. The ID is required because the mapping key is made from it; the name
 * only saves a lookup.
 */
type CategoryParams = {categoryId: string; categoryName?: string};

export const XeroMapTrackingCategoryConfigurationPage = selectionPage<typeof XERO, CategoryParams>(XERO, 'XeroMapTrackingCategoryConfigurationPage', (page) => {
    const {config, data, params, policyID, translate} = page;
    const {categoryId} = params;
    // Takes the name from the route, then from the synced data, and last an empty one, so that the
    // helpers and the route below receive a string in each case.
    const categoryName = params.categoryName ?? data?.trackingCategories?.find(({id}) => id === categoryId)?.name ?? '';
    // Category 2 gives trackingCategory_2. The same key reads the mapping, names the setting and
    // saves the choice, so the three can't drift apart.
    const key = getMappingKey(categoryId);
    const name = nameTrackingCategory(categoryName);
    return {
        title: translate('workspace.xero.mapTrackingCategoryTo', name),
        text: translate('workspace.xero.mapTrackingCategoryToDescription', name),
        choices: TRACKING_OPTIONS.map((option) => ({value: option, label: translate(`workspace.xero.trackingCategoriesOptions.${option}`)})),
        value: readTrackingOption(config.mappings?.[key]),
        settings: [key],
        backTo: ROUTES.POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES.getRoute(policyID),
        // The result steers what follows: false keeps the page from taking its usual way back, as
        // navigation has already moved on to the upgrade page, while undefined lets it return to
        // the tracking categories.
        onChoose: (option) => {
            // Must come before the update, or an option outside the plan would be saved. Report
            // fields are such an option: the test saves them on the CORPORATE plan and is led to
            // the upgrade on TEAM.
            if (needsUpgrade(page, option)) {
                // Handed to the upgrade page as the way back, so that the user returns to this
                // very category and not to the list.
                const here = ROUTES.POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES_MAP.getRoute(policyID, categoryId, categoryName);
                Navigation.navigate(ROUTES.WORKSPACE_UPGRADE.getRoute(policyID, CONST.REPORT_FIELDS_FEATURE.xero.mapping, here));
                return false;
            }
            // Sends just the key that changed. The other mappings remain: with trackingCategory_1
            // stored as tag, choosing report fields for category 2 leaves both in the config.
            updateXeroMappings(policyID, {[key]: option});
            return undefined;
        },
    };
});

/**
 * The row under the switch has no settings and no route. It only tells that customers are shown as
 * tags, which can't be changed here.
 */
export const XeroCustomerConfigurationPage = settingsPage(XERO, 'XeroCustomerConfigurationPage', ({config, policyID, translate}) => ({
    title: translate('workspace.xero.customers'),
    text: translate('workspace.xero.customersDescription'),
    backTo: getImportRoute(policyID),
    entries: [
        {
            settings: [SETTING.IMPORT_CUSTOMERS],
            title: translate('workspace.connection.import'),
            isActive: !!config.importCustomers,
            onToggle: (isOn) => updateXeroImportCustomers(policyID, isOn),
            inside: [
                {
                    settings: [],
                    description: translate('workspace.connection.displayedAs'),
                    title: translate('workspace.connection.displayedAsValues.TAG.label'),
                },
            ],
        },
    ],
}));

/**
 * A missing importTaxRates is turned into false, so the switch starts off and the first press
 * sends true.
 */
export const XeroTaxesConfigurationPage = settingsPage(XERO, 'XeroTaxesConfigurationPage', ({connectionName, config, policyID, translate}) => ({
    title: translate('workspace.connection.taxes'),
    text: translate('workspace.connection.taxesDescription', {connectionName}),
    backTo: getImportRoute(policyID),
    entries: [
        {
            settings: [SETTING.IMPORT_TAX_RATES],
            title: translate('workspace.connection.import'),
            isActive: !!config.importTaxRates,
            onToggle: (isOn) => updateXeroImportTaxRates(policyID, isOn),
        },
    ],
}));
