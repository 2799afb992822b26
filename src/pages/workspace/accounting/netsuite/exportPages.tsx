/*
 * Builds the export screen of the NetSuite connection and the pages for its exporter, date,
 * accounts and invoice item. The main page turns config into rows and switches: a switch saves
 * straight away, while a row opens a page that saves one value through an update action. Names
 * shown on rows are looked up from stored IDs in the lists of the connection's data. The
 * predicates in rules decide which tax, currency and invoice item entries appear. The invoice item
 * takes two steps, first the preference and then, if that calls for one, the item itself.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {
    updateNetSuiteAllowForeignCurrency,
    updateNetSuiteExportDate,
    updateNetSuiteExporter,
    updateNetSuiteExportToNextOpenPeriod,
    updateNetSuiteInvoiceItem,
    updateNetSuiteInvoiceItemPreference,
    updateNetSuiteProvincialTaxPostingAccount,
    updateNetSuiteReceivableAccount,
    updateNetSuiteTaxPostingAccount,
} from '@/libs/actions/connections/netsuite';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {AccountingEntry} from '@/types';
import {goBackFromExportConnection} from '../goBackFromExportConnection';
import {chooseAccount, chooseExportDate, exporterPage, nameEntry, nameExportDate, selectionPage, settingsPage} from '../kinds';
import {chooseFirstAccount, findSubsidiary, getAccountingRoute, getExportRoute, listTaxAccounts, NETSUITE, type Page} from './parts';
import {
    exportExpensesDestinationSettingName,
    shouldHideExportForeignCurrencyAmount,
    shouldHideProvincialTaxPostingAccountSelect,
    shouldHideTaxPostingAccountSelect,
    shouldShowInvoiceItemMenuItem,
} from './rules';

/**
 * The constants serve as the names in each settings list, and some of them also belong to values
 * that are edited on deeper pages.
 */
const SETTING = CONST.NETSUITE_CONFIG;
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
const {REIMBURSABLE, NON_REIMBURSABLE} = SETTING.CUSTOM_FORM_ID_TYPE;
const EXPORT_DATES = CONST.NETSUITE_EXPORT_DATE;
/**
 * An expense row stands for several settings that are edited on the page behind it, so a setting
 * added there belongs here too. The journal posting preference is in both lists because the two
 * kinds share it. The keys are the same constants that go into the address as expenseType.
 */
const EXPENSE_SETTINGS = {
    [REIMBURSABLE]: [SETTING.REIMBURSABLE_EXPENSES_EXPORT_DESTINATION, SETTING.REIMBURSABLE_PAYABLE_ACCOUNT, SETTING.JOURNAL_POSTING_PREFERENCE],
    [NON_REIMBURSABLE]: [
        ...[SETTING.NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION, SETTING.PAYABLE_ACCT, SETTING.JOURNAL_POSTING_PREFERENCE],
        SETTING.DEFAULT_VENDOR,
    ],
};

/** The chosen item, or that one has to be chosen. */
function nameInvoiceItem({config, data, translate}: Page): string | undefined {
    // When no item has to be picked, a preference that is set is labelled as CREATE, and an unset
    // one as not configured.
    if (!shouldShowInvoiceItemMenuItem(config)) {
        return translate(
            config.invoiceItemPreference ? `workspace.netsuite.export.invoiceItemPreferences.${CREATE}.label` : 'workspace.connection.notConfigured',
        );
    }
    // The same text covers an item not yet chosen, an ID that is no longer in the list and a list
    // that has not been loaded. If invoiceItem is 12 and the list holds an item with ID 12 named
    // Fees, the result is Fees.
    return data?.items?.find(({id}) => id === config.invoiceItem)?.name ?? translate('workspace.netsuite.export.invoiceItemMissing');
}

