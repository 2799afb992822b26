/*
 * Defines the page that sums up how data is exported to Xero, and the selectors behind its rows
 * for exporter, bill date, bill status and bank account. The summary reads config.export and links
 * to each selector; a selector marks the stored value, saves a new one through its own update
 * action and leads back to the summary. The backTo of the summary travels through these routes in
 * both directions, so the summary still knows where it was opened from after a choice.
 */
import {CONST} from '@/CONST';
import {
    updateXeroExportBillDate,
    updateXeroExportBillStatus,
    updateXeroExportExporter,
    updateXeroExportNonReimbursableAccount,
} from '@/libs/actions/connections/xero';
import {ROUTES} from '@/ROUTES';
import {goBackFromExportConnection} from '../goBackFromExportConnection';
import {type ConnectionPage, chooseAccount, chooseExportDate, exporterPage, nameEntry, nameExportDate, selectionPage, settingsPage} from '../kinds';

const {XERO} = CONST.POLICY.CONNECTIONS.NAME;
const SETTING = CONST.XERO_CONFIG;
const {LAST_EXPENSE, REPORT_EXPORTED, REPORT_SUBMITTED} = CONST.XERO_EXPORT_DATE;
/**
 * Gives two of the constants shorter keys, while the values stay the ones that are stored. The
 * summary row and the date selector share this map, so a stored date is named the same in both.
 */
const BILL_DATES = {LAST_EXPENSE, EXPORTED: REPORT_EXPORTED, SUBMITTED: REPORT_SUBMITTED};
const {DRAFT, AWAITING_APPROVAL, AWAITING_PAYMENT} = CONST.XERO_BILL_STATUS;
/**
 * Sets the order of the choices on the status page, and is also the list of statuses that the
 * summary row recognises.
 */
const BILL_STATUSES = [DRAFT, AWAITING_APPROVAL, AWAITING_PAYMENT];

/**
 * Keeps backTo in the route; without it, returning from a selector would open a summary that has
 * forgotten its origin.
 */
const getExportRoute = ({policyID, backTo}: ConnectionPage<typeof XERO>) => ROUTES.POLICY_ACCOUNTING_XERO_EXPORT.getRoute(policyID, backTo);

export const XeroExportConfigurationPage = settingsPage(XERO, 'XeroExportConfigurationPage', (page) => {
    const {backTo, connectionName, config, data, policy, policyID, translate} = page;
    // config.export may be missing. The exporter row then falls back to the policy owner, and the
    // others show that nothing is configured.
    const {billDate, billStatus, exporter, nonReimbursableAccount} = config.export ?? {};
    // Looking the stored status up in the list yields one that fits the translation keys below.
    // DRAFT is found and shown by its label; a missing or unknown status gives undefined, and the
    // row reads as not configured.
    const status = BILL_STATUSES.find((one) => one === billStatus?.purchase);
    return {
        title: translate('workspace.connection.export'),
        text: translate('workspace.connection.exportDescription', {connectionName}),
        // Goes through goBackFromExportConnection because a plain return to backTo isn't enough:
        // opened from company-cards/7/edit/export, the Back button is expected to land on
        // company-cards/7.
        onBackButtonPress: () => goBackFromExportConnection(true, backTo, ROUTES.POLICY_ACCOUNTING.getRoute(policyID)),
        entries: [
            {
                settings: [SETTING.EXPORTER],
                description: translate('workspace.connection.preferredExporter'),
                title: exporter || policy.owner,
                isPerson: true,
                route: ROUTES.POLICY_ACCOUNTING_XERO_PREFERRED_EXPORTER_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.BILL_DATE],
                description: translate('workspace.xero.purchaseBillDate'),
                title: nameExportDate(page, BILL_DATES, billDate),
                route: ROUTES.POLICY_ACCOUNTING_XERO_EXPORT_PURCHASE_BILL_DATE_SELECT.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.BILL_STATUS],
                description: translate('workspace.xero.purchaseBillStatus'),
                title: translate(status ? `workspace.xero.purchaseBillStatuses.${status}` : 'workspace.connection.notConfigured'),
                route: ROUTES.POLICY_ACCOUNTING_XERO_BILL_STATUS_SELECTOR.getRoute(policyID, backTo),
            },
            {
                settings: [SETTING.NON_REIMBURSABLE_ACCOUNT],
                description: translate('workspace.xero.bankAccount'),
                title: nameEntry(page, data?.bankAccounts, nonReimbursableAccount),
                hintText: translate('workspace.xero.bankAccountDescription'),
                route: ROUTES.POLICY_ACCOUNTING_XERO_EXPORT_BANK_ACCOUNT_SELECT.getRoute(policyID, backTo),
            },
        ],
    };
});

/**
 * Passes on the stored exporter as it is, even when undefined. The owner is then only marked, and
 * choosing the owner still saves their address.
 */
export const XeroPreferredExporterSelectPage = exporterPage(XERO, 'XeroPreferredExporterSelectPage', (page) => ({
    exporter: page.config.export?.exporter,
    settings: [SETTING.EXPORTER],
    backTo: getExportRoute(page),
    onChoose: (exporter) => updateXeroExportExporter(page.policyID, exporter),
}));

export const XeroPurchaseBillDateSelectPage = selectionPage(XERO, 'XeroPurchaseBillDateSelectPage', (page) => ({
    ...chooseExportDate(page, BILL_DATES, page.config.export?.billDate),
    title: page.translate('workspace.xero.purchaseBillDate'),
    settings: [SETTING.BILL_DATE],
    backTo: getExportRoute(page),
    onChoose: (date) => updateXeroExportBillDate(page.policyID, date),
}));

export const XeroPurchaseBillStatusSelectorPage = selectionPage(XERO, 'XeroPurchaseBillStatusSelectorPage', (page) => {
    const {config, policyID, translate} = page;
    // Kept whole because onChoose spreads it into the update. With purchase DRAFT and sales
    // AWAITING_PAYMENT stored, picking AWAITING_APPROVAL sends that as purchase with sales still
    // AWAITING_PAYMENT.
    const stored = config.export?.billStatus;
    return {
        title: translate('workspace.xero.purchaseBillStatus'),
        text: translate('workspace.xero.purchaseBillStatusDescription'),
        choices: BILL_STATUSES.map((status) => ({value: status, label: translate(`workspace.xero.purchaseBillStatuses.${status}`)})),
        value: stored?.purchase,
        settings: [SETTING.BILL_STATUS],
        backTo: getExportRoute(page),
        // Sales invoices have a status of their own.
        onChoose: (purchase) => updateXeroExportBillStatus(policyID, {...stored, purchase}),
    };
});

export const XeroBankAccountSelectPage = selectionPage(XERO, 'XeroBankAccountSelectPage', (page) => ({
    ...chooseAccount(page, page.data?.bankAccounts, page.config.export?.nonReimbursableAccount),
    title: page.translate('workspace.xero.bankAccount'),
    text: page.translate('workspace.xero.bankAccountDescription'),
    settings: [SETTING.NON_REIMBURSABLE_ACCOUNT],
    backTo: getExportRoute(page),
    // Nothing here compares the new ID with the stored one. The page test still expects no request
    // when the current account is picked again, and '2' to be sent when Savings replaces account
    // '1'.
    onChoose: (id) => updateXeroExportNonReimbursableAccount(page.policyID, id),
}));
