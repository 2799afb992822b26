/*
 * Fills the empty places of the chat screens in Italian: an inbox with nothing left to read, and
 * no chat chosen.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Hai visto tutto',
        subtitle: 'Trova una chat con la ricerca, o iniziane una nuova con il pulsante +.',
    },
    noChat: {
        title: 'Nessuna chat aperta',
        subtitle: 'Scegline una dalla tua Inbox per leggerla qui.',
    },
};
