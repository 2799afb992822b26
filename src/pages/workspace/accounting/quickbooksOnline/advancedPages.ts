/*
 * Builds the advanced settings of QuickBooks Online: the main page with its switches, and the
 * pages it leads to for payment accounts, auto-sync and the accounting method. The builders from
 * kinds get a function that turns the current page state into a description, and changes go out
 * through the update actions. The two account lists are shared, so the name shown in a row and the
 * choices on its selection page come from the same entries.
 */
import {CONST} from '@/CONST';
import {
    updateQuickbooksOnlineAccountingMethod,
    updateQuickbooksOnlineAutoCreateVendor,
    updateQuickbooksOnlineAutoSync,
    updateQuickbooksOnlineCollectionAccountID,
    updateQuickbooksOnlineReimbursementAccountID,
    updateQuickbooksOnlineSyncPeople,
    updateQuickbooksOnlineSyncReimbursedReports,
} from '@/libs/actions/connections/quickbooksOnline';
import {ROUTES} from '@/ROUTES';
import {type ConnectionPage, chooseAccount, chooseMethod, listAutoSyncEntries, nameEntry, selectionPage, settingsPage} from '../kinds';

const {QBO} = CONST.POLICY.CONNECTIONS.NAME;
const {NONE} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

type Page = ConnectionPage<typeof QBO>;

/**
 * Takes no backTo, so the way back to the advanced page drops it.
 */
const getAdvancedRoute = ({policyID}: Page) => ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ADVANCED.getRoute(policyID);

/** The accounts from which bills are paid, and those into which invoices are. */
const listPaymentAccounts = ({data}: Page) => [...(data?.bankAccounts ?? []), ...(data?.creditCards ?? [])];
/**
 * Bank accounts stand first in both lists; what follows them differs, credit cards for bills and
 * other current assets for invoices.
 */
const listCollectionAccounts = ({data}: Page) => [...(data?.bankAccounts ?? []), ...(data?.otherCurrentAssetAccounts ?? [])];

export const QuickbooksAdvancedPage = settingsPage(QBO, 'QuickbooksAdvancedPage', (page) => {
    const {connectionName, config, data, policyID, translate} = page;
    // The first bank account decides whether syncing can be switched on and which account it
    // starts with. Credit cards do not count here, although they can be chosen for bills later:
    // with credit cards alone the switch stays disabled.
    const bankAccount = data?.bankAccounts?.[0];
    // The switch has no flag of its own: it is on as soon as either account ID is set. It is
    // disabled when there is no bank account and syncing is off, so syncing that is already on can
    // still be switched off after the bank accounts are gone.
    const isSyncingPayments = !!config.reimbursementAccountID || !!config.collectionAccountID;
    return {
        title: translate('workspace.connection.advanced'),
        backTo: ROUTES.POLICY_ACCOUNTING.getRoute(policyID),
        entries: [
            {
                settings: ['autoSync', 'accountingMethod'],
                description: translate('workspace.accounting.autoSync'),
                title: translate(config.autoSync?.enabled ? 'workspace.connection.on' : 'workspace.connection.off'),
                route: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC.getRoute(policyID),
            },
            {
                settings: ['syncPeople'],
                title: translate('workspace.connection.inviteEmployees'),
                subtitle: translate('workspace.connection.inviteEmployeesDescription', {connectionName}),
                isActive: !!config.syncPeople,
                onToggle: (isOn) => updateQuickbooksOnlineSyncPeople(policyID, isOn),
            },
            {
                settings: ['autoCreateVendor', 'nonReimbursableBillDefaultVendor'],
                title: translate('workspace.connection.createEntities'),
                subtitle: translate('workspace.connection.createEntitiesDescription', {connectionName}),
                isActive: !!config.autoCreateVendor,
                // Both settings are sent together. Switching on takes the first vendor as the
                // default for bills, even if another was stored: with vendors V1 and V2 and V2
                // stored, V1 is sent. Switching off, or having no vendors, sends NONE.
                onToggle: (isOn) =>
                    updateQuickbooksOnlineAutoCreateVendor(policyID, {
                        autoCreateVendor: isOn,
                        nonReimbursableBillDefaultVendor: (isOn && data?.vendors?.[0]?.id) || NONE,
                    }),
            },
            {
                settings: ['reimbursementAccountID', 'collectionAccountID'],
                title: translate('workspace.connection.syncReimbursedReports'),
                subtitle: bankAccount
                    ? translate('workspace.connection.syncReimbursedReportsDescription', {connectionName})
                    : translate('workspace.connection.noAccountsFoundDescription', {connectionName}),
                isActive: isSyncingPayments,
                disabled: !bankAccount && !isSyncingPayments,
                // Switching on sends the ID of the first bank account; the rows inside then lead
                // to pages where another can be chosen.
                onToggle: (isOn) => updateQuickbooksOnlineSyncReimbursedReports(policyID, (isOn && bankAccount?.id) || ''),
                inside: [
                    {
                        settings: ['reimbursementAccountID'],
                        description: translate('workspace.connection.billPaymentAccount'),
                        title: nameEntry(page, listPaymentAccounts(page), config.reimbursementAccountID),
                        route: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ACCOUNT_SELECTOR.getRoute(policyID),
                    },
                    {
                        settings: ['collectionAccountID'],
                        description: translate('workspace.connection.invoiceCollectionsAccount'),
                        title: nameEntry(page, listCollectionAccounts(page), config.collectionAccountID),
                        route: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_INVOICE_ACCOUNT_SELECTOR.getRoute(policyID),
                    },
                ],
            },
        ],
    };
});

