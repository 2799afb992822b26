/*
 * Supplies the French wording for creating and renaming rooms, including name errors and the
 * choices of visibility.
 */
import type {TranslationTable} from '../../types';

/**
 * Each key of visibilityOptions has a matching description key, such as public_announce and
 * public_announceDescription, so the two must be kept in step.
 */
export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Nouveau salon',
    groupName: 'Nom du groupe',
    roomName: 'Nom du salon',
    visibility: 'Visibilité',
    restrictedDescription: 'Les membres de votre espace de travail peuvent trouver ce salon',
    privateDescription: 'Les personnes invitées dans ce salon peuvent le trouver',
    publicDescription: 'Tout le monde peut trouver ce salon',
    public_announceDescription: 'Tout le monde peut trouver ce salon',
    createRoom: 'Créer le salon',
    roomAlreadyExistsError: 'Un salon porte déjà ce nom',
    // The reserved name opens the sentence exactly as passed.
    roomNameReservedError: ({reservedName}) => `${reservedName} est un salon par défaut de tous les espaces de travail. Veuillez choisir un autre nom.`,
    roomNameInvalidError: 'Le nom d’un salon ne peut contenir que des lettres minuscules, des chiffres et des traits d’union.',
    pleaseEnterRoomName: 'Veuillez saisir un nom de salon',
    pleaseSelectWorkspace: 'Veuillez choisir un espace de travail',
    // Covers rooms and expense reports, which get different sentences.
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) => {
        // The space belongs to the actor part, so the text doesn't begin with a blank when no name
        // is given.
        const actor = actorName ? `${actorName} ` : '';
        // 'Mai' renamed to 'Juin' on an expense report without an actor gives "renommé en « Juin »
        // (anciennement « Mai »)".
        return isExpenseReport
            ? `${actor}renommé en « ${newName} » (anciennement « ${oldName} »)`
            : `${actor}a renommé cette salle en « ${newName} » (auparavant « ${oldName} »)`;
    },
    roomRenamedTo: ({newName}) => `Salon renommé en ${newName}`,
    social: 'social',
    selectAWorkspace: 'Choisir un espace de travail',
    growlMessageOnRenameError: 'Nous n’avons pas pu renommer le salon. Vérifiez votre connexion et réessayez.',
    visibilityOptions: {
        restricted: 'Espace de travail',
        private: 'Privé',
        public: 'Public',
        public_announce: 'Annonces publiques',
    },
};
