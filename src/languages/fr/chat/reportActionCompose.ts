/*
 * Supplies the French wording for attaching files and receipts while writing a message.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Ajouter une pièce jointe',
    addReceipt: 'Ajouter un reçu',
    dropToAttach: 'Déposer pour joindre',
    replaceReceipt: 'Remplacer le reçu',
    edited: '(modifié)',
    emoji: 'Emoji',
    // The time comes first in the text and must already be formatted for the other person's time
    // zone.
    localTime: ({user, time}) => `Il est ${time} pour ${user}`,
    sendAttachment: 'Envoyer la pièce jointe',
};
