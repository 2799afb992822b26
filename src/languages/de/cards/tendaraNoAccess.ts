/*
 * Holds the German notice shown when an action is refused while support is signed in; the text
 * names the command in brackets.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'Nicht so schnell …',
    descriptionWithCommand: ({command}) =>
        `Du bist nicht berechtigt, diese Aktion auszuführen, während der Support angemeldet ist (Befehl: ${command}). Das kann nur die Person, der das Konto gehört.`,
};
