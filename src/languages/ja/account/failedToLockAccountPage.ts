/*
 * Supplies the Japanese message for a failed account lock, pointing the user to a chat.
 */
import type {TranslationTable} from '../../types';

export const failedToLockAccountPage: TranslationTable['failedToLockAccountPage'] = {
    chatWithDovetta: 'Dovetta とチャット',
    failedToLockAccount: 'アカウントのロックに失敗しました',
    failedToLockAccountDescription: 'アカウントをロックできませんでした。この問題を解決するには、Dovetta とチャットしてください。',
};
