/*
 * Builds Spanish summaries of out-of-office events, for whole days or part of one.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // Only a count of exactly 1 takes "día"; 0 and 3 both take "días".
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} por ${dayCount} ${dayCount === 1 ? 'día' : 'días'} hasta el ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} de ${timePeriod} del ${date}`,
};
