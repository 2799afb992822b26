/*
 * Supplies Japanese accessibility wording for time units, month navigation, the new-message line,
 * preformatted text and attachments.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: '時',
    milliseconds: 'ミリ秒',
    minutes: '分',
    newMessageLineIndicator: 'ここから新着メッセージです',
    nextMonth: '翌月',
    preStyledText: '整形済みテキスト',
    previousMonth: '前月',
    seconds: '秒',
    viewAttachment: '添付ファイルを表示',
};
