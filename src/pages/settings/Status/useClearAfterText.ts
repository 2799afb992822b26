import {useLocalize} from '@/hooks/look/useLocalize';
import {datetimeToCalendarTime, toMoment} from '@/libs/text/DateUtils';

/** Tells a time on the clock of this device as people say it: "Until today at 5:30 PM". It was chosen on that clock, whatever time zone they show others. */
export function useClearAfterText(): (clearAfter: string) => string | undefined {
    const {translate} = useLocalize();
    return (clearAfter) => {
        const moment = toMoment(clearAfter);
        return moment ? translate('statusPage.untilTime', {time: datetimeToCalendarTime(moment, undefined, false, true)}) : undefined;
    };
}
