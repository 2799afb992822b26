/*
 * Supplies the Japanese wording for a locked account, sending the user to a chat to get it
 * unlocked.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'アカウントはロックされています',
    chatToDovettaToUnlock: 'セキュリティ上の問題を解決してアカウントのロックを解除するには、Dovetta とチャットしてください。',
    chatWithDovetta: 'Dovetta とチャット',
    yourAccountIsLocked: 'あなたのアカウントはロックされています',
};
