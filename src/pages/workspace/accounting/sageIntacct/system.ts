/*
 * Describes Sage Intacct to the accounting page: how it is connected, which company and entity are
 * in use, and which rows lead to its pages. `findSystem` finds this object by its `name`, and the
 * page gets everything through it. The functions read from the policy they are given and cope with
 * a missing connection. Each mark belongs to exactly one row, which a test compares with the
 * constants.
 */
import {CONST} from '@/CONST';
import {getDimensionKey, getDimensions} from '@/libs/actions/connections/sageIntacctDimensions';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {ConnectToSageIntacctFlow} from '../connect/setUpPageFlows';
import type {AccountingSystem} from '../types';

const CONFIG = CONST.SAGE_INTACCT_CONFIG;

/**
 * The config holds only the ID, so the name comes from the entities that were read. An ID that
 * isn't among them gives undefined, not the ID itself.
 */
function getEntity({connections}: Policy): string | undefined {
    const {config, data} = connections?.intacct ?? {};
    return data?.entities?.find(({id}) => id === config?.entity)?.name;
}

export const sageIntacct: AccountingSystem = {
    name: CONST.POLICY.CONNECTIONS.NAME.SAGE_INTACCT,
    icon: 'IntacctSquare',
    ConnectFlow: ConnectToSageIntacctFlow,
    getCompany: ({connections}) => connections?.intacct?.config?.credentials?.companyID,
    upgrade: CONST.UPGRADE_FEATURE_INTRO_MAPPING.intacct,
    getAutoSyncRoute: ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION_SAGE_INTACCT_AUTO_SYNC.getRoute,
    rows: [
        {
            text: 'workspace.connection.entity',
            icon: 'Building',
            getRoute: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ENTITY.getRoute,
            settings: [CONFIG.ENTITY],
            getValue: getEntity,
            // Hidden while there is nothing to choose from: no connection, no data or an empty
            // list.
            isShown: ({connections}) => !!connections?.intacct?.data?.entities?.length,
        },
        {
            text: 'workspace.connection.import',
            icon: 'Download',
            getRoute: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT.getRoute,
            // A function because user-defined dimensions differ by workspace, and each has a mark
            // of its own. A fixed list would miss them, and a refused dimension would give this
            // row no red dot.
            settings: ({connections}) => [
                ...Object.values(CONFIG.MAPPINGS),
                CONFIG.TAX,
                CONFIG.TAX_SOLUTION_ID,
                ...getDimensions(connections?.intacct?.config).map(({dimension}) => getDimensionKey(dimension)),
            ],
        },
        {
            text: 'workspace.connection.export',
            icon: 'Send',
            getRoute: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_EXPORT.getRoute,
            settings: [
                CONFIG.EXPORTER,
                CONFIG.EXPORT_DATE,
                CONFIG.REIMBURSABLE,
                CONFIG.REIMBURSABLE_VENDOR,
                CONFIG.NON_REIMBURSABLE,
                CONFIG.NON_REIMBURSABLE_ACCOUNT,
                CONFIG.NON_REIMBURSABLE_VENDOR,
                CONFIG.NON_REIMBURSABLE_CREDIT_CARD_VENDOR,
            ],
        },
        {
            text: 'workspace.connection.advanced',
            icon: 'Gear',
            getRoute: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ADVANCED.getRoute,
            settings: [
                CONFIG.AUTO_SYNC_ENABLED,
                CONFIG.ACCOUNTING_METHOD,
                CONFIG.IMPORT_EMPLOYEES,
                CONFIG.APPROVAL_MODE,
                CONFIG.SYNC_REIMBURSED_REPORTS,
                CONFIG.REIMBURSEMENT_ACCOUNT_ID,
            ],
        },
    ],
};
