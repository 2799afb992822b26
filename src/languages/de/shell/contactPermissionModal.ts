/*
 * Explains in German why the address book is requested, and that nobody is invited until the user
 * picks someone.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Finde Bekannte',
    prompt: 'Ledgerra kann dir bei der Suche Personen aus deinem Adressbuch zeigen. Niemand wird eingeladen, bis du jemanden auswählst.',
    allow: 'Kontakte importieren',
    notNow: 'Nicht jetzt',
};
