/*
 * Supplies the Dutch prompt for importing contacts, with the reason for asking.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'om bekenden sneller te vinden.',
    importContactsTitle: 'Importeer je contacten',
};
