/*
 * Italian texts for a locked account, telling the user that it is locked and to chat in order to
 * unlock it.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Account bloccato',
    chatToDovettaToUnlock: 'Chatta con Dovetta per chiarire i tuoi dubbi sulla sicurezza e sbloccare il tuo account.',
    chatWithDovetta: 'Chatta con Dovetta',
    yourAccountIsLocked: 'Il tuo account è bloccato',
};
