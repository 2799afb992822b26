/*
 * Spanish texts for asking to import the address book, making clear that nobody is invited until
 * the user chooses it.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Encuentra a la gente que conoces',
    prompt: 'Ledgerra puede mostrar a las personas de tu agenda cuando buscas a alguien. No se invita a nadie hasta que tú lo eliges.',
    allow: 'Importar contactos',
    notNow: 'Ahora no',
};
