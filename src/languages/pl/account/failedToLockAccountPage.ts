/*
 * Tells the user in Polish that locking the account failed and points them to support chat.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Czat z Dovetta',
    failedToLockAccount: 'Nie udało się zablokować konta',
    failedToLockAccountDescription: 'Nie mogliśmy zablokować Twojego konta. Napisz do Dovetta, aby rozwiązać ten problem.',
};
