/*
 * Supplies the French wording shown for a locked account, which sends its owner to a chat to have
 * it unlocked.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Compte verrouillé',
    chatToDovettaToUnlock: 'Discutez avec Dovetta pour régler vos problèmes de sécurité et déverrouiller votre compte.',
    chatWithDovetta: 'Discuter avec Dovetta',
    yourAccountIsLocked: 'Votre compte est verrouillé',
};
