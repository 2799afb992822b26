/*
 * Supplies the Italian texts that workspace pages have in common, and exports nameConnection,
 * which turns the key of an accounting connection into its readable name. Two of the texts,
 * exportIntegrationSelected and lastSyncDate, pass their connectionName through it, so their
 * callers can hand over the key.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The wider type allows a lookup with any string and marks the result as possibly undefined, which
 * makes a fallback necessary. An unknown key is then shown as it stands.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Contabilità',
    // Inserts the name without a lookup, so what the caller passes is what the user reads.
    authenticationError: (connectionName) => `Impossibile connettersi a ${connectionName} a causa di un errore di autenticazione.`,
    categories: 'Categorie',
    createNewConnection: 'Crea nuova connessione',
    customField1: 'Campo personalizzato 1',
    customField2: 'Campo personalizzato 2',
    delete: 'Elimina workspace',
    distanceRates: 'Tariffe distanza',
    duplicateWorkspace: 'Duplica workspace',
    exportIntegrationSelected: ({connectionName}) => `Esporta in ${nameConnection(connectionName)}`,
    goToWorkspace: 'Vai al workspace',
    invoices: 'Fatture',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - Ultima sincronizzazione ${formattedDate}`,
    learnMore: 'Scopri di più',
    markAsEntered: 'Segna come inserito a mano',
    markAsExported: 'Segna come esportato',
    members: 'Membri',
    notAuthorized: 'Non hai accesso a questa pagina. Se vuoi entrare in questo workspace, chiedi al titolare di aggiungerti come membro.',
    perDiem: 'Diaria',
    planType: 'Tipo di piano',
    policyExpenseChatName: ({displayName}) => `Spese di ${displayName}`,
    profile: 'Panoramica',
    reportFields: 'Campi del report',
    reports: 'Report',
    reuseExistingConnection: 'Riutilizza connessione esistente',
    // The argument may be left out entirely: the default {} leaves role undefined, which ends in
    // the default case.
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Amministratore';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Revisore';
            // Catches every role other than ADMIN and AUDITOR, so a newly added role reads
            // "Membro" until it gets a case of its own.
            default:
                return 'Membro';
        }
    },
    rules: 'Regole',
    unavailable: 'Workspace non disponibile',
    // Here other is itself a function that receives the count later: 3 gives "3 selezionati".
    selected: () => ({one: '1 selezionato', other: (count) => `${count} selezionati`}),
    setAsDefault: 'Imposta come workspace predefinito',
    subscription: 'Abbonamento',
    tags: 'Tag',
    taxes: 'Imposte',
    workflows: 'Flussi di lavoro',
    workspace: 'Workspace',
    workspaceName: 'Nome del workspace',
    workspaceOwner: 'Titolare',
    workspaceType: 'Tipo di workspace',
};
