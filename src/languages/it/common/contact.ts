/*
 * Invites the user in Italian to import contacts; the explanation continues the title.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'per trovare più in fretta chi conosci.',
    importContactsTitle: 'Importa i tuoi contatti',
};
