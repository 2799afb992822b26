/*
 * Words the state of a settlement in Japanese, with a link to unlock the account after a failure.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const settlement: TranslationTable['settlement'] = {
    status: {
        pending: '処理中',
        cleared: '完了',
        failed: '失敗',
    },
    // This text contains an anchor, so it is built with the html tag, unlike withdrawalInfo.
    failedError: ({link}) => html`<a href="${link}">アカウントのロックを解除</a>すると、この決済を再試行します。`,
    withdrawalInfo: ({date, withdrawalID}) => `${date} • 出金 ID: ${withdrawalID}`,
};
