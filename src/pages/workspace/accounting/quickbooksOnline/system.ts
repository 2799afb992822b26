/*
 * Describes QuickBooks Online to the list of accounting systems: its name and icon, the flow that
 * connects it, and the rows that lead to its settings. It holds no state and reads the policy only
 * when `getCompany` is called.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import {ConnectToQuickbooksOnlineFlow} from '../connect/ConnectToQuickbooksOnlineFlow';
import type {AccountingSystem} from '../types';

/**
 * The names of the settings, used below to say which of them belong to which row.
 */
const CONFIG = CONST.QUICKBOOKS_CONFIG;

/**
 * The rows cover import, export and advanced settings, and no setting stands in two of them. A new
 * setting has to be added to the row whose pages change it. The `getRoute` functions are handed
 * over without their route object, so they must work without `this`.
 */
export const quickbooksOnline: AccountingSystem = {
    name: CONST.POLICY.CONNECTIONS.NAME.QBO,
    icon: 'QBOSquare',
    ConnectFlow: ConnectToQuickbooksOnlineFlow,
    // Gives `undefined` when there is no connection, or one without a configuration yet.
    getCompany: ({connections}) => connections?.quickbooksOnline?.config?.companyName,
    getAutoSyncRoute: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC.getRoute,
    rows: [
        {
            text: 'workspace.connection.import',
            icon: 'Download',
            getRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT.getRoute,
            settings: [CONFIG.ENABLE_NEW_CATEGORIES, CONFIG.SYNC_CLASSES, CONFIG.SYNC_CUSTOMERS, CONFIG.SYNC_LOCATIONS, CONFIG.SYNC_TAX],
        },
        {
            text: 'workspace.connection.export',
            icon: 'Send',
            getRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT.getRoute,
            settings: [
                CONFIG.EXPORT,
                CONFIG.EXPORT_DATE,
                CONFIG.REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
                CONFIG.REIMBURSABLE_EXPENSES_ACCOUNT,
                CONFIG.NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
                CONFIG.NON_REIMBURSABLE_EXPENSES_ACCOUNT,
                CONFIG.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR,
                CONFIG.RECEIVABLE_ACCOUNT,
            ],
        },
        {
            text: 'workspace.connection.advanced',
            icon: 'Gear',
            getRoute: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ADVANCED.getRoute,
            settings: [
                CONFIG.AUTO_SYNC,
                CONFIG.ACCOUNTING_METHOD,
                CONFIG.SYNC_PEOPLE,
                CONFIG.AUTO_CREATE_VENDOR,
                CONFIG.REIMBURSEMENT_ACCOUNT_ID,
                CONFIG.COLLECTION_ACCOUNT_ID,
            ],
        },
    ],
};
