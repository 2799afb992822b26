import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {
    ConnectionLastSync,
    ConnectionName,
    ErrorFields,
    Maybe,
    PendingAction,
    PendingFields,
    Policy,
    PolicyConnectionSyncProgress,
    PolicyReportField,
    PolicyTag,
    PolicyTagList,
} from '@/types';

const {CONNECTIONS} = CONST.POLICY;

export function getConnectedIntegration(policy: Maybe<Policy>): ConnectionName | undefined {
    return Object.values(CONNECTIONS.NAME).find((name) => !!policy?.connections?.[name]);
}

const ROUTED_CONNECTIONS = ['QBO', 'XERO', 'SAGE_INTACCT', 'NETSUITE', 'QBD'] as const;

/** The connection that an address names. */
export function getConnectionNameFromRouteParam(routeParam: string): ConnectionName | undefined {
    const key = ROUTED_CONNECTIONS.find((name) => CONNECTIONS.ROUTE[name] === routeParam);
    return key && CONNECTIONS.NAME[key];
}

/** How addresses name a connection. */
export function getRouteParamForConnection(connectionName: ConnectionName): string | undefined {
    const key = ROUTED_CONNECTIONS.find((name) => CONNECTIONS.NAME[name] === connectionName);
    return key && CONNECTIONS.ROUTE[key];
}

export function hasAccountingConnections(policy: Maybe<Policy>): boolean {
    return !!getConnectedIntegration(policy);
}

/** Whether a category or tag comes from the accounting system. The others are the workspace's own. */
export function isImportedEntry(policy: Maybe<Policy>, entry: Maybe<Pick<PolicyTag, 'externalID'>>): boolean {
    return !!entry?.externalID && hasAccountingConnections(policy);
}

/** Whether all tags of a list do. Nobody can add to such a list here. */
export function isImportedList(policy: Maybe<Policy>, list: Maybe<PolicyTagList>): boolean {
    const tags = Object.values(list?.tags ?? {});
    return tags.length > 0 && tags.every((tag) => isImportedEntry(policy, tag));
}

/** Whether a report field and its values do. */
export function isImportedField(policy: Maybe<Policy>, field: Maybe<Pick<PolicyReportField, 'externalIDs'>>): boolean {
    return !!field?.externalIDs?.length && hasAccountingConnections(policy);
}

/** Whether the accounting system says which taxes there are. */
export function areTaxesImported(policy: Maybe<Policy>): boolean {
    const {intacct, netsuite, quickbooksOnline, xero} = policy?.connections ?? {};
    return !!(
        intacct?.config?.tax?.syncTax ||
        netsuite?.options?.config?.syncOptions?.syncTax ||
        quickbooksOnline?.config?.syncTax ||
        xero?.config?.importTaxRates
    );
}

/** The connection, unless the accounting system has not let it in. A sync that failed for another reason leaves it valid. */
export function getValidConnectedIntegration(policy: Maybe<Policy>): ConnectionName | undefined {
    return Object.values(CONNECTIONS.NAME).find((name) => {
        const connection = policy?.connections?.[name];
        const isUnverified = name === CONNECTIONS.NAME.NETSUITE && policy?.connections?.netsuite?.verified === false;
        return !!connection && !isUnverified && connection.lastSync?.isConnected !== false && !connection.lastSync?.isAuthenticationError;
    });
}

export function getCurrentConnectionName(policy: Maybe<Policy>): string | undefined {
    const name = getConnectedIntegration(policy);
    return name && CONNECTIONS.NAME_USER_FRIENDLY[name];
}

export function hasIntegrationAutoSync(policy: Maybe<Policy>, name: ConnectionName | undefined): boolean {
    return !!name && !!policy?.connections?.[name]?.config?.autoSync?.enabled;
}

/** The logins in whose names the connections export. */
export function getPreferredExporters(policy: Maybe<Policy>): string[] {
    const {intacct, netsuite, quickbooksDesktop, quickbooksOnline, xero} = policy?.connections ?? {};
    const exporters = [intacct, quickbooksDesktop, quickbooksOnline, xero].map((connection) => connection?.config?.export?.exporter);
    return [...exporters, netsuite?.options?.config?.exporter].filter((login): login is string => !!login);
}

/** A sync that has just finished counts before the workspace's record has heard of it. */
export function getIntegrationLastSuccessfulDate(
    getLocalDateFromDatetime: (datetime: string) => Date,
    connection: Maybe<{lastSyncDate?: string; lastSync?: ConnectionLastSync}>,
    syncProgress?: Maybe<PolicyConnectionSyncProgress>,
): string | undefined {
    const storedDate = connection?.lastSyncDate || connection?.lastSync?.successfulDate;
    if (!storedDate || syncProgress?.stageInProgress !== CONNECTIONS.SYNC_STAGE_NAME.JOB_DONE) {
        return storedDate;
    }
    const finishedAt = getLocalDateFromDatetime(syncProgress.timestamp);
    return finishedAt > getLocalDateFromDatetime(storedDate) ? finishedAt.toISOString() : storedDate;
}

export function getSageIntacctNonReimbursableActiveDefaultVendor(policy: Maybe<Policy>): string | undefined {
    const settings = policy?.connections?.intacct?.config?.export;
    return settings?.nonReimbursable === CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE
        ? settings.nonReimbursableCreditCardChargeDefaultVendor
        : settings?.nonReimbursableVendor;
}

export function settingsPendingAction(settings: readonly string[] | undefined, pendingFields: Maybe<PendingFields>): PendingAction | undefined {
    return settings?.map((setting) => pendingFields?.[setting]).find(Boolean) ?? undefined;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function areSettingsInErrorFields(settings: readonly string[] | undefined, errorFields: Maybe<ErrorFields>): boolean {
    return !!settings?.some((setting) => !isEmptyObject(errorFields?.[setting]));
}
