/*
 * Supplies the Japanese texts for a room's settings: notifications, who may post, the description
 * and making the room public. The public prompt warns that anyone with the link can read all
 * messages, even without an account.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: '新着メッセージの通知',
    notificationPreferences: {always: 'すぐに通知', daily: '毎日', mute: 'ミュート', hidden: '非表示'},
    whoCanPost: '投稿できる人',
    writeCapabilities: {all: 'すべてのメンバー', admins: '管理者のみ'},
    makePublicTitle: 'このルームを公開しますか？',
    makePublicPrompt: 'リンクを知っている人なら、アカウントがなくてもすべてのメッセージを閲覧できるようになります。',
    makePublic: '公開する',
    roomDescription: 'ルームの説明',
    roomDescriptionOptional: 'ルームの説明（任意）',
    roomDescriptionHint: 'このルームの目的を伝えましょう。',
    noDescription: 'このルームには説明がありません。',
};
