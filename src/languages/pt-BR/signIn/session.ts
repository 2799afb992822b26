/*
 * Provides the Brazilian Portuguese texts for an ended session, an expired link and too many
 * sign-in attempts, each pointing back to signing in.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'Sua sessão terminou. Entre novamente para continuar.',
    linkExpired: 'Este link expirou',
    linkExpiredDescription: 'Talvez ele já tenha sido usado. Entre na sua conta e continue de lá.',
    signIn: 'Entrar',
    tooManyAttempts: 'Tentativas demais. Aguarde um momento e entre novamente.',
};
