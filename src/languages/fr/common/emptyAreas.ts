/*
 * Fills empty areas with French text: one title and subtitle for the inbox, another pair for when
 * no conversation is open.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Vous êtes à jour',
        subtitle: 'Trouvez une discussion avec la recherche ou commencez-en une avec le bouton +.',
    },
    noChat: {
        title: 'Aucune discussion ouverte',
        subtitle: 'Choisissez-en une dans votre boîte de réception pour la lire ici.',
    },
};
