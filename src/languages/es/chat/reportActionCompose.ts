import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Añadir archivo adjunto',
    addReceipt: 'Añadir recibo',
    dropToAttach: 'Suelta para adjuntar',
    replaceReceipt: 'Reemplazar recibo',
    edited: '(editado)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Para ${user} son las ${time}`,
    sendAttachment: 'Enviar archivo adjunto',
};
