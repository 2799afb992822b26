/*
 * Supplies short spoken labels for controls and content, such as time units, month arrows, the
 * new-message marker and attachments; all are fixed strings.
 */
import type {TranslationTable} from '../../types';

export const accessibilityHints: TranslationTable['accessibilityHints'] = {
    hours: '小时',
    milliseconds: '毫秒',
    minutes: '分钟',
    newMessageLineIndicator: '以下是新消息',
    nextMonth: '下个月',
    preStyledText: '预设格式文本',
    previousMonth: '上个月',
    seconds: '秒',
    viewAttachment: '查看附件',
};
