/*
 * Supplies the Spanish text shown when locking an account fails, and points the reader to a
 * support chat.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Chatear con Dovetta',
    failedToLockAccount: 'No se ha podido bloquear la cuenta',
    failedToLockAccountDescription: 'No hemos podido bloquear tu cuenta. Chatea con Dovetta para resolver este problema.',
};
