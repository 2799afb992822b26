/*
 * Supplies the Polish text for sessions and links that have expired, and for too many attempts,
 * each leading back to signing in.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'Twoja sesja wygasła. Zaloguj się ponownie, aby kontynuować.',
    linkExpired: 'Ten link wygasł',
    linkExpiredDescription: 'Mógł już zostać użyty. Zaloguj się i kontynuuj.',
    signIn: 'Zaloguj się',
    tooManyAttempts: 'Zbyt wiele prób. Poczekaj chwilę, a potem zaloguj się ponownie.',
};
