/*
 * Supplies the Spanish texts for the accounting page of a workspace: fixed labels, import results,
 * and prompts or errors built around the name of a connection. Callers pass the internal
 * connection name, and most functions turn it into a readable one through the shared friendlyNames
 * map. The functions differ in what they say when that map has no entry, so each fallback has to
 * fit the grammar of its own sentence.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type lets any string be used as a key and makes a missing entry show up as undefined,
 * which forces each use below to choose a fallback.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * Using || replaces an empty name as well as a missing one. The fallback carries its own
 * determiner, so an unknown name gives "Conectar esta integración".
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'esta integración';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Plan de cuentas',
    autoSync: 'Sincronización automática',
    autoSyncDescription: ({connectionName}) => `Ledgerra se sincroniza con ${nameConnection(connectionName)} todos los días.`,
    // Returns an empty string for an unknown name instead of the generic wording, so the result is
    // a bare name and never a phrase.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `Conectar ${nameConnection(connectionName)}`,
    connectPrompt: ({connectionName}) =>
        `¿Estás seguro de que quieres conectar ${nameConnection(connectionName)}? Se eliminarán las conexiones contables existentes.`,
    disconnect: 'Desconectar',
    // Here connectionName goes into the sentence exactly as passed, without the friendlyNames
    // lookup, so the caller has to supply readable text.
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Para usar la conciliación continua, activa la <a href="${accountingAdvancedSettingsLink}">sincronización automática</a> de ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Introduce tus credenciales',
    import: 'Importar',
    importAsCategory: 'Importado como categorías',
    importTypes: {
        TAG: 'Importado como etiquetas',
        REPORT_FIELD: 'Importado como campos de informe',
        DEFAULT: 'No importado',
        NONE: 'No importado',
        NETSUITE_DEFAULT: 'Valor predeterminado del empleado en NetSuite',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'No importado',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Reinstalar el conector',
    sap: 'SAP',
    setup: 'Conectar',
    syncNow: 'Sincronizar ahora',
    xero: 'Xero',
    // Four systems have a message of their own. Every other name gets the general one, so a new
    // connection still produces a complete sentence before a case is added for it.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'No se puede conectar a QuickBooks Online';
            case NAME.XERO:
                return 'No se puede conectar a Xero';
            case NAME.NETSUITE:
                return 'No se puede conectar a NetSuite';
            case NAME.QBD:
                return 'No se puede conectar a QuickBooks Desktop';
            default:
                return 'No se ha podido conectar a la integración';
        }
    },
    // Both the argument and its connectionName may be left out. A call without arguments looks up
    // the empty default and, with no entry for it, asks about "integración".
    disconnectPrompt: ({connectionName = ''} = {}) => `¿Estás seguro de que quieres desconectar ${friendlyNames[connectionName] || 'integración'}?`,
};
