/*
 * Dutch texts for connecting, syncing and disconnecting accounting systems. Callers pass a
 * connection key, and nameConnection turns it into a readable name or a general phrase before it
 * goes into a sentence. Errors work differently: syncError picks a complete sentence by key.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type allows a lookup by an arbitrary string and makes a missing name show up as
 * undefined, so the code below has to handle it.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * An unknown key gives "deze integratie", which still fits in the middle of a sentence. Because of
 * the || operator, an empty name gets the same phrase.
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'deze integratie';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Rekeningschema',
    autoSync: 'Automatisch synchroniseren',
    autoSyncDescription: ({connectionName}) => `Ledgerra synchroniseert elke dag met ${nameConnection(connectionName)}.`,
    // Stands alone as a label, so an unknown key gives an empty string here and not the general
    // phrase.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `${nameConnection(connectionName)} verbinden`,
    // Warns that existing accounting connections are removed, so the user has to learn this before
    // confirming.
    connectPrompt: ({connectionName}) =>
        `Weet je zeker dat je ${nameConnection(connectionName)} wilt verbinden? Bestaande boekhoudkoppelingen worden daarmee verwijderd.`,
    disconnect: 'Verbinding verbreken',
    // Needs the html tag because the link goes into an attribute. The connection name is printed
    // as passed, without a lookup, so callers have to supply the readable name.
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Schakel <a href="${accountingAdvancedSettingsLink}">automatisch synchroniseren</a> in voor ${connectionName} om doorlopende afstemming te gebruiken.</muted-text-label>`,
    enterCredentials: 'Voer je inloggegevens in',
    import: 'Importeren',
    importAsCategory: 'Geïmporteerd als categorieën',
    importTypes: {
        TAG: 'Geïmporteerd als tags',
        REPORT_FIELD: 'Geïmporteerd als rapportvelden',
        DEFAULT: 'Niet geïmporteerd',
        NONE: 'Niet geïmporteerd',
        NETSUITE_DEFAULT: 'Standaard van NetSuite-medewerker',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Niet geïmporteerd',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Connector opnieuw installeren',
    sap: 'SAP',
    setup: 'Verbinden',
    syncNow: 'Nu synchroniseren',
    xero: 'Xero',
    // Compares against the connection keys, not the readable names. A system without its own case
    // gets the general message.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'Kan geen verbinding maken met QuickBooks Online';
            case NAME.XERO:
                return 'Kan geen verbinding maken met Xero';
            case NAME.NETSUITE:
                return 'Kan geen verbinding maken met NetSuite';
            case NAME.QBD:
                return 'Kan geen verbinding maken met QuickBooks Desktop';
            default:
                return 'Kan geen verbinding maken met integratie';
        }
    },
    // Both defaults are needed: the outer one allows a call without an argument, the inner one an
    // object without a name. A key with no entry then reads "de verbinding met deze integratie".
    disconnectPrompt: ({connectionName = ''} = {}) => `Weet je zeker dat je de verbinding met ${nameConnection(connectionName)} wilt verbreken?`,
};
