/*
 * Holds the German texts for a locked account, directing the user to a chat with Dovetta to unlock
 * it.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Konto gesperrt',
    chatToDovettaToUnlock: 'Chatte mit Dovetta, um deine Sicherheitsbedenken zu klären und dein Konto zu entsperren.',
    chatWithDovetta: 'Mit Dovetta chatten',
    yourAccountIsLocked: 'Dein Konto ist gesperrt',
};
