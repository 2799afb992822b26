/*
 * Supplies the Spanish text for creating and renaming rooms, including name errors and visibility
 * choices. The callbacks put room names into sentences, and renamedRoomAction also adapts its
 * wording to the actor and the kind of chat.
 */
import type {TranslationTable} from '../../types';

/**
 * Each key of visibilityOptions has a partner ending in Description, so restricted pairs with
 * restrictedDescription; keep both sets in step.
 */
export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Nueva sala',
    groupName: 'Nombre del grupo',
    roomName: 'Nombre de la sala',
    visibility: 'Visibilidad',
    restrictedDescription: 'Las personas de tu espacio de trabajo pueden encontrar esta sala',
    privateDescription: 'Las personas invitadas a esta sala pueden encontrarla',
    publicDescription: 'Cualquiera puede encontrar esta sala',
    public_announceDescription: 'Cualquiera puede encontrar esta sala',
    createRoom: 'Crear sala',
    roomAlreadyExistsError: 'Ya existe una sala con este nombre',
    roomNameReservedError: ({reservedName}) => `${reservedName} es una sala predeterminada en todos los espacios de trabajo. Elige otro nombre.`,
    roomNameInvalidError: 'Los nombres de las salas solo pueden contener letras minúsculas, números y guiones.',
    pleaseEnterRoomName: 'Escribe el nombre de la sala',
    pleaseSelectWorkspace: 'Selecciona un espacio de trabajo',
    // The trailing space belongs to actorName, so without an actor the text starts at the verb.
    // Actor 'Ana', newName 'viajes' and oldName 'ocio' give 'Ana cambió el nombre de la sala a
    // "viajes" (previamente "ocio")'; for an expense report 'de la sala' is left out.
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${isExpenseReport ? 'cambió el nombre a' : 'cambió el nombre de la sala a'} "${newName}" (previamente "${oldName}")`,
    roomRenamedTo: ({newName}) => `Sala renombrada a ${newName}`,
    social: 'social',
    selectAWorkspace: 'Seleccionar un espacio de trabajo',
    growlMessageOnRenameError: 'No hemos podido cambiar el nombre de la sala. Comprueba tu conexión e inténtalo de nuevo.',
    visibilityOptions: {
        restricted: 'Espacio de trabajo',
        private: 'Privada',
        public: 'Pública',
        public_announce: 'Anuncio público',
    },
};
