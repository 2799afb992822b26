import type {TranslationTable} from '../../types';

export const modal: TranslationTable['modal'] = {
    backdropLabel: 'Fondo del cuadro de diálogo',
};
