/*
 * Labels the sidebar, its create buttons and the states of a chat row, such as unread, pinned or
 * waiting to be sent. A small dialog points to the classic app meanwhile.
 */
import type {TranslationTable} from '../../types';

export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: '自分の設定',
    fabNewChat: 'チャットを開始',
    goodspire: 'Goodspire',
    fabCreate: '作成',
    listOfChats: 'チャットの一覧',
    row: {
        unread: '未読',
        hasError: 'エラーあり',
        requiresAttention: '対応が必要',
        hasDraft: '下書きあり',
        pinned: 'ピン留め済み',
        waiting: '送信待ち',
    },
    redirectToLedgerraClassicModal: {
        title: '近日公開',
        description: 'New Ledgerra の一部の機能はまだ調整中です。それまでは Ledgerra Classic をご利用ください。',
    },
};
