/*
 * Supplies the German notice that spreadsheets can be imported and downloaded only while online.
 */
import type {TranslationTable} from '../../../types';

export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'Tabellen können nur mit einer Verbindung importiert und heruntergeladen werden. Bitte versuche es erneut, sobald du wieder online bist.',
};
