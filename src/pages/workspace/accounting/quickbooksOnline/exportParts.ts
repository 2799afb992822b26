/*
 * Holds the routes and small checks that the pages of the export settings have in common. Each
 * helper takes the page and picks from it what it needs. The three route helpers pass `backTo`
 * along, so a caller that opened the export settings from elsewhere is not forgotten on the way
 * between pages.
 */
import {CONST} from '@/CONST';
import {isPolicyFeatureEnabled} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {ConnectionPage} from '../kinds';
import type {CompanyCardDestination, OutOfPocketDestination} from './accounts';

const {QBO} = CONST.POLICY.CONNECTIONS.NAME;

export type Page = ConnectionPage<typeof QBO>;

export const getExportRoute = ({policyID, backTo}: Page) => ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT.getRoute(policyID, backTo);
export const getOutOfPocketRoute = ({policyID, backTo}: Page) =>
    ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES.getRoute(policyID, backTo);
export const getCompanyCardRoute = ({policyID, backTo}: Page) =>
    ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT.getRoute(policyID, backTo);

export const areLocationsTags = ({config}: Page) => config.syncLocations === CONST.INTEGRATION_ENTITY_MAP_TYPES.TAG;
export const areTaxesOn = ({policy}: Page) => isPolicyFeatureEnabled(policy, CONST.POLICY.MORE_FEATURES.ARE_TAXES_ENABLED);

/**
 * Without a destination the text is that for "not configured"; with `check` the key becomes
 * `workspace.qbo.accounts.check`.
 */
export const nameDestination = ({translate}: Page, destination: CompanyCardDestination | OutOfPocketDestination | undefined) =>
    translate(destination ? `workspace.qbo.accounts.${destination}` : 'workspace.connection.notConfigured');
