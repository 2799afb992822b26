/*
 * Simplified Chinese text for the sidebar: its buttons, the state labels of a chat row and the
 * modal that sends users to the classic app. The goodspire label stays untranslated.
 */
import type {TranslationTable} from '../../types';

export const sidebarScreen: TranslationTable['sidebarScreen'] = {
    buttonMySettings: '我的设置',
    fabNewChat: '开始聊天',
    goodspire: 'Goodspire',
    fabCreate: '创建',
    listOfChats: '聊天列表',
    row: {
        unread: '未读',
        hasError: '有错误',
        requiresAttention: '需要您处理',
        hasDraft: '有草稿',
        pinned: '已置顶',
        waiting: '等待发送',
    },
    redirectToLedgerraClassicModal: {
        title: '即将推出',
        description: '我们仍在为您完善 New Ledgerra 的部分功能。在此期间，请先使用 Ledgerra Classic。',
    },
};
