/*
 * Describes NetSuite to the accounting page as plain data: its name and icon, how to connect, and
 * one row for each group of settings. A row leads to a page through `getRoute` and names in
 * `settings` what that page and those beneath it change, so that a pending or refused change can
 * be shown on the row. The rules supply the marks for custom segments and lists, whose number
 * depends on the workspace.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import {ConnectToNetSuiteFlow} from '../connect/ConnectToNetSuiteFlow';
import type {AccountingSystem} from '../types';
import {getImportCustomFieldsSettings} from './rules';

const SETTING = CONST.NETSUITE_CONFIG;
const {SYNC_OPTIONS} = SETTING;

/**
 * A setting added to the constants must also be named in exactly one row here; the rules test
 * compares both sides and fails on a gap or a repetition. The `getRoute` functions are handed over
 * detached from their routes, so they can't rely on `this`.
 */
export const netsuite: AccountingSystem = {
    name: CONST.POLICY.CONNECTIONS.NAME.NETSUITE,
    icon: 'NetSuiteSquare',
    ConnectFlow: ConnectToNetSuiteFlow,
    upgrade: CONST.UPGRADE_FEATURE_INTRO_MAPPING.netsuite,
    getAutoSyncRoute: ROUTES.POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC.getRoute,
    rows: [
        {
            text: 'workspace.connection.subsidiary',
            icon: 'Building',
            getRoute: ROUTES.POLICY_ACCOUNTING_NETSUITE_SUBSIDIARY_SELECTOR.getRoute,
            settings: [CONST.NETSUITE_CONFIG.SUBSIDIARY],
            // Gives undefined as long as any step of the path is missing, for example before there
            // is a connection.
            getValue: ({connections}) => connections?.netsuite?.options?.config?.subsidiary,
        },
        {
            text: 'workspace.connection.import',
            icon: 'Download',
            getRoute: ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT.getRoute,
            // A function, since marks exist per entry: with one custom list the row includes
            // `customLists_0`, with two also the mark of the second. A fixed list couldn't follow
            // entries that are added or removed.
            settings: ({connections}) => [
                ...SETTING.IMPORT_FIELDS,
                SYNC_OPTIONS.ENABLE_NEW_CATEGORIES,
                SYNC_OPTIONS.SYNC_TAX,
                SYNC_OPTIONS.CROSS_SUBSIDIARY_CUSTOMERS,
                ...Object.values(SYNC_OPTIONS.CUSTOMER_MAPPINGS),
                ...Object.values(SETTING.IMPORT_CUSTOM_FIELDS).flatMap((kind) => getImportCustomFieldsSettings(kind, connections?.netsuite?.options?.config)),
            ],
        },
        {
            text: 'workspace.connection.export',
            icon: 'Send',
            getRoute: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT.getRoute,
            settings: [
                SETTING.EXPORTER,
                SETTING.EXPORT_DATE,
                SETTING.REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
                SETTING.NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
                SETTING.DEFAULT_VENDOR,
                SETTING.REIMBURSABLE_PAYABLE_ACCOUNT,
                SETTING.PAYABLE_ACCT,
                SETTING.JOURNAL_POSTING_PREFERENCE,
                SETTING.RECEIVABLE_ACCOUNT,
                SETTING.INVOICE_ITEM_PREFERENCE,
                SETTING.INVOICE_ITEM,
                SETTING.TAX_POSTING_ACCOUNT,
                SETTING.PROVINCIAL_TAX_POSTING_ACCOUNT,
                SETTING.ALLOW_FOREIGN_CURRENCY,
                SETTING.EXPORT_TO_NEXT_OPEN_PERIOD,
            ],
        },
        {
            text: 'workspace.connection.advanced',
            icon: 'Gear',
            getRoute: ROUTES.POLICY_ACCOUNTING_NETSUITE_ADVANCED.getRoute,
            settings: [
                SETTING.ACCOUNTING_METHOD,
                SETTING.AUTO_CREATE_ENTITIES,
                SETTING.REIMBURSEMENT_ACCOUNT_ID,
                SETTING.COLLECTION_ACCOUNT,
                SETTING.APPROVAL_ACCOUNT,
                SETTING.CUSTOM_FORM_ID_ENABLED,
                ...Object.values(SETTING.CUSTOM_FORM_ID_TYPE),
                SYNC_OPTIONS.SYNC_REIMBURSED_REPORTS,
                SYNC_OPTIONS.SYNC_PEOPLE,
                SYNC_OPTIONS.EXPORT_REPORTS_TO,
                SYNC_OPTIONS.EXPORT_VENDOR_BILLS_TO,
                SYNC_OPTIONS.EXPORT_JOURNALS_TO,
            ],
        },
    ],
};
