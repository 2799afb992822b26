/*
 * Spanish texts for the notice that a new version exists, which may be installed now or later.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'Actualizar aplicación',
    updatePrompt: 'Hay una nueva versión de la aplicación. Actualiza ahora o reinicia la aplicación cuando te venga bien.',
};
