/*
 * Supplies the Polish text asking for access to the address book, including the assurance that
 * nobody is invited without being picked.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Znajdź znajome osoby',
    prompt: 'Ledgerra może pokazywać osoby z Twojej książki adresowej, gdy kogoś szukasz. Nikt nie zostanie zaproszony, dopóki go nie wybierzesz.',
    allow: 'Importuj kontakty',
    notNow: 'Nie teraz',
};
