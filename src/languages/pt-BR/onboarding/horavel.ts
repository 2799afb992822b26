/*
 * Summarises absences for whole days or part of a day.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // Only exactly 1 gives "dia"; 0 and 3 both give "dias".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} por ${dayCount} ${dayCount === 1 ? 'dia' : 'dias'} até ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}, ${timePeriod}, em ${date}`,
};
