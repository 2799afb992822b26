import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Now by the server's clock, also on a device that is ahead of it: to be compared with the times that the server has written. */
export function getServerTime(): string {
    return getDBTime(Date.now() + (Korund.getField(KORUNDKEYS.NETWORK, 'timeSkew') ?? 0));
}

/**
 * A time for a new record by the server's clock, so that it sorts right among the server's own.
 *
 * @param timestamp milliseconds since the epoch or a date text; the current time when there is none
 */
export function getDBTimeWithSkew(timestamp: number | string = ''): string {
    const timeSkew = Korund.getField(KORUNDKEYS.NETWORK, 'timeSkew') ?? 0;
    if (timeSkew <= 0) {
        return getDBTime(timestamp);
    }
    const milliseconds = timestamp === '' ? Date.now() : new Date(timestamp).getTime();
    return getDBTime(milliseconds + timeSkew);
}
