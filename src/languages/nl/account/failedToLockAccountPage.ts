/*
 * Supplies the Dutch message for an account that could not be locked, which sends the user to a
 * chat for help.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Chatten met Dovetta',
    failedToLockAccount: 'Account vergrendelen mislukt',
    failedToLockAccountDescription: 'We konden je account niet vergrendelen. Chat met Dovetta om dit probleem op te lossen.',
};
