/*
 * German welcome text for users who come from the earlier app. The three feature lines carry
 * strong tags inside plain strings, so they need a display that renders markup; the other entries
 * are plain text.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'Willkommen bei New Ledgerra!',
    subtitle: 'Alles, was du von Classic kennst, in einer App, die schneller ist und in der es sich leichter redet:',
    confirmText: "Los geht's!",
    helpText: '2-minütige Demo testen',
    features: {
        search: '<strong>Suche</strong>, die jede Ausgabe, jeden Bericht und jeden Chat findet',
        dovetta: '<strong>Dovetta</strong> beantwortet deine Fragen rund um die Uhr',
        chat: '<strong>Chat</strong> an jeder Ausgabe, um Fragen schnell zu klären',
    },
};
