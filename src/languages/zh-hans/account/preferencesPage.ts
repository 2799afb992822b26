/*
 * Supplies the Simplified Chinese labels of the app preferences, from theme and sound to
 * notifications.
 */
import type {TranslationTable} from '../../types';

export const preferencesPage: TranslationTable['preferencesPage'] = {
    appSection: '应用偏好设置',
    appSectionSubtitle: '按您喜欢的方式设置应用的外观和语言。',
    muteSounds: '关闭声音',
    newsletter: '通过电子邮件接收产品动态',
    notifications: '通知',
    theme: '主题',
};
