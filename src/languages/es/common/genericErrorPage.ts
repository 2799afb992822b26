import type {TranslationTable} from '../../types';

export const genericErrorPage: TranslationTable['genericErrorPage'] = {
    title: '¡Algo ha ido mal!',
    body: {
        helpTextMobile: 'Intenta cerrar y volver a abrir la aplicación o cambiar a la',
        helpTextWeb: 'web.',
        helpTextBrowser: 'Actualiza la página para intentarlo de nuevo.',
        helpTextDovetta: 'Si el problema persiste, escribe a',
    },
    refresh: 'Actualizar',
};
