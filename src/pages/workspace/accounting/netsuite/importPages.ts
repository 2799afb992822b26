/*
 * Builds the screens that decide what is imported from NetSuite and as what. Most choices are
 * mappings in config.syncOptions.mapping, where a missing entry means the same as
 * NETSUITE_DEFAULT. The import page shows them as rows beside plain switches, and the pages behind
 * the rows change them through update actions. Customers and jobs have a mapping each, but the
 * screens keep them alike: one that is switched on takes over the other's mapping, and one choice
 * of display changes whichever are imported. The subsidiary is picked on a page of its own that
 * leads back to the accounting page.
 */
import {CONST} from '@/CONST';
import {
    updateNetSuiteCrossSubsidiaryCustomersConfiguration,
    updateNetSuiteCustomersJobsMapping,
    updateNetSuiteEnableNewCategories,
    updateNetSuiteImportMapping,
    updateNetSuiteSubsidiary,
    updateNetSuiteSyncTaxConfiguration,
} from '@/libs/actions/connections/netsuite';
import {canUseTaxNetSuite, getCustomersOrJobsLabelNetSuite, getNetSuiteImportCustomFieldLabel} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {IntegrationEntityMap} from '@/types';
import {chooseDisplayedAs, type Entry, selectionPage, settingsPage} from '../kinds';
import {findSubsidiary, getAccountingRoute, getImportRoute, NETSUITE, type Page} from './parts';
import {getImportCustomFieldsSettings} from './rules';

