/*
 * Italian texts for reporting offensive messages and for showing or hiding flagged ones. A
 * reporter picks a severity, and the levels explain what happens to the message: it stays visible,
 * is hidden during the check or is removed at once.
 */
import type {TranslationTable} from '../../types';

/**
 * severities and severityDescriptions use the same six keys, so a label and its explanation are
 * found by one key. A new severity needs an entry in both.
 */
export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'Questo messaggio è stato segnalato come offensivo ed è nascosto.',
    hideMessage: 'Nascondi messaggio',
    revealMessage: 'Mostra messaggio',
    flagTitle: 'Segnala come offensivo',
    flagDescription: 'Scegli che cosa non va in questo messaggio. Un moderatore lo esaminerà.',
    flagged: 'Grazie. Un moderatore esaminerà il messaggio.',
    levels: {
        warns: "Il messaggio resta visibile durante l'esame",
        hides: "Il messaggio è nascosto durante l'esame",
        removes: 'Il messaggio viene rimosso subito',
    },
    severities: {
        spam: 'Spam',
        inconsiderate: 'Mancanza di rispetto',
        intimidation: 'Intimidazione',
        bullying: 'Bullismo',
        harassment: 'Molestie',
        assault: 'Aggressione',
    },
    severityDescriptions: {
        spam: 'Pubblicità che nessuno ha chiesto',
        inconsiderate: 'Parole sgarbate o irrispettose',
        intimidation: 'Pressioni o minacce per ottenere ciò che si vuole',
        bullying: 'Accanimento contro una persona',
        harassment: 'Commenti pieni di odio o discriminatori',
        assault: 'Un attacco fatto per ferire',
    },
};
