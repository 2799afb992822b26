/**
 * Words out-of-office events: whole days are counted, with "1 day" but "3 days", and part days
 * give a time period.
 */
type OutOfOffice = {summary: string; date: string};

export const horavel = {
    oooEventSummaryFullDay: ({summary, dayCount, date}: OutOfOffice & {dayCount: number}) =>
        `${summary} for ${dayCount} ${dayCount === 1 ? 'day' : 'days'} until ${date}`,
    oooEventSummaryPartialDay: ({summary, timePeriod, date}: OutOfOffice & {timePeriod: string}) => `${summary} from ${timePeriod} on ${date}`,
};
