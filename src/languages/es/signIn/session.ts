/*
 * Spanish texts for a session that ended, a link that no longer works and too many attempts, the
 * first two leading back to signing in.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'Tu sesión ha terminado. Vuelve a iniciar sesión para continuar.',
    linkExpired: 'Este enlace ha caducado',
    linkExpiredDescription: 'Puede que ya se haya usado. Inicia sesión y continúa desde ahí.',
    signIn: 'Iniciar sesión',
    tooManyAttempts: 'Demasiados intentos. Espera un momento y vuelve a iniciar sesión.',
};
