/*
 * Defines the Xero pages for auto-sync, the accounting method, reimbursed reports and the accounts
 * used for payments and invoices. Each page is built by settingsPage or selectionPage from a
 * callback that turns the page context into a description: texts, entries or choices, the settings
 * concerned and the way back. The advanced page reads the stored config and links to the account
 * selectors and to auto-sync, which in turn links to the method page.
 */
import {CONST} from '@/CONST';
import {
    updateXeroAccountingMethod,
    updateXeroAutoSync,
    updateXeroSyncInvoiceCollectionsAccountID,
    updateXeroSyncReimbursementAccountID,
    updateXeroSyncSyncReimbursedReports,
} from '@/libs/actions/connections/xero';
import {ROUTES} from '@/ROUTES';
import {chooseAccount, chooseMethod, listAutoSyncEntries, nameEntry, selectionPage, settingsPage} from '../kinds';

const {XERO} = CONST.POLICY.CONNECTIONS.NAME;
const SETTING = CONST.XERO_CONFIG;

/**
 * The way back for both account selectors, and for the auto-sync page when it was given no backTo.
 */
const getAdvancedRoute = (policyID: string) => ROUTES.POLICY_ACCOUNTING_XERO_ADVANCED.getRoute(policyID);

export const XeroAdvancedPage = settingsPage(XERO, 'XeroAdvancedPage', (page) => {
    const {connectionName, config, data, policyID, translate} = page;
    // A config without sync gives three undefined values: the switch then reads off, and the
    // account rows show that nothing is configured.
    const {syncReimbursedReports, reimbursementAccountID, invoiceCollectionsAccountID} = config.sync ?? {};
    return {
        title: translate('workspace.connection.advanced'),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            {
                settings: [SETTING.AUTO_SYNC, SETTING.ACCOUNTING_METHOD],
                description: translate('workspace.accounting.autoSync'),
                title: translate(config.autoSync?.enabled ? 'workspace.connection.on' : 'workspace.connection.off'),
                route: ROUTES.POLICY_ACCOUNTING_XERO_AUTO_SYNC.getRoute(policyID),
            },
            {
                settings: [SETTING.SYNC_REIMBURSED_REPORTS],
                title: translate('workspace.connection.syncReimbursedReports'),
                subtitle: translate('workspace.connection.syncReimbursedReportsDescription', {connectionName}),
                isActive: !!syncReimbursedReports,
                // The account row sits under inside, so it belongs to this switch. The page test
                // turns the switch on first and then follows the row.
                onToggle: (isOn) => updateXeroSyncSyncReimbursedReports(policyID, isOn),
                inside: [
                    {
                        settings: [SETTING.REIMBURSEMENT_ACCOUNT_ID],
                        description: translate('workspace.connection.billPaymentAccount'),
                        title: nameEntry(page, data?.bankAccounts, reimbursementAccountID),
                        route: ROUTES.POLICY_ACCOUNTING_XERO_BILL_PAYMENT_ACCOUNT_SELECTOR.getRoute(policyID),
                    },
                ],
            },
            {
                settings: [SETTING.INVOICE_COLLECTIONS_ACCOUNT_ID],
                description: translate('workspace.connection.invoiceCollectionsAccount'),
                title: nameEntry(page, data?.bankAccounts, invoiceCollectionsAccountID),
                route: ROUTES.POLICY_ACCOUNTING_XERO_INVOICE_ACCOUNT_SELECTOR.getRoute(policyID),
            },
        ],
    };
});

/**
 * The spread comes first so that the keys written below it win over any of the same name. The
 * whole page serves as the parameters of the text because it carries connectionName.
 */
export const XeroBillPaymentAccountSelectorPage = selectionPage(XERO, 'XeroBillPaymentAccountSelectorPage', (page) => ({
    ...chooseAccount(page, page.data?.bankAccounts, page.config.sync?.reimbursementAccountID),
    title: page.translate('workspace.connection.billPaymentAccount'),
    text: page.translate('workspace.connection.billPaymentAccountDescription', page),
    settings: [SETTING.REIMBURSEMENT_ACCOUNT_ID],
    backTo: getAdvancedRoute(page.policyID),
    onChoose: (id) => updateXeroSyncReimbursementAccountID(page.policyID, id),
}));

/**
 * Offers the same bank accounts as the bill payment page but marks and saves a different field, so
 * both settings may point to one account.
 */
export const XeroInvoiceAccountSelectorPage = selectionPage(XERO, 'XeroInvoiceAccountSelectorPage', (page) => ({
    ...chooseAccount(page, page.data?.bankAccounts, page.config.sync?.invoiceCollectionsAccountID),
    title: page.translate('workspace.connection.invoiceCollectionsAccount'),
    text: page.translate('workspace.connection.invoiceCollectionsAccountDescription', page),
    settings: [SETTING.INVOICE_COLLECTIONS_ACCOUNT_ID],
    backTo: getAdvancedRoute(page.policyID),
    onChoose: (id) => updateXeroSyncInvoiceCollectionsAccountID(page.policyID, id),
}));

/** Card reconciliation leads here too. */
export const XeroAutoSyncPage = settingsPage(XERO, 'XeroAutoSyncPage', (page) => {
    // A backTo wins over the advanced route and is also handed to the method page, which passes it
    // back here. Without that relay, a visit to the method page would lose the starting point.
    const {backTo, config, policyID, translate} = page;
    return {
        title: translate('workspace.accounting.autoSync'),
        backTo: backTo || getAdvancedRoute(policyID),
        entries: listAutoSyncEntries(page, {
            isOn: config.autoSync?.enabled,
            // Spreading the stored autoSync keeps its other fields in the update. With nothing
            // stored the spread adds nothing, and switching on sends {"enabled":true}.
            onToggle: (enabled) => updateXeroAutoSync(policyID, {...config.autoSync, enabled}),
            method: config.export?.accountingMethod,
            route: ROUTES.POLICY_ACCOUNTING_XERO_ACCOUNTING_METHOD.getRoute(policyID, backTo),
        }),
    };
});

/**
 * The method is stored under config.export, although the page is reached from auto-sync.
 */
export const XeroAccountingMethodPage = selectionPage(XERO, 'XeroAccountingMethodPage', (page) => ({
    ...chooseMethod(page, page.config.export?.accountingMethod),
    settings: [SETTING.ACCOUNTING_METHOD],
    backTo: ROUTES.POLICY_ACCOUNTING_XERO_AUTO_SYNC.getRoute(page.policyID, page.backTo),
    // With no method stored, Accrual is merely marked; choosing it still sends ACCRUAL, so the
    // default becomes a stored value.
    onChoose: (method) => updateXeroAccountingMethod(page.policyID, method),
}));
