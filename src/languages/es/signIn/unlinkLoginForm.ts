/*
 * Spanish confirmations that the unlinking link was sent and the secondary login unlinked.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: '¡Enlace enviado!',
    successfullyUnlinkedLogin: '¡Inicio de sesión secundario desvinculado!',
};
