/*
 * Holds the German texts for creating a room, choosing its visibility and renaming it. The four
 * visibility keys occur twice, as names under visibilityOptions and as the start of the
 * description keys, so a new visibility needs both.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Neuer Raum',
    groupName: 'Gruppenname',
    roomName: 'Raumname',
    visibility: 'Sichtbarkeit',
    restrictedDescription: 'Personen in deinem Workspace können diesen Raum finden',
    privateDescription: 'Nur eingeladene Personen können diesen Raum finden',
    publicDescription: 'Alle können diesen Raum finden',
    public_announceDescription: 'Alle können diesen Raum finden',
    createRoom: 'Raum erstellen',
    roomAlreadyExistsError: 'Ein Raum mit diesem Namen existiert bereits',
    roomNameReservedError: ({reservedName}) => `${reservedName} ist ein Standardraum in allen Workspaces. Bitte wähle einen anderen Namen.`,
    roomNameInvalidError: 'Raumnamen dürfen nur Kleinbuchstaben, Zahlen und Bindestriche enthalten.',
    pleaseEnterRoomName: 'Bitte gib einen Raumnamen ein',
    pleaseSelectWorkspace: 'Bitte wähle einen Workspace aus',
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) => {
        // The space belongs to the actor and not to the sentence, so a missing or empty name
        // leaves no gap at the start: the room text then begins directly with "hat diesen Raum".
        const actor = actorName ? `${actorName} ` : '';
        return isExpenseReport
            ? `${actor}wurde umbenannt in „${newName}“ (zuvor „${oldName}“)`
            : `${actor}hat diesen Raum in „${newName}“ umbenannt (zuvor „${oldName}“)`;
    },
    roomRenamedTo: ({newName}) => `Raum umbenannt in ${newName}`,
    social: 'sozial',
    selectAWorkspace: 'Workspace auswählen',
    growlMessageOnRenameError: 'Der Raum konnte nicht umbenannt werden. Bitte prüfe deine Verbindung und versuche es erneut.',
    visibilityOptions: {
        restricted: 'Workspace',
        private: 'Privat',
        public: 'Öffentlich',
        public_announce: 'Öffentliche Ankündigung',
    },
};
