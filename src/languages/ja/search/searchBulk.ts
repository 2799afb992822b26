/*
 * Words the actions taken on several search results at once, such as exporting, deleting, paying
 * and arranging columns.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'この操作には接続が必要です。選択内容は保持されますので、オンラインに戻ってからもう一度お試しください。',
    exportAllTitle: '一致する項目をすべてエクスポート',
    exportAllPrompt: 'ここでダウンロードできる件数を超えています。代わりに、Dovetta がチャットでファイルをお送りします。',
    exportAllConfirm: 'ファイルを受け取る',
    // Returns both forms and leaves the choice to the caller. The one form names no number; for a
    // count of 3 the other form starts with 3件の経費.
    deleteConfirmation: ({count}) => ({
        one: 'この経費を削除してもよろしいですか？',
        other: `${count}件の経費を削除してもよろしいですか？`,
    }),
    payApart: {
        title: 'ワークスペースごとに支払ってください',
        prompt: '異なるワークスペースのレポートが含まれており、まだ支払いをしたことのないワークスペースがあります。1つのワークスペースのレポートを選択して、支払い方法を選んでください。その後は、まとめて支払えます。',
    },
    payWays: {
        elsewhere: '支払い済みにする',
        businessAccount: '法人口座',
        personalAccount: '個人口座',
    },
    columns: {
        explanation: '表に表示する項目を選択してください。列を移動するには、ドラッグするか、Alt キーを押しながら矢印キーを押します。',
        reset: '標準の列に戻す',
        required: '常に表示',
        avatar: '画像',
        // Japanese names the total first, so position 2 of 5 reads 5 列中 2 列目. The position is
        // printed as passed and therefore has to count from 1.
        moved: ({column, position, total}) => `${column} は ${total} 列中 ${position} 列目になりました`,
    },
};
