/*
 * Fills two empty places: an inbox with nothing left in it, and the area where an open chat would
 * be.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Tudo em dia',
        subtitle: 'Encontre um chat com a pesquisa ou comece um novo com o botão +.',
    },
    noChat: {
        title: 'Nenhum chat aberto',
        subtitle: 'Escolha um na sua caixa de entrada para lê-lo aqui.',
    },
};
