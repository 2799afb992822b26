/*
 * Tells the user in Polish that the account is locked and that support chat is the way to unlock
 * it.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Konto zablokowane',
    chatToDovettaToUnlock: 'Napisz do Dovetta, aby wyjaśnić kwestie bezpieczeństwa i odblokować konto.',
    chatWithDovetta: 'Czat z Dovetta',
    yourAccountIsLocked: 'Twoje konto jest zablokowane',
};
