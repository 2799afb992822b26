/*
 * Supplies the German words shared across workspace pages, such as section names, roles, sync
 * status and selection counts. It also exports nameConnection, which the export and last-sync
 * texts use to turn a connection's key into a readable name.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The wider type allows lookup with any string and admits that the result may be undefined. That
 * is what makes the fallback in nameConnection necessary: an unlisted key is shown as it is.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Buchhaltung',
    // Prints the name exactly as passed, without going through nameConnection.
    authenticationError: (connectionName) => `Verbindung mit ${connectionName} wegen eines Authentifizierungsfehlers nicht möglich.`,
    categories: 'Kategorien',
    createNewConnection: 'Neue Verbindung erstellen',
    customField1: 'Benutzerdefiniertes Feld 1',
    customField2: 'Benutzerdefiniertes Feld 2',
    delete: 'Workspace löschen',
    distanceRates: 'Entfernungssätze',
    duplicateWorkspace: 'Workspace duplizieren',
    // Takes the connection's key, not its display name; nameConnection does the conversion.
    exportIntegrationSelected: ({connectionName}) => `Nach ${nameConnection(connectionName)} exportieren`,
    goToWorkspace: 'Zum Workspace',
    invoices: 'Rechnungen',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} – zuletzt synchronisiert ${formattedDate}`,
    learnMore: 'Mehr erfahren',
    markAsEntered: 'Als manuell eingegeben markieren',
    markAsExported: 'Als exportiert markieren',
    members: 'Mitglieder',
    notAuthorized:
        'Du hast keinen Zugriff auf diese Seite. Wenn du diesem Workspace beitreten möchtest, bitte die Person, der er gehört, dich als Mitglied hinzuzufügen.',
    perDiem: 'Tagespauschale',
    planType: 'Tariftyp',
    policyExpenseChatName: ({displayName}) => `Ausgaben von ${displayName}`,
    profile: 'Übersicht',
    reportFields: 'Berichtsfelder',
    reports: 'Berichte',
    reuseExistingConnection: 'Bestehende Verbindung wiederverwenden',
    // The empty default object lets callers omit the argument altogether. A missing role, or one
    // other than admin and auditor, ends up as "Mitglied", so a new role needs its own case to get
    // its own name.
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Admin';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Prüfer';
            default:
                return 'Mitglied';
        }
    },
    rules: 'Regeln',
    unavailable: 'Nicht verfügbarer Workspace',
    // The singular is fixed, while the other form receives the count later: 3 gives "3
    // ausgewählt".
    selected: () => ({one: '1 ausgewählt', other: (count) => `${count} ausgewählt`}),
    setAsDefault: 'Als Standard-Workspace festlegen',
    subscription: 'Abonnement',
    tags: 'Tags',
    taxes: 'Steuern',
    workflows: 'Workflows',
    workspace: 'Workspace',
    workspaceName: 'Workspace-Name',
    workspaceOwner: 'Inhaber:in',
    workspaceType: 'Workspace-Typ',
};
