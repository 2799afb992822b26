/*
 * Gives the Chinese wording for connecting a workspace's bank account, starting the setup over and
 * disconnecting. Plain strings serve most steps; the two texts with markup go through html. Of
 * these, yourWorkspace is built once at load from a CONST address, while disconnectYourBankAccount
 * is built per call.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards: '此银行账户将用于发放公司卡、支付报销款、收取发票款项和支付账单。',
    allSet: '一切就绪！',
    almostDone: '即将完成…',
    areYouSure: '您确定吗？',
    chooseAnExisting: '选择现有的银行账户来支付费用，或添加新账户。',
    clearProgress: '重新开始将清除您目前的进度。',
    connectBankAccountNote: '请连接企业账户。个人账户不能用于工作区付款。',
    continueWithSetup: '继续设置',
    disconnectBankAccount: '断开银行账户连接',
    // The bank name reaches the html tag as a value of its own, apart from the strong tags around
    // it.
    disconnectYourBankAccount: (bankName) => html`断开您的 <strong>${bankName}</strong> 银行账户连接。此账户的所有未完成交易仍会完成。`,
    finishInChat: '在聊天中完成',
    letsFinishInChat: '请在聊天中完成！',
    oneMoreThing: '还有一件事！',
    startOver: '重新开始',
    streamlinePayments: '简化付款流程',
    updateCurrencyPrompt: '您的工作区使用的货币不是美元。要继续，请在下方将其更新为美元。',
    updateDetails: '更新信息',
    updateToUSD: '更新为美元',
    updateWorkspaceCurrency: '更新工作区货币',
    workspaceCurrency: '工作区货币',
    workspaceCurrencyNotSupported: '不支持工作区货币',
    yesDisconnectMyBankAccount: '是，断开我的银行账户连接',
    yesStartOver: '是，重新开始',
    youAreAlmostDone: '您的银行账户即将设置完毕。之后您可以发放公司卡、支付报销款、收取发票款项和支付账单。',
    yourWorkspace: html`您的工作区使用的货币目前尚不受支持。请查看<a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">支持的货币列表</a>。`,
};
