/*
 * Builds Italian summaries of absences.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // Only exactly 1 takes the singular: 1 gives "per 1 giorno", while 0 and 3 give "giorni".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} per ${dayCount} ${dayCount === 1 ? 'giorno' : 'giorni'} fino al ${date}`,
    // Places the time before the date.
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}, ${timePeriod} del ${date}`,
};
