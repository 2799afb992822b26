/*
 * Supplies the Brazilian Portuguese wording for viewing an attachment, including locked PDFs and
 * files that can't be shown.
 */
import type {TranslationTable} from '../../types';

/**
 * The three link pieces of pdfPasswordForm form one sentence and have no outer spaces, so the
 * caller has to add them.
 */
export const attachmentView: TranslationTable['attachmentView'] = {
    pdfPasswordForm: {
        title: 'PDF protegido por senha',
        infoText: 'Este PDF é protegido por senha.',
        beforeLinkText: 'Por favor,',
        linkText: 'insira a senha',
        afterLinkText: 'para visualizá-lo.',
    },
    failedToLoad: 'Não é possível exibir este arquivo.',
    notFound: 'Ele pode ter sido excluído, ou você pode não ter acesso a ele.',
    notFoundTitle: 'Não está aqui',
    passwordIncorrect: 'Senha incorreta. Tente novamente.',
    position: ({page, total}) => `${page} de ${total}`,
    tryAgain: 'Tentar novamente',
    unknownFilename: 'Nome de arquivo desconhecido',
};