/**
 * The spread comes first so that the title and text below win over any that chooseAccount returns.
 * The whole page is passed as translation parameters, since it carries connectionName.
 */
export const QuickbooksAccountSelectPage = selectionPage(QBO, 'QuickbooksAccountSelectPage', (page) => ({
    ...chooseAccount(page, listPaymentAccounts(page), page.config.reimbursementAccountID),
    title: page.translate('workspace.connection.billPaymentAccount'),
    text: page.translate('workspace.connection.billPaymentAccountDescription', page),
    settings: ['reimbursementAccountID'],
    backTo: getAdvancedRoute(page),
    onChoose: (id) => updateQuickbooksOnlineReimbursementAccountID(page.policyID, id),
}));

/**
 * Works like the bill payment page, but on the collection list and collectionAccountID; both must
 * change together, or the marked choice would come from another setting.
 */
export const QuickbooksInvoiceAccountSelectPage = selectionPage(QBO, 'QuickbooksInvoiceAccountSelectPage', (page) => ({
    ...chooseAccount(page, listCollectionAccounts(page), page.config.collectionAccountID),
    title: page.translate('workspace.connection.invoiceCollectionsAccount'),
    text: page.translate('workspace.connection.invoiceCollectionsAccountDescription', page),
    settings: ['collectionAccountID'],
    backTo: getAdvancedRoute(page),
    onChoose: (id) => updateQuickbooksOnlineCollectionAccountID(page.policyID, id),
}));

/** Card reconciliation leads here too. */
export const QuickbooksAutoSyncPage = settingsPage(QBO, 'QuickbooksAutoSyncPage', (page) => {
    // A backTo in the route wins, and a missing or empty one falls back to the advanced page. It
    // is also handed to the accounting method page, which returns it here, so the way back
    // survives the detour.
    const {backTo, config, policyID, translate} = page;
    return {
        title: translate('workspace.accounting.autoSync'),
        backTo: backTo || getAdvancedRoute(page),
        entries: listAutoSyncEntries(page, {
            isOn: config.autoSync?.enabled,
            onToggle: (isOn) => updateQuickbooksOnlineAutoSync(policyID, isOn),
            method: config.accountingMethod,
            route: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD.getRoute(policyID, backTo),
        }),
    };
});

/**
 * The back route rebuilds the auto-sync address with the same backTo. Coming from card
 * reconciliation, the user goes to auto-sync, to this page, back to auto-sync and from there to
 * reconciliation again.
 */
export const QuickbooksAccountingMethodPage = selectionPage(QBO, 'QuickbooksAccountingMethodPage', (page) => ({
    ...chooseMethod(page, page.config.accountingMethod),
    settings: ['accountingMethod'],
    backTo: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC.getRoute(page.policyID, page.backTo),
    onChoose: (method) => updateQuickbooksOnlineAccountingMethod(page.policyID, method),
}));
