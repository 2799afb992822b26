/*
 * Says the server no longer supports this app version and asks for an update.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: '更新が必要です',
    body: 'このバージョンのアプリは、サーバーに対応しなくなりました。最新版に更新すると、続きから使えます。',
    update: 'アプリを更新',
};
