/*
 * Holds the Italian texts for an attempt to lock the account that failed, pointing the user to a
 * chat with Dovetta.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Chatta con Dovetta',
    failedToLockAccount: 'Account non bloccato',
    failedToLockAccountDescription: 'Non siamo riusciti a bloccare il tuo account. Chatta con Dovetta per risolvere il problema.',
};
