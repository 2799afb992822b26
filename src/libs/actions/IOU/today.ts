import {format} from 'date-fns/format';
import {CONST} from '@/CONST';

/** The day where the device is, as expenses hold it. */
export function getToday(): string {
    return format(new Date(), CONST.DATE.FNS_FORMAT_STRING);
}
