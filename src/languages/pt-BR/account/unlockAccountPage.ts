/*
 * Supplies the Brazilian Portuguese wording for a locked account, which points the user to a chat
 * to unlock it.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Conta bloqueada',
    chatToDovettaToUnlock: 'Converse com o Dovetta para resolver os problemas de segurança e desbloquear sua conta.',
    chatWithDovetta: 'Conversar com Dovetta',
    yourAccountIsLocked: 'Sua conta está bloqueada',
};
