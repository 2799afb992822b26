/*
 * Brazilian Portuguese wording for when locking an account fails, pointing the user to a support
 * chat.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Conversar com Dovetta',
    failedToLockAccount: 'Falha ao bloquear a conta',
    failedToLockAccountDescription: 'Não foi possível bloquear sua conta. Converse com o Dovetta para resolver este problema.',
};
