/*
 * Supplies the general accounting texts: connect and disconnect prompts, sync wording, import
 * types and system names. Most functions take a connection identifier and look up its readable
 * name in friendlyNames, usually through nameConnection, which has a neutral fallback. syncError
 * compares the identifier with NAME instead and returns whole sentences.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type allows a lookup by any string and makes the compiler treat a miss as undefined,
 * hence the fallbacks below.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * With || an empty name is replaced as well as a missing one.
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'this integration';

export const accounting = {
    accounts: 'Chart of accounts',
    autoSync: 'Auto-sync',
    autoSyncDescription: ({connectionName}: {connectionName: string}) => `Ledgerra syncs with ${nameConnection(connectionName)} every day.`,
    // Gives an empty string for an unknown connection, not the neutral wording, so a caller can
    // tell that no name was found.
    connectionName: ({connectionName}: {connectionName: string}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}: {connectionName: string}) => `Connect ${nameConnection(connectionName)}`,
    connectPrompt: ({connectionName}: {connectionName: string}) =>
        `Are you sure you want to connect ${nameConnection(connectionName)}? This will remove any existing accounting connections.`,
    disconnect: 'Disconnect',
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}: {connectionName: string; accountingAdvancedSettingsLink: string}) =>
        html`<muted-text-label>To use continuous reconciliation, please turn on <a href="${accountingAdvancedSettingsLink}">auto-sync</a> for ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Enter your credentials',
    import: 'Import',
    importAsCategory: 'Imported as categories',
    importTypes: {
        TAG: 'Imported as tags',
        REPORT_FIELD: 'Imported as report fields',
        DEFAULT: 'Not imported',
        NONE: 'Not imported',
        NETSUITE_DEFAULT: 'NetSuite employee default',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Not imported',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Reinstall connector',
    sap: 'SAP',
    setup: 'Connect',
    syncNow: 'Sync now',
    xero: 'Xero',
    syncError: ({connectionName}: {connectionName: string}) => {
        switch (connectionName) {
            case NAME.QBO:
                return "Can't connect to QuickBooks Online";
            case NAME.XERO:
                return "Can't connect to Xero";
            case NAME.NETSUITE:
                return "Can't connect to NetSuite";
            case NAME.QBD:
                return "Can't connect to QuickBooks Desktop";
            // Also reached by connections that have a friendly name but no case above; a system is
            // named here only once it has its own case.
            default:
                return "Can't connect to integration";
        }
    },
    // Without an argument the name defaults to an empty string, which goes through the same lookup
    // and fallback.
    disconnectPrompt: ({connectionName = ''}: {connectionName?: string} = {}) => `Are you sure you want to disconnect ${nameConnection(connectionName)}?`,
};
