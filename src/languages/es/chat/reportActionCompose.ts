/*
 * Provides the Spanish wording for writing a message: fixed labels, plus a local time line built
 * from a user and a time.
 */
import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Añadir archivo adjunto',
    addReceipt: 'Añadir recibo',
    dropToAttach: 'Suelta para adjuntar',
    replaceReceipt: 'Reemplazar recibo',
    edited: '(editado)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Hora local de ${user}: ${time}`,
    sendAttachment: 'Enviar archivo adjunto',
};
