/*
 * Supplies the Polish labels used across workspace pages, and a helper that turns a connection's
 * key into its display name. The export and last-sync texts go through that helper, so both show a
 * connection under the same name.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Widened to any string key with a possibly undefined value, so the compiler accepts unknown names
 * and expects the fallback below.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

/**
 * Falls back to the key itself when no friendly name is listed, so a new connection still shows
 * something.
 */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Księgowość',
    // Prints the name as passed, without nameConnection, so pass a display name here.
    authenticationError: (connectionName) => `Nie można połączyć się z ${connectionName} z powodu błędu uwierzytelniania.`,
    categories: 'Kategorie',
    createNewConnection: 'Utwórz nowe połączenie',
    customField1: 'Pole niestandardowe 1',
    customField2: 'Pole niestandardowe 2',
    delete: 'Usuń przestrzeń roboczą',
    distanceRates: 'Stawki za dystans',
    duplicateWorkspace: 'Duplikuj przestrzeń roboczą',
    exportIntegrationSelected: ({connectionName}) => `Eksportuj do ${nameConnection(connectionName)}`,
    goToWorkspace: 'Przejdź do przestrzeni roboczej',
    invoices: 'Faktury',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} – ostatnia synchronizacja: ${formattedDate}`,
    learnMore: 'Dowiedz się więcej',
    markAsEntered: 'Oznacz jako wprowadzone ręcznie',
    markAsExported: 'Oznacz jako wyeksportowane',
    members: 'Członkowie',
    notAuthorized: 'Nie masz dostępu do tej strony. Jeśli próbujesz dołączyć do tej przestrzeni roboczej, poproś jej właściciela o dodanie Cię jako członka.',
    perDiem: 'Diety',
    planType: 'Typ planu',
    policyExpenseChatName: ({displayName}) => `Wydatki użytkownika ${displayName}`,
    profile: 'Przegląd',
    reportFields: 'Pola raportu',
    reports: 'Raporty',
    reuseExistingConnection: 'Użyj istniejącego połączenia',
    // The empty default lets it be called with no argument; role is then undefined and the result
    // is "Członek".
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Administrator';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Audytor';
            // Catches every role other than admin and auditor, including a missing or newly added
            // one.
            default:
                return 'Członek';
        }
    },
    rules: 'Reguły',
    unavailable: 'Niedostępna przestrzeń robocza',
    // Returns plural forms rather than a finished text. There is no few form: the wording for 2, 3
    // or 4 sits under other, while 5 takes many and reads "5 zaznaczonych".
    selected: () => ({one: '1 zaznaczone', other: (count) => `${count} zaznaczone`, many: (count) => `${count} zaznaczonych`}),
    setAsDefault: 'Ustaw jako domyślną przestrzeń roboczą',
    subscription: 'Subskrypcja',
    tags: 'Tagi',
    taxes: 'Podatki',
    workflows: 'Przepływy pracy',
    workspace: 'Przestrzeń robocza',
    workspaceName: 'Nazwa przestrzeni roboczej',
    workspaceOwner: 'Właściciel',
    workspaceType: 'Typ przestrzeni roboczej',
};
