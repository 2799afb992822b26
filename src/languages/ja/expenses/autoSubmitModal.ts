/*
 * Supplies the Japanese explanation of automatic submission, contrasting expenses already sent to
 * the approver with card expenses still pending in a separate report.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: '経費が提出されました',
    description: '問題のない経費は自動的に提出されます。',
    submittedExpensesTitle: '提出済みの経費',
    submittedExpensesDescription: '承認者に送信されました。承認されるまでは編集できます。',
    pendingExpensesTitle: '処理中の経費',
    pendingExpensesDescription: 'まだ処理中のカード経費は、確定するまで別のレポートで待機します。',
};
