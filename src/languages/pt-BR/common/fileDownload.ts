/*
 * Reports how saving an attachment ended: done, failed, or refused for lack of storage access.
 * Success has a second message for a QR code, which says where to look for the saved copy.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'Baixado!',
        message: 'Anexo baixado com sucesso!',
        qrMessage:
            'Procure uma cópia do seu código QR na pasta de fotos ou de downloads. Dica: adicione-o a uma apresentação para que o público o escaneie e fale diretamente com você.',
    },
    generalError: {
        title: 'Erro de anexo',
        message: 'O anexo não pode ser baixado',
    },
    permissionError: {
        title: 'Acesso ao armazenamento',
        message: 'O Ledgerra não pode salvar anexos sem acesso ao armazenamento. Toque em Configurações para atualizar as permissões.',
    },
};
