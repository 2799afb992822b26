/*
 * German texts for a session or link that has ended and for too many attempts, each asking the
 * user to sign in again or wait.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'Deine Sitzung ist beendet. Bitte melde dich erneut an, um fortzufahren.',
    linkExpired: 'Dieser Link ist abgelaufen',
    linkExpiredDescription: 'Vielleicht wurde er schon verwendet. Melde dich an und mach dort weiter.',
    signIn: 'Anmelden',
    tooManyAttempts: 'Zu viele Versuche. Bitte warte einen Moment und melde dich dann erneut an.',
};
