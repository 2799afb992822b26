/*
 * Gives the Brazilian Portuguese texts shown once a connection has been completed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'Conexão concluída',
    supportingText: 'Você pode fechar esta janela e voltar ao app do Ledgerra.',
};
