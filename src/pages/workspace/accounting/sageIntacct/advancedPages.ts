/*
 * Defines the advanced settings of Sage Intacct: automatic synchronisation, inviting employees and
 * syncing reimbursed reports. The advanced page shows the stored values and leads to pages for the
 * synchronisation and the payment account. The synchronisation page exists twice, once for this
 * path and once for card reconciliation, built by one factory with different routes. Both lead to
 * the same page for the accounting method, which learns from `backTo` where to return.
 */
import {CONST} from '@/CONST';
import {
    updateSageIntacctAccountingMethod,
    updateSageIntacctApprovalMode,
    updateSageIntacctAutoSync,
    updateSageIntacctImportEmployees,
    updateSageIntacctSyncReimbursedReports,
    updateSageIntacctSyncReimbursementAccountID,
} from '@/libs/actions/connections/sageIntacct';
import {ROUTES} from '@/ROUTES';
import {chooseAccount, chooseMethod, listAutoSyncEntries, nameEntry, selectionPage, settingsPage} from '../kinds';
import {INTACCT} from './parts';

const SETTING = CONST.SAGE_INTACCT_CONFIG;
/**
 * Names this connection in the route of card reconciliation, which takes it as an argument beside
 * the policy.
 */
const {SAGE_INTACCT: ROUTE_NAME} = CONST.POLICY.CONNECTIONS.ROUTE;

/**
 * Combines rows that lead on with switches that save at once. The row for automatic
 * synchronisation also carries the accounting method, because that is chosen on a page further
 * down the same path.
 */
export const SageIntacctAdvancedPage = settingsPage(INTACCT, 'SageIntacctAdvancedPage', (page) => {
    const {config, data, policyID, translate} = page;
    // A configuration without `sync` gives two undefined values instead of an error: the switch is
    // off and no payment account is looked up by a stored ID.
    const {syncReimbursedReports, reimbursementAccountID} = config.sync ?? {};
    return {
        title: translate('workspace.connection.advanced'),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            {
                settings: [SETTING.AUTO_SYNC_ENABLED, SETTING.ACCOUNTING_METHOD],
                description: translate('workspace.sageIntacct.autoSync'),
                title: translate(config.autoSync?.enabled ? 'workspace.connection.on' : 'workspace.connection.off'),
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC.getRoute(policyID),
            },
            {
                settings: [SETTING.IMPORT_EMPLOYEES, SETTING.APPROVAL_MODE],
                title: translate('workspace.sageIntacct.inviteEmployees'),
                subtitle: translate('workspace.sageIntacct.inviteEmployeesDescription'),
                isActive: !!config.importEmployees,
                // One switch drives two settings, so the entry lists both. They are two separate
                // updates with the same value, and switching off takes the approval mode back
                // along with the import.
                onToggle: (isOn) => {
                    updateSageIntacctImportEmployees(policyID, isOn);
                    // Those who come have their managers as approvers.
                    updateSageIntacctApprovalMode(policyID, isOn);
                },
            },
            {
                settings: [SETTING.SYNC_REIMBURSED_REPORTS],
                title: translate('workspace.sageIntacct.syncReimbursedReports'),
                subtitle: translate('workspace.sageIntacct.syncReimbursedReportsDescription'),
                isActive: !!syncReimbursedReports,
                // Only the switch is written here; the payment account nested below it has its own
                // setting and its own page.
                onToggle: (isOn) => updateSageIntacctSyncReimbursedReports(policyID, isOn),
                inside: [
                    {
                        settings: [SETTING.REIMBURSEMENT_ACCOUNT_ID],
                        description: translate('workspace.sageIntacct.paymentAccount'),
                        title: nameEntry(page, data?.bankAccounts, reimbursementAccountID),
                        route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_PAYMENT_ACCOUNT.getRoute(policyID),
                    },
                ],
            },
        ],
    };
});

/**
 * The only things in which the two synchronisation pages differ, apart from their test IDs.
 */
