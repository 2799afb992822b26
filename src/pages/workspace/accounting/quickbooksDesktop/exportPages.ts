/*
 * Builds the main export page and the pages for the preferred exporter and the export date. The
 * main page summarises the stored export settings in four rows; two lead to the pages built here,
 * the other two to the pages for out-of-pocket expenses and company cards. Both pages built here
 * return to the main page and hand on `backTo`, so that it can still leave towards the place from
 * which the user came.
 */
import {CONST} from '@/CONST';
import {updateQuickbooksDesktopExportDate, updateQuickbooksDesktopPreferredExporter} from '@/libs/actions/connections/quickbooksDesktop';
import {ROUTES} from '@/ROUTES';
import {goBackFromExportConnection} from '../goBackFromExportConnection';
import {chooseExportDate, exporterPage, nameExportDate, selectionPage, settingsPage} from '../kinds';
import {getCompanyCardRoute, getExportRoute, getOutOfPocketRoute, nameDestination} from './exportParts';

const {QBD} = CONST.POLICY.CONNECTIONS.NAME;
const SETTING = CONST.QUICKBOOKS_DESKTOP_CONFIG;
const {LAST_EXPENSE, REPORT_EXPORTED, REPORT_SUBMITTED} = CONST.QUICKBOOKS_EXPORT_DATE;
/**
 * Shared by the row and the selection page, so that a date has the same name in both. The keys are
 * what `nameExportDate` and `chooseExportDate` work with; the values are what is stored.
 */
const EXPORT_DATES = {LAST_EXPENSE, EXPORTED: REPORT_EXPORTED, SUBMITTED: REPORT_SUBMITTED};

/**
 * The last two rows watch several settings each, because the account, the vendor or the marking of
 * checks is edited further down and a change there has to be noticed here.
 */
export const QuickbooksDesktopExportPage = settingsPage(QBD, 'QuickbooksDesktopExportPage', (page) => {
    const {backTo, config, policy, policyID, translate} = page;
    // With no `export` the four values are undefined: the exporter row then shows the owner of the
    // policy, and both destination rows read as not configured. An empty exporter also gives way
    // to the owner, because of `||`.
    const {exporter, exportDate, reimbursable, nonReimbursable} = config.export ?? {};
    return {
        title: translate('workspace.connection.export'),
        text: translate('workspace.qbd.exportDescription'),
        // Going back is left to a helper that gets both `backTo` and the accounting route, where
        // the other pages here just name a route.
        onBackButtonPress: () => goBackFromExportConnection(true, backTo, ROUTES.POLICY_ACCOUNTING.getRoute(policyID)),
        entries: [
            {
                settings: [SETTING.EXPORTER],
                description: translate('workspace.connection.preferredExporter'),
                title: exporter || policy.owner,
                isPerson: true,
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_PREFERRED_EXPORTER.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.EXPORT_DATE],
                description: translate('workspace.qbd.date'),
                title: nameExportDate(page, EXPORT_DATES, exportDate),
                route: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_DATE_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.REIMBURSABLE, SETTING.REIMBURSABLE_ACCOUNT, SETTING.MARK_CHECKS_TO_BE_PRINTED],
                description: translate('workspace.connection.outOfPocketExpenses'),
                title: nameDestination(page, reimbursable),
                route: getOutOfPocketRoute(page),
            },
            {
                settings: [SETTING.NON_REIMBURSABLE, SETTING.NON_REIMBURSABLE_ACCOUNT, SETTING.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR],
                description: translate('workspace.connection.companyCards'),
                title: nameDestination(page, nonReimbursable),
                route: getCompanyCardRoute(page),
            },
        ],
    };
});

/**
 * Passes on the exporter as stored, without the owner that the main page puts in when there is
 * none.
 */
export const QuickbooksDesktopPreferredExporterConfigurationPage = exporterPage(QBD, 'QuickbooksDesktopPreferredExporterConfigurationPage', (page) => ({
    exporter: page.config.export?.exporter,
    settings: [SETTING.EXPORTER],
    backTo: getExportRoute(page),
    onChoose: (exporter) => updateQuickbooksDesktopPreferredExporter(page.policyID, exporter),
}));

/**
 * The spread supplies the choices; the lines after it tie them to this connection's setting, way
 * back and update.
 */
export const QuickbooksDesktopExportDateSelectPage = selectionPage(QBD, 'QuickbooksDesktopExportDateSelectPage', (page) => ({
    ...chooseExportDate(page, EXPORT_DATES, page.config.export?.exportDate),
    settings: [SETTING.EXPORT_DATE],
    backTo: getExportRoute(page),
    onChoose: (date) => updateQuickbooksDesktopExportDate(page.policyID, date),
}));
