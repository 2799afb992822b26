/*
 * Explains an unexpected failure and how to recover. Several body texts are sentence pieces that
 * end where a link or name must follow.
 */
import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: 'Opa, algo deu errado!',
    body: {
        helpTextMobile: 'Feche e reabra o app ou mude para',
        helpTextWeb: 'web.',
        helpTextBrowser: 'Atualize a página para tentar novamente.',
        helpTextDovetta: 'Se o problema persistir, entre em contato com',
    },
    refresh: 'Atualizar',
};
