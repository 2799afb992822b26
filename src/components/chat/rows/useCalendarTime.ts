import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** A time as a chat tells it. "Today" becomes "Yesterday" at midnight. */
export function useCalendarTime(created: string | undefined, isLowercase = false): string {
    const {datetimeToCalendarTime} = useLocalize();
    return useComputed(() => {
        // Reading the day is what has the text written anew on the next.
        Korund.get(KORUNDKEYS.CURRENT_DATE);
        return created ? datetimeToCalendarTime(created, false, isLowercase) : '';
    }, [created, isLowercase, datetimeToCalendarTime]);
}
