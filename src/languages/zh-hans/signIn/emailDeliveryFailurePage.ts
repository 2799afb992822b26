/*
 * Simplified Chinese text shown when mail to a login cannot be delivered.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare string, unlike ourEmailProvider below, which takes an object;
    // callers cannot swap the two forms.
    confirmThat: (login) =>
        html`<strong>请检查 ${login} 的拼写是否正确，并确认它是可以接收邮件的真实地址。</strong>“receipts@example.com”等邮箱别名需要能访问自己的收件箱，才能作为有效的 Ledgerra 登录名。`,
    ensureYourEmailClient: '<strong>请确保您的收件箱接收来自 Ledgerra 的邮件。</strong>您的 IT 部门可能需要为此更改设置。',
    onceTheAbove: '完成以上两项后，请<dovetta-link>联系 Dovetta</dovetta-link>以解除对您登录名的限制。',
    ourEmailProvider: ({login}) => `我们的邮件无法送达 ${login}，因此已暂停发送。要重新登录，请执行以下操作：`,
};
