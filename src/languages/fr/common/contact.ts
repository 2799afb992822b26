/*
 * Invites the user in French to import contacts; the explanation starts in lower case because it
 * continues a sentence.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'pour trouver plus vite les personnes que vous connaissez.',
    importContactsTitle: 'Importez vos contacts',
};
