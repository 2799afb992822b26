/*
 * Lets an admin choose how expenses are exported to Sage Intacct: by whom, on which date, as what,
 * and with which vendor or account. Pages made with settingsPage show rows with the current
 * values, and each row leads to a further settings page or to one where a value is picked. The
 * picking pages take their choices from constants or from the connection's data and write through
 * an update action. The settings lists tie a row and its page to the same config keys. The backTo
 * route travels through the addresses, so that the way out survives the deeper pages.
 */
import {CONST} from '@/CONST';
import {
    changeMappingsValueFromDefaultToTag,
    updateSageIntacctDefaultVendor,
    updateSageIntacctExportDate,
    updateSageIntacctExporter,
    updateSageIntacctNonreimbursableExpensesExportAccount,
    updateSageIntacctNonreimbursableExpensesExportDestination,
    updateSageIntacctReimbursableExpensesExportDestination,
} from '@/libs/actions/connections/sageIntacct';
import {getSageIntacctNonReimbursableActiveDefaultVendor} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import {goBackFromExportConnection} from '../goBackFromExportConnection';
import {chooseAccount, chooseExportDate, exporterPage, nameEntry, nameExportDate, selectionPage, settingsPage} from '../kinds';
import {getDefaultVendorName, INTACCT, type Page} from './parts';

/**
 * The vendor page uses such a value as a key of config.export, to read the current vendor, and
 * passes the same value to the update action. They have to stay equal to the config's property
 * names.
 */
const SETTING = CONST.SAGE_INTACCT_CONFIG;
/**
 * The row and the picking page both use this list, so the name shown and the choices offered can't
 * drift apart.
 */
const EXPORT_DATES = CONST.SAGE_INTACCT_EXPORT_DATE;
const {EXPENSE_REPORT, VENDOR_BILL} = CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE;
/**
 * Both expense types have a VENDOR_BILL. The second is renamed to keep the constants of the two
 * settings apart.
 */
const {CREDIT_CARD_CHARGE, VENDOR_BILL: CARD_VENDOR_BILL} = CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE;

/**
 * Goes into the address of the vendor page, which compares its parameter with this word to tell
 * the two kinds of expenses apart.
 */
const REIMBURSABLE = 'reimbursable';
/**
 * Used to build the address alone. The vendor page treats anything other than the word above as
 * company cards.
 */
const NON_REIMBURSABLE = 'non-reimbursable';

/**
 * Passes backTo on, since the export page needs it again when someone returns from a page below
 * it.
 */
const getExportRoute = ({policyID, backTo}: Page) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_EXPORT.getRoute(policyID, backTo);
/**
 * Serves as the target of a row, as the way back from the destination page and, if there is a
 * backTo, as the backTo of the vendor page.
 */
const getReimbursableRoute = ({policyID, backTo}: Page) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES.getRoute(policyID, backTo);
const getNonReimbursableRoute = ({policyID, backTo}: Page) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES.getRoute(policyID, backTo);

/**
 * Also false while no export type is set, so an unconfigured connection is handled like vendor
 * bills: no card account row, and the vendor setting for bills.
 */
const areCardCharges = ({config}: Page) => config.export?.nonReimbursable === CREDIT_CARD_CHARGE;

/** Card charges and bills have default vendors of their own. */
const getNonReimbursableVendorSetting = (page: Page) => (areCardCharges(page) ? SETTING.NON_REIMBURSABLE_CREDIT_CARD_VENDOR : SETTING.NON_REIMBURSABLE_VENDOR);

const nameReimbursable = ({config, translate}: Page) => {
    // Looking the value up among the known types, instead of putting it straight into the
    // translation key, keeps an unset or unknown value from producing a key that doesn't exist.
    // Such a value is shown as not configured.
    const type = [EXPENSE_REPORT, VENDOR_BILL].find((one) => one === config.export?.reimbursable);
    return translate(type ? `workspace.sageIntacct.reimbursableExpenses.values.${type}` : 'workspace.sageIntacct.notConfigured');
};

const nameNonReimbursable = ({config, translate}: Page) => {
    // The same lookup as for out-of-pocket expenses, but against the card types, which have
    // translations of their own.
    const type = [CREDIT_CARD_CHARGE, CARD_VENDOR_BILL].find((one) => one === config.export?.nonReimbursable);
    return translate(type ? `workspace.sageIntacct.nonReimbursableExpenses.values.${type}` : 'workspace.sageIntacct.notConfigured');
};

/**
 * A row that leads to another settings page lists the settings of that whole page, not just the
 * one in its title. The company card row therefore names the account and both vendor settings,
 * whichever export type is active.
 */
