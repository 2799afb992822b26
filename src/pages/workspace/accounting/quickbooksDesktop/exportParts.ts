/*
 * Holds the routes and the naming of destinations that the export pages share. The route helpers
 * pass on both the policy ID and `backTo`, so moving between these pages keeps the original way
 * back.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import type {QBDConfig} from '@/types';
import type {ConnectionPage} from '../kinds';

const {QBD} = CONST.POLICY.CONNECTIONS.NAME;

export type Page = ConnectionPage<typeof QBD>;

type ExportSettings = NonNullable<QBDConfig['export']>;

export const getExportRoute = ({policyID, backTo}: Page) => ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT.getRoute(policyID, backTo);
export const getOutOfPocketRoute = ({policyID, backTo}: Page) =>
    ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES.getRoute(policyID, backTo);
export const getCompanyCardRoute = ({policyID, backTo}: Page) =>
    ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT.getRoute(policyID, backTo);

/**
 * Serves both kinds of expenses, as their labels live under the same translation keys; an unset
 * destination reads as not configured.
 */
export const nameDestination = ({translate}: Page, destination: ExportSettings['nonReimbursable'] | ExportSettings['reimbursable']) =>
    translate(destination ? `workspace.qbd.accounts.${destination}` : 'workspace.connection.notConfigured');
