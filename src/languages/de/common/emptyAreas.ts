/*
 * German texts for panes with nothing to show: a caught-up inbox, and a chat area before a chat is
 * picked.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Du bist auf dem neuesten Stand',
        subtitle: 'Finde einen Chat über die Suche oder starte mit der Plus-Taste einen neuen.',
    },
    noChat: {
        title: 'Kein Chat geöffnet',
        subtitle: 'Wähle einen aus deinem Posteingang, um ihn hier zu lesen.',
    },
};
