/*
 * Gives the Chinese welcome texts for users coming from the classic version; two of the feature
 * lines carry strong tags.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: '欢迎使用 New Ledgerra！',
    subtitle: '您在经典版中熟悉的一切，现在速度更快，沟通也更方便：',
    confirmText: '开始吧！',
    helpText: '试用 2 分钟演示',
    features: {
        search: '<strong>搜索</strong>功能可找到每一笔费用、每一份报表和每一个聊天',
        dovetta: '内置 Dovetta AI，助您自动化管理报销',
        chat: '在每笔费用上直接<strong>聊天</strong>，快速解决疑问',
    },
};
