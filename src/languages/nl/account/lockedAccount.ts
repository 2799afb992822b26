/*
 * Supplies the Dutch message for an action refused because the account is locked.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Vergrendeld account',
    description: 'Je kunt deze actie niet uitvoeren omdat je account is vergrendeld. Neem contact op met Dovetta voor de volgende stappen.',
};
