/*
 * Supplies the Japanese wording for a page that cannot be found.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: '受信トレイへ移動',
    subtitle: '移動または削除されたか、アクセス権がなくなった可能性があります。',
    title: 'ページが見つかりません',
};