type Ways = {
    /** Where the arrow leads. */
    getBackTo: (policyID: string) => string;
    /** The page itself, for the way back from the choice of the method. */
    getRoute: (policyID: string) => string;
};

/**
 * Builds a synchronisation page for one way in. The page passes its own route to the accounting
 * method page as `backTo`; without it, someone from card reconciliation would return to the page
 * under the advanced settings.
 */
const autoSyncPage = (testID: string, {getBackTo, getRoute}: Ways) =>
    settingsPage(INTACCT, testID, (page) => {
        // The switch and the method come from different parts of the configuration, `autoSync` and
        // `export`, and either part may be missing.
        const {config, policyID, translate} = page;
        return {
            title: translate('workspace.sageIntacct.autoSync'),
            backTo: getBackTo(policyID),
            entries: listAutoSyncEntries(page, {
                settings: {autoSync: SETTING.AUTO_SYNC_ENABLED, method: SETTING.ACCOUNTING_METHOD},
                subtitle: translate('workspace.sageIntacct.autoSyncDescription'),
                isOn: config.autoSync?.enabled,
                onToggle: (isOn) => updateSageIntacctAutoSync(policyID, isOn),
                method: config.export?.accountingMethod,
                route: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ACCOUNTING_METHOD.getRoute(policyID, getRoute(policyID)),
            }),
        };
    });

/**
 * The usual way in, from the advanced page and back to it.
 */
export const SageIntacctAutoSyncPage = autoSyncPage('SageIntacctAutoSyncPage', {
    getBackTo: (policyID) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ADVANCED.getRoute(policyID),
    getRoute: (policyID) => ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC.getRoute(policyID),
});

/** Automatic synchronisation for whoever comes from card reconciliation, and goes back there. */
export const CardReconciliationSageIntacctAutoSyncPage = autoSyncPage('CardReconciliationSageIntacctAutoSyncPage', {
    // The arrow needs the connection's route name as well as the policy, as the reconciliation
    // page is addressed by both.
    getBackTo: (policyID) => ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(policyID, ROUTE_NAME),
    // This page's own route, not the one under the advanced settings, so that the choice of the
    // method returns here.
    getRoute: (policyID) => ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION_SAGE_INTACCT_AUTO_SYNC.getRoute(policyID),
});

/**
 * Serves both synchronisation pages. A given `backTo` wins; if it is missing or empty, the way
 * back is the page under the advanced settings.
 */
export const SageIntacctAccountingMethodPage = selectionPage(INTACCT, 'SageIntacctAccountingMethodPage', (page) => ({
    ...chooseMethod(page, page.config.export?.accountingMethod),
    settings: [SETTING.ACCOUNTING_METHOD],
    backTo: page.backTo || ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC.getRoute(page.policyID),
    // The chosen method is saved as it comes from the list that `chooseMethod` provides.
    onChoose: (method) => updateSageIntacctAccountingMethod(page.policyID, method),
}));

/**
 * Offers the bank accounts from the synced data, with the stored one as the current choice. Title
 * and empty texts follow the spread, so they take the place of any that `chooseAccount` supplies.
 * Without `data` or `sync`, the list or the current choice is simply undefined.
 */
export const SageIntacctPaymentAccountPage = selectionPage(INTACCT, 'SageIntacctPaymentAccountPage', (page) => ({
    ...chooseAccount(page, page.data?.bankAccounts, page.config.sync?.reimbursementAccountID),
    title: page.translate('workspace.sageIntacct.paymentAccount'),
    empty: {
        title: page.translate('workspace.sageIntacct.noAccountsFound'),
        subtitle: page.translate('workspace.sageIntacct.noAccountsFoundDescription'),
    },
    settings: [SETTING.REIMBURSEMENT_ACCOUNT_ID],
    backTo: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ADVANCED.getRoute(page.policyID),
    // Only the ID is stored. The advanced page finds the name for it again in `bankAccounts`.
    onChoose: (accountID) => updateSageIntacctSyncReimbursementAccountID(page.policyID, accountID),
}));
