/*
 * Tells the user in Japanese that submitted bank details are being checked.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Dovetta とチャット',
    reviewing: '情報を確認しています',
    reviewingDescription: '約1営業日かかります。銀行口座の準備ができたとき、または不足している情報があるときにお知らせします。',
};
