/*
 * Supplies the French texts for a session that ended, a link that expired and too many attempts,
 * each pointing back to signing in.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'Votre session a pris fin. Reconnectez-vous pour continuer.',
    linkExpired: 'Ce lien a expiré',
    linkExpiredDescription: 'Il a peut-être déjà été utilisé. Connectez-vous et continuez à partir de là.',
    signIn: 'Se connecter',
    tooManyAttempts: 'Trop de tentatives. Patientez un moment, puis reconnectez-vous.',
};
