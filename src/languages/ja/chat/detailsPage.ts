/*
 * Supplies Japanese labels for local time, message and pronouns.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: '現地時間',
    message: 'メッセージ',
    pronouns: '代名詞',
};
