/*
 * Supplies the Simplified Chinese settings of a room: notifications, who may post, its description
 * and making it public. The prompt for a public room warns that people without an account can read
 * it.
 */
import type {TranslationTable} from '../../types';

export const reportSettingsPage: TranslationTable['reportSettingsPage'] = {
    notifications: '新消息通知',
    notificationPreferences: {always: '立即', daily: '每天', mute: '静音', hidden: '隐藏'},
    whoCanPost: '谁可以发布消息',
    writeCapabilities: {all: '所有成员', admins: '仅管理员'},
    makePublicTitle: '将此房间设为公开？',
    makePublicPrompt: '任何拥有链接的人都可以阅读所有消息，即使没有账户。',
    makePublic: '设为公开',
    roomDescription: '房间描述',
    roomDescriptionOptional: '房间描述（可选）',
    roomDescriptionHint: '告诉大家此房间的用途。',
    noDescription: '此房间没有描述。',
};
