/*
 * Builds one-line Dutch summaries of events that last whole days or part of a day.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // Only the number 1 takes the singular: 1 gives "1 dag", while 0 and 3 give "0 dagen" and "3
    // dagen".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} voor ${dayCount} ${dayCount === 1 ? 'dag' : 'dagen'} tot ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} van ${timePeriod} op ${date}`,
};