export const SageIntacctExportPage = settingsPage(INTACCT, 'SageIntacctExportPage', (page) => {
    // The policy's owner stands in for a missing exporter in the title alone; the exporter page
    // below gets the stored value as it is.
    const {backTo, config, policy, policyID, translate} = page;
    return {
        title: translate('workspace.connection.export'),
        text: translate('workspace.sageIntacct.exportDescription'),
        // This is the top of the export pages, so the way out depends on where the user came from.
        // Both backTo and the route of the accounting page are handed over for that.
        onBackButtonPress: () => goBackFromExportConnection(true, backTo, ROUTES.POLICY_ACCOUNTING.getRoute(policyID)),
        entries: [
            {
                settings: [SETTING.EXPORTER],
                description: translate('workspace.sageIntacct.preferredExporter'),
                title: config.export?.exporter || policy.owner,
                isPerson: true,
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_PREFERRED_EXPORTER.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.EXPORT_DATE],
                description: translate('workspace.sageIntacct.exportDate.label'),
                title: nameExportDate(page, EXPORT_DATES, config.export?.exportDate),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_EXPORT_DATE.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.REIMBURSABLE, SETTING.REIMBURSABLE_VENDOR],
                description: translate('workspace.connection.outOfPocketExpenses'),
                title: nameReimbursable(page),
                route: getReimbursableRoute(page),
            },
            {
                settings: [
                    SETTING.NON_REIMBURSABLE,
                    SETTING.NON_REIMBURSABLE_ACCOUNT,
                    SETTING.NON_REIMBURSABLE_VENDOR,
                    SETTING.NON_REIMBURSABLE_CREDIT_CARD_VENDOR,
                ],
                description: translate('workspace.connection.companyCards'),
                title: nameNonReimbursable(page),
                route: getNonReimbursableRoute(page),
            },
        ],
    };
});

/**
 * The stored exporter is passed without the fallback to the owner, so the page can tell an unset
 * exporter from a chosen one.
 */
export const SageIntacctPreferredExporterPage = exporterPage(INTACCT, 'SageIntacctPreferredExporterPage', (page) => ({
    exporter: page.config.export?.exporter,
    settings: [SETTING.EXPORTER],
    backTo: getExportRoute(page),
    onChoose: (exporter) => updateSageIntacctExporter(page.policyID, exporter),
}));

/**
 * The shared date chooser is spread first and the parts that belong to this connection follow. The
 * order matters, as a later key replaces an earlier one of the same name.
 */
export const SageIntacctDatePage = selectionPage(INTACCT, 'SageIntacctDatePage', (page) => ({
    ...chooseExportDate(page, EXPORT_DATES, page.config.export?.exportDate),
    settings: [SETTING.EXPORT_DATE],
    backTo: getExportRoute(page),
    onChoose: (date) => updateSageIntacctExportDate(page.policyID, date),
}));

export const SageIntacctReimbursableExpensesPage = settingsPage(INTACCT, 'SageIntacctReimbursableExpensesPage', (page) => {
    const {backTo, config, data, policyID, translate} = page;
    // The vendor row passes a nested way back when there is a backTo: the vendor page then gets
    // the address of this page, which itself carries the original backTo. Without one it gets a
    // falsy value and builds the plain address itself. If the stored vendor yields no name, the
    // row reads as not configured.
    return {
        title: translate('workspace.connection.outOfPocketExpenses'),
        text: translate('workspace.sageIntacct.reimbursableExpenses.description'),
        backTo: getExportRoute(page),
        entries: [
            {
                settings: [SETTING.REIMBURSABLE],
                description: translate('workspace.connection.exportAs'),
                title: nameReimbursable(page),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_DESTINATION.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.REIMBURSABLE_VENDOR],
                description: translate('workspace.sageIntacct.defaultVendor'),
                title:
                    getDefaultVendorName(config.export?.reimbursableExpenseReportDefaultVendor, data?.vendors) ||
                    translate('workspace.sageIntacct.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_DEFAULT_VENDOR.getRoute(policyID, REIMBURSABLE, backTo && getReimbursableRoute(page)),
            },
        ],
    };
});

