import {useLocalize} from '@/hooks/look/useLocalize';
import {toMoment} from '@/libs/text/DateUtils';

/** Tells a time on the clock of this device as people say it: "Until today at 5:30 PM". */
export function useClearAfterText(): (clearAfter: string) => string | undefined {
    const {translate, datetimeToCalendarTime} = useLocalize();
    return (clearAfter) => {
        const moment = toMoment(clearAfter);
        return moment ? translate('statusPage.untilTime', {time: datetimeToCalendarTime(moment, false, true)}) : undefined;
    };
}
