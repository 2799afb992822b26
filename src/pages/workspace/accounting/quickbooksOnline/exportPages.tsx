/*
 * Builds the export settings of QuickBooks Online: an overview with one row per topic, and the
 * selection pages for exporter, export date and invoice account. The out-of-pocket and company
 * card rows lead to pages built elsewhere, by routes shared through exportParts. The rows read the
 * same config fields that the selection pages update, so a choice shows up here after the way
 * back.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksOnlineExportDate,
    updateQuickbooksOnlinePreferredExporter,
    updateQuickbooksOnlineReceivableAccount,
} from '@/libs/actions/connections/quickbooksOnline';
import {isPolicyFeatureEnabled, shouldShowQBOReimbursableExportDestinationAccountError} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import {CompanyCardsNote} from '../CompanyCardsNote';
import {goBackFromExportConnection} from '../goBackFromExportConnection';
import {chooseAccount, chooseExportDate, exporterPage, nameExportDate, selectionPage, settingsPage} from '../kinds';
import {findAccount} from './accounts';
import {getCompanyCardRoute, getExportRoute, getOutOfPocketRoute, nameDestination} from './exportParts';

const {QBO} = CONST.POLICY.CONNECTIONS.NAME;
const {MORE_FEATURES} = CONST.POLICY;
const {ERROR} = CONST.BRICK_ROAD_INDICATOR_STATUS;
const {LAST_EXPENSE, REPORT_EXPORTED, REPORT_SUBMITTED} = CONST.QUICKBOOKS_EXPORT_DATE;
/**
 * The overview row and the date page share this map, so the name shown and the choices offered
 * stay in step. Its keys are shorter than the constants: EXPORTED holds the value of
 * REPORT_EXPORTED.
 */
const EXPORT_DATES = {LAST_EXPENSE, EXPORTED: REPORT_EXPORTED, SUBMITTED: REPORT_SUBMITTED};

/**
 * An exporter that is missing or empty is shown as the policy's owner. The note on company cards
 * is added when that feature is enabled; otherwise the entry is false.
 */
export const QuickbooksExportConfigurationPage = settingsPage(QBO, 'QuickbooksExportConfigurationPage', (page) => {
    const {backTo, connectionName, config, policy, policyID, translate} = page;
    const destination = config.reimbursableExpensesExportDestination;
    // Worked out from the whole policy, not from the config alone. When it is true, the
    // out-of-pocket row gets the error indicator, with a text for the stored destination; without
    // a destination the text stays undefined.
    const isAccountMissing = shouldShowQBOReimbursableExportDestinationAccountError(policy);
    return {
        title: translate('workspace.connection.export'),
        text: translate('workspace.connection.exportDescription', {connectionName}),
        // Going back is a function here and not a fixed route, because goBackFromExportConnection
        // gets both the backTo of the route and the accounting page.
        onBackButtonPress: () => goBackFromExportConnection(true, backTo, ROUTES.POLICY_ACCOUNTING.getRoute(policyID)),
        entries: [
            {
                settings: ['export'],
                description: translate('workspace.connection.preferredExporter'),
                title: config.export?.exporter || policy.owner,
                isPerson: true,
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_PREFERRED_EXPORTER.getRoute(policyID, backTo),
            },
            {
                settings: ['exportDate'],
                description: translate('workspace.connection.exportDate'),
                title: nameExportDate(page, EXPORT_DATES, config.exportDate),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_DATE_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: ['reimbursableExpensesExportDestination', 'reimbursableExpensesAccount'],
                description: translate('workspace.connection.outOfPocketExpenses'),
                title: nameDestination(page, destination),
                route: getOutOfPocketRoute(page),
                ...(isAccountMissing && {
                    brickRoadIndicator: ERROR,
                    errorText: destination && translate(`workspace.qbo.exportDestinationAccountsMisconfigurationError.${destination}`),
                }),
            },
            {
                settings: ['receivableAccount'],
                description: translate('workspace.qbo.exportInvoices'),
                title: config.receivableAccount?.name ?? translate('workspace.connection.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_INVOICE_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: ['nonReimbursableExpensesExportDestination', 'nonReimbursableExpensesAccount', 'nonReimbursableBillDefaultVendor'],
                description: translate('workspace.connection.companyCards'),
                title: nameDestination(page, config.nonReimbursableExpensesExportDestination),
                route: getCompanyCardRoute(page),
            },
            isPolicyFeatureEnabled(policy, MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED) && {note: <CompanyCardsNote policyID={policyID} />},
        ],
    };
});

/**
 * Passes the stored exporter without putting the owner in its place, so the page can tell a saved
 * exporter from none.
 */
export const QuickbooksPreferredExporterConfigurationPage = exporterPage(QBO, 'QuickbooksPreferredExporterConfigurationPage', (page) => ({
    exporter: page.config.export?.exporter,
    settings: ['export'],
    backTo: getExportRoute(page),
    // The exporter is wrapped in an object because the setting being changed is export, which
    // holds it as a field.
    onChoose: (exporter) => updateQuickbooksOnlinePreferredExporter(page.policyID, {exporter}),
}));

/**
 * Choices and marked value come from chooseExportDate; the rest says which setting is changed and
 * where to return.
 */
export const QuickbooksExportDateSelectPage = selectionPage(QBO, 'QuickbooksExportDateSelectPage', (page) => ({
    ...chooseExportDate(page, EXPORT_DATES, page.config.exportDate),
    settings: ['exportDate'],
    backTo: getExportRoute(page),
    onChoose: (date) => updateQuickbooksOnlineExportDate(page.policyID, date),
}));

/**
 * The receivable account is stored as an entry with a name and an ID: the ID marks the current
 * choice here, and the name is the title of the overview row.
 */
export const QuickbooksExportInvoiceAccountSelectPage = selectionPage(QBO, 'QuickbooksExportInvoiceAccountSelectPage', (page) => {
    const {config, data, policyID, translate} = page;
    // Missing data gives an empty list, and the same list serves both the choices and the lookup
    // in onChoose.
    const accounts = data?.accountsReceivable ?? [];
    return {
        ...chooseAccount(page, accounts, config.receivableAccount?.id),
        title: translate('workspace.qbo.exportInvoices'),
        text: translate('workspace.qbo.exportInvoicesDescription'),
        settings: ['receivableAccount'],
        backTo: getExportRoute(page),
        // The chosen ID is turned back into its account, since the action saves the entry itself.
        onChoose: (id) => updateQuickbooksOnlineReceivableAccount(policyID, findAccount(accounts, id)),
    };
});
