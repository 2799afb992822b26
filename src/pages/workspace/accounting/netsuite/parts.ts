import {CONST} from '@/CONST';
import {findSelectedBankAccountWithDefaultSelect} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {AccountingEntry} from '@/types';
import {type ConnectionPage, chooseAccount} from '../kinds';

export const NETSUITE = CONST.POLICY.CONNECTIONS.NAME.NETSUITE;

export type Page<Params = unknown> = ConnectionPage<typeof NETSUITE, Params>;

export const getAccountingRoute = ({policyID}: Page) => ROUTES.POLICY_ACCOUNTING.getRoute(policyID);
export const getImportRoute = ({policyID}: Page) => ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT.getRoute(policyID);
export const getExportRoute = ({policyID, backTo}: Page) => ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPORT.getRoute(policyID, backTo);
export const getAdvancedRoute = ({policyID}: Page) => ROUTES.POLICY_ACCOUNTING_NETSUITE_ADVANCED.getRoute(policyID);

/** The company whose books are used. Its country decides on taxes. */
export const findSubsidiary = ({config, data}: Pick<Page, 'config' | 'data'>) =>
    data?.subsidiaryList?.find(({internalID}) => internalID === config.subsidiaryID);

/** The tax accounts of its country. */
export function listTaxAccounts(page: Page): AccountingEntry[] {
    const country = findSubsidiary(page)?.country;
    return page.data?.taxAccountsList?.filter((account) => account.country === country).map(({externalID, name}) => ({id: externalID, name})) ?? [];
}

/** The first account stands in until one has been chosen, so choosing that one is a choice too. */
export function chooseFirstAccount(page: Page, accounts: readonly AccountingEntry[] | undefined, id: string | undefined) {
    const value = findSelectedBankAccountWithDefaultSelect(accounts, id)?.id;
    return {...chooseAccount(page, accounts, value), isDefault: value !== id};
}
