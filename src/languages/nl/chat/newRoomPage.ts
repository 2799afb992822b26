/*
 * Texts for creating and renaming chat rooms. Each key in `visibilityOptions` has a matching
 * description whose key adds `Description`, as with `restricted` and `restrictedDescription`, so a
 * new visibility needs both.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Nieuwe ruimte',
    groupName: 'Groepsnaam',
    roomName: 'Naam van ruimte',
    visibility: 'Zichtbaarheid',
    restrictedDescription: 'Mensen in je werkruimte kunnen deze ruimte vinden',
    privateDescription: 'Mensen die voor deze ruimte zijn uitgenodigd, kunnen de ruimte vinden',
    publicDescription: 'Iedereen kan deze ruimte vinden',
    public_announceDescription: 'Iedereen kan deze ruimte vinden',
    createRoom: 'Ruimte maken',
    roomAlreadyExistsError: 'Er bestaat al een kamer met deze naam',
    // Puts the refused name first, exactly as given, so the user sees which name is taken.
    roomNameReservedError: ({reservedName}) => `${reservedName} is een standaardruimte in alle werkruimten. Kies alstublieft een andere naam.`,
    roomNameInvalidError: 'Ruimtenamen mogen alleen kleine letters, cijfers en koppeltekens bevatten',
    pleaseEnterRoomName: 'Voer een kamernaam in',
    pleaseSelectWorkspace: 'Selecteer een workspace',
    // Both optional parts are settled inside the template. Without `actorName` its trailing space
    // disappears too, so the text does not begin with a blank. For an expense report, "B"
    // replacing "A" with no actor gives: hernoemd naar "B" (voorheen "A").
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${isExpenseReport ? 'hernoemd naar' : 'heeft deze kamer hernoemd naar'} "${newName}" (voorheen "${oldName}")`,
    // Shorter form that leaves out both the actor and the old name.
    roomRenamedTo: ({newName}) => `Kamer hernoemd naar ${newName}`,
    social: 'sociaal',
    selectAWorkspace: 'Selecteer een workspace',
    growlMessageOnRenameError: 'Kan werkruimtechat niet hernoemen. Controleer je verbinding en probeer het opnieuw.',
    visibilityOptions: {
        restricted: 'Werkruimte',
        private: 'Privé',
        public: 'Openbaar',
        public_announce: 'Openbare aankondiging',
    },
};
