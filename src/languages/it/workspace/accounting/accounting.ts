/*
 * Provides the Italian texts for linking a workspace to an accounting system, synchronizing it and
 * disconnecting it. Most sentences receive a connection's internal name and look up its readable
 * form in the table from CONST, with a generic phrase as the fallback.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type lets an arbitrary string serve as a key and makes the compiler treat a missing
 * name as possible. It is the same object, not a copy.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * An unknown or empty name becomes "questa integrazione", so the sentences still read well. It is
 * private to this module: connection.ts imports its nameConnection from overview/common, so a
 * change here does not reach those texts.
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'questa integrazione';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Piano dei conti',
    autoSync: 'Sincronizzazione automatica',
    autoSyncDescription: ({connectionName}) => `Ledgerra si sincronizza con ${nameConnection(connectionName)} ogni giorno.`,
    // Returns the bare label, so an unknown connection yields an empty string and not the generic
    // phrase, which would only fit inside a sentence.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `Collega ${nameConnection(connectionName)}`,
    connectPrompt: ({connectionName}) => `Vuoi davvero collegare ${nameConnection(connectionName)}? Le connessioni contabili esistenti saranno rimosse.`,
    disconnect: 'Disconnetti',
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Per usare la riconciliazione continua, attiva la <a href="${accountingAdvancedSettingsLink}">sincronizzazione automatica</a> per ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Inserisci le tue credenziali',
    import: 'Importa',
    importAsCategory: 'Importato come categorie',
    importTypes: {
        TAG: 'Importato come tag',
        REPORT_FIELD: 'Importato come campi del report',
        DEFAULT: 'Non importato',
        NONE: 'Non importato',
        NETSUITE_DEFAULT: 'Valore predefinito del dipendente in NetSuite',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Non importato',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Reinstalla connettore',
    sap: 'SAP',
    setup: 'Collega',
    syncNow: 'Sincronizza ora',
    xero: 'Xero',
    // Four connections have their own sentence; the others, including new ones until a case is
    // added, get the general one.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'Impossibile connettersi a QuickBooks Online';
            case NAME.XERO:
                return 'Impossibile connettersi a Xero';
            case NAME.NETSUITE:
                return 'Impossibile connettersi a NetSuite';
            case NAME.QBD:
                return 'Impossibile connettersi a QuickBooks Desktop';
            default:
                return "Impossibile connettersi all'integrazione";
        }
    },
    // Both defaults let it be called with no argument at all, which would otherwise fail while
    // destructuring.
    disconnectPrompt: ({connectionName = ''} = {}) => `Sei sicuro di voler disconnettere ${nameConnection(connectionName)}?`,
};
