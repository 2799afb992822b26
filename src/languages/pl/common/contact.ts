/*
 * Splits one Polish invitation to import contacts into a title and its continuation.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'i szybciej znajdź znajome osoby.',
    importContactsTitle: 'Zaimportuj kontakty',
};
