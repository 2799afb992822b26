import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: '永久关闭您的账户？',
    aboutToClose: ({login}) => `您即将关闭 ${login}。`,
    closeAccount: '关闭账户',
    consequences: '此操作无法撤销。您将失去所有聊天、费用和工作区。',
    defaultContactMethod: '您的邮箱地址或手机号码',
    enterYourDefaultContactMethod: '请输入上方显示的邮箱地址或手机号码。',
    offline: '只有在联网时才能关闭账户。',
    reason: '您为什么要离开？（可选）',
};
