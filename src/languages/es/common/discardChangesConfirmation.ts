import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: '¿Descartar los cambios?',
    body: '¿Seguro que quieres descartar los cambios que has hecho?',
    confirmText: 'Descartar cambios',
};
