/*
 * Explains in Polish that an action is refused because the account is locked.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Zablokowane konto',
    description: 'Nie możesz wykonać tej czynności, ponieważ Twoje konto jest zablokowane. Skontaktuj się z Dovetta, aby poznać kolejne kroki.',
};
