/** An expense's dates are days of the calendar, the same in every time zone. */
import {CONST} from '@/CONST';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import type {Maybe, Transaction} from '@/types';
import {getCreatedDay, getPostedDay} from '../facts/fields';

export function getFormattedCreated(transaction: Maybe<Partial<Transaction>>, pattern: string = CONST.DATE.FNS_FORMAT_STRING): string {
    const day = getCreatedDay(transaction);
    return pattern === CONST.DATE.FNS_FORMAT_STRING ? day : formatWithUTCTimeZone(day, pattern);
}

export function getFormattedPostedDate(transaction: Maybe<Transaction>, pattern: string = CONST.DATE.FNS_FORMAT_STRING): string {
    const day = getPostedDay(transaction);
    return day ? formatWithUTCTimeZone(day, pattern) : '';
}
