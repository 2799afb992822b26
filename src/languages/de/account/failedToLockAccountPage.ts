/*
 * Holds the German messages for a failed attempt to lock an account, which point the user to a
 * chat with Dovetta.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Mit Dovetta chatten',
    failedToLockAccount: 'Konto konnte nicht gesperrt werden',
    failedToLockAccountDescription: 'Wir konnten dein Konto nicht sperren. Bitte chatte mit Dovetta, um das Problem zu lösen.',
};
