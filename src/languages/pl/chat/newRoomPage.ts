/*
 * Gives the Polish texts for creating and renaming rooms, with their validation errors. Each key
 * under visibilityOptions also occurs at the top level with the suffix Description, so the two
 * sets have to change together.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Nowy pokój',
    groupName: 'Nazwa grupy',
    roomName: 'Nazwa pokoju',
    visibility: 'Widoczność',
    restrictedDescription: 'Osoby z Twojej przestrzeni roboczej mogą znaleźć ten pokój',
    privateDescription: 'Osoby zaproszone do tego pokoju mogą go znaleźć',
    publicDescription: 'Każdy może znaleźć ten pokój',
    public_announceDescription: 'Każdy może znaleźć ten pokój',
    createRoom: 'Utwórz pokój',
    roomAlreadyExistsError: 'Pokój o tej nazwie już istnieje',
    roomNameReservedError: ({reservedName}) => `${reservedName} jest domyślnym pokojem we wszystkich przestrzeniach roboczych. Wybierz inną nazwę.`,
    roomNameInvalidError: 'Nazwy pokojów mogą zawierać wyłącznie małe litery, cyfry i łączniki',
    pleaseEnterRoomName: 'Wprowadź nazwę pokoju',
    pleaseSelectWorkspace: 'Wybierz przestrzeń roboczą',
    // The opening quotation mark belongs to both branch texts and the closing one to the shared
    // tail, so edit them together. The actor prefix brings its own space and vanishes without a
    // name: "Ola", "biuro" and "dom" give "Ola zmienił nazwę tego pokoju na „biuro” (wcześniej
    // „dom”)".
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${isExpenseReport ? 'zmienił nazwę na „' : 'zmienił nazwę tego pokoju na „'}${newName}” (wcześniej „${oldName}”)`,
    roomRenamedTo: ({newName}) => `Pokój został przemianowany na ${newName}`,
    social: 'społecznościowe',
    selectAWorkspace: 'Wybierz przestrzeń roboczą',
    growlMessageOnRenameError: 'Nie można zmienić nazwy pokoju w przestrzeni roboczej. Sprawdź swoje połączenie i spróbuj ponownie.',
    visibilityOptions: {
        restricted: 'Workspace',
        private: 'Prywatne',
        public: 'Publiczne',
        public_announce: 'Publiczne ogłoszenie',
    },
};
