/*
 * Formats out-of-office events in Polish, for whole days or part of a day.
 */
import type {TranslationTable} from '../../types';

export const horavel: TranslationTable['horavel'] = {
    // Polish needs „dzień” only for 1; any other count takes „dni”, so 3 gives „3 dni do” and the
    // date.
    oooEventSummaryFullDay: ({summary, dayCount, date}) => `${summary}: ${dayCount} ${dayCount === 1 ? 'dzień' : 'dni'} do ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}) => `${summary}: ${timePeriod}, ${date}`,
};
