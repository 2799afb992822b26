import type {TranslationTable} from '../../types';

export const modal: TranslationTable['modal'] = {
    backdropLabel: 'Arrière-plan de la fenêtre',
};