export const NetSuiteExportConfigurationPage = settingsPage(NETSUITE, 'NetSuiteExportConfigurationPage', (page) => {
    const {backTo, config, connectionName, data, policy, policyID, translate} = page;
    // Both tax rules below depend on the subsidiary as well as on config.
    const subsidiary = findSubsidiary(page);
    // The tax rows look up their names in the list that their own pages offer, so a choice made
    // there can be named here.
    const taxAccounts = listTaxAccounts(page);
    // An empty exporter counts as unset and shows the policy's owner, since the fallback uses ||
    // and not ??. Entries hidden by a rule are false.
    return {
        title: translate('workspace.connection.export'),
        text: translate('workspace.connection.exportDescription', {connectionName}),
        // The other pages in this file name a fixed backTo. This one hands the backTo of its
        // address and the accounting route to a shared helper instead.
        onBackButtonPress: () => goBackFromExportConnection(true, backTo, getAccountingRoute(page)),
        entries: [
            {
                settings: [SETTING.EXPORTER],
                description: translate('workspace.connection.preferredExporter'),
                title: config.exporter || policy.owner,
                isPerson: true,
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_PREFERRED_EXPORTER_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.EXPORT_DATE],
                description: translate('workspace.connection.exportDate'),
                title: nameExportDate(page, EXPORT_DATES, config.exportDate),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_DATE_SELECT.getRoute(policyID, backTo),
            },
            ...([REIMBURSABLE, NON_REIMBURSABLE] as const).map((expenseType) => {
                // Read without a default, so a destination that was never saved shows as not
                // configured, although the page for choosing one works with a default when it
                // saves.
                const destination = config[exportExpensesDestinationSettingName(expenseType === REIMBURSABLE)];
                return {
                    settings: EXPENSE_SETTINGS[expenseType],
                    description: translate(`workspace.netsuite.export.${expenseType}`),
                    title: translate(destination ? `workspace.netsuite.export.destinations.${destination}.label` : 'workspace.connection.notConfigured'),
                    route: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES.getRoute(policyID, expenseType, backTo),
                };
            }),
            {
                settings: [SETTING.RECEIVABLE_ACCOUNT],
                description: translate('workspace.netsuite.export.receivableAccount'),
                title: nameEntry(page, data?.receivableList, config.receivableAccount),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_RECEIVABLE_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.INVOICE_ITEM_PREFERENCE, SETTING.INVOICE_ITEM],
                description: translate('workspace.netsuite.export.invoiceItem'),
                title: nameInvoiceItem(page),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_INVOICE_ITEM_PREFERENCE_SELECT.getRoute(policyID, backTo),
            },
            !shouldHideProvincialTaxPostingAccountSelect(subsidiary, config) && {
                settings: [SETTING.PROVINCIAL_TAX_POSTING_ACCOUNT],
                description: translate('workspace.netsuite.export.provincialTaxPostingAccount'),
                title: nameEntry(page, taxAccounts, config.provincialTaxPostingAccount),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            !shouldHideTaxPostingAccountSelect(page.isBetaEnabled(CONST.BETAS.NETSUITE_UNITED_STATES_TAX), subsidiary, config) && {
                settings: [SETTING.TAX_POSTING_ACCOUNT],
                description: translate('workspace.netsuite.export.taxPostingAccount'),
                title: nameEntry(page, taxAccounts, config.taxPostingAccount),
                route: ROUTES.POLICY_ACCOUNTING_NETSUITE_TAX_POSTING_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            !shouldHideExportForeignCurrencyAmount(config) && {
                settings: [SETTING.ALLOW_FOREIGN_CURRENCY],
                title: translate('workspace.netsuite.export.foreignCurrencyAmount'),
                subtitle: translate('workspace.netsuite.export.foreignCurrencyAmountDescription'),
                isActive: !!config.allowForeignCurrency,
                // isOn is the new state, and it goes to the action unchanged. A setting that is
                // missing from config shows as off.
                onToggle: (isOn) => updateNetSuiteAllowForeignCurrency(policyID, isOn),
            },
            {
                settings: [SETTING.EXPORT_TO_NEXT_OPEN_PERIOD],
                title: translate('workspace.netsuite.export.nextOpenPeriod'),
                subtitle: translate('workspace.netsuite.export.nextOpenPeriodDescription'),
                isActive: !!config.exportToNextOpenPeriod,
                onToggle: (isOn) => updateNetSuiteExportToNextOpenPeriod(policyID, isOn),
            },
        ],
    };
});

/**
 * The exporter is passed as stored, without the fallback to the policy's owner that the row on the
 * export page has.
 */
export const NetSuitePreferredExporterSelectPage = exporterPage(NETSUITE, 'NetSuitePreferredExporterSelectPage', (page) => ({
    exporter: page.config.exporter,
    settings: [SETTING.EXPORTER],
    backTo: getExportRoute(page),
    onChoose: (exporter) => updateNetSuiteExporter(page.policyID, exporter),
}));

/**
 * Uses the same EXPORT_DATES as the row that leads here, so the row can name whatever is picked.
 */
export const NetSuiteDateSelectPage = selectionPage(NETSUITE, 'NetSuiteDateSelectPage', (page) => ({
    ...chooseExportDate(page, EXPORT_DATES, page.config.exportDate),
    settings: [SETTING.EXPORT_DATE],
    backTo: getExportRoute(page),
    onChoose: (date) => updateNetSuiteExportDate(page.policyID, date),
}));

/**
 * Each name is a config key, a settings name and part of two translation keys at once. For
 * taxPostingAccount the texts are workspace.netsuite.export.taxPostingAccount and the same key
 * ending in Description, so a new name needs both.
 */
type AccountSetting = 'provincialTaxPostingAccount' | 'receivableAccount' | 'taxPostingAccount';

