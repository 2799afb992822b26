/*
 * Shows the state of a withdrawal and its date and ID.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: '待处理',
        cleared: '已入账',
        failed: '失败',
    },
    // The link goes into the href of an anchor, so the result must be rendered as markup.
    failedError: ({link}) => html`当你<a href="${link}">解锁你的账户</a>后，我们会重试此次结算。`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • 提现 ID：${withdrawalID}`,
};
