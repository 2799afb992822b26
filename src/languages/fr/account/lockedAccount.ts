/*
 * French texts for an action refused because the account is locked.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Compte verrouillé',
    description: 'Vous ne pouvez pas effectuer cette action, car votre compte est verrouillé. Contactez Dovetta pour connaître la suite.',
};
