/*
 * Describes QuickBooks Desktop as one plain object for the accounting screens: how it is named and
 * connected, and which rows lead to its import, export and advanced settings. A row pairs a route
 * with the config fields set behind it.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import {ConnectToQuickbooksDesktopFlow} from '../connect/setUpPageFlows';
import type {AccountingSystem} from '../types';

const CONFIG = CONST.QUICKBOOKS_DESKTOP_CONFIG;

/**
 * The getRoute functions are handed over uncalled, so whoever reads this object supplies their
 * arguments. Each config constant is listed under one row; a new setting has to join the list of
 * the row whose pages change it, or that row will not know of it.
 */
export const quickbooksDesktop: AccountingSystem = {
    name: CONST.POLICY.CONNECTIONS.NAME.QBD,
    icon: 'QBDSquare',
    ConnectFlow: ConnectToQuickbooksDesktopFlow,
    upgrade: CONST.UPGRADE_FEATURE_INTRO_MAPPING.quickbooksDesktop,
    getAutoSyncRoute: ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION_QUICKBOOKS_DESKTOP_AUTO_SYNC.getRoute,
    rows: [
        {
            text: 'workspace.connection.import',
            icon: 'Download',
            getRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_IMPORT.getRoute,
            settings: [CONFIG.ENABLE_NEW_CATEGORIES, CONFIG.MAPPINGS.CLASSES, CONFIG.MAPPINGS.CUSTOMERS, CONFIG.IMPORT_ITEMS],
        },
        {
            text: 'workspace.connection.export',
            icon: 'Send',
            getRoute: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT.getRoute,
            settings: [
                CONFIG.EXPORTER,
                CONFIG.EXPORT_DATE,
                CONFIG.REIMBURSABLE,
                CONFIG.REIMBURSABLE_ACCOUNT,
                CONFIG.NON_REIMBURSABLE,
                CONFIG.NON_REIMBURSABLE_ACCOUNT,
                CONFIG.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR,
                CONFIG.MARK_CHECKS_TO_BE_PRINTED,
            ],
        },
        {
            text: 'workspace.connection.advanced',
            icon: 'Gear',
            getRoute: ROUTES.WORKSPACE_ACCOUNTING_QUICKBOOKS_DESKTOP_ADVANCED.getRoute,
            settings: [CONFIG.AUTO_SYNC, CONFIG.ACCOUNTING_METHOD, CONFIG.SHOULD_AUTO_CREATE_VENDOR],
        },
    ],
};
