/*
 * Simplified Chinese text for the sign-in flow: the welcome, code entry, single sign-on, sign-up
 * and unlinking a login.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: '边聊天，边完成报销',
        body: '拍下收据，发送，即可获得报销。每笔费用都可以直接沟通。',
    },
    getStarted: '开始使用',
    welcome: '登录或创建账户。只需您的电子邮箱或电话号码。',
    checkInbox: '请查看收件箱',
    checkMessages: '请查看短信',
    // The login field is renamed to address so that it does not shadow the exported login
    // constant; the other functions here do the same.
    codeSent: ({login: address}) => `我们已向 ${address} 发送验证码，应会很快送达。`,
    oneMoreStep: '还差一步',
    enterAuthenticatorCode: '请输入身份验证器应用中显示的代码。',
    enterRecoveryCode: '请输入您保存的其中一个恢复代码。每个代码只能使用一次。',
    otherPageOpen: '您正在其他页面登录。请在那里完成登录，或关闭该页面以在此处继续。',
    deliveryFailure: '我们无法联系到您',
    singleSignOn: {
        title: '选择登录方式',
        description: '您的公司提供单点登录。您也可以使用验证码。',
        useSingleSignOn: '使用单点登录',
        useMagicCode: '使用验证码',
        opening: '正在打开单点登录页面…',
    },
    signUp: {
        title: '很高兴认识您！',
        description: ({login: address}) => `${address} 是新用户。创建账户即可开始使用。`,
        join: '创建账户',
    },
    unlink: {
        title: '就快完成了',
        // Address is the unconfirmed secondary login and primaryLogin the account holding it.
        // Swapping them would tell the user to sign in with the wrong one.
        description: ({login: address, primaryLogin}) =>
            `${address} 已添加到 ${primaryLogin} 的账户，但从未确认。请使用 ${primaryLogin} 登录，或取消关联 ${address} 以单独使用。`,
        unlink: '取消关联',
    },
};
