/*
 * Supplies the Italian texts for writing a message and its attachments. Only localTime takes
 * values, and it prints the time as given.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Aggiungi allegato',
    addReceipt: 'Aggiungi ricevuta',
    dropToAttach: 'Rilascia per allegare',
    replaceReceipt: 'Sostituisci ricevuta',
    edited: '(modificato)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Ora locale di ${user}: ${time}`,
    sendAttachment: 'Invia allegato',
};