export const SageIntacctNonReimbursableExpensesPage = settingsPage(INTACCT, 'SageIntacctNonReimbursableExpensesPage', (page) => {
    const {backTo, config, data, policy, policyID, translate} = page;
    // The card account row exists for card charges alone; otherwise its place in the entries holds
    // false. In the vendor row, the setting comes from getNonReimbursableVendorSetting but the
    // name from a helper that reads the policy. Both must follow the same export type, or the row
    // would show one vendor and carry the marks of the other setting.
    return {
        title: translate('workspace.connection.companyCards'),
        text: translate('workspace.sageIntacct.nonReimbursableExpenses.description'),
        backTo: getExportRoute(page),
        entries: [
            {
                settings: [SETTING.NON_REIMBURSABLE],
                description: translate('workspace.connection.exportAs'),
                title: nameNonReimbursable(page),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_DESTINATION.getRoute(policyID, backTo),
            },
            areCardCharges(page) && {
                settings: [SETTING.NON_REIMBURSABLE_ACCOUNT],
                description: translate('workspace.sageIntacct.creditCardAccount'),
                title: nameEntry(page, data?.creditCards, config.export?.nonReimbursableAccount),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_CREDIT_CARD_ACCOUNT.getRoute(policyID, backTo),
            },
            {
                settings: [getNonReimbursableVendorSetting(page)],
                description: translate('workspace.sageIntacct.defaultVendor'),
                title:
                    getDefaultVendorName(getSageIntacctNonReimbursableActiveDefaultVendor(policy), data?.vendors) ||
                    translate('workspace.sageIntacct.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_DEFAULT_VENDOR.getRoute(policyID, NON_REIMBURSABLE, backTo && getNonReimbursableRoute(page)),
            },
        ],
    };
});

export const SageIntacctReimbursableExpensesDestinationPage = selectionPage(INTACCT, 'SageIntacctReimbursableExpensesDestinationPage', (page) => {
    const {config, policyID, translate} = page;
    return {
        title: translate('workspace.connection.exportAs'),
        choices: [EXPENSE_REPORT, VENDOR_BILL].map((type) => ({value: type, label: translate(`workspace.sageIntacct.reimbursableExpenses.values.${type}`)})),
        value: config.export?.reimbursable,
        settings: [SETTING.REIMBURSABLE],
        backTo: getReimbursableRoute(page),
        // The destination is saved for either type, and a vendor bill then also changes the
        // mappings. The mappings passed are those of the config at render time. Going back to
        // expense reports makes no second call, so the mappings are left as they are.
        onChoose: (type) => {
            updateSageIntacctReimbursableExpensesExportDestination(policyID, type);
            if (type === VENDOR_BILL) {
                changeMappingsValueFromDefaultToTag(policyID, config.mappings);
            }
        },
    };
});

/**
 * Choosing a type here also decides which vendor setting the other pages use, through
 * areCardCharges. Card charges and bills keep their vendors under separate keys, so a switch does
 * not overwrite the vendor of the other type.
 */
export const SageIntacctNonReimbursableExpensesDestinationPage = selectionPage(INTACCT, 'SageIntacctNonReimbursableExpensesDestinationPage', (page) => ({
    title: page.translate('workspace.connection.exportAs'),
    choices: [CREDIT_CARD_CHARGE, CARD_VENDOR_BILL].map((type) => ({
        value: type,
        label: page.translate(`workspace.sageIntacct.nonReimbursableExpenses.values.${type}`),
    })),
    value: page.config.export?.nonReimbursable,
    settings: [SETTING.NON_REIMBURSABLE],
    backTo: getNonReimbursableRoute(page),
    onChoose: (type) => updateSageIntacctNonreimbursableExpensesExportDestination(page.policyID, type),
}));

/** For out-of-pocket expenses or for company cards, as the address says. */
export const SageIntacctDefaultVendorPage = selectionPage<typeof INTACCT, {reimbursable: string}>(INTACCT, 'SageIntacctDefaultVendorPage', (page) => {
    const {backTo, config, connectionName, data, params, policyID, translate} = page;
    const isReimbursable = params.reimbursable === REIMBURSABLE;
    // One key for the whole page: it picks the value shown, the marks and the field that is
    // written. With "reimbursable" in the address it is the reimbursable vendor; otherwise the
    // current card export type decides.
    const setting = isReimbursable ? SETTING.REIMBURSABLE_VENDOR : getNonReimbursableVendorSetting(page);
    const {POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES, POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES} = ROUTES;
    // Needed when the address has no backTo: the page then returns to the expenses page of the
    // same kind.
    const route = isReimbursable ? POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES : POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES;
    // A vendor with id "V1" and value "Acme" shows "V1" as its description, while one whose id and
    // value are both "Acme" shows the name once. Without loaded data the choices are an empty
    // list, for which the texts under empty are meant.
    return {
        title: translate('workspace.sageIntacct.defaultVendor'),
        text: translate('workspace.sageIntacct.defaultVendorDescription', isReimbursable),
        choices: (data?.vendors ?? []).map(({id, value}) => ({value: id, label: value, description: id === value ? undefined : id})),
        value: config.export?.[setting],
        empty: {
            title: translate('workspace.connection.noVendorsFound'),
            subtitle: translate('workspace.connection.noVendorsFoundDescription', {connectionName}),
        },
        settings: [setting],
        backTo: backTo || route.getRoute(policyID),
        // The id is stored, not the name, which is why the rows have to look the name up in the
        // vendors again.
        onChoose: (vendorID) => updateSageIntacctDefaultVendor(policyID, setting, vendorID),
    };
});

/**
 * The title and the empty texts come after the spread so that they replace any that the shared
 * account chooser brings along. The row leading here appears for card charges alone, but this page
 * does not check the export type itself.
 */
export const SageIntacctNonReimbursableCreditCardAccountPage = selectionPage(INTACCT, 'SageIntacctNonReimbursableCreditCardAccountPage', (page) => ({
    ...chooseAccount(page, page.data?.creditCards, page.config.export?.nonReimbursableAccount),
    title: page.translate('workspace.sageIntacct.creditCardAccount'),
    empty: {
        title: page.translate('workspace.sageIntacct.noAccountsFound'),
        subtitle: page.translate('workspace.sageIntacct.noAccountsFoundDescription'),
    },
    settings: [SETTING.NON_REIMBURSABLE_ACCOUNT],
    backTo: getNonReimbursableRoute(page),
    onChoose: (accountID) => updateSageIntacctNonreimbursableExpensesExportAccount(page.policyID, accountID),
}));
