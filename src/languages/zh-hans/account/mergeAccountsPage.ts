/*
 * Simplified Chinese texts for merging two accounts, from entering a login through the code to the
 * outcome. Failures have a sentence each, because the way forward differs. Most functions take the
 * affected address and set it in bold.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: '我明白此操作无法撤销。',
        // `login` is the account that remains and receives the data.
        description: ({login}) => `输入要合并到 ${login} 的账户登录名。其聊天、费用和工作区都会一并转入，之后您可以使用任一登录名登录。`,
    },
    accountValidate: {
        // Here `login` is the account to be merged in, where the code was sent.
        description: ({login}) => `输入我们发送到 ${login} 的验证码，以证明该账户属于您。`,
        errors: {
            fallback: '出了点问题。请稍后重试。',
            incorrectMagicCode: '验证码不正确或无效。请重试，或获取新的验证码。',
        },
    },
    mergeAccount: '合并账户',
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>您无法将 <strong>${email}</strong> 合并到其他账户，因为它已被锁定。请<dovetta-link>联系 Dovetta</dovetta-link>获取帮助。</centered-text></muted-text>`,
    // Suggests the opposite direction: this address has to be the one that receives the other
    // account.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>您无法将 <strong>${email}</strong> 合并到其他账户，因为您的域名管理员已将其设为您的主要登录名。请改为将其他账户合并到该账户。</centered-text></muted-text>`,
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>您无法合并 <strong>${email}</strong>，因为它由 <strong>${email.split('@')[1] ?? ''}</strong> 控制。请<dovetta-link>联系 Dovetta</dovetta-link>获取帮助。</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}) =>
            html`<muted-text><centered-text>您无法合并账户，因为 <strong>${email}</strong> 已启用双重身份验证（2FA）。请为 <strong>${email}</strong> 停用 2FA，然后重试。</centered-text></muted-text>`,
    },
    // Offers a contact method instead, since there is no account to merge.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>您无法合并账户，因为 <strong>${email}</strong> 没有 Ledgerra 账户。请改为<a href="${contactMethodLink}">将其添加为联系方式</a>。</centered-text></muted-text>`,
    mergeSuccess: {
        // The order matters: `from` is absorbed and `to` remains.
        description: ({from, to}) =>
            html`<muted-text><centered-text>您已将 <strong>${from}</strong> 的所有数据合并到 <strong>${to}</strong>。从现在起，您可以使用任一登录名登录此账户。</centered-text></muted-text>`,
    },
    results: {
        // Concerns the receiving account, which must be confirmed first.
        accountUnvalidated: ({email, confirmLink}) => html`请先<a href="${confirmLink}">确认 <strong>${email}</strong></a>，然后再将其他账户合并到其中。`,
        failureTitle: '无法合并这些账户',
        invoicing: ({email}) => html`您无法合并 <strong>${email}</strong>，因为它拥有按发票结算的订阅。`,
        lumireader: ({email}) => html`您无法在此处合并 <strong>${email}</strong>。请在经典版应用中合并。`,
        openClassic: '打开经典版应用',
        sameAccount: ({email}) => html`<strong>${email}</strong> 已属于此账户。`,
        singleSignOn: ({email}) => html`您无法合并 <strong>${email}</strong>，因为它通过公司登录。`,
        successTitle: '账户已合并！',
        tooManyAttempts: '尝试次数过多。请稍后重试。',
    },
};
