/*
 * Supplies the Japanese error and retry label for loading further messages.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: '続きのメッセージを読み込み中にエラーが発生しました。',
    tryAgain: '再試行',
};
