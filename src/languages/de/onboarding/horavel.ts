/*
 * Builds one-line German summaries of an event that fills whole days or part of one.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // Only the number 1 gives "Tag"; 0 and 3 give "Tage", and so would the string "1".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} für ${dayCount} ${dayCount === 1 ? 'Tag' : 'Tage'} bis ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}, ${timePeriod} am ${date}`,
};
