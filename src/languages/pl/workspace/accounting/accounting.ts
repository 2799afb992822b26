/*
 * Supplies the Polish texts for linking a workspace to an accounting system, syncing it and
 * disconnecting it. Most functions here take a connection name and turn it into a readable one
 * through a shared lookup table, with a generic phrase as the fallback. syncError works
 * differently: it picks a whole sentence for each system.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * Widened to string keys with a possibly undefined result, so that any connection name can be
 * looked up and the compiler makes each use handle a missing one.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * Falls back to "ta integracja" for a name that is not in the table, so connectTitle then reads
 * "Połącz ta integracja".
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'ta integracja';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Plan kont',
    autoSync: 'Automatyczna synchronizacja',
    autoSyncDescription: ({connectionName}) => `Ledgerra synchronizuje się codziennie z ${nameConnection(connectionName)}.`,
    // Looks the name up directly, so an unknown connection does not get the generic phrase from
    // nameConnection.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `Połącz ${nameConnection(connectionName)}`,
    connectPrompt: ({connectionName}) =>
        `Czy na pewno chcesz połączyć ${nameConnection(connectionName)}? Spowoduje to usunięcie istniejących połączeń księgowych.`,
    disconnect: 'Odłącz',
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Aby korzystać z ciągłego uzgadniania, włącz <a href="${accountingAdvancedSettingsLink}">automatyczną synchronizację</a> dla ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Wprowadź dane logowania',
    import: 'Import',
    importAsCategory: 'Importowane jako kategorie',
    importTypes: {
        TAG: 'Importowane jako tagi',
        REPORT_FIELD: 'Importowane jako pola raportu',
        DEFAULT: 'Nieimportowane',
        NONE: 'Nieimportowane',
        NETSUITE_DEFAULT: 'Domyślne ustawienie pracownika NetSuite',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Nieimportowane',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Zainstaluj łącznik ponownie',
    sap: 'SAP',
    setup: 'Połącz',
    syncNow: 'Synchronizuj teraz',
    xero: 'Xero',
    // Whole sentences are chosen by strict comparison with the connection constants. A name
    // without its own case, such as the one for Sage Intacct, gets the general sentence.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'Nie można połączyć się z QuickBooks Online';
            case NAME.XERO:
                return 'Nie można połączyć z Xero';
            case NAME.NETSUITE:
                return 'Nie można połączyć z NetSuite';
            case NAME.QBD:
                return 'Nie można połączyć z QuickBooks Desktop';
            default:
                return 'Nie można połączyć się z integracją';
        }
    },
    // The defaults allow a call with no argument or with the name left out. They apply to
    // undefined but not to null.
    disconnectPrompt: ({connectionName = ''} = {}) => `Czy na pewno chcesz odłączyć ${nameConnection(connectionName)}?`,
};
