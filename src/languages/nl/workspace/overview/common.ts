/*
 * Collects the short Dutch texts that many workspace pages share, such as the names of features
 * and roles. It also exports a helper that turns the identifier of an accounting connection into a
 * readable name. The export and synchronisation texts call that helper themselves, so their
 * callers pass the identifier.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The wider type lets any string be used as a key and admits that the result may be undefined.
 * That makes the fallback in nameConnection meaningful: an unknown connection is shown under its
 * own identifier and not as an empty name.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Boekhouding',
    authenticationError: (connectionName) => `Kan geen verbinding maken met ${connectionName} door een authenticatiefout.`,
    categories: 'Categorieën',
    createNewConnection: 'Nieuwe verbinding maken',
    customField1: 'Aangepast veld 1',
    customField2: 'Aangepast veld 2',
    delete: 'Werkruimte verwijderen',
    distanceRates: 'Afstandstarieven',
    duplicateWorkspace: 'Werkruimte dupliceren',
    exportIntegrationSelected: ({connectionName}) => `Exporteren naar ${nameConnection(connectionName)}`,
    goToWorkspace: 'Naar werkruimte',
    invoices: 'Facturen',
    // The date is inserted as text, so the caller formats it first.
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - Laatst gesynchroniseerd ${formattedDate}`,
    learnMore: 'Meer informatie',
    markAsEntered: 'Markeren als handmatig ingevoerd',
    markAsExported: 'Markeren als geëxporteerd',
    members: 'Leden',
    notAuthorized: 'Je hebt geen toegang tot deze pagina. Wil je deelnemen aan deze werkruimte, vraag dan de eigenaar om je als lid toe te voegen.',
    perDiem: 'Dagvergoedingen',
    planType: 'Soort abonnement',
    policyExpenseChatName: ({displayName}) => `Uitgaven van ${displayName}`,
    profile: 'Overzicht',
    reportFields: 'Rapportvelden',
    reports: 'Rapporten',
    reuseExistingConnection: 'Bestaande verbinding gebruiken',
    // The default of an empty object allows a call without arguments; role is then undefined and
    // the switch falls to its last branch.
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Beheerder';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Auditor';
            // Catches ordinary members, a missing role and any role not listed above. A new role
            // is therefore shown as "Lid" until it gets its own case.
            default:
                return 'Lid';
        }
    },
    rules: 'Regels',
    unavailable: 'Werkruimte niet beschikbaar',
    // The plural is a function here, unlike the ready-made strings in other counted texts. This
    // entry receives no count itself, so the number is handed over once the plural form has been
    // chosen: 4 gives "4 geselecteerd".
    selected: () => ({one: '1 geselecteerd', other: (count: number) => `${count} geselecteerd`}),
    setAsDefault: 'Instellen als standaardwerkruimte',
    subscription: 'Abonnement',
    tags: 'Tags',
    taxes: 'Belastingen',
    workflows: 'Workflows',
    workspace: 'Werkruimte',
    workspaceName: 'Naam van werkruimte',
    workspaceOwner: 'Eigenaar',
    workspaceType: 'Type werkruimte',
};
