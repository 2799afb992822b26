/*
 * Supplies the Japanese wording for importing a spreadsheet, from choosing the file and mapping
 * its columns to the final result. Row-level errors quote the row number and usually the offending
 * value, so the user can find the cell. Counted texts return a one/other pair, while the result
 * messages take their counts directly and return a finished string.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Read once at module load and shared by the two multi-level tag hints, so both point to the same
 * sample article.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;
export const spreadsheet: TranslationTable['spreadsheet'] = {
    chooseColumns: () => ({
        one: 'ファイルには1行あります。各列の内容を確認してください。',
        // The ja locale groups digits, so 12345 rows reads "12,345行".
        other: (count: number) => `ファイルには${count.toLocaleString('ja')}行あります。各列の内容を確認してください。`,
    }),
    chooseSpreadsheet: '<muted-text>1項目につき1行のファイルを選択してください。</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>1階層につき1列のファイルを選択してください。<a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">ファイルの見本を見る</a></muted-text>`,
    columnName: ({name}) => `列 ${name}`,
    columns: {
        amount: '金額',
        approvesTo: '承認後の転送先',
        destination: '目的地',
        enabled: '有効',
        ignored: 'この列を無視',
        submitsTo: '提出先',
    },
    containsHeader: '1行目は見出し',
    downloadCSV: 'CSV をダウンロード',
    dragAndDrop: '<muted-text>1項目につき1行のファイルをここにドロップするか、下から選択してください。</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>1階層につき1列のファイルをここにドロップするか、下から選択してください。<a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">ファイルの見本を見る</a></muted-text>`,
    // The row number comes first in the sentence although fieldName is destructured first; the
    // names, not the positions, decide what goes where.
    emptyMappedField: ({fieldName, row}) => `${row}行目の「${fieldName}」が空です。入力してから、もう一度お試しください。`,
    emptySheet: 'このファイルの最初のシートは空です。内容のあるファイルを選択してください。',
    encoding: '文字化けしていますか？ファイルが作成された地域を選択してください。',
    encodings: {central: '中央ヨーロッパ', chinese: '中国', japanese: '日本', mac: '以前のMac用ソフト', western: '西ヨーロッパ・南北アメリカ'},
    fieldNotMapped: ({fieldName}) => `必須項目（「${fieldName}」）が割り当てられていません。確認してから、もう一度お試しください。`,
    formula: ({row}) => `${row} 行目に計算結果のない数式があります。表計算ソフトでファイルを開いて保存し、もう一度選択してください。`,
    import: 'スプレッドシートをインポート',
    importCategoriesSuccessfulDescription: ({categories}) => `${categories}件のカテゴリが追加されました。`,
    importFailedDescription: 'すべての項目が正しく入力されているか確認して、もう一度お試しください。問題が解決しない場合は、Dovetta までお問い合わせください。',
    importFailedTitle: 'インポートに失敗しました',
    importMultiLevelTagsSuccessfulDescription: '複数階層のタグが追加されました。',
    importPerDiemRates: '日当レートをインポート',
    importPerDiemRatesSuccessfulDescription: ({rates}) => `${rates}件の日当レートが追加されました。`,
    importRows: () => ({one: '1行をインポート', other: (count: number) => `${count.toLocaleString('ja')}行をインポート`}),
    importSpreadsheet: 'スプレッドシートをインポート',
    importSpreadsheetLibraryError: 'スプレッドシートの読み取り機能を読み込めませんでした。インターネット接続を確認して、もう一度お試しください。',
    importSuccessfulTitle: 'インポートが完了しました',
    importTagsSuccessfulDescription: ({tags}) => `${tags}件のタグが追加されました。`,
    invalidFileMessage: 'このファイルを読み取れません。内容のあるスプレッドシートか確認して、もう一度お試しください。',
    longRow: ({row}) => `${row} 行目のセルが見出しより多くなっています。カンマを含む金額は "28,50" のように引用符で囲んでください。`,
    neededColumns: ({columns}) => `必要な列：${columns}`,
    noAmount: ({amount, row}) => `${row} 行目の金額「${amount}」は数値ではありません。金額は 12.50 のように入力してください。`,
    noCurrency: ({currency, row}) => `${row} 行目の通貨「${currency}」は認識できません。EUR のように3文字で入力してください。`,
    noLogin: ({login, row}) => `${row} 行目の「${login}」は、メールアドレスでも国番号付きの電話番号でもありません。`,
    // The accepted role words are spelled out in the text, so a change to them has to be made here
    // too.
    noRole: ({role, row}) => `${row} 行目の役割「${role}」は使用できません。「管理者」「監査担当者」「メンバー」のいずれかを入力してください。`,
    noRows: '見出しの下に何もありません。行のあるファイルを選択するか、1行目が見出しではないことを指定してください。',
    noYesOrNo: ({row, value}) => `${row} 行目の有効・無効の欄に「${value}」と入力されています。「はい」または「いいえ」と入力してください。`,
    // The currency shown is the one on the given row; the differing currency above it is mentioned
    // but not named.
    severalCurrencies: ({currency, destination, row}) =>
        `${row} 行目では「${destination}」の通貨が ${currency} ですが、上の行では別の通貨です。目的地ごとに通貨を 1 つにしてください。`,
    singleFieldMultipleColumns: ({fieldName}) => `1つの項目（「${fieldName}」）が複数の列に割り当てられています。確認してから、もう一度お試しください。`,
    sizeNotMet: 'このファイルは空です。別のファイルを選択してください。',
    textNeeded: '複数階層のタグはテキストファイルから読み込みます。スプレッドシートを CSV で保存し、そのファイルを選択してください。',
    tooLarge: 'このファイルは展開すると一覧に必要な大きさをはるかに超えます。最初のシートだけを保存して、もう一度お試しください。',
    // The limit must be a number, as it is formatted with digit grouping: 50000 reads "50,000行".
    tooManyRows: ({limit}) => `このファイルには${limit.toLocaleString('ja')}行を超える行があります。複数のファイルに分けてください。`,
    unclearAmount: ({amount, row}) => `${row} 行目の「${amount}」は2通りの金額に読めます。1234.00 のように小数点以下2桁まで入力してください。`,
    upload: 'スプレッドシートをアップロード',
    importMemberConfirmation: () => ({
        one: 'このアップロードで追加される新しいワークスペースメンバーの詳細を以下でご確認ください。既存のメンバーには、役割の変更や招待メッセージは送信されません。',
        other: (count: number) =>
            `このアップロードで追加される新しいワークスペースメンバー${count}人分の詳細を以下でご確認ください。既存のメンバーには、役割の変更や招待メッセージは送信されません。`,
    }),
    // Picks one of four outcomes, and the order of the checks matters: the later branches rely on
    // the neither and both cases having already returned. With added 3 and updated 2 both counts
    // appear in one sentence; with added 0 and updated 2 only the update is reported.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Zero and an absent count are both falsy, so either means nothing happened.
        if (!added && !updated) {
            return 'メンバーは追加または更新されていません。';
        }
        if (added && updated) {
            return `${added}人のメンバーを追加、${updated}人のメンバーを更新しました。`;
        }
        if (updated) {
            return updated > 1 ? `${updated} 名のメンバーが更新されました。` : '1人のメンバーが更新されました。';
        }
        // Here updated is known to be zero or absent and added is not, so the singular text covers
        // exactly the count of 1.
        return added > 1 ? `${added} 名のメンバーが追加されました。` : '1名のメンバーが追加されました。';
    },
};
