/*
 * Describes Xero to the code that handles accounting systems in general: how to connect it, where
 * its auto-sync page is and which rows lead to its settings. Each row ties a route to the settings
 * edited behind it, so a setting added to one of those pages belongs in the matching row too. The
 * texts are translation keys, and the routes are functions still to be called with a policy ID.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {ConnectToXeroFlow} from '../connect/ConnectToXeroFlow';
import type {AccountingSystem} from '../types';
import {listTrackingSettings} from './trackingCategories';

const CONFIG = CONST.XERO_CONFIG;

/**
 * Finds the tenant whose ID matches the stored one: with T1 stored and tenants T1 Festival and T2
 * Shop, the result is Festival. A missing connection, config, tenant list or match gives
 * undefined.
 */
function getOrganization({connections}: Policy): string | undefined {
    const {config, data} = connections?.xero ?? {};
    return data?.tenants?.find(({id}) => id === config?.tenantID)?.name;
}

export const xero: AccountingSystem = {
    name: CONST.POLICY.CONNECTIONS.NAME.XERO,
    icon: 'XeroSquare',
    ConnectFlow: ConnectToXeroFlow,
    getAutoSyncRoute: ROUTES.POLICY_ACCOUNTING_XERO_AUTO_SYNC.getRoute,
    rows: [
        {
            text: 'workspace.connection.organization',
            icon: 'Building',
            getRoute: ROUTES.POLICY_ACCOUNTING_XERO_ORGANIZATION.getRoute,
            settings: [CONFIG.TENANT_ID],
            getValue: getOrganization,
        },
        {
            text: 'workspace.connection.import',
            icon: 'Download',
            getRoute: ROUTES.POLICY_ACCOUNTING_XERO_IMPORT.getRoute,
            // A function, unlike the fixed lists of the other rows, because the tracking settings
            // depend on the policy.
            settings: (policy) => [CONFIG.ENABLE_NEW_CATEGORIES, CONFIG.IMPORT_CUSTOMERS, CONFIG.IMPORT_TAX_RATES, ...listTrackingSettings(policy)],
        },
        {
            text: 'workspace.connection.export',
            icon: 'Send',
            getRoute: ROUTES.POLICY_ACCOUNTING_XERO_EXPORT.getRoute,
            settings: [CONFIG.EXPORTER, CONFIG.BILL_DATE, CONFIG.BILL_STATUS, CONFIG.NON_REIMBURSABLE_ACCOUNT],
        },
        {
            text: 'workspace.connection.advanced',
            icon: 'Gear',
            getRoute: ROUTES.POLICY_ACCOUNTING_XERO_ADVANCED.getRoute,
            settings: [
                CONFIG.AUTO_SYNC,
                CONFIG.ACCOUNTING_METHOD,
                CONFIG.SYNC_REIMBURSED_REPORTS,
                CONFIG.REIMBURSEMENT_ACCOUNT_ID,
                CONFIG.INVOICE_COLLECTIONS_ACCOUNT_ID,
            ],
        },
    ],
};
