/*
 * Holds the Italian texts for choosing which chats the Inbox shows, and the notice for a user
 * whose Inbox now shows fewer of them. The notice ends its menu path with the same words as
 * priorityMode, so rename both together.
 */
import type {TranslationTable} from '../../types';

export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Modalità priorità',
    explainerText: 'Scegli se la tua Inbox mostra tutte le chat o solo quelle che ti aspettano.',
    priorityModes: {
        default: {label: 'Più recenti', description: 'Tutte le chat, dalla più nuova'},
        gsd: {label: 'Concentrazione', description: 'Solo chat non lette e fissate, per nome'},
    },
    notice: {
        title: 'Ecco la modalità concentrazione',
        prompt: 'Hai molte chat, quindi ora la tua Inbox mostra solo quelle non lette, fissate o che ti aspettano. Puoi cambiare quando vuoi in Account > Preferenze > Modalità priorità.',
    },
};
