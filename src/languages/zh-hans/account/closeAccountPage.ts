/*
 * Simplified Chinese texts for closing an account, including what still has to be settled.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: '永久关闭您的账户？',
    // Names the login so that it can be typed again as confirmation.
    aboutToClose: ({login}) => `您即将关闭 ${login}。`,
    closeAccount: '关闭账户',
    consequences: '此操作无法撤销。您将失去所有聊天、费用和工作区。',
    defaultContactMethod: '您的邮箱地址或手机号码',
    enterYourDefaultContactMethod: '请输入上方显示的邮箱地址或手机号码。',
    offline: '只有在联网时才能关闭账户。',
    reason: '您为什么要离开？（可选）',
    // Amounts here and below arrive already formatted.
    inWallet: ({amount}) => `您的钱包中还有 ${amount}。请先将其转到您的银行账户。`,
    // `name` is a workspace, not a person.
    onlyYouRun: ({name}) => `没有其他人可以管理 ${name}。请先在那里指定另一位管理员，或删除该工作区。`,
    // Money the user owes; the next text is the opposite case.
    owedByYou: ({amount}) => `您还欠 ${amount}。`,
    owedToYou: ({amount}) => `您尚未收到 ${amount}。`,
    unpaidBill: ({amount}) => `您的订阅还有 ${amount} 未付。`,
    waitingForYou: ({amount}) => `有 ${amount} 等待您接收。请先添加银行账户或启用钱包。`,
};
