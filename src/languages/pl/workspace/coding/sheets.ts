/*
 * Supplies the Polish notice that spreadsheet import and download need a connection.
 */
import type {TranslationTable} from '../../../types';

export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'Arkusze można importować i pobierać tylko przy aktywnym połączeniu. Spróbuj ponownie, gdy wrócisz do trybu online.',
};
