/*
 * Holds the French welcome for people who move over from Classic. The feature lines contain strong
 * tags, so they have to be rendered as markup; shown as plain text, the tags would be visible.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'Bienvenue dans New Ledgerra !',
    subtitle: 'Tout ce que vous connaissez de Classic, dans une application plus rapide et plus pratique pour échanger :',
    confirmText: 'C’est parti !',
    helpText: 'Voir la démo de 2 min',
    features: {
        search: 'Une <strong>recherche</strong> qui trouve chaque dépense, rapport et discussion',
        dovetta: '<strong>Dovetta</strong>, qui répond à vos questions jour et nuit',
        chat: 'Une <strong>discussion</strong> sur chaque dépense pour tout régler rapidement',
    },
};
