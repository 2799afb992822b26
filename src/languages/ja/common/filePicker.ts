/*
 * Supplies the Japanese error title and message for failed file selection.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'ファイルの選択中にエラーが発生しました。もう一度お試しください。',
    fileError: 'ファイルエラー',
};
