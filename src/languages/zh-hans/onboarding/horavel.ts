/*
 * Builds one-line Chinese summaries of events, by length in days or by time period.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary}，共 ${dayCount} 天，至 ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}，${date} ${timePeriod}`,
};
