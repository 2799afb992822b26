/*
 * Supplies the French texts shared by the accounting integrations and turns connection codes into
 * product names. Most sentences get their name from nameConnection, which falls back to a general
 * phrase, while syncError matches the code against the constants.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type allows a lookup by any string and makes the compiler treat a miss as undefined,
 * so the fallbacks below are required.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * The || also replaces an empty name, so a sentence never ends up with a gap. An unknown code
 * gives "Connecter cette intégration" in connectTitle.
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'cette intégration';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: 'Plan comptable',
    autoSync: 'Synchronisation automatique',
    autoSyncDescription: ({connectionName}) => `Ledgerra se synchronise chaque jour avec ${nameConnection(connectionName)}.`,
    // Returns an empty string for an unknown code instead of the general phrase, since here the
    // name stands alone and not inside a sentence.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `Connecter ${nameConnection(connectionName)}`,
    // Warns that any existing accounting connection is removed, so it belongs before the new
    // connection is made.
    connectPrompt: ({connectionName}) =>
        `Voulez-vous vraiment connecter ${nameConnection(connectionName)} ? Toute connexion comptable existante sera supprimée.`,
    disconnect: 'Déconnecter',
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>Pour utiliser le rapprochement continu, activez la <a href="${accountingAdvancedSettingsLink}">synchronisation automatique</a> pour ${connectionName}.</muted-text-label>`,
    enterCredentials: 'Saisissez vos identifiants',
    import: 'Importer',
    importAsCategory: 'En tant que catégories',
    importTypes: {
        TAG: 'En tant que tags',
        REPORT_FIELD: 'En tant que champs de rapport',
        DEFAULT: 'Pas d’importation',
        NONE: 'Pas d’importation',
        NETSUITE_DEFAULT: 'Valeur par défaut de l’employé dans NetSuite',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'Pas d’importation',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'Réinstaller le connecteur',
    sap: 'SAP',
    setup: 'Connecter',
    syncNow: 'Synchroniser maintenant',
    xero: 'Xero',
    // Compares codes, not display names: passing "QuickBooks Online" in place of NAME.QBO's value
    // would miss its case.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'Impossible de se connecter à QuickBooks Online';
            case NAME.XERO:
                return 'Impossible de se connecter à Xero';
            case NAME.NETSUITE:
                return 'Impossible de se connecter à NetSuite';
            case NAME.QBD:
                return 'Impossible de se connecter à QuickBooks Desktop';
            // Covers the connections without a case of their own, so every call returns a
            // sentence.
            default:
                return 'Impossible de se connecter à l’intégration';
        }
    },
    // Both defaults let it be called with no argument or without a name.
    disconnectPrompt: ({connectionName = ''} = {}) => `Êtes-vous sûr de vouloir déconnecter ${nameConnection(connectionName)} ?`,
};
