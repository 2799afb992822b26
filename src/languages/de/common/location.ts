/*
 * German texts for finding a location by device or address search. The lower-case entries are
 * pieces of one sentence: please, allowPermission and tryAgain read in that order as a full
 * request, so changing the wording or punctuation of one affects the others.
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: 'erlaube den Standortzugriff in den Einstellungen',
    notFound: 'Wir konnten deinen Standort nicht ermitteln. Bitte versuche es erneut oder gib eine Adresse ein.',
    permissionDenied: 'Anscheinend hast du den Zugriff auf deinen Standort abgelehnt.',
    please: 'Bitte',
    searchFailed: 'Die Adresssuche antwortet nicht. Bitte versuche es erneut.',
    searchOffline: 'Vorschläge brauchen eine Verbindung. Gib die ganze Adresse ein, und wir suchen sie, sobald du wieder online bist.',
    useCurrent: 'Aktuellen Standort verwenden',
    tryAgain: 'und versuche es erneut.',
};
