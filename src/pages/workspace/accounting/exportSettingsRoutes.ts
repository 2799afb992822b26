/*
 * Finds the address of a system's export settings through a fixed table from connection name to
 * route, then fills in the policy ID and the way back.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import type {ConnectionName} from '@/types';

const {NAME} = CONST.POLICY.CONNECTIONS;

/**
 * A name without an entry would make the lookup undefined and the getRoute call throw, so a new
 * system needs its line here.
 */
const EXPORT_ROUTES = {
    [NAME.QBO]: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT,
    [NAME.QBD]: ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT,
    [NAME.XERO]: ROUTES.POLICY_ACCOUNTING_XERO_EXPORT,
    [NAME.NETSUITE]: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT,
    [NAME.SAGE_INTACCT]: ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_EXPORT,
};

/** For other areas, which would load all systems by their tables. */
export const getExportSettingsRoute = (name: ConnectionName, policyID: string, backTo: string): string => EXPORT_ROUTES[name].getRoute(policyID, backTo);
