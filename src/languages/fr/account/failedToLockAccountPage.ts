/*
 * French texts for an account that could not be locked, which send the user to a chat with
 * Dovetta.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Discuter avec Dovetta',
    failedToLockAccount: 'Échec du verrouillage du compte',
    failedToLockAccountDescription: 'Nous n’avons pas pu verrouiller votre compte. Discutez avec Dovetta pour résoudre ce problème.',
};
