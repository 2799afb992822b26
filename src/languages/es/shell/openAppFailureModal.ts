/*
 * Spanish texts for when the user's data fails to load, reassuring them that their changes are
 * kept on the device.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'No hemos podido cargar tus datos',
    subtitle: 'Tus cambios se conservan en este dispositivo. Comprueba tu conexión e inténtalo de nuevo.',
    refreshAndTryAgain: 'Actualizar y reintentar',
};
