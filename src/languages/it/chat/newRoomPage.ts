/*
 * Italian texts for creating and renaming rooms, with the errors for a name that is taken,
 * reserved or badly formed. Visibility values appear twice, as option labels and as keys ending in
 * Description.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Nuova stanza',
    groupName: 'Nome del gruppo',
    roomName: 'Nome della stanza',
    visibility: 'Visibilità',
    restrictedDescription: 'Le persone del tuo workspace possono trovare questa stanza',
    privateDescription: 'Le persone invitate in questa stanza possono trovarla',
    publicDescription: 'Chiunque può trovare questa stanza',
    public_announceDescription: 'Chiunque può trovare questa stanza',
    createRoom: 'Crea stanza',
    roomAlreadyExistsError: 'Esiste già una stanza con questo nome',
    // The reserved name opens the sentence exactly as passed, including any leading "#".
    roomNameReservedError: ({reservedName}) => `${reservedName} è una stanza predefinita in tutti i workspace. Scegli un altro nome.`,
    roomNameInvalidError: 'I nomi delle stanze possono contenere solo lettere minuscole, numeri e trattini.',
    pleaseEnterRoomName: 'Inserisci il nome della stanza',
    pleaseSelectWorkspace: 'Seleziona un workspace',
    // The actor is optional and brings its own trailing space, so no gap is left without one.
    // "Ada" renaming a room from "a" to "b" gives: Ada ha rinominato questa stanza in "b"
    // (precedentemente "a").
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${isExpenseReport ? 'rinominato in' : 'ha rinominato questa stanza in'} "${newName}" (precedentemente "${oldName}")`,
    // Names just the new room, unlike renamedRoomAction, which keeps the old name too.
    roomRenamedTo: ({newName}) => `Stanza rinominata in ${newName}`,
    social: 'social',
    selectAWorkspace: 'Seleziona un workspace',
    growlMessageOnRenameError: 'Non siamo riusciti a rinominare la stanza. Controlla la connessione e riprova.',
    visibilityOptions: {
        restricted: 'Workspace',
        private: 'Privata',
        public: 'Pubblica',
        public_announce: 'Annunci pubblici',
    },
};
