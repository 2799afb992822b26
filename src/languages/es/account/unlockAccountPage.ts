/*
 * Tells a Spanish reader that the account is locked and that unlocking it goes through a support
 * chat.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Cuenta bloqueada',
    chatToDovettaToUnlock: 'Chatea con Dovetta para resolver tus dudas de seguridad y desbloquear tu cuenta.',
    chatWithDovetta: 'Chatear con Dovetta',
    yourAccountIsLocked: 'Tu cuenta está bloqueada',
};
