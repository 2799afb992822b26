/*
 * Gives the Chinese wording for taking over a workspace and its billing: adding a card, settling
 * what stands in the way, then success or failure. Each obstacle has its own title, text and
 * button, so a caller picks a matching set. The functions insert names, counts and amounts as
 * passed and calculate nothing.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: '转移所有者',
    addPaymentCardTitle: '输入您的支付卡以转移所有权',
    addPaymentCardButtonText: '接受条款并添加支付卡',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>阅读并接受<a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">条款</a>和<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">隐私</a>政策以添加您的卡片。</muted-text-micro>`,
    addPaymentCardPciCompliant: '符合 PCI-DSS 标准',
    addPaymentCardBankLevelEncrypt: '银行级加密',
    addPaymentCardRedundant: '冗余基础设施',
    addPaymentCardLearnMore: `<muted-text>详细了解我们的<a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">安全性</a>。</muted-text>`,
    amountOwedTitle: '未结余额',
    amountOwedButtonText: '确定',
    amountOwedText: '此账户有来自上个月的未结余额。\n\n您要结清余额并接管此工作区的账单吗？',
    ownerOwesAmountTitle: '未结余额',
    ownerOwesAmountButtonText: '转移余额',
    // The amount appears as it is passed, so it needs its currency and format beforehand.
    ownerOwesAmountText: ({email, amount}) =>
        `拥有此工作区的账户（${email}）有来自上个月的未结清余额。\n\n您是否要转移这笔金额（${amount}），以便接管此工作区的账单？您的支付卡将立即被扣款。`,
    subscriptionTitle: '接管年度订阅',
    subscriptionButtonText: '转移订阅',
    // Both numbers come from the caller. With 5 and 12 it says that 5 members are added and the
    // new total is 12, so the second must already include the first.
    subscriptionText: (usersCount, finalCount) =>
        `接管此工作区将把其年度订阅与您当前的订阅合并。这样会将您的订阅人数增加 ${usersCount} 名成员，使您的新订阅人数达到 ${finalCount}。您想要继续吗？`,
    duplicateSubscriptionTitle: '重复订阅提醒',
    duplicateSubscriptionButtonText: '继续',
    // The defaults replace only undefined and leave a gap in the sentence where the name would
    // stand. Joining with two line breaks makes three paragraphs.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `看起来你正在尝试接管 ${email} 的工作区的账单，但要做到这一点，你需要先成为他们所有工作区的管理员。`,
            `如果你只想接管工作区 ${workspaceName} 的账单，请点击“继续”。`,
            '如果你想接管其整个订阅的账单，请先让他们将你添加为其所有工作区的管理员，然后再接管账单。',
        ].join('\n\n'),
    hasFailedSettlementsTitle: '无法转移所有权',
    hasFailedSettlementsButtonText: '知道了',
    // Without an email the sentence still forms, with nothing where the address would be.
    hasFailedSettlementsText: (email = '') =>
        `您无法接管账单，因为 ${email} 有一笔逾期未结清的 Ledgerra Card 结算。请让他们联系 ${CONST.EMAIL.DOVETTA} 解决此问题。之后，您就可以接管此工作区的账单。`,
    failedToClearBalanceTitle: '未能结清余额',
    failedToClearBalanceButtonText: '确定',
    failedToClearBalanceText: '我们无法清除该余额。请稍后重试。',
    beginTitle: ({workspaceName}) => `接管 ${workspaceName}`,
    beginText: '您将成为其所有者，今后的费用将从您的支付卡中扣除。',
    confirmCardTitle: '确认您的卡片',
    confirmCardText: '您的银行要求您先确认新卡，然后才能扣款。确认后请在此处继续。',
    confirmCardButtonText: '我已确认',
    tryAgain: '重试',
    successTitle: '太好了！一切就绪。',
    successDescription: '您现在是此工作区的所有者。',
    errorTitle: '哎呀！先别着急……',
    errorDescription:
        '<muted-text><centered-text>转移此工作区所有权时出现问题。请重试，或<dovetta-link>联系 Dovetta</dovetta-link>获取帮助。</centered-text></muted-text>',
};
