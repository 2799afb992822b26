/*
 * Supplies the Japanese wording for starting an expense, payment, split or invoice, including
 * recipient selection and a warning about an existing empty report.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: '支払う',
    splitExpense: '経費を分割',
    sendInvoice: '請求書を送信',
    trackExpense: '自分用に記録',
    flipSign: '経費と返金を切り替え',
    selectCurrency: '通貨を選択',
    chooseRecipient: '宛先を選択',
    nobodyYet: '相手のメールアドレスまたは電話番号を入力してください。アカウントがない人にも送れます。',
    // Puts the given count in full-width brackets, so 3 reads "次へ（3）".
    nextWith: ({count}) => `次へ（${count}）`,
    newWorkspace: '新しいワークスペース',
    whatsItFor: '何の費用ですか？',
    payName: ({name}) => `${name} さんに支払う`,
    emptyReport: {
        title: '空のレポートがすでにあります',
        prompt: ({workspaceName}) => `${workspaceName} にもう1つレポートを作成してもよろしいですか？`,
        dontAskAgain: '今後は確認しない',
    },
};
