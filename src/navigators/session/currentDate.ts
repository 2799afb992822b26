import {format} from 'date-fns/format';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getLocalDateFromDatetime} from '@/libs/text/DateUtils';
import {addBecameActiveListener} from '@/platform/appState';

/** In every zone a day begins on one of these. */
const QUARTER_HOUR_MS = 15 * 60 * 1000;

/** Keeps the day, for texts that say "today". A device that has slept past midnight catches up when it wakes. Returns what ends that. */
export function followCurrentDate(timezone: string | undefined): () => void {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const note = () => {
        clearTimeout(timer);
        timer = setTimeout(note, QUARTER_HOUR_MS - (Date.now() % QUARTER_HOUR_MS));
        Korund.set(KORUNDKEYS.CURRENT_DATE, format(getLocalDateFromDatetime(undefined, timezone), CONST.DATE.FNS_FORMAT_STRING));
    };
    note();
    const stopListening = addBecameActiveListener(note);
    return () => {
        clearTimeout(timer);
        stopListening();
    };
}
