/*
 * Simplified Chinese texts for adding, verifying, removing and choosing contact methods, with a
 * failure message for each of these steps.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: '联系方式',
    contactMethods: '联系方式',
    // The code goes to the same contact method that is being verified.
    enterMagicCode: ({contactMethod}) => `请输入发送到 ${contactMethod} 的验证码。验证码应会在一两分钟内送达。`,
    // Two addresses matter here: `contactMethod` is the one to be added, while the code was sent
    // to `login`. Swapping them would send the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}) => `要添加 ${contactMethod}，请输入我们发送到 ${login} 的验证码。`,
    forgetRefused: '此联系方式未添加。您可以将其移除后重试。',
    failedNewContact: '未能添加此联系方式。',
    genericFailureMessages: {
        contactMethodRequired: '联系方式为必填项。',
        deleteContactMethod: '未能删除此联系方式。请联系 Dovetta 寻求帮助。',
        enteredMethodIsAlreadySubmitted: '此联系方式已存在。',
        invalidContactMethod: '联系方式无效。',
        requestContactMethodValidateCode: '未能发送新的验证码。请稍候再试。',
        setDefaultContactMethod: '未能设置新的默认联系方式。请联系 Dovetta 寻求帮助。',
        validateSecondaryLogin: '验证码不正确或无效。请重试，或获取新的验证码。',
    },
    getInTouch: '需要联系您时，我们会使用此联系方式。',
    // The address is used twice, as the `mailto:` target and as the visible text. The number for
    // text messages comes from CONST.
    helpText: ({email}) =>
        html`添加更多登录方式以及向 Ledgerra 发送收据的方式。<br/><br/>添加电子邮箱地址后，即可将收据转发到 <a href="mailto:${email}">${email}</a>；添加电话号码后，即可将收据发短信到 ${CONST.SMS.RECEIPT_SHORT_CODE}（仅限美国号码）。`,
    newContactMethod: '新联系方式',
    pleaseVerify: '请验证此联系方式。',
    removeAreYouSure: '您确定要移除此联系方式吗？此操作无法撤销。',
    removeContactMethod: '移除联系方式',
    setAsDefault: '设为默认',
    yourDefaultContactMethod: '这是您的默认联系方式。要将其移除，请先将其他联系方式设为默认。',
};
