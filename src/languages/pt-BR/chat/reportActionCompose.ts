/*
 * Supplies the Brazilian Portuguese labels for writing a message, with one function that puts a
 * user's name and time into a sentence.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Adicionar anexo',
    addReceipt: 'Adicionar recibo',
    dropToAttach: 'Solte para anexar',
    replaceReceipt: 'Substituir recibo',
    edited: '(editado)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Horário de ${user}: ${time}`,
    sendAttachment: 'Enviar anexo',
};
