/*
 * Tells a Spanish reader that an action is refused because the account is locked.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Cuenta bloqueada',
    description: 'No puedes realizar esta acción porque tu cuenta está bloqueada. Escribe a Dovetta para saber qué hacer.',
};
