/*
 * Gives the Chinese texts for confirming a bank account through three small deposits, whose
 * amounts the user types in.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: '连接银行账户',
    description: '我们已向您的银行账户汇入三笔小额款项，应会在两个工作日内到账。',
    descriptionCTA: '请在下方输入每笔款项的金额，例如 1.51。',
    enable2FAText: '如果登录时除邮件验证码外还需要其他验证，您的银行账户会更安全。请设置双重身份验证。',
    enable2FATitle: '保护您的账户',
    // The day is inserted unchanged, so it must arrive ready to show.
    expectedBy: (day) => `预计在 ${day} 之前到账。`,
    finishInChatMessage: '银行对您的账户有疑问。Dovetta 会协助您回答。',
    secureYourAccount: '保护您的账户安全',
    validateButtonText: '验证',
    validationInputLabel: '款项',
    wrongAmounts: '这些不是三笔存款的金额。请与您的对账单核对。',
};
