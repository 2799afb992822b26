/*
 * Explains in Italian why a session or link no longer works, and sends the person back to sign in.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'La tua sessione è terminata. Accedi di nuovo per continuare.',
    linkExpired: 'Questo link è scaduto',
    linkExpiredDescription: 'Forse è già stato usato. Accedi e riprendi da lì.',
    signIn: 'Accedi',
    tooManyAttempts: 'Troppi tentativi. Aspetta un momento, poi accedi di nuovo.',
};
