/*
 * Texts for the message box's attachment, receipt and emoji actions, plus a note on the other
 * person's local time.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Bijlage toevoegen',
    addReceipt: 'Bon toevoegen',
    dropToAttach: 'Neerzetten om bij te voegen',
    replaceReceipt: 'Bon vervangen',
    edited: '(bewerkt)',
    emoji: 'Emoji',
    // Both values go in unchanged: "Anna" and "09:15" give "Bij Anna is het nu 09:15".
    localTime: ({user, time}) => `Bij ${user} is het nu ${time}`,
    sendAttachment: 'Bijlage versturen',
};
