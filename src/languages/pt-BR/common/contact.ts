/*
 * Invites the user to import contacts; the explanation starts in lower case, mid-sentence.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'para encontrar mais rápido quem você conhece.',
    importContactsTitle: 'Importe seus contatos',
};
