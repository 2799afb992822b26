/*
 * Supplies the Japanese title and message pairs for a finished download, a general failure and
 * missing storage permission; the success group also has a separate message for QR codes.
 */
import type {TranslationTable} from '../../types';

export const fileDownload: TranslationTable['fileDownload'] = {
    success: {
        title: 'ダウンロードしました！',
        message: '添付ファイルをダウンロードしました！',
        qrMessage:
            'QR コードのコピーを写真またはダウンロードフォルダで確認してください。ヒント：プレゼン資料に入れておくと、参加者がスキャンして直接つながれます。',
    },
    generalError: {
        title: '添付ファイルエラー',
        message: '添付ファイルをダウンロードできません。',
    },
    permissionError: {
        title: 'ストレージへのアクセス',
        message: '写真へのアクセスがないと、Ledgerra は添付ファイルを保存できません。スマートフォンの設定で許可できます。',
    },
};
