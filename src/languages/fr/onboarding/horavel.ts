/*
 * Builds French one-line summaries of absences, for whole days or part of one.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // A dayCount of 3 gives « Congé pendant 3 jours jusqu’au 5 mai »; exactly 1 takes « jour ».
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary} pendant ${dayCount} ${dayCount === 1 ? 'jour' : 'jours'} jusqu’au ${date}`,
    // timePeriod follows « de », so it fits a range such as « 9 h à 11 h ».
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary} de ${timePeriod} le ${date}`,
};