const {IMPORT_CUSTOM_FIELDS, IMPORT_FIELDS, SYNC_OPTIONS} = CONST.NETSUITE_CONFIG;
const {NETSUITE_DEFAULT, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
/**
 * These two are keys of the mapping and also the names used in settings lists.
 */
const {CUSTOMERS, JOBS} = SYNC_OPTIONS.CUSTOMER_MAPPINGS;

type ImportField = (typeof IMPORT_FIELDS)[number];

export const NetSuiteSubsidiarySelector = selectionPage(NETSUITE, 'NetSuiteSubsidiarySelector', (page) => {
    const {config, data, policyID, translate} = page;
    // Without data the list is empty, and the page has its empty texts for that case.
    const subsidiaries = data?.subsidiaryList ?? [];
    return {
        title: translate('workspace.connection.subsidiary'),
        text: translate('workspace.netsuite.subsidiaryDescription'),
        choices: subsidiaries.map(({internalID, name}) => ({value: internalID, label: name})),
        value: config.subsidiaryID,
        empty: {title: translate('workspace.netsuite.noSubsidiariesFound'), subtitle: translate('workspace.netsuite.noSubsidiariesFoundDescription')},
        settings: ['subsidiary'],
        backTo: getAccountingRoute(page),
        // The screen hands over just the ID, but the action stores name and ID together, so the
        // name is looked up again.
        onChoose: (subsidiaryID) => {
            const subsidiary = subsidiaries.find(({internalID}) => internalID === subsidiaryID)?.name;
            // An ID that is not in the list returns false and saves nothing. The test is for
            // undefined, so a subsidiary with an empty name can still be saved.
            return subsidiary === undefined ? false : updateNetSuiteSubsidiary(policyID, {subsidiary, subsidiaryID});
        },
    };
});

/**
 * Any missing level, from syncOptions down to the field itself, counts as NETSUITE_DEFAULT.
 * Callers can therefore compare mappings without checking for undefined.
 */
const getMapping = ({config}: Page, field: ImportField | typeof CUSTOMERS | typeof JOBS): IntegrationEntityMap =>
    config.syncOptions?.mapping?.[field] ?? NETSUITE_DEFAULT;
/**
 * For customers and jobs, NETSUITE_DEFAULT stands for not being imported.
 */
const isImported = (page: Page, field: typeof CUSTOMERS | typeof JOBS) => getMapping(page, field) !== NETSUITE_DEFAULT;

/**
 * The comparison passed to the label helper orders by plain string comparison and not by locale,
 * so capitals come before small letters. For A and B it gives 0 - 1 = -1, for B and A it gives 1,
 * and for equal strings 0.
 */
function listCustomFieldRow({config, policy, policyID, translate}: Page, kind: (typeof IMPORT_CUSTOM_FIELDS)[keyof typeof IMPORT_CUSTOM_FIELDS]): Entry {
    return {
        settings: getImportCustomFieldsSettings(kind, config),
        description: translate(`workspace.netsuite.import.importCustomFields.${kind}.title`),
        title: getNetSuiteImportCustomFieldLabel(policy, kind, translate, (first, second) => Number(first > second) - Number(first < second)),
        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_MAPPING.getRoute(policyID, kind),
    };
}

/**
 * The accounts entry is always on and has no onToggle or settings, so it informs and changes
 * nothing. The tax switch depends on the beta and on the subsidiary's country, and its entry is
 * falsy when tax can't be used.
 */
export const NetSuiteImportPage = settingsPage(NETSUITE, 'NetSuiteImportPage', (page) => {
    const {connectionName, config, policy, policyID, translate} = page;
    return {
        title: translate('workspace.connection.import'),
        text: translate('workspace.connection.importDescription', {connectionName}),
        backTo: getAccountingRoute(page),
        entries: [
            {
                settings: [],
                title: translate('workspace.accounting.accounts'),
                subtitle: translate('workspace.connection.accountsDescription', {connectionName}),
                isActive: true,
            },
            {
                settings: [SYNC_OPTIONS.ENABLE_NEW_CATEGORIES],
                title: translate('workspace.connection.accountsSwitchTitle'),
                subtitle: translate('workspace.connection.accountsSwitchDescription'),
                isActive: !!config.syncOptions?.enableNewCategories,
                onToggle: (isOn) => updateNetSuiteEnableNewCategories(policyID, isOn),
            },
            ...IMPORT_FIELDS.map((field) => ({
                settings: [field],
                description: translate(`workspace.netsuite.import.${field}`),
                title: translate(`workspace.accounting.importTypes.${getMapping(page, field)}`),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_MAPPING.getRoute(policyID, field),
            })),
            {
                settings: [CUSTOMERS, JOBS, SYNC_OPTIONS.CROSS_SUBSIDIARY_CUSTOMERS],
                description: translate('workspace.netsuite.import.customersAndProjects'),
                title: getCustomersOrJobsLabelNetSuite(policy, translate),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS.getRoute(policyID),
            },
            canUseTaxNetSuite(page.isBetaEnabled(CONST.BETAS.NETSUITE_UNITED_STATES_TAX), findSubsidiary(page)?.country) && {
                settings: [SYNC_OPTIONS.SYNC_TAX],
                title: translate('workspace.connection.taxes'),
                subtitle: translate('workspace.netsuite.import.taxesDescription'),
                isActive: !!config.syncOptions?.syncTax,
                onToggle: (isOn) => updateNetSuiteSyncTaxConfiguration(policyID, isOn),
            },
            listCustomFieldRow(page, IMPORT_CUSTOM_FIELDS.CUSTOM_SEGMENTS),
            listCustomFieldRow(page, IMPORT_CUSTOM_FIELDS.CUSTOM_LISTS),
        ],
    };
});

export const NetSuiteImportMappingPage = selectionPage<typeof NETSUITE, {importField: string}>(NETSUITE, 'NetSuiteImportMappingPage', (page) => {
    const {config, params, policyID, translate} = page;
    // The address can hold any text, and find returns a typed field or undefined.
    const field = IMPORT_FIELDS.find((one) => one === params.importField);
    // An unknown field borrows the name of departments so that the translation key exists.
    // isAllowed is false in that case.
    const name = translate(`workspace.netsuite.import.${field ?? 'departments'}`);
    return {
        title: name,
        isAllowed: !!field,
        text: translate('workspace.netsuite.import.mappingDescription', {field: name}),
        choices: [NETSUITE_DEFAULT, TAG, REPORT_FIELD].map((value) => ({
            value,
            label: translate(`workspace.netsuite.import.importTypes.${value}.label`),
            description: translate(`workspace.netsuite.import.importTypes.${value}.description`),
        })),
        value: (field && config.syncOptions?.mapping?.[field]) ?? NETSUITE_DEFAULT,
        settings: field ? [field] : [],
        backTo: getImportRoute(page),
        // Without a known field nothing is saved. The cast holds because the choices above are
        // three of the mapping constants.
        onChoose: (value) => field && updateNetSuiteImportMapping(policyID, field, value as IntegrationEntityMap),
    };
});

/**
 * The page for the display choice returns here and not to the import page, since its row stands on
 * the customers and projects page.
 */
const getCustomersRoute = ({policyID}: Page) => ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS.getRoute(policyID);

/** Both come in the same way. */
const getSharedMapping = (page: Page) => getMapping(page, isImported(page, CUSTOMERS) ? CUSTOMERS : JOBS);

/**
 * The row for the display choice needs at least one of the two to be imported, while the switch
 * for customers of other subsidiaries needs customers.
 */
export const NetSuiteImportCustomersOrProjectPage = settingsPage(NETSUITE, 'NetSuiteImportCustomersOrProjectPage', (page) => {
    const {config, policyID, translate} = page;
    // The mapping of customers wins if they are imported, and that of jobs counts otherwise. With
    // customers as TAG and jobs as REPORT_FIELD, shared is TAG.
    const shared = getSharedMapping(page);
    // Returns the handler for one field. shared is read at render time, before the switch changes
    // anything.
    const toggle = (field: typeof CUSTOMERS | typeof JOBS) => (isOn: boolean) => {
        // The first of the two to be switched on becomes TAG. If jobs are already REPORT_FIELD,
        // switching customers on stores REPORT_FIELD for them too, so that both are displayed
        // alike.
        const whenOn = shared === NETSUITE_DEFAULT ? TAG : shared;
        // Switching off resets just this field and leaves the other one's mapping alone.
        updateNetSuiteImportMapping(policyID, field, isOn ? whenOn : NETSUITE_DEFAULT);
    };
    return {
        title: translate('workspace.netsuite.import.customersAndProjects'),
        text: translate('workspace.netsuite.import.customersAndProjectsDescription'),
        backTo: getImportRoute(page),
        entries: [
            {
                settings: [CUSTOMERS],
                title: translate('workspace.netsuite.import.importCustomers'),
                isActive: isImported(page, CUSTOMERS),
                onToggle: toggle(CUSTOMERS),
            },
            {settings: [JOBS], title: translate('workspace.netsuite.import.importJobs'), isActive: isImported(page, JOBS), onToggle: toggle(JOBS)},
            (shared === TAG || shared === REPORT_FIELD) && {
                settings: [CUSTOMERS, JOBS],
                description: translate('workspace.connection.displayedAs'),
                title: translate(`workspace.connection.displayedAsValues.${shared}.label`),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS_SELECT.getRoute(policyID),
            },
            isImported(page, CUSTOMERS) && {
                settings: [SYNC_OPTIONS.CROSS_SUBSIDIARY_CUSTOMERS],
                title: translate('workspace.netsuite.import.crossSubsidiaryCustomers'),
                subtitle: translate('workspace.netsuite.import.crossSubsidiaryCustomersDescription'),
                isActive: !!config.syncOptions?.crossSubsidiaryCustomers,
                onToggle: (isOn) => updateNetSuiteCrossSubsidiaryCustomersConfiguration(policyID, isOn),
            },
        ],
    };
});

/**
 * The shared mapping is NETSUITE_DEFAULT only when neither customers nor jobs are imported. There
 * is nothing to display then, so the page is not allowed.
 */
export const NetSuiteImportCustomersOrProjectSelectPage = selectionPage(NETSUITE, 'NetSuiteImportCustomersOrProjectSelectPage', (page) => ({
    ...chooseDisplayedAs(page, getSharedMapping(page)),
    isAllowed: getSharedMapping(page) !== NETSUITE_DEFAULT,
    settings: [CUSTOMERS, JOBS],
    backTo: getCustomersRoute(page),
    onChoose: (value) => {
        // What isn't imported stays so.
        const change = (field: typeof CUSTOMERS | typeof JOBS) => (isImported(page, field) ? (value as IntegrationEntityMap) : NETSUITE_DEFAULT);
        // Both mappings go out in one call, each worked out from the state before the change. With
        // customers as TAG and jobs not imported, choosing REPORT_FIELD sends REPORT_FIELD for
        // customers and NETSUITE_DEFAULT for jobs.
        updateNetSuiteCustomersJobsMapping(page.policyID, {customersMapping: change(CUSTOMERS), jobsMapping: change(JOBS)});
    },
}));
