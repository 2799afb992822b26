/*
 * German texts shared by the accounting connections: connecting, syncing, import labels and
 * errors. Functions take the internal connection name and look up its friendly name, with fallback
 * words for a name that isn't listed. The labels in `importTypes` are also read by
 * `netsuiteImport.ts`, which uses them to restore capitals.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type allows a lookup with any string and makes the result possibly undefined, so
 * callers have to provide a fallback.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;
/**
 * The fallback is in the accusative, which "verbinden" and "trennen" need.
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'diese Integration';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Kontenplan',
    autoSync: 'Automatische Synchronisierung',
    // Doesn't use `nameConnection`, because "mit" takes the dative: "dieser Integration" instead
    // of "diese Integration".
    autoSyncDescription: ({connectionName}) => `Ledgerra synchronisiert sich jeden Tag mit ${friendlyNames[connectionName] || 'dieser Integration'}.`,
    // An unknown name gives an empty string here, not the fallback words of `nameConnection`.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `${nameConnection(connectionName)} verbinden`,
    // Warns that connecting removes the existing accounting connections, so the text has to stay
    // in step with that behavior.
    connectPrompt: ({connectionName}) =>
        `Möchtest du ${nameConnection(connectionName)} wirklich verbinden? Dadurch werden alle bestehenden Buchhaltungsverbindungen entfernt.`,
    disconnect: 'Trennen',
    // `connectionName` is shown as passed, without a lookup, so the caller supplies the readable
    // name.
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Um den fortlaufenden Abgleich zu nutzen, aktiviere bitte die <a href="${accountingAdvancedSettingsLink}">automatische Synchronisierung</a> für ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Gib deine Zugangsdaten ein',
    import: 'Importieren',
    importAsCategory: 'Als Kategorien importiert',
    importTypes: {
        TAG: 'Als Tags importiert',
        REPORT_FIELD: 'Als Berichtsfelder importiert',
        DEFAULT: 'Nicht importiert',
        NONE: 'Nicht importiert',
        NETSUITE_DEFAULT: 'NetSuite-Mitarbeiterstandard',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Nicht importiert',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Connector neu installieren',
    sap: 'SAP',
    setup: 'Verbinden',
    syncNow: 'Jetzt synchronisieren',
    xero: 'Xero',
    // Compares internal names, not friendly ones. A connection without its own case, or an
    // undefined name, gets the general text.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'Verbindung mit QuickBooks Online nicht möglich';
            case NAME.XERO:
                return 'Keine Verbindung zu Xero möglich';
            case NAME.NETSUITE:
                return 'Verbindung zu NetSuite nicht möglich';
            case NAME.QBD:
                return 'Verbindung mit QuickBooks Desktop nicht möglich';
            default:
                return 'Verbindung zur Integration kann nicht hergestellt werden';
        }
    },
    // The defaults allow a call with no argument or without a name.
    disconnectPrompt: ({connectionName = ''} = {}) => `Möchten Sie ${nameConnection(connectionName)} wirklich trennen?`,
};
