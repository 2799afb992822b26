/*
 * Supplies the Italian welcome for people moving from the Classic app, with a title, a button, a
 * demo offer and three highlights. The strong tags are part of the highlight strings, so whatever
 * displays them has to interpret markup, or the tags will show as text.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'Ti diamo il benvenuto in New Ledgerra!',
    subtitle: "Tutto ciò che conosci di Classic, in un'app più veloce e in cui è più facile parlarsi:",
    confirmText: 'Iniziamo!',
    helpText: 'Prova la demo di 2 minuti',
    features: {
        search: '<strong>Ricerca</strong> che trova ogni spesa, report e chat',
        dovetta: '<strong>Dovetta</strong>, che risponde alle tue domande a ogni ora',
        chat: '<strong>Chat</strong> su ogni spesa per chiarire i dubbi in fretta',
    },
};
