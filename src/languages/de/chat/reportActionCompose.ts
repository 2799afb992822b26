/*
 * Holds the German texts for attaching files and receipts while writing, plus the notice giving
 * another person's local time.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Anhang hinzufügen',
    addReceipt: 'Beleg hinzufügen',
    dropToAttach: 'Zum Anhängen ablegen',
    replaceReceipt: 'Beleg ersetzen',
    edited: '(bearbeitet)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Bei ${user} ist es ${time}`,
    sendAttachment: 'Anhang senden',
};