/**
 * Makes a page for one account setting. Call it at module level, as below, because a call during
 * rendering would make a new page component each time. listAccounts is a function since the
 * accounts are known only once a page has its data, and it may return undefined.
 */
const accountPage = (
    testID: string,
    setting: AccountSetting,
    listAccounts: (page: Page) => readonly AccountingEntry[] | undefined,
    save: (policyID: string, id: string) => void,
) =>
    selectionPage(NETSUITE, testID, (page) => ({
        ...chooseFirstAccount(page, listAccounts(page), page.config[setting]),
        title: page.translate(`workspace.netsuite.export.${setting}`),
        text: page.translate(`workspace.netsuite.export.${setting}Description`),
        settings: [setting],
        backTo: getExportRoute(page),
        // save gets the ID and not the name, and the rows turn that ID back into a name.
        onChoose: (id) => save(page.policyID, id),
    }));

/**
 * The setting and the action have to belong together. The compiler won't notice a mix-up, as the
 * parameter accepts any action that takes a policy ID and an account ID.
 */
export const NetSuiteReceivableAccountSelectPage = accountPage(
    'NetSuiteReceivableAccountSelectPage',
    'receivableAccount',
    ({data}) => data?.receivableList,
    updateNetSuiteReceivableAccount,
);
/**
 * Draws on the same accounts as the provincial page below, but the two choices are stored
 * separately.
 */
export const NetSuiteTaxPostingAccountSelectPage = accountPage(
    'NetSuiteTaxPostingAccountSelectPage',
    'taxPostingAccount',
    listTaxAccounts,
    updateNetSuiteTaxPostingAccount,
);
export const NetSuiteProvincialTaxPostingAccountSelectPage = accountPage(
    'NetSuiteProvincialTaxPostingAccountSelectPage',
    'provincialTaxPostingAccount',
    listTaxAccounts,
    updateNetSuiteProvincialTaxPostingAccount,
);

/** Stands among the choices, from edge to edge as they do. */
function InvoiceItemRow({page}: {page: Page}) {
    // Calls a hook, so the row has to be rendered as a component and not called as a plain
    // function.
    const styles = useThemeStyles();
    const {backTo, marks, policyID, translate} = page;
    return (
        <View style={styles.mhn5}>
            <SettingRow
                {...marks(SETTING.INVOICE_ITEM)}
                description={translate('workspace.netsuite.export.invoiceItem')}
                title={nameInvoiceItem(page)}
                route={ROUTES.POLICY_ACCOUNTING_NETSUITE_INVOICE_ITEM_SELECT.getRoute(policyID, backTo)}
            />
        </View>
    );
}

/**
 * Picking SELECT stores the preference and not an item. Once config makes
 * shouldShowInvoiceItemMenuItem true, the footer row appears and leads to the page where the item
 * is chosen; until then the footer is false.
 */
export const NetSuiteInvoiceItemPreferenceSelectPage = selectionPage(NETSUITE, 'NetSuiteInvoiceItemPreferenceSelectPage', (page) => {
    const {config, policyID, translate} = page;
    return {
        title: translate('workspace.netsuite.export.invoiceItem'),
        choices: [CREATE, SELECT].map((value) => ({
            value,
            label: translate(`workspace.netsuite.export.invoiceItemPreferences.${value}.label`),
            description: translate(`workspace.netsuite.export.invoiceItemPreferences.${value}.description`),
        })),
        value: config.invoiceItemPreference,
        footer: shouldShowInvoiceItemMenuItem(config) && <InvoiceItemRow page={page} />,
        settings: [SETTING.INVOICE_ITEM_PREFERENCE],
        backTo: getExportRoute(page),
        onChoose: (preference) => updateNetSuiteInvoiceItemPreference(policyID, preference),
    };
});

/**
 * The items go through the same helper as accounts, so the title and the empty texts are set after
 * the spread to speak of items. The way back is the preference page, because the row that opens
 * this one stands there.
 */
export const NetSuiteInvoiceItemSelectPage = selectionPage(NETSUITE, 'NetSuiteInvoiceItemSelectPage', (page) => {
    const {backTo, config, data, policyID, translate} = page;
    return {
        ...chooseAccount(page, data?.items, config.invoiceItem),
        title: translate('workspace.netsuite.export.invoiceItem'),
        empty: {title: translate('workspace.netsuite.export.noItemsFound'), subtitle: translate('workspace.netsuite.export.noItemsFoundDescription')},
        settings: [SETTING.INVOICE_ITEM],
        backTo: ROUTES.POLICY_ACCOUNTING_NETSUITE_INVOICE_ITEM_PREFERENCE_SELECT.getRoute(policyID, backTo),
        onChoose: (id) => updateNetSuiteInvoiceItem(policyID, id),
    };
});
