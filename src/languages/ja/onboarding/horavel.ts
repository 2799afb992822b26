/*
 * Summarizes out-of-office events in Japanese, either over whole days or for part of one day.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // まで follows date, so date is the end of the absence.
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary}：${date}まで ${dayCount} 日間`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}：${date}の ${timePeriod}`,
};
