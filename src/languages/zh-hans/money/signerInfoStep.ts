/*
 * Gives the Chinese texts for collecting signer details from company directors, covering the
 * user's own answers, the request to others and the wait for their reply. Functions insert names,
 * addresses and account details unchanged.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: '您的信息已经发送。',
    areYouDirector: ({companyName}) => `您是 ${companyName} 的董事或高级管理人员吗？`,
    director: '公司董事',
    enterDetails: '输入您的信息',
    error: {
        sameSigner: '请填写其他人。',
    },
    fullName: '法定全名',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}) =>
        `正在将尾号为 ${bankAccountLastFour} 的 ${currency} 企业银行账户连接到 Ledgerra，以便用 ${currency} 向员工付款。下一步，我们需要一位董事的签署人信息。`,
    jobTitle: '职位',
    lawWantsSigner: '法律要求银行了解企业的签署人。',
    reminderSent: '我们已提醒对方。',
    sendReminder: '发送提醒',
    signerEmail: '董事的电子邮箱',
    signerInfo: '签署人信息',
    thankYou: '谢谢！',
    thankYouDescription: '您无需再执行任何操作。所有人答复后，我们会审核银行账户。',
    twoDirectors: '澳元账户需要两位董事签字。',
    waiting: '正在等待董事',
    // Names the person who was asked; waitingForYou covers the opposite case, where the user's own
    // details are missing.
    waitingDescription: ({email}) => `我们已请 ${email} 提供信息。对方答复后您即可继续，大约需要五分钟。`,
    waitingForYou: '还缺少您的信息',
    waitingForYouDescription: '您被指定为代表公司签字的董事。我们收到您的信息后，即可设置该银行账户。',
    whatsYourAddress: '您的家庭住址是？',
    whatsYourDOB: '您的出生日期是？',
    whatsYourJobTitle: '您的职位是？',
    whatsYourName: '您的姓名是？',
    // Asks for two people at once, while whoIsDirector asks for one and whoIsOtherDirector for the
    // second.
    whoAreDirectors: ({companyName}) => `${companyName} 的哪两位董事或高级管理人员将签字？`,
    whoIsDirector: ({companyName}) => `谁是 ${companyName} 的董事或高级管理人员？`,
    whoIsOtherDirector: ({companyName}) => `谁是 ${companyName} 的另一位董事？`,
};
