/*
 * Reports that loading more messages failed and labels the retry.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Ocorreu um erro ao carregar mais mensagens.',
    tryAgain: 'Tentar novamente',
};
