/*
 * Dutch texts for sessions and links that have expired or been used, and for too many sign-in
 * attempts.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'Je sessie is verlopen. Log opnieuw in om door te gaan.',
    linkExpired: 'Deze link is verlopen',
    linkExpiredDescription: 'Misschien is de link al gebruikt. Log in en ga van daaruit verder.',
    signIn: 'Inloggen',
    tooManyAttempts: 'Te veel pogingen. Wacht even en log dan opnieuw in.',
};
