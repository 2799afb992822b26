import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: 'Une erreur est survenue lors du chargement des messages.',
    tryAgain: 'Réessayer',
};
