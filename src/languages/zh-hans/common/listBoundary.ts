/*
 * Message and retry label for when loading older messages fails.
 */
import type {TranslationTable} from '../../types';

export const listBoundary: TranslationTable['listBoundary'] = {
    errorMessage: '加载更多消息时出错。',
    tryAgain: '重试',
};
