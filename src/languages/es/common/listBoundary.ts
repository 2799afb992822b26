import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Se ha producido un error al cargar más mensajes.',
    tryAgain: 'Reintentar',
};
