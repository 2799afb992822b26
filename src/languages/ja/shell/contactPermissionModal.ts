/*
 * Asks to import contacts, promising that no invitation goes out unasked.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: '知り合いを見つける',
    prompt: '人を検索するときに、アドレス帳の連絡先を表示できます。あなたが選択するまで、誰にも招待は送信されません。',
    allow: '連絡先をインポート',
    notNow: '今はしない',
};
