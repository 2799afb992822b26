import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: '支払ってダウングレード',
    headline: '最終請求',
    description1: ({formattedAmount}) => html`このサブスクリプションの最終請求額は <strong>${formattedAmount}</strong> になります`,
    description2: (period) => `${period} のお支払いの内訳は次のとおりです：`,
    subscription: 'Ledgerra のサブスクリプションが終了します。  \nこのワークスペースは削除され、すべてのメンバーが外されます。',
    genericFailureMessage: '請求の支払い中にエラーが発生しました。もう一度お試しください。',
};
