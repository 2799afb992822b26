/*
 * Spanish texts for the outcomes of looking for an update: one was found, there is none, or the
 * search itself failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Actualización disponible',
        // The second sentence promises a notice, so it is left out when the update is silent. Its
        // leading space sits inside the conditional so that the short form ends cleanly at the
        // full stop.
        message: ({isSilentUpdating}) => `La nueva versión estará disponible dentro de poco.${isSilentUpdating ? '' : ' Te notificaremos cuando esté lista.'}`,
        soundsGood: 'Perfecto',
    },
    notAvailable: {
        title: 'Actualización no disponible',
        message: 'Ahora mismo no hay ninguna actualización disponible. Vuelve a comprobarlo más tarde.',
        okay: 'De acuerdo',
    },
    error: {
        title: 'Error al buscar actualizaciones',
        message: 'No hemos podido buscar actualizaciones. Inténtalo de nuevo en un rato.',
    },
};
